namespace Pitchwright.Simulation.Tests;

public class SeasonTests
{
    [Fact]
    public void Forty_one_seasons_in_a_row_are_played_to_their_end()
    {
        var session = TestWorld.CreateSeason();
        var season = new DiceSeason(session);
        for (var year = 2019; year <= 2059; year++)
        {
            Assert.Equal(year == 2019 ? 0 : 11, session.FixtureManager.AllFixtures.Count(f => f._fixtureType == FixtureType.WinnersCup));
            AssertLeaguesKeepDaysFree(session);
            AssertLeaguesEndBeforePlayoffs(session);

            season.PlayUntil(new DateTime(year + 1, 6, 7));
            AssertNobodyPlaysTwiceADay(session);
            AssertEverythingIsDecided(session);
            Assert.All(session.CompetitionManager.Cups, c => Assert.True(c.GetCupWinner()!._financeController._twCompetitionIncome > 0));

            foreach (var club in session.DataManager.Clubs)
                club._financeController._twCompetitionIncome = 0;
            season.PrepareSeason();
            Assert.All(session.CompetitionManager.Leagues,
                l => Assert.Equal(l._teamCount, session.DataManager.Clubs.Count(c => c._currentLeague == l && c.Tier == l._tier)));
        }
    }

    [Fact]
    public void Loading_on_any_day_changes_no_table_and_no_cup()
    {
        var session = TestWorld.CreateSeason();
        var season = new DiceSeason(session);
        for (var day = new DateTime(2019, 6, 8); day <= new DateTime(2020, 6, 6); day = day.AddDays(6))
        {
            season.PlayUntil(day);
            var expected = Describe(session);

            var loaded = TestWorld.Create();
            loaded.DateManager.SetDate(day);
            loaded.FixtureManager.LoadFixtures(session.FixtureManager.Serialize());
            loaded.CompetitionManager.InitialiseLoadedGame(newGame: false);
            Assert.Equal(expected, Describe(loaded));
            GameSession.Current = session;
        }
    }

    [Fact]
    public void A_season_changes_only_once_and_only_as_a_whole()
    {
        var session = TestWorld.CreateSeason();
        new DiceSeason(session).PlayUntil(new DateTime(2020, 6, 7));
        var before = GetTiers(session);

        var waiting = session.DataManager.Clubs.Where(c => c.Country == Country.England && c.Tier == 8).ToList();
        waiting.ForEach(c => c.Country = Country.China);
        Assert.Throws<InvalidDataException>(session.CompetitionManager.HandlePromotionRelegation);
        waiting.ForEach(c => c.Country = Country.England);
        Assert.Equal(before, GetTiers(session));

        session.FixtureManager.GenerateFixtures(firstSeason: false);
        var after = GetTiers(session);
        Assert.NotEqual(before, after);
        session.FixtureManager.GenerateFixtures(firstSeason: false);
        Assert.Equal(after, GetTiers(session));

        static List<int> GetTiers(GameSession session) => [.. session.DataManager.Clubs.Select(c => c.Tier)];
    }

    private static void AssertLeaguesKeepDaysFree(GameSession session)
    {
        var weekOne = session.DateManager.fixtureWeekOne;
        var kept = new HashSet<(string League, int Week, bool Midweek)>();
        foreach (var cup in session.CompetitionManager.Cups)
        {
            foreach (var round in cup._rounds)
            {
                var dates = session.FixtureManager.GetAllFixturesForCompetition(cup._compID)
                    .Where(f => f._round == round._roundIndex).Select(f => f._matchDate).Distinct().ToList();
                if (round._roundType == CupData.RoundType.ReplayOnDraw)
                    dates.Add(dates[0].AddDays(3));
                kept.UnionWith(dates.SelectMany(d => round._participatingLeagues.Select(l => HalfWeek(l, d))));
            }
        }

        var user = session.DataManager.CurrentUser!;
        string[] topLeagues = ["E_1", "F_1", "G_1", "I_1", "N_1", "P_1", "R_1", "SC1", "S_1", "T_1"];
        string[] holders =
        [
            .. new[] { user.champsWinner, user.uefaWinner }.Select(id => session.DataManager.GetClub(id)?._currentLeague?._compID).OfType<string>(),
        ];
        foreach (var fixture in session.FixtureManager.AllFixtures.Where(f => f._fixtureType is FixtureType.Champs or FixtureType.Euro))
            kept.UnionWith(topLeagues.Union(fixture._fixtureType == FixtureType.Champs ? holders : []).Select(l => HalfWeek(l, fixture._matchDate)));

        Assert.DoesNotContain(session.FixtureManager.AllFixtures,
            f => f._fixtureType == FixtureType.League && kept.Contains(HalfWeek(f._compID, f._matchDate)));

        (string, int, bool) HalfWeek(string league, DateTime date) =>
            (league, (date - weekOne).Days / 7, date.DayOfWeek is DayOfWeek.Tuesday or DayOfWeek.Wednesday or DayOfWeek.Thursday);
    }

    private static void AssertLeaguesEndBeforePlayoffs(GameSession session)
    {
        foreach (var league in session.CompetitionManager.Leagues)
        {
            var end = session.FixtureManager.GetAllFixturesForCompetition(league._compID)[^1]._matchDate;
            var involved = new[] { league._playoffID, session.CompetitionManager.GetLeague(league._country, league._tier - 1)?._playoffID ?? "" };
            Assert.All(involved.SelectMany(session.FixtureManager.GetAllFixturesForCompetition), f => Assert.True(f._matchDate > end));
        }
    }

    private static void AssertNobodyPlaysTwiceADay(GameSession session)
    {
        var days = session.FixtureManager.AllFixtures.SelectMany(f => new[] { (f._homeTeamID, f._matchDate), (f._awayTeamID, f._matchDate) }).ToList();
        Assert.Equal(days.Count, days.Distinct().Count());
    }

    private static void AssertEverythingIsDecided(GameSession session)
    {
        var competitions = session.CompetitionManager;
        Assert.All(session.FixtureManager.AllFixtures, f => Assert.True(f is { _played: true, _homeTeam: not null, _awayTeam: not null }));
        Assert.All(competitions.Cups, c => Assert.NotNull(competitions.GetCompetitionWinner(c._compID)));
        Assert.Equal(session.DataManager.CurrentUser!.champsWinner, competitions.GetCompetitionWinner("UEFA_1")!.ClubID);
        Assert.Equal(session.DataManager.CurrentUser.uefaWinner, competitions.GetCompetitionWinner("UEFA_2")!.ClubID);
        Assert.All(competitions.Leagues.Where(l => l._playoffs == League.PlayoffType.Standard), l => Assert.NotNull(l.PromotionPlayoffWinner()));
    }

    /// <summary>All tables with a result, all groups, rounds and counts, a line each.</summary>
    private static List<string> Describe(GameSession session)
    {
        var competitions = session.CompetitionManager;
        var lines = competitions.Leagues.Select(l => $"{l._compID}: {l.matchesRemaining} left").ToList();
        foreach (var club in competitions.Leagues.Where(l => l.GetLeagueTable().Exists(c => c._leagueInfo.played > 0)).SelectMany(l => l.GetLeagueTable()))
            lines.Add($"{club._leagueRank}. {club.ClubID} {Row(club._leagueInfo)}");
        foreach (var cup in competitions.Cups)
            lines.Add($"{cup._compID}: {string.Join(' ', cup._rounds.Select(cup.GetMatchesRemaining))}");
        foreach (var (cup, groups) in new (ContinentalCup, int)[] { (competitions.ChampsLeague, 8), (competitions.EuroLeague, 12) })
        {
            lines.Add($"{cup._compID}: round {cup._currentRound}, {cup._matchesRemaining} left");
            lines.AddRange(Enumerable.Range(0, groups).SelectMany(cup.GetGroup).Select(e => $"{e._club.ClubID} {Row(e._info)}"));
        }

        return lines;

        static string Row(LeagueInfo row) => $"{row.played} {row.won} {row.drawn} {row.lost} {row.goalsFor}:{row.goalsAgainst} {row.goalDiff} {row.points}";
    }
}
