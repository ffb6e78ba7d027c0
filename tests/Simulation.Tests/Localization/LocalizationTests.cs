/*
 * Checks how a term finds its text, how the language is chosen at the start, and how the constants
 * in ScriptTerms relate to their keys. Tests that need texts write one tab-separated file per
 * language into a temporary folder of their own, which Dispose removes, and build a Localization
 * on it afterwards.
 */
namespace Pitchwright.Simulation.Tests;

public sealed class LocalizationTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("texts").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// A term missing in the current language falls back to en-GB, so "b" gives "centre" in German,
    /// and French, with no file at all, gives "colour". A key unknown there too returns itself: "c"
    /// exists only in German. The entry "---" means deliberately empty and stops the fallback.
    /// </summary>
    [Theory]
    [InlineData("en-GB", "a", "colour")]
    [InlineData("en-US", "a", "color")]
    [InlineData("en-US", "b", "centre")]
    [InlineData("de-DE", "a", "Farbe")]
    [InlineData("de-DE", "b", "centre")]
    [InlineData("de-DE", "empty", "")]
    [InlineData("fr-FR", "a", "colour")]
    [InlineData("en-GB", "c", "c")]
    [InlineData("en-GB", "two lines", "one\ntwo")]
    [InlineData("en-GB", "nobody wrote this", "nobody wrote this")]
    public void A_term_takes_the_nearest_text(string language, string key, string text)
    {
        Assert.Equal(text, Texts(language).Find(key));
    }

    [Fact]
    public void Only_languages_with_texts_can_be_chosen()
    {
        var texts = Texts("en-GB");

        // The order is not alphabetical, as a plain folder listing might be. Having no texts does
        // not by itself make a code invalid: fr-FR can be set above, while "la" is refused.
        Assert.Equal(["en-GB", "en-US", "de-DE"], texts.LanguagesWithTexts);
        Assert.Throws<ArgumentException>(() => texts.Language = "la");
    }

    /// <summary>
    /// With nothing chosen, the system's language wins if it is known and can be written; otherwise
    /// en-US is taken, and the result is stored. A chosen ko without a font is read as en-GB but
    /// stays stored, so the choice is not lost.
    /// </summary>
    [Theory]
    [InlineData("", "de", true, "de-DE", "de-DE")]
    [InlineData("", "ja", true, "en-US", "en-US")]
    [InlineData("", "zh", true, "zh-CN", "zh-CN")]
    [InlineData("", "zh", false, "en-US", "en-US")]
    [InlineData("ko", "de", true, "ko", "ko")]
    [InlineData("ko", "de", false, "en-GB", "ko")]
    public void A_start_takes_the_chosen_language_or_the_systems_if_it_can_be_written(string chosen, string system, bool hasFont, string read, string kept)
    {
        Localization.Instance = Texts("en-GB");
        var preferences = new Preferences();
        preferences.SetString("prefLanguage", chosen);

        // Only zh-CN and ko depend on hasFont; other codes count as writable.
        LanguageChoice.SetupLanguage(preferences, new SystemLocale(system, null), code => hasFont || code is not ("zh-CN" or "ko"));

        Assert.Equal((read, kept), (Localization.Instance.Language, preferences.GetString("prefLanguage")));
    }

    [Fact]
    public void Accessors_follow_a_change_of_language()
    {
        Write("en-GB", $"{ScriptTerms.AGREE}\tAgree\t\n");
        Write("de-DE", $"{ScriptTerms.AGREE}\tEinverstanden\t\n");
        Localization.Instance = new Localization(_folder);
        Assert.Equal("Agree", ScriptLocalization.AGREE);

        // The same instance switches language, so the accessor has to look its text up on each
        // read and may not keep the first answer.
        Localization.Instance.Language = "de-DE";
        Assert.Equal("Einverstanden", ScriptLocalization.AGREE);
    }

    /// <summary>
    /// Characters not allowed in a name become underscores, so ": {" gives three; a slash opens a
    /// nested class, and a leading digit gets an underscore. Names are cut at 50 characters, which
    /// is why "players" ends as "playe", while the "formation" name fits exactly. Longer texts may
    /// carry a number after the cut.
    /// </summary>
    [Fact]
    public void Terms_are_named_after_their_keys()
    {
        (string Constant, string Key)[] cases =
        [
            (ScriptTerms.Approx__0__months, "Approx {0} months"),
            (ScriptTerms.MATCHDAY_TICKET_DEMAND___0_, "MATCHDAY TICKET DEMAND: {0}"),
            (ScriptTerms.EH__0__Availability, "EH_{0}-Availability"),
            (ScriptTerms.Congolese__DRC_, "Congolese (DRC)"),
            (ScriptTerms._1Year, "1Year"),
            (ScriptTerms.Director_Of_Sport, "Director Of Sport"),
            (ScriptTerms.Director_of_Sport, "Director of Sport"),
            (ScriptTerms.EH_Youth.Academy_Development, "EH_Youth/Academy Development"),
            (ScriptTerms.EH_Youth.AcademyDevelopment, "EH_Youth/AcademyDevelopment"),
            (ScriptTerms.Above_is_my_strongest_11_in_my_preferred_formation, "Above is my strongest 11 in my preferred formation"),
            (ScriptTerms.Get_better_jobs_and_attract_better_staff_and_playe, "Get better jobs and attract better staff and players"),
        ];

        Assert.All(cases, term => Assert.Equal(term.Key, term.Constant));
        Assert.EndsWith("until you upgrade your coaching badge", ScriptTerms.Lastly_your_tactical_knowledge_which_also_boosts_y_2);
        Assert.EndsWith("Good luck", ScriptTerms.Remember_managers_can_be_difficult_to_work_with_bu_1);
        Assert.Contains("football club", ScriptTerms.Welcome_to_Pitchwright_This_is_your_caree_2);
    }

    private Localization Texts(string language)
    {
        // The doubled backslash puts a literal \n into the file, and reading has to turn it into a
        // line break.
        Write("en-GB", "a\tcolour\t\nb\tcentre\t\nempty\tfull\t\ntwo lines\tone\\ntwo\t\n");
        Write("en-US", "a\tcolor\t\n");
        Write("de-DE", "a\tFarbe\t\nc\tnur hier\t\nempty\t---\t\n");
        return new Localization(_folder) { Language = language };
    }

    /// <summary>
    /// Replaces the language's whole file, so a second call for the same language drops the earlier
    /// lines.
    /// </summary>
    private void Write(string language, string lines)
    {
        Directory.CreateDirectory(Path.Combine(_folder, language));
        File.WriteAllText(Path.Combine(_folder, language, "all.tsv"), lines);
    }
}
