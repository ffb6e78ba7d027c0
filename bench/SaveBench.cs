/*
 * Makes a new world in a temporary folder, then goes through seven rounds of saving, each after
 * the first beginning with a load of the latest save. Those loads go through a newly opened
 * Careers on the same folder, so they depend on the save of the round before. Run gathers the
 * times, and Say prints each list and holds its median to a goal. The exit code is 0 only if all
 * three goals are met.
 */
using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>Saving and loading the whole first world: how long the user waits, and how long the game stands still.</summary>
internal static class SaveBench
{
    /// <summary>
    /// The goals are in milliseconds, and a median equal to its goal still passes.
    /// </summary>
    private const int LoadGoal = 1500;
    private const int SaveGoal = 300;
    private const int StandstillGoal = 50;

    public static int Run(string[] args)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        try
        {
            var (loads, saves, standstills) = (new List<double>(), new List<double>(), new List<double>());
            var rehearsal = Careers.Rehearse();
            var first = Open(folder);
            var begin = Time(() => Finish(first, first.Careers.NewGame()));
            first.Careers.Session!.DataManager.CurrentUser!.BeginCareer("Robin", "Ashdown", Country.England, "English");
            GameController.Create(first.Careers.Session);
            // The rehearsal may overlap the new game, but it has to end before the rounds, or its
            // work would fall into their times.
            rehearsal.Join();
            for (var run = 0; run < 7; run++)
            {
                // Round 0 saves the world just made, which gives six loads to seven saves. Open
                // stays outside the clock.
                var (scheduler, careers) = run == 0 ? first : Open(folder);
                if (run > 0)
                    loads.Add(Time(() => Finish((scheduler, careers), careers.LoadGame(careers.Latest!))));

                var clock = Stopwatch.StartNew();
                var request = careers.SaveGame();
                // Read as soon as SaveGame returns, this is how long the caller is held up. The
                // same clock runs on until the request is done.
                standstills.Add(clock.Elapsed.TotalMilliseconds);
                while (!request.IsDone)
                {
                    Thread.Sleep(1);
                    scheduler.Step(1 / 60f);
                }
                saves.Add(clock.Elapsed.TotalMilliseconds);
            }

            Console.WriteLine($"new game {begin:F0} ms");
            // The single & evaluates all three calls, so a missed goal does not keep the later
            // lines from being printed.
            return Say("load", loads, LoadGoal) & Say("save", saves, SaveGoal) & Say("standstill", standstills, StandstillGoal) ? 0 : 1;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    internal static (Scheduler Scheduler, Careers Careers) Open(string folder)
    {
        var scheduler = new Scheduler { Waits = false };
        return (scheduler, new Careers(new SaveStore(folder), new Preferences(Path.Combine(folder, "preferences.json")), scheduler));
    }

    internal static void Finish((Scheduler Scheduler, Careers Careers) career, CareerLoad load)
    {
        while (!load.IsDone)
            career.Scheduler.Step(1 / 60f);
        // A load can be done and still carry a notice; throwing keeps it from being counted as a
        // time.
        if (load.Notice is { } notice)
            throw new InvalidOperationException(notice);
    }

    internal static double Time(Action action)
    {
        var clock = Stopwatch.StartNew();
        action();
        return clock.Elapsed.TotalMilliseconds;
    }

    internal static bool Say(string what, List<double> times, int goal)
    {
        Console.WriteLine($"{what}: first {times[0]:F0} ms, then {string.Join(", ", times.Skip(1).Select(time => $"{time:F0}"))} (goal {goal})");
        // Six times give index 3, the fourth smallest; seven give the middle one.
        return times.Order().ElementAt(times.Count / 2) <= goal;
    }
}
