namespace Pitchwright.Simulation;

/// <summary>The texts of one language: files of lines "key, tab, text, tab, what the text is given".</summary>
internal sealed class TermTexts
{
    private const string EmptyOnPurpose = "---";

    private readonly Dictionary<string, string> _texts = new(4096);

    public static bool Exist(string folder, string language) => Files(folder, language).Length > 0;

    public static TermTexts Load(string folder, string language)
    {
        var texts = new TermTexts();
        foreach (var file in Files(folder, language))
            texts.Read(File.ReadAllText(file));
        return texts;
    }

    public string? Find(string key) => _texts.GetValueOrDefault(key);

    private static string[] Files(string folder, string language)
    {
        var path = Path.Combine(folder, language);
        return Directory.Exists(path) ? Directory.GetFiles(path, "*.tsv") : [];
    }

    private void Read(ReadOnlySpan<char> file)
    {
        foreach (var line in file.EnumerateLines())
        {
            var tab = line.IndexOf('\t');
            if (tab <= 0)
                continue;

            var text = line[(tab + 1)..];
            if (text.IndexOf('\t') is >= 0 and var end)
                text = text[..end];
            if (text.IsEmpty)
                continue;

            _texts[line[..tab].ToString()] = text.SequenceEqual(EmptyOnPurpose) ? "" : text.ToString().Replace("\\n", "\n");
        }
    }
}
