namespace Pitchwright.Game.Tests;

public class CareerScreenTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_board_and_the_profile_show_where_he_stands(bool portrait)
    {
        using var game = AtClub(portrait);
        (User.BoardConfidenceInYou, User.BoardConfidenceInManager) = (45.9f, 81);
        game.Open(ScreenID.Board);
        game.Picture("board");
        Assert.True(game.Shows("45"));
        Assert.Equal(5, game.Stage.Root.FindAll<TargetExpectation>().Count());

        User.SetAgent(1);
        game.Open(ScreenID.Profile);
        game.Picture("profile");
        Assert.True(game.Shows("30 June 2020"));
        game.Press("Take the team");
        Assert.True(MyClub!.GetStaffMember(StaffType.Manager)!.IsUser);
        game.Press("Resign");
        Assert.True(game.Shows("You've only just got here"));
        game.Press("Okay");
        Assert.NotNull(MyClub);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void He_resigns_lets_days_pass_and_begins_again_elsewhere(bool portrait)
    {
        using var game = AtClub(portrait);
        User._currentClubRecords._startDate = StoredDate.Write(Today.AddDays(-90));
        var day = Today;
        game.Open(ScreenID.Profile);
        game.Press("Resign");
        game.Stage.Run(120);
        game.Picture("resign");
        game.Stage.Input.Click(game.Stage.Find<ResignPopup>()!.FindAll<PushButton>().Last());
        game.PlayUntil(() => MyClub is null && !GameController.Instance!.IsAdvancing());
        Assert.Equal(day.AddDays(1), Today);
        Assert.True(game.Shows("Out of a job by choice?"));
        Silence(game);
        Assert.IsType<JobsScreen_Panel>(game.Hub.Main.ActivePanel);
        game.Picture("jobs");

        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        var home = Assert.IsType<UnemploymentHub>(game.Hub.Main.ActivePanel);
        game.Picture("unemployed");
        var browser = home.Find<JobBrowser>()!;
        var before = browser.Rows.Select(row => row.Offer.Club).ToList();
        LetDaysPass(game, until: day.AddDays(portrait ? 9 : 30));
        Assert.NotEmpty(browser.Rows.Select(row => row.Offer.Club).Except(before));

        Reopen(game);
        browser = Assert.IsType<UnemploymentHub>(game.Hub.Main.ActivePanel).Find<JobBrowser>()!;
        browser.SelectClub(browser.Rows.Last().Offer);
        foreach (var step in new[] { "To the interview", "Skip", "Take the job" })
            game.Press(step);
        Assert.True(game.Shows("I'll be straight with you"));
        game.Press("Back");
        game.Open(ScreenID.Home);

        browser.SelectClub(browser.Rows.First().Offer);
        game.Press("To the interview");
        game.Press("Okay");
        game.Stage.Input.Click(game.Stage.Find<InterviewPanel>()!.Find<Avatar>()!);
        Assert.False(game.Stage.Find<InterviewPanel>()!.Find<SpokenText>()!.IsSpeaking);
        game.Picture("interview");
        foreach (var step in new[] { "Okay", "Okay", "Okay", "Okay", "See the details" })
            game.Press(step);
        game.Stage.Find<JobViewPanel>()!.ApplyPressed();
        Assert.Null(TickerTapeList.Instance.Unanswered);
        Assert.NotEqual(0, User.PendingNewsPaperHeadline);
        game.PlayUntil(() => game.Stage.Scenes.Active is LoadingScene);
        game.WaitFor<HubScene>();
        Assert.True(TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.BoardWelcome));

        Silence(game);
        game.Open(ScreenID.Profile);
        Assert.Equal(2, game.Stage.Root.FindAll<CareerHistoryListItem>().Count());

        User.targets.ClearTargets();
        User.targets.SetNewTarget(TargetsController.SubTargetType.Medical, ++MyClub!.MedicalLevel);
        User.targets.SetNewTarget(TargetsController.SubTargetType.PromoteYouth, 1);
        var checklist = User.targets.GetChecklist();
        Assert.Equal([true, false], checklist.Skip(1).Select(target => target.IsMet));
        Reopen(game);
        Assert.Equal(checklist, User.targets.GetChecklist());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_founder_hears_what_he_would_lose(bool portrait)
    {
        using var game = AtClub(portrait);
        (User.CustomClub, User._currentClubRecords._startDate) = (MyClub!.ClubID, StoredDate.Write(Today.AddDays(-90)));
        game.Open(ScreenID.Profile);
        game.Press("Resign");
        game.Stage.Run(240);
        game.Picture("founder");
        Assert.True(game.Shows("your contract without an end goes too"));
    }

    [Fact]
    public void The_agents_search_leads_from_one_club_straight_to_the_next()
    {
        using var game = AtClub(portrait: false);
        User._currentClubRecords._startDate = StoredDate.Write(Today.AddDays(-90));
        Screens.ShowAgentSearch(higherRated: true, preferredCountry: false);
        game.Stage.Run(30);
        Assert.False(game.Shows("Any club you like"));
        var next = game.Hub.Main.ActivePanel!.Find<JobBrowser>()!.Selected!.Club;
        game.Press("To the interview");
        game.Press("Skip");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        Assert.Same(next, game.Hub.Main.ActivePanel!.Find<JobBrowser>()!.Selected!.Club);

        foreach (var step in new[] { "To the interview", "Skip", "Take the job" })
            game.Press(step);
        game.Stage.Find<ResignPopup>()!.FindAll<PushButton>().Last().Click();
        Assert.Same(next, MyClub);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void Only_a_pliable_manager_lets_himself_be_told_how_to_play(int personality, bool agrees)
    {
        using var game = new HubGame(portrait: !agrees);
        var manager = MyClub!.GetStaffMember(StaffType.Manager)!;
        (manager.Personality, manager.Morale, manager.PreferredFormation) = (personality, 60, FormationID._442);
        Screens.ShowForceTactics(manager);
        game.Stage.Find<ForceTacticsPopUp>()!.Find<Dropdown>()!.Value = (int)FormationID._433;
        game.Stage.Run(30);
        game.Picture("tactics");
        game.Press("Tell him");
        Assert.Equal(agrees ? (FormationID._433, 54f) : (FormationID._442, 60f), (manager.PreferredFormation, manager.Morale));
        Assert.Equal(agrees, TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ManagerForceTacticsAgree));
    }

    private static HubGame AtClub(bool portrait) => new(portrait, club: null, prepare: () =>
    {
        GameController.Instance!.SetClub(CompetitionManager.Instance.GetLeague(Country.England, 2)!.GetLeagueTable()[3]);
        DropWhatWaits();
    });

    private static void LetDaysPass(HubGame game, DateTime until)
    {
        while (Today < until)
        {
            var day = Today;
            game.Stage.Input.Tap(Key.Enter);
            game.PlayUntil(() => GameController.Instance!.IsAdvancing() || Today > day);
            game.PlayUntil(() => Today >= until || !GameController.Instance!.IsAdvancing());
            GameController.Instance!.HaltAdvance();
            game.PlayUntil(() => !Screens.Attention.HasFlag(Attention.Calendar));
            Silence(game);
        }
    }

    private static void Reopen(HubGame game)
    {
        game.PressInMenu("Choose another save");
        game.PlayUntil(() => game.Shows("Continue"));
        game.Press("Continue");
        game.WaitFor<HubScene>();
    }

    private static void DropWhatWaits()
    {
        MailManager.Instance.ClearMail();
        TickerTapeList.Instance.ClearAllMessages();
        User.PendingNewsPaperHeadline = 0;
        while (RewardsList.Instance.GetNextEntry() is { } reward)
            RewardsList.Instance.Claim(reward);
    }

    private static void Silence(HubGame game)
    {
        DropWhatWaits();
        foreach (var group in PanelManager.Instance.m_panelGroups.Where(group => group.IsPopUp))
            group.ActivePanel?.Dismiss();
        game.Stage.Run(30);
    }
}
