/*
 * Stores a club's lasting values in a record and reads them back. Serialize and Deserialize go
 * through the same fields in the same order, so a field added, dropped or moved in one must change
 * the same way in the other. The finance controller handles its own part, last in both.
 */
namespace Pitchwright.Simulation;

/// <summary>The club as it is kept in the world's file of clubs.</summary>
public sealed partial class Club : IRecord
{
    public void Serialize(RecordWriter writer)
    {
        writer.WriteInt32(ClubID);
        writer.WriteText(ClubName);
        // Enums are stored as their number; Deserialize gives ReadEnum the first and last member
        // to expect.
        writer.WriteByte((int)Country);
        writer.WriteByte(Tier);
        writer.WriteByte(LastTier);
        writer.WriteText(Ground);
        writer.WriteByte(BoardStyle);
        writer.WriteByte((int)PlayingStyle);
        writer.WriteByte(StadiumLevel);
        writer.WriteByte(FacilitiesLevel);
        writer.WriteByte(TrainingLevel);
        writer.WriteByte(YouthLevel);
        writer.WriteByte(FitnessLevel);
        writer.WriteByte(MedicalLevel);
        writer.WriteByte(KitStyle);
        writer.WriteText(Color1);
        writer.WriteText(Color2);
        writer.WriteInt32(Fanbase);
        writer.WriteByte(ExpectedRank);
        writer.WriteByte(_oldRank);
        writer.WriteByte(_lastSeasonRank);
        writer.WriteByte(_seasonStats.played);
        writer.WriteByte(_seasonStats.won);
        writer.WriteByte(_seasonStats.drawn);
        writer.WriteByte(_seasonStats.lost);
        writer.WriteInt32(_seasonStats.highestAttendance);
        writer.WriteInt32(_seasonStats.lowestAttendance);
        _financeController.Serialize(writer);
    }

    /// <summary>
    /// The save version goes only to the finance controller. The club's own fields are read alike
    /// for every version.
    /// </summary>
    public void Deserialize(RecordReader reader, int saveVersion)
    {
        ClubID = reader.ReadInt32();
        ClubName = reader.ReadText();
        Country = reader.ReadEnum(Country.Argentina, Country.Wales);
        // Single bytes come back signed, so a tier, level, rank or match count must stay within
        // -128 to 127 to survive the round trip.
        Tier = reader.ReadSByte();
        LastTier = reader.ReadSByte();
        Ground = reader.ReadText();
        BoardStyle = reader.ReadSByte();
        PlayingStyle = reader.ReadEnum((PlayStyle)0, PlayStyle.Counter);
        StadiumLevel = reader.ReadSByte();
        FacilitiesLevel = reader.ReadSByte();
        TrainingLevel = reader.ReadSByte();
        YouthLevel = reader.ReadSByte();
        FitnessLevel = reader.ReadSByte();
        MedicalLevel = reader.ReadSByte();
        KitStyle = reader.ReadSByte();
        Color1 = reader.ReadText();
        Color2 = reader.ReadText();
        Fanbase = reader.ReadInt32();
        ExpectedRank = reader.ReadSByte();
        _oldRank = reader.ReadSByte();
        _lastSeasonRank = reader.ReadSByte();
        _seasonStats.played = reader.ReadSByte();
        _seasonStats.won = reader.ReadSByte();
        _seasonStats.drawn = reader.ReadSByte();
        _seasonStats.lost = reader.ReadSByte();
        // Attendances run to many thousands, so they take whole integers, unlike the match counts
        // above.
        _seasonStats.highestAttendance = reader.ReadInt32();
        _seasonStats.lowestAttendance = reader.ReadInt32();
        _financeController.Deserialize(reader, saveVersion);
    }
}
