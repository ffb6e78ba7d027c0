using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>A frame of the hub under a running news bar, with few items and with many, and how long a front page takes to come up.</summary>
internal static class PressBench
{
    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Press", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        GameBench.WarmUpIn(window, stage);
        var folder = Directory.CreateTempSubdirectory("pitchwright-press-");
        var load = GameStart.Open(stage, folder.FullName).NewGame();
        for (; !load.IsDone; Thread.Sleep(1))
            window.Frame(stage, 1 / 60f);
        QuickCareer.BeginIn(clubID: 43);
        TickerTapeList.Instance.ClearAllMessages();
        Newspaper.SetPendingNewspaper(default);
        stage.Scenes.Load((int)SceneID.Hub);

        double[] frames = [WithMoves(3), WithMoves(600)];
        var pages = Enum.GetValues<PageLayout>().Select(Page).ToList();
        folder.Delete(recursive: true);
        Console.WriteLine($"bar_ms {frames[0]:0.00} with 3 items, {frames[1]:0.00} with 600");
        Console.WriteLine("page_ms " + string.Join(", ", pages.Select(page => $"{page:0}")));
        return frames.Max() < 3 && pages.Max() < 50 ? 0 : 1;

        double WithMoves(int count)
        {
            foreach (var player in DataManager.Instance.Players.Where(player => player._currentClub is not null).Take(count))
                TransferMarket.Instance.AddToGlobalTransferHistory(player, Today, MyClub, player._currentClub, 250_000);
            MedianFrame();
            stage.Root.Find<NewsBar>()!.Startup();
            return MedianFrame();
        }

        double Page(PageLayout layout)
        {
            var paper = PanelManager.Instance.Get<Newspaper_Panel>()!;
            var time = Frame(() => paper.Print(new(Newspaper.NewsPaperHeadline.YouAppointed, 2), layout));
            MedianFrame();
            paper.OnDismiss();
            MedianFrame();
            return time;
        }

        double MedianFrame() => Enumerable.Range(0, 120).Select(_ => Frame()).Order().ElementAt(60);

        double Frame(Action? before = null)
        {
            var start = Stopwatch.GetTimestamp();
            before?.Invoke();
            window.Frame(stage, 1 / 60f);
            window.Finish();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
