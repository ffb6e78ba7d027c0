using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>What the program holds in the hub, at the height of a watched match, and back in the hub: a match must give back what it took.</summary>
internal static class MemoryBench
{
    private const int Matches = 4;
    private const int ClipsOfAMatch = 4;
    private const int MostMegabytesKept = 60;

    private static long Megabytes => Environment.WorkingSet >> 20;

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Memory", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var folder = Directory.CreateTempSubdirectory("pitchwright-memory-");
        var load = GameStart.Open(stage, folder.FullName).NewGame();
        var warmUp = WarmUp.Start(stage);
        Until(() => load.IsDone && warmUp.IsDone);
        QuickCareer.BeginIn(clubID: 43);

        var (before, after) = (InHub(), 0L);
        Console.WriteLine($"hub_mb {before}");
        foreach (var fixture in FixtureManager.Instance.GetAllFixtures().Where(match => match.Involves(MyClub)).Take(Matches).ToList())
        {
            var peak = Watch(fixture);
            after = InHub();
            Console.WriteLine($"match_mb {peak}\nhub_mb {after} (heap {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20})");
        }
        folder.Delete(recursive: true);
        return after - before <= MostMegabytesKept ? 0 : 1;

        long InHub()
        {
            stage.Scenes.Load((int)SceneID.Hub);
            var stay = Stopwatch.StartNew();
            Until(() => stay.Elapsed.TotalSeconds > 3);
            return Megabytes;
        }

        long Watch(Fixture fixture)
        {
            GameController.Instance!._todaysFixture = fixture;
            stage.Scenes.Open(new MatchDayScene());
            var panel = PanelManager.Instance.Get<ActiveMatch_Panel>()!;
            var viewer = panel.Find<HighlightViewer>()!;
            panel.BringIn();
            Until(() => panel.GetEngine().IsActive);
            var peak = Megabytes;
            for (var clip = 0; clip < ClipsOfAMatch; clip++)
            {
                viewer.ShowShotHighlight(() => { }, (ZRTData.ETeam)(clip % 2), MatchEvent.Goal, default, null);
                Until(() => (peak = Math.Max(peak, Megabytes)) > 0 && !viewer.IsPlaying, seconds: 0.2f);
            }
            return peak;
        }

        void Until(Func<bool> done, float seconds = 1 / 60f)
        {
            for (; !done(); Thread.Sleep(1))
                window.Frame(stage, seconds);
        }
    }
}
