/*
 * Holds the columns that tables of clubs are made of: All for the standings, Editor for the name
 * editor. A column knows how to fill a cell from a LeagueEntry and holds no rows itself, so
 * several tables can share it. The editor's button gets its click handler whenever its cell is
 * filled, and so opens the club that the cell then shows.
 */
namespace Pitchwright.Game;

/// <summary>What the table of a league or a group says about its clubs.</summary>
public static class StandingColumns
{
    /// <summary>
    /// Ordered by the smallest first, because place 1 is the best.
    /// </summary>
    public static readonly TableColumn<LeagueEntry> Rank =
        TableColumn.Of<LeagueEntry, RankCell>(ScriptTerms.ColumnPlace, 46, (cell, entry) => cell.Show(entry), entry => entry.Rank, largestFirst: false);

    /// <summary>
    /// Takes the width that the fixed columns leave. Names are ordered from the start of the
    /// alphabet, hence not largest first.
    /// </summary>
    public static readonly TableColumn<LeagueEntry> Name = TableColumn.Of<LeagueEntry, ClubCell>(
        ScriptTerms.ColumnClub, 170, (cell, entry) => cell.Show(entry.Club, entry.Club == MyClub), entry => entry.Club.ClubName, grow: 1, largestFirst: false);

    /// <summary>
    /// Written out instead of made by Count, since points are bold and have a slightly wider
    /// column, 30 against 26.
    /// </summary>
    public static readonly TableColumn<LeagueEntry> Points = TableColumn.Of<LeagueEntry, Label>(
        ScriptTerms.Pts, 30, (cell, entry) => (cell.Text, cell.TextAlign, cell.Weight) = ($"{entry.Info.points}", Align.End, FontWeight.Bold),
        entry => entry.Info.points, Align.End).Explained(ScriptTerms.HeadPoints);

    /// <summary>
    /// Static fields are set in the order they are written, so Rank, Name and Points have to stand
    /// above the lists that use them; further down they would go in as null.
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<LeagueEntry>> All =
    [
        Rank,
        Name,
        Count(ScriptTerms.Pld, info => info.played).Explained(ScriptTerms.HeadMatches),
        Count(ScriptTerms.WonShort, info => info.won, 2).Explained(ScriptTerms.HeadWon),
        Count(ScriptTerms.DrawnShort, info => info.drawn, 2).Explained(ScriptTerms.HeadDrawn),
        Count(ScriptTerms.LostShort, info => info.lost, 2).Explained(ScriptTerms.HeadLost),
        Count(ScriptTerms.GF, info => info.goalsFor, 3).Explained(ScriptTerms.HeadGoalsFor),
        Count(ScriptTerms.GA, info => info.goalsAgainst, 3).Explained(ScriptTerms.HeadGoalsAgainst),
        Count(ScriptTerms.Dif, info => info.goalDiff, 1).Explained(ScriptTerms.HeadGoalDifference),
        Points,
    ];

    /// <summary>With the name editor's way to each club.</summary>
    public static readonly IReadOnlyList<TableColumn<LeagueEntry>> Editor =
    [
        Name,
        TableColumn.Of<LeagueEntry, PushButton>("", 150, (cell, entry) =>
            (cell.Term, cell.Icon, cell.Height, cell.Clicked) =
                (ScriptTerms.EditClub, Icons.Edit, 28, () => PanelManager.Instance.ShowClubOverviewPanel(entry.Club))),
    ];

    /// <summary>
    /// The function picks one number from the club's LeagueInfo when a cell needs it, not when the
    /// column is made, so the column follows later results.
    /// </summary>
    private static TableColumn<LeagueEntry> Count(string head, Func<LeagueInfo, int> number, int spare = 0) =>
        TableColumn.Number<LeagueEntry>(head, 26, entry => number(entry.Info), spare, colour: Theme.Quiet);
}
