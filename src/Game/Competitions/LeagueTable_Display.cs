/*
 * Shows one league's table above a legend of the zones in it. A new country or tier, or news of
 * changed league results, only sets _updateDue; OnFrameEnd then refreshes once, however many
 * changes the frame brought. UpdateTableDisplay compares the league shown before and after, and a
 * difference makes OnFrameEnd scroll to the user's club.
 */
namespace Pitchwright.Game;

/// <summary>The whole table of one league, with the user's club marked and its colours explained. It follows the results by itself.</summary>
public sealed class LeagueTable_Display : Column
{
    private readonly Table<LeagueEntry> _table;
    private readonly ZoneLegend _legend = new();
    private Country _country = Country.England;
    private int _tier = 1;
    private bool _updateDue;
    private bool _isNewLeague;

    public LeagueTable_Display(IReadOnlyList<TableColumn<LeagueEntry>>? columns = null)
    {
        _table = new(columns ?? StandingColumns.All) { Grow = 1, RowHeight = 34, Marked = entry => entry.Club == MyClub, EmptyTerm = ScriptTerms.LeagueNone };
        Children = [_table, _legend];
    }

    /// <summary>Hears which club was clicked.</summary>
    public Action<Club> Pressed
    {
        init => _table.Clicked = entry => value(entry.Club);
    }

    public bool ShowsLegend
    {
        init => _legend.Active = value;
    }

    /// <summary>
    /// Read from the first row, not from _country and _tier: those may already name the next league
    /// while the old rows are still up. An empty table has no league.
    /// </summary>
    private League? ShownLeague => _table.Items is [var first, ..] ? first.Club._currentLeague : null;

    public Country GetCountry() => _country;

    public int GetTier() => _tier;

    public void SetCountry(Country country)
    {
        _country = country;
        SetTier(_tier);
    }

    public void SetTier(int tier)
    {
        // A country can have fewer leagues than the one before it, which is why SetCountry comes
        // through here too: tier 4 carried into a country with two leagues becomes 1.
        _tier = tier > CompetitionManager.Instance.GetLeagueCountForCountry(_country) ? 1 : tier;
        ScheduleUpdate();
    }

    public void ScheduleUpdate() => _updateDue = true;

    public void UpdateTableDisplay()
    {
        _updateDue = false;
        var leagues = CompetitionManager.Instance;
        var before = ShownLeague;
        // The count is asked first, so GetLeague is not called for a country without leagues. No
        // league means no rows, and the legend empties with them.
        _table.Items = leagues.GetLeagueCountForCountry(_country) > 0 && leagues.GetLeague(_country, _tier) is { } league ? LeagueEntry.Of(league) : [];
        _legend.Show(_table.Items.Select(entry => entry.Zone));
        // Added to the flag, not assigned, so that a second refresh of the same league cannot
        // cancel a scroll that is still due.
        _isNewLeague |= before != ShownLeague;
    }

    protected override void OnEnabled()
    {
        UpdateTableDisplay();
        Listen(Club.LeagueInfoUpdated, ScheduleUpdate);
    }

    protected override void OnFrameEnd()
    {
        if (_updateDue)
            UpdateTableDisplay();
        // Comes after the refresh, so a league that changed in this frame is scrolled in this
        // frame.
        if (_isNewLeague)
            RevealMyClub();
    }

    /// <summary>A table opens with the user's club in sight, and the club below it.</summary>
    private void RevealMyClub()
    {
        _isNewLeague = false;
        // FindIndex gives -1 when the user's club is not in this table, and the list then stays
        // where it is.
        if (_table.Shown.ToList().FindIndex(entry => entry.Club == MyClub) is not (>= 0 and var place))
            return;

        // New rows need their layout before the list can scroll to one. The row below the club is
        // capped at the last: place 19 of 20 rows asks for 19, not 20.
        Stage!.EnsureLayout();
        _table.Find<ManagedScrollList>()!.Reveal(Math.Min(place + 1, _table.Items.Count - 1));
    }
}
