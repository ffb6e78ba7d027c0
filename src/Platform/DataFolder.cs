namespace Pitchwright.Platform;

/// <summary>
/// The folder that holds careers and preferences: the launch option <c>--data DIR</c>, else the environment variable
/// <c>PITCHWRIGHT_DATA</c>, else the system's own place for a program's data.
/// </summary>
public static class DataFolder
{
    public const string Option = "--data";
    public const string Variable = "PITCHWRIGHT_DATA";

    /// <summary>Finds the folder, makes it, and makes sure that it can be written.</summary>
    public static string Open(string[] arguments)
    {
        var path = Choose(arguments);
        try
        {
            Directory.CreateDirectory(path);
            var probe = Path.Combine(path, $".writable-{Environment.ProcessId}");
            File.WriteAllText(probe, "");
            File.Delete(probe);
            return path;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            throw new PlayerException($"Careers cannot be kept in the folder {path}: it cannot be written. Choose another one with {Option} DIR.", error);
        }
    }

    /// <summary>Keeps other copies of the game away from the folder, until the answer is disposed of or the program ends, however it ends.</summary>
    public static IDisposable Claim(string path)
    {
        try
        {
            return new FileStream(Path.Combine(path, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new PlayerException($"The game is already open with the careers in {path}. Play on in its window, or close it first.", error);
        }
    }

    public static string Choose(string[] arguments)
    {
        var at = Array.IndexOf(arguments, Option);
        if (at >= 0)
        {
            return at + 1 < arguments.Length
                ? Path.GetFullPath(arguments[at + 1])
                : throw new PlayerException($"After {Option} comes the folder to keep careers in.");
        }
        if (Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen)
            return Path.GetFullPath(chosen);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(home.Length > 0 ? home : Path.GetTempPath(), "Pitchwright");
    }
}
