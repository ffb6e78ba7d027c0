/*
 * Searches the world's staff and lists whom it finds. UpdateSearch copies the user's choices into
 * _filter and calls RefineSearch, which queries, sorts and displays. _validTargets keeps the last
 * result, so that showing the panel again need not search.
 */
namespace Pitchwright.Game;

/// <summary>The staff of the world. It keeps what it has found until the user goes home.</summary>
public sealed partial class StaffTransferMarket_Panel : BasePanel
{
    private readonly StaffFilter _filter = new();
    private List<Staff> _validTargets = [];

    protected override void OnShow()
    {
        _page.Show(withFilter: true);
        // An empty list counts as nothing kept, so a search that found nobody is run again on the
        // next show.
        if (_validTargets.Count == 0)
            RefineSearch();
        else
            _table.Refresh();
    }

    /// <summary>
    /// Only the results are dropped; _filter keeps its values, and the next show searches with
    /// them.
    /// </summary>
    protected internal override void OnReturnHome() => _validTargets = [];

    private void UpdateSearch()
    {
        (_filter._staffRole, _filter.contractStatus, _filter._playStyle) = (_role.Value, _contract.Value, _style.Value);
        (_filter._minRating, _filter._maxRating) = _rating.Value;
        (_filter._interested, _filter.sortOrder) = (_interested.Value, _order.Value);
        RefineSearch();
    }

    private void RefineSearch()
    {
        _table.Items = _validTargets = _filter.Sort(StaffTransferMarket.Instance.GetAvailableStaff(_filter));
        _table.EmptyTerm = MyClub is null ? ScriptTerms.NeedsClubToDeal : ScriptTerms.NobodyFitsFilter;
        _title.Subtitle = Utils.StringFormat(ScriptLocalization.PeopleFound, _validTargets.Count);
        Log.Info("Valid targets found: " + _validTargets.Count);
    }
}
