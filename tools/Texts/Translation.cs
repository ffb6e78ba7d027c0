/*
 * Compares a language's folder with the English one by key, and keeps a file of checksums that
 * tells which English each text was made from. Both folders are read once, on construction, so
 * Sort has to run before that. The marks are read anew on each call, so Changed and Unmarked see
 * what MarkDone wrote. A translated text without a mark is unmarked, and one whose mark differs
 * from today's English is changed.
 */
using System.Security.Cryptography;
using System.Text;

namespace Pitchwright.Texts;

/// <summary>The folder of one language, named by its code, beside the English that it is translated from.</summary>
public sealed class Translation(string folder, string englishFolder)
{
    /// <summary>For each key a checksum of the English that its text was translated from.</summary>
    public const string MarksFile = "translated-from.txt";

    private readonly string _language = new DirectoryInfo(folder).Name;
    /// <summary>
    /// Keeps lines with the same key, which Faults needs to report them.
    /// </summary>
    private readonly List<TextLine> _lines = TextLine.ReadAll(folder);
    /// <summary>
    /// The first line of a key wins; without DistinctBy a second one would make ToDictionary throw.
    /// </summary>
    private readonly Dictionary<string, TextLine> _english = TextLine.ReadAll(englishFolder).DistinctBy(line => line.Key).ToDictionary(line => line.Key);

    private string MarksPath => Path.Combine(folder, MarksFile);

    public static bool IsEnglish(string language) => language.StartsWith("en-", StringComparison.Ordinal);

    /// <summary>The English lines that have no translation. Another English holds only what differs.</summary>
    public List<TextLine> Missing() => IsEnglish(_language) ? [] : [.. _english.Values.ExceptBy(_lines.Select(line => line.Key), line => line.Key)];

    /// <summary>The English lines that are no longer what was translated.</summary>
    public List<TextLine> Changed()
    {
        var marks = ReadMarks();
        return [.. Translated().Where(english => marks.TryGetValue(english.Key, out var mark) && mark != MarkOf(english))];
    }

    public List<string> Unmarked() => _language == Localization.FirstLanguage ? [] : [.. Translated().Select(line => line.Key).Except(ReadMarks().Keys)];

    /// <summary>
    /// Order is checked between neighbours of the same file, and only the first break in a file is
    /// reported. Equal keys pass that check and are caught as standing twice.
    /// </summary>
    public List<string> Faults() =>
    [
        .. Localization.KnownLanguages.Contains(_language) ? [] : new[] { $"{_language}: the folder's name is no code of a language" },
        .. _lines.Zip(_lines.Skip(1)).Where(pair => pair.First.File == pair.Second.File && string.CompareOrdinal(pair.First.Key, pair.Second.Key) > 0)
            .DistinctBy(pair => pair.Second.File).Select(pair => Fault(pair.Second, "is out of order: sort the file")),
        .. _lines.GroupBy(line => line.Key).SelectMany(same => same.Skip(1)).Select(line => Fault(line, "stands twice")),
        .. _lines.SelectMany(line => FaultsOf(line).Select(fault => Fault(line, fault))),
    ];

    /// <summary>Records that these texts say what the English says today.</summary>
    public void MarkDone(IEnumerable<string> keys)
    {
        // The file is written whole: the given keys get today's checksum, other marked keys keep
        // their old one, and marks whose key has left the English or this folder are dropped.
        var (marks, done) = (ReadMarks(), keys.ToHashSet());
        var lines = Translated().Where(english => done.Contains(english.Key) || marks.ContainsKey(english.Key))
            .Select(english => $"{english.Key}\t{(done.Contains(english.Key) ? MarkOf(english) : marks[english.Key])}");
        WriteSorted(MarksPath, lines);
    }

    public static void Sort(string folder)
    {
        foreach (var file in TextLine.FilesIn(folder))
            WriteSorted(file, TextLine.LinesOf(file).Select(line => line.TrimEnd('\r')).Where(line => line.Length > 0));
    }

    /// <summary>
    /// The order matters: an unknown key has no English to hold the text against, so nothing more
    /// is checked. A note copied unchanged from the English is allowed.
    /// </summary>
    private IEnumerable<string> FaultsOf(TextLine line) =>
        !_english.TryGetValue(line.Key, out var english) ? ["is no key of the English texts"]
        : !IsEnglish(_language) && line.Note.Length > 0 && line.Note != english.Note ? ["has a second tab: a line holds only its key and its text"]
        : Wording.Faults(line.Text, english, _language);

    /// <summary>
    /// Yields the English lines, not the translated ones, since checksums are taken from the
    /// English.
    /// </summary>
    private IEnumerable<TextLine> Translated() => _english.Values.IntersectBy(_lines.Select(line => line.Key), line => line.Key);

    /// <summary>
    /// A line without a tab serves as its own mark, so its text shows up as changed instead of
    /// stopping the run.
    /// </summary>
    private Dictionary<string, string> ReadMarks() => !File.Exists(MarksPath) ? []
        : File.ReadLines(MarksPath).Select(line => line.Split('\t')).DistinctBy(cells => cells[0]).ToDictionary(cells => cells[0], cells => cells[^1]);

    /// <summary>
    /// The first four bytes as eight hex digits. Only the text counts, so a new note leaves the
    /// marks valid.
    /// </summary>
    private static string MarkOf(TextLine english) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(english.Text)), 0, 4);

    private static string Fault(TextLine line, string what) => $"{line.File}\t{line.Key}\t{what}";

    /// <summary>
    /// Sorts by the same ordinal order of keys that Faults checks; lines with equal keys keep their
    /// order.
    /// </summary>
    private static void WriteSorted(string file, IEnumerable<string> lines) =>
        File.WriteAllText(file, string.Concat(lines.OrderBy(line => line.Split('\t')[0], StringComparer.Ordinal).Select(line => line + "\n")));
}
