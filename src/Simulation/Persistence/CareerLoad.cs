namespace Pitchwright.Simulation;

/// <summary>A career on its way from the disk, and what became of it.</summary>
public sealed class CareerLoad
{
    public bool IsDone { get; internal set; }

    /// <summary>What is being loaded right now.</summary>
    public string Progress { get; internal set; } = "";

    /// <summary>How much is loaded, from 0 to 1.</summary>
    public float Share { get; internal set; }

    /// <summary>The career; none if nothing could be loaded.</summary>
    public GameSession? Session { get; internal set; }

    /// <summary>Whether the career has yet to be made.</summary>
    public bool IsNewGame { get; internal init; }

    /// <summary>Whether it comes from the shared folder, and so perhaps from another installation.</summary>
    public bool IsCopy { get; internal init; }

    /// <summary>What went wrong on the way and what was done about it, as sentences for the user.</summary>
    public string? Notice { get; internal set; }
}
