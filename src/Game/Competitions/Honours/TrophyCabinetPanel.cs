/*
 * Shows one country's competitions as shelves of trophy entries, under a grid of country tiles.
 * Build makes a tile for each country in WorldLeagues.Countries. A tile's click and OnShow both
 * end in CountryChanged, which marks the tile, sets the subtitle and builds the shelves anew. The
 * country last looked at is not kept, so a new showing starts from the home country, or from the
 * first in the list when the home country is not in it.
 */
namespace Pitchwright.Game;

/// <summary>All that can be won in a country, and what the user has won of it.</summary>
public sealed class TrophyCabinetPanel : BasePanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Trophies };
    private readonly Card _trophiesContainer = new() { Grow = 1, Gap = 0 };
    private ChoiceTile[] _countryToggles = [];

    public void CountryChanged(Country country)
    {
        // The tiles were made from this same list in this same order, so pairing by position gives
        // each tile its own country.
        foreach (var (toggle, own) in _countryToggles.Zip(WorldLeagues.Countries))
            toggle.SetQuietly(own == country);
        _title.Subtitle = Utils.GetCountryString(country);

        var ids = TrophyShelf.GetCompetitionIDs(country);
        // Entries per row: three on an upright stage, four from ten competitions on. Otherwise two
        // rows at most: 7 IDs give (7 + 1) / 2 = 4, so rows of 4 and 3. The floor of 2 also covers
        // an empty list, where the sum gives 0 and Chunk would throw.
        var across = Stage!.IsPortrait ? ids.Count > 9 ? 4 : 3 : Math.Max(2, (ids.Count + 1) / 2);
        _trophiesContainer.Children = [.. ids.Chunk(across).Select(shelf => new Row
        {
            Grow = 1,
            MaxHeight = 340,
            Children = [.. shelf.Select(id => new TrophyCabinetEntry(id, TrophyShelf.GetYearsWonString(id)) { Grow = 1 })],
        })];
    }

    protected override void OnShow() =>
        CountryChanged(WorldLeagues.Countries.Contains(CompetitionManager.HomeCountry) ? CompetitionManager.HomeCountry : WorldLeagues.Countries[0]);

    protected override Element Build()
    {
        _title.Back = GoToLastPanel;
        _countryToggles = [.. WorldLeagues.Countries.Select(MakeToggle)];
        var toggles = new Grid { Columns = Stage!.IsPortrait ? 7 : 14, Gap = 6, CellHeight = 44, Firm = true, Children = _countryToggles };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, toggles, _trophiesContainer] };
    }

    private ChoiceTile MakeToggle(Country country)
    {
        var flag = CountryDropDown.Flag(country);
        (flag.Size, flag.Place) = (new(36, 24), Place.Centre);
        return new ChoiceTile { Hint = Utils.GetCountryString(country), Clicked = () => CountryChanged(country), Children = [flag] };
    }
}
