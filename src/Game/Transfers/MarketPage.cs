/*
 * Frames a market's table with the budget pills above it and the filter beside or over it. Build
 * puts the parts together once for the current orientation and ties each choice to the refine
 * callback, so the owner of the page does the filtering and fills the table itself. Show sets
 * which parts are visible and refreshes the budgets, so it has to run again whenever the club's
 * money may have changed.
 */
namespace Pitchwright.Game;

/// <summary>A market's table under the budgets. Its filter stands beside it, upright behind a button, and acts as soon as something is chosen.</summary>
internal sealed class MarketPage(Element table, IReadOnlyList<Choice> choices, Action refine) : Element
{
    private const float FilterWidth = 204;

    private readonly BudgetPill _fees = new(Icons.Transfers);
    private readonly BudgetPill _wages = new(Icons.Contract);
    private readonly PushButton _filterButton = new() { Term = ScriptTerms.Filter_List, Icon = Icons.Filter, Height = 38, Firm = true };
    private readonly Card _filter = new() { Title = ScriptTerms.Filter_List, Gap = 12 };

    /// <summary>Staff are paid out of the wage budget alone.</summary>
    public bool ShowsFees { init => _fees.Active = value; }

    public void Show(bool withFilter)
    {
        // Upright, the filter starts out hidden and the button opens it. On a wide screen the
        // filter stands open and needs no button. Without a filter both are gone.
        _filterButton.Active = withFilter && Stage!.IsPortrait;
        _filter.Active = withFilter && !Stage!.IsPortrait;
        // Without a club this is null, and so are both amounts, which the pills show as "-".
        var finances = MyClub?._financeController;
        _fees.Show(ScriptLocalization.TransferFundsAmount, finances?.GetRemainingTransferBudget(excludeWitheld: true));
        _wages.Show(ScriptLocalization.WageBudgetAvailableAmount, finances?.GetRemainingWageBudget(perWeek: true));
    }

    protected override Element Build()
    {
        // The page takes the Changed handler of each list for itself; the chosen value is dropped,
        // because refine is expected to read the choices again.
        foreach (var choice in choices)
            choice.List.Changed = _ => refine();
        _filterButton.Clicked = () => _filter.Active = !_filter.Active;
        _filter.Add(new Grid { Columns = Stage!.IsPortrait ? 3 : 1, Gap = 12, Children = choices });
        _filter.Add(new PushButton { Term = ScriptTerms.SEARCH, Icon = Icons.Search, Kind = ButtonKind.Filled, Clicked = Search });

        table.Grow = 1;
        var budgets = new Row { Gap = Space.Row, Align = Align.Centre, Firm = true, Children = [_fees, _wages, new Element { Grow = 1 }, _filterButton] };
        var list = new Card { Grow = 1, Padding = 6, Children = [table] };
        if (Stage.IsPortrait)
            return new Column { Gap = Space.Card, Children = [budgets, _filter, list] };

        // Only the wide layout fixes the width. Upright, the filter lies between the budgets and
        // the list in a column.
        _filter.Width = FilterWidth;
        return new Row { Gap = Space.Card, Children = [new Column { Grow = 1, Gap = Space.Card, Children = [budgets, list] }, _filter] };
    }

    private void Search()
    {
        refine();
        // Upright, the filter closes after a search to give its room to the results; on a wide
        // screen it stays open.
        _filter.Active = !Stage!.IsPortrait;
    }

    private sealed class BudgetPill : Row
    {
        private readonly Label _text = new() { Weight = FontWeight.Medium };

        public BudgetPill(Sprite icon)
        {
            (Height, Corners, Padding, Gap, Align) = (38, Corner.Control, (Space.Card, 0), Space.Row, Align.Centre);
            (Background, Border) = (Card.Surface, Theme.Edge);
            Children = [new Image { Sprite = icon, Size = new(18), Tint = Theme.Quiet }, _text];
        }

        public void Show(string sentence, int? amount)
        {
            _text.Text = Utils.StringFormat(sentence, amount is { } known ? Utils.GetFormattedCurrency(known) : "-");
            // Comparing null with 0 gives false, so an unknown amount keeps the normal text colour
            // and only a real overdraft is marked.
            _text.Colour = amount < 0 ? Theme.Bad : Theme.Text;
        }
    }
}
