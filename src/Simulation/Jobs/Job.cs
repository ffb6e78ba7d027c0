namespace Pitchwright.Simulation;

/// <summary>A vacancy, and the days for which it stays open.</summary>
public sealed class Job(Club club, int exp)
{
    public Club _club { get; } = club;

    public int _expiry { get; internal set; } = exp;
}
