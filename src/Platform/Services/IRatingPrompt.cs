namespace Pitchwright.Platform;

/// <summary>Asks the user to rate the game. As it stands: not available.</summary>
public interface IRatingPrompt
{
    /// <summary>Whether the user was asked.</summary>
    bool Show() => false;
}
