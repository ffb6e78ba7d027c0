/*
 * Plays the talks, phone calls and other events that ask for the player's attention, in a whole
 * game with its hub screen. A test puts messages or calls into the queue, in the prepare step if
 * they must be waiting when the hub opens, runs the stage until they show, and answers with
 * buttons or keys. It then reads Queue.Unanswered for the open question and Screens.Attention for
 * what holds the player. The game is driven through shared instances, so a HubGame must exist
 * before the queue or the manager is used.
 */
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using CallType = Pitchwright.Simulation.PhoneCallPopUp.PhoneCallType;

namespace Pitchwright.Game.Tests;

public class TalkScreenTests
{
    private static TickerTapeList Queue => TickerTapeList.Instance;

    /// <summary>
    /// Looked up at each use, so it follows the club of the current game and needs one to be set.
    /// </summary>
    private static Staff Manager => MyClub!.GetStaffMember(StaffType.Manager)!;

    [Fact]
    public void The_talk_about_targets_leads_to_resigning_and_back_in_one_card()
    {
        using var game = new HubGame(prepare: () => MyClub!.BoardStyle = 5);
        var closed = 0;
        // Counts closings of the card. It must stay 0 while one question leads to the next, and
        // reach 1 after the last answer.
        PanelManager.Instance.GetTickerTapePopUp()!.DismissComplete += () => closed++;
        Queue.NewMessage(MyClub!, BoardBudgetsSet, "No", "Yes", 0);

        game.Press("No");
        game.Press("The target");
        game.Press("Resign");
        Assert.True(game.Shows("You'd really walk out"));
        // Neither Enter nor Escape may take the player through with resigning, so the card must
        // still offer Back after all three keys.
        Hit(game, Key.Enter);
        Hit(game, Key.Escape);
        Hit(game, Key.Escape);
        game.Press("Back");
        game.Press("All right, then");
        Assert.Equal((0, BoardTargetsAgreed), (closed, Queue.Unanswered!.panelType));

        game.Stage.Run(60);
        Hit(game, Key.Enter);
        // The club is still there, which shows that the resignation was not carried out.
        Assert.Equal((1, Attention.Nobody, true), (closed, Screens.Attention, MyClub is not null));
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("No", true)]
    public void Enter_shows_the_speech_whole_before_it_answers(string? refusal, bool stillAsks)
    {
        using var game = new HubGame();
        Queue.NewMessage(MyClub!, BoardWelcome, refusal, "Okay", 0);
        game.Stage.Run(30);
        var words = PanelManager.Instance.GetTickerTapePopUp()!.Find<SpokenText>()!;
        Assert.True(words.IsSpeaking);

        // Tapped with a short run instead of Hit, to see the state right after the key: the speech
        // is complete and the question still open.
        game.Stage.Input.Tap(Key.Enter);
        game.Stage.Run(2);
        Assert.Equal((false, BoardWelcome), (words.IsSpeaking, Queue.Unanswered?.panelType));

        Hit(game, Key.Enter);
        Assert.Equal(stillAsks, Queue.Unanswered is not null);
    }

    [Fact]
    public void A_double_click_answers_once_and_the_back_key_only_quits_where_that_is_offered()
    {
        using var game = new HubGame();
        Queue.NewMessage(MyClub!, TalkToBoardIntro, null, null, 0);
        Queue.NewMessage(Manager, ManagerNothing, null, "Okay", 0);
        game.Stage.Run(40);
        // The second click comes only 6 steps after the first, when the next question may already
        // be there, and must not answer it.
        for (var click = 0; click < 2; click++)
        {
            game.Stage.Input.Click(PanelManager.Instance.GetTickerTapePopUp()!.FindAll<PushButton>().First());
            game.Stage.Run(6);
        }
        Assert.Equal(TalkToBoardIncreaseFunds, Queue.Unanswered!.panelType);

        // The first Escape leaves the question open and the second one quits the talk, which lets
        // the manager's message come up.
        Hit(game, Key.Escape);
        Assert.Equal(TalkToBoardIncreaseFunds, Queue.Unanswered!.panelType);
        Hit(game, Key.Escape);
        Assert.Equal(ManagerNothing, Queue.Unanswered!.panelType);
    }

    [Fact]
    public void A_button_that_only_takes_note_is_known_in_whatever_language_it_was_stored()
    {
        using var game = new HubGame();
        Queue.NewMessage(Manager, ManagementChangesNeeded, "Tamam", "Göster", 0);
        // The button texts are in Turkish while the flag is still set, so it cannot depend on the
        // English "Okay".
        Assert.True(Conversation.Begin() is { Refusal: "Tamam", RefusalTakesNote: true });
    }

    [Fact]
    public void An_answer_that_opens_a_screen_leaves_the_player_to_it()
    {
        using var game = new HubGame();
        Queue.NewMessage(Manager, ManagementChangesNeeded, "Okay", "Show him", 0);
        Queue.NewMessage(Manager, TalkToManagerIntro, null, null, 0);
        game.Stage.Run(30);
        game.Press("Show him");
        // The second message is already queued, but it must not cover the screen that the answer
        // has just opened.
        Assert.Equal((ScreenID.Staff, Attention.Nobody), (game.Hub.Main.ActivePanel!.ID, Screens.Attention));

        // Asks for the waiting message by hand, since the player is not at home.
        Queue.ShowNextMessage();
        game.Stage.Run(30);
        PanelManager.Instance.GetTickerTapePopUp()!.OnAccept(0);
        game.Stage.Run(30);
        Assert.True(PanelManager.Instance.Get<ForceTacticsPopUp>()!.IsActive());
    }

    [Fact]
    public void Every_screen_that_an_answer_leads_to_is_there_and_the_queue_goes_on_at_home()
    {
        using var game = new HubGame();
        var player = MyClub!._squadController.GetHighestRatedPlayer()!._pID;
        // Message types whose second button leads to some screen or pop-up. Add a new one here
        // when its answer opens something.
        TickerTapeEntry.TickerTapePanelType[] leads =
        [
            ManagementChangesNeeded, ManagerSquadBelow, ManagersSquadReport, ManagerTargetsToHard, OverBudget1, Setticketpriceing, ScoutSearchResults,
            ScoutRequestInfo, UpgradeCoachingBadge, BoardInvestmentReq, BoardBuyCoins, AgentOffer, FriendlyGameSelect, ManagerIntroduction,
            ManagerPlayerNotInPlans, TickerTapeEntry.TickerTapePanelType.Hints,
        ];
        foreach (var type in leads)
        {
            var before = ShownPanels();
            // The last value is a player's ID, except for the search results, which get 1.
            Queue.NewMessage(Manager, type, "Okay", "Show me", 0, type == ScoutSearchResults ? 1 : player);
            game.Stage.Run(30);
            game.Press("Show me");
            // Only panels that were not active before count, so the hub's own panels cannot make a
            // dead button pass. A warning in place of the screen is a failure too.
            var opened = ShownPanels().Except(before).ToList();
            Assert.True(opened.Count > 0 && !opened.Exists(panel => panel is WarningsPopUp), type.ToString());

            // Clears up before the next type: messages first, so that none comes up when the
            // pop-ups close, then back to the home screen.
            Queue.ClearAllMessages();
            opened.ForEach(panel => (panel as PopUp)?.Dismiss());
            game.Open(ScreenID.Home);
        }

        Queue.NewMessage(Manager, ManagementChangesNeeded, "Okay", "Show me", 0);
        Queue.NewMessage(MyClub, BoardWelcome, null, "Okay", 0);
        game.Stage.Run(30);
        game.Press("Show me");
        // The board's message has been waiting behind the opened screen and comes up on the return
        // home.
        game.Open(ScreenID.Home);
        Assert.Equal((Attention.Conversation, BoardWelcome), (Screens.Attention, Queue.Unanswered?.panelType));

        static List<BasePanel> ShownPanels() => [.. PanelManager.Instance.GetAll<BasePanel>().Where(panel => panel.IsActive())];
    }

    [Fact]
    public void An_answer_that_fails_closes_the_card_and_the_next_one_speaks()
    {
        using var game = new HubGame();
        Queue.NewMessage(Manager, ManagerRequestsBonus, null, null, 0, (int)ExpectedFinish.MidTable);
        Queue.NewMessage(MyClub!, BoardWelcome, null, "Okay", 0);
        game.Stage.Run(40);

        // 7 is no answer of this question, so handling it throws. The queue must survive that and
        // go on to the next message.
        Assert.ThrowsAny<Exception>(() => PanelManager.Instance.GetTickerTapePopUp()!.OnAccept(7));
        game.Stage.Run(40);
        Assert.Equal(BoardWelcome, Queue.Unanswered!.panelType);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_loan_is_haggled_up_and_the_fee_agreed_is_paid(bool portrait)
    {
        using var game = new HubGame(portrait, prepare: () => User.PlayingInManagerRole = true);
        var borrower = DataManager.Instance.GetClub(110)!;
        var player = MyClub!._squadController.GetHighestRatedPlayer()!;
        Screens.StartPhoneCall(CallType.NegotateLoan, borrower.GetStaffMember(StaffType.Manager), player);
        var call = (LoanCall)Queue.CallOnTheLine!;
        // Kept from before the haggling, because the refusal raises the fee on the same call
        // object.
        var first = call.weeklyLoanFee;
        game.Stage.Run(40);
        game.Picture("phone-ringing");

        // Escape must not lose a ringing call: Enter after it still picks up and leads to the
        // Refuse button.
        Hit(game, Key.Escape);
        Hit(game, Key.Enter);
        game.Press("Refuse");
        game.Stage.Run(60);
        game.Picture("phone-loan");
        Assert.True(call.weeklyLoanFee > first && game.Shows(Utils.GetFormattedCurrency(call.weeklyLoanFee)));

        game.Press("Agree");
        // The call holds the player's attention until the closing words are over, so the result is
        // checked only after a longer run.
        Assert.Equal(Attention.Call, Screens.Attention);
        game.Stage.Run(90);
        // The agreed fee passes through RoundWage before it becomes the wage, so the expected
        // value has to be rounded the same way.
        Assert.Equal((borrower, Player.RoundWage(call.weeklyLoanFee), Attention.Nobody), (player.GetClub(), player.Wage, Screens.Attention));
        Assert.False(IsRinging || SoundManager.Get().IsSoundEffectPlaying(SFX.phoneCall));
    }

    [Fact]
    public void Turning_the_screen_loses_neither_the_call_nor_the_event()
    {
        using var game = new HubGame(prepare: () =>
        {
            PhoneCallPopUp.SetPendingPhoneCall(CallType.SackedByBoard);
            Queue.NewMessage(Manager, ManagerNothing, null, "Okay", 0);
        });
        Assert.True(IsRinging);
        Turn(game);
        // Turning loads the hub anew, and the unanswered call has to ring again there.
        Assert.Equal((Attention.Call, true), (Screens.Attention, IsRinging));

        HangUpTwice(game);
        Turn(game);
        Assert.Equal((Attention.Conversation, false, false), (Screens.Attention, IsRinging, PhoneCallPopUp.IsPendingPhoneCall()));
        Assert.Equal(ManagerNothing, Queue.Unanswered!.panelType);
        // The call has left one message behind, to be shown after a delay of 1. The manager's
        // message is open and no longer in this list.
        Assert.Equal((BoardSacksYou, 1), Queue.tickerMessages.Select(entry => (entry.panelType, entry.delay)).Single());
    }

    [Fact]
    public void All_who_wait_come_in_their_order_and_one_at_a_time()
    {
        // Queued in a different order from the one expected below, so that the result shows the
        // ranking and not the order of arrival.
        using var game = new HubGame(prepare: () =>
        {
            Queue.NewMessage(Manager, ManagerNothing, null, "Okay", 0);
            RewardsList.Instance.NewReward(Reward.RewardType.Promotion, 0);
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.FansUnrest, delay: 0);
            PhoneCallPopUp.SetPendingPhoneCall(CallType.SackedByBoard);
            SeasonAwards.Instance.SetAwardsPending();
        });
        List<Attention> came = [];
        // The limit of 30 ends the loop if an event cannot be closed, and the test then fails
        // instead of hanging.
        while (Screens.Attention is not (Attention.Nobody or Attention.Conversation) && came.Count < 30)
        {
            came.Add(Screens.Attention);
            if (Screens.Attention == Attention.Call)
                HangUpTwice(game);
            else if (Screens.Attention == Attention.Awards)
                PanelManager.Instance.Get<SeasonAwardsPanel>()!.OnNext();
            else
                Hit(game, Key.Escape);
            game.Stage.Run(60);
        }

        // Neighbouring repeats are merged, since one event can need several rounds: Awards,
        // Awards, Call becomes Awards, Call. An event that came back later would still show up.
        Assert.Equal([Attention.Awards, Attention.Call, Attention.Newspaper, Attention.Reward], came.Where((next, i) => i == 0 || next != came[i - 1]));
        Assert.Equal((Attention.Conversation, ManagerNothing), (Screens.Attention, Queue.Unanswered!.panelType));
    }

    [Fact]
    public void Without_the_coins_the_question_waits_behind_the_way_to_earn_them()
    {
        // Spends the whole balance, so that the luxury stay cannot be paid.
        using var game = new HubGame(prepare: () => User.SpendCoins(User.GetCoinBalance()));
        Queue.NewMessage(Manager, ManagerRequestsLuxuryStay, "No", "Yes", 0);
        game.Stage.Run(30);
        game.Press("Yes");
        game.Picture("talk-no-coins");
        // The question stays open behind the offer of coins but takes no input. Once Escape has
        // closed the offer, it can be refused as usual.
        Assert.False(PanelManager.Instance.GetTickerTapePopUp()!.IsInteractable);

        Hit(game, Key.Escape);
        game.Press("No");
        Assert.Equal(Attention.Nobody, Screens.Attention);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Sentences_and_answers_fit_the_card(bool portrait)
    {
        using var game = new HubGame(portrait);
        var player = MyClub!._squadController.GetHighestRatedPlayer()!;
        Show(game, "talk-manager", Manager, TalkToManagerMonthly, null, null);
        Show(game, "talk-coins", Manager, ManagerRequestsLuxuryStay, "No", "Okay");
        Show(game, "talk-board", MyClub, NewBillionaireInvestment, null, "Okay");
        Show(game, "talk-player", player, PlayerSquadNotStrongEnough, "Okay", "Squad");
        Show(game, "talk-agent", Speaker.OfAgent(2), AgentCountryRequest, null, null);
        Show(game, "talk-funds", MyClub, TalkToBoardIncreaseFunds, null, null);

        Screens.StartPhoneCall(CallType.NegotiateSponsor, 3, 0, 40_000, 2, 3);
        game.Stage.Run(40);
        game.Picture("phone-sponsor-ringing");
        Hit(game, Key.Enter);
        AssertFits(game, "phone-sponsor");
    }

    private static bool IsRinging => SoundManager.Get().IsSoundEffectPlaying(SFX.incomingCall);

    private static void Show(HubGame game, string picture, Speaker speaker, TickerTapeEntry.TickerTapePanelType type, string? back, string? advance)
    {
        // The large amounts make the sentences long. Without an advance text the card gets the
        // offer to quit instead.
        Queue.NewMessage(speaker, type, back, advance, 0, 25_000_000, 25, showInstQuit: advance is null);
        AssertFits(game, picture);
        // Closes the card by hand, because the question was never answered and the next picture
        // needs a fresh one.
        PanelManager.Instance.GetTickerTapePopUp()!.DismissThisPanel();
        game.Stage.Run(20);
    }

    private static void AssertFits(HubGame game, string picture)
    {
        // Long enough for the speech to finish, as the letters are counted on the whole text.
        game.Stage.Run(200);
        game.Picture(picture);
        var labels = game.Stage.Root.FindAll<TalkCard>().Single(card => card.IsLive).FindAll<Label>(evenInactive: false);
        // Spaces at the end are left out of the count, since they may lie beyond the edge without
        // anything being lost.
        Assert.All(labels, label => Assert.True(label.LettersThatFit >= label.Text.TrimEnd().Length, label.Text));
    }

    /// <summary>
    /// Hangs up on a caller who does not give in: the first click stops the ringing but the call
    /// keeps the player's attention, and after a pause it rings again. Only the second click ends
    /// it. The call must be ringing on entry.
    /// </summary>
    private static void HangUpTwice(HubGame game)
    {
        var hangUp = PanelManager.Instance.Get<PhoneCall_Panel>()!.FindAll<IconButton>().First();
        game.Stage.Input.Click(hangUp);
        game.Stage.Run(20);
        Assert.Equal((Attention.Call, false), (Screens.Attention, IsRinging));
        game.Stage.Run(60);
        Assert.True(IsRinging);
        game.Stage.Input.Click(hangUp);
        game.Stage.Run(40);
    }

    private static void Turn(HubGame game)
    {
        Orientation.ChangeOrientation();
        // Waits for the loading scene first, because WaitFor could otherwise be satisfied by the
        // old hub.
        game.PlayUntil(() => game.Stage.Scenes.Active is LoadingScene);
        game.Stage.Run();
        // The ringing must be silent while loading. If the loading is already over, the new hub
        // may ring.
        Assert.False(game.Stage.Scenes.Active is LoadingScene && IsRinging);
        game.WaitFor<HubScene>();
    }

    private static void Hit(HubGame game, Key key)
    {
        game.Stage.Input.Tap(key);
        // Gives the key time to take effect, including a card that closes or changes, before the
        // next key or check.
        game.Stage.Run(25);
    }
}
