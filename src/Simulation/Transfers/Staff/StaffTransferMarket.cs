namespace Pitchwright.Simulation;

/// <summary>The world's market of staff: which posts the clubs want to fill, what they have offered, and who has moved lately.</summary>
public sealed partial class StaffTransferMarket
{
    private const int HighestRequestID = 1_000_000;
    private const int DaysInTheNews = 3;

    private readonly List<StaffSearchRequest>[] _searchRequests = [.. Enumerable.Range(0, (int)StaffType.Max).Select(_ => new List<StaffSearchRequest>())];
    private OrderedDictionary<int, StaffOfferList> _activeOffers = [];
    private List<StaffTransferHistory> _history = [];
    private int _IDIter;

    public static StaffTransferMarket Instance => GameSession.Current.StaffTransferMarket;

    /// <summary>Tells of every hire of the world, whether it is in the news or not.</summary>
    internal event Action<Staff>? Hired;

    internal MarketClock Clock { get; } = new();

    internal IEnumerable<StaffSearchRequest> SearchRequests => _searchRequests.SelectMany(requests => requests);

    internal IReadOnlyDictionary<int, StaffOfferList> ActiveOffers => _activeOffers;

    public void AddSearchRequest(StaffSearchRequest request)
    {
        request._requestID = _IDIter;
        request._stage = TransferStage.Searching;
        _IDIter = _IDIter < HighestRequestID ? _IDIter + 1 : 0;
        RequestsFor(request._type).Add(request);
    }

    /// <summary>Ends a search. An offer that it has made is void.</summary>
    public void RemoveSearchRequest(StaffSearchRequest request)
    {
        request._stage = TransferStage.AwaitingDeletion;
        RequestsFor(request._type).Remove(request);
    }

    /// <summary>Ends all searches with the season.</summary>
    public void ClearSearchRequests()
    {
        foreach (var requests in _searchRequests)
        {
            requests.ForEach(request => request._stage = TransferStage.AwaitingDeletion);
            requests.Clear();
        }
    }

    public StaffSearchRequest? DoesRequestExistForClub(Club club, StaffType role) => RequestsFor(role).FindLast(request => request._requesteeID == club.ClubID);

    /// <summary>Everybody who works or could work and passes the filter.</summary>
    public List<Staff> GetAvailableStaff(StaffFilter? filter) =>
        [.. DataManager.Instance.Staff.Where(staff => staff.ClubID > 0 && (filter is null || filter.Passes(staff)))];

    /// <summary>The day's chores, after the date has moved on.</summary>
    public void DailyUpdate()
    {
        using var lap = Clock.Time(MarketWork.Chores);
        UpdatePlayerBids();
        UpdateGlobalStaffTransferHistory();
    }

    /// <summary>The moves of the last three days, the oldest first.</summary>
    public IReadOnlyList<StaffTransferHistory> GetGlobalStaffTransferHistory() => _history;

    public void AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term)
    {
        if (transferTo is not null)
            Hired?.Invoke(transferStaff);
        if (TransferMarket.IsInTheNews(transferTo) || TransferMarket.IsInTheNews(transferFrom))
            _history.Add(new StaffTransferHistory(StaffCopy.Of(transferStaff), transferDate, ClubCopy.Of(transferFrom), ClubCopy.Of(transferTo), term));
        if (transferTo is { IsUsersClub: true } || transferFrom is { IsUsersClub: true })
            TransferMarket.Instance.DealsChanged.Raise();
    }

    public void UpdateGlobalStaffTransferHistory() => _history.RemoveAll(move => (Today - move.timeStamp).Days > DaysInTheNews);

    /// <summary>Who holds the post, unless that is a caretaker.</summary>
    internal static Staff? GetRealHolder(Club? club, StaffType role) => club?.GetStaffMember(role) is { IsCaretaker: false } holder ? holder : null;

    private List<StaffSearchRequest> RequestsFor(StaffType role) => _searchRequests[(int)role];
}
