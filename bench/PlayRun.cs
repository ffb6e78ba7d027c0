using System.Diagnostics;
using Pitchwright.Game.Tests;

namespace Pitchwright.Bench;

/// <summary>Lets the robot play whole seasons from an empty data folder, and says what it saw.</summary>
internal static class PlayRun
{
    public static IReadOnlyList<Type> AllScreens { get; } =
        [.. typeof(BasePanel).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BasePanel)) && !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal)];

    /// <summary><c>--days N</c> ends it sooner, <c>--language CODE</c> is what it reads; with <c>--lenient</c> it names the flaws of screens and plays on.</summary>
    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = options.GetText("out") ?? Directory.CreateTempSubdirectory("pitchwright-robot-").FullName;
        Directory.CreateDirectory(folder);
        var robot = new Robot(Path.GetFullPath(folder), (ulong)options.Get("seed", 1), options.Has("portrait"), LanguageOptions.Read(options, folder))
        {
            AsManager = options.Has("manager"),
            Flawed = options.Has("lenient") ? flaw => Console.WriteLine("flaw " + flaw) : null,
        };
        var start = DateManager.GetGameStartDate();
        var end = options.Has("days") ? start.AddDays(options.Get("days", 0)) : start.AddYears(options.Get("seasons", 2)).AddDays(2);

        var watch = Stopwatch.StartNew();
        robot.PlayUntil(() => Today >= end);
        Console.WriteLine($"days {robot.Days}\nmatches {robot.Matches.Count}\nclicks {robot.Clicks}\nrestarts {robot.Restarts}");
        Console.WriteLine($"screens_seen {robot.Seen.Count}\nscreens {AllScreens.Count}\nslowest_frame_ms {robot.SlowestFrame.TotalMilliseconds:0}");
        Console.WriteLine($"megabytes {Environment.WorkingSet >> 20}\nseconds {watch.Elapsed.TotalSeconds:0}");
        foreach (var screen in AllScreens.Except(robot.Seen))
            Console.WriteLine("unseen " + screen.Name);
        return 0;
    }
}
