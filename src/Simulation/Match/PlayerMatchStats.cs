namespace Pitchwright.Simulation;

/// <summary>What one player did in his latest match. Times are seconds on the match clock, -1 for never.</summary>
public sealed class PlayerMatchStats
{
    public ushort _shots;
    public ushort _assists;
    public ushort _successfulPasses;
    public ushort _failedPasses;
    public bool _tookPenalty;
    public byte _goals;
    public byte _yellowCards;
    public byte _redCards;
    public short _startTime = -1;
    public short _endTime = -1;
    public short _firstGoal = -1;
    public ushort _fouls;
}
