namespace Pitchwright.Simulation;

/// <summary>In which language the game speaks: the one that the user chose, else that of his system.</summary>
public static class LanguageChoice
{
    private const string ForEverybodyElse = "en-US";

    private static readonly Dictionary<string, string> s_codes = new()
    {
        ["zh"] = "zh-CN",
        ["nl"] = "nl",
        ["fr"] = "fr-FR",
        ["de"] = "de-DE",
        ["it"] = "it-IT",
        ["ko"] = "ko",
        ["pt"] = "pt",
        ["ru"] = "ru",
        ["es"] = "es",
        ["tr"] = "tr",
    };

    /// <summary>A chosen language for whose letters the system has no font reads as English, and stays chosen for the day it has one.</summary>
    public static void SetupLanguage(Preferences preferences, SystemLocale locale, Func<string, bool> hasFont)
    {
        var chosen = preferences.Get(Stored.Language);
        if (Localization.KnownLanguages.Contains(chosen))
            Localization.Instance.Language = hasFont(chosen) ? chosen : Localization.FirstLanguage;
        else
            Choose(preferences, Suggest(locale) is var suggested && hasFont(suggested) ? suggested : ForEverybodyElse);
    }

    public static void Choose(Preferences preferences, string code)
    {
        Localization.Instance.Language = code;
        preferences.Set(Stored.Language, code);
    }

    private static string Suggest(SystemLocale locale) => locale switch
    {
        { Language: "en", Region: null or "GB" } => "en-GB",
        _ => s_codes.GetValueOrDefault(locale.Language, ForEverybodyElse),
    };
}
