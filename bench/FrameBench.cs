using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long the first table of a run takes to open, and a frame in which only one label moves over the gallery.</summary>
internal static class FrameBench
{
    private const int Frames = 600;

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Frame", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        SampleWorld.Open(players: 400);
        GameBench.WarmUpIn(window, stage);

        var start = Stopwatch.GetTimestamp();
        stage.Scenes.Open(
            new Scene { Children = [new Backdrop(), new Table<Player>(SquadColumns.Overview) { Items = [.. DataManager.Instance.Players.Reverse()] }] });
        Frame();
        Console.WriteLine($"first_table_ms {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0}");

        var label = new Label { Text = "Ilkerby sign Tomas Reinholt from Port Calder", Place = Place.BottomLeft };
        stage.Scenes.Open(new Gallery());
        stage.Overlay.Add(label);
        var times = Enumerable.Range(0, Frames).Select(frame =>
        {
            label.AnchoredPosition = new(frame, 8);
            return Frame();
        }).Order().ToList();
        Console.WriteLine($"moving_label_ms {times[Frames / 2]:0.00}");
        return 0;

        double Frame()
        {
            var begun = Stopwatch.GetTimestamp();
            window.Frame(stage, 1 / 60f);
            window.Finish();
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }
    }
}
