namespace Pitchwright.Game.Tests;

public sealed class LanguageTests
{
    private static readonly string s_texts = Path.Combine(AppContext.BaseDirectory, "texts");

    [Fact]
    public void A_change_leaves_no_text_behind_on_any_screen_of_the_way_back()
    {
        using var game = new HubGame();
        game.PressInMenu("Help");
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        game.Press("Settings");
        using var marked = new MarkedTexts();
        var before = Said(game).Where(text => text.Length > 12 && marked.Knows(text)).ToList();

        game.Press("English (US)");

        Assert.True(game.Shows("#Settings"));
        foreach (var behind in new[] { ScreenID.Options, ScreenID.Home })
        {
            game.Stage.Input.Tap(Key.Escape);
            game.Stage.Run(30);
            Assert.Equal(behind, game.Hub.Main.ActivePanel!.ID);
        }
        Assert.NotEmpty(before);
        Assert.Empty(Said(game).Intersect(before));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void The_first_screen_keeps_what_was_written_and_chosen(int width, int height)
    {
        using var game = new PlayedGame(width: width, height: height) { MakesCareer = true };
        game.WaitFor<NewCareerScene>();
        game.Stage.Find<NameField>()!.Input.Text = "Ada";
        game.Press("Spain");

        game.Press("English (US)");
        game.Picture("first-screen");

        Assert.Equal("Ada", game.Stage.Find<NameField>()!.Input.Text);
        Assert.Equal(Country.Spain, game.Stage.Find<SettingsChoices>()!.GetSetPrefferedCountry());
        Assert.Equal("en-US", Localization.Instance.Language);
    }

    [Fact]
    public void At_the_choice_of_saves_the_settings_stay_open()
    {
        using var played = new HubGame();
        played.Careers.SaveGame();
        played.Careers.FinishSaving();
        var game = new PlayedGame(played.Folder);
        game.PlayUntil(() => game.Shows("Continue"));
        game.Press("Settings");

        game.Press("English (US)");
        game.Picture("settings");
        Assert.True(game.Shows("English (UK)"));
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(30);
        game.Press("Continue");
        game.WaitFor<HubScene>();
    }

    [Fact]
    public void Every_character_is_in_the_games_own_typeface() =>
        Assert.All(Localization.Instance.LanguagesWithTexts.Where(code => Typeface.For(code) == Typeface.Own), code => Assert.Empty(NotDrawable(code)));

    [FactWithSystemFonts]
    public void Chinese_and_Korean_have_one_face_for_a_line_and_a_bold_one()
    {
        foreach (var code in new[] { "zh-CN", "ko" })
        {
            var typeface = Typeface.For(code);
            Assert.True(typeface.In(FontWeight.Bold)!.IsBold);
            Assert.False(typeface.In(FontWeight.Regular)!.IsBold);
            if (Localization.Instance.LanguagesWithTexts.Contains(code))
                Assert.Empty(NotDrawable(code));
        }
    }

    private static IEnumerable<string> Said(PlayedGame game) =>
        game.Stage.Root.FindAll<Element>().SelectMany(element => new[] { element.Hint, (element as Label)?.Text }).OfType<string>();

    private static IEnumerable<string> NotDrawable(string code)
    {
        using var font = new SkiaSharp.SKFont(Typeface.For(code).In(FontWeight.Regular));
        var texts = Directory.GetFiles(Path.Combine(s_texts, code), "*.tsv").SelectMany(File.ReadLines).Select(line => line.Split('\t')[1]);
        var letters = string.Concat(texts).EnumerateRunes().Distinct();
        return [.. letters.Where(letter => !font.ContainsGlyph(letter.Value)).Select(letter => $"{code}: U+{letter.Value:X4}")];
    }

    /// <summary>Texts in which American English is the British with a mark before each.</summary>
    private sealed class MarkedTexts : IDisposable
    {
        private readonly string _folder = Directory.CreateTempSubdirectory("texts").FullName;
        private readonly List<string[]> _lines =
            [.. Directory.GetFiles(Path.Combine(s_texts, "en-GB"), "*.tsv").SelectMany(File.ReadLines).Select(line => line.Split('\t'))];

        public MarkedTexts()
        {
            Write("en-GB", "");
            Write("en-US", "#");
            Localization.Instance = new Localization(_folder);
        }

        public bool Knows(string text) => _lines.Exists(cells => cells[1] == text);

        public void Dispose() => Directory.Delete(_folder, recursive: true);

        private void Write(string code, string mark) => File.WriteAllLines(
            Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, code)).FullName, "all.tsv"), _lines.Select(cells => $"{cells[0]}\t{mark}{cells[1]}"));
    }
}
