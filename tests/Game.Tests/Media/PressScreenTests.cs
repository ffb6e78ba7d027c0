/*
 * Plays through the newspaper, the news bar and the press conferences as the user sees them. The
 * paper tests queue a story with SetPendingNewspaper and follow it through closing, turning the
 * screen and loading; the bar tests add transfers and watch what passes. The match tests walk with
 * Enter from the preview to the hub, so their steps depend on the order in which the panels come.
 */
using Pitchwright.Simulation.Tests;
using static Pitchwright.Game.Tests.MatchGame;
using Kind = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Game.Tests;

/// <summary>The paper, the bar and the press room as the user meets them.</summary>
public class PressScreenTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_story_fits_every_page(bool portrait)
    {
        using var game = new HubGame(portrait);
        var paper = Panel<Newspaper_Panel>();
        var stories = MediaWorld.EveryStory().ToList();
        MediaWorld.Played(3, 0);
        // One story for each layout is printed for the pictures; Zip stops at the shorter of the
        // two lists.
        foreach (var (layout, story) in Enum.GetValues<PageLayout>().Zip([stories[55], stories[0], stories[15]]))
        {
            paper.Print(story, layout);
            game.Stage.Run(30);
            game.Picture("paper-" + layout);
        }

        MyClub!.ClubName = "Wolverwhampstow Mummers and Wanderers WM";
        // Guards the test itself: the name has to be as long as a typed name may be, or the check
        // below would no longer cover the worst case.
        Assert.Equal(TypedName.LongestLetters, MyClub.ClubName.Length);
        foreach (var (layout, story) in Enum.GetValues<PageLayout>().SelectMany(layout => stories.Select(story => (layout, story))))
        {
            // The stories were made before the club got its long name, so each is reworded before
            // it is printed.
            paper.Print(story.Reworded(), layout);
            game.Stage.Run();
            game.Stage.EnsureLayout();
            // Blanks at the end may be lost, so only the trimmed text has to fit. Hidden labels
            // are left out, and a failure names the layout and the text.
            var cut = paper.FindAll<Label>(evenInactive: false).Where(label => label.LettersThatFit < label.Text.TrimEnd().Length);
            Assert.Empty(cut.Select(label => $"{layout}: {label.Text}"));
        }
        game.Picture("paper-long");
    }

    [Fact]
    public void The_first_job_begins_with_the_paper_and_the_next_in_line_follows_it()
    {
        using var game = new HubGame(club: null, prepare: () => QuickCareer.BeginIn(HubGame.DefaultClub));
        Assert.Equal(Attention.Newspaper, Screens.Attention);
        Assert.True(game.Shows("takes charge at " + MyClub!.ClubName));
        game.Press(ScriptLocalization.Share);
        // Sharing leaves one picture in the folder and a text on the clipboard, which the page
        // shows in capitals.
        Assert.Single(Directory.GetFiles(Path.Combine(game.Folder, "Shared")));
        Assert.True(game.Shows(game.Stage.Device.Clipboard.ToUpperInvariant()));

        TickerTapeList.Instance.ClearAllMessages();
        Newspaper.SetPendingNewspaper(Kind.FansWantYouSacked, delay: 0);
        game.Press(ScriptLocalization.Continue);
        Assert.True(game.Shows(ScriptLocalization.NewsHeadlineFansWantYouSacked));
        // Read while the page is still open, because the story takes its 1 point of confidence
        // only when it is closed. Escape closes it just as Continue does.
        var confidence = User.BoardConfidenceInYou;
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        Assert.Equal((confidence - 1, false), (User.BoardConfidenceInYou, Screens.Attention.HasFlag(Attention.Newspaper)));
    }

    [Fact]
    public void A_sacking_is_printed_without_a_club()
    {
        // The club goes along with the story, since a dismissed user has no club of his own that
        // the page could name.
        using var game = new HubGame(club: null, prepare: () => Newspaper.SetPendingNewspaper(Kind.ContactDismissed, HubGame.DefaultClub, delay: 0));
        Assert.True(game.Shows("SACK QUILL"));
        game.Picture("paper-sacked");
    }

    [Fact]
    public void A_page_left_open_comes_again_after_a_turn_and_after_a_load_and_counts_once()
    {
        using var game = new HubGame(prepare: () => Newspaper.SetPendingNewspaper(Kind.FansWantYouSacked, delay: 0));
        // Taken before the page is interrupted twice, by a turn of the screen and by a load. The
        // story comes back both times, yet the final count is only 1 lower, so showing it again
        // costs nothing.
        var confidence = User.BoardConfidenceInYou;

        Orientation.ChangeOrientation();
        game.Stage.Run();
        game.WaitFor<HubScene>();
        Assert.True(game.Shows(ScriptLocalization.NewsHeadlineFansWantYouSacked));

        LoadingScene.Load(SceneID.Startup);
        game.WaitForText(ScriptLocalization.NewCareer);
        game.Press(ScriptLocalization.Continue);
        game.WaitForText(ScriptLocalization.NewsHeadlineFansWantYouSacked);
        game.Answer(ScriptLocalization.Continue);

        Assert.Equal((confidence - 1, Attention.Nobody), (User.BoardConfidenceInYou, Screens.Attention));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_bar_tells_the_users_own_deal_at_once(bool ofStaff)
    {
        using var game = new HubGame();
        game.Stage.Run(30);

        // DateChanged is not raised here, unlike in the next test: a deal of the user's own club
        // has to reach the bar without waiting for a new day.
        if (ofStaff)
            StaffTransferMarket.Instance.AddToGlobalTransferHistory(MyClub!.GetStaffMember(StaffType.Coach)!, Today, null, MyClub, 2);
        else
            TransferMarket.Instance.AddToGlobalTransferHistory(MyClub!._squadController.GetPlayers()[0], Today, MyClub, MediaWorld.Match._awayTeam, 250_000);
        game.Stage.Run(30);

        Assert.NotEmpty(game.Hub.Find<NewsBar>()!.Passing);
    }

    [Fact]
    public void The_bar_stands_still_without_news_and_with_news_draws_only_itself()
    {
        using var game = new HubGame();
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(1280, 720));
        var bar = game.Hub.Find<NewsBar>()!;
        // The bar gets 120 steps to settle and everything is drawn once; if a further step then
        // asks for no drawing, nothing on the stage is moving.
        game.Stage.Run(120);
        game.Stage.Draw(surface.Canvas);
        game.Stage.Run();
        Assert.False(game.Stage.NeedsDrawing);

        var alone = MyClub!._squadController.GetPlayers()[0];
        TransferMarket.Instance.AddToGlobalTransferHistory(alone, Today, MediaWorld.Match._awayTeam, MyClub, 250_000);
        DateManager.Instance.DateChanged.Raise();
        game.Stage.Run(30);
        Assert.Single(bar.Passing);

        foreach (var player in MyClub!._squadController.GetPlayers())
            TransferMarket.Instance.AddToGlobalTransferHistory(player, Today, MediaWorld.Match._awayTeam, MyClub, 250_000);
        DateManager.Instance.DateChanged.Raise();
        // Long enough for the first item to run out of the bar, which the last assertion relies
        // on.
        game.Stage.Run(400);
        game.Picture("bar");
        game.Stage.Draw(surface.Canvas);
        game.Stage.Run();
        // The draw before the last step clears what had changed so far, so the height covers that
        // step alone: at most 50 of 720 pixels, a strip and not the whole screen.
        Assert.InRange(game.Stage.ChangedPixels!.Value.Height, 1, 50);
        Assert.InRange(bar.Passing.Count(), 2, 5);
        Assert.DoesNotContain(NewsItems.Transfers()[0], bar.Passing);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_press_follows_a_league_match_from_the_question_to_the_verdicts(bool portrait)
    {
        using var match = new MatchGame(portrait: portrait);
        var (game, squad) = (match.Game, MyClub!._squadController);
        MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.Points1);
        while (match.Shown is not SquadPreviewPanel)
            match.Enter();
        game.Picture("preview");
        match.Enter();
        match.PlayUntil(() => game.Shows(ScriptLocalization.PressConfNeutral));
        // Neither Escape nor Enter may get the user past the question: the answer pressed below
        // must still be there. Morale is read only after them, so that the drop comes from the
        // answer alone.
        match.Stage.Input.Tap(Key.Escape);
        match.Enter();
        game.Picture("question");
        var morale = squad.GetSquadMorale();
        game.Press(ScriptLocalization.PressConfPoints1Neg);
        Assert.True(squad.GetSquadMorale() < morale);

        game.PlayUntil(() => match.Engine.IsActive);
        match.PlayUntil(() => match.Shown is HalfTimePanel);
        match.Stage.Run(90);
        game.Picture("half-time");
        // CanAdvance picks out the cards that have something to show; the number varies with the
        // match, hence a range.
        Assert.InRange(match.Shown!.FindAll<HalfTimeMsg>().Count(card => card.CanAdvance()), 1, 3);
        match.Enter();
        match.PlayUntil(() => match.Live.IsOver);
        match.Stage.Run(90);
        match.Enter();
        match.Stage.Run(90);
        game.Picture("posts");
        Assert.InRange(match.Shown!.FindAll<SocialMedisTweets>().Count(card => card.CanAdvance()), 2, 3);

        match.Enter();
        game.PlayUntil(() => match.Stage.Scenes.Active is PostMatchScene && game.Shows(ScriptLocalization.Continue));
        game.Picture("results");
        Assert.NotEmpty(match.Stage.Root.Find<NewsBar>()!.Passing);
        foreach (var side in new[] { match.Fixture._homeTeam!, match.Fixture._awayTeam! })
        {
            match.Enter();
            // 40 steps of 0.25 give the spoken texts time to finish, as both must have stopped
            // speaking to be counted.
            match.Stage.Run(40, 0.25f);
            game.Picture("verdict");
            Assert.True(game.Shows(side.GetStaffMember(StaffType.Manager)!.Name));
            Assert.Equal(2, match.Stage.Root.FindAll<SpokenText>().Count(text => text is { IsLive: true, IsSpeaking: false, Text.Length: > 0 }));
        }
        // The home and the away manager each had one page, so this third Enter after the results
        // leads back to the hub.
        match.Enter();
        Assert.IsType<HubScene>(match.Stage.Scenes.Active);
    }

    [Fact]
    public void A_friendly_has_no_posts_and_no_conference()
    {
        using var match = new MatchGame(FixtureType.Friendly);
        match.KickOff();
        match.Game.Press(ScriptLocalization.MatchDaySkip);
        match.Enter();
        Assert.Empty(Assert.IsType<EndMatchPanel>(match.Shown).FindAll<SocialMedisTweets>());
        match.Enter();
        match.Game.PlayUntil(() => match.Stage.Scenes.Active is PostMatchScene && match.Game.Shows(ScriptLocalization.Continue));
        // One Enter is enough from the results to the hub, where a league match puts two verdicts
        // in between.
        match.Enter();
        Assert.IsType<HubScene>(match.Stage.Scenes.Active);
    }
}
