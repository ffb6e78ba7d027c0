using System.Diagnostics;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>The frames of the window while days pass under the calendar, the turn of the season, and the memory held afterwards.</summary>
internal static class DaysBench
{
    /// <summary>Longer than a real one, so that a year takes few frames; the work of a day is the same.</summary>
    private const float FrameSeconds = 0.05f;

    /// <summary><c>--days N</c>; the user's matches are played unseen.</summary>
    public static int Run(string[] args)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-days-").FullName;
        using var window = new GameWindow("Days", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var careers = GameStart.Open(stage, folder);
        careers.NewSession = preferences => new GameSession(preferences, new Rng(1));
        Careers.Rehearse();
        GameBench.WarmUpIn(window, stage);
        for (var load = careers.NewGame(); !load.IsDone;)
            stage.Run();
        QuickCareer.BeginIn(clubID: 43);
        stage.Scenes.Load((int)SceneID.Hub);

        var controller = GameController.Instance!;
        var frames = new List<(double Time, DateTime Day, bool IsPreparing)>();
        for (var end = Today.AddDays(new Options(args).Get("days", 395)); Today < end && controller.Failure is null;)
        {
            if (!controller._advancing)
                GoOn(stage, controller);
            var (day, start) = (Today, Stopwatch.GetTimestamp());
            window.Frame(stage, FrameSeconds);
            window.Finish();
            frames.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, day, controller.ProcessingStage < GameController.ProcessingStages));
        }
        careers.FinishSaving();
        Directory.Delete(folder, recursive: true);

        var slowest = frames.OrderByDescending(frame => frame.Time).ToList();
        var newSeason = frames.Where(frame => frame.IsPreparing).Sum(frame => Math.Max(frame.Time, FrameSeconds * 1000)) / 1000;
        Console.WriteLine($"frames {frames.Count}\nmedian_ms {slowest[frames.Count / 2].Time:0.0}\nover_100_ms {frames.Count(frame => frame.Time > 100)}");
        Console.WriteLine("slowest_ms " + string.Join(", ", slowest.Take(12).Select(frame => $"{frame.Time:0} on {frame.Day:yyyy-MM-dd}")));
        Console.WriteLine($"new_season_seconds {newSeason:0.0}\nmegabytes {Environment.WorkingSet >> 20}");
        return controller.Failure is null && slowest[frames.Count / 2].Time < 16 && slowest[0].Time <= 100 && newSeason <= 3 ? 0 : 1;
    }

    /// <summary>Drops whatever has stopped the days, and sets them going again.</summary>
    private static void GoOn(Stage stage, GameController controller)
    {
        if (controller is { _matchDay: true, _todaysFixture: { _played: false } match })
            new MatchEngine(GameSession.Current).QuickSimFixture(match, forceLoss: false);
        UnseenCareer.DropWhatWaits();
        SeasonAwards.Instance.awardsPending = false;
        while (RewardsList.Instance.GetNextEntry() is { } reward)
            RewardsList.Instance.Claim(reward);
        stage.Run(10, seconds: 0.1f);
        if (Screens.Attention != Attention.Nobody)
        {
            stage.Scenes.Load((int)SceneID.Hub);
            stage.Run(2);
        }
        UnseenCareer.DropWhatWaits();
        if (controller._advancing)
            return;
        GameSession.Current.Scheduler.Start(controller.AdvancementProcess());
        PanelManager.Open<CalendarDisplay>();
    }
}
