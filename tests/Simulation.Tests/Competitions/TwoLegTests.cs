namespace Pitchwright.Simulation.Tests;

public class TwoLegTests
{
    /// <summary>The first club is at home first; the second leg's score is given as it is played.</summary>
    [Theory]
    [InlineData("E_2_P", 1, 2, 3, 0, 1, true)]
    [InlineData("E_C2", 6, 2, 3, 0, 1, true)]
    [InlineData("UEFA_1", 1, 2, 3, 0, 1, false)]
    [InlineData("UEFA_2", 2, 2, 3, 0, 1, false)]
    [InlineData("UEFA_1", 4, 1, 1, 1, 1, true)]
    [InlineData("UEFA_2", 5, 1, 1, 2, 2, false)]
    [InlineData("E_C2", 6, 1, 0, 0, 0, false)]
    [InlineData("G_1_P", 1, 1, 0, 1, 0, true)]
    [InlineData("R_1_P", 1, 1, 0, 0, 0, false)]
    public void Only_a_level_tie_goes_on(string competition, int round, int firstHome, int firstAway, int secondHome, int secondAway, bool goesOn)
    {
        var session = TestWorld.CreateSeason();
        var first = Add(session, competition, round, session.FindClub(Country.Italy, 1, 0), session.FindClub(Country.Italy, 1, 1));
        (first._homeScore, first._awayScore) = ((byte)firstHome, (byte)firstAway);
        Assert.False(session.CompetitionManager.GoToExtraTime(first));

        first._played = true;
        var second = Add(session, competition, round, null, null);
        second.SetSecondLegOf(first);
        (second._homeScore, second._awayScore) = ((byte)secondHome, (byte)secondAway);
        Assert.Equal(goesOn, session.CompetitionManager.GoToExtraTime(second));
        Assert.EndsWith($" · {firstAway}\u00a0-\u00a0{firstHome} after the first match", MatchFacts.Occasion(second));
    }

    [Theory]
    [InlineData("E_1C", "FA Cup - Round 1")]
    [InlineData("E_C2", "League Cup - Semi Final · 1\u00a0-\u00a01 after the first match")]
    public void A_replay_begins_anew(string competition, string occasion)
    {
        var session = TestWorld.CreateSeason();
        var round = competition == "E_C2" ? 6 : 3;
        var first = Add(session, competition, round, session.FindClub(Country.Italy, 1, 0), session.FindClub(Country.Italy, 1, 1));
        (first._homeScore, first._awayScore, first._played) = (1, 1, true);
        var second = Add(session, competition, round, null, null);
        second.SetSecondLegOf(first);
        Assert.Equal(occasion, MatchFacts.Occasion(second));
    }

    [Theory]
    [InlineData("E_1", 1, false)]
    [InlineData("E_2_P", 2, true)]
    [InlineData("E_1C", 3, false)]
    [InlineData("E_1C", 9, true)]
    [InlineData("UEFA_1", 3, false)]
    [InlineData("UEFA_1", 7, true)]
    [InlineData("UEFA_2", 1, false)]
    [InlineData("UEFA_2", 6, true)]
    [InlineData("ES", 1, true)]
    [InlineData("F", 1, false)]
    public void A_level_match_goes_on_where_it_needs_a_winner(string competition, int round, bool goesOn)
    {
        var session = TestWorld.CreateSeason();
        var match = Add(session, competition, round, session.FindClub(Country.Italy, 1, 0), session.FindClub(Country.Italy, 1, 1));
        Assert.Equal(goesOn, session.CompetitionManager.GoToExtraTime(match));
        match._homeScore = 1;
        Assert.False(session.CompetitionManager.GoToExtraTime(match));
    }

    [Theory]
    [InlineData(2, 1, 1, 0, false)]
    [InlineData(2, 2, 1, 1, false)]
    [InlineData(1, 1, 2, 2, true)]
    [InlineData(0, 2, 0, 3, true)]
    public void Goals_scored_away_decide_a_level_tie(int firstHome, int firstAway, int secondHome, int secondAway, bool hostWins)
    {
        var session = TestWorld.Create();
        var first = new Fixture { _homeScore = (byte)firstHome, _awayScore = (byte)firstAway }.SetPairing(session.FindClub(Country.Italy, 1, 0),
            session.FindClub(Country.Italy, 1, 1));
        var second = new Fixture { _homeScore = (byte)secondHome, _awayScore = (byte)secondAway };
        second.SetSecondLegOf(first);

        var tie = new TwoLegTie(first, second);
        Assert.Equal(hostWins ? tie.Host : tie.Guest, tie.GetWinnerOnAwayGoals());
    }

    private static Fixture Add(GameSession session, string competition, int round, Club? home, Club? away)
    {
        var fixture = new Fixture { _compID = competition, _round = (byte)round, _matchDate = new DateTime(2020, 5, 1) }.SetPairing(home, away);
        session.FixtureManager.AddFixture(fixture);
        return fixture;
    }
}
