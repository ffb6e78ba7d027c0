namespace Pitchwright.Simulation;

/// <summary>The accounts as they are kept in the world's file of clubs.</summary>
public sealed partial class FinanceController
{
    private const int FirstVersionWithFunds = 3;

    private delegate void Account(ref int value);

    public void Serialize(RecordWriter writer) => Layout(new RecordFields(writer), DataManager.SAVE_VERSION);

    public void Deserialize(RecordReader reader, int saveVersion) => Layout(new RecordFields(reader), saveVersion);

    private void Layout(RecordFields fields, int saveVersion)
    {
        fields.Take(ref FinancialHealth);
        fields.Take(ref Balance);
        fields.Take(ref WageBudget);
        fields.Take(ref DevBudget);
        fields.Take(ref InitialTransferBudget);
        fields.Take(ref TransferBudget);
        fields.Take(ref _tvMoney);
        fields.Take(ref _supplementaryMoney);
        EachCounter((ref int value) => fields.Take(ref value));
        fields.Take(ref _lastYearsTVRevenue);
        fields.Take(ref _lastYearsSponsorshipRevenue);
        fields.Take(ref _lastYearsGateReceipts);
        fields.Take(ref _lastYearsMerchandiseRevenue);
        fields.Take(ref _lastYearsCommercialSalesRevenue);
        fields.Take(ref _lastYearsCompetitionIncome);
        fields.Take(ref _payHitSeasonTargetBonus);
        fields.Take(sponsorshipIds);
        fields.Take(sponsorshipExpiryYears);
        fields.Take(sponsorshipRevenueWeekly);
        fields.Take(_stadiumAdvertisingIds);
        fields.Take(_stadiumAdvertisingRevenue);
        fields.Take(ref remainingStadiumAdvertisingOffers);
        fields.Take(ref remainingStadiumNamingRightsOffers);
        fields.Take(ref remainingStadiumScoreboardPartnerOffers);
        fields.Take(ref remainingStadiumDigitalPartnerOffers);
        fields.Take(ref _lastYearsRevenue);
        if (saveVersion >= FirstVersionWithFunds)
            fields.Take(ref additionalBudgetFromFunds);
    }

    /// <summary>All counters of weeks and season, in the order of the record.</summary>
    private void EachCounter(Account visit)
    {
        visit(ref _lwCommercialIncome);
        visit(ref _lwCompetitionIncome);
        visit(ref _lwMerchIncome);
        visit(ref _lwSponsorshipIncome);
        visit(ref _twSponsorshipIncome);
        visit(ref _lwTVIncome);
        visit(ref _lwGateIncome);
        visit(ref _lwTransferFeesIncome);
        visit(ref _lwOtherIncome);
        visit(ref _twMerchIncome);
        visit(ref _twGateIncome);
        visit(ref _homeGateReceiptsCollected);
        visit(ref _awayGateReceiptsCollected);
        visit(ref _neutralGateReceiptsCollected);
        visit(ref _netHomeGateReceiptsCollected);
        visit(ref _netAwayGateReceiptsCollected);
        visit(ref _netNeutralGateReceiptsCollected);
        visit(ref _twTransferFeesIncome);
        visit(ref _twCompetitionIncome);
        visit(ref _twOtherIncome);
        visit(ref _netCommercialIncome);
        visit(ref _netMerchIncome);
        visit(ref _netCompetitionIncome);
        visit(ref _netSponsorshipIncome);
        visit(ref _netTVIncome);
        visit(ref _netGateIncome);
        visit(ref _seasonTotalTicketPrice);
        visit(ref _netSeasonTotalTicketPrice);
        visit(ref _netTransferFeesIncome);
        visit(ref _netOtherIncome);
        visit(ref _lwDevCosts);
        visit(ref _lwTransferCosts);
        visit(ref _lwAgentCosts);
        visit(ref _lwWageCosts);
        visit(ref _lwWageFines);
        visit(ref _lwOtherWageCosts);
        visit(ref _lwOperatingCosts);
        visit(ref _lwStadCosts);
        visit(ref _lwCommercialCosts);
        visit(ref _lwTrainingCosts);
        visit(ref _lwAcademyCosts);
        visit(ref _twDevCosts);
        visit(ref _twTransferCosts);
        visit(ref _twAgentCosts);
        visit(ref _netDevCosts);
        visit(ref _netTransferCosts);
        visit(ref _netAgentCosts);
        visit(ref _netWageCosts);
        visit(ref _netOtherWageCosts);
        visit(ref _netOperatingCosts);
        visit(ref _netStadCosts);
        visit(ref _netCommercialCosts);
        visit(ref _netTrainingCosts);
        visit(ref _netAcademyCosts);
        visit(ref _witheldWages);
        visit(ref _witheldTransfer);
        visit(ref _netWageChanges);
    }
}
