namespace Pitchwright.Simulation;

/// <summary>In which language the game speaks: the one that the player chose, else that of his system.</summary>
public static class LanguageChoice
{
    private const string Key = "prefLanguage";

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

    public static void SetupLanguage(Preferences preferences, SystemLocale locale)
    {
        var chosen = preferences.GetString(Key);
        Choose(preferences, Localization.KnownLanguages.Contains(chosen) ? chosen : Suggest(locale));
    }

    public static void Choose(Preferences preferences, string code)
    {
        Localization.Instance.Language = code;
        preferences.SetString(Key, code);
    }

    private static string Suggest(SystemLocale locale) => locale switch
    {
        { Language: "en", Region: null or "GB" } => "en-GB",
        _ => s_codes.GetValueOrDefault(locale.Language, "en-US"),
    };
}
