namespace Pitchwright.Simulation;

/// <summary>A player's place in his club's squad.</summary>
public enum SquadStatus
{
    None = 0,
    FirstString = 1,
    Reserves = 2,
    Prospects = 3,
    Surplus = 4,
}
