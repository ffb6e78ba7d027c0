namespace Pitchwright.Simulation;

/// <summary>What the board makes of the club's money.</summary>
public sealed partial class FinanceController
{
    /// <summary>From 5 to 99: mostly the club's financial health, moved by profit, budgets and balance for a club of its size.</summary>
    public int GetFinancialConfidence()
    {
        var perFan = (float)_parentClub.GetTier(true) / Math.Max(1, _parentClub.Fanbase);
        var confidence = 18 * (6 - FinancialHealth)
            + Math.Clamp(GetAnnualNet() * perFan * 0.5f, -10, 10)
            + GetRemainingWageBudget(true) * perFan
            + Math.Clamp(GetRemainingTransferBudget(true) * perFan, -10, 10)
            + Math.Clamp(Balance * perFan * 0.5f, -15, 20);
        return (int)Math.Clamp(confidence, 5, 99);
    }
}
