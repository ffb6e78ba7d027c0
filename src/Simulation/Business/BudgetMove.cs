namespace Pitchwright.Simulation;

/// <summary>Whether money can go from one budget to the other, and if not, why.</summary>
public enum BudgetMove
{
    Possible,
    NotEnoughFunds,
    WageCapReached,
    WagesNeedIt,
}
