namespace Pitchwright.Simulation.Tests;

public class CompetitionManagerTests
{
    [Theory]
    [InlineData("E_2", FixtureType.League, 9, "Championship", "Champ")]
    [InlineData("E_2_P", FixtureType.Playoffs, 9, "Championship", "Champ")]
    [InlineData("E_C3", FixtureType.DomCup, 17, "League Trophy", "LgeT")]
    [InlineData("U_1C", FixtureType.DomCup, 56, "National Cup", "Cup")]
    [InlineData("ES", FixtureType.WinnersCup, -1, "Community Shield", "SCup")]
    [InlineData("UEFA_1", FixtureType.Champs, 0, null, "Crown")]
    [InlineData("UEFA_2", FixtureType.Euro, 1, null, "Shield")]
    [InlineData("U23", FixtureType.Friendly, -1, null, null)]
    [InlineData("F", FixtureType.Friendly, -1, null, null)]
    public void An_id_tells_kind_place_and_names(string id, FixtureType type, int index, string? name, string? shortName)
    {
        var competitions = TestWorld.CreateSeason().CompetitionManager;
        Assert.Equal(type, competitions.GetCompetitionType(id));
        Assert.Equal(index, competitions.GetCompetitionIndex(id));
        Assert.Equal(name ?? competitions.GetCompetitionName(id), competitions.GetCompetitionName(id));
        Assert.Equal(shortName ?? competitions.GetShortCompetitionName(id), competitions.GetShortCompetitionName(id));

        competitions.SetCompetitionName(id, "Mine");
        Assert.Equal(index >= 0, competitions.GetCompetitionName(id) == "Mine");
    }

    [Theory]
    [InlineData("")]
    [InlineData("E_8")]
    [InlineData("e_1")]
    public void What_is_no_id_matches_nothing(string id)
    {
        var competitions = TestWorld.CreateSeason().CompetitionManager;
        Assert.Throws<ArgumentException>(() => competitions.GetCompetition(id));
        Assert.Throws<ArgumentException>(() => competitions.GetCompetitionType(id));
        Assert.Equal(("", "", -1), (competitions.GetCompetitionName(id), competitions.GetShortCompetitionName(id), competitions.GetCompetitionIndex(id)));
    }

    [Fact]
    public void The_world_has_its_leagues_and_cups()
    {
        var competitions = TestWorld.CreateSeason().CompetitionManager;
        Assert.Equal((38, 17, 728), (competitions.Leagues.Count, competitions.Cups.Count, competitions.Leagues.Sum(l => l.GetTeamCount())));
        Assert.Equal((7, 0, 4), (competitions.GetLeagueCountForCountry(Country.England), competitions.GetLeagueCountForCountry(Country.Wales),
            competitions.GetCupCountForCountry(Country.England)));
        Assert.Equal((106, 67), (competitions.Cups.Sum(c => c.GetRoundCount()), competitions.Cups.Sum(c => c._rounds.Sum(r => r._addParticipants.Count))));
        Assert.Null(competitions.GetLeague(Country.England, 8));
        Assert.Null(competitions.GetLeagueByID("E_2_P"));
        Assert.Equal(("E_C3", ""), (competitions.GetCupID(Country.England, 3), competitions.GetCupID(Country.Wales, 1)));
    }

    [Fact]
    public void Places_balance_and_every_cup_round_is_full()
    {
        var competitions = TestWorld.CreateSeason().CompetitionManager;
        foreach (var league in competitions.Leagues.Where(l => !l._bottomLeague))
        {
            var below = competitions.Leagues.Where(l => l._country == league._country
                && (l._tier == league._tier + 1 || (l._splitLeague && league._tier == 5)));
            Assert.Equal(league.GetRelegationCount(false), below.Sum(l => l.GetPromotionCount(false)));
        }

        foreach (var cup in competitions.Cups)
        {
            var winners = 0;
            foreach (var round in cup._rounds)
            {
                Assert.Equal(2 * round._matchCount, winners + round._addParticipants.Sum(p => p.Count));
                winners = round._matchCount;
            }

            Assert.Equal(1, winners);
        }
    }

    [Fact]
    public void An_imported_list_of_names_applies_whole_or_not_at_all()
    {
        var competitions = TestWorld.CreateSeason().CompetitionManager;
        competitions.SetCompetitionName("UEFA_2", "Second");
        competitions.SetCompetitionName("E_1", "First Division");
        var exported = competitions.SerialiseCompetitionNames();
        competitions.SetCompetitionName("UEFA_2", "");
        competitions.SetCompetitionName("E_1", "Other");

        Assert.Throws<DamagedRecordException>(() => new NamePack(new Dictionary<string, byte[]> { [NamePack.Competitions] = exported[..^1] }));
        Assert.Equal("Other", competitions.GetCompetitionName("E_1"));

        new NamePack(new Dictionary<string, byte[]> { [NamePack.Competitions] = exported }).Apply();
        Assert.Equal(("First Division", "Second"), (competitions.GetCompetitionName("E_1"), competitions.GetCompetitionName("UEFA_2")));
    }

    [Theory]
    [InlineData(220_000, 200_000, 220_000, 200_000)]
    [InlineData(221_000, 200_000, 221_666, 199_334)]
    [InlineData(5_000_000, 60_000, 5_000_000, 59_800)]
    public void A_much_bigger_winner_takes_fans(int winnerFans, int loserFans, int winnerAfter, int loserAfter)
    {
        var session = TestWorld.CreateSeason();
        var fixture = session.FixtureManager.GetAllFixturesForCompetition("I_1")[0];
        (fixture._homeTeam!.Fanbase, fixture._awayTeam!.Fanbase) = (winnerFans, loserFans);
        (fixture._homeScore, fixture._played) = (1, true);

        session.CompetitionManager.ReportMatchResult(fixture);
        Assert.Equal((winnerAfter, loserAfter), (fixture._homeTeam.Fanbase, fixture._awayTeam.Fanbase));
        Assert.Equal((1, 3, 0), (fixture._homeTeam._leagueRank, fixture._homeTeam._leagueInfo.points, fixture._awayTeam._leagueInfo.points));
    }
}
