/*
 * Leads the tour through the game, one method for each stretch: start, hub, people, deals, money,
 * menu, stadium, big moments, match day, life without a club and a new career. Each method brings
 * the career into the state a panel needs, opens the panel, and hands it on to be looked at. The
 * stretches share one running game, so what one changes is still there for those after it.
 * Properties such as Star and Rival choose the people and clubs from the current state. Resigning
 * takes away the club they rest on, so the stretches that use them have to come before it.
 */
using Pitchwright.Game.Tests;

namespace Pitchwright.Bench;

/// <summary>Where the tour goes, in the order of a career's day.</summary>
internal sealed partial class Tour
{
    private static Club Mine => MyClub!;

    /// <summary>
    /// The leader of the user's league, or the second club if the user leads. It is worked out on
    /// each use and can change as results come in.
    /// </summary>
    private static Club Rival => Mine._currentLeague!.GetLeagueTable().First(club => club != Mine);

    /// <summary>
    /// MaxBy gives null for an empty squad, so the user's club needs at least one player.
    /// </summary>
    private static Player Star => Mine._squadController.GetPlayers().MaxBy(player => player.Overall)!;

    private static Player Target => Rival._squadController.GetPlayers().MaxBy(player => player.Overall)!;

    /// <summary>
    /// The youngest of the rival's squad; among players of the same age the first one is taken.
    /// </summary>
    private static Player Talent => Rival._squadController.GetPlayers().MinBy(player => player.GetAge())!;

    private static Staff Manager => Mine.GetStaffMember(StaffType.Manager)!;

    private static GameController Controller => GameController.Instance!;

    private void SeeStart()
    {
        Await(() => Front is LoadSaveGamePanel);
        Look();
        // At least one readable save is needed. With just one, the first and the last below are
        // the same and the comparison shows it twice.
        var saves = _game.Careers.Store.Readable.ToList();
        // The empty action makes the question harmless: it is there to be drawn, and saying yes
        // changes nothing.
        var question = new Question(ScriptLocalization.CloudLoadTitle, ScriptLocalization.CloudLoadText, () => { }) { YesTerm = ScriptTerms.LoadCloudSave };
        Glance(() => Panels.Get<CompareSavesPopUp>()!.Ask(question, saves[0], new CloudCopy(CopyState.Whole, Manifest: saves[^1].Manifest)));
        Glance(PanelManager.Open<StartNewGameWarning>);
        Glance(() => Panels.Get<CorruptData>()!.Show(ScriptLocalization.DayFailed));
        Glance(PanelManager.Open<LoginPanelEmail>);
        Glance(PanelManager.Open<CreateAccountPanel>);
        // The shared folder lies beside the store's own, and it is created first so that there is
        // something to choose.
        CloudServiceManager.Instance.ChooseFolder(Directory.CreateDirectory(Path.Combine(_game.Careers.Store.Folder, "..", "shared")).FullName);
        // The check is waited for in full, as the login panel awaited next comes after it.
        CloudServiceManager.Instance.Check.Wait();
        Await(() => Front is LoginPanel);
        // Opens nothing: the login panel is already in front, and Glance is used to draw it and
        // put it away.
        Glance(() => { });
        // The same panel as at the beginning, now with a shared folder; the name of its own keeps
        // the two pictures apart.
        Look("LoadSaveGamePanel-shared");
        Stage.Input.Tap(Key.Enter);
        Await(() => Stage.Scenes.Active is HubScene);
        GoHome();
    }

    private void SeeHub()
    {
        // An offer has to be generated before one can be fetched. The mail and the negotiation
        // below both show this same one.
        Mine._financeController.GenerateNewSponsorshipOffers(SponsorshipType.Kit);
        var offer = Mine._financeController.GetNegotiableSponsorOffer(SponsorshipType.Kit)!;
        Look();
        See(() => Screens.Show(ScreenID.Inbox), "MailBox_Panel-list");
        See(() => Screens.ShowMail(offer));
        Visit(() => Panels.Get<SponsorshipContractPopUp>()!.Negotiate(offer));
        // Whether a mail about a player exists depends on the career, so this visit is left out
        // when there is none.
        if (MailManager.Instance.GetMail(unreadOnly: false).FirstOrDefault(mail => mail.GetPlayer() is not null) is { } aboutPlayer)
            Visit(() => Screens.ShowMail(aboutPlayer), "MailBox_Panel-player");
        foreach (var screen in Enum.GetValues<ScreenID>())
            Visit(() => Screens.Show(screen));
        Visit(PanelManager.Open<SquadDisplay_Panel>);
        Visit(() => Panels.ShowSquad(Rival), "SquadList_Panel-rival");
    }

    private void SeePeople()
    {
        See(() => Panels.ShowPlayer(Star));
        Glance(() => Panels.OpenRetraining(Star));
        Glance(() => Panels.OpenTermination(Star));
        Glance(() => Panels.OpenListing(Star));
        Visit(() => Panels.OpenRenewalTalks(Star));
        // The lowest rated player is the one to be hurt, since rehabilitation can only be shown
        // for somebody injured.
        var patient = Mine._squadController.GetPlayers().MinBy(player => player.Overall)!;
        patient.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        Visit(() => Panels.OpenRehabilitation(patient));
        // Vacant posts drop out through OfType, and the manager is left for the lines below. The
        // position in the name keeps the cards from sharing one.
        foreach (var member in Enum.GetValues<StaffType>().Select(Mine.GetStaffMember).OfType<Staff>().Where(member => member != Manager))
            See(() => Panels.ShowStaffMember(member), $"{nameof(MyStaffDataCard)}-{member.Position}");
        See(() => Panels.ShowStaffMember(Manager));
        Glance(() => Press(ScriptTerms.Train_Staff));
        Visit(() => Panels.ShowForceTactics(Manager));
    }

    private void SeeDeals()
    {
        See(() => Panels.ShowPlayer(Target), "PlayerInfo_Panel-outsider");
        Visit(() => Panels.OpenBid(Target));
        // Only opened and not looked at, because the report is a pop-up that needs a player's
        // panel beneath it.
        Panels.ShowPlayer(Talent);
        Glance(() => Panels.OpenPotentialReport(Talent));
        Visit(() => Panels.OpenLoan(Talent));
        Screens.Show(ScreenID.Scouting);
        Glance(PanelManager.Open<PlayerSearchPanel>);
        Glance(Panels.OpenScoutSearch);
        Visit(() => Panels.OfferScoutSpeedUp(Star.Position));
        See(() => Panels.ShowStaffCard(Rival.GetStaffMember(StaffType.Physiotherapist)!), "StaffSearchDataCard-physio");
        // Kept in a local so that the card and the compensation concern the same person.
        var wanted = Rival.GetStaffMember(StaffType.Manager)!;
        GoHome();
        See(() => Panels.ShowStaffCard(wanted));
        Visit(() => Panels.OpenCompensation(wanted));
    }

    private void SeeMoney()
    {
        // Each pop-up is opened over the screen it belongs to. Glance puts it away again, so the
        // next can use the same screen.
        Screens.Show(ScreenID.Budgets);
        Glance(PanelManager.Open<BudgetIncreasePopUp>);
        Screens.Show(ScreenID.MatchDayIncome);
        Glance(PanelManager.Open<SetTicketPricePopUp>);
        Screens.Show(ScreenID.Extras);
        Glance(() => Panels.OfferPurchase(StoreManager.PurchaseID.FitnessCamp));
        Glance(() => Panels.ShowBuyCoinsPanel(notEnoughCoinsError: true));
        Visit(PanelManager.Open<UpgradeTierPopUp>);
    }

    private void SeeMenu()
    {
        Screens.Show(ScreenID.Options);
        See(PanelManager.Open<HelpPanel>);
        See(PanelManager.Open<SettingsPanel>);
        Glance(PanelManager.Open<SharedFolderPopUp>);
        See(PanelManager.Open<OptionsPanel>);
        Glance(() => Panels.ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions.RestartGame));
        Glance(() => Panels.Ask(new(ScriptLocalization.PackAskTitle, ScriptLocalization.PackAskText, () => { }) { YesTerm = ScriptTerms.PackImport }));
        Glance(() => Panels.ShowWarning(ScriptLocalization.Transfers, ScriptLocalization.NeedsClubToDeal));
        See(PanelManager.Open<EditorImport>);
        Glance(PanelManager.Open<EditorExport>);
        Glance(() => Panels.ShowKitEditor(Mine));
        Glance(() => Panels.ShowTextEntryPopUp(surname: true));
        Glance(Panels.ShowAvatarEditorPopUp);
        Visit(() => Panels.ShowBoardsNotice(ScriptLocalization.Offerreceived));
    }

    private void SeeStadium()
    {
        Enter<StadiumScene>(SceneID.Stadium);
        Look(nameof(Stadium_Panel));
        Draw();
        var stadium = Panels.Get<Stadium_Panel>()!;
        See(PanelManager.Open<StadiumUpgrade_Popup>);
        // Each area is shown in turn. Its upgrade is opened only if a button for it is in sight,
        // so areas without one are passed over.
        foreach (var area in Areas.All)
        {
            See(() => stadium.SetActiveDisplay(area));
            // A new Sight is taken for each area, after the display has changed, because the
            // button has to be the one now shown.
            if (new Sight(Stage).Controls.OfType<PushButton>().FirstOrDefault(button => button.Term == ScriptTerms.Upgrade) is { } improve)
                Glance(improve.Click);
        }
        Visit(() => Press(ScriptTerms.Game_Overview));
    }

    private void SeeBigMoments()
    {
        See(() => Screens.Show(ScreenID.Board));
        Visit(() => Press(ScriptTerms.MeetTheBoard));
        See(() => Panels.StartPhoneCall(PhoneCallPopUp.PhoneCallType.NegotateLoan, Rival.GetStaffMember(StaffType.Manager), Star));
        // Answers the call started on the line before, so the two cannot change places.
        Visit(Panels.Get<PhoneCall_Panel>()!.OnAnswer, "PhoneCall_Panel-answered");
        // The headline has to be pending, with no delay, before ShowHeadline can be asked for it.
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.YouAppointed, intparam1: 2, delay: 0);
        Visit(Newspaper.ShowHeadline);
        Visit(() => Panels.ShowReward(new Reward { rewardtype = Reward.RewardType.MatchWin }));
        Visit(() => Panels.ShowReward(new Reward { rewardtype = Reward.RewardType.Badge, extraRewardInfo = 1 }));
        See(Screens.ShowAwards);
        // Goes on from the awards opened just before, to their next page.
        Visit(Panels.Get<SeasonAwardsPanel>()!.OnNext, "SeasonAwardsPanel-country");
    }

    private void SeeMatchDay()
    {
        // Days go by until the next step is a match. Each pass ends with the calendar at rest and
        // the hub back in front, and only then is NextStep asked again.
        while (Controller.NextStep != NextStep.PlayMatch)
        {
            PanelManager.Open<CalendarDisplay>();
            // A short run, so that the calendar is drawn while it is still moving.
            _game.Run(4);
            Draw(nameof(CalendarDisplay));
            // Both conditions count: the days must have stopped, and the calendar must no longer
            // hold the attention.
            Await(() => !Controller._advancing && !Screens.Attention.HasFlag(Attention.Calendar));
            GoHome();
        }

        Controller.Advance();
        Await(() => Front is TeamSelection_Panel);
        Look();
        See(PanelManager.Open<TodaysFixturesPanel>);
        var preview = Panels.Get<SquadPreviewPanel>(SquadPreviewPanel.Home)!;
        // The preview needs its team before it comes in.
        preview.SetTeam(Controller._todaysFixture!._homeTeam!);
        See(preview.BringIn);
        var press = Panels.Get<MatchDayPrePressConference_Panel>()!;
        MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.Points1);
        // The conference may decline to open even with a question pending; then there is nothing
        // to bring in.
        if (press.ShowPressConference())
            See(press.BringIn);
        SeeMatch(Panels.Get<ActiveMatch_Panel>()!);
        See(PanelManager.Open<EndGameStats_Panel>);
        See(PanelManager.Open<PostMatchSummary_Panel>);
        Enter<PostMatchScene>(SceneID.PostMatch);
        Look();
        Visit(() => Panels.Get<PMPressConference_Panel>()!.ConferenceBringIn(Controller._todaysFixture));
    }

    private void SeeMatch(ActiveMatch_Panel match)
    {
        match.BringIn();
        // Pressed until the mode is Off, however many modes lie between, so that the match runs on
        // without highlights.
        while (match._highlightMode != ActiveMatch_Panel.HighlightMode.Off)
            match.ToggleHighlights();
        Await(() => Front is HalfTimePanel);
        Look();
        match.BringIn();
        // The match clock is compared with 75 * 60 = 4500, well into the second half, so that the
        // picture shows a match under way.
        Await(() => match.GetEngine().GetMatchTime() > 75 * 60);
        Draw();
        match.ShowView(1);
        _game.Run(2);
        Draw("ActiveMatch_Panel-players");
        See(match.MakeChanges_Pressed);
        See(match.BringIn);
        // Pressed twice in this method: here to reach the end, and below, once IsOver holds, to
        // leave the finished match.
        match.Skip_Pressed();
        Await(() => match.IsOver);
        Look("ActiveMatch_Panel-over");
        See(match.Skip_Pressed);
    }

    private void SeeLifeWithoutClub()
    {
        Screens.Show(ScreenID.Profile);
        Visit(() => Panels.Get<ResignPopup>()!.Open());
        // The pop-up was only visited, so the resignation itself is made directly on the
        // controller.
        Controller.Resign();
        _game.Run(20);
        GoHome();
        Look();
        See(() => Press(ScriptTerms.JobGoToInterview));
        // Ends when the interview leaves the front, or after 20 answers at the latest, so an
        // interview that never closes cannot hold up the tour.
        for (var answers = 0; answers < 20 && Front is InterviewPanel; answers++)
        {
            // Controls are read anew for each question, and the last button is taken as the
            // answer. If there is none, the pass only lets time go by.
            new Sight(Stage).Controls.OfType<PushButton>().LastOrDefault()?.Click();
            _game.Run(FramesToSettle);
        }
        Draw();
    }

    private void SeeNewCareer()
    {
        Await(() => Front is NewGame_Panel);
        Look();
        (User._firstName, User._lastName) = ("Ada", "Quill");
        See(PanelManager.Open<FirstFacePanel>);
        Glance(PanelManager.Open<GameIntro>, nameof(GameIntro));
        See(PanelManager.Open<CareerOptionsPanel>);
        PanelManager.Open<ClubCreation_Panel>();
        _game.Run(FramesToSettle);
        // Zip stops at the shorter side: the first field gets the first name and the second the
        // other, and further fields stay as they are.
        foreach (var (field, name) in Front!.FindAll<InputField>().Zip(["Saltmarsh Town", "Breakwater Park"]))
        {
            // The click gives the field the focus, without which the typed text would not reach
            // it.
            Stage.Input.Click(field);
            Stage.Input.Type(name);
        }
        Look();
        var founding = Panels.Get<ClubCreation_Panel>()!;
        // Apply is used twice: the first leads from the names to the kit, the second goes on from
        // there.
        See(founding.Apply, "ClubCreation_Panel-kit");
        See(founding.Apply);
    }

    /// <summary>Draws a pop-up and puts it away, so that the screen below it stays.</summary>
    private void Glance(Action open, string? name = null)
    {
        _game.Run(5);
        See(open, name);
        // Asked after the picture, because the opening may not have put a pop-up in front; a full
        // screen is left where it is.
        if (new Sight(Stage) is { IsPopUpInFront: true, Front: { } popUp })
            popUp.Dismiss();
        _game.Run(10);
    }
}
