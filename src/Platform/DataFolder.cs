namespace Pitchwright.Platform;

/// <summary>
/// The folder that holds careers and preferences: the launch option <c>--data DIR</c>, else the environment variable
/// <c>PITCHWRIGHT_DATA</c>, else the system's own place for a program's data. While it is open, no other game can open it.
/// </summary>
public sealed class DataFolder : IDisposable
{
    public const string Option = "--data";
    public const string Variable = "PITCHWRIGHT_DATA";

    private const string Mark = ".open";

    private readonly FileStream _mark;

    private DataFolder(string path, FileStream mark) => (FullPath, _mark) = (path, mark);

    public string FullPath { get; }

    /// <summary>Finds the folder, makes it, and makes sure that it can be written.</summary>
    public static DataFolder Open(string[] arguments)
    {
        if (arguments.Contains(Option) && NamedIn(arguments) is null)
            throw new MishapException(Mishap.NoDataFolderNamed, Option);

        var path = Find(arguments);
        var mark = Path.Combine(path, Mark);
        try
        {
            Directory.CreateDirectory(path);
            return new(path, new FileStream(mark, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose));
        }
        catch (IOException error) when (File.Exists(mark))
        {
            throw new MishapException(Mishap.FolderInUse, path, error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            throw new MishapException(Mishap.FolderNotWritable, path, error);
        }
    }

    public void Dispose() => _mark.Dispose();

    /// <summary>Where the folder is, whether or not it can be opened.</summary>
    public static string Find(string[] arguments)
    {
        if (NamedIn(arguments) is { } named)
            return Path.GetFullPath(named);
        if (Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen)
            return Path.GetFullPath(chosen);
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(home.Length > 0 ? home : Path.GetTempPath(), "Pitchwright");
    }

    private static string? NamedIn(string[] arguments) =>
        arguments.SkipWhile(argument => argument != Option).ElementAtOrDefault(1) is { Length: > 0 } path ? path : null;
}
