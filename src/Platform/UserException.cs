namespace Pitchwright.Platform;

/// <summary>
/// Something went wrong in a way that the user can understand: the message is a sentence for him, or a <see cref="Mishap"/> that the game words.
/// </summary>
public class UserException(string message, Exception? cause = null) : Exception(message, cause);
