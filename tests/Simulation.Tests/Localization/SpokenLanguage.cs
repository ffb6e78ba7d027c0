namespace Pitchwright.Simulation.Tests;

/// <summary>Lets the running test speak a language, whether or not the game has texts in it.</summary>
internal static class SpokenLanguage
{
    public static void Set(string language)
    {
        using var texts = new TempFolder();
        Directory.CreateDirectory(Path.Combine(texts.Path, language));
        File.WriteAllText(Path.Combine(texts.Path, language, "some.tsv"), "");
        Localization.Instance = new Localization(texts.Path) { Language = language };
    }
}
