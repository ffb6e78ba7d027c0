namespace Pitchwright.Simulation;

/// <summary>What the club pays and earns for people, and what is left of its budgets.</summary>
public sealed partial class FinanceController
{
    private const float RateWithoutAgent = 0.1f;

    /// <summary>The weekly wages that this club still pays for its players out on loan.</summary>
    public int _loanedOutWages => _parentClub._squadController.GetLoanedOutWages();

    public int GetTotalWageBudget() => Utils.ClampMoney((long)WageBudget + _netWageChanges);

    public int GetWeeklyWageBudget() => GetTotalWageBudget() / WeeksPerYear;

    public int GetInitialWeeklyWageBudget() => WageBudget / WeeksPerYear;

    public int GetRemainingWageBudget(bool perWeek) => perWeek
        ? Utils.ClampMoney((long)GetWeeklyWageBudget() - GetTotalWageBill(true))
        : Utils.ClampMoney((long)GetTotalWageBudget() - _netWageCosts);

    /// <summary>What is left for transfers after this season's fees, agents and building work.</summary>
    public int GetRemainingTransferBudget(bool excludeWitheld) => Utils.ClampMoney((long)TransferBudget
        - _netTransferCosts - _twTransferCosts - _netAgentCosts - _twAgentCosts - _netDevCosts - _twDevCosts
        - (excludeWitheld ? _witheldTransfer : 0));

    public int GetTotalWageBill(bool includeLoanees) =>
        Utils.ClampMoney((long)_parentClub._staffController.GetTotalStaffWage() + GetTotalPlayerWageBill(includeLoanees));

    public int GetTotalPlayerWageBill(bool includeLoanees)
    {
        long total = includeLoanees ? _loanedOutWages : 0;
        foreach (var player in _parentClub._squadController.GetPlayers())
            total += player.wage;
        return Utils.ClampMoney(total);
    }

    public int GetAveragePlayerWageBill()
    {
        var paid = _parentClub._squadController.GetPlayers().Where(player => player.wage > 0);
        return (int)paid.Select(player => (float)player.wage).DefaultIfEmpty().Average();
    }

    /// <summary>
    /// Books a transfer with both clubs; the seller's board leaves it a part of the fee that its health decides. Nobody overspends by selling.
    /// </summary>
    public void PayTransferFee(Club? payee, int amount, bool usingWitheldFunds)
    {
        if (usingWitheldFunds)
            ReleaseWitheldTransferFunds(amount);
        Add(ref _twTransferCosts, amount);
        if (payee is null)
            return;

        var seller = payee._financeController;
        var fundsBefore = seller.GetRemainingTransferBudget(true);
        seller.ReceiveTransferFee(amount);
        seller.PayAgentFee(amount);
        if (payee.IsUsersClub)
            seller.WaiveFeesOverBudget(fundsBefore);
    }

    public void ReceiveTransferFee(int amount)
    {
        Add(ref _twTransferFeesIncome, amount);
        Add(ref TransferBudget, (long)(GetShareOfFeeKept() / 100.0 * amount));
    }

    /// <summary>How much of a fee that the club receives joins its transfer budget, in percent.</summary>
    public int GetShareOfFeeKept() => 125 - 25 * FinancialHealth;

    public void WitholdTransferFunds(int amount) => Add(ref _witheldTransfer, amount);

    public void ReleaseWitheldTransferFunds(int amount) => _witheldTransfer = Utils.ClampMoney(Math.Max(0, (long)_witheldTransfer - amount));

    public void PaySeverance(int amount) => Add(ref _twTransferCosts, amount);

    public int GetAgentFee(int wage, int term) => Share(AgentRate(), (long)wage * term * WeeksPerYear);

    public int GetAgentFee(int amount) => Share(AgentRate(), amount);

    public void PayAgentFee(int wage, int term) => Add(ref _twAgentCosts, GetAgentFee(wage, term));

    public void PayAgentFee(int amount) => Add(ref _twAgentCosts, GetAgentFee(amount));

    public static int GetSigningOnFee(int wage, int term, bool signingFromAnotherClub) =>
        Share(signingFromAnotherClub ? 0.1f : 0.05f, (long)wage * term * WeeksPerYear);

    public void PaySigningOnFee(int amount) => Add(ref _twTransferCosts, amount);

    /// <summary>What a signature costs: the agent's fee, and the agreed signing-on fee or, if that is below 1, the usual one.</summary>
    public void PayForContract(int wage, int term, int agreedSigningOnFee, bool signingFromAnotherClub)
    {
        PayAgentFee(wage, term);
        PaySigningOnFee(agreedSigningOnFee >= 1 ? agreedSigningOnFee : GetSigningOnFee(wage, term, signingFromAnotherClub));
    }

    /// <summary>
    /// Does what the club decides without its user. What that costs takes what is left of his transfer budget, and never puts him over it.
    /// </summary>
    /// <returns>What it has taken from him.</returns>
    public int SpendForUser(Action deal)
    {
        var before = GetRemainingTransferBudget(true);
        deal();
        if (!_parentClub.IsUsersClub)
            return 0;

        WaiveFeesOverBudget(before);
        _parentClub.CheckBudgets(newDay: false);
        return before - GetRemainingTransferBudget(true);
    }

    /// <summary>Lets the club off the fees just paid that took it over its budget, or further over than it was before: it could make no offer at all.</summary>
    public void WaiveFeesOverBudget(int fundsBefore)
    {
        var over = Math.Max(0, Math.Min(0, fundsBefore) - GetRemainingTransferBudget(true));
        var ofAgents = Math.Min(over, _twAgentCosts);
        _twAgentCosts -= ofAgents;
        _twTransferCosts -= over - ofAgents;
    }

    /// <summary>Nobody answers for what was overspent on transfers or on wages before he came.</summary>
    public void CoverOverspending()
    {
        Add(ref TransferBudget, Math.Max(0, -(long)GetRemainingTransferBudget(true)));
        Add(ref _netWageChanges, Math.Max(0, -(long)GetRemainingWageBudget(true)) * WeeksPerYear);
    }

    public void ReceiveFunds(int amount) => Add(ref _twOtherIncome, amount);

    /// <summary>A fine lowers what the next week costs in wages.</summary>
    public void FinePlayer(int fineAmount) => Add(ref _lwWageFines, fineAmount);

    public void SpendDevFunds(int amount) => Add(ref _twDevCosts, amount);

    /// <summary>Moves transfer money into this season's wages, as far as there is more left than that.</summary>
    public void TransferToWageBudget(int amount, bool ignoreBudgetLimit)
    {
        if (!ignoreBudgetLimit && amount >= GetRemainingTransferBudget(true))
            return;

        Add(ref TransferBudget, -(long)amount);
        Add(ref _netWageChanges, amount);
    }

    public void WageToTransferBudget(int amount)
    {
        Add(ref _netWageChanges, -(long)amount);
        Add(ref TransferBudget, amount);
    }

    private static float AgentRate() => HasUser && User.currentAgent != -1 ? Utils.GetAgentFee(User.currentAgent) : RateWithoutAgent;

    private static int Share(float rate, long amount) => (int)(rate * amount);
}
