using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long the highlights' scene takes to prepare, and a frame of a clip in the rain at 1280 x 720, in the window and on a bitmap.</summary>
public static class HighlightsBench
{
    private const int Clips = 3;

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Highlights", hidden: !arguments.Contains("show"));
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var (viewer, prepared) = Prepare(stage);
        var inWindow = Play(viewer, () =>
        {
            window.Frame(stage, 1 / 60f);
            window.Finish();
        });

        var plain = new Stage();
        using var bitmap = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(1280, 720));
        var onBitmap = Play(Prepare(plain).Viewer, () =>
        {
            plain.Run();
            plain.Draw(bitmap.Canvas);
        });

        Console.WriteLine($"highlights: prepared in {prepared.TotalSeconds:0.00} s");
        Report(window.HasGraphics ? "GL" : "a window without GL", inWindow);
        Report("bitmap", onBitmap);
        return prepared.TotalSeconds <= 2 && inWindow.Average() <= (window.HasGraphics ? 10 : 16) && onBitmap.Average() <= 16 ? 0 : 1;
    }

    private static (HighlightViewer Viewer, TimeSpan Time) Prepare(Stage stage)
    {
        var viewer = new HighlightViewer { ClipDice = new(1), Weather = ZRTData.EWeather.Rain };
        stage.Scenes.Open(new Scene { Children = [viewer] });
        var start = Stopwatch.GetTimestamp();
        viewer.Prepare(new(2, Colour.Rgb(0xC8283C), Colour.White), new(1, Colour.Rgb(0x1F4FB0), Colour.Rgb(0xF2C14E)));
        SpinWait.SpinUntil(() => viewer.IsReady);
        return (viewer, Stopwatch.GetElapsedTime(start));
    }

    private static List<double> Play(HighlightViewer viewer, Action frame)
    {
        var times = new List<double>();
        for (var clip = 0; clip < Clips; clip++)
        {
            viewer.ShowShotHighlight(() => { }, (ZRTData.ETeam)(clip % 2), MatchEvent.Goal, (MatchEngine.ShotType)clip, null);
            while (viewer.IsPlaying)
            {
                var start = Stopwatch.GetTimestamp();
                frame();
                times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        return times;
    }

    private static void Report(string on, List<double> times) =>
        Console.WriteLine($"highlights: {times.Average():0.00} ms a frame, median {times.Order().ElementAt(times.Count / 2):0.00}, first {times[0]:0} ({on})");
}
