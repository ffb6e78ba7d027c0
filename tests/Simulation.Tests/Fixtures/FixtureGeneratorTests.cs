using System.Globalization;

namespace Pitchwright.Simulation.Tests;

public class FixtureGeneratorTests
{
    [Fact]
    public void Four_clubs_meet_twice()
    {
        (int, int)[][] expected =
        [
            [(0, 3), (1, 2)],
            [(3, 2), (0, 1)],
            [(1, 3), (2, 0)],
            [(3, 0), (2, 1)],
            [(2, 3), (1, 0)],
            [(3, 1), (0, 2)],
        ];
        Assert.Equal(expected, FixtureGenerator.GenerateMatchSeeds(4, 2));
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(12, 4)]
    [InlineData(20, 2)]
    [InlineData(28, 2)]
    public void Every_club_is_at_home_to_every_other_equally_often(int clubs, int meetings)
    {
        var rounds = FixtureGenerator.GenerateMatchSeeds(clubs, meetings);
        var pairs = rounds.SelectMany(r => r).Where(p => p.Home < clubs && p.Away < clubs).CountBy(p => p).ToList();

        Assert.Equal(clubs * (clubs - 1), pairs.Count);
        Assert.All(pairs, p => Assert.Equal(meetings / 2, p.Value));
        Assert.All(rounds, r => Assert.Equal(2 * r.Length, r.SelectMany(p => new[] { p.Home, p.Away }).Distinct().Count()));
    }

    [Theory]
    [InlineData(2019, 1, DayOfWeek.Tuesday, "2019-07-02")]
    [InlineData(2019, 1, DayOfWeek.Saturday, "2019-07-06")]
    [InlineData(2019, 0, DayOfWeek.Saturday, "2019-06-29")]
    [InlineData(2019, 47, DayOfWeek.Saturday, "2020-05-23")]
    [InlineData(2019, 46, DayOfWeek.Monday, "2020-05-18")]
    [InlineData(2025, 1, DayOfWeek.Tuesday, "2025-07-01")]
    public void Weeks_begin_on_the_first_Tuesday_of_July_all_season_long(int season, int week, DayOfWeek day, string expected)
    {
        var session = TestWorld.Create();
        foreach (var today in new[] { new DateTime(season, 6, 7), new DateTime(season + 1, 3, 1) })
        {
            session.DateManager.SetDate(today);
            Assert.Equal(DateTime.Parse(expected, CultureInfo.InvariantCulture), FixtureGenerator.GetGameDateFromTargetDate(new(week, day, 1)));
        }
    }

    [Fact]
    public void The_first_season_has_its_places_in_the_calendar()
    {
        var store = TestWorld.CreateSeason().FixtureManager;
        Assert.Equal(Enumerable.Range(0, store.AllFixtures.Count), store.AllFixtures.Select(f => f._gameID).Order());

        var friendlies = store.GetAllFixturesForCompetition("F");
        Assert.Equal([379, 379, 375], friendlies.CountBy(f => f._round).Select(r => r.Value));
        Assert.All(friendlies.Where(f => f._homeTeam!.Tier == 1 || f._awayTeam!.Tier == 1), f => Assert.Equal(DayOfWeek.Saturday, f._matchDate.DayOfWeek));

        Assert.Equal(145, store.GetAllFixturesForCompetition("UEFA_1").Count);
        Assert.Equal(205, store.GetAllFixturesForCompetition("UEFA_2").Count);

        var league = store.GetAllFixturesForCompetition("I_1");
        Assert.Equal(380, league.Count);
        Assert.Equal(new DateTime(2019, 8, 3), league[0]._matchDate);
        Assert.Single(league.Where(f => f._round == 38).Select(f => f._matchDate).Distinct());
        Assert.Equal([5, 5], league.Where(f => f._round == 1).CountBy(f => f._matchDate).Select(d => d.Value));
    }

    [Theory]
    [InlineData(Country.England, 2)]
    [InlineData(Country.England, 3)]
    [InlineData(Country.England, 5)]
    [InlineData(Country.Italy, 2)]
    public void A_holder_from_a_lower_league_is_free_on_the_days_of_the_top_cup(Country country, int tier)
    {
        var session = TestWorld.Create();
        session.DataManager.CurrentUser!.champsWinner = session.FindClub(country, tier).ClubID;
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);

        var league = session.CompetitionManager.GetLeague(country, tier)!;
        var topCupDays = session.FixtureManager.GetAllFixturesForCompetition("UEFA_1").Select(f => f._matchDate).ToHashSet();
        Assert.DoesNotContain(session.FixtureManager.AllFixtures, f => topCupDays.Contains(f._matchDate) && TakesPart(f));

        bool TakesPart(Fixture fixture) => session.CompetitionManager.GetCompetition(fixture._compID) switch
        {
            League other => other == league,
            CupData cup => cup.GetRound(fixture._round)!._participatingLeagues.Contains(league._compID),
            _ => false,
        };
    }

    [Fact]
    public void Friendlies_get_along_with_missing_clubs_and_clubs_that_went_into_a_league()
    {
        var session = TestWorld.Create();
        var gone = session.DataManager.GetClub(785)!;
        gone.ClubID = 30_000;
        var (newcomer, leaver) = (session.DataManager.GetClub(5379)!, session.FindClub(Country.US, 2));
        (newcomer.Country, newcomer.Tier, leaver.Country) = (Country.US, 2, Country.China);
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);

        var perClub = session.FixtureManager.GetAllFixturesForClub(newcomer).Where(f => f._fixtureType == FixtureType.Friendly).ToList();
        Assert.InRange(perClub.Count, 2, 3);
        Assert.Equal(perClub.Count, perClub.Select(f => f._round).Distinct().Count());
    }

    [Fact]
    public void Small_leagues_last_as_long_as_large_ones()
    {
        var session = TestWorld.CreateSeason();
        Assert.All(session.CompetitionManager.Leagues, league =>
        {
            var days = session.FixtureManager.GetAllFixturesForCompetition(league._compID).Select(f => f._matchDate).Distinct().ToList();
            Assert.Equal(new DateTime(2019, 8, 3), days[0]);
            Assert.InRange(days[^1], new DateTime(2020, 4, 25), new DateTime(2020, 5, 9));
            Assert.All(days.Zip(days.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, TimeSpan.FromDays(1), TimeSpan.FromDays(20)));
        });
    }

    [Theory]
    [InlineData(2019)]
    [InlineData(2021)]
    [InlineData(2022)]
    public void Nobody_plays_in_a_league_at_Christmas_or_on_two_days_running_around_it(int season)
    {
        var session = TestWorld.Create();
        session.DateManager.SetDate(new DateTime(season, 6, 7));
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);

        var days = session.FixtureManager.AllFixtures.Where(f => f._fixtureType == FixtureType.League && f._matchDate is { Month: 12, Day: > 20 })
            .SelectMany(f => new[] { (Club: f._homeTeam!, f._matchDate.Day), (Club: f._awayTeam!, f._matchDate.Day) }).ToHashSet();
        Assert.DoesNotContain(days, match => match.Day is 24 or 25 || days.Contains((match.Club, match.Day + 1)));
    }

    [Fact]
    public void No_league_plays_on_the_eve_of_the_second_cup_or_the_super_cups()
    {
        var fixtures = TestWorld.CreateSeason().FixtureManager.AllFixtures;
        var eves = fixtures.Where(f => f._fixtureType is FixtureType.Euro or FixtureType.WinnersCup).Select(f => f._matchDate.AddDays(-1)).ToHashSet();
        Assert.DoesNotContain(fixtures, f => f._fixtureType == FixtureType.League && eves.Contains(f._matchDate));
    }
}
