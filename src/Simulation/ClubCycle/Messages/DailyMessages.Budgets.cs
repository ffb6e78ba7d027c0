using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>What the board does about overspending as a transfer window runs out: it warns, moves money, and at last sells.</summary>
internal sealed partial class DailyMessages
{
    private static bool IsOverWages => User.DaysOverBudget >= 1;

    private static bool IsOverTransfers => User.DaysOverTransferBudget >= 1;

    private void CheckBudgetDeadlines()
    {
        if (On(month: 8, DayOfWeek.Monday, 1, 7))
        {
            WarnAboutWages();
            if (IsOverTransfers)
                Point(Club, OverBudgetAvailableFunds, ScriptLocalization.Finances);
        }
        else if (_today.Month == 8)
        {
            CloseSummerWindow((GameController.GetSummerTransferWindowEndDate() - _today).Days);
        }
        else if (_today.Month == 1)
        {
            CloseWinterWindow((GameController.GetWinterTransferWindowEndDate() - _today).Days);
        }
    }

    private void CloseSummerWindow(int daysLeft)
    {
        if (daysLeft == 14)
            CoverWages();
        if (daysLeft == 7)
        {
            WarnAboutWages();
            ScoldForTransfers();
        }
        if (daysLeft == 4 && IsOverTransfers && Finances.ForceTransferBudgetIncreaseWhenOverBudget())
            Say(Club, OverBudgetAvailableFundsReduceWageBudget);
        SellIf(daysLeft <= 2 && IsOverTransfers);
    }

    private void CloseWinterWindow(int daysLeft)
    {
        if (daysLeft == 14)
            WarnAboutWages();
        if (daysLeft == 7)
            CoverWages();
        SellIf(daysLeft <= 6 && IsOverWages);
        SellIf(daysLeft <= 2 && IsOverTransfers);
    }

    private void WarnAboutWages()
    {
        if (!IsOverWages)
            return;

        Point(Club, OverBudget1, ScriptLocalization.Finances);
        User.OverBudgetMessageShown = Week;
    }

    private void CoverWages()
    {
        if (!IsOverWages || !Finances.ForceWageBudgetIncreaseWhenOverBudget())
            return;

        (User.BudgetChangedRequested, User.BudgetChangedPreviously) = (_today.Month, 1);
        Say(Club, OverBudget2);
    }

    private void ScoldForTransfers()
    {
        if (!IsOverTransfers)
            return;

        MoraleManager.Instance.UpdateBoardConfidenceInYou(-25);
        MoraleManager.Instance.UpdateBoardConfidenceInFinances(-25);
        Point(Club, OverBudgetAvailableFunds2, ScriptLocalization.Finances);
    }

    private void SellIf(bool isTooLate)
    {
        if (isTooLate && Finances.ShouldForceSell())
            Club.ForceSellPlayer();
    }
}
