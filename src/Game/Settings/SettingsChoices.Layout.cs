/*
 * Makes the language tiles, the country tiles and the sound switch in the constructor, and sets
 * them into cards in Build. A tile that is switched on calls the handler for its language or
 * country. The two lists of tiles run parallel to Offered and WorldLeagues.Countries, and
 * InitialiseSettings pairs them by position.
 */
namespace Pitchwright.Game;

public sealed partial class SettingsChoices
{
    private readonly Label audioText = new();

    public SettingsChoices()
    {
        Gap = Space.Card;
        audioToggle = new Toggle { Changed = OnChangeAudio, Children = [audioText] };
        PrefferedCountryToggles =
        [
            .. WorldLeagues.Countries.Select(country => Tile(PrefferedCountryGroup, Utils.GetCountryString(country), () => OnChangePrefferedCountry(country))),
        ];
        foreach (var (toggle, country) in PrefferedCountryToggles.Zip(WorldLeagues.Countries))
            toggle.Picture = AvatarManager.Instance.GetCountryBadge((int)country);
        // The tiles are made once, from what is offered at this moment. InitialiseSettings later
        // walks Offered by index, so the list must not have grown by then.
        LanguageToggles = [.. Offered.Select(LanguageTile)];
    }

    public ToggleGroup PrefferedCountryGroup { get; } = new();

    public IReadOnlyList<ChoiceToggle> PrefferedCountryToggles { get; }

    public ToggleGroup LanguageGroup { get; } = new();

    public IReadOnlyList<ChoiceToggle> LanguageToggles { get; }

    public Toggle audioToggle { get; }

    /// <summary>
    /// Read in Build, so it has to be set before the choices are built.
    /// </summary>
    public bool OffersCountries { get; set; } = true;

    /// <summary>What stands below the countries.</summary>
    public Element? CountryNote { get; init; }

    /// <summary>
    /// Fills its own Children and returns null, since this element is itself the column. Twelve
    /// languages, for instance, make three rows of four in portrait and two rows of six otherwise.
    /// </summary>
    protected override Element? Build()
    {
        var (languages, countries) = Stage!.IsPortrait ? (4, 4) : (6, 5);
        Element[] note = CountryNote is null ? [] : [CountryNote];
        Children =
        [
            new Card { Title = ScriptTerms.Game_Language, Children = [Tiles(LanguageToggles, languages), FontNote()] },
            new Card { Title = ScriptTerms.Preferred_Country, Active = OffersCountries, Children = [Tiles(PrefferedCountryToggles, countries), .. note] },
            new Row
            {
                Gap = Gap,
                Children = [new Card { Title = ScriptTerms.Audio, Width = 190, Children = [audioToggle] }, new SharedFolderCard { Grow = 1 }],
            },
        ];
        return null;
    }

    /// <summary>
    /// A language without an installed typeface keeps its tile but cannot be chosen.
    /// </summary>
    private ChoiceToggle LanguageTile(string code)
    {
        var tile = Tile(LanguageGroup, Languages.NameOf(code), () => OnChangeLanguage(code));
        tile.Enabled = Languages.HasFont(code);
        return tile;
    }

    /// <summary>
    /// One offered language without its typeface is enough to show the note.
    /// </summary>
    private static TermLabel FontNote() =>
        new(ScriptTerms.LanguageNeedsFont) { Active = !Offered.All(Languages.HasFont), Wrap = true, FontSize = Letter.Small, Colour = Theme.Quiet };

    private static Grid Tiles(IReadOnlyList<ChoiceToggle> toggles, int columns) => new() { Columns = columns, Gap = Space.Row, Children = toggles };

    /// <summary>
    /// Acts on switching on alone, so the tile that goes off does not choose its own value again.
    /// </summary>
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
