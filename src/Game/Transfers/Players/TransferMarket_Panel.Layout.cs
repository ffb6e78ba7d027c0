/*
 * Arranges a title bar above a market page; Build assigns the fields that OnShow and Show write
 * to, so it has to run before either.
 */
namespace Pitchwright.Game;

public sealed partial class TransferMarket_Panel
{
    private TitleBar _title = null!;
    private Table<Player> _table = null!;
    private MarketPage _page = null!;

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            _title = new TitleBar { Back = GoToLastPanel },
            _page = new MarketPage(_table = new(MarketColumns.Market) { Clicked = Screens.ShowPlayer }, _choices.Shown, RefineSearch) { Grow = 1 },
        ],
    };
}
