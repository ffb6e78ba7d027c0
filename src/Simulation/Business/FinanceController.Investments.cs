using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>Money from outside, and how far it lets the wages rise.</summary>
public sealed partial class FinanceController
{
    private const int BalanceThatNeedsNoBillionaire = 500_000_000;

    private static readonly Dictionary<InvestmentType, Investor> s_investors = new()
    {
        [InvestmentType.Billionaire] = new(2, 1.1f, 15, 10, TickerTapePanelType.NewBillionaireInvestmentNonewDeal),
        [InvestmentType.Global] = new(0.25m, 1.05f, 5, 5, TickerTapePanelType.NewBillionaireInvestmentNonewDeal),
        [InvestmentType.Local] = new(0.4m, 1.01f, 0, 1, TickerTapePanelType.GlobalLocalInvestment),
        [InvestmentType.Supporters] = new(0.6m, 1.02f, 0, 2, TickerTapePanelType.GlobalLocalInvestment),
        [InvestmentType.Celebrity] = new(1, 1.04f, 0, 4, TickerTapePanelType.GlobalLocalInvestment),
        [InvestmentType.MultiMillionaire] = new(0.75m, 1.05f, 10, 5, TickerTapePanelType.NewBillionaireInvestmentNonewDeal),
    };

    /// <summary>From 1 May to 8 June nobody invests.</summary>
    public static bool AreInvestmentsClosed => Today.Month == 5 || Today is { Month: 6, Day: < 9 };

    /// <summary>What keeps that investor from the user's club today.</summary>
    public static InvestmentLock GetInvestmentLock(InvestmentType type)
    {
        if (MyClub?._financeController is not { } books)
            return InvestmentLock.NoClub;
        if (AreInvestmentsClosed)
            return InvestmentLock.SeasonsEnd;
        if (s_investors.GetValueOrDefault(type) is { WageCapPercent: > 0 } && books.GetWageCapPercent() >= 100)
            return InvestmentLock.WageCapReached;
        return type == InvestmentType.Billionaire && books.Balance > BalanceThatNeedsNoBillionaire ? InvestmentLock.RichEnough : InvestmentLock.None;
    }

    public int GetBaseInvestment()
    {
        var tier = _parentClub.GetTier(true);
        var raw = Math.Max(tier switch { 1 => 15L, 2 => 4, _ => 1 } * tier * _parentClub.Fanbase, 500_000);
        return Utils.ClampMoney((long)Utils.RoundToIncrement(raw, raw switch { < 1_000_000 => 250_000, < 10_000_000 => 1_000_000, _ => 5_000_000 }));
    }

    public int GetInvestmentForType(InvestmentType investmentType) =>
        s_investors.TryGetValue(investmentType, out var investor) ? Utils.ClampMoney((long)(GetBaseInvestment() * investor.Size)) : 0;

    /// <summary>What an investor brings: percent on the wage cap, money, and percent more fans.</summary>
    public void GetInvestmentIncrease(InvestmentType investmentType, out int wageCapIncreasewage, out int addedFunds, out float fanbase)
    {
        var investor = s_investors.GetValueOrDefault(investmentType);
        (wageCapIncreasewage, addedFunds, fanbase) = (investor?.WageCapPercent ?? 0, GetInvestmentForType(investmentType), investor?.FansPercent ?? 0);
    }

    /// <summary>The transfer budget has the money at once, the balance at the close of the week.</summary>
    public void ClubInvestment(InvestmentType investmentType)
    {
        var investor = s_investors.GetValueOrDefault(investmentType);
        if (investor is not null)
            Book(investmentType, investor);
        if (_parentClub.IsUsersClub)
        {
            MoraleManager.Instance.IncreaseMoraleAfterInvestment(investmentType);
            User.ExtendContractAfterInvestment(investmentType);
        }

        RaiseBudgetsChanged();
        if (investor is not null)
            Screens.DoNotifiedSave();
    }

    /// <summary>How many times its size at the season's start the wage budget may become.</summary>
    public float GetWageCapMultiplier() => (100 + GetWageCapPercent()) / 100f;

    public string GetWageCapMultiplierText() => NumberText.Percent(GetWageCapPercent());

    private int GetWageCapPercent() =>
        FinancialHealth switch { 1 => 50, 2 => 35, 3 => 25, 4 => 10, _ => 0 } + (_parentClub.IsCustomClub() ? 10 : 0)
        + 15 * User.BillionaireInvestmentsThisSeason + 5 * User.GlobalInvestmentsThisSeason + 10 * User.MillionaireInvestmentsThisSeason;

    private void Book(InvestmentType type, Investor investor)
    {
        var amount = GetInvestmentForType(type);
        ReceiveFunds(amount);
        Add(ref TransferBudget, amount);
        if (type == InvestmentType.Billionaire)
            User.BillionaireInvestmentsThisSeason++;
        else if (type == InvestmentType.Global)
            User.GlobalInvestmentsThisSeason++;
        else if (type == InvestmentType.MultiMillionaire)
            User.MillionaireInvestmentsThisSeason++;
        if (type == InvestmentType.Billionaire && !_parentClub.IsUsersClub)
            return;

        _parentClub.AdjustFanbaseByPercentage(investor.FansFactor);
        var bringsNewDeal = type == InvestmentType.Billionaire && !User.playingAnyClubMode && !_parentClub.IsCustomClub();
        TickerTapeList.Instance.NewMessage(_parentClub, bringsNewDeal ? TickerTapePanelType.NewBillionaireInvestment : investor.News, null,
            ScriptLocalization.ButtonOkay, delay: 1, param1: amount, param2: investor.WageCapPercent > 0 ? investor.WageCapPercent : -1);
    }

    private sealed record Investor(decimal Size, float FansFactor, int WageCapPercent, int FansPercent, TickerTapePanelType News);
}
