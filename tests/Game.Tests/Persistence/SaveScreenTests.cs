namespace Pitchwright.Game.Tests;

public class SaveScreenTests
{
    [Fact]
    public void From_the_first_start_to_another_save_by_clicks()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        game.PlayUntil(() => !game.Careers.IsSaving);
        Assert.Equal(30_000, DataManager.Instance.CurrentUser!.GetCoinBalance());
        Assert.Equal(1, game.Careers.Latest!.SaveNumber);

        game.PressInMenu("Options");
        game.Press("Save");
        game.PlayUntil(() => game.Shows("Saved"));
        game.PlayUntil(() => !game.Shows("Saved"));
        Assert.Equal(2, game.Careers.Latest!.SaveNumber);

        DateManager.Instance.SetDate(new DateTime(2019, 8, 13));
        game.PressInMenu("Choose another save");
        game.WaitFor<StartupScene>();
        game.PlayUntil(() => game.Shows("13 August 2019"));
        Assert.True(game.Shows("EARLIER SAVES"));
        var career = GameSession.Current;
        game.Press("Continue");
        game.WaitFor<HubScene>();
        Assert.NotSame(career, GameSession.Current);
        Assert.True(game.Shows("13 Aug 2019"));
        Assert.Equal(3, game.Careers.Latest!.SaveNumber);
    }

    [Fact]
    public void A_new_career_is_asked_for_twice_and_takes_the_coins_along()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        DataManager.Instance.CurrentUser!.AddCoins(12_345, storeBackup: false);
        game.PressInMenu("Choose another save");
        game.WaitFor<StartupScene>();
        game.PlayUntil(() => game.Shows("New career"));
        game.Press("New career");
        game.Press("Cancel");
        Assert.NotEmpty(game.Careers.Store.Readable);

        game.Press("New career");
        game.Press("Delete and begin");
        game.WaitFor<HubScene>();
        Assert.Equal(42_345, DataManager.Instance.CurrentUser!.GetCoinBalance());
    }

    [Fact]
    public void A_restart_leads_straight_into_the_new_career()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        var career = GameSession.Current;
        career.DataManager.CurrentUser!.reputation = 77;
        game.PressInMenu("Options");
        game.Press("Start again");
        game.Press("Keep your good name");
        game.PlayUntil(() => game.Stage.Scenes.Active is HubScene && GameSession.Current != career);
        Assert.Equal(77, DataManager.Instance.CurrentUser!.reputation);
        game.PlayUntil(() => !game.Careers.IsSaving);
        Assert.Single(game.Careers.Store.Readable);
    }

    [Fact]
    public void A_career_that_can_not_be_saved_is_not_left()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        game.Careers.FinishSaving();
        var career = GameSession.Current;
        var obstacles = new[] { 1, 2, 3 }.Select(slot => game.Careers.Store.FolderOf(slot) + ".new").ToList();
        obstacles.ForEach(path => File.WriteAllText(path, ""));

        game.PressInMenu("Choose another save");
        game.PlayUntil(() => game.Shows("The game couldn't be saved"));
        Assert.IsType<HubScene>(game.Stage.Scenes.Active);
        Assert.Same(career, GameSession.Current);
        obstacles.ForEach(File.Delete);
        game.Press("Okay");
        game.PressInMenu("Choose another save");
        game.PlayUntil(() => game.Shows("Continue"));
    }

    [Fact]
    public void Damaged_saves_are_explained_and_never_end_in_a_new_career()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        game.Careers.FinishSaving();
        var user = Path.Combine(game.Careers.Store.FolderOf(1), SavedWorld.User);
        var sound = File.ReadAllBytes(user);
        File.WriteAllText(user, "");

        var again = new PlayedGame(game.Folder);
        again.PlayUntil(() => again.Shows("None of your saves can be read"));
        Assert.False(GameSession.IsOpen);
        File.WriteAllBytes(user, sound);
        again.Press("Look again");
        again.PlayUntil(() => again.Shows("Continue"));
        again.Press("Continue");
        again.WaitFor<HubScene>();
    }

    [Fact]
    public void Settings_hold_at_once()
    {
        using var game = new PlayedGame();
        game.WaitFor<HubScene>();
        game.PressInMenu("Settings");
        game.Press("Spain");
        game.Press("English (US)");
        game.Press("Sound on");
        Assert.Equal(Country.Spain, DataManager.Instance.CurrentUser!._prefCountry);
        Assert.Equal("en-US", game.Stage.Preferences.GetString("prefLanguage"));
        Assert.True(game.Shows("Sound off"));
        game.Press("English (UK)");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        Assert.Equal(0, game.Stage.Preferences.GetInt("playAudio", 1));
        Assert.True(game.Shows("Options"));
    }

    /// <summary>Pictures of all screens, to look at while working on them: set PICTURES to a folder.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void Draw(int width, int height)
    {
        if (Environment.GetEnvironmentVariable("PICTURES") is not { Length: > 0 } folder)
            return;

        using var game = new PlayedGame(width: width, height: height);
        game.WaitFor<HubScene>();
        var session = GameSession.Current;
        session.GameController!.BindClub(session.DataManager.Clubs[40]);
        game.Careers.FinishSaving();
        foreach (var month in new[] { 8, 9, 10 })
        {
            session.DateManager.SetDate(new DateTime(2019, month, 17));
            game.Careers.SaveGame();
            game.Careers.FinishSaving();
        }

        game.PressInMenu("Settings");
        Save("settings");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        Save("menu");
        game.PressInMenu("Options");
        Save("options");
        game.Press("Start again");
        Save("restart");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        game.PressInMenu("Help");
        Save("help");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        game.PressInMenu("Options");
        game.Press("Save");
        Save("notice");

        game.Careers.FinishSaving();
        File.WriteAllText(Path.Combine(game.Careers.Store.FolderOf(game.Careers.Latest!.Number), SavedWorld.Clubs), "");
        game.Stage.Scenes.Load("Startup");
        game.PlayUntil(() => game.Shows("EARLIER"));
        game.Stage.Run(30);
        Save("choice");
        game.Press("New career");
        Save("new-career");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        game.Press("Continue");

        void Save(string name) => game.Stage.SavePicture(Path.Combine(folder, $"{name}-{width}.png"));
    }
}
