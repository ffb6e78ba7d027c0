namespace Pitchwright.Game.Tests;

public class PassingDaysTests
{
    private static GameController Controller => GameController.Instance!;

    [Theory]
    [InlineData(Key.Escape, false)]
    [InlineData(Key.Space, true)]
    public void A_key_stops_the_days_and_the_calendar_goes(Key key, bool portrait)
    {
        using var game = Passing(portrait);
        game.Picture("calendar");
        game.Stage.Input.Tap(key);
        var day = Today;
        game.PlayUntil(() => !Screens.Attention.HasFlag(Attention.Calendar));
        Assert.InRange((Today - day).Days, 0, 1);
        Assert.False(Controller._advancing);
    }

    [Fact]
    public void A_click_or_a_turn_of_the_screen_while_days_pass_leaves_the_game_free()
    {
        using var game = Passing();
        var before = game.Hub;
        game.Stage.Input.Click(game.Hub.Find<CalendarEntry>()!);
        Assert.True(Controller._advancing);
        Orientation.ChangeOrientation();
        game.PlayUntil(() => game.Stage.Scenes.Active is HubScene hub && hub != before);
        game.PlayUntil(() => !UIManager.Instance.InputLocked());
        Assert.False(Controller._advancing || Controller.IsDayAtWork || Screens.Attention.HasFlag(Attention.Calendar));
    }

    [Fact]
    public void The_calendar_and_the_paper_come_with_their_own_sounds()
    {
        using var game = new HubGame();
        var sounds = SoundManager.Get();
        PanelManager.Open<CalendarDisplay>();
        Assert.Equal((true, false), (sounds.IsSoundEffectPlaying(SFX.panelswish), sounds.IsSoundEffectPlaying(SFX.newshit)));
        PanelManager.Instance.Get<Newspaper_Panel>()!.Print(new(Newspaper.NewsPaperHeadline.YouAppointed, 2), PageLayout.Splash);
        Assert.True(sounds.IsSoundEffectPlaying(SFX.newshit));
    }

    [Fact]
    public void The_calendar_goes_when_no_day_may_begin()
    {
        using var game = new HubGame(prepare: () => MailManager.Instance.AddMail(Mail.MailType.EndOfYearFinance, "", expiry: 7, action: MailAction.Attention));
        PanelManager.Open<CalendarDisplay>();
        game.Stage.Run(90);
        Assert.Equal((Attention.Nobody, DateManager.GetGameStartDate()), (Screens.Attention, Today));
    }

    [Fact]
    public void Closing_while_days_pass_saves_the_day_they_stop_at()
    {
        using var game = Passing();
        Close(game);
        Assert.Equal(Today, game.Careers.Latest!.GameDate);
        Assert.True(Today > DateManager.GetGameStartDate());
    }

    [Fact]
    public void An_earlier_save_that_is_only_looked_at_does_not_become_the_newest()
    {
        using var game = new HubGame();
        foreach (var day in new[] { 8, 9 })
        {
            DateManager.Instance.SetDate(new DateTime(2019, 6, day));
            game.Careers.SaveGame();
            game.Careers.FinishSaving();
        }
        var load = game.Careers.LoadGame(game.Careers.Store.Readable.First(slot => slot.GameDate!.Value.Day == 8));
        game.PlayUntil(() => load.IsDone);
        game.Stage.Device.Quit();
        game.Stage.Run(30);
        game.Press("Don't save");
        game.PlayUntil(() => game.Stage.Device.IsQuitting);
        Assert.Equal(9, game.Careers.Latest!.GameDate!.Value.Day);
    }

    [Fact]
    public void A_save_that_fails_keeps_the_window_once()
    {
        using var game = new HubGame();
        game.Careers.FinishSaving();
        foreach (var slot in new[] { 1, 2, 3 })
            File.WriteAllText(game.Careers.Store.FolderOf(slot) + ".new", "");
        game.Stage.Device.Quit();
        game.PlayUntil(() => game.Shows("The game couldn't be saved"));
        game.Stage.Run(30);
        Assert.False(game.Stage.Device.IsQuitting);
        Close(game);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_in_a_match_asks_first_and_after_the_whistle_keeps_the_result(bool played)
    {
        using var game = new HubGame();
        game.Careers.FinishSaving();
        var match = FixtureManager.Instance.GetNextFixtureForClub(MyClub)!;
        DateManager.Instance.SetDate(match._matchDate);
        new Scheduler { Waits = false }.Run(Controller.ProcessMatches(Today));
        ForcedLoss.Mark(match);
        match._played = played;

        game.Stage.Device.Quit();
        if (!played)
        {
            game.PlayUntil(() => game.Shows("will count as lost"));
            game.Press("Close and lose");
        }
        game.PlayUntil(() => game.Stage.Device.IsQuitting);
        Assert.Equal((!played, played), (ForcedLoss.IsSet, game.Careers.Latest?.GameDate == Today));
    }

    [Fact]
    public void A_day_that_breaks_off_leads_to_the_choice_of_saves()
    {
        using var game = new HubGame();
        game.Careers.SaveGame();
        game.Careers.FinishSaving();
        DateManager.Instance.DateChanged.Add(() => throw new InvalidOperationException("broken"));
        PanelManager.Open<CalendarDisplay>();
        for (var frame = 0; frame < 20_000 && !game.Shows("Nothing of that day was saved"); frame++, Thread.Sleep(1))
            game.Stage.Run();
        Assert.IsType<StartupScene>(game.Stage.Scenes.Active);
        Assert.Equal(DateManager.GetGameStartDate(), game.Careers.Latest!.GameDate);
    }

    private static HubGame Passing(bool portrait = false)
    {
        var game = new HubGame(portrait,
            prepare: () => DateManager.Instance.SetDate(FixtureManager.Instance.GetNextFixtureForClub(MyClub)!._matchDate.AddDays(-2)));
        PanelManager.Open<CalendarDisplay>();
        var first = Today;
        game.PlayUntil(() => Today > first);
        game.Stage.Run(18);
        return game;
    }

    private static void Close(PlayedGame game)
    {
        game.Stage.Device.Quit();
        game.PlayUntil(() => game.Stage.Device.IsQuitting);
    }
}
