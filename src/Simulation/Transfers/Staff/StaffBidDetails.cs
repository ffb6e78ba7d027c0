namespace Pitchwright.Simulation;

/// <summary>How far the user's approach for a staff member has come.</summary>
public enum StaffTransferState
{
    none = 0,
    feeAccepted = 1,
    wagesProposed = 2,
}

/// <summary>What the user has offered for one staff member.</summary>
public sealed class StaffBidDetails
{
    public StaffTransferState state { get; set; }

    public DateTime timeStamp { get; set; }

    public int fee { get; set; }

    public int numBids { get; set; }
}
