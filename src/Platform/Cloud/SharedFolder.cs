namespace Pitchwright.Platform;

/// <summary>
/// A folder that the user's computers share, as their cloud. It may be slow, gone or tampered with: all work is done on other threads
/// and given up after a while, and no path leaves it. The folder itself is never made here.
/// </summary>
public sealed class SharedFolder(string dataFolder) : ICloudFiles, IReachability
{
    public const string Option = "--cloud";

    private static readonly char[] s_neverInNames = [.. Path.GetInvalidFileNameChars(), '\\', ':'];

    public string? Place { get; private set; }

    /// <summary>How long one operation may take before the folder counts as silent.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>The folder that the launch option names for this run, if it is given.</summary>
    public static string? NamedIn(string[] arguments) => Array.IndexOf(arguments, Option) switch
    {
        < 0 => null,
        var at when at + 1 < arguments.Length && arguments[at + 1].Length > 0 => FullName(arguments[at + 1]),
        _ => throw new MishapException(Mishap.NoSharedFolderNamed, Option),
    };

    public bool MoveTo(string? place)
    {
        Place = place;
        return true;
    }

    public Task<string> Inspect(string place) => Work(Path.IsPathFullyQualified(place) ? place : null, FullName);

    public Task Probe() => Work(Place, root => Directory.EnumerateFileSystemEntries(root).Any());

    public Task Upload(string path, byte[] content) => Work(Place, root => Write(Below(root, path), content));

    public Task<byte[]?> Download(string path, long mostBytes) => Work(Place, root => Read(Below(root, path), mostBytes));

    public Task<string[]> List(string folder) => Work(Place, root => NamesIn(Below(root, folder)));

    public Task Delete(string path) => Work(Place, root => Remove(Below(root, path)));

    /// <summary>A file's content, unless it is larger than it may be; none if it isn't there.</summary>
    public static byte[]? Read(string file, long mostBytes)
    {
        try
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            var length = stream.Length;
            var content = length <= mostBytes ? new byte[length] : throw new CloudException(CloudProblem.TooLarge);
            stream.ReadExactly(content);
            return content;
        }
        catch (IOException error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
    }

    private async Task<T> Work<T>(string? root, Func<string, T> work)
    {
        try
        {
            // A thread of its own: a folder that never answers mustn't use up those that the saves need.
            var working = Task.Factory.StartNew(() => work(Usable(root)), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
            return await working.WaitAsync(Patience).ConfigureAwait(false);
        }
        catch (Exception error) when (error is TimeoutException or IOException or UnauthorizedAccessException or NotSupportedException)
        {
            throw new CloudException(ProblemOf(error), error);
        }
    }

    private static CloudProblem ProblemOf(Exception error) => error switch
    {
        TimeoutException => CloudProblem.Silent,
        DirectoryNotFoundException => CloudProblem.Gone,
        _ when DiskErrors.IsFull(error) => CloudProblem.Full,
        _ when DiskErrors.IsForbidden(error) => CloudProblem.ReadOnly,
        _ => CloudProblem.Failed,
    };

    private string Usable(string? root)
    {
        if (!Directory.Exists(root))
            throw new CloudException(CloudProblem.Gone);
        var way = Path.GetRelativePath(WithoutLinks(dataFolder), WithoutLinks(root));
        var isOutside = Path.IsPathRooted(way) || way.Split(Path.DirectorySeparatorChar)[0] == "..";
        return isOutside ? root : throw new CloudException(CloudProblem.IsDataFolder);
    }

    private static string FullName(string folder) => Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));

    private static string WithoutLinks(string path)
    {
        var folder = new DirectoryInfo(FullName(path));
        if (folder.LinkTarget is not null && folder.ResolveLinkTarget(returnFinalTarget: true) is { } target)
            folder = new DirectoryInfo(FullName(target.FullName));
        return folder.Parent is { } parent ? Path.Combine(WithoutLinks(parent.FullName), folder.Name) : folder.FullName;
    }

    /// <summary>Only plain names lead on, and no links.</summary>
    private static string Below(string root, string path)
    {
        var place = root;
        foreach (var name in path.Split('/'))
        {
            if (name.Trim('.', ' ').Length == 0 || name.IndexOfAny(s_neverInNames) >= 0)
                throw new CloudException(CloudProblem.LeadsOutside);
            place = Path.Combine(place, name);
            if (new FileInfo(place).LinkTarget is not null)
                throw new CloudException(CloudProblem.LeadsOutside);
        }
        return place;
    }

    /// <summary>The draft has a name that nobody can foresee: another computer may be writing the same file.</summary>
    private static bool Write(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var draft = $"{file}.{Guid.NewGuid():N}.new";
        try
        {
            using (var stream = new FileStream(draft, FileMode.CreateNew))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(draft, file, overwrite: true);
            return true;
        }
        finally
        {
            Remove(draft);
        }
    }

    private static string[] NamesIn(string folder) =>
        Directory.Exists(folder) ? [.. new DirectoryInfo(folder).GetFiles().Select(file => file.Name).Order(StringComparer.Ordinal)] : [];

    private static bool Remove(string place)
    {
        if (Directory.Exists(place))
            Directory.Delete(place, recursive: true);
        else if (File.Exists(place))
            File.Delete(place);
        return true;
    }
}
