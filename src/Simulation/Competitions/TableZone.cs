namespace Pitchwright.Simulation;

/// <summary>What a place in a table leads to.</summary>
public enum TableZone
{
    None,
    Promotion,
    Playoff,
    RelegationPlayoff,
    Relegation,

    /// <summary>From a group into the knockout rounds.</summary>
    Through,
}
