/*
 * Pins down the bytes of a stored club, so that a change in the order or width of its fields makes
 * a test fail. RecordFile.Write makes the data; the tests compare it as hex, read it back with a
 * save version, or spoil it and expect a DamagedRecordException. The offsets used for spoiling
 * follow from the order that the layout test spells out.
 */
using System.Buffers.Binary;

namespace Pitchwright.Simulation.Tests;

public class ClubRecordTests
{
    /// <summary>
    /// Length of the finance part that ends a record. The layout test cuts it off and compares the
    /// 50 bytes before it.
    /// </summary>
    private const int FinanceBytes = 458;

    [Fact]
    public void A_record_lays_its_fields_out_in_order()
    {
        var club = new Club
        {
            ClubID = 0x01020304,
            ClubName = "Ås",
            Country = Country.Wales,
            Tier = 2,
            LastTier = 3,
            Ground = "Pit",
            BoardStyle = 4,
            PlayingStyle = PlayStyle.LongBall,
            StadiumLevel = 35,
            FacilitiesLevel = 5,
            TrainingLevel = 6,
            YouthLevel = 1,
            FitnessLevel = 2,
            MedicalLevel = 3,
            KitStyle = 9,
            Color1 = "A",
            Color2 = "",
            Fanbase = -2,
            ExpectedRank = 20,
            _oldRank = 19,
            _lastSeasonRank = 18,
        };
        club.UpdateSeasonStats(1, 500, true);
        club.UpdateSeasonStats(0, 400, true);

        var data = RecordFile.Write([club]);

        // Numbers are little-endian, and a string starts with a two-byte length that counts UTF-8
        // bytes, not characters: Ås is stored as 03 00 C3 85 73.
        Assert.Equal("04030201" + "0300C38573" + "1D0203" + "0300506974" + "040323050601020309" + "010041" + "0000" + "FEFFFFFF"
            + "141312" + "02010100" + "F4010000" + "90010000", Convert.ToHexString(data.AsSpan(0, data.Length - FinanceBytes)));
    }

    [Theory]
    [InlineData(6, 0)]
    [InlineData(2, 4)]
    public void Clubs_follow_one_another_whatever_their_version(int saveVersion, int missingAtTheEnd)
    {
        var first = new Club { ClubID = 1, ClubName = "First", Tier = 1 };
        first._financeController.Balance = -12;
        var second = new Club { ClubID = 2, Color2 = "00FF00", Fanbase = 60_000 };
        // Version 2 records lack the last four bytes, so the reader must go by the version to find
        // where the second club starts.
        var data = new[] { first, second }.SelectMany(club => RecordFile.Write([club]).SkipLast(missingAtTheEnd)).ToArray();

        var read = RecordFile.Read<Club>(data, "ClubsBinary.qxv", saveVersion);

        Assert.Equal([1, 2], read.Select(club => club.ClubID));
        Assert.Equal((-12, "First", ""), (read[0]._financeController.Balance, read[0].ClubName, read[0].Ground));
        Assert.Equal(("00FF00", 60_000), (read[1].Color2, read[1].Fanbase));
    }

    [Theory]
    [InlineData(6, 30)]
    [InlineData(12, 5)]
    [InlineData(4, 255)]
    public void A_value_that_no_club_can_have_is_damage(int place, byte value)
    {
        // With no name set, the length of the name is at 4, the country at 6 and the playing style
        // at 12.
        var data = RecordFile.Write([new Club { ClubID = 1 }]);
        data[place] = value;
        // The length takes two bytes, so both are overwritten; 32,767 reaches far past the end of
        // the record.
        if (place == 4)
            BinaryPrimitives.WriteInt16LittleEndian(data.AsSpan(place), short.MaxValue);

        var error = Assert.Throws<DamagedRecordException>(() => RecordFile.Read<Club>(data, "ClubsBinary.qxv", 6));

        Assert.Equal(("ClubsBinary.qxv", place), (error.File, error.Place));
    }

    [Fact]
    public void A_record_cut_short_is_damage_wherever_the_cut_is()
    {
        var data = RecordFile.Write([new Club { ClubID = 1, ClubName = "Short" }]);

        for (var length = 1; length < data.Length; length++)
            Assert.Throws<DamagedRecordException>(() => RecordFile.Read<Club>(data[..length], "ClubsBinary.qxv", 6));
    }
}
