/*
 * Builds the screen of leading players: a title, three pickers in the bar of the leagues, and a
 * table. A change in any picker ends in PopulateList; the country picker goes by way of
 * CountryChanged, which first refills the league picker and starts at tier 1. The columns fetch
 * their figures for the player in the row, so PopulateList has just the list of players to
 * replace.
 */
using static Pitchwright.Simulation.Leaders;

namespace Pitchwright.Game;

public sealed partial class PlayerStatsPanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.RailLeagues };
    private readonly CountryDropDown _countryDropdown = new() { Grow = 1 };
    private readonly CompetitionDropDown _tierSelect = new() { Grow = 1.3f };
    private readonly Dropdown _statSelect = new() { Grow = 0.9f, Height = 40 };
    /// <summary>
    /// Null until Build has run, and PopulateList writes to it, so the list cannot be filled before
    /// then.
    /// </summary>
    private Table<Player> _playerList = null!;

    protected override Element Build()
    {
        // Goals is the first choice. It is set before the handlers are attached, because
        // PopulateList needs _playerList, which is made further down.
        _statSelect.SetQuietly((int)StatType.Goals);
        (_countryDropdown.Changed, _tierSelect.Changed, _statSelect.Changed) = (_ => CountryChanged(1), _ => PopulateList(), _ => PopulateList());
        _playerList = new(MakeColumns())
        {
            Grow = 1,
            EmptyTerm = ScriptTerms.SquadEmpty,
            Marked = player => player._currentClub == MyClub,
            Clicked = player => Screens.ShowPlayer(player),
        };
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [_title, new LeaguesBar(2, _countryDropdown, _tierSelect, _statSelect), new Card { Grow = 1, Padding = 6, Children = [_playerList] }],
        };
    }

    /// <summary>
    /// The rank is the player's place in _leaders plus one, so it holds in whatever order the rows
    /// stand. The large column without a heading reads SortType as its cells are filled, so a new
    /// choice in the picker needs no new columns.
    /// </summary>
    private TableColumn<Player>[] MakeColumns() =>
    [
        TableColumn.Number<Player>("", 18, player => _leaders.IndexOf(player) + 1, colour: Theme.Quiet),
        PlayerColumns.Face,
        PlayerColumns.Name,
        TableColumn.Of<Player, Label>("", 44, (cell, player) =>
            (cell.Text, cell.FontSize, cell.Weight, cell.Colour, cell.TextAlign) = (GetText(player, SortType), 18, FontWeight.Bold, Theme.Coins, Align.Centre)),
        PlayerColumns.Position,
        PlayerColumns.Rating,
        PlayerColumns.Club,
        Stat(ScriptTerms.ColumnMatches, 36, StatType.Played, 3).Explained(ScriptTerms.HeadMatches),
        Stat(ScriptTerms.ColumnGoals, 30, StatType.Goals, 3).Explained(ScriptTerms.Goals),
        Stat(ScriptTerms.ColumnGoalsPerGame, 48, StatType.GoalsPerGame, 3).Explained(ScriptTerms.GoalsPerGame),
        Stat(ScriptTerms.SHOTS, 42, StatType.Shots, 3),
        Stat(ScriptTerms.Assists, 52, StatType.Assists, 3),
        Stat(ScriptTerms.ColumnPassing, 48, StatType.PassingAccuracy, 3).Explained(ScriptTerms.Passes_Comp),
        Stat(ScriptTerms.Fouls, 42, StatType.Fouls, 3),
        Stat(ScriptTerms.ColumnStars, 34, StatType.StarPlayer, 3).Explained(ScriptTerms.StarPlayer),
    ];

    /// <summary>
    /// Text and value both come from GetFigure for the same type. The text is rounded and the value
    /// is not: GoalsPerGame is written with two decimals, but the column gets the full figure. A
    /// player without a figure has the substitute text from GetText.
    /// </summary>
    private static TableColumn<Player> Stat(string head, float width, StatType type, int spare) => TableColumn.Of<Player, Label>(
        head, width, (cell, player) => (cell.Text, cell.TextAlign, cell.Colour) = (GetText(player, type), Align.End, Theme.Quiet),
        player => GetFigure(player, type), Align.End, spare: spare);
}
