using Pitchwright.Game.Tests;

namespace Pitchwright.Bench;

/// <summary><c>--language CODE</c>, and <c>--texts DIR</c> for texts that have changed since the build.</summary>
internal static class LanguageOptions
{
    /// <param name="scratch">Where the made-up language is written, if it is asked for.</param>
    public static Tongue Read(Options options, string scratch)
    {
        var texts = Path.GetFullPath(options.GetText("texts") ?? Path.Combine(AppContext.BaseDirectory, "texts"));
        var language = options.GetText("language") ?? Localization.FirstLanguage;
        return language == MadeUpLanguage.Code ? MadeUpLanguage.Write(texts, Path.Combine(scratch, "texts")) : new Tongue(language, texts);
    }
}
