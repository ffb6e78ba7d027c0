namespace Pitchwright.Simulation;

/// <summary>What the user settles by himself: how the money is shared between wages and transfers, and the price of a ticket.</summary>
public sealed partial class FinanceController
{
    /// <summary>What one move shifts in a year.</summary>
    public int GetBudgetMoveAmount() => (int)(WeeklyStep * WeeksPerYear);

    public int GetMaxWeeklyWageBudget() => (int)(GetWageCapMultiplier() * GetInitialWeeklyWageBudget());

    public BudgetMove CanMoveToWageBudget()
    {
        if (WeeklyStep + GetWeeklyWageBudget() > GetWageCapMultiplier() * GetInitialWeeklyWageBudget())
            return BudgetMove.WageCapReached;
        return GetRemainingTransferBudget(true) > GetBudgetMoveAmount() ? BudgetMove.Possible : BudgetMove.NotEnoughFunds;
    }

    public BudgetMove CanMoveToAvailableFunds() => GetWeeklyWageBudget() - WeeklyStep >= GetTotalWageBill(true) ? BudgetMove.Possible : BudgetMove.WagesNeedIt;

    public BudgetMove MoveToWageBudget() => Move(CanMoveToWageBudget(), GetBudgetMoveAmount());

    public BudgetMove MoveToAvailableFunds() => Move(CanMoveToAvailableFunds(), -GetBudgetMoveAmount());

    public int GetTotalAnnualBudget() => Utils.ClampMoney((long)GetTotalWageBudget() + TransferBudget);

    /// <summary>Fees, agents and building work of this season, and what is set aside for open bids.</summary>
    public int GetFundsSpent() => Utils.ClampMoney((long)TransferBudget - GetRemainingTransferBudget(true));

    /// <summary>The projected wages hold the season's bonus already.</summary>
    public int GetProjectedAnnualSpend() => Utils.ClampMoney((long)GetFundsSpent() + GetProjectedAnnualWage());

    public int GetProjectedSurplus() => Utils.ClampMoney((long)GetTotalAnnualBudget() - GetProjectedAnnualSpend());

    /// <summary>Going to the highest price makes the papers and costs the fans' goodwill, unless it is taken back before it is printed.</summary>
    public void SetTicketPrice(QXVUser.GatePriceEnum level)
    {
        if ((int)level == User.GatePrice)
            return;

        User.GatePrice = (int)level;
        if (level == QXVUser.GatePriceEnum.VeryHigh)
        {
            var trust = User.FansConfidenceInYou;
            MoraleManager.Instance.UpdateFansConfidenceInYou(-20);
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TicketPricesChange, intparam1: (int)(trust - User.FansConfidenceInYou));
        }
        else if (Newspaper.TakeBack(Newspaper.NewsPaperHeadline.TicketPricesChange) is { } trustLost)
        {
            User.AdjustFansConfidenceInYou(trustLost);
        }

        FinancesUpdated.Raise();
    }

    private float WeeklyStep => GetInitialWeeklyWageBudget() * 0.05f;

    private BudgetMove Move(BudgetMove verdict, int toWages)
    {
        if (verdict == BudgetMove.Possible)
            TransferToWageBudget(toWages, ignoreBudgetLimit: true);
        RaiseBudgetsChanged();
        return verdict;
    }

    /// <summary>Whoever was over his budget may be within it now, and deal again at once.</summary>
    private void RaiseBudgetsChanged()
    {
        _parentClub.CheckBudgets(newDay: false);
        FinancesUpdated.Raise();
    }
}
