namespace Pitchwright.Simulation;

/// <summary>A player of the user's club who is learning another position, and the days he still needs.</summary>
public sealed class PlayerRetrainingTimer
{
    public short pID;
    public short countdown;
    public PlayingPosition newPos;
}
