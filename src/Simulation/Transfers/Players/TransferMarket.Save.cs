namespace Pitchwright.Simulation;

/// <summary>The market in a save, where everybody is named by his id.</summary>
public sealed partial class TransferMarket : ISavedRegistry
{
    public string FileName => "PlayerTransfers.txt";

    public string Save() => DataManager.ToJSON(new TransferSaveData
    {
        _searchRequests = _searchRequests,
        _activeOffers = _activeOffers,
        _openPlayerBids = _openPlayerBids,
        IDIter = _IDIter,
        searchDay = SearchDay,
        searchRequests = _prevManagerRequests,
        _scoutSearches = _scoutSearches,
        transferHistory = _transferHistory,
        globalTransferHistory = _globalTransferHistory,
        playerShortlist = _playerShortlist,
    });

    public void Load(string text)
    {
        var saved = DataManager.FromJSON<TransferSaveData>(text);
        _searchRequests = Keep(saved._searchRequests, (_, requests) => BindRequests(requests));
        _scoutSearches = Keep(saved._scoutSearches, (_, search) => Bind(search));
        var requestsByID = SearchRequests.ToLookup(request => (request._requestID, request._requesteeID));
        _activeOffers = Keep(saved._activeOffers, (id, list) => Bind(id, list, requestsByID));
        _openPlayerBids = Keep(saved._openPlayerBids, (id, _) => FindSaved(id) is not null);
        _playerShortlist = Keep(saved.playerShortlist, (id, _) => FindSaved(id) is not null);
        (_IDIter, SearchDay) = (saved.IDIter, Math.Clamp(saved.searchDay, 0, SettlementDay - 1));
        _prevManagerRequests = saved.searchRequests ?? [];
        (_transferHistory, _globalTransferHistory) = (saved.transferHistory ?? [], saved.globalTransferHistory ?? []);
        foreach (var move in _transferHistory.Concat(_globalTransferHistory))
            move.Bind(DataManager.Instance);
    }

    /// <summary>The transfer list isn't saved: every player knows whether he is on it.</summary>
    internal void GatherListedPlayers()
    {
        foreach (var player in AllPlayers.Where(player => player.IsTransferListed() && ClubIds.IsRealClub(player.ClubID)))
            ListPlayer(player);
    }

    private static OrderedDictionary<TKey, TValue> Keep<TKey, TValue>(OrderedDictionary<TKey, TValue>? saved, Func<TKey, TValue, bool> binds)
        where TKey : notnull =>
        new((saved ?? []).Where(entry => entry.Value is not null && binds(entry.Key, entry.Value)));

    private static bool BindRequests(List<PlayerSearchRequest> requests)
    {
        requests.RemoveAll(request => !Bind(request));
        foreach (var request in requests)
            request._requestee!._squadController.SetActiveSearch(request);
        return true;
    }

    private static bool Bind(PlayerSearchRequest request) => (request._requestee = FindSavedClub(request._requesteeID)) is not null;

    private static bool Bind(int playerID, PlayerOfferList list, ILookup<(int ID, int Club), PlayerSearchRequest> requests)
    {
        if (FindSaved(playerID) is not { } offeree)
            return false;

        list.offeree = offeree;
        list.offers.RemoveAll(offer => FindSavedClub(offer._clubID) is null);
        foreach (var offer in list.offers)
        {
            offer._club = FindSavedClub(offer._clubID)!;
            offer._linkedRequest = requests[(offer._linkedRequestID, offer._clubID)].FirstOrDefault();
        }

        return list.offers.Count > 0;
    }

    private static Player? FindSaved(int playerID)
    {
        if (DataManager.Instance.GetPlayer(playerID) is { } player && !ClubIds.IsSpare(player.ClubID))
            return player;
        Log.Warning($"The saved market names player {playerID}, who doesn't exist; the entry is dropped");
        return null;
    }

    private static Club? FindSavedClub(int clubID)
    {
        if (DataManager.Instance.GetClub(clubID) is { } club)
            return club;
        Log.Warning($"The saved market names club {clubID}, which doesn't exist; the entry is dropped");
        return null;
    }

    private sealed class TransferSaveData
    {
        public OrderedDictionary<PlayingPosition, List<PlayerSearchRequest>>? _searchRequests;
        public OrderedDictionary<int, PlayerOfferList>? _activeOffers;
        public OrderedDictionary<int, PlayerBidDetails>? _openPlayerBids;
        public int IDIter;
        public int searchDay;
        public List<SearchRequest>? searchRequests;
        public OrderedDictionary<PlayingPosition, PlayerSearchRequest>? _scoutSearches;
        public List<TransferHistory>? transferHistory;
        public List<TransferHistory>? globalTransferHistory;
        public OrderedDictionary<int, ShortlistInfo>? playerShortlist;
    }
}
