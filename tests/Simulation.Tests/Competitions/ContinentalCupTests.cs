namespace Pitchwright.Simulation.Tests;

public class ContinentalCupTests
{
    private const int Nobody = 31_000;

    /// <summary>Holders by country, tier and last season's place; no country is a club that no longer exists.</summary>
    [Theory]
    [InlineData(Country.England, 1, 1, Country.Spain, 1, 2, true)]
    [InlineData(Country.England, 1, 1, Country.England, 1, 2, true)]
    [InlineData(Country.France, 1, 2, Country.France, 1, 2, true)]
    [InlineData(Country.Scotland, 1, 1, Country.Scotland, 1, 1, true)]
    [InlineData(Country.Portugal, 1, 2, Country.Portugal, 1, 1, true)]
    [InlineData(Country.Italy, 2, 5, Country.Netherlands, 1, 1, true)]
    [InlineData(Country.Belgium, 1, 1, Country.Ukraine, 1, 1, true)]
    [InlineData(Country.Belgium, 1, 2, Country.Italy, 1, 2, false)]
    [InlineData(Country.Germany, 1, 4, Country.Ukraine, 1, 1, true)]
    [InlineData(Country.Poland, 1, 1, Country.Croatia, 1, 1, true)]
    [InlineData(Country.Max, 1, 1, Country.Max, 1, 1, false)]
    [InlineData(Country.Max, 1, 1, Country.Spain, 1, 1, true)]
    public void Whoever_holds_the_cups_both_fill_up_with_different_clubs(Country country, int tier, int rank,
        Country secondCountry, int secondTier, int secondRank, bool secondPlays)
    {
        var session = TestWorld.Create();
        var user = session.DataManager.CurrentUser!;
        user.champsWinner = country == Country.Max ? Nobody : session.FindClub(country, tier, rank - 1).ClubID;
        user.uefaWinner = secondCountry == Country.Max ? Nobody : session.FindClub(secondCountry, secondTier, secondRank - 1).ClubID;
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);
        session.CompetitionManager.ChampsLeague.Initialise();
        Assert.Empty(session.CompetitionManager.ChampsLeague.GetGroup(0));

        new DiceSeason(session).PlayUntil(new DateTime(2019, 8, 10));
        var top = GetClubs(session.CompetitionManager.ChampsLeague, 8);
        var second = GetClubs(session.CompetitionManager.EuroLeague, 12);
        Assert.Equal((32, 48), (top.Count, second.Count));
        Assert.Equal(80, top.Union(second).Distinct().Count());
        Assert.All(top.Chunk(4).Concat(second.Chunk(4)), group => Assert.Equal(4, group.DistinctBy(c => c.Country).Count()));
        Assert.Equal(country != Country.Max, top.Exists(c => c.ClubID == user.champsWinner));
        Assert.Equal(secondPlays, top.Exists(c => c.ClubID == user.uefaWinner));
        Assert.Equal((3, 1), (session.CompetitionManager.ChampsLeague._currentRound, session.CompetitionManager.EuroLeague._currentRound));
    }

    [Fact]
    public void Big_countries_send_their_best_clubs_of_last_season()
    {
        var session = TestWorld.CreateSeason();
        var qualifiers = session.GetRound("UEFA_1", 1).Select(f => f._homeTeam!).ToList();
        Assert.Equal([(Country.Netherlands, 2), (Country.Portugal, 2), (Country.Scotland, 1)],
            qualifiers.Where(c => session.CompetitionManager.GetLeagueCountForCountry(c.Country) > 0)
                .Select(c => (c.Country, c._lastSeasonRank)).Distinct().Order());

        new DiceSeason(session).PlayUntil(new DateTime(2019, 8, 10));
        var holders = new[] { 43, 38 };
        var others = GetClubs(session.CompetitionManager.ChampsLeague, 8).FindAll(c => !holders.Contains(c.ClubID));
        Assert.Equal([2, 3, 4, 5], others.Where(c => c.Country == Country.England).Select(c => c._lastSeasonRank).Order());
        Assert.Equal([1, 2, 3, 4], others.Where(c => c.Country == Country.Germany).Select(c => c._lastSeasonRank).Order());

        var second = GetClubs(session.CompetitionManager.EuroLeague, 12);
        Assert.Contains(session.DataManager.GetClub(110)!, second.Concat(others));
        session.DataManager.CurrentUser!.SetDomCupWinner("I_1C", session.FindClub(Country.Italy, 2).ClubID);
        session.CompetitionManager.EuroLeague.Initialise([], others);
        Assert.Contains(session.FindClub(Country.Italy, 2), GetClubs(session.CompetitionManager.EuroLeague, 12));
    }

    [Fact]
    public void Rows_that_are_level_stand_in_the_order_of_the_draw()
    {
        var session = TestWorld.CreateSeason();
        new DiceSeason(session).PlayUntil(new DateTime(2019, 8, 10));
        var cup = session.CompetitionManager.ChampsLeague;
        var drawn = cup.GetGroup(0);
        var matches = session.GetRound("UEFA_1", 3).FindAll(f => drawn.Any(e => f.Involves(e._club)));
        Assert.All(LeagueEntry.Of(drawn), entry => Assert.Equal((0, TableZone.None), (entry.Rank, entry.Zone)));

        session.Report(matches[1], 2, 0);
        Assert.Equal([drawn[2], drawn[0], drawn[1], drawn[3]], cup.GetGroup(0).Select(row => drawn.Single(e => e._club == row._club)));
        session.Report(matches[0], 0, 2);
        Assert.Equal([drawn[1], drawn[2], drawn[0], drawn[3]], cup.GetGroup(0).Select(row => drawn.Single(e => e._club == row._club)));
        Assert.Equal([TableZone.Through, TableZone.Through, TableZone.None, TableZone.None], LeagueEntry.Of(cup.GetGroup(0)).Select(entry => entry.Zone));
        Assert.Equal(1_000_000, drawn[1]._club._financeController._twCompetitionIncome);
    }

    /// <summary>The club wins every match, or loses all of its group.</summary>
    [Theory]
    [InlineData(true, "ChampLeagueKnockOutQual", "Group Stage", "Round 2", "Last sixteen", "Quarter Final", "Semi Final", "Final")]
    [InlineData(false, "ChampLeagueKnockoutFail", "Group Stage")]
    public void The_second_cup_tells_the_users_club_of_every_draw_and_how_its_group_ended(bool wins, string message, params string[] rounds)
    {
        var session = TestWorld.CreateSeason();
        session.ListenWith(new Recorder { Keep = true });
        new DiceSeason(session).PlayUntil(new DateTime(2019, 8, 1));
        var cup = session.CompetitionManager.EuroLeague;
        var club = session.FindClub(Country.England, 6);
        session.GameController!.BindClub(club);
        session.CompetitionManager.EuroLeague.Initialise([club], [club]);
        foreach (var match in Enumerable.Range(1, cup.RoundCount).SelectMany(round => session.GetRound(CompetitionId.EuropaLeague, round)))
        {
            var homeWins = match.Involves(club) ? match._homeTeam == club == wins : match._replay < 0;
            session.Report(match, homeWins ? 3 : 0, homeWins ? 0 : 1);
        }

        var letters = session.MailManager.AllMail.Where(mail => mail._fixedString1 == CompetitionId.EuropaLeague).ToList();
        Assert.Equal(rounds, letters.Select(mail => cup.GetRoundName(mail._value1)));
        Assert.All(letters, mail => Assert.Contains(cup.GetRoundName(mail._value1), mail.GetLetter().Body));
        Assert.Contains(session.TickerTapeList.tickerMessages, entry => $"{entry.panelType}" == message);
    }

    private static List<Club> GetClubs(ContinentalCup cup, int groups) => [.. Enumerable.Range(0, groups).SelectMany(cup.GetGroup).Select(e => e._club)];
}
