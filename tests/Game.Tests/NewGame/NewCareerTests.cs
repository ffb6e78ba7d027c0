/*
 * Walks through the start of a career, by clicks and by keyboard, up to the hub, and checks what
 * the user and the club have become. Welcome opens the first page, WriteNames and DesignClub fill
 * in pages, and Choose and Tap work the keyboard. The helpers rely on the order of the pages and
 * on where the focus lands, so a new page or field means changing them too.
 */
namespace Pitchwright.Game.Tests;

public class NewCareerTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_names_and_eight_clicks_lead_to_a_club_that_the_next_start_loads(bool portrait)
    {
        using var game = Welcome(portrait);
        game.Stage.Input.Type(new string('x', 41));
        game.Stage.Run();
        Assert.True(game.Shows("too long"));
        // Selects the overlong text so that the name typed next replaces it.
        game.Stage.Find<InputField>()!.SelectAll();
        WriteNames(game);
        game.Press("Portugal");
        Assert.True(game.Shows("No club here would take a beginner"));
        game.Picture("new-welcome");
        game.Press("England");

        game.Press("Continue");
        game.Picture("new-face");
        game.Press("That's me");
        game.Stage.Run(200);
        game.Picture("new-intro");
        game.Press("Skip this");
        game.Picture("new-options");
        game.Press("See the jobs");
        game.Picture("new-jobs");
        game.Press("To the interview");
        game.Press("Skip");
        game.Picture("new-job");
        game.Press("Take the job");
        game.Picture("new-orientation");
        // Nothing is saved until the way of holding the screen is chosen, the last step.
        Assert.Empty(game.Careers.Store.Readable);
        game.Stage.Find<OrientationSelectPanel>()!.Portrait();
        // The second choice comes before the first has led anywhere and must be ignored: the stage
        // is still upright below.
        game.Stage.Find<OrientationSelectPanel>()!.LandScape();
        game.WaitFor<HubScene>();

        var club = MyClub!.ClubID;
        // The first name was typed with a blank at its end, which has to be gone.
        Assert.Equal((true, 2021, "Ada", 1), (game.Stage.IsPortrait, User.contractExpiry, User._firstName, User.GetJobHistory().Count));
        // The save must be finished before a second game reads the same folder.
        game.Careers.FinishSaving();
        var again = new PlayedGame(game.Folder);
        again.PlayUntil(() => again.Shows("Continue"));
        again.Press("Continue");
        again.WaitFor<HubScene>();
        Assert.Equal(club, MyClub!.ClubID);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_club_is_founded_by_keyboard_alone(bool portrait)
    {
        using var game = Welcome(portrait);
        DesignClub(game);
        Choose(game, "Wide");
        game.WaitFor<HubScene>();

        Assert.Equal(("Quill Rovers", "The Inkwell", 3, 2119), (MyClub!.ClubName, MyClub.Ground, MyClub.KitStyle, User.contractExpiry));
        Assert.Equal((21, "FF007F"), (MyClub.Badge, MyClub.Color1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_counts_of_a_way_that_was_left(bool portrait)
    {
        using var game = Welcome(portrait);
        DesignClub(game);
        // Three steps back, from the orientation by way of the kit and the club's names to the
        // options.
        for (var page = 0; page < 3; page++)
            Tap(game, Key.Escape);

        Choose(game, "Unlock for 10,000 coins");
        game.Picture("new-any-club");
        Choose(game, "Vacancies");
        Tap(game, Key.Escape);
        Choose(game, "See the jobs");
        foreach (var step in new[] { "To the interview", "Skip", "Take the job", "Wide" })
            Choose(game, step);
        game.WaitFor<HubScene>();

        // Neither the founded club nor the freedom to take any club is left, but the coins stay
        // paid: 30,000 at the start less 10,000 make 20,000.
        Assert.Equal((2021, false, QXVUser.NoCustomClub, 20_000), (User.contractExpiry, User.playingAnyClubMode, User.CustomClub, User.GetCoinBalance()));
        Assert.DoesNotContain(DataManager.Instance.Clubs, club => club.ClubName == "Quill Rovers");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Going_back_to_the_names_keeps_the_face_and_pays_no_coins_again_and_any_club_can_be_bought(bool portrait)
    {
        using var game = Welcome(portrait);
        WriteNames(game);
        Tap(game, Key.Enter);
        game.Press("Surprise me");
        var face = game.Stage.Find<FaceDesigner>()!.Face.Pack();
        Tap(game, Key.Escape);
        game.Press("Spain");
        game.Press("Continue");
        game.Press("That's me");
        // The names and the face are confirmed a second time here. The face must be the one chosen
        // before going back, and the 30,000 coins of the start must not be given twice.
        Assert.Equal((face, 30_000, Country.Spain), (User._avatar, User.GetCoinBalance(), User._prefCountry));

        foreach (var step in new[] { "Skip this", "Unlock for 10,000 coins", "To the interview", "Skip", "Take the job", "Wide" })
            Choose(game, step);
        game.WaitFor<HubScene>();
        Assert.Equal((Country.Spain, 1, true, 2020), (MyClub!.Country, MyClub.Tier, User.playingAnyClubMode, User.contractExpiry));
    }

    private static PlayedGame Welcome(bool portrait)
    {
        var game = new PlayedGame(null, portrait ? 720 : 1280, portrait ? 1280 : 720) { MakesCareer = true };
        game.WaitFor<NewCareerScene>();
        return game;
    }

    /// <summary>
    /// Enter moves on to the second name. That field is left unconfirmed, so the caller can still
    /// choose a country or go on.
    /// </summary>
    private static void WriteNames(PlayedGame game)
    {
        game.Stage.Input.Type("Ada ");
        Tap(game, Key.Enter);
        game.Stage.Input.Type("Quill");
    }

    /// <summary>
    /// From the names, the first Enter leads to the face, the second accepts it, and Escape skips
    /// the introduction. Ends at the question of orientation, with the club designed but not yet
    /// founded for good.
    /// </summary>
    private static void DesignClub(PlayedGame game)
    {
        WriteNames(game);
        Tap(game, Key.Enter);
        Tap(game, Key.Enter);
        Tap(game, Key.Escape);
        Choose(game, "Found a club");
        game.Stage.Input.Type("Quill Rovers");
        Tap(game, Key.Enter);
        game.Stage.Input.Type("The Inkwell");
        game.Picture("new-club-names");
        Tap(game, Key.Enter);
        var kit = game.Stage.Find<KitDesigner>()!;
        kit.SetKitStyle(3);
        kit.SetBadge(21);
        // The third slider is blue: half of 255 gives the 7F at the end of FF007F.
        kit.Find<ColourMixer>()!.Sliders[2].Value = 0.5f;
        game.Picture("new-club-kit");
        Tap(game, Key.Enter);
        Assert.True(game.Shows("Upright or wide?"));
    }

    /// <summary>Walks to a button with the tab key, and presses Enter on it.</summary>
    private static void Choose(PlayedGame game, string text)
    {
        // The focus is looked at before each tap, so a button that already has it needs none. It
        // must have come by keyboard, and after 80 taps the test fails with the button's text
        // instead of going round for ever.
        for (var taps = 0; !(game.Stage.Input.FocusByKeyboard && game.Stage.Input.Focus is Button button
            && button.FindAll<Label>().Any(label => label.Text == text)); taps++)
        {
            Assert.True(taps < 80, $"The keyboard doesn't reach \"{text}\".");
            game.Stage.Input.Tap(Key.Tab);
        }
        Tap(game, Key.Enter);
    }

    private static void Tap(PlayedGame game, Key key)
    {
        game.Stage.Input.Tap(key);
        game.Stage.Run(30);
    }
}
