/*
 * Lays out the competition browser, which doubles as the league picker of the editor. Build stacks
 * three views under the pickers: a league's table with its nearest match day, the groups and the
 * knockout rounds. CompetitionChanged makes one of them active at a time. The pickers' handlers
 * are attached here, so a user's choice leads straight to CountryChanged or CompetitionChanged.
 */
namespace Pitchwright.Game;

public sealed partial class CompetitionDisplay_Panel
{
    private readonly TitleBar _title = new();
    private readonly CountryDropDown _countryDropdown = new() { Grow = 1 };
    private readonly CompetitionDropDown _competitionDropdown = new() { Grow = 1.2f };
    private readonly ShareButton _share = new() { Height = 40, Kind = ButtonKind.Quiet, Firm = true };
    private readonly FixturesResultsDisplay _nearestDay = new();
    private readonly Grid _groups = new() { Gap = Space.Card };
    private readonly ScrollView _groupsScroll = new() { Grow = 1 };
    /// <summary>
    /// Starts inactive, as does the knockout view, until a choice has been made.
    /// </summary>
    private readonly Column _groupsHolder = new() { Grow = 1, Active = false };
    private readonly KnockoutDisplay _koDisplay = new() { Grow = 1, Active = false };
    /// <summary>
    /// Made in Build, because the columns depend on the panel's role; it must not be used before
    /// that.
    /// </summary>
    private LeagueTable_Display _leagueDisplay = null!;
    private Line _leagueDisplayHolder = null!;

    protected override Element Build()
    {
        var isUpright = Stage!.IsPortrait;
        _title.Title = RunAsEditor ? ScriptTerms.EditTeams : ScriptTerms.RailLeagues;
        (_countryDropdown.Changed, _competitionDropdown.Changed) = (_ => CountryChanged(null), _ => CompetitionChanged());

        // The editor gets its own columns and no legend, and the match day beside the table is
        // hidden there.
        _leagueDisplay = new(RunAsEditor ? StandingColumns.Editor : StandingColumns.All) { Grow = 1, Pressed = OpenSquad, ShowsLegend = !RunAsEditor };
        (_nearestDay.Width, _nearestDay.MaxHeight, _nearestDay.Active) = (isUpright ? null : 500, isUpright ? 250 : float.PositiveInfinity, !RunAsEditor);
        // Upright, the match day goes below the table, at most 250 high; otherwise it stands
        // beside it, 500 wide.
        _leagueDisplayHolder = isUpright ? new Column() : new Row();
        (_leagueDisplayHolder.Grow, _leagueDisplayHolder.Gap) = (1, Space.Card);
        _leagueDisplayHolder.Children = [new Card { Grow = 1, Padding = 6, Children = [_leagueDisplay] }, _nearestDay];

        var legend = new ZoneLegend();
        // The groups mark a single zone, so this legend is filled once and stays.
        legend.Show([TableZone.Through]);
        (_groups.Columns, _groupsScroll.Content, _groupsHolder.Children) = (isUpright ? 1 : 2, _groups, [_groupsScroll, legend]);

        Element[] pickers = [_countryDropdown, _competitionDropdown, _share];
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                _title,
                RunAsEditor ? new Row { Gap = Space.Row, Firm = true, Children = pickers } : new LeaguesBar(0, pickers),
                _leagueDisplayHolder,
                _groupsHolder,
                _koDisplay,
            ],
        };
    }
}
