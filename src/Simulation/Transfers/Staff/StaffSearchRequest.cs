using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>Where a club's search for a staff member stands.</summary>
public enum TransferStage
{
    Searching = 0,
    ApplicantsFound = 1,
    OfferMade = 2,
    ResponseMade = 3,

    /// <summary>The search is over, and its offer is void.</summary>
    AwaitingDeletion = 4,
}

/// <summary>One club's search for somebody to fill one role.</summary>
public sealed class StaffSearchRequest
{
    public StaffSearchRequest()
    {
    }

    /// <summary>An active search; the market gives it its id when it is filed.</summary>
    public StaffSearchRequest(Club requestee, StaffType role)
    {
        _active = true;
        _requesteeID = requestee.ClubID;
        _requestee = requestee;
        _type = role;
    }

    public int _requestID { get; set; }

    public bool _active { get; set; }

    public int _requesteeID { get; set; }

    [JsonIgnore]
    public Club _requestee { get; set; } = null!;

    public TransferStage _stage { get; set; }

    public StaffType _type { get; set; }

    public List<StaffKeyPair> _applicants { get; } = [];

    /// <summary>The ids of those whom this search won't consider again.</summary>
    public List<int> _rejectees { get; } = [];

    /// <summary>Passes since the search last began.</summary>
    public int _searchDuration { get; set; }

    /// <summary>Passes in all: the more, the less the club asks.</summary>
    public int _totalDays { get; set; }
}
