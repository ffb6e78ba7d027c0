using Pitchwright.Texts;

namespace Pitchwright.Simulation.Tests;

public class TextFileTests
{
    private static readonly string s_texts = Path.Combine(AppContext.BaseDirectory, "texts");
    private static readonly string s_english = Path.Combine(s_texts, Localization.FirstLanguage);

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

    public static TheoryData<string> Languages => [.. Directory.GetDirectories(s_texts).Select(folder => Path.GetFileName(folder))];

    [Fact]
    public void Every_term_that_the_game_reads_has_a_text()
    {
        var texts = TextLine.ReadAll(s_english).Select(line => line.Key);
        var read = new[] { "read.txt", "own.txt" }
            .SelectMany(file => File.ReadLines(Path.Combine(AppContext.BaseDirectory, "terms", file)));

        Assert.Empty(read.Except(texts));
    }

    [Fact]
    public void Every_round_and_mishap_has_a_text()
    {
        var rounds = WorldCups.All.SelectMany(cup => cup.Rounds).Select(round => round.Name);
        var mishaps = Enum.GetNames<Mishap>().Select(name => "Mishap" + name);
        Assert.Empty(rounds.Concat(mishaps).Except(TextLine.ReadAll(s_english).Select(line => line.Key)));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void A_language_is_whole_and_has_no_fault(string language)
    {
        var translation = new Translation(Path.Combine(s_texts, language), s_english);

        Assert.Empty(translation.Faults());
        Assert.Empty(translation.Missing());
    }

    [Fact]
    public void Every_English_text_fits_its_box()
    {
        var tooLong =
            from line in TextLine.ReadAll(s_english)
            from box in s_boxes
            where line.File == box.File + ".tsv" && line.Key.StartsWith(box.Prefix, StringComparison.Ordinal)
            let letters = Place.Replace(line.Text, Example).Length
            where letters > box.Letters
            select $"{letters} of {box.Letters}: {line.Key}";

        Assert.Empty(tooLong);
    }

    private static string Example(Place place) =>
        place.HasForms ? SentenceFormat.FormsIn(place.Format!)[^1].Words.Replace("#", "1,500") : place.IsCount ? "3" : "Kate Winters";
}
