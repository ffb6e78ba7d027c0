/*
 * Lists a card for each country that has a league, then one for the continental cups.
 * UpdateTableDisplay builds the cards only when the order of countries has changed; ShowNames then
 * lets every row fetch its current name, and does so again when the panel manager reports a
 * change. The rows hold ids, so a renamed competition needs no new row.
 */
namespace Pitchwright.Game;

/// <summary>Every competition that can be renamed, country by country: the user's own first, the continent's last.</summary>
public sealed class CompetitionDisplayEditor : Column
{
    /// <summary>
    /// The order the present cards were built from. It starts empty, so the first update that finds
    /// a country builds them.
    /// </summary>
    private List<Country> _countries = [];

    public CompetitionDisplayEditor() => Gap = Space.Card;

    private static CompetitionManager Competitions => CompetitionManager.Instance;

    /// <summary>The rows are kept for as long as their order holds, and the list so stays where it was.</summary>
    public void UpdateTableDisplay()
    {
        // False sorts before true, so the user's own country comes first, and the stable sort
        // leaves the others in enum order. If the third country is the user's, the keys are true,
        // true, false and it moves to the top. Without a club no country matches, and the enum
        // order stands.
        var countries = Enum.GetValues<Country>().Where(country => country != Country.Max && Competitions.GetLeagueCountForCountry(country) > 0)
            .OrderBy(country => country != MyClub?._currentLeague?._country).ToList();
        if (!countries.SequenceEqual(_countries))
        {
            _countries = countries;
            Children = [.. countries.Select(CardOf), ContinentalCups()];
        }
        // New rows carry no name yet and kept rows may carry an old one, so this runs in both
        // cases.
        ShowNames();
    }

    /// <summary>A name may have changed whenever a pop-up has gone.</summary>
    protected override void OnEnabled() => Listen(PanelManager.Instance.Changed, ShowNames);

    private void ShowNames()
    {
        foreach (var entry in FindAll<CompetitionEntry>())
            entry.ShowName();
    }

    private static Card CardOf(Country country)
    {
        // Tiers count from 1: a country with two leagues is asked for tiers 1 and 2.
        var leagues = Enumerable.Range(1, Competitions.GetLeagueCountForCountry(country)).Select(tier => Competitions.GetLeagueID(country, tier));
        var cups = Enumerable.Range(1, Competitions.GetCupCountForCountry(country)).Select(tier => Competitions.GetCupID(country, tier));
        return CardOf(AvatarManager.Instance.GetCountryBadge((int)country), Competitions.GetCountryName(country), leagues, cups);
    }

    private static Card ContinentalCups() =>
        CardOf(Icons.Trophy, ScriptLocalization.EditorContinental, [], [CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague]);

    private static Card CardOf(Sprite? flag, string name, IEnumerable<string> leagues, IEnumerable<string> cups) => new()
    {
        Gap = Space.Row,
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children = [new Image { Sprite = flag, Size = new(36, 26) }, new Label { Text = name, FontSize = Letter.Title, Weight = FontWeight.Bold }],
            },
            .. leagues.Select(id => new CompetitionEntry(id, isLeague: true)),
            .. cups.Select(id => new CompetitionEntry(id, isLeague: false)),
        ],
    };
}
