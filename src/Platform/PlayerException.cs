namespace Pitchwright.Platform;

/// <summary>Something went wrong in a way that the player can understand: the message is a sentence for him.</summary>
public class PlayerException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>What an error, or one that led to it, has to say to the player; nothing when it speaks to programmers only.</summary>
    public static string? SentenceOf(Exception? error) => error switch
    {
        null => null,
        PlayerException => error.Message,
        IOException or UnauthorizedAccessException => $"A file could not be read or written. {error.Message}",
        _ => SentenceOf(error.InnerException),
    };
}
