namespace Pitchwright.Simulation;

public sealed partial class FinanceController
{
    private const int FirstVersionWithFunds = 3;

    private delegate void Account(ref int value);

    public void Serialize(RecordWriter writer)
    {
        writer.WriteByte(FinancialHealth);
        writer.WriteInt32(Balance);
        writer.WriteInt32(WageBudget);
        writer.WriteInt32(DevBudget);
        writer.WriteInt32(InitialTransferBudget);
        writer.WriteInt32(TransferBudget);
        writer.WriteSingle(_tvMoney);
        writer.WriteSingle(_supplementaryMoney);
        EachCounter((ref int value) => writer.WriteInt32(value));
        EachLastSeasonFigure((ref int value) => writer.WriteInt32(value));
        writer.WriteBool(_payHitSeasonTargetBonus);
        EachDeal((ref int value) => writer.WriteInt32(value));
        writer.WriteInt32(_lastYearsRevenue);
        writer.WriteInt32(additionalBudgetFromFunds);
    }

    public void Deserialize(RecordReader reader, int saveVersion)
    {
        FinancialHealth = reader.ReadSByte();
        Balance = reader.ReadInt32();
        WageBudget = reader.ReadInt32();
        DevBudget = reader.ReadInt32();
        InitialTransferBudget = reader.ReadInt32();
        TransferBudget = reader.ReadInt32();
        _tvMoney = reader.ReadSingle();
        _supplementaryMoney = reader.ReadSingle();
        EachCounter((ref int value) => value = reader.ReadInt32());
        EachLastSeasonFigure((ref int value) => value = reader.ReadInt32());
        _payHitSeasonTargetBonus = reader.ReadBool();
        EachDeal((ref int value) => value = reader.ReadInt32());
        _lastYearsRevenue = reader.ReadInt32();
        if (saveVersion >= FirstVersionWithFunds)
            additionalBudgetFromFunds = reader.ReadInt32();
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

    private void EachLastSeasonFigure(Account visit)
    {
        visit(ref _lastYearsTVRevenue);
        visit(ref _lastYearsSponsorshipRevenue);
        visit(ref _lastYearsGateReceipts);
        visit(ref _lastYearsMerchandiseRevenue);
        visit(ref _lastYearsCommercialSalesRevenue);
        visit(ref _lastYearsCompetitionIncome);
    }

    private void EachDeal(Account visit)
    {
        Each(sponsorshipIds, visit);
        Each(sponsorshipExpiryYears, visit);
        Each(sponsorshipRevenueWeekly, visit);
        Each(_stadiumAdvertisingIds, visit);
        Each(_stadiumAdvertisingRevenue, visit);
        visit(ref remainingStadiumAdvertisingOffers);
        visit(ref remainingStadiumNamingRightsOffers);
        visit(ref remainingStadiumScoreboardPartnerOffers);
        visit(ref remainingStadiumDigitalPartnerOffers);
    }

    private static void Each(int[] values, Account visit)
    {
        foreach (ref var value in values.AsSpan())
            visit(ref value);
    }
}
