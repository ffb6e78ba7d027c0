using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>One club's offer for one player. It names a wage; the fee is found when the offers are settled.</summary>
public sealed class PlayerTransferOffer
{
    public PlayerTransferOffer()
    {
    }

    /// <summary>The user's own offers have no request.</summary>
    public PlayerTransferOffer(Club club, int wage, PlayerSearchRequest? request = null)
    {
        _linkedRequestID = request?._requestID ?? -1;
        _linkedRequest = request;
        _maxPrice = request?._maxPrice;
        _clubID = club.ClubID;
        _club = club;
        _wageAmount = wage;
    }

    public int _linkedRequestID { get; set; }

    [JsonIgnore]
    public PlayerSearchRequest? _linkedRequest { get; set; }

    /// <summary>The limit of the search behind it, which may end while the offer waits: after a load such a search isn't there.</summary>
    public int? _maxPrice { get; set; }

    public int _clubID { get; set; }

    [JsonIgnore]
    public Club _club { get; set; } = null!;

    public int _wageAmount { get; set; }

    /// <summary>The years that the user has offered; 0 where the hiring club decides.</summary>
    public int _term { get; set; }

    /// <summary>The signing-on fee that the user has offered; 0 for the usual one.</summary>
    public int _signingOnFee { get; set; }

    /// <summary>Whether the agent has found the user's offer too low, and only passed it on because others are bidding.</summary>
    public bool _isTooLow { get; set; }

    /// <summary>Whether the user made it himself, for the club that he still works for.</summary>
    internal bool IsUsersOwn => _linkedRequestID < 0 && _club.IsUsersClub;
}
