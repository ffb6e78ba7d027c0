using System.Reflection;

namespace Pitchwright.Simulation;

/// <summary>A club's accounts as they were at one moment. Each member is filled from the account of the same name.</summary>
public sealed class FinanceCopy
{
    public int WageBudget;
    public int[]? _sponsorshipIds, _sponsorshipExpiryYears, _sponsorshipRevenueWeekly;
    public bool _payHitSeasonTargetBonus;
    public int[]? _stadiumAdvertisingIds, _stadiumAdvertisingRevenue;
    public int remainingStadiumAdvertisingOffers, remainingStadiumNamingRightsOffers, remainingStadiumScoreboardPartnerOffers,
        remainingStadiumDigitalPartnerOffers;
    public sbyte FinancialHealth;
    public int Balance, DevBudget, InitialTransferBudget, TransferBudget;
    public float _tvMoney, _supplementaryMoney;
    public int _lwCommercialIncome, _lwCompetitionIncome, _lwMerchIncome, _lwSponsorshipIncome, _twSponsorshipIncome, _lwTVIncome, _lwGateIncome,
        _lwTransferFeesIncome, _lwOtherIncome, _twMerchIncome, _twGateIncome, _homeGateReceiptsCollected, _awayGateReceiptsCollected,
        _neutralGateReceiptsCollected, _netHomeGateReceiptsCollected, _netAwayGateReceiptsCollected, _netNeutralGateReceiptsCollected,
        _twTransferFeesIncome, _twCompetitionIncome, _twOtherIncome, _netCommercialIncome, _netMerchIncome, _netCompetitionIncome, _netSponsorshipIncome,
        _netTVIncome, _netGateIncome, _seasonTotalTicketPrice, _netSeasonTotalTicketPrice, _netTransferFeesIncome, _netOtherIncome, _lwDevCosts,
        _lwTransferCosts, _lwAgentCosts, _lwWageCosts, _lwWageFines, _lwOtherWageCosts, _lwOperatingCosts, _lwStadCosts, _lwCommercialCosts,
        _lwTrainingCosts, _lwAcademyCosts, _twDevCosts, _twTransferCosts, _twAgentCosts, _netDevCosts, _netTransferCosts, _netAgentCosts, _netWageCosts,
        _netOtherWageCosts, _netOperatingCosts, _netStadCosts, _netCommercialCosts, _netTrainingCosts, _netAcademyCosts, _witheldWages, _witheldTransfer,
        _netWageChanges, _lastYearsTVRevenue, _lastYearsSponsorshipRevenue, _lastYearsGateReceipts, _lastYearsMerchandiseRevenue,
        _lastYearsCommercialSalesRevenue, _lastYearsCompetitionIncome, _lastYearsRevenue, additionalBudgetFromFunds;

    private static readonly (FieldInfo Copy, FieldInfo Account)[] s_members =
        [.. typeof(FinanceCopy).GetFields().Select(copy => (copy, FindAccount(copy.Name)))];

    public static FinanceCopy Of(FinanceController finances)
    {
        var result = new FinanceCopy();
        foreach (var (copy, account) in s_members)
        {
            var value = account.GetValue(finances);
            copy.SetValue(result, value is int[] list ? list.Clone() : value);
        }

        return result;
    }

    private static FieldInfo FindAccount(string name) =>
        typeof(FinanceController).GetFields().Single(account => account.Name.TrimStart('_') == name.TrimStart('_'));
}
