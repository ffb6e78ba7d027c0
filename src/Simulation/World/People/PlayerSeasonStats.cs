namespace Pitchwright.Simulation;

/// <summary>What a player did this season.</summary>
public sealed class PlayerSeasonStats
{
    public byte _matchesPlayed;
    public ushort _assists;
    public ushort _successfulPasses;
    public ushort _failedPasses;
    public ushort _shots;
    public ushort _goals;
    public ushort _yellowCards;
    public ushort _redCards;
    public byte _matchesAvailableForSelection;
    public short _subbedOn;
    public ushort _fouls;
    public byte _starPlayer;

    public void Serialize(RecordWriter writer)
    {
        writer.WriteByte(_matchesPlayed);
        writer.WriteInt16(_assists);
        writer.WriteInt16(_successfulPasses);
        writer.WriteInt16(_failedPasses);
        writer.WriteInt16(_shots);
        writer.WriteInt16(_goals);
        writer.WriteInt16(_yellowCards);
        writer.WriteInt16(_redCards);
        writer.WriteByte(_matchesAvailableForSelection);
        writer.WriteInt16(_subbedOn);
        writer.WriteInt16(_fouls);
        writer.WriteByte(_starPlayer);
    }

    public void Deserialize(RecordReader reader)
    {
        _matchesPlayed = reader.ReadByte();
        _assists = reader.ReadUInt16();
        _successfulPasses = reader.ReadUInt16();
        _failedPasses = reader.ReadUInt16();
        _shots = reader.ReadUInt16();
        _goals = reader.ReadUInt16();
        _yellowCards = reader.ReadUInt16();
        _redCards = reader.ReadUInt16();
        _matchesAvailableForSelection = reader.ReadByte();
        _subbedOn = reader.ReadInt16();
        _fouls = reader.ReadUInt16();
        _starPlayer = reader.ReadByte();
    }

    public void Reset()
    {
        _matchesPlayed = _matchesAvailableForSelection = _starPlayer = 0;
        _assists = _successfulPasses = _failedPasses = _shots = _goals = _yellowCards = _redCards = _fouls = 0;
        _subbedOn = 0;
    }
}
