namespace Pitchwright.Simulation;

/// <summary>The ages among which the scout is sent to look.</summary>
public enum ScoutAges
{
    Any = 0,
    Established = 1,
    Older = 2,
    Young = 3,
}
