/*
 * Defines the columns of club tables and the two sets in which they are shown. Each column holds
 * functions that read a club when they are called, so the columns keep no figures and can be
 * shared between tables. Most of the figures come from the club's LeagueInfo by way of Result.
 */
namespace Pitchwright.Game;

/// <summary>What a table can say about clubs.</summary>
public static class ClubColumns
{
    /// <summary>
    /// A club without a league place gets 0, and GetCurrentRank isn't called for it.
    /// </summary>
    public static readonly TableColumn<Club> Rank =
        TableColumn.Number<Club>("", 20, club => club.HasLeaguePlace ? club.GetCurrentRank() : 0, dash: true, colour: Theme.Quiet);

    /// <summary>
    /// The user's club is set in bold; sorting goes by the name, smallest first.
    /// </summary>
    public static readonly TableColumn<Club> Name = TableColumn.Of<Club, ClubCell>(
        ScriptTerms.ColumnClub, 170, (cell, club) => cell.Show(club, club == MyClub), club => club.ClubName, grow: 1, largestFirst: false);

    public static readonly TableColumn<Club> Played = Result(ScriptTerms.Pld, info => info.played).Explained(ScriptTerms.HeadMatches);

    public static readonly TableColumn<Club> Won = Result(ScriptTerms.WonShort, info => info.won, 3).Explained(ScriptTerms.HeadWon);

    public static readonly TableColumn<Club> Drawn = Result(ScriptTerms.DrawnShort, info => info.drawn, 3).Explained(ScriptTerms.HeadDrawn);

    public static readonly TableColumn<Club> Lost = Result(ScriptTerms.LostShort, info => info.lost, 3).Explained(ScriptTerms.HeadLost);

    public static readonly TableColumn<Club> GoalDifference = Result(ScriptTerms.Dif, info => info.goalDiff, 1).Explained(ScriptTerms.HeadGoalDifference);

    public static readonly TableColumn<Club> Points = TableColumn.Of<Club, Label>(
        ScriptTerms.Pts, 32,
        (cell, club) => (cell.Text, cell.TextAlign, cell.Weight) = (NumberText.Whole(club.GetLeagueInfo().points), Align.End, FontWeight.Bold),
        club => club.GetLeagueInfo().points, Align.End).Explained(ScriptTerms.HeadPoints);

    /// <summary>
    /// Asks for five results, which take five marks of 20 and the four gaps between them. If the
    /// cell is narrower, FormMarks leaves out the oldest.
    /// </summary>
    public static readonly TableColumn<Club> Form = TableColumn.Of<Club, FormMarks>(ScriptTerms.Form, 116, (cell, club) => cell.Show(club, 5), spare: 2);

    /// <summary>
    /// The lists have to stay below the columns: static fields are initialised from top to bottom,
    /// and a column declared further down would still be null here.
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<Club>> League = [Rank, Name, Played, Won, Drawn, Lost, GoalDifference, Form, Points];

    public static readonly IReadOnlyList<TableColumn<Club>> ShortLeague = [Rank, Name, Played, Points];

    private static TableColumn<Club> Result(string head, Func<LeagueInfo, int> number, int spare = 0) =>
        TableColumn.Number<Club>(head, 24, club => number(club.GetLeagueInfo()), spare, colour: Theme.Quiet);
}
