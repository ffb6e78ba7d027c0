/*
 * Defines the player columns as shared objects that pair a way to fill a cell with, mostly, a
 * value to sort by. The table makes the cells and runs the fill for a player, so a fill has to set
 * whatever differs from one player to the next. Since one column object can serve several tables,
 * the state of the sorting is kept in the table and not here.
 */
namespace Pitchwright.Game;

/// <summary>What a table can say about players. A screen picks its columns from here.</summary>
public static class PlayerColumns
{
    /// <summary>
    /// With no head and no order, this column can't be sorted by.
    /// </summary>
    public static readonly TableColumn<Player> Face = TableColumn.Of<Player, Avatar>("", 34, (cell, player) => cell.SetPlayer(player));

    /// <summary>His name and nationality, with signs for injured, banned, for sale and on loan.</summary>
    public static readonly TableColumn<Player> Name = TableColumn.Of<Player, PlayerCell>(
        ScriptTerms.ColumnName, 120, (cell, player) => cell.Show(player), player => player.PlayerName, grow: 2, largestFirst: false);

    public static readonly TableColumn<Player> Position = TableColumn.Of<Player, RoleChip>(
        ScriptTerms.ColumnPosition, 40, (cell, player) => cell.Position = player.Position, player => player.Position, largestFirst: false);

    public static readonly TableColumn<Player> Club = TableColumn.Of<Player, ClubCell>(
        ScriptTerms.ColumnClub, 140, (cell, player) => cell.ShowEmployer(player.GetClub()),
            player => player.GetClub()?.ClubName, grow: 2, spare: 1, largestFirst: false);

    public static readonly TableColumn<Player> Age = TableColumn.Number<Player>(ScriptTerms.Age, 32, player => player.GetAge());

    /// <summary>
    /// The chip shows a rating below 0 as "?", but the sort uses the number itself, so such players
    /// come last on the first click.
    /// </summary>
    public static readonly TableColumn<Player> Rating = TableColumn.Of<Player, RatingChip>(
        ScriptTerms.Rating, 46, (cell, player) => cell.Rating = player.Overall, player => player.Overall);

    public static readonly TableColumn<Player> Fitness = TableColumn.Of<Player, ConditionBar>(
        ScriptTerms.Fitness, 68, (cell, player) => cell.Percent = player.Fitness, player => player.Fitness, grow: 1, spare: 1);

    public static readonly TableColumn<Player> Morale = TableColumn.Of<Player, MoraleLabel>(
        ScriptTerms.ColumnMorale, 104, (cell, player) => cell.Show(player.Morale, player.MoraleChange), player => player.Morale, grow: 1, spare: 5);

    public static readonly TableColumn<Player> Goals = TableColumn.Number<Player>(
        ScriptTerms.ColumnGoals, 30, player => player._seasonStats._goals, spare: 6, dash: true).Explained(ScriptTerms.Goals);

    /// <summary>
    /// The average is kept in hundredths: 696 is 6.96, shows as 7.0 and takes the colour for 7,
    /// because OfMatchRating rounds to a tenth as well. The sort uses the undivided value, so 696
    /// still stands below 704.
    /// </summary>
    public static readonly TableColumn<Player> Form = TableColumn.Of<Player, Label>(
        ScriptTerms.Form, 38, (cell, player) =>
        {
            (cell.TextAlign, cell.Weight) = (Align.End, FontWeight.Medium);
            cell.Text = NumberText.Fixed(player.GetAverageMatchRating() / 100.0, 1);
            cell.Colour = Shades.OfMatchRating(player.GetAverageMatchRating() / 100f);
        }, player => player.GetAverageMatchRating(), Align.End, spare: 4).Explained(ScriptTerms.HeadForm);

    public static readonly TableColumn<Player> Wage = TableColumn.Money<Player>(ScriptTerms.Wage, 64, player => player.ContractWage, spare: 3, dash: true);

    public static readonly TableColumn<Player> Value = TableColumn.Money<Player>(
        ScriptTerms.Value, 64, player => player.GetGenericPlayerValuation(), spare: 2, dash: true);

    /// <summary>
    /// The cell shows just the year, while the sort uses the expiry itself, earliest first.
    /// </summary>
    public static readonly TableColumn<Player> Until = TableColumn.Of<Player, Label>(
        ScriptTerms.ColumnUntil, 40,
            (cell, player) => (cell.Text, cell.TextAlign, cell.Colour) = (player.GetContractExpiryYearString(), Align.End, Theme.Quiet),
        player => player.GetContractExpiry(), Align.End, spare: 8, largestFirst: false).Explained(ScriptTerms.Contract_Expiry);

    /// <summary>
    /// This must stay below the columns it lists: static fields are set from top to bottom, and
    /// above them it would hold nulls. In a narrow table Until (8) goes first, then Wage (3), Value
    /// (2) and Club (1).
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<Player>> Market = [Face, Name, Position, Club, Age, Rating, Value, Wage, Until];
}
