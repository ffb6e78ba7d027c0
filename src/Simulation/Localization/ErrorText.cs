namespace Pitchwright.Simulation;

/// <summary>Errors in the user's words.</summary>
public static class ErrorText
{
    /// <summary>What an error, or one that led to it, has to say to the user; nothing when it speaks to programmers only.</summary>
    public static string? SentenceOf(Exception? error) => error switch
    {
        null => null,
        MishapException known => Utils.StringFormat(Localization.Text("Mishap" + known.Mishap), known.Detail),
        UserException => error.Message,
        IOException or UnauthorizedAccessException => Utils.StringFormat(ScriptLocalization.MishapFile, error.Message),
        _ => SentenceOf(error.InnerException),
    };
}
