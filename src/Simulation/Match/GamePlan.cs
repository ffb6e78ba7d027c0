namespace Pitchwright.Simulation;

/// <summary>How far a side bends its tactics away from what its manager chose.</summary>
public enum GamePlan
{
    VeryDefensive,
    Cautious,
    Normal,
    Attacking,
    AllOutAttack,
}
