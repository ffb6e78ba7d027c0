namespace Pitchwright.Platform;

/// <summary>Asks the player to rate the game. As it stands: not available.</summary>
public interface IRatingPrompt
{
    /// <summary>Whether the player was asked.</summary>
    bool Show() => false;
}
