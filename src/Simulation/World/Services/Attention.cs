namespace Pitchwright.Simulation;

/// <summary>Who has the user's attention. While anybody has it, the next in line waits; only a warning may come over him.</summary>
[Flags]
public enum Attention
{
    Nobody = 0,
    Calendar = 1,
    Awards = 2,
    Call = 4,
    Newspaper = 8,
    Reward = 16,
    Conversation = 32,

    /// <summary>The user is not in the hub: at a match, in the stadium, between two scenes.</summary>
    Elsewhere = 64,
}
