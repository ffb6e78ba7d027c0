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

    private void Read(string file)
    {
        int end;
        for (var start = 0; start < file.Length; start = end + 1)
        {
            end = EndOfCell(file, '\n', start, file.Length);
            var keyEnd = EndOfCell(file, '\t', start, end);
            if (keyEnd == start || keyEnd == end)
                continue;

            var textEnd = EndOfCell(file, '\t', keyEnd + 1, end);
            var text = file[(keyEnd + 1)..textEnd];
            if (text.Length > 0)
                _texts[file[start..keyEnd]] = text == EmptyOnPurpose ? "" : text.Replace("\\n", "\n");
        }
    }

    private static int EndOfCell(string file, char mark, int start, int end)
    {
        var found = file.IndexOf(mark, start, end - start);
        return found < 0 ? end : found;
    }
}
