namespace Pitchwright.Simulation;

/// <summary>What a pack says about a player or a member of staff.</summary>
public readonly record struct PersonNames(int Id, string Name, int Avatar)
{
    public static PersonNames DeserializeEditorExportData(RecordReader reader) => new(reader.ReadInt16(), reader.ReadText(), reader.ReadInt32());

    public void SerializeEditorExportData(RecordWriter writer)
    {
        writer.WriteInt16(Id);
        writer.WriteText(Name);
        writer.WriteInt32(Avatar);
    }
}

/// <summary>What a pack says about a club.</summary>
public sealed record ClubNames(int Id, string Name, string Ground, int KitStyle, string Color1, string Color2)
{
    public static ClubNames DeserializeEditorExportData(RecordReader reader) =>
        new(reader.ReadInt32(), reader.ReadText(), reader.ReadText(), reader.ReadSByte(), reader.ReadText(), reader.ReadText());

    public void SerializeEditorExportData(RecordWriter writer)
    {
        writer.WriteInt32(Id);
        writer.WriteText(Name);
        writer.WriteText(Ground);
        writer.WriteByte(KitStyle);
        writer.WriteText(Color1);
        writer.WriteText(Color2);
    }
}
