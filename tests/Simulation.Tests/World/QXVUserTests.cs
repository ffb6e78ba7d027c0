namespace Pitchwright.Simulation.Tests;

public class QXVUserTests
{
    private readonly CareerWorld _world = new(new DateTime(2021, 2, 15));

    private QXVUser User => _world.User;

    [Fact]
    public void Coins_are_spent_only_when_there_are_enough()
    {
        var changes = 0;
        User.BalanceChanged.Add(() => changes++);

        User.AddCoins(100, storeBackup: true);

        Assert.False(User.SpendCoins(101));
        Assert.True(User.SpendCoins(40));
        Assert.Equal((60, 2, 100), (User.GetCoinBalance(), changes, _world.Session.Preferences.GetInt("AdditionalCoins")));
        User.OverrideCoinBalance(50);
        Assert.Equal(60, User._coins);
    }

    [Theory]
    [InlineData(350_000, 1)]
    [InlineData(350_001, 2)]
    [InlineData(1_000_000, 6)]
    [InlineData(1_000_001, 10)]
    public void Prices_grow_with_the_balance(int coins, int factor) => Assert.Equal(factor, new QXVUser { _coins = coins }.GetStoreMultiplier());

    [Theory]
    [InlineData(60, 69.5f, 1, 70, false)]
    [InlineData(60, 71f, 1, 71, false)]
    [InlineData(60, 51f, -5, 50, true)]
    [InlineData(60, 60f, 2, 62, true)]
    public void Reputation_goes_no_further_than_the_club_carries_it(int clubRating, float before, float change, float after, bool announced)
    {
        _world.Begin(clubRating);
        User.reputation = before;
        User.managerialRating = 95;
        var heard = false;
        User.ReputationChanged.Add(() => heard = true);

        User.AdjustReputation(change, useModifiers: false);

        Assert.Equal((after, announced), (User.reputation, heard));
    }

    [Theory]
    [InlineData(1f, 1.1f)]
    [InlineData(-1f, -0.5f)]
    public void Success_counts_more_and_failure_less_at_a_better_club(float change, float expected)
    {
        _world.Begin(90);
        (User.reputation, User.managerialRating) = (60, 30);

        User.AdjustReputation(change, useModifiers: true);

        Assert.Equal(60 + expected, User.reputation, 4);
    }

    [Fact]
    public void One_leap_in_reputation_can_earn_several_badges()
    {
        _world.Begin(70);
        (User.reputation, User.managerialRating) = (54, 40);

        User.AdjustReputation(22, useModifiers: false);

        Assert.Equal(3, User.GetCoachingLevel());
        Assert.Equal([3, 2], RewardsList.Instance.Rewards.Select(reward => reward.extraRewardInfo));
        Assert.Equal([TickerTapeEntry.TickerTapePanelType.AwardCoachingBadge, TickerTapeEntry.TickerTapePanelType.AwardCoachingBadgeType],
            _world.Conversations);
    }

    [Theory]
    [InlineData(9, 40, 95, 75, 6)]
    [InlineData(3, 40, 65, 60, 3)]
    [InlineData(2, 80, 80, 60, 2)]
    [InlineData(2, 100, 99, 60, 2)]
    public void A_badge_lifts_the_managerial_rating(int level, int before, int rating, float reputation, int kept)
    {
        (User.managerialRating, User.reputation) = (before, 60);

        User.UpgradeToLevel(level);

        Assert.Equal((rating, reputation, kept), (User.managerialRating, User.reputation, _world.Session.Preferences.GetInt("Badge")));
    }

    [Fact]
    public void A_badge_comes_at_once_when_the_clubs_cap_is_reached()
    {
        _world.Begin(45);
        (User.reputation, User.managerialRating) = (54, 45);
        User.AdjustReputation(5, useModifiers: false);
        Assert.Equal((55, 2), (User.reputation, User.GetCoachingLevel()));
        Assert.Equal([TickerTapeEntry.TickerTapePanelType.AwardCoachingBadge], _world.Conversations);
    }

    [Fact]
    public void A_badge_is_kept_for_later_careers_from_the_first_job_on()
    {
        (User.ChoosingFirstJob, User.managerialRating) = (true, 45);
        User.UpgradeToLevel(3);
        User.AdjustManagerialRating(1);
        Assert.False(_world.Session.Preferences.HasKey("Badge"));

        User.ClearCurrentClubRecords();
        Assert.Equal(4, _world.Session.Preferences.GetInt("Badge"));
    }

    [Fact]
    public void A_badge_outlives_the_career()
    {
        _world.Session.Preferences.SetInt("Badge", 4);
        User.managerialRating = 45;

        User.Initialise();

        Assert.Equal((75, 110, -1), (User.managerialRating, User.GetDomCupWinner("E_1"), User.GetDomCupWinner("E_9")));
    }

    [Theory]
    [InlineData(56, false, 0)]
    [InlineData(60, true, 46)]
    [InlineData(60, false, 54)]
    [InlineData(63, true, 49)]
    [InlineData(65, true, 59)]
    public void A_job_names_the_rating_that_gets_him_in(int clubRating, bool firstJob, int required)
    {
        _world.Begin(clubRating);
        _world.Club._currentLeague = AnyLeague;
        (User.reputation, User.managerialRating, User.ChoosingFirstJob) = (47, 47, firstJob);

        var offer = new JobOffer(_world.Club);
        Assert.Equal((required, required <= 47), (offer.RequiredRating, offer.IsWithinReach));
    }

    [Theory]
    [InlineData(64, 50, true, true)]
    [InlineData(65, 50, true, false)]
    [InlineData(64, 55, true, true)]
    [InlineData(65, 55, true, false)]
    [InlineData(66, 70, true, true)]
    [InlineData(67, 70, true, false)]
    [InlineData(58, 50, false, true)]
    [InlineData(59, 50, false, false)]
    public void The_first_job_is_easier_to_get(int clubRating, int managerialRating, bool firstJob, bool allowed)
    {
        _world.Begin(clubRating);
        _world.Club._currentLeague = AnyLeague;
        (User.reputation, User.managerialRating, User.ChoosingFirstJob) = (50, managerialRating, firstJob);

        Assert.Equal(allowed, User.CanApplyForJob(_world.Club));
        _world.Club._currentLeague = null;
        Assert.False(User.CanApplyForJob(_world.Club));
    }

    [Fact]
    public void Confidence_stays_between_0_and_100()
    {
        (User.BoardConfidenceInYou, User.FansConfidenceInYou, User.BoardMorale) = (95, 3, 40);

        User.AdjustBoardConfidenceInYou(20);
        User.AdjustFansConfidenceInYou(-10);

        Assert.Equal((100f, 0f), (User.BoardConfidenceInYou, User.FansConfidenceInYou));
        User.ResetConfidenceForNewJob();
        Assert.Equal((75f, 75f, 0, 100), (User.BoardConfidenceInYou, User.BoardMorale, User.ManagerConfidenceInSquad, User.GatePrice));
    }

    [Fact]
    public void Only_league_games_bring_points()
    {
        foreach (var leagueGame in new[] { true, false })
        {
            foreach (var result in new[] { 1, 1, 0, -1 })
                User.AddResultToRecords(result, leagueGame);
        }

        var record = User._allTimeRecords;
        Assert.Equal((8, 4, 2, 2, 4, 7), (record._played, record._won, record._drawn, record._lost, record._leaguePlayed, record._points));
    }

    [Fact]
    public void A_job_that_ends_is_kept_in_the_career()
    {
        User.ClearCurrentClubRecords();
        Assert.Empty(User._playerClubRecords);

        _world.Begin();
        User.ClearCurrentClubRecords();
        User.AddResultToRecords(1, leagueGame: true);
        _world.Session.DateManager.SetDate(new DateTime(2021, 3, 1));
        Assert.Equal(14, User.GetTimeInCurrentJob());
        User.ClearCurrentClubRecords();

        var closed = Assert.Single(User._playerClubRecords);
        Assert.Equal((1, CareerWorld.ClubID, "2/15/2021", "3/1/2021"), (closed._played, closed._clubID, closed._startDate, closed._endDate));
        Assert.Equal((0, "3/1/2021"), (User._currentClubRecords._played, User._currentClubRecords._startDate));
        Assert.True(User.HasManagedInAnotherCountry(Country.Spain));
        Assert.False(User.HasManagedInAnotherCountry(Country.England));
    }

    [Fact]
    public void Titles_fill_the_cabinet_and_unlock_achievements()
    {
        for (var year = 2021; year <= 2023; year++)
        {
            Assert.Empty(Honours.Unlocked);
            User.IncreaseLeagueTitles("E_1", year);
        }

        Assert.Equal([2021, 2022, 2023], User.trophiesWon.Select(trophy => trophy.year));
        Assert.Equal(AchievementManager.Achievement.Win3LeagueTitles, Assert.Single(Honours.Unlocked));
        Assert.Equal(3, Honours.Waiting.Count);
    }

    [Fact]
    public void A_new_contract_ends_the_any_club_mode()
    {
        _world.Begin();
        (User.contractExpiry, User.playingAnyClubMode) = (2021, true);

        User.ExtendContract(2, 12_345, 10_002, 500);
        User.IncreaseSalaryWithNewContract(1.1f);

        Assert.Equal((2, false, 13_580, 11_000, 2_750, 550),
            (User.GetRemainingContractYears(), User.playingAnyClubMode, User.monthlyWage, User.winBonus, User.GetDrawBonus(), User.hitTargetBonus));
        Assert.Equal(-1, new QXVUser { winBonus = -7 }.GetDrawBonus());
    }

    [Theory]
    [InlineData(2, 2021)]
    [InlineData(3, 2022)]
    public void An_agent_signs_until_the_coming_winter(int month, int year)
    {
        _world.Session.DateManager.SetDate(new DateTime(2021, month, 1));

        var told = 0;
        User.AgentChanged.Add(() => told++);
        User.SetAgent(2);

        Assert.Equal((2, year), (User.currentAgent, User.GetAgentContractExpire()));
        Assert.Equal(1, told);
    }

    [Fact]
    public void Retraining_ends_in_a_new_position_for_who_is_still_there()
    {
        _world.Begin();
        var players = _world.Club._squadController.GetPlayers();
        var (learner, gone) = (players[0], players[1]);
        User.AddRetrainingTimer(learner._pID, 2, PlayingPosition.CB);
        User.AddRetrainingTimer(gone._pID, 1, PlayingPosition.CB);
        User.AddRetrainingTimer(30_000, 1, PlayingPosition.CB);
        User._club = 99;
        User.UpdateRetraining();
        User._club = CareerWorld.ClubID;

        Assert.Equal((PlayingPosition.CM, false, true), (gone.Position, User.IsPlayerRetraining(gone._pID), User.IsPlayerRetraining(30_000)));
        User.UpdateRetraining();

        Assert.Equal((PlayingPosition.CB, false), (learner.Position, User.IsPlayerRetraining(learner._pID)));
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.PlayerTrainedNewPos, _world.Conversations.Last());
    }

    [Fact]
    public void The_player_as_manager_is_the_same_man_after_every_load()
    {
        _world.Begin();
        User.monthlyWage = 1_230;
        var first = User.GetYourselfAsManager();
        var again = new QXVUser { _firstName = "Ada", _lastName = "Quill" }.GetYourselfAsManager();

        Assert.Equal(
            (first.Name, first.DateOfBirth, first.prefferedPlayStyle, first.PreferredFormation, first.Mentality, first.Personality, first.Morale),
            (again.Name, again.DateOfBirth, again.prefferedPlayStyle, again.PreferredFormation, again.Mentality, again.Personality, again.Morale));
        Assert.Equal(("A.Quill", 1_230, CareerWorld.ClubID), (first.Name, first.wage, (int)first.ClubID));

        User.monthlyWage = 900;
        User.SetName("Bea", "Quill");
        var renamed = new QXVUser { _firstName = "Bea", _lastName = "Quill" }.GetYourselfAsManager();
        Assert.Equal((900, "B.Quill", renamed.DateOfBirth), (User.GetYourselfAsManager().wage, first.Name, first.DateOfBirth));
    }

    [Fact]
    public void The_boards_trust_remembers_its_last_change_until_the_next_job()
    {
        User.ResetConfidenceForNewJob();
        User.AdjustBoardConfidenceInYou(5);
        User.AdjustBoardConfidenceInYou(-8);
        User.AdjustBoardConfidenceInYou(0);
        Assert.Equal(-8, User.BoardMoraleChange);
        User.ResetConfidenceForNewJob();
        Assert.Equal(0, User.BoardMoraleChange);
    }

    private static League AnyLeague => (League)System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(typeof(League));
}
