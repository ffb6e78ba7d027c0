/*
 * Ties two dropdowns to a FixtureList: the first picks the user's club, a country or a cup, and
 * the second a competition within it. A change in the first refills the second through
 * CountryChanged, and both end in UpdateFixturesResultsDisplay, which loads the matches and sets
 * the subtitle. OnShow fills the choices anew and starts from the first one.
 */
namespace Pitchwright.Game;

/// <summary>The matches and results of the user's club, or of any competition.</summary>
public sealed class FixturesResultsDisplay_Panel : BasePanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.RailLeagues };
    private readonly CountryDropDown _countryDropdown = new() { Grow = 1 };
    private readonly CompetitionDropDown _competitionDropdown = new() { Grow = 1.2f };
    private readonly FixtureList _fixtureList = new() { Grow = 1 };

    protected override void OnShow()
    {
        CountryDropDown.Choice[] mine = MyClub is { } club ? [new(club.Country, IsMyClub: true)] : [];
        _countryDropdown.Choices = [.. mine, .. CountryDropDown.Countries, .. CountryDropDown.ContinentalCups];
        _countryDropdown.SetQuietly(0);
        // With a club, the first choice is that club and 0 stands for all its competitions.
        // Without one, the first choice is a country, and the second of its competitions is
        // opened.
        CountryChanged(competition: MyClub is null ? 1 : 0);
    }

    protected override Element Build()
    {
        (_countryDropdown.Changed, _competitionDropdown.Changed) = (_ => CountryChanged(0), _ => UpdateFixturesResultsDisplay());
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [_title, new LeaguesBar(1, _countryDropdown, _competitionDropdown), new Card { Grow = 1, Padding = 6, Children = [_fixtureList] }],
        };
    }

    private void CountryChanged(int competition)
    {
        var (country, cup, isMyClub) = _countryDropdown.Picked;
        _competitionDropdown.Active = cup is null;
        // A cup is its own only competition, so the second dropdown is hidden but still holds it
        // for the update to read. For the user's club the first entry is a label and not an ID.
        _competitionDropdown.IDs = cup is not null ? [cup]
            : isMyClub && MyClub is { } club ? [ScriptLocalization.Allcomps, .. CompetitionManager.Instance.GetCompetitionIDs(club)]
            : CompetitionManager.Instance.GetCompetitionIDs(country);
        // Set quietly, so that the matches are loaded once, by the call below.
        _competitionDropdown.SetQuietly(competition);
        UpdateFixturesResultsDisplay();
    }

    private void UpdateFixturesResultsDisplay()
    {
        var isMyClub = _countryDropdown.Picked.IsMyClub;
        // Turns that label into the empty ID, which stands for all competitions. For a country, 0
        // is a real competition and its ID is passed on.
        _fixtureList.OnChangeLeague(isMyClub && _competitionDropdown.Value == 0 ? "" : _competitionDropdown.Picked, isMyClub);
        _title.Subtitle = _competitionDropdown.Options[_competitionDropdown.Value];
    }
}
