namespace Pitchwright.Simulation.Tests;

/// <summary>A shared folder of a test's own, with a data folder beside it.</summary>
internal sealed class SharedPlace : IDisposable
{
    private readonly DirectoryInfo _top = Directory.CreateTempSubdirectory("pitchwright-shared-");

    public SharedPlace()
    {
        (Root, Data) = (_top.CreateSubdirectory("shared").FullName, _top.CreateSubdirectory("data").FullName);
        Files = new SharedFolder(Data);
        Files.MoveTo(Root);
    }

    public string Root { get; }

    public string Data { get; }

    public SharedFolder Files { get; }

    public OutsideServices Services => new() { CloudFiles = Files, Reachability = Files, Accounts = new FolderAccounts(Files) };

    public string this[string path] => Path.Combine(Root, path);

    /// <summary>Makes a link to the data folder; false where the system doesn't let its user, as Windows usually does not.</summary>
    public bool LinkToData(string name)
    {
        try
        {
            Directory.CreateSymbolicLink(this[name], Data);
            return true;
        }
        catch (IOException) when (OperatingSystem.IsWindows())
        {
            return false;
        }
    }

    /// <summary>Stands for the account of somebody who has signed in, without the time that a password takes.</summary>
    public void AddAccount(string userId) => Files.Upload($"accounts/{userId}.json", []).GetAwaiter().GetResult();

    /// <summary>Waits without leaving the thread, to which the session belongs.</summary>
    public static T Await<T>(Task<T> task) => task.GetAwaiter().GetResult();

    public static CloudProblem? ProblemOf(Task task) =>
        Record.Exception(task.GetAwaiter().GetResult) is { } error ? Assert.IsType<CloudException>(error).Problem : null;

    public void Dispose() => _top.Delete(recursive: true);
}
