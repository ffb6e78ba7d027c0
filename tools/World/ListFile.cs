namespace Pitchwright.World;

/// <summary>
/// A list that a person writes: sections that begin with <c># name</c>, and in them lines of a key and its value, or of plain entries.
/// </summary>
public static class ListFile
{
    /// <summary>All sections of the lists in a folder, by the name of their file.</summary>
    public static IEnumerable<Section> ReadAll(string folder) =>
        Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal).SelectMany(Read);

    private static IEnumerable<Section> Read(string file)
    {
        Section? section = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            if (line.StartsWith("# ", StringComparison.Ordinal))
            {
                if (section is not null)
                    yield return section;
                section = new Section(line[2..].Trim(), []);
            }
            else if (line.Length > 0)
            {
                if (section is null)
                    throw new FormatException($"{file}({number}): a list begins with a line '# name'.");
                section.Lines.Add(new Line(line.Trim(), $"{file}({number})"));
            }
        }

        if (section is not null)
            yield return section;
    }

    public sealed record Section(string Name, List<Line> Lines);

    /// <summary>A line and where it stands, for whoever has to mend it.</summary>
    public sealed record Line(string Text, string Place)
    {
        /// <summary>What follows the key, or nothing if the line has another one.</summary>
        public string? After(string key) =>
            Text.StartsWith(key + " ", StringComparison.Ordinal) ? Text[(key.Length + 1)..].Trim() : null;

        public FormatException Wrong(string what) => new($"{Place}: {what}");
    }
}
