/*
 * Sets up the staff market's table, its columns and its filter choices. s_columns extends
 * StaffColumns.Market by style, contract and interest, whose cells the static Show methods fill.
 * Build hands the table, the choices and UpdateSearch to the MarketPage, and UpdateSearch reads
 * the choice fields that BuildChoices assigned. All of them must exist before the panel is shown.
 */
namespace Pitchwright.Game;

public sealed partial class StaffTransferMarket_Panel
{
    /// <summary>
    /// The contract column shows a year but sorts by remaining days, so contracts ending in the
    /// same year can still be told apart. The last column is given no sort key.
    /// </summary>
    private static readonly IReadOnlyList<TableColumn<Staff>> s_columns =
    [
        .. StaffColumns.Market,
        TableColumn.Of<Staff, NameCell>(ScriptTerms.ColumnStyle, 100, ShowStyle, staff => staff.PreferredPlaystyle, spare: 6, largestFirst: false),
        TableColumn.Of<Staff, NameCell>(ScriptTerms.CONTRACT, 66, ShowContract,
            staff => staff.GetRemainingContractDays(), spare: 7, largestFirst: false),
        TableColumn.Of<Staff, Image>("", 18, ShowInterest),
    ];

    private TitleBar _title = null!;
    private Table<Staff> _table = null!;
    private MarketPage _page = null!;
    private Choice<StaffType> _role = null!;
    private Choice<string> _contract = null!;
    private Choice<(int Min, int Max)> _rating = null!;
    private Choice<bool> _interested = null!;
    private Choice<PlayStyle> _style = null!;
    private Choice<int> _order = null!;

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            _title = new TitleBar { Title = ScriptTerms.StaffMarketTitle, Back = GoToLastPanel },
            _page = new MarketPage(_table = new(s_columns) { Clicked = Screens.ShowStaffCard }, BuildChoices(), UpdateSearch) { Grow = 1, ShowsFees = false },
        ],
    };

    private Choice[] BuildChoices() =>
    [
        _role = new(ScriptTerms.ColumnRole, FilterOptions.Roles),
        _contract = new(ScriptTerms.Contract_Status, FilterOptions.Contracts),
        _rating = new(ScriptTerms.Rating, FilterOptions.StaffRatings),
        _style = new(ScriptTerms.Playing_Style, FilterOptions.Styles),
        _interested = new(ScriptTerms.Interested_Only, FilterOptions.Interests),
        _order = new(ScriptTerms.Sort_By, FilterOptions.Orders),
    ];

    /// <summary>
    /// Without a coaching badge the cell is set to empty text rather than skipped, so that one used
    /// before does not keep another person's style.
    /// </summary>
    private static void ShowStyle(NameCell cell, Staff staff)
    {
        if (StaffActions.HoldsCoachingBadge(staff.Position))
            cell.Show(Utils.GetPlayingStyleString(staff.PreferredPlaystyle), Utils.GetFormationString(staff.PreferredFormation));
        else
            cell.Show("");
    }

    private static void ShowContract(NameCell cell, Staff staff)
    {
        cell.Show(staff.GetContractExpiryYearString());
        cell.Hint = staff.GetContractStatusString();
    }

    private static void ShowInterest(Image mark, Staff staff)
    {
        (mark.Sprite, mark.Tint, mark.Height) = (Icons.Check, Theme.Good, 18);
        // The sprite and tint are the same for everybody; Shown alone carries the answer, and the
        // hint is cleared along with it.
        mark.Shown = StaffApproach.WouldCome(staff, MyClub);
        mark.Hint = mark.Shown ? ScriptLocalization.WouldCome : null;
    }
}
