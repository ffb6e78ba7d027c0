/*
 * Defines the columns of fixture tables and the order in which they stand. Home and Away mirror
 * each other around the score, and both put the winner in bold. The columns read the fixture when
 * a cell is filled and keep nothing of it.
 */
namespace Pitchwright.Game;

/// <summary>What a table can say about matches.</summary>
public static class FixtureColumns
{
    /// <summary>
    /// Sorts by the date itself, since the brief text need not sort in order of time.
    /// </summary>
    public static readonly TableColumn<Fixture> Date = TableColumn.Text<Fixture>(
        ScriptTerms.ColumnDate, 80, fixture => DateText.Brief(fixture._matchDate), order: fixture => fixture._matchDate);

    public static readonly TableColumn<Fixture> Home = TableColumn.Of<Fixture, ClubCell>("", 130, (cell, fixture) =>
    {
        cell.BadgeLast = true;
        // A match that hasn't been played is never asked for its winner. In a draw the winner is
        // null, so neither club is in bold.
        cell.Show(fixture._homeTeam, fixture._played && fixture.GetWinner() == fixture._homeTeam);
    }, grow: 1, align: Align.End);

    public static readonly TableColumn<Fixture> Score =
        TableColumn.Of<Fixture, ScoreChip>("", ScoreChip.Widest, (cell, fixture) => cell.Show(fixture), align: Align.Centre);

    public static readonly TableColumn<Fixture> Away = TableColumn.Of<Fixture, ClubCell>(
        "", 130, (cell, fixture) => cell.Show(fixture._awayTeam, fixture._played && fixture.GetWinner() == fixture._awayTeam), grow: 1);

    public static readonly TableColumn<Fixture> Competition = TableColumn.Text<Fixture>(
        ScriptTerms.ColumnCompetition, 130, fixture => CompetitionManager.Instance.GetCompetitionName(fixture._compID), spare: 1);

    /// <summary>
    /// Has to follow the columns it lists, which would otherwise still be null when it is
    /// initialised.
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<Fixture>> All = [Date, Home, Score, Away, Competition];
}
