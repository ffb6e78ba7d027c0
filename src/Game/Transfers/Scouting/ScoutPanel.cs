/*
 * Shares out the running searches over a fixed column of displays. On being enabled it listens to
 * two market events and then runs Setup. A new search runs Setup again and deals out the slots
 * afresh, while a changed one only has the displays refresh themselves.
 */
namespace Pitchwright.Game;

/// <summary>The scout's three slots. It fills itself whenever it is shown.</summary>
public sealed class ScoutPanel : Column
{
    private const int Slots = 3;

    private readonly SearchDisplay[] _searchDisplays = [.. Enumerable.Range(0, Slots).Select(slot => new SearchDisplay(slot) { Grow = 1 })];

    public ScoutPanel()
    {
        Gap = Space.Card;
        Children = _searchDisplays;
    }

    public void Setup()
    {
        var (searches, most) = (TransferMarket.Instance.GetScoutSearches(), TransferMarket.Instance.GetMaxScoutSearches());
        for (var slot = 0; slot < Slots; slot++)
        {
            // The limit is tested first, so a search beyond it is not shown. With most = 2 and one
            // search, slot 0 shows it, slot 1 is free and slot 2 is unavailable.
            if (slot >= most)
                _searchDisplays[slot].ShowUnavailable();
            else if (slot < searches.Count)
                _searchDisplays[slot].ShowSearch(searches[slot]);
            else
                _searchDisplays[slot].ShowFree();
        }
    }

    protected override void OnEnabled()
    {
        Listen(TransferMarket.Instance.OnScoutSearchCreated, Setup);
        Listen(TransferMarket.Instance.ScoutSearchChanged, Redisplay);
        Setup();
    }

    /// <summary>Every search keeps its slot.</summary>
    private void Redisplay()
    {
        foreach (var display in _searchDisplays)
            display.Refresh();
    }
}
