namespace Pitchwright.Game;

/// <summary>Language, favourite country, sound and shared folder: wherever they are asked for. What is chosen holds at once.</summary>
public sealed partial class SettingsChoices : Column
{
    private static readonly Country[] s_countries =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Portugal, Country.Netherlands,
        Country.Turkey, Country.Russia, Country.Scotland, Country.Brazil, Country.Argentina, Country.Mexico, Country.US,
    ];

    private static readonly Dictionary<string, string> s_languageNames = new()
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

    private Country prefferedCountry = Country.England;

    private static IReadOnlyList<string> Languages => Localization.Instance.LanguagesWithTexts;

    /// <summary>Shows what holds now.</summary>
    public void InitialiseSettings()
    {
        prefferedCountry = Career.User?._prefCountry ?? Country.England;
        for (var i = 0; i < s_countries.Length; i++)
            PrefferedCountryToggles[i].SetQuietly(s_countries[i] == prefferedCountry);
        ShowCountryNames();
        for (var i = 0; i < Languages.Count; i++)
            LanguageToggles[i].SetQuietly(Languages[i] == Localization.Instance.Language);
        audioToggle.SetQuietly(Stage!.Preferences.GetInt("playAudio", 1) == 1);
        UpdateAudioText();
    }

    public Action<Country>? CountryChanged { get; set; }

    public Country GetSetPrefferedCountry() => prefferedCountry;

    private void OnChangePrefferedCountry(Country country)
    {
        prefferedCountry = country;
        if (Career.User is { } user)
            user._prefCountry = country;
        CountryChanged?.Invoke(country);
    }

    private void OnChangeLanguage(string code)
    {
        LanguageChoice.Choose(Stage!.Preferences, code);
        PanelManager.Instance.RefreshTexts();
        ShowCountryNames();
        UpdateAudioText();
    }

    private void OnChangeAudio(bool on)
    {
        Log.Info(on ? "Audio On" : "Audio Off");
        Stage!.Preferences.SetInt("playAudio", on ? 1 : 0);
        SoundManager.Get().ToggleSFX(on);
        SoundManager.Get().ToggleMusic(on);
        UpdateAudioText();
    }

    private void ShowCountryNames()
    {
        for (var i = 0; i < s_countries.Length; i++)
            PrefferedCountryToggles[i].Text = Utils.GetCountryString(s_countries[i]);
    }

    private void UpdateAudioText() => audioText.Text = $"{ScriptLocalization.Audio} {(audioToggle.IsOn ? ScriptLocalization.ON : ScriptLocalization.OFF)}";
}
