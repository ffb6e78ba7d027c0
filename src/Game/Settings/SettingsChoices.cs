/*
 * Shows the stored settings on the toggles and carries out a choice as soon as it is made.
 * InitialiseSettings goes from the career, the language and the preferences to the toggles, and
 * the OnChange handlers go the other way. TakeOver carries the country over to a new set of
 * choices.
 */
namespace Pitchwright.Game;

/// <summary>Language, favourite country, sound and shared folder: wherever they are asked for. What is chosen holds at once.</summary>
public sealed partial class SettingsChoices : Column
{
    private Country prefferedCountry = Country.England;

    private static IReadOnlyList<string> Offered => Localization.Instance.LanguagesWithTexts;

    /// <summary>Shows what holds now.</summary>
    public void InitialiseSettings()
    {
        // The career's country comes first. Without a career the field keeps what it had, which is
        // England at the start or the country handed on by TakeOver.
        prefferedCountry = Career.User?._prefCountry ?? prefferedCountry;
        foreach (var (toggle, country) in PrefferedCountryToggles.Zip(WorldLeagues.Countries))
            toggle.SetQuietly(country == prefferedCountry);
        for (var i = 0; i < Offered.Count; i++)
            LanguageToggles[i].SetQuietly(Offered[i] == Localization.Instance.LanguageRead);
        audioToggle.SetQuietly(Stage!.Preferences.Get(Stored.PlaysAudio) == 1);
        UpdateAudioText();
    }

    public Action<Country>? CountryChanged { get; set; }

    public Country GetSetPrefferedCountry() => prefferedCountry;

    /// <summary>Goes on where the user left the same choices in the language before.</summary>
    public void TakeOver(SettingsChoices before)
    {
        // Must be copied before InitialiseSettings, which lights the country tile by this field.
        prefferedCountry = before.prefferedCountry;
        InitialiseSettings();
        // Needs the tiles already set: First throws if none is on, so the language read has to be
        // among those offered.
        if (Stage!.Input.FocusByKeyboard)
            Stage.Input.Focus = LanguageToggles.First(tile => tile.IsOn);
    }

    /// <summary>
    /// Kept in the field even without a career, where GetSetPrefferedCountry still returns it.
    /// Listeners are called last and so find the new country already stored.
    /// </summary>
    private void OnChangePrefferedCountry(Country country)
    {
        prefferedCountry = country;
        if (Career.User is { } user)
            user._prefCountry = country;
        CountryChanged?.Invoke(country);
    }

    private void OnChangeLanguage(string code)
    {
        // The choice goes in first, because ChangeLanguage is not told the code.
        LanguageChoice.Choose(Stage!.Preferences, code);
        PanelScene.Current.ChangeLanguage();
    }

    private void OnChangeAudio(bool on)
    {
        Log.Info(on ? "Audio On" : "Audio Off");
        Stage!.Preferences.Set(Stored.PlaysAudio, on ? 1 : 0);
        SoundManager.Get().ToggleSFX(on);
        SoundManager.Get().ToggleMusic(on);
        UpdateAudioText();
    }

    private void UpdateAudioText() => audioText.Text = audioToggle.IsOn ? ScriptLocalization.SoundIsOn : ScriptLocalization.SoundIsOff;
}
