namespace Pitchwright.Game;

/// <summary>The players whom the user and his staff keep an eye on. It always opens with all of them.</summary>
public sealed partial class TransferMarketShortlist_Panel : BasePanel
{
    private readonly PlayerChoices _choices = new(forShortlist: true);

    protected override void OnShow()
    {
        _page.Show(withFilter: true);
        _choices.Clear();
        RefineList();
    }

    private void RefineList()
    {
        var filter = _choices.GetFilter();
        var players = filter.Sort(TransferMarket.Instance.GetShortlistedPlayers(filter));
        _table.Items = players;
        _table.EmptyTerm = TransferMarket.Instance.GetShortlistedPlayerIDs().Count == 0 ? ScriptTerms.ShortlistEmpty : ScriptTerms.NobodyFitsFilter;
        _title.Subtitle = Utils.StringFormat(ScriptLocalization.PlayersFound, players.Count);
    }
}
