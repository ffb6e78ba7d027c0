/*
 * Fills the home screen of the markets each time it is shown. OnShow resets the name search, then
 * writes the state of the transfer window, the lines on the tiles, the history and the sums into
 * the parts that Build created. Figures come from the shared TransferMarket and from the finances
 * of the user's club. The screen also works without a club: the history is then empty, the budgets
 * read zero, and the tiles for scouting and staff rest.
 */
namespace Pitchwright.Game;

/// <summary>The home of both markets: the ways to them, and what the club has bought and sold this season.</summary>
public sealed partial class TransferMarketMain_Panel : BasePanel
{
    private static TransferMarket Market => TransferMarket.Instance;

    protected override void OnShow()
    {
        // Drops a name left over from an earlier search, so the market doesn't open narrowed down
        // to it.
        PanelManager.Instance.Get<TransferMarket_Panel>()?.SetPlayerSearchString("");
        _title.Subtitle = Stage!.IsPortrait ? "" : DescribeWindow();
        ShowWays();
        PopulateTransfers();
    }

    private static string DescribeWindow() => GameController.IsTransferWindowOpen()
        ? Utils.StringFormat(ScriptLocalization.WindowOpenUntil, DateText.Brief(GameController.GetOpenWindowEndDate()))
        : Utils.StringFormat(ScriptLocalization.WindowOpensOn, DateText.Brief(GameController.GetNextWindowStartDate()));

    private static void OpenPlayer(TransferHistory move)
    {
        // A move can outlive its player; a click on such a row does nothing.
        if (move.player is { } player)
            Screens.ShowPlayer(player);
    }

    private void ShowWays()
    {
        var isOpen = !TransferMarket.IsResting;
        var closed = Utils.StringFormat(ScriptLocalization.MarketRestsUntil, DateText.Brief(GameController.GetSummerTransferWindowStartDate()));
        _market.Show(isOpen ? ScriptLocalization.Transfer_Listed_Free_Agents : closed, isOpen);
        _nameSearch.Show(isOpen ? ScriptLocalization.AnywhereInWorld : closed, isOpen);
        // The shortlist stays open while the market rests and even without a club. Scouting and
        // staff depend only on having a club, not on the market's rest.
        _shortlist.Show(Utils.StringFormat(ScriptLocalization.PlayersFound, Market.GetShortlistedPlayerIDs().Count), true);
        _scouting.Show(Utils.StringFormat(ScriptLocalization.SearchesRunning, Market.GetActiveScoutSearchCount(), Market.GetMaxScoutSearches()),
            MyClub is not null);
        _staff.Show(ScriptLocalization.EveryPost, MyClub is not null);
    }

    private void PopulateTransfers()
    {
        _history.Items = MyClub is null ? [] : Market.GetTransferHistory();
        _history.EmptyTerm = MyClub is null ? ScriptTerms.NeedsClubToDeal : ScriptTerms.NoMovesYet;
        _feesPaid.Value = Utils.GetFormattedCurrency(Market.FeesPaid);
        _feesRecieved.Value = Utils.GetFormattedCurrency(Market.FeesReceived);
        // The cast comes before the subtraction, so it is done in long. With 12 million received
        // and 30 million paid, the balance is -18 million.
        _balance.Change = (long)Market.FeesReceived - Market.FeesPaid;

        var finances = MyClub?._financeController;
        // Without a club the budget counts as 0, where the pills of MarketPage would show "-".
        ShowBudget(_forFees, finances?.GetRemainingTransferBudget(excludeWitheld: true) ?? 0);
        ShowBudget(_forWages, finances?.GetRemainingWageBudget(perWeek: true) ?? 0);
    }

    private static void ShowBudget(MoneyLabel label, int left) => (label.Amount, label.Colour) = (left, left < 0 ? Theme.Bad : Theme.Text);
}
