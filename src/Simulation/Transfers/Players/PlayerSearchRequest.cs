using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>Why a club looks for a player.</summary>
public enum TransferPrio
{
    FirstString = 0,
    Reserve = 1,
    FirstStringUpgrade = 2,
    ReserveUpgrade = 3,
    U23Squad = 4,
}

/// <summary>One club's search for one player; also a search of the user's scout.</summary>
public sealed class PlayerSearchRequest
{
    public PlayerSearchRequest()
    {
    }

    public PlayerSearchRequest(Club requestee, PlayingPosition pos, PlayingPosition backup, TransferPrio prio, int minRating, int targetRating, int maxPrice)
    {
        _requestee = requestee;
        _requesteeID = requestee.ClubID;
        _position = pos;
        _backupPosition = backup;
        _requestPriority = prio;
        _minRating = minRating;
        _targetRating = targetRating;
        _maxPrice = maxPrice;
        _requestID = TransferMarket.Instance.GetNextRequestID();
        _active = true;
    }

    public PlayingPosition _position { get; set; }

    public PlayingPosition _backupPosition { get; set; }

    public TransferPrio _requestPriority { get; set; }

    public int _minRating { get; set; }

    /// <summary>Candidates must be below it.</summary>
    public int _targetRating { get; set; }

    public int _maxPrice { get; set; }

    public int _requestID { get; set; }

    public int _requesteeID { get; set; }

    [JsonIgnore]
    public Club? _requestee { get; set; }

    /// <summary>The days on which the search has looked so far.</summary>
    public int _searchDuration { get; set; }

    public bool _active { get; set; }

    public bool _considerLoans { get; set; }

    /// <summary>A scout's search keeps this in place of a second position.</summary>
    [JsonIgnore]
    public ScoutAges ScoutAges => (ScoutAges)_backupPosition;

    /// <summary>A scout's search keeps this in its priority.</summary>
    [JsonIgnore]
    public bool IsLoanSearch => _requestPriority != TransferPrio.FirstString;
}
