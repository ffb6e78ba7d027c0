namespace Pitchwright.Simulation.Tests;

/// <summary>Short ways to set up and finish matches.</summary>
internal static class TestMatches
{
    /// <summary>Gives the match its score and tells its competition.</summary>
    public static void Report(this GameSession session, Fixture fixture, int home, int away, int homePenalties = 0, int awayPenalties = 0)
    {
        fixture._homeScore = (byte)(home + homePenalties);
        fixture._awayScore = (byte)(away + awayPenalties);
        (fixture._homePenalties, fixture._awayPenalties) = ((byte)homePenalties, (byte)awayPenalties);
        fixture._played = true;
        session.CompetitionManager.ReportMatchResult(fixture);
    }

    /// <summary>Plays a whole league; the favourite wins everything.</summary>
    public static void Finish(this GameSession session, League league, Club? favourite = null)
    {
        var dice = new DiceSeason(session);
        foreach (var fixture in session.FixtureManager.GetAllFixturesForCompetition(league._compID))
        {
            if (fixture.Involves(favourite))
                session.Report(fixture, fixture._homeTeam == favourite ? 2 : 0, fixture._homeTeam == favourite ? 0 : 2);
            else
                dice.Play(fixture);
        }
    }

    public static List<Fixture> GetRound(this GameSession session, string competition, int round) =>
        session.FixtureManager.GetAllFixturesForCompetition(competition).FindAll(f => f._round == round);
}
