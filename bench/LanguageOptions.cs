using Pitchwright.Game.Tests;

namespace Pitchwright.Bench;

/// <summary><c>--language CODE</c>, and <c>--texts DIR</c> for languages that are newer than the build: DIR holds a folder for each.</summary>
internal static class LanguageOptions
{
    /// <param name="scratch">Where the texts of this run are put together.</param>
    public static Tongue Read(Options options, string scratch)
    {
        var language = options.GetText("language") ?? Localization.FirstLanguage;
        var texts = options.GetText("texts") is { } given ? Gather(given, Path.Combine(scratch, "texts")) : Built;
        return language == MadeUpLanguage.Code ? MadeUpLanguage.Write(texts, Path.Combine(scratch, language)) : new Tongue(language, texts);
    }

    private static string Built => Path.Combine(AppContext.BaseDirectory, "texts");

    /// <summary>A folder of drafts has no English to fall back on, so what it lacks comes from the build.</summary>
    private static string Gather(string given, string folder)
    {
        foreach (var language in Directory.GetDirectories(given).Concat(Directory.GetDirectories(Built)).DistinctBy(Path.GetFileName))
        {
            var copy = Directory.CreateDirectory(Path.Combine(folder, Path.GetFileName(language))).FullName;
            foreach (var file in Directory.GetFiles(language))
                File.Copy(file, Path.Combine(copy, Path.GetFileName(file)), overwrite: true);
        }
        return Path.GetFullPath(folder);
    }
}
