namespace Pitchwright.Simulation;

/// <summary>
/// The money of one club: its balance, its budgets, and what came in and went out this week (tw), last week (lw),
/// this season (net) and last season.
/// </summary>
public sealed partial class FinanceController : IRecord
{
    public enum FinancialHealthMod
    {
        Wage,
        Transfer,
        TransferReinvest,
        Development,
    }

    public enum InvestmentType
    {
        Billionaire,
        Global,
        Local,
        Supporters,
        Celebrity,
        MultiMillionaire,
    }

    private const int SponsorshipSlots = 6;
    private const int AdvertisingSlots = 10;
    private const int WeeksPerYear = 52;

    public Club _parentClub = null!;

    public sbyte FinancialHealth;
    public int Balance;
    public int WageBudget;
    public int DevBudget;
    public int InitialTransferBudget;
    public int TransferBudget;
    public float _tvMoney;
    public float _supplementaryMoney;

    public int _lwCommercialIncome;
    public int _lwCompetitionIncome;
    public int _lwMerchIncome;
    public int _lwSponsorshipIncome;
    public int _twSponsorshipIncome;
    public int _lwTVIncome;
    public int _lwGateIncome;
    public int _lwTransferFeesIncome;
    public int _lwOtherIncome;
    public int _twMerchIncome;
    public int _twGateIncome;
    public int _homeGateReceiptsCollected;
    public int _awayGateReceiptsCollected;
    public int _neutralGateReceiptsCollected;
    public int _netHomeGateReceiptsCollected;
    public int _netAwayGateReceiptsCollected;
    public int _netNeutralGateReceiptsCollected;
    public int _twTransferFeesIncome;
    public int _twCompetitionIncome;
    public int _twOtherIncome;
    public int _netCommercialIncome;
    public int _netMerchIncome;
    public int _netCompetitionIncome;
    public int _netSponsorshipIncome;
    public int _netTVIncome;
    public int _netGateIncome;
    public int _seasonTotalTicketPrice;
    public int _netSeasonTotalTicketPrice;
    public int _netTransferFeesIncome;
    public int _netOtherIncome;

    public int _lwDevCosts;
    public int _lwTransferCosts;
    public int _lwAgentCosts;
    public int _lwWageCosts;
    public int _lwWageFines;
    public int _lwOtherWageCosts;
    public int _lwOperatingCosts;
    public int _lwStadCosts;
    public int _lwCommercialCosts;
    public int _lwTrainingCosts;
    public int _lwAcademyCosts;
    public int _twDevCosts;
    public int _twTransferCosts;
    public int _twAgentCosts;
    public int _netDevCosts;
    public int _netTransferCosts;
    public int _netAgentCosts;
    public int _netWageCosts;
    public int _netOtherWageCosts;
    public int _netOperatingCosts;
    public int _netStadCosts;
    public int _netCommercialCosts;
    public int _netTrainingCosts;
    public int _netAcademyCosts;

    public int _witheldWages;
    public int _witheldTransfer;
    public int _netWageChanges;

    public int _lastYearsTVRevenue;
    public int _lastYearsSponsorshipRevenue;
    public int _lastYearsGateReceipts;
    public int _lastYearsMerchandiseRevenue;
    public int _lastYearsCommercialSalesRevenue;
    public int _lastYearsCompetitionIncome;
    public int _lastYearsRevenue;

    public bool _payHitSeasonTargetBonus;

    public readonly int[] sponsorshipIds = Filled(SponsorshipSlots, -1);
    public readonly int[] sponsorshipExpiryYears = Filled(SponsorshipSlots, -1);
    public readonly int[] sponsorshipRevenueWeekly = new int[SponsorshipSlots];

    public readonly int[] _stadiumAdvertisingIds = Filled(AdvertisingSlots, -1);
    public readonly int[] _stadiumAdvertisingRevenue = new int[AdvertisingSlots];
    public int remainingStadiumAdvertisingOffers;
    public int remainingStadiumNamingRightsOffers;
    public int remainingStadiumScoreboardPartnerOffers;
    public int remainingStadiumDigitalPartnerOffers;

    public int additionalBudgetFromFunds;

    public void Initialise(Club parentClub) => _parentClub = parentClub;

    public void ClearBalance() => Balance = 0;

    private static void Add(ref int account, long amount) => account = Utils.ClampMoney(account + amount);

    private static int[] Filled(int length, int value)
    {
        var array = new int[length];
        Array.Fill(array, value);
        return array;
    }
}
