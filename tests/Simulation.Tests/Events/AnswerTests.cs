using static Pitchwright.Simulation.Tests.TalkWorld;
using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation.Tests;

public class AnswerTests
{
    [Theory]
    [InlineData(FormationID._442, false)]
    [InlineData(FormationID._433, true)]
    public void Nobody_has_to_be_told_to_play_as_he_does(FormationID formation, bool answers)
    {
        var manager = new TalkWorld().Manager;
        manager.PreferredFormation = FormationID._442;
        ForcedTactics.Tell(manager, formation, manager.Mentality, manager.Tactic);
        Assert.Equal(answers, Waiting.tickerMessages.Count > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_kind_of_conversation_is_worded_and_takes_every_answer(bool asManager)
    {
        var world = new TalkWorld(asManager);
        var silent = new List<PanelType>();
        foreach (var type in Enum.GetValues<PanelType>())
        {
            for (var (button, buttons) = (-1, 1); button < buttons; button++)
            {
                if (Stage(world, type, asManager) is not { } talk)
                {
                    silent.Add(type);
                    break;
                }

                AssertWorded(talk);
                buttons = talk.Answers.Count;
                Waiting.NewMessage(Speaker.OfAgent(9), AgentJobSearch, null, "Okay", 0);
                if (button < 0)
                    talk.Decline();
                else
                    talk.Accept(button);
                Assert.True(Waiting.tickerMessages.Any(entry => entry.panelType == AgentJobSearch) || MyClub is null, type.ToString());
                new RandomListener(1).HearEverybody();
                Assert.Null(Waiting.GetNextEntry());
            }
        }

        PanelType[] withoutUserAsManager =
            [.. silent.Where(EventTypes.IsOutOfRole), PromoteAssistantManagerToManager, PromoteAssistantManagerToManagerAllSeason];
        Assert.Equal([ManagerRequestSpecialistTraining, CommunityJoin],
            silent.Except([ManagersThoughts1, ManagersThoughts2, .. asManager ? withoutUserAsManager : []]));
    }

    [Theory]
    [InlineData(1, ManagerAdoptPlaystyle)]
    [InlineData(5, ManagerWontAdoptPlaystyle)]
    public void A_manager_who_has_been_asked_about_his_style_does_not_bring_it_up_again(int personality, PanelType dispute)
    {
        var world = new TalkWorld();
        (world.Manager.Personality, world.Manager.PreferredPlaystyle) = (personality, PlayStyle.Direct);
        var talk = Begin(world.Club, BoardSetPhilosophy);
        talk.Accept((int)PlayStyle.Possession - 1);
        talk.Accept();
        Assert.Equal(dispute, Assert.Single(Waiting.tickerMessages).panelType);

        StaffActions.Meet(world.Manager);
        talk = Conversation.Begin()!;
        talk.Accept(1);
        Assert.Equal(dispute, talk.Entry.panelType);
        Assert.Empty(Waiting.tickerMessages);
    }

    [Theory]
    [InlineData(PlayerUnhappy)]
    [InlineData(PlayerTransferRequest)]
    public void A_player_on_the_transfer_list_does_not_ask_to_be_put_on_it(PanelType wish)
    {
        var world = new TalkWorld(asManager: false);
        world.Star.TransferListPlayer(1000);

        Assert.Null(Begin(world.Star, wish));
    }

    [Theory]
    [InlineData(ManagerDontSellPlayer)]
    [InlineData(ManagerDontSellPlayerRes)]
    public void Nobody_pleads_for_a_player_whose_offer_was_turned_down(PanelType plea)
    {
        var world = new TalkWorld();
        var star = world.Star;
        BidFor(star);
        Assert.NotNull(Begin(world.Manager, plea, star._pID));

        MailManager.Instance.ClearMailForPlayer(Mail.MailType.TransferOfferReceived1, star);

        Assert.Null(Begin(world.Manager, plea, star._pID));
    }

    [Theory]
    [InlineData(ManagerDontSellPlayer)]
    [InlineData(ManagerDontSellPlayerRes)]
    [InlineData(ManagerPlayerNotInPlans)]
    public void Of_a_player_who_has_been_sold_the_manager_says_no_more(PanelType word)
    {
        var world = new TalkWorld();
        var star = world.Star;
        BidFor(star);
        Assert.NotNull(Begin(world.Manager, word, star._pID));

        DataManager.Instance.GetClub(110)!._squadController.Hire(star, 1000, 1000, 2, -1);

        Assert.Null(Begin(world.Manager, word, star._pID));
    }

    [Fact]
    public void Nobody_speaks_of_a_quarrel_or_a_bad_mood_that_is_over()
    {
        var world = new TalkWorld();
        world.Manager.Morale = 60;
        Assert.Null(Begin(world.Star, ManagersMoodNotHelping));

        var coach = world.Holder(StaffType.Coach);
        world.Star.PreferredPlaystyle = coach.PreferredPlaystyle;
        Assert.Null(Begin(world.Holder(StaffType.AssistantManager), PlayerDislikesCoach, world.Star._pID, coach.StaffID));

        world.Star.PreferredPlaystyle = world.Manager.PreferredPlaystyle;
        Assert.Null(Begin(world.Manager, PlayerBehaviour7, world.Star._pID, -40));
    }

    [Fact]
    public void The_board_hears_a_complaint_by_its_money_and_its_temper_and_stands_by_its_word_when_he_stays()
    {
        var world = new TalkWorld();
        world.Club.ExpectedRank = 10;
        (int Button, int Health, int Style, PanelType Reply)[] cases =
        [
            (0, 4, 1, BoardTargetNotHappyBudget1), (0, 3, 1, BoardTargetNotHappyBudget4), (0, 3, 3, BoardTargetNotHappyBudget2),
            (1, 3, 3, BoardTargetNotHappyTargets1), (1, 3, 2, BoardTargetNotHappyTargets2),
        ];
        foreach (var (button, health, style, reply) in cases)
        {
            (world.Club._financeController.FinancialHealth, world.Club.BoardStyle) = ((sbyte)health, style);
            var talk = Begin(world.Club, BoardTargetNotHappy);
            talk.Accept(button);
            Assert.Equal(reply, talk.Entry.panelType);

            if (reply == BoardTargetNotHappyTargets2)
                talk.Accept(2);
            else
                talk.Decline();
            Assert.Equal(BoardTargetsResign, talk.Entry.panelType);
            talk.Decline();
            Assert.Equal(reply, talk.Entry.panelType);
        }
    }

    [Fact]
    public void A_dismissal_pays_what_is_owed_and_a_resignation_is_no_sacking()
    {
        var world = new TalkWorld();
        var coins = User.GetCoinBalance();
        var talk = Begin(world.Club, EndSeasonContractDismiss, 300);
        talk.Accept();
        Assert.Equal((world.Club, ContractDismissCompensation), (MyClub, talk.Entry.panelType));
        talk.Accept();
        Assert.Equal((null, true, coins + 300, Newspaper.NewsPaperHeadline.ContactDismissed), (MyClub, User.firedFromJob, User.GetCoinBalance(), Headline));

        foreach (var ownWish in new[] { BoardTargetsResign, ContractOfferDeclineNoContract })
        {
            GameController.Instance!.SetClub(world.Club);
            Begin(world.Club, ownWish).Accept();
            Assert.Equal((null, false, Newspaper.NewsPaperHeadline.None), (MyClub, User.firedFromJob, Headline));
        }
    }

    [Fact]
    public void The_offer_that_an_agent_has_improved_can_be_declined_too()
    {
        var world = new TalkWorld();
        User.SetAgent(1);
        var (contract, wage) = (User.contractExpiry, User.monthlyWage);
        var talk = Begin(world.Club, ContractOfferWithAgent, 1, 0, 2);

        talk.Decline();
        Assert.Equal((ContractOfferAgentImprove, "Decline", "Accept"), (talk.Entry.panelType, talk.Refusal, Assert.Single(talk.Answers)));
        talk.Decline();

        Assert.Equal((ContractOfferDeclineUnderContract, contract, wage), (talk.Entry.panelType, User.contractExpiry, User.monthlyWage));
    }

    [Fact]
    public void A_refused_purchase_says_why_and_leaves_the_question_open()
    {
        var world = new TalkWorld(asManager: true);
        var (coach, physio) = (world.Holder(StaffType.Coach), world.Holder(StaffType.Physiotherapist));
        var rehab = Begin(physio, ManagerRequestPlayerRehab, world.Star._pID, 2000);
        rehab.Accept();
        Assert.Equal((false, 1, 0), (rehab.IsOver, world.Door.CallsOf("ShowWarning").Count(), world.Door.CallsOf("ShowBuyCoinsPanel").Count()));

        world.Star.Fitness = 50;
        User.SpendCoins(User.GetCoinBalance());
        var camp = Begin(coach, ManagerRequestFitnessCamp, 3000);
        camp.Accept();
        Assert.Equal((camp.Entry, 1, 0), (Waiting.Unanswered, world.Door.CallsOf("ShowBuyCoinsPanel").Count(), Waiting.tickerMessages.Count));

        User.AddCoins(3000, storeBackup: false);
        camp.Accept();
        Assert.Equal((ManagerThanksSupport, coach, 0), (camp.Entry.panelType, camp.Entry.GetMsgStaff(), User.GetCoinBalance()));
        Assert.Equal([SquadRecovery], Drain());
    }

    [Fact]
    public void A_question_takes_the_coins_that_it_named()
    {
        var world = new TalkWorld();
        var coach = world.Holder(StaffType.Coach);
        foreach (var player in world.Club._squadController.GetPlayers())
            player.Fitness = 20;
        world.Star.InjurePlayer(3);
        TransferMarket.Instance.AddScoutSearch(new PlayerSearchRequest { _position = PlayingPosition.CF });
        world.Holder(StaffType.Scout).Rating = 50;
        (Speaker Speaker, PanelType Type, int Param1, int Param2, int Named)[] cases =
        [
            (world.Manager, ManagerMoraleLow, 1_501, -1, 1_501), (coach, ManagerRequestFitnessCamp, 3_001, -1, 3_001),
            (world.Manager, ManagerRequestMoraleCamp, 3_002, -1, 3_002), (world.Manager, ManagerRequestPlayerRehab, world.Star._pID, 2_001, 2_001),
            (coach, StaffWantsTraining, 20_001, -1, 20_001), (world.Club, FanBoostRequest, 10_001, -1, 10_001),
            (world.Holder(StaffType.Scout), ScoutSearchStart, (int)PlayingPosition.CF, 1_001, 1_001),
            (world.Manager, ManagerRequestsLuxuryStay, -1, -1, 750), (coach, SportsScientistPlayerFitnessboostrequest, world.Star._pID, -1, 500),
            (Speaker.OfAgent(1), AgentRenewal, -1, -1, 8_000), (Speaker.OfAgent(1), PanelType.AgentBribe, world.Star._pID, 0, 4_000),
            (Speaker.OfAgent(2), AgentAdviceSackingWithoutAgent, -1, -1, 3_000),
        ];
        foreach (var (speaker, type, param1, param2, named) in cases)
        {
            User._coins = 100_000;
            var talk = Begin(speaker, type, param1, param2);
            Assert.Contains(NumberText.Whole(named), talk.Text);
            User._coins = 2_000_000;
            talk.Accept();
            Assert.Equal((type, named), (type, 2_000_000 - User.GetCoinBalance()));
        }
    }

    [Fact]
    public void The_squad_is_back_from_its_trip_also_if_the_manager_has_gone_meanwhile()
    {
        var world = new TalkWorld();
        User._coins = 100_000;
        Begin(world.Manager, ManagerRequestMoraleCamp, 3_000).Accept();
        Assert.Equal(world.Star, Waiting.tickerMessages.Single(entry => entry.panelType == SquadMoraleCamp).GetMsgPlayer());
    }

    [Fact]
    public void A_manager_who_is_refused_three_times_resigns()
    {
        var world = new TalkWorld();
        var (manager, coach) = (world.Manager, world.Holder(StaffType.Coach));
        (manager.Personality, manager.Rating, coach.Rating) = (4, 76, 70);
        var talk = Begin(manager, ManagerStaffNotWanted, coach.StaffID);
        Waiting.NewMessage(manager, ManagerNothing, null, "Okay", 5);
        Waiting.NewMessage(manager, ManagerStaffNotWanted2, "No", "Yes", 0, world.Holder(StaffType.Scout).StaffID);
        foreach (var next in new[] { ManagerDemandsStaffTermination, ManagerThreatensQuitStaffTermination, ManagerResignsStaffTermination })
        {
            talk.Decline();
            Assert.Equal(next, talk.Entry.panelType);
            Assert.False(Waiting.IsTickerTapePending(ManagerStaffNotWanted2));
        }

        Assert.Empty(Waiting.tickerMessages);
        talk.Accept();
        Assert.Equal((true, coach, Newspaper.NewsPaperHeadline.ManagerResigns), (world.Manager.IsCaretaker, world.Holder(StaffType.Coach), Headline));
    }

    [Fact]
    public void Praise_moves_the_manager_once_and_a_course_can_earn_two_years()
    {
        var world = new TalkWorld();
        world.Manager.Morale = 50;
        Begin(world.Manager, TalkToManagerPerformance).Accept(0);
        var pleased = world.Manager.Morale;
        Begin(world.Manager, TalkToManagerMonthly, 1).Accept(0);
        Assert.True(pleased > 50 && world.Manager.Morale == pleased);

        var coach = world.Holder(StaffType.Coach);
        (coach.Wage, coach.Rating) = (1000, 60);
        var until = coach.ContractEnd;
        Begin(coach, StaffTrainingComplete).Accept(2);
        Assert.True(coach is { Wage: 1200, Rating: > 60 } && coach.ContractEnd == until + 2);
    }

    [Theory]
    [InlineData(AssistantManPromoteNo, 0, 1, true)]
    [InlineData(AssistantManPromoteNo, 0, 0, false)]
    [InlineData(AssistantResigns, 0, -1, true)]
    [InlineData(AssistantResigns, 2, -1, false)]
    [InlineData(AssistantManPromoteOfferYes, -1, 1, true)]
    [InlineData(AssistantManPromoteOfferYes, -1, 0, false)]
    public void An_assistant_who_has_given_notice_goes_unpaid_unless_something_keeps_him(PanelType type, int button, int param, bool goes)
    {
        var world = new TalkWorld();
        var (assistant, books) = (world.Holder(StaffType.AssistantManager), world.Club._financeController);
        var (wage, costs) = (assistant.Wage, books._twTransferCosts);

        var talk = Begin(assistant, type, param, param3: param);
        if (button < 0)
            talk.Decline();
        else
            talk.Accept(button);

        Assert.Equal((goes, type == AssistantResigns && !goes), (assistant.GetClub() is null, assistant.Wage > wage));
        if (goes)
            Assert.Equal(costs, books._twTransferCosts);
    }

    [Theory]
    [InlineData(PlayStyle.Possession, true)]
    [InlineData(PlayStyle.Direct, false)]
    public void A_coach_follows_only_a_manager_who_wanted_the_same_football(PlayStyle managers, bool follows)
    {
        var world = new TalkWorld();
        var (manager, coach) = (world.Manager, world.Holder(StaffType.Coach));
        (manager.prefferedPlayStyle, coach.prefferedPlayStyle, coach.Morale) = (managers, PlayStyle.Possession, 0);
        world.Club._staffController.Fire(manager, severance: false, retiring: false, firedByBoard: false);
        Assert.Equal(follows, Drain().Contains(CoachResigns));
    }

    [Fact]
    public void Whom_the_manager_wants_gone_is_paid_off_and_replaced_and_a_no_hurts()
    {
        var world = new TalkWorld();
        var (manager, coach, books) = (world.Manager, world.Holder(StaffType.Coach), world.Club._financeController);
        (manager.Morale, manager.Rating, coach.Rating, world.Club.Fanbase) = (60, 60, 60, Club.maxFanbase);
        Begin(manager, ManagerDemandsStaffTermination, coach.StaffID).Decline();
        Assert.True(manager.Morale < 60);

        var costs = books._twTransferCosts;
        Begin(manager, ManagerStaffNotWanted, coach.StaffID).Accept();
        Assert.True(books._twTransferCosts > costs && coach.GetClub() is null);
        Assert.True(MailManager.Instance.DoesMailExist(Mail.MailType.MultipleStaffJobApply));
    }

    [Fact]
    public void A_fine_is_taken_from_a_player_who_is_still_at_the_club()
    {
        var world = new TalkWorld();
        var (player, finances) = (world.Star, world.Club._financeController);
        var before = finances.Balance + finances._lwWageFines + finances._twOtherIncome;
        Begin(world.Manager, PlayerBehaviour3, player._pID, -40).Accept();
        Assert.NotEqual(before, finances.Balance + finances._lwWageFines + finances._twOtherIncome);

        Begin(world.Manager, PlayerBehaviour3, player._pID, -40);
        world.Club._squadController.ReleasePlayer(player, false, null, 0);
        Assert.NotEqual(PlayerBehaviour3, Waiting.GetNextEntry()?.panelType);
    }

    [Theory]
    [InlineData(90, true)]
    [InlineData(22, false)]
    public void Nobody_jokes_about_a_fine_that_drives_him_to_despair(float morale, bool jokes)
    {
        var world = new TalkWorld();
        var joked = false;
        for (var i = 0; i < 20; i++)
        {
            world.Star.Morale = morale;
            Begin(world.Manager, PlayerBehaviour1, world.Star._pID, -40).Accept();
            joked |= Waiting.IsTickerTapePending(PlayerFineReaction);
        }

        Assert.Equal(jokes, joked);
    }

    [Theory]
    [InlineData(ManagerIntroduction)]
    [InlineData(ManagerQuestionsYourAbility)]
    public void However_the_manager_greets_you_his_card_can_be_seen(PanelType greeting)
    {
        var world = new TalkWorld();
        var talk = Begin(world.Manager, greeting);
        talk.Accept();
        Assert.Equal(new Referral.StaffCard(world.Manager), talk.Referral);
    }

    private static void AssertWorded(Conversation talk)
    {
        var what = $"{talk.Entry.panelType}: {talk.Text}";
        Assert.True(talk.Text.Contains(' ') && talk.Text.IndexOfAny(['{', '}', '_']) < 0 && !talk.Text.Contains("  ") && !talk.Text.Contains("-1"), what);
        Assert.All(talk.Answers, caption => Assert.DoesNotMatch("[a-z][A-Z]|_|^$", caption ?? "none"));
    }

    /// <summary>Puts the user back into his job, and arranges whatever that kind of conversation is about.</summary>
    private static Conversation? Stage(TalkWorld world, PanelType type, bool asManager)
    {
        var (club, game) = (world.Club, GameController.Instance!);
        if (MyClub is null)
            game.SetClub(club);
        if (User.PlayingInManagerRole != asManager)
            game.ToggleManagerRole();
        DateManager.Instance.SetDate(type == U23Loanplayers ? GameController.GetSummerTransferWindowStartDate() : DateManager.GetGameStartDate());
        User.OverrideCoinBalance(100_000);
        User.SetAgent(1);
        foreach (var role in new[] { StaffType.Manager, StaffType.AssistantManager, StaffType.Coach }.Where(role => world.Holder(role).IsCaretaker))
            club._staffController.Hire(DataManager.Instance.GetStaffList(role).First(staff => staff.ClubID == ClubIds.FreeAgents), 5000, 0, 2, -1);
        if (!asManager && type is NoManagerIntroduction or PlayersAskforChange or PromoteAssistantManagerToManager or PromoteAssistantManagerToManagerAllSeason)
            club._staffController.Fire(world.Manager, false, false, false);
        User.PromotedAssistantManagerToManager = type == MakeAssistantManagerPromotionPermenant;
        User.ForceManagerToMatchYourPlayStyle = 0;
        if (type is PlayerInjured1 or PlayerInjuredTraining or PlayerReturnsRehab or ManagerRequestPlayerRehab)
            world.Star.InjurePlayer(3);
        if (type is PlayerUnhappy or PlayerTransferRequest)
            world.Star.Unlist();
        if (type is ManagerDontSellPlayer or ManagerDontSellPlayerRes)
            BidFor(world.Star);
        if (type == PlayerDislikesCoach)
            (world.Star.PreferredPlaystyle, world.Holder(StaffType.Coach).prefferedPlayStyle) = (PlayStyle.Direct, PlayStyle.Possession);
        if (type == CoachDoesntSuitManager)
            (world.Holder(StaffType.Manager).prefferedPlayStyle, world.Holder(StaffType.Coach).prefferedPlayStyle) = (PlayStyle.Direct, PlayStyle.Possession);
        if (type == PlayerBehaviour7)
            (world.Star.PreferredPlaystyle, world.Holder(StaffType.AssistantManager).prefferedPlayStyle) = (PlayStyle.Direct, PlayStyle.Possession);
        if (type == ManagersMoodNotHelping)
            world.Manager.Morale = 30;
        if (type == BoardDisapointedCupExit)
            FixtureManager.Instance.GetNextFixtureForClub(club)!._played = true;

        var (param1, param2) = ParametersOf(world, type);
        return Begin(SpeakerOf(world, type, asManager), type, param1, param2, 2);
    }

    private static void BidFor(Player player) =>
        MailManager.Instance.AddMail(Mail.MailType.TransferOfferReceived1, "", expiry: 14, player: player, club: DataManager.Instance.GetClub(110));

    private static Speaker SpeakerOf(TalkWorld world, PanelType type, bool asManager) => type.ToString() switch
    {
        nameof(PlayerUnhappy) or nameof(PlayerTransferRequest) => world.Star,
        nameof(ManagerRequestsBonus) when asManager => world.Club,
        nameof(NoManagerIntroduction) => world.Club,
        var name when Begins(name, "Agent") => Speaker.OfAgent(1),
        var name when Begins(name, "Board", "EndSeason", "Contract", "TalkToBoard") => world.Club,
        var name when Begins(name, "Manager") && !asManager => world.Manager,
        _ => world.Holder(StaffType.AssistantManager),
    };

    private static bool Begins(string name, params string[] words) => words.Any(word => name.StartsWith(word, StringComparison.Ordinal));

    private static (int, int) ParametersOf(TalkWorld world, PanelType type) => type switch
    {
        ImpressedWithManager or PlayerLikesManagerStyle or ManagerStaffNotWanted or ManagerStaffNotWanted2 or ScoutNotGoodEnough or CommercialManNotGoodEnough
            or BoardSacksManagerWithoutTelling or PlayerReactionToManagerLeaving or ManagerDemandsStaffTermination or ManagerThreatensQuitStaffTermination
            => (world.Holder(StaffType.Coach).StaffID, 1),
        PlayerDislikesCoach => (world.Star._pID, world.Holder(StaffType.Coach).StaffID),
        PlayerWantsToJoinClub or PlayerUrgesClubToAcceptOffer => (110, 1),
        ManagerUnhappyWithSale or ManagerUnhappyWithSaleRes or RetrieveLoan => (world.Star._pID, 110),
        LowerPricesRequest => (90, 1),
        ManagerRequestsBonus or PlayersWantStyleChange or PlayerChangePlaystyle or CoachTrainingInfo or ScoutSearchResults or ScoutSearchNoResults
            or ScoutSearchStart or ScoutSearchTooBusy or AwardCoachingBadgeType or EndSeasonReviewCupWin1 or AgentCountryRequest
            or AssistantManPromoteNo or EndSeasonContractNoDeal => (1, 1),
        _ => (world.Star._pID, 1),
    };
}
