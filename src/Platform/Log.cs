namespace Pitchwright.Platform;

/// <summary>What the game says about itself while it runs: to the error output, or to whoever listens.</summary>
public static class Log
{
    /// <summary>Hears every line, also those that go nowhere else.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>An error with its place; one that speaks to the user needs no more than its sentence.</summary>
    public static void Error(Exception exception) =>
        Write(LogLevel.Error, exception is UserException ? exception.Message : exception.ToString());

    private static void Write(LogLevel level, string message)
    {
        Written?.Invoke(level, message);
        if (level != LogLevel.Info)
            Console.Error.WriteLine(message);
    }
}

public enum LogLevel { Info, Warning, Error }
