/*
 * Saves and loads a club through one list of fields, Layout, which Serialize runs over a writer
 * and Deserialize over a reader. The finance controller follows in both, outside the list, because
 * it alone needs the save version.
 */
namespace Pitchwright.Simulation;

/// <summary>The club as it is kept in the world's file of clubs.</summary>
public sealed partial class Club : IRecord
{
    public void Serialize(RecordWriter writer)
    {
        Layout(new RecordFields(writer));
        _financeController.Serialize(writer);
    }

    public void Deserialize(RecordReader reader, int saveVersion)
    {
        Layout(new RecordFields(reader));
        _financeController.Deserialize(reader, saveVersion);
    }

    /// <summary>
    /// The order here is the order in the record, for both directions at once. Each value is passed
    /// by ref so that reading can fill it in, which means that these members must stay fields: a
    /// property can't be passed by ref.
    /// </summary>
    private void Layout(RecordFields fields)
    {
        fields.Take(ref ClubID);
        fields.Take(ref ClubName);
        // Enums also pass their first and last member as limits.
        fields.TakeByte(ref Country, Country.Argentina, Country.Wales);
        fields.TakeSByte(ref Tier);
        fields.TakeSByte(ref LastTier);
        fields.Take(ref Ground);
        fields.TakeSByte(ref BoardStyle);
        fields.TakeByte(ref PlayingStyle, (PlayStyle)0, PlayStyle.Counter);
        fields.TakeSByte(ref StadiumLevel);
        fields.TakeSByte(ref FacilitiesLevel);
        fields.TakeSByte(ref TrainingLevel);
        fields.TakeSByte(ref YouthLevel);
        fields.TakeSByte(ref FitnessLevel);
        fields.TakeSByte(ref MedicalLevel);
        fields.TakeSByte(ref KitStyle);
        fields.Take(ref Color1);
        fields.Take(ref Color2);
        fields.Take(ref Fanbase);
        fields.TakeSByte(ref ExpectedRank);
        fields.TakeSByte(ref _oldRank);
        fields.TakeSByte(ref _lastSeasonRank);
        fields.TakeSByte(ref _seasonStats.played);
        fields.TakeSByte(ref _seasonStats.won);
        fields.TakeSByte(ref _seasonStats.drawn);
        fields.TakeSByte(ref _seasonStats.lost);
        fields.Take(ref _seasonStats.highestAttendance);
        fields.Take(ref _seasonStats.lowestAttendance);
    }
}
