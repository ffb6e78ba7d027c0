namespace Pitchwright.Game;

public sealed partial class SettingsChoices
{
    private readonly Label audioText = new();

    public SettingsChoices()
    {
        Gap = Space.Card;
        audioToggle = new Toggle { Changed = OnChangeAudio, Children = [audioText] };
        PrefferedCountryToggles = [.. s_countries.Select(country => Tile(PrefferedCountryGroup, "", () => OnChangePrefferedCountry(country)))];
        for (var i = 0; i < s_countries.Length; i++)
            PrefferedCountryToggles[i].Picture = AvatarManager.Instance.GetCountryBadge((int)s_countries[i]);
        LanguageToggles = [.. Languages.Select(code => Tile(LanguageGroup, s_languageNames[code], () => OnChangeLanguage(code)))];
    }

    public ToggleGroup PrefferedCountryGroup { get; } = new();

    public IReadOnlyList<ChoiceToggle> PrefferedCountryToggles { get; }

    public ToggleGroup LanguageGroup { get; } = new();

    public IReadOnlyList<ChoiceToggle> LanguageToggles { get; }

    public Toggle audioToggle { get; }

    public bool OffersCountries { get; set; } = true;

    /// <summary>What stands below the countries.</summary>
    public Element? CountryNote { get; init; }

    protected override Element? Build()
    {
        const int columns = 4;
        Element[] note = CountryNote is null ? [] : [CountryNote];
        Children =
        [
            new Card { Title = ScriptTerms.Game_Language, Children = [Tiles(LanguageToggles, columns)] },
            new Card { Title = ScriptTerms.Preferred_Country, Active = OffersCountries, Children = [Tiles(PrefferedCountryToggles, columns), .. note] },
            new Row
            {
                Gap = Gap,
                Children = [new Card { Title = ScriptTerms.Audio, Width = 190, Children = [audioToggle] }, new SharedFolderCard { Grow = 1 }],
            },
        ];
        return null;
    }

    private static Grid Tiles(IReadOnlyList<ChoiceToggle> toggles, int columns) => new() { Columns = columns, Gap = Space.Row, Children = toggles };

    private static ChoiceToggle Tile(ToggleGroup group, string name, Action chosen) => new()
    {
        Text = name,
        Group = group,
        Changed = on =>
        {
            if (on)
                chosen();
        },
    };
}
