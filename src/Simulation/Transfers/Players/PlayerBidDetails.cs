namespace Pitchwright.Simulation;

/// <summary>How far the user's bid for a player has come.</summary>
public enum PlayerBidState
{
    none = 0,
    feeAccepted = 1,
    wagesProposed = 2,
}

/// <summary>What the user has bid for one player in this window.</summary>
public sealed class PlayerBidDetails
{
    public PlayerBidState state { get; set; }

    public DateTime timeStamp { get; set; }

    public int fee { get; set; }

    public int numBids { get; set; }
}
