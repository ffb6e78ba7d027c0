namespace Pitchwright.Simulation;

/// <summary>The numbers in one row of a table.</summary>
public sealed class LeagueInfo
{
    public int played;
    public int won;
    public int drawn;
    public int lost;
    public int goalsFor;
    public int goalsAgainst;
    public int goalDiff;
    public int points;

    /// <summary>Counts one match: three points for a win, one for a draw.</summary>
    public void AddResult(int scored, int conceded)
    {
        played++;
        goalsFor += scored;
        goalsAgainst += conceded;
        goalDiff = goalsFor - goalsAgainst;
        if (scored > conceded)
            (won, points) = (won + 1, points + 3);
        else if (scored == conceded)
            (drawn, points) = (drawn + 1, points + 1);
        else
            lost++;
    }

    public void Clear() => played = won = drawn = lost = goalsFor = goalsAgainst = goalDiff = points = 0;
}
