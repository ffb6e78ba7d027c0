/*
 * Checks the arithmetic and the limits of a single club: statistics, fanbase, stadium, ratings,
 * budgets and the user's contract. Tests of plain formulas build a bare Club, while those that
 * need a user or a squad call Begin on the world first, since the field holds a world that hasn't
 * begun. Expected values are mostly written out as numbers, so a changed constant or a different
 * rounding shows up here.
 */
namespace Pitchwright.Simulation.Tests;

public class ClubTests
{
    private readonly CareerWorld _world = new();

    [Fact]
    public void A_loaded_club_is_set_up_once()
    {
        var club = _world.Club;
        club.StadiumLevel = 40;
        _world.Begin(66);

        club.Initialise(newGame: true);

        // The level of 40 is cut to 35, the highest there is. LastTier is still 0 after the
        // further Initialise, although that call asks for a new game.
        Assert.Equal((35, 66, 0), (club.StadiumLevel, club.GetClubRating(), club.LastTier));
    }

    [Fact]
    public void Season_statistics_keep_the_extremes_of_home_games()
    {
        var club = _world.Club;

        club.UpdateSeasonStats(1, 12_000, hosting: true);
        // The away crowd of 50,000 is the largest, yet it must not become the highest attendance.
        club.UpdateSeasonStats(-1, 50_000, hosting: false);
        club.UpdateSeasonStats(0, 9_000, hosting: true);

        var stats = club._seasonStats;
        Assert.Equal((3, 1, 1, 1, 12_000, 9_000), (stats.played, stats.won, stats.drawn, stats.lost, stats.highestAttendance, stats.lowestAttendance));
        club.ResetSeasonStats();
        // The reset empties the statistics object in place, so the reference taken before it sees
        // the zeros too.
        Assert.Equal((0, 0), (club.GetGamesPlayed(), stats.highestAttendance));
    }

    [Fact]
    public void A_league_result_counts_and_is_announced()
    {
        var heard = 0;
        // The event belongs to the type, not to one club, so the handler hears about results
        // without being told whose they are.
        Club.LeagueInfoUpdated.Add(() => heard++);

        _world.Club.AddLeagueResult(2, 2);
        _world.Club.AddLeagueResult(3, 1);

        var info = _world.Club.GetLeagueInfo();
        Assert.Equal((2, 1, 1, 4, 2, 2), (info.played, info.won, info.drawn, info.points, info.goalDiff, heard));
    }

    [Theory]
    [InlineData(100_000, -10_000_000, 50_000)]
    [InlineData(4_999_999, 2, 5_000_000)]
    [InlineData(100_000, 500, 100_500)]
    public void The_fanbase_keeps_within_its_bounds(int fans, int change, int expected)
    {
        _world.Club.Fanbase = fans;
        _world.Club.AdjustFanbase(change);
        Assert.Equal(expected, _world.Club.Fanbase);

        // Zero takes the fanbase down to the floor of 50,000 instead of leaving it alone, so the
        // argument is the share that remains, not the change.
        _world.Club.AdjustFanbaseByPercentage(0);
        Assert.Equal(50_000, _world.Club.Fanbase);
    }

    [Theory]
    [InlineData(1, 1, 1, 1_000)]
    [InlineData(18, 4, 3, 31_000)]
    [InlineData(20, 4, 5, 38_000)]
    [InlineData(35, 7, 5, 120_000)]
    [InlineData(40, 7, 5, 120_000)]
    public void One_level_tells_the_stadium_and_its_seats(int level, int stadiumTier, int seatingTier, int seats)
    {
        var club = new Club { StadiumLevel = level };

        // Five seating steps make up a stadium tier. Level 18 gives (18 - 1) / 5 + 1 = tier 4 and
        // (18 - 1) % 5 + 1 = seating 3; level 40 is read as 35.
        Assert.Equal((stadiumTier, seatingTier, seats), (club.GetStadiumTier(), club.GetSeatingTier(), club.GetCapacity(false)));
        Assert.Equal(seats, Club.GetCapacity(stadiumTier, seatingTier));
        // Asked by level alone, the static method answers 0 above 35, where a club with such a
        // level is treated as if it had 35.
        Assert.Equal(0, Club.GetCapacity(36));
    }

    [Theory]
    [InlineData(14, 3, 2, 14, 100_010)]
    [InlineData(7, 3, 2, 12, 105_010)]
    [InlineData(7, 4, 1, 16, 110_260)]
    [InlineData(7, 1, 1, 7, 100_010)]
    [InlineData(30, 7, 1, 35, 105_010)]
    public void A_new_stadium_never_shrinks_and_brings_fans_for_each_tier(int level, int newTier, int seating, int expectedLevel, int expectedFans)
    {
        var club = new Club { StadiumLevel = level, Fanbase = 100_010 };

        // The new level is (tier - 1) * 5 + seating, so tier 3 with seating 2 is 12, and a club
        // already at 14 stays there. Fans grow by 5% for each tier gained, rounded down each time:
        // two tiers take 100,010 to 105,010 and then to 110,260. Tier 7 comes with full seating,
        // so level 30 goes to 35 and not to 31.
        club.SetStadiumTier(newTier, seating);

        Assert.Equal((expectedLevel, expectedFans), (club.StadiumLevel, club.Fanbase));
    }

    [Theory]
    [InlineData(15, false, 0, 0)]
    [InlineData(31, false, 0, 0)]
    [InlineData(12, true, 2_500, 300_000)]
    public void More_seats_fit_until_a_stadium_is_full(int level, bool possible, int seats, int price)
    {
        var club = new Club { StadiumLevel = level, Fanbase = 100_000 };

        // Level 15 is the last seating step of tier 3, and 31 belongs to the top tier, which takes
        // no more seats. Level 12 has room, and its 2,500 seats work out at 120 each.
        Assert.Equal((possible, seats, price), (club.CanUpgradeSeating(out var extraSeats, out var cost), extraSeats, cost));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 5_000_000)]
    [InlineData(3, 26_000_000)]
    [InlineData(4, 82_000_000)]
    [InlineData(5, 200_000_000)]
    [InlineData(6, 415_000_000)]
    [InlineData(7, 0)]
    public void A_new_stadium_has_its_price(int tier, int price) => Assert.Equal(price, _world.Club.GetNewStadiumCost(tier));

    [Fact]
    public void Fans_of_the_users_club_look_at_its_prices_and_others_at_its_form()
    {
        _world.Begin();
        _world.User.GatePrice = 80;
        _world.User.FansConfidenceInManager = 40;
        var other = new Club { ClubID = 8, Fanbase = 100_000 };
        for (var i = 0; i < 10; i++)
            other.UpdateSeasonStats(1, 0, hosting: false);

        Assert.Equal(0.028f, _world.Club.FanDesire, 5);
        // Raising the price from the user's 80 to 120 takes the demand from 2,800 down to 1,700.
        Assert.Equal((2_800, 1_700), (_world.Club.GetTicketDemand(), _world.Club.GetTicketDemand(120)));
        Assert.Equal(80, _world.Club.GetOptimalTicketPrice());
        Assert.Equal(0.0225f * 1.04f, other.FanDesire, 5);
    }

    [Fact]
    public void Every_building_is_judged_by_its_own_level()
    {
        // Neighbouring buildings alternate between levels 2 and 3, so a method that reads the
        // wrong building's level gives the wrong word.
        var club = new Club { StadiumLevel = 12, FacilitiesLevel = 2, TrainingLevel = 3, YouthLevel = 2, FitnessLevel = 3, MedicalLevel = 2 };

        Assert.Equal(
            [ScriptLocalization.Inadequate, ScriptLocalization.Adequate, ScriptLocalization.Inadequate,
                ScriptLocalization.Adequate, ScriptLocalization.Inadequate],
            [
                club.GetStadiumFacilitiesRatingString(false), club.GetTrainingGroundRatingString(false), club.GetAcademyRatingString(false),
                club.GetFitnessFacilitiesRatingString(false), club.GetMedicalFacilitiesRatingString(false),
            ]);
    }

    [Theory]
    [InlineData(3, 1_000_000, 76.5f)]
    [InlineData(3, 5_000_000, 96f)]
    [InlineData(8, 1_000_000, 96f)]
    public void Fans_weigh_more_in_a_lower_league(int tier, int fans, float expected) =>
        Assert.Equal(expected, new Club { Tier = tier, Fanbase = fans }.GetClubSizeRating(), 3);

    [Theory]
    [InlineData(7, 5, 0.2f)]
    [InlineData(8, 1, 0.09f)]
    [InlineData(8, 5, 0.05f)]
    public void Boards_let_budgets_be_overspent_a_little(int month, int boardStyle, float margin)
    {
        _world.Session.DateManager.SetDate(new DateTime(2019, month, 10));

        // July allows 0.2 even with board style 5; in August the same style allows 0.05 and style
        // 1 allows 0.09.
        Assert.Equal(margin, new Club { BoardStyle = boardStyle }.GetBudgetMargin(), 5);
    }

    [Fact]
    public void Days_over_budget_count_once_a_day_and_end_with_the_overspending()
    {
        _world.Begin();
        // This one wage is enough to put the whole club over its budget.
        _world.Club._squadController.GetPlayers()[0].Wage = 50_000;

        _world.Club.CheckBudgets(newDay: false);
        _world.Club.CheckBudgets(newDay: false);
        Assert.Equal(1, _world.User.DaysOverBudget);
        _world.Club.CheckBudgets(newDay: true);
        Assert.Equal(2, _world.User.DaysOverBudget);

        // A weekly budget of 49,500 is still below the 50,000 wage, and the transfers are 1% over
        // theirs. Both lie within the margin, so both counts go back to 0.
        _world.Club._financeController.WageBudget = 52 * 49_500;
        (_world.Club._financeController.TransferBudget, _world.Club._financeController._netTransferCosts) = (1_000_000, 1_010_000);
        _world.Club.CheckBudgets(newDay: true);
        Assert.Equal((0, 0), (_world.User.DaysOverBudget, _world.User.DaysOverTransferBudget));
    }

    [Fact]
    public void Whatever_is_better_at_a_club_heals_sooner_draws_more_and_makes_its_name()
    {
        var world = new SmallWorld();
        var club = world.Mine;
        var (physio, manager) = (world.Employ(club, StaffType.Physiotherapist, 50), club.GetStaffMember(StaffType.Manager)!);
        DateManager.Instance.SetDate(new DateTime(2020, 3, 1));
        (club.Tier, club._leagueRank, club._lastSeasonRank) = (1, 9, 7);
        (string Better, Action Change, Func<float> Measure)[] cases =
        [
            ("physiotherapist", () => physio.Rating = 80, club.GetHealingModifier),
            ("medical centre", () => club.MedicalLevel += 2, club.GetHealingModifier),
            ("name of the user", () => (User.reputation, User.managerialRating) = (90, 90), club.GetClubAttractiveness),
            ("manager", () => manager.Rating = 90, club.GetClubAttractiveness),
            ("training ground", () => club.TrainingLevel += 2, club.GetClubAttractiveness),
            ("place", () => club._leagueRank = 1, club.GetClubAttractiveness),
            ("last season", () => club._lastSeasonRank = 1, club.GetClubAttractiveness),
            ("offer to visitors", () => club.FacilitiesLevel += 2, () => club.GetReputation()),
            ("coach", () => world.Employ(club, StaffType.Coach, 95), () => club.GetReputation()),
        ];
        // The changes pile up on one club, so a case is measured just before and just after its
        // own change. The ranks start at 9 and 7 to leave room for improvement.
        foreach (var (better, change, measure) in cases)
        {
            var before = measure();
            change();
            Assert.True(measure() > before, better);
        }
    }

    [Fact]
    public void A_renewed_contract_follows_the_review()
    {
        _world.Begin();
        var (club, user) = (_world.Club, _world.User);
        user.currentAgent = 0;

        Assert.Equal(1.55f, club.GetNewContractScoreMultiplier(40, 1, finalOffer: true), 4);
        // The agent has to be cleared before the sums below, which are worked out without one.
        user.currentAgent = -1;
        Assert.Equal(0.75f, club.GetNewContractScoreMultiplier(0, -1, finalOffer: false), 4);

        (user.monthlyWage, user.winBonus, user.hitTargetBonus) = (2_400, 250, 1_000);
        Assert.Equal(2_000, club.GetNewContractMonthlyWageCalc(30, 0, finalOffer: false));
        Assert.Equal(250, club.GetNewContractWinBonusCalc(10, 0, finalOffer: false));
        // A quarter of the win bonus of 250 is 62.5, and the half is dropped.
        Assert.Equal(62, club.GetNewContractDrawBonusCalc(10, 0, finalOffer: false));
        Assert.Equal(1_200, club.GetNewContractHitTargetBonusCalc(30, 0, finalOffer: false));
    }
}
