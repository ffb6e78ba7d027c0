using System.Buffers.Binary;

namespace Pitchwright.Simulation.Tests;

public class FinanceRecordTests
{
    private const int Length = 458;

    /// <summary>Where a saved career keeps its figures.</summary>
    public static TheoryData<int, Func<FinanceController, int>> Places => new()
    {
        { 1, f => f.Balance },
        { 17, f => f.TransferBudget },
        { 29, f => f._lwCommercialIncome },
        { 97, f => f._twTransferFeesIncome },
        { 149, f => f._lwDevCosts },
        { 165, f => f._lwWageFines },
        { 253, f => f._netWageChanges },
        { 277, f => f._lastYearsCompetitionIncome },
        { 282, f => f.sponsorshipIds[0] },
        { 326, f => f.sponsorshipExpiryYears[5] },
        { 390, f => f._stadiumAdvertisingIds[9] },
        { 446, f => f.remainingStadiumDigitalPartnerOffers },
        { 450, f => f._lastYearsRevenue },
        { 454, f => f.additionalBudgetFromFunds },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void FiguresStandInTheirPlaces(int offset, Func<FinanceController, int> figure)
    {
        var data = new byte[Length];
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(offset), -123_456);

        var finances = Read(data, 6);

        Assert.Equal(-123_456, figure(finances));
        Assert.Equal(data, Write(finances));
    }

    [Fact]
    public void EveryByteSurvives()
    {
        var data = new byte[Length];
        for (var i = 0; i < Length; i++)
            data[i] = (byte)(i * 7 + 1);
        data[281] = 1;

        Assert.Equal(data, Write(Read(data, 6)));
    }

    [Fact]
    public void OldSavesKnowNoReleasedFunds()
    {
        var reader = new RecordReader(new byte[Length], "clubs");
        var finances = new FinanceController { additionalBudgetFromFunds = 7 };

        finances.Deserialize(reader, 2);

        Assert.Equal(454, reader.Position);
        Assert.Equal(7, finances.additionalBudgetFromFunds);
    }

    [Fact]
    public void AShortBlockIsDamage() => Assert.Throws<DamagedRecordException>(() => Read(new byte[Length - 1], 6));

    private static FinanceController Read(byte[] data, int version)
    {
        var finances = new FinanceController();
        finances.Deserialize(new RecordReader(data, "clubs"), version);
        return finances;
    }

    private static byte[] Write(FinanceController finances)
    {
        var writer = new RecordWriter();
        finances.Serialize(writer);
        return writer.ToArray();
    }
}
