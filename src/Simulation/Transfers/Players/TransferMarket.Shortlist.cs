namespace Pitchwright.Simulation;

/// <summary>The players whom the user and his staff keep an eye on.</summary>
public sealed partial class TransferMarket
{
    private const int DaysOfAManagersWish = 15;

    private OrderedDictionary<int, ShortlistInfo> _playerShortlist = [];

    /// <summary>Somebody who is on the list already keeps his entry. <see cref="StaffType.Max"/> stands for the user himself.</summary>
    public void AddShortlistedPlayer(Player player, StaffType staff) => _playerShortlist.TryAdd(player._pID, new ShortlistInfo(staff, Today));

    public void RemoveShortlistedPlayer(Player player) => _playerShortlist.Remove(player._pID);

    public bool IsShortlisted(Player player) => _playerShortlist.ContainsKey(player._pID);

    public StaffType GetShortlistedBy(Player player) => _playerShortlist.GetValueOrDefault(player._pID)?.listedBy ?? StaffType.Max;

    public List<int> GetShortlistedPlayerIDs() => [.. _playerShortlist.Keys];

    /// <summary>Those who pass the filter, or all. Here everybody with a club counts as listed.</summary>
    public List<Player> GetShortlistedPlayers(PlayerFilter? filter = null)
    {
        var players = _playerShortlist.Keys.Select(DataManager.Instance.GetPlayer).OfType<Player>();
        return filter is null ? [.. players] : FilterPlayers(players.Where(player => filter._status switch
        {
            PlayerFilterStatus.All => true,
            PlayerFilterStatus.Free => player.ClubID == ClubIds.FreeAgents,
            _ => ClubIds.IsRealClub(player.ClubID),
        }), filter);
    }

    public void UpdateShortListedPlayers()
    {
        foreach (var (id, entry) in _playerShortlist.ToArray())
        {
            if (entry.listedBy == StaffType.Manager && (Today - entry.timeStamp).Days >= DaysOfAManagersWish)
                _playerShortlist.Remove(id);
        }
    }
}
