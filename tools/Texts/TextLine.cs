namespace Pitchwright.Texts;

/// <summary>One line of a file of texts. Only English needs the third cell: what the text is given, and a note.</summary>
public sealed record TextLine(string File, string Key, string Text, string Note)
{
    public static List<TextLine> ReadAll(string folder) =>
        [.. FilesIn(folder).SelectMany(file => LinesOf(file).Select(line => Parse(Path.GetFileName(file), line)))];

    public static IEnumerable<string> FilesIn(string folder) => Directory.GetFiles(folder, "*.tsv").Order(StringComparer.Ordinal);

    /// <summary>Split as the game splits them, so that a carriage return shows.</summary>
    public static string[] LinesOf(string file) => System.IO.File.ReadAllText(file).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    private static TextLine Parse(string file, string line)
    {
        var cells = line.Split('\t', 3);
        return new(file, cells[0], cells.ElementAtOrDefault(1) ?? "", cells.ElementAtOrDefault(2) ?? "");
    }
}
