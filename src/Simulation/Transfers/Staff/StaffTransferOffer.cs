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

    public int _linkedRequestID { get; set; }

    [JsonIgnore]
    public StaffSearchRequest? _linkedRequest { get; set; }

    public int _clubID { get; set; }

    [JsonIgnore]
    public Club _club { get; set; } = null!;

    public int _wageAmount { get; set; }

    /// <summary>The compensation for his present club, withheld from the budget while the offer waits.</summary>
    public int _feeAmount { get; set; }
}
