/*
 * Checks how a log file behaves on a real disk: it rolls over between runs, keeps below a size
 * limit, and never troubles its caller when it can't write. The tests write through the static Log
 * while a LogFile is open, and read the files back once it is disposed. Each test has its own
 * temporary folder, since xUnit builds a new instance for every test, and Dispose deletes it.
 */
namespace Pitchwright.Simulation.Tests;

public sealed class LogFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-log-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void It_keeps_the_warnings_of_this_run_and_of_the_one_before()
    {
        // Three runs are the least that show a run falling out, because the two files hold only
        // the latest two.
        foreach (var run in new[] { "first", "second", "third" })
        {
            using var log = new LogFile(_folder, "Version 1");
            Log.Info("Small talk of the log's test");
            Log.Warning($"The log's test, {run} run");
        }

        Assert.Contains("third run", Read(LogFile.Name));
        Assert.Contains("second run", Read(LogFile.NameBefore));
        Assert.DoesNotContain("first run", Read(LogFile.Name) + Read(LogFile.NameBefore));
        Assert.DoesNotContain("Small talk", Read(LogFile.Name));
    }

    [Fact]
    public void A_full_log_keeps_its_heading_and_its_newest_lines()
    {
        using (new LogFile(_folder, "Version 1"))
        {
            // Each line takes at least 12 bytes with its line break, so this many exceed MostBytes
            // by about a fifth.
            File.AppendAllLines(Path.Combine(_folder, LogFile.Name), Enumerable.Repeat("An old line", LogFile.MostBytes / 10));
            Log.Warning("The log's test, newest line");
        }

        Assert.InRange(Read(LogFile.Name).Length, 1000, LogFile.MostBytes);
        Assert.StartsWith("Version 1\nAn old line", Read(LogFile.Name));
        Assert.Contains("newest line", Read(LogFile.Name));
    }

    [Fact]
    public void A_log_that_cannot_be_written_stops_nothing()
    {
        // A folder under the log's own name makes it impossible to open a file there.
        Directory.CreateDirectory(Path.Combine(_folder, LogFile.Name));

        Assert.Null(Record.Exception(() =>
        {
            using var log = new LogFile(_folder, "Version 1");
            Log.Warning("The log's test, to nowhere");
        }));
    }

    private string Read(string name) => File.ReadAllText(Path.Combine(_folder, name));
}
