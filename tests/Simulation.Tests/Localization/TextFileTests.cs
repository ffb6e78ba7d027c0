using System.Text.RegularExpressions;

namespace Pitchwright.Simulation.Tests;

public partial class TextFileTests
{
    private static readonly string s_texts = Path.Combine(AppContext.BaseDirectory, "texts");

    /// <summary>What each box can hold: the file, the start of the key, the letters.</summary>
    private static readonly (string File, string Prefix, int Letters)[] s_boxes =
    [
        ("achievements", "", 110),
        ("buttons", "", 18),
        ("commentary", "", 50),
        ("conversations", "", 220),
        ("contract-talks", "", 220),
        ("explanations", "", 160),
        ("half-time", "", 170),
        ("hints", "", 200),
        ("interviews", "", 220),
        ("mail-subjects", "EH_{0}", 46),
        ("newspaper", "NewsHeadline", 40),
        ("phone-calls", "", 220),
        ("posts", "", 170),
        ("press-after-match", "", 220),
        ("press-before-match", "", 220),
    ];

    private sealed record Line(string File, string Key, string Text, string Arguments);

    [Fact]
    public void Every_term_that_the_game_reads_has_a_text()
    {
        var texts = Lines("en-GB").Where(line => line.Text.Length > 0).Select(line => line.Key).ToHashSet();
        var read = new[] { "read.txt", "own.txt" }
            .SelectMany(file => File.ReadLines(Path.Combine(AppContext.BaseDirectory, "terms", file)));

        Assert.Empty(read.Except(texts));
    }

    [Theory]
    [InlineData("en-GB")]
    [InlineData("en-US")]
    public void A_text_uses_only_what_it_is_given(string language)
    {
        var wrong = Lines(language).Where(line =>
        {
            var given = Placeholder().Matches(line.Arguments).Select(Number).ToHashSet();
            return Placeholder().Matches(line.Text).Any(match => !given.Contains(Number(match)));
        });

        Assert.Empty(wrong);
    }

    [Theory]
    [InlineData("en-GB")]
    [InlineData("en-US")]
    public void Every_file_is_sorted_and_no_key_has_two_texts(string language)
    {
        var lines = Lines(language);

        foreach (var file in lines.GroupBy(line => line.File))
            Assert.Equal(file.Select(line => line.Key).Order(StringComparer.Ordinal), file.Select(line => line.Key));
        Assert.Empty(lines.GroupBy(line => line.Key).Where(texts => texts.Count() > 1).Select(texts => texts.Key));
    }

    [Fact]
    public void Every_text_fits_its_box()
    {
        var tooLong =
            from line in Lines("en-GB")
            from box in s_boxes
            where line.File == box.File && line.Key.StartsWith(box.Prefix, StringComparison.Ordinal)
            let letters = Placeholder().Replace(line.Text, match => Example(line, Number(match))).Length
            where letters > box.Letters
            select $"{letters} of {box.Letters}: {line.Key}";

        Assert.Empty(tooLong);
    }

    private static string Example(Line line, string number) =>
        line.Arguments.Contains($"{{{number}}} home goals") || line.Arguments.Contains($"{{{number}}} away goals") ? "3" : "Kate Winters";

    private static string Number(Match placeholder) => placeholder.Groups[1].Value;

    private static List<Line> Lines(string language) =>
        Directory.GetFiles(Path.Combine(s_texts, language), "*.tsv")
            .SelectMany(file => File.ReadLines(file).Select(line => line.Split('\t'))
                .Select(cells => new Line(Path.GetFileNameWithoutExtension(file), cells[0], cells[1], cells[2])))
            .ToList();

    [GeneratedRegex(@"\{(\d+)(?::[^{}]*)?\}")]
    private static partial Regex Placeholder();
}
