/*
 * Defines the staff columns as shared objects that a table uses to make, fill and sort its cells,
 * and lists those for the market. They follow the same pattern as the player columns, with a plain
 * NameCell in place of the player's marks.
 */
namespace Pitchwright.Game;

/// <summary>What a table can say about staff members.</summary>
public static class StaffColumns
{
    public static readonly TableColumn<Staff> Face = TableColumn.Of<Staff, Avatar>("", 34, (cell, staff) => cell.SetStaff(staff));

    public static readonly TableColumn<Staff> Name = TableColumn.Of<Staff, NameCell>(
        ScriptTerms.ColumnName, 100, (cell, staff) => cell.Show(staff.Name, Localization.Text(staff.Nationality)),
            staff => staff.Name, grow: 1, largestFirst: false);

    /// <summary>
    /// Sorts by the position's own value, not by the translated word, so the order is the same in
    /// all languages.
    /// </summary>
    public static readonly TableColumn<Staff> Role = TableColumn.Text<Staff>(
        ScriptTerms.ColumnRole, 136, staff => Utils.GetRoleString(staff.Position) ?? "", order: staff => staff.Position, spare: 1);

    public static readonly TableColumn<Staff> Club = TableColumn.Of<Staff, ClubCell>(
        ScriptTerms.ColumnClub, 134, (cell, staff) => cell.ShowEmployer(staff.GetClub()),
            staff => staff.GetClub()?.ClubName, grow: 3, spare: 3, largestFirst: false);

    public static readonly TableColumn<Staff> Age = TableColumn.Number<Staff>(ScriptTerms.Age, 32, staff => staff.GetAge(), spare: 5);

    public static readonly TableColumn<Staff> Rating = TableColumn.Of<Staff, RatingChip>(
        ScriptTerms.Rating, 46, (cell, staff) => cell.Rating = staff.Rating, staff => staff.Rating);

    public static readonly TableColumn<Staff> Wage = TableColumn.Money<Staff>(ScriptTerms.Wage, 64, staff => staff.Wage, spare: 2);

    /// <summary>
    /// Has to come after the columns, or it would hold nulls. As room runs out, Age goes first,
    /// then Club, Wage and Role.
    /// </summary>
    public static readonly IReadOnlyList<TableColumn<Staff>> Market = [Face, Name, Role, Club, Age, Rating, Wage];
}
