namespace Pitchwright.Game;

/// <summary>The index of all clips, by how they end.</summary>
public sealed partial class HighlightsDB
{
    private const int NameLength = 5;
    private const int EntryBytes = NameLength + 3;

    private readonly THDBEntry[][] _outcomes;

    private HighlightsDB(THDBEntry[][] outcomes) => _outcomes = outcomes;

    public static HighlightsDB Load(HighlightFiles files) =>
        files.Read(IndexPath, reader => new HighlightsDB([.. Enumerable.Range(0, (int)Outcome.Count).Select(_ => ReadSection(reader))]));

    /// <summary>The clips that have one of the actions, one of the build-ups and one of the qualities, in the index's order.</summary>
    public List<THDBEntry> Search(Outcome o, Action a, BuildUp bu, Quality q) =>
        [.. _outcomes[(int)o].Where(entry => HasBit((int)a, entry.iAction) && HasBit((int)bu, entry.iBuildUp) && (entry.iQuality & (int)q) != 0)];

    private static bool HasBit(int mask, int bit) => bit < 8 && (mask >> bit & 1) != 0;

    private static THDBEntry[] ReadSection(BinaryReader reader)
    {
        var entries = new THDBEntry[HighlightFiles.Count(reader, reader.ReadInt32(), EntryBytes)];
        for (var i = 0; i < entries.Length; i++)
        {
            var name = new string(reader.ReadChars(NameLength));
            entries[i] = new(name, reader.ReadByte(), reader.ReadByte(), reader.ReadByte());
            if (!name.All(letter => char.IsLetterOrDigit(letter) || letter is '_' or '-'))
                throw new InvalidDataException($"The name of clip {i} is no file's.");
        }
        return entries;
    }
}
