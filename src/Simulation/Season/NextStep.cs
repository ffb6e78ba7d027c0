namespace Pitchwright.Simulation;

/// <summary>What stands between the user and the next day.</summary>
public enum NextStep
{
    Advance,
    PlayMatch,
    ReadMail,

    /// <summary>His club has dropped out of the leagues.</summary>
    LeaveClub,
}
