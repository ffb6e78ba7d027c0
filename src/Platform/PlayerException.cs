namespace Pitchwright.Platform;

/// <summary>
/// Something went wrong in a way that the player can understand: the message is a sentence for him, or a <see cref="Mishap"/> that the game words.
/// </summary>
public class PlayerException(string message, Exception? cause = null) : Exception(message, cause);
