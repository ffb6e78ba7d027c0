namespace Pitchwright.Simulation;

/// <summary>The four lines of a team.</summary>
public enum PlayerRole
{
    GoalKeeper = 0,
    Defender = 1,
    Midfielder = 2,
    Forward = 3,
    None = 4,
}
