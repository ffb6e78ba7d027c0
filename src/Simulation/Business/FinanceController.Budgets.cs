namespace Pitchwright.Simulation;

/// <summary>What the board gives the club for a season: television money, wages and transfers.</summary>
public sealed partial class FinanceController
{
    private const int SupplementaryPaymentStep = 12_000_000;

    private static readonly float[] s_wageFactors = [0.7f, 0.25f, 0.16f, 0.12f, 0.11f, 0.1f, 0.1f, 0.1f];
    private static readonly float[] s_tvFactors = [1.8f, 0.18f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f];

    private static readonly float[] s_myWageHealth = [1.4f, 1.2f, 1f, 0.9f, 0.75f];
    private static readonly float[] s_wageHealth = [1.5f, 1.3f, 1f, 0.9f, 0.75f];
    private static readonly float[] s_transferHealth = [1.5f, 1.2f, 1f, 0.25f, 0.1f];
    private static readonly float[] s_reinvestHealth = [0.75f, 0.6f, 0.4f, 0.2f, 0f];

    /// <summary>Turns the page to a new season: last season's figures are kept, the counters start anew, the board sets the budgets.</summary>
    public void CalculateBudgets()
    {
        KeepLastSeason();
        ClearCounters();
        if (_supplementaryMoney > 0)
            _supplementaryMoney = Math.Max(0, _supplementaryMoney - SupplementaryPaymentStep);

        var expMod = GetExpectationsModifier(_parentClub.GetExpectedFinish());
        _tvMoney = (int)Utils.RoundToSignificantFigure(GetTVMoney());
        WageBudget = Utils.ClampMoney((long)Utils.RoundToSignificantFigure(GetWageBudget(expMod) / WeeksPerYear) * WeeksPerYear);
        additionalBudgetFromFunds = Balance > 2.5f * GetThreshold()
            ? (int)Utils.RoundToSignificantFigure((int)((12 - _parentClub.BoardStyle) * 2 / 100f * Balance))
            : 0;
        InitialTransferBudget = TransferBudget = (int)Utils.RoundToSignificantFigure(GetTransferBudget(expMod));
    }

    public void SetSupplementaryPayment(int amount) => _supplementaryMoney = amount;

    /// <summary>The season's television money: a share of all the fans who follow the club's league.</summary>
    public float GetTVMoney()
    {
        var country = _parentClub.Country;
        var tier = Math.Min(_parentClub.GetTier(false), CompetitionManager.Instance.GetLeagueCountForCountry(country));
        long fans = 0;
        foreach (var club in DataManager.Instance.Clubs)
        {
            if (club.Country == country && club.GetTier(false) == tier)
                fans += club.Fanbase;
        }

        return GetTVModifier(_parentClub.GetFinancialTier()) * fans;
    }

    public int GetWageBudget(float expMod) =>
        (int)(GetFinancialHealthModifier(FinancialHealthMod.Wage, _parentClub)
            * (GetWageModifier(_parentClub.GetFinancialTier()) * _parentClub.Fanbase * WeeksPerYear + (_supplementaryMoney + _tvMoney) * 0.4f) * expMod);

    public int GetTransferBudget(float expMod) =>
        Utils.ClampMoney(additionalBudgetFromFunds + (long)(GetFinancialHealthModifier(FinancialHealthMod.Transfer, _parentClub)
            * (GetTransferModifier(_parentClub.GetFinancialTier()) * _parentClub.Fanbase + (_supplementaryMoney + _tvMoney) * 0.35f) * expMod));

    /// <summary>The weekly wage that stands for this club when players are valued.</summary>
    public int GetAverageWage() => WageBudget / ((_parentClub._squadController.GetDefaultTargetSquadSize() + 9) * WeeksPerYear);

    public static int GetBoardRecommendWageForStaffFromClub(Staff staff, Club fromClub)
    {
        var difference = Math.Clamp(staff.Rating - fromClub.GetClubRating(), -22, 25);
        return (int)((difference * 0.0025f + 0.06f) * fromClub._financeController.WageBudget / WeeksPerYear * Staff.GetWageModifier(staff.Position));
    }

    public static float GetWageModifier(int tier) => tier is >= 1 and <= 8 ? s_wageFactors[tier - 1] : 0;

    public static float GetTVModifier(int tier) => tier is >= 1 and <= 8 ? s_tvFactors[tier - 1] : 0;

    public static float GetTransferModifier(int tier) => tier switch { 1 => 20, 2 => 3, _ => 1 };

    public static float GetExpectationsModifier(ExpectedFinish ef) => ef switch
    {
        ExpectedFinish.Win or ExpectedFinish.Promotion => 1.2f,
        ExpectedFinish.TopFour or ExpectedFinish.Playoffs => 1.15f,
        ExpectedFinish.QualifyEuropa or ExpectedFinish.UpperMid => 1.1f,
        ExpectedFinish.MidTable => 1.06f,
        ExpectedFinish.LowerMid => 1.04f,
        _ => 1f,
    };

    public static float GetFinancialHealthModifier(FinancialHealthMod type, Club? forClub)
    {
        if (forClub?._financeController.FinancialHealth is not (>= 1 and <= 5 and var health))
            return 1;

        return type switch
        {
            FinancialHealthMod.Wage => (forClub.IsUsersClub ? s_myWageHealth : s_wageHealth)[health - 1],
            FinancialHealthMod.Transfer => s_transferHealth[health - 1],
            FinancialHealthMod.TransferReinvest => s_reinvestHealth[health - 1],
            _ => 1,
        };
    }

    private void KeepLastSeason()
    {
        _lastYearsCommercialSalesRevenue = _netCommercialIncome;
        _lastYearsCompetitionIncome = _netCompetitionIncome;
        _lastYearsSponsorshipRevenue = _netSponsorshipIncome;
        _lastYearsGateReceipts = _netGateIncome;
        _lastYearsMerchandiseRevenue = _netMerchIncome;
        _lastYearsRevenue = GetAnnualIncome();
        _lastYearsTVRevenue = (int)_tvMoney;
    }

    /// <summary>What this week's sponsors have paid, the fines and the withheld wages outlive the season.</summary>
    private void ClearCounters()
    {
        var (sponsorship, fines, witheld) = (_twSponsorshipIncome, _lwWageFines, _witheldWages);
        EachCounter((ref int value) => value = 0);
        (_twSponsorshipIncome, _lwWageFines, _witheldWages) = (sponsorship, fines, witheld);
    }
}
