using System.Runtime.CompilerServices;

namespace Pitchwright.Game;

/// <summary>What the languages are called, and whether this system can write them.</summary>
public static class Languages
{
    private static readonly Dictionary<string, string> s_ownNames = new()
    {
        ["en-GB"] = "English (UK)",
        ["en-US"] = "English (US)",
        ["fr-FR"] = "Français",
        ["de-DE"] = "Deutsch",
        ["it-IT"] = "Italiano",
        ["es"] = "Español",
        ["pt"] = "Português",
        ["nl"] = "Nederlands",
        ["tr"] = "Türkçe",
        ["ru"] = "Русский",
        ["zh-CN"] = "中文",
        ["ko"] = "한국어",
    };

    public static bool HasFont(string code) => Typeface.For(code).IsInstalled;

    /// <summary>Its own name; in English where that cannot be written.</summary>
    public static string NameOf(string code) => HasFont(code) ? s_ownNames[code] : code == "ko" ? "Korean" : "Chinese";

    /// <summary>Whoever draws the game's screens, in the window or in a test, gets the typeface of the language that he reads.</summary>
    [ModuleInitializer]
    internal static void LetFontsFollow() => Fonts.Language = () => Localization.Instance.LanguageRead;
}
