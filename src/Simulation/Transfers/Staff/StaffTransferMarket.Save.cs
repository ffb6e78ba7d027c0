namespace Pitchwright.Simulation;

/// <summary>The market in a save.</summary>
public sealed partial class StaffTransferMarket : ISavedRegistry
{
    public string FileName => "StaffTransfers.txt";

    public string Save() => DataManager.ToJSON(new StaffTransferSave
    {
        _searchRequests = _searchRequests,
        _activeOffers = _activeOffers,
        _openPlayerBids = _openPlayerBids,
        globalStaffTransferHistory = _history,
        IDIter = _IDIter,
    });

    public void Load(string text)
    {
        var saved = DataManager.FromJSON<StaffTransferSave>(text);
        foreach (var requests in _searchRequests)
            requests.Clear();
        foreach (var request in (saved._searchRequests ?? []).SelectMany(requests => requests ?? []))
            Bind(request);

        _activeOffers = saved._activeOffers ?? [];
        var requestsByID = SearchRequests.ToLookup(request => (request._requestID, request._requesteeID));
        foreach (var (id, list) in _activeOffers.ToArray())
            Bind(id, list, requestsByID);
        (_openPlayerBids, _history, _IDIter) = (saved._openPlayerBids ?? [], saved.globalStaffTransferHistory ?? [], saved.IDIter);
    }

    /// <summary>Of two searches of one club for one role the first goes on.</summary>
    private void Bind(StaffSearchRequest request)
    {
        request._requestee = DataManager.Instance.GetClub(request._requesteeID)
            ?? throw new DamagedSaveException($"{FileName} holds a search of club {request._requesteeID}, which doesn't exist");
        if (request._type is < StaffType.Manager or >= StaffType.Max)
            throw new DamagedSaveException($"{FileName} holds a search for role {request._type}, which doesn't exist");

        request._applicants.ForEach(applicant => applicant.Load());
        request._applicants.RemoveAll(applicant => applicant._staff is not { ClubID: > 0 });
        if (request._requestee._staffController.AddSearchRequest(request))
            RequestsFor(request._type).Add(request);
    }

    private void Bind(int staffID, StaffOfferList list, ILookup<(int ID, int Club), StaffSearchRequest> requests)
    {
        list.offeree = DataManager.Instance.GetStaff(staffID)
            ?? throw new DamagedSaveException($"{FileName} holds offers for staff member {staffID}, who doesn't exist");
        list.offers.RemoveAll(offer => DataManager.Instance.GetClub(offer._clubID) is null);
        foreach (var offer in list.offers)
        {
            offer._club = DataManager.Instance.GetClub(offer._clubID)!;
            offer._linkedRequest = requests[(offer._linkedRequestID, offer._clubID)].FirstOrDefault();
        }

        if (list.offers.Count == 0)
            _activeOffers.Remove(staffID);
    }

    private sealed class StaffTransferSave
    {
        public List<StaffSearchRequest>?[]? _searchRequests;
        public OrderedDictionary<int, StaffOfferList>? _activeOffers;
        public OrderedDictionary<int, StaffBidDetails>? _openPlayerBids;
        public List<StaffTransferHistory>? globalStaffTransferHistory;
        public int IDIter;
    }
}
