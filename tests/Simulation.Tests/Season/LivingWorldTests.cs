namespace Pitchwright.Simulation.Tests;

/// <summary>The rules have their own tests. This one notices when the days no longer call one of them.</summary>
public sealed class LivingWorldTests : IDisposable
{
    private const int UsersClub = 43;

    private static readonly (string Name, Func<double> Read)[] s_figures =
    [
        ("injured", () => Players.Count(player => player.IsInjured())),
        ("growth", () => Players.Sum(player => (double)player._cumulativeGrowth)),
        ("retired", () => Players.Count(player => player.ClubID == ClubIds.JustRetired)),
        ("retiring", () => Players.Count(player => player.IsRetiring())),
        ("free players", () => Players.Count(player => player.ClubID == ClubIds.FreeAgents)),
        ("players at clubs", () => Clubs.Sum(club => club._squadController.GetPlayers().Count)),
        ("spread of moods", () => Squad.Max(player => player.Morale) - Squad.Min(player => player.Morale)),
        ("scouting day", () => TransferMarket.Instance.SearchDay),
        ("on loan", () => Players.Count(player => player.IsOnLoan())),
        ("listed", () => Players.Count(player => player.IsTransferListed())),
        ("goals", () => Players.Sum(player => player._seasonStats._goals)),
        ("contracts", () => Players.Sum(player => (double)player.GetContractExpiryYear())),
        ("morale", () => Players.Sum(player => (double)player.Morale)),
        ("free staff", () => DataManager.Instance.Staff.Count(member => member.ClubID == ClubIds.FreeAgents)),
        ("staff contracts", () => DataManager.Instance.Staff.Sum(member => (double)member.GetContractExpiryYear())),
        ("youths", () => YouthManager.Instance.GetYouths().Count),
        ("matches", () => Clubs.Sum(club => club.GetGamesPlayed())),
        ("old ranks", () => Clubs.Sum(club => club._oldRank * club.ClubID)),
        ("vacancies", () => JobManager.Instance.Vacancies.Sum(club => club.ClubID)),
        ("building jobs", () => ConstructionController.Instance.GetActiveJobsForClub(UsersClub).Count),
        ("gate", Sum(money => money._netGateIncome)),
        ("merchandise", Sum(money => money._netMerchIncome)),
        ("shops", Sum(money => money._netCommercialIncome)),
        ("prizes", Sum(money => money._netCompetitionIncome)),
        ("sponsors", Sum(money => money._netSponsorshipIncome)),
        ("television", Sum(money => money._netTVIncome)),
        ("sales", Sum(money => money._netTransferFeesIncome)),
        ("purchases", Sum(money => money._netTransferCosts)),
        ("agents", Sum(money => money._netAgentCosts)),
        ("wages", Sum(money => money._netWageCosts)),
        ("grounds", Sum(money => money._netStadCosts)),
        ("building", Sum(money => money._netDevCosts)),
    ];

    /// <summary>What the diary must hold for these days, "year-month-day" each.</summary>
    private static readonly (string Name, string Days)[] s_onTheirDays =
    [
        ("growth", "19-6-30 19-9-30 20-2-29"),
        ("retiring", "19-6-30"),
        ("retired", "20-6-30"),
        ("-retired", "20-6-7"),
        ("free players", "19-12-31 20-6-30"),
        ("players at clubs", "20-6-7"),
        ("-spread of moods", "20-6-7"),
        ("listed", "19-6-30 19-12-31 20-6-30"),
        ("-listed", "19-8-31 20-1-31"),
        ("-on loan", "20-6-5"),
        ("contracts", "19-6-14 20-6-12"),
        ("-free staff", "19-6-9"),
        ("-goals", "20-6-7"),
        ("-matches", "20-6-7"),
        ("-youths", "20-6-7"),
        ("-wages", "20-6-7"),
        ("building", "20-6-5"),
        ("mail TVMoneyAwarded", "20-5-29"),
        ("mail EndOfYearFinance", "20-5-30"),
        ("mail TVMoney", "20-6-7"),
        ("mail Fixtures", "20-6-7"),
        ("mail BoardContractsExpiring", "20-6-7"),
        ("mail SponsorRenewal", "20-6-23"),
        ("mail ManagerOfTheMonth", "19-8-31 20-4-30"),
        ("mail TransferWindowOpenSummer", "19-6-30 20-6-30"),
        ("mail TransferWindowOpenWinter", "19-12-31"),
        ("mail TransferWindowClosing", "19-8-29 20-1-29"),
        ("mail TransferWindowClosed", "19-8-31 20-1-31"),
        ("reward MonthlyWage", "19-6-30 20-5-31"),
        ("talk FriendlyGameSelect", "19-6-15 20-6-15"),
        ("talk ManagersSquadReport", "19-6-30 19-12-31"),
        ("talk ScoutRequestInfo", "19-6-30 19-12-31"),
        ("talk CommunityJoin", "20-1-31"),
        ("mail AdvertisingEmail", "20-6-7"),
        ("talk EndSeasonReviewIntro", "20-6-5"),
        ("talk EndSeasonReviewSummary", "20-6-5"),
    ];

    /// <summary>What it must hold on so many days at least.</summary>
    private static readonly (string Name, int Days)[] s_oftenEnough =
    [
        ("matches", 120), ("goals", 120), ("injured", 50), ("-injured", 100), ("old ranks", 15), ("vacancies", 15), ("youths", 5), ("-building jobs", 1),
        ("-free players", 12), ("on loan", 5), ("-free staff", 30), ("staff contracts", 30),
        ("gate", 40), ("merchandise", 40), ("shops", 56), ("sponsors", 56), ("television", 56), ("prizes", 15), ("sales", 10),
        ("wages", 56), ("grounds", 56), ("purchases", 10), ("agents", 10),
        ("mail AdvertisingOffer", 3), ("mail ScoutPlayerRecommend", 1), ("mail LoanEnquiryPlayer", 1), ("mail PlayerWantsDeal of a player", 1),
        ("mail ScoutYouthPlayerRecommend2", 1), ("talk TalkToManagerMonthly", 3), ("talk PhysioPlayerReturn", 1), ("talk PlayerINeedToPlayMore", 1),
        ("mail PlayerWantsDeal of staff", 1),
        ("talk ManagerWantsFocus", 2), ("talk PlayerBehaviour", 1), ("mail U23ManagerSigningReq", 1), ("mail U23Game", 5), ("scouting day", 250),
    ];

    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-season-").FullName;

    private static IReadOnlyList<Player> Players => DataManager.Instance.Players;

    private static IEnumerable<Player> Squad => DataManager.Instance.GetClub(UsersClub)!._squadController.GetPlayers();

    private static IEnumerable<Club> Clubs => DataManager.Instance.Clubs.Where(club => club.ClubID != ClubIds.FreeAgents);

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_conversation_comes_on_its_day()
    {
        var career = new UnseenCareer(_folder, club: UsersClub);
        UnseenCareer.DropWhatWaits();
        TickerTapeList.Instance.NewMessage(MyClub!, TickerTapeEntry.TickerTapePanelType.ShareRequest, null, "", delay: 3);
        var talk = TickerTapeList.Instance.tickerMessages.Single();
        career.AtStop = () => MailManager.Instance.ClearMail();

        career.PlayUntil(Today.AddDays(2));
        Assert.False(talk.IsDue);
        career.PlayUntil(Today.AddDays(1));
        Assert.True(talk.IsDue);
        career.Careers.FinishSaving();
    }

    [Fact]
    public void Accepted_bids_lapse_when_nobody_follows_them_up()
    {
        var career = new UnseenCareer(_folder, club: UsersClub);
        var rival = Clubs.First(club => club.ClubID != UsersClub && club._currentLeague is not null);
        var (player, coach) = (rival._squadController.GetPlayers()[0], rival.GetStaffMember(StaffType.Coach)!);
        TransferMarket.Instance.PlayerTransferBidMade(player, fee: 1000, accepted: true, newBid: true);
        StaffTransferMarket.Instance.PlayerBidMade(coach, fee: 1000, accepted: true);

        career.PlayUntil(Today.AddDays(TransferMarket.DaysOfABid + 1));

        Assert.Equal((false, false), (TransferMarket.Instance.HasHadBidAccepted(player), StaffTransferMarket.Instance.HasHadBidAccepted(coach)));
        career.Careers.FinishSaving();
    }

    [Fact]
    public void The_board_reviews_a_club_below_its_target_at_the_end_of_November()
    {
        var career = new UnseenCareer(_folder, club: UsersClub);
        DateManager.Instance.SetDate(new DateTime(2020, 11, 30));
        (MyClub!.ExpectedRank, MyClub._leagueRank, User.BoardConfidenceInYou) = (1, 20, 70);

        career.PlayUntil(Today.AddDays(1));

        Assert.InRange(User.BoardConfidenceInYou, 40, 60);
        career.Careers.FinishSaving();
    }

    [Theory]
    [InlineData(1, 12, TickerTapeEntry.TickerTapePanelType.CommunityJoin, true)]
    [InlineData(5, 6, TickerTapeEntry.TickerTapePanelType.ShareRequest, true)]
    [InlineData(5, 7, TickerTapeEntry.TickerTapePanelType.ShareRequest, false)]
    public void A_good_place_at_the_months_end_brings_a_request(int month, int place, TickerTapeEntry.TickerTapePanelType request, bool comes)
    {
        var career = new UnseenCareer(_folder, club: UsersClub);
        DateManager.Instance.SetDate(new DateTime(2020, month, 31));
        MyClub!._leagueRank = place;

        career.PlayUntil(Today.AddDays(1));

        Assert.Equal(comes, TickerTapeList.Instance.IsTickerTapePending(request));
        career.Careers.FinishSaving();
    }

    [Fact]
    public void A_season_leaves_its_marks_on_the_world()
    {
        var career = new UnseenCareer(_folder, seed: 4, club: UsersClub);
        BeginWhatTakesDays();
        var diary = new SeasonDiary(s_figures);
        career.AtStop = () =>
        {
            diary.ReadPost();
            UnseenCareer.DropWhatWaits();
        };

        career.PlayUntil(new DateTime(2019, 10, 1));
        AssertThatItHasEnded();
        var hurt = Players.Where(player => player.IsInjured()).ToList();
        career.PlayUntil(new DateTime(2020, 2, 1));
        Assert.InRange(hurt.Count(player => player.IsInjured()), 0, hurt.Count / 3);

        career.PlayUntil(new DateTime(2020, 5, 29));
        var before = Clubs.ToDictionary(club => club, Awarded);
        career.PlayUntil(new DateTime(2020, 6, 4));
        Assert.All(Clubs.Where(club => club._currentLeague is not null),
            club => Assert.True(Awarded(club) - before[club] >= club.GetTVRewardMoney(club._leagueRank)));
        var competitions = CompetitionManager.Instance;
        Assert.All(competitions.Cups.Select(cup => cup._compID).Concat([CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague]),
            id => Assert.NotNull(competitions.GetCompetitionWinner(id)));
        Assert.DoesNotContain(FixtureManager.Instance.GetAllFixtures(), match => match._matchDate >= Today);


        career.PlaySeason();
        AssertThatTheSeasonTurns(career);

        career.PlayUntil(new DateTime(2020, 7, 1));
        Assert.Empty(WorldChecks.OnFirstOfJuly());
        career.PlayUntil(new DateTime(2020, 7, 5));
        career.Careers.FinishSaving();
        Assert.Empty(Missed(diary).ToList());
    }

    private static void BeginWhatTakesDays()
    {
        ConstructionController.Instance.BeginNewConstructionJob(MyClub!, ConstructionType.medical, MyClub!.MedicalLevel + 1, cost: 0);
        Squad.MaxBy(player => player.Overall)!.EndContractIn(2020);
        User.AddRetrainingTimer(Squad.Last()._pID, duration: 10, PlayingPosition.GK);
        Utils.SetAgentConfidenceInYou(PlayStyle.Direct, 10);
        MailManager.Instance.AddMail(Mail.MailType.Dividends, "", expiry: 2, delay: 3);
    }

    private static void AssertThatItHasEnded()
    {
        Assert.Empty(User._retrainingTimers);
        Assert.True(Utils.GetAgentConfidenceInYou(PlayStyle.Direct) > 10);
        Assert.False(MailManager.Instance.DoesMailExist(Mail.MailType.Dividends));
    }

    /// <summary>What the old season has left is swept up on 7 June, and the new one has its targets and its top cup.</summary>
    private static void AssertThatTheSeasonTurns(UnseenCareer career)
    {
        Assert.True(SeasonAwards.Instance.awardsPending);
        var money = MyClub!._financeController;
        var balance = money.Balance;
        money.ReceiveFunds(1000);
        User.targets.ClearTargets();
        User.NumberWageBudgetRequests = 2;
        Utils.SetAgentConfidenceInYou(PlayStyle.Direct, 10);
        Person[] aged = [Players.First(IsFree), DataManager.Instance.Staff.First(IsFree)];
        foreach (var person in aged)
            person.DateOfBirth = StoredDate.Write(new DateTime(1940, 1, 1));

        career.PlayUntil(Today.AddDays(1));

        Assert.DoesNotContain(aged, person => IsFree(person) && person.GetAge() > 70);
        Assert.Equal((balance + 1000, 0, 0), (money.Balance, User.targets.NumSlotsAvailable(), User.NumberWageBudgetRequests));
        Assert.True(Utils.GetAgentConfidenceInYou(PlayStyle.Direct) >= Utils.defaultAgentConfidence);
        Assert.Empty(TransferMarket.Instance.GetTransferHistory());
        Assert.All(FixtureManager.Instance.OfRound(CompetitionId.ChampionsLeague, 1), match => Assert.NotNull(match._homeTeam));
    }

    private static IEnumerable<string> Missed(SeasonDiary diary)
    {
        foreach (var (name, days) in s_onTheirDays)
        {
            foreach (var day in days.Split(' ').Except(diary[name].Select(noted => $"{noted.Year % 100}-{noted.Month}-{noted.Day}")))
                yield return $"{name}: not on {day}";
        }
        foreach (var (name, days) in s_oftenEnough.Where(wanted => diary[wanted.Name].Count < wanted.Days))
            yield return $"{name}: on {diary[name].Count} days, not {days}";
        if (diary["morale"].Concat(diary["-morale"]).Count(day => day is { Month: 8 or 9, DayOfWeek: DayOfWeek.Sunday }) < 4)
            yield return "morale: it stands still where no match moves it";
    }

    private static bool IsFree(Person person) => person.ClubID == ClubIds.FreeAgents;

    private static int Awarded(Club club) => club._financeController._netOtherIncome;

    private static Func<double> Sum(Func<FinanceController, int> figure) => () => Clubs.Sum(club => (double)figure(club._financeController));
}
