using System.Diagnostics;
using Pitchwright.Game.Tests;

namespace Pitchwright.Bench;

/// <summary>Lets the robot play whole seasons from an empty data folder, and says what it saw.</summary>
internal static class PlayRun
{
    /// <summary>The smallest league has as many; a season spent out of work is none.</summary>
    private const int MatchesOfASeason = 30;

    private const int MostYearsToCatchUp = 2;

    public static IReadOnlyList<Type> AllScreens { get; } =
        [.. typeof(BasePanel).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BasePanel)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)];

    /// <summary>
    /// It plays on until it has had the matches of its seasons. <c>--days N</c> ends it sooner; <c>--steps</c> prints all that it does;
    /// <c>--language CODE</c> is what it reads; with <c>--lenient</c> it names the flaws of screens and plays on.
    /// </summary>
    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = options.GetText("out") ?? Directory.CreateTempSubdirectory("pitchwright-robot-").FullName;
        Directory.CreateDirectory(folder);
        var robot = new Robot(Path.GetFullPath(folder), (ulong)options.Get("seed", 1), options.Has("portrait"), LanguageOptions.Read(options, folder))
        {
            Stepped = options.Has("steps") ? step => Console.WriteLine("step " + step) : null,
            AsManager = options.Has("manager"),
            Flawed = options.Has("lenient") ? flaw => Console.WriteLine("flaw " + flaw) : null,
        };
        var start = DateManager.GetGameStartDate();
        var end = options.Has("days") ? start.AddDays(options.Get("days", 0)) : start.AddYears(options.Get("seasons", 2)).AddDays(2);
        var matches = options.Has("days") ? 0 : options.Get("seasons", 2) * MatchesOfASeason;

        var watch = Stopwatch.StartNew();
        robot.PlayUntil(() => Today >= (robot.Matches.Count < matches ? end.AddYears(MostYearsToCatchUp) : end));
        Console.WriteLine($"days {robot.Days}\nmatches {robot.Matches.Count}\nclicks {robot.Clicks}\nrestarts {robot.Restarts}");
        Console.WriteLine($"screens_seen {robot.Seen.Count}\nscreens {AllScreens.Count}\nslowest_frame_ms {robot.SlowestFrame.TotalMilliseconds:0}");
        Console.WriteLine($"megabytes {Environment.WorkingSet >> 20}\nseconds {watch.Elapsed.TotalSeconds:0}");
        foreach (var screen in AllScreens.Except(robot.Seen))
            Console.WriteLine("unseen " + screen.Name);
        if (robot.Matches.Count >= matches)
            return 0;
        Console.Error.WriteLine($"The robot had only {robot.Matches.Count} of {matches} matches.");
        return 1;
    }
}
