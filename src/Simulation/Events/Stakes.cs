namespace Pitchwright.Simulation;

/// <summary>What it takes to say yes in a conversation.</summary>
public enum Stakes
{
    None,

    /// <summary>It signs, sells, sacks or resigns.</summary>
    Binding,
    Coins,
}
