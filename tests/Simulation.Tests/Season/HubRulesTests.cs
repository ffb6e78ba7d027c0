using static Pitchwright.Simulation.ClubHealth;

namespace Pitchwright.Simulation.Tests;

public sealed class HubRulesTests
{
    private readonly Recorder _screens = new() { Keep = true };

    public HubRulesTests() => QuickCareer.Begin(43, listener: _screens);

    [Fact]
    public void Only_real_places_are_marked()
    {
        (string League, string Zones)[] cases =
        [
            ("E_2", "UUPPPP...............DDD"), ("G_2", "UUP............RDD"), ("G_1", "...............RDD"), ("SC3", "UPPPP....."),
                ("R_2", "UUP..............."),
        ];
        Assert.All(cases, row => Assert.Equal(row.Zones, Zones(row.League)));
        Assert.DoesNotContain('P', Zones("A_2") + Zones("B_2"));

        static string Zones(string id)
        {
            var league = CompetitionManager.Instance.GetLeagueByID(id)!;
            league.GetLeagueTable()[0]._leagueInfo.played = 1;
            return string.Concat(LeagueEntry.Of(league).Select(entry => ".UPRD"[(int)entry.Zone]));
        }
    }

    [Fact]
    public void The_bonus_comes_once_a_day_and_the_first_is_paid_at_once()
    {
        var coins = User.GetCoinBalance();
        GameSession.Current.Preferences.Delete(Stored.LastLogOn);
        LogOnBonus.CheckForDailyCoinBonus();
        LogOnBonus.CheckForDailyCoinBonus();
        LogOnAfter(days: -2);
        Assert.Equal((1, coins, 0), State());

        LogOnAfter(days: 1);
        Assert.Equal((2, coins + 400, 0), State());

        LogOnAfter(days: 2);
        Assert.Equal((1, coins + 400, 1), State());
    }

    [Fact]
    public void The_day_of_a_careers_beginning_is_the_first_of_a_hundred()
    {
        for (var day = 2; day < 100; day++)
            LogOnAfter(days: 1);
        Assert.DoesNotContain(AchievementManager.Achievement.Play100ConsecutiveDays, Honours.Unlocked);
        LogOnAfter(days: 1);
        Assert.Contains(AchievementManager.Achievement.Play100ConsecutiveDays, Honours.Unlocked);
    }

    [Fact]
    public void Without_a_club_the_first_bonus_is_a_reward()
    {
        GameController.Instance!.BindClub(null);
        LogOnAfter(days: 1);
        Assert.Equal((1, false), (State().Rewards, User.DailyBonusStarted));
    }

    [Fact]
    public void A_friendly_costs_by_the_opponents_fans_and_is_booked_only_when_paid()
    {
        Assert.All(FriendlyOffer.Draw(MyClub!, 9), offer => Assert.True(offer.Price == 0 && offer.Club != MyClub));
        var host = CompetitionManager.Instance.GetLeague(Country.England, 3)!.GetLeagueTable()[0];
        var offers = FriendlyOffer.Draw(host, 9);
        Assert.Equal([5000, 5000, 5000, 3000, 3000, 3000, 0, 0, 0], offers.Select(offer => offer.Price));

        var count = FixtureManager.Instance.FixtureCount;
        User._coins = 4999;
        Assert.Equal((false, true), (offers[0].Book(host), offers[3].Book(host)));
        Assert.Single(_screens.CallsOf("ShowBuyCoinsPanel"));
        Assert.Equal((count + 1, 1999), (FixtureManager.Instance.FixtureCount, User.GetCoinBalance()));
        var friendly = FixtureManager.Instance.GetNextFixtureForClub(host)!;
        Assert.Equal((new DateTime(2019, 6, 29), host, offers[3].Club, "F"), (friendly._matchDate, friendly._homeTeam, friendly._awayTeam, friendly._compID));
    }

    [Fact]
    public void The_fixtures_tile_keeps_one_result_until_the_matches_run_out()
    {
        var all = FixtureManager.Instance.GetAllFixturesForClub(MyClub).OrderBy(fixture => fixture._matchDate).ToList();
        foreach (var (played, first) in ((int, int)[])[(0, 0), (4, 3), (all.Count - 2, all.Count - 6), (all.Count, all.Count - 6)])
        {
            all.Take(played).ToList().ForEach(fixture => fixture._played = true);
            Assert.Equal(all.Skip(first).Take(6), FixtureSelection.AroundToday(MyClub!, 6));
        }
    }

    [Fact]
    public void A_cup_is_listed_under_its_rounds_and_the_empty_id_means_all()
    {
        var all = FixtureManager.Instance.GetAllFixtures();
        var cup = FixtureSelection.WithDividers(FixtureSelection.Of(all, "E_1C", yourClubOnly: false), "E_1C");
        Assert.Equal(FixtureSelection.DividerID, cup[0]._gameID);
        Assert.Equal(cup.Select(fixture => fixture._round).Distinct().Count(), cup.Count(fixture => fixture._gameID == FixtureSelection.DividerID));
        Assert.Equal(FixtureManager.Instance.GetAllFixturesForClub(MyClub).Count,
            FixtureSelection.WithDividers(FixtureSelection.Of(all, "", yourClubOnly: true), "").Count);
    }

    [Fact]
    public void A_score_stands_beside_the_club_that_scored_it()
    {
        var (host, guest) = (MyClub!, DataManager.Instance.GetClub(5)!);
        var first = new Fixture { _played = true, _homeScore = 2, _awayScore = 0 }.SetPairing(host, guest);
        var second = new Fixture { _played = true, _homeScore = 6, _awayScore = 3, _homePenalties = 4, _awayPenalties = 3 }.SetPairing(guest, host);
        var tie = new KnockoutTie(first, second);
        Assert.Equal(["2", "0(3)", "0", "2(4)"], [.. tie.GetScores(ofHost: true), .. tie.GetScores(ofHost: false)]);
    }

    [Fact]
    public void A_manager_is_judged_against_his_club()
    {
        var manager = MyClub!.GetStaffMember(StaffType.Manager)!;
        foreach (var (lead, health) in ((int, Health)[])[(4, Health.Good), (3, Health.Okay), (-1, Health.Okay), (-2, Health.Poor)])
        {
            manager.Rating = MyClub.GetClubRating() + lead;
            Assert.Equal(health, GetHealth(HintType.ManagerRating));
        }
    }

    [Theory]
    [InlineData(62, Health.Good)]
    [InlineData(61, Health.Okay)]
    [InlineData(42, Health.Okay)]
    [InlineData(41, Health.Poor)]
    public void A_mood_is_judged_as_it_is_named_elsewhere(float morale, Health health)
    {
        MyClub!.GetStaffMember(StaffType.Manager)!.Morale = morale;
        foreach (var player in MyClub._squadController.GetPlayers())
            player.Morale = morale;
        Assert.Equal((health, health), (GetHealth(HintType.ManagerMorale), GetHealth(HintType.SquadMorale)));
    }

    [Theory]
    [InlineData(-100_000, -1, Health.Poor)]
    [InlineData(100_000, -1, Health.Okay)]
    [InlineData(-100_000, 1, Health.Okay)]
    public void Whoever_loses_money_that_he_does_not_have_has_something_to_worry_about(int balance, int result, Health health)
    {
        var books = MyClub!._financeController;
        (books.Balance, books._netOtherIncome) = (balance, books._netOtherIncome + result - books.GetAnnualNet());
        Assert.Equal(health, GetHealth(HintType.ProfitLoss));
    }

    private static (int Streak, int Coins, int Rewards) State() =>
        (User.ConsecutiveDaysPlayed, User.GetCoinBalance(), RewardsList.Instance.Rewards.Count(reward => reward.rewardtype == Reward.RewardType.Daily));

    private static void LogOnAfter(int days)
    {
        GameSession.Current.Preferences.Set(Stored.LastLogOn, DeviceTime.AddDays(-days).ToString(DataManager.DateCulture));
        LogOnBonus.CheckForDailyCoinBonus();
    }
}
