namespace Pitchwright.Game;

/// <summary>The players who are for sale or free, or everybody of a name. It keeps what it has found until the user goes home.</summary>
public sealed partial class TransferMarket_Panel : BasePanel
{
    private readonly PlayerChoices _choices = new(forShortlist: false);
    private List<Player> _validTargets = [];
    private string _searchString = "";

    private bool IsNameSearch => _searchString.Length > 0;

    /// <summary>An empty text leads back to the filter.</summary>
    public void SetPlayerSearchString(string text)
    {
        if (text != _searchString)
            (_searchString, _validTargets) = (text, []);
    }

    protected override void OnShow()
    {
        _page.Show(withFilter: !IsNameSearch);
        _title.TitleText = IsNameSearch ? Utils.StringFormat(ScriptLocalization.PlayerSearchFor, _searchString) : ScriptLocalization.Transfer_Market;
        if (_validTargets.Count > 0)
            Show(_validTargets);
        else if (IsNameSearch)
            Show(TransferMarket.Instance.FindPlayersByName(_searchString));
        else
            RefineSearch();
    }

    protected internal override void OnReturnHome() => (_searchString, _validTargets) = ("", []);

    private void RefineSearch()
    {
        var filter = _choices.GetFilter();
        Show(filter.Sort(TransferMarket.Instance.GetAvailablePlayers(filter)));
    }

    private void Show(List<Player> players)
    {
        _table.Items = _validTargets = players;
        _table.EmptyTerm = IsNameSearch ? ScriptTerms.NobodyOfThatName : MyClub is null ? ScriptTerms.NeedsClubToDeal : ScriptTerms.NobodyFitsFilter;
        _title.Subtitle = Utils.StringFormat(ScriptLocalization.PlayersFound, players.Count);
    }
}
