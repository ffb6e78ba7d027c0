namespace Pitchwright.Simulation;

/// <summary>What the manager would do about a player.</summary>
public enum ManagerAdvice
{
    Buy,
    Upgrade,
    OneToWatch,
    Sell,
    Release,
    Star,
    None,
}
