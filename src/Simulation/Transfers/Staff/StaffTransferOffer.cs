using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>One club's offer for one staff member.</summary>
public sealed class StaffTransferOffer
{
    public StaffTransferOffer()
    {
    }

    /// <summary>The user's own offers have no request.</summary>
    public StaffTransferOffer(Club club, int wage, int fee = 0, StaffSearchRequest? request = null)
    {
        _linkedRequestID = request?._requestID ?? -1;
        _linkedRequest = request;
        _clubID = club.ClubID;
        _club = club;
        _wageAmount = wage;
        _feeAmount = fee;
    }

    /// <summary>The man as he was when the offer was filed.</summary>
    public StaffCopy? _offeree { get; set; }

    public int _linkedRequestID { get; set; }

    [JsonIgnore]
    public StaffSearchRequest? _linkedRequest { get; set; }

    public int _clubID { get; set; }

    [JsonIgnore]
    public Club _club { get; set; } = null!;

    public int _wageAmount { get; set; }

    /// <summary>The compensation for his present club, withheld from the budget while the offer waits.</summary>
    public int _feeAmount { get; set; }

    /// <summary>The years that the user has offered; 0 where the hiring club decides.</summary>
    public int _term { get; set; }

    /// <summary>The signing-on fee that the user has offered; 0 for the usual one.</summary>
    public int _signingOnFee { get; set; }

    /// <summary>Whether the user made it himself, for the club that he still works for.</summary>
    internal bool IsUsersOwn => _linkedRequestID < 0 && _club.IsUsersClub;

    /// <summary>Whether the search behind it has ended; after a load such a search isn't there at all.</summary>
    internal bool IsVoid => _linkedRequestID >= 0 && _linkedRequest is null or { _stage: TransferStage.AwaitingDeletion };
}
