using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>What the benches of screens share: they begin as the game does.</summary>
internal static class GameBench
{
    /// <summary>Shows the splash until the warm-up is over.</summary>
    public static void WarmUpIn(GameWindow window, Stage stage)
    {
        var watch = Stopwatch.StartNew();
        stage.Scenes.Open(new Scene { Children = [new Backdrop(), new Splash()] });
        for (var warmUp = WarmUp.Start(stage); !warmUp.IsDone; Thread.Sleep(16))
            window.Frame(stage, 1 / 60f);
        window.Finish();
        Console.WriteLine($"warm_up_seconds {watch.Elapsed.TotalSeconds:0.0}");
    }
}
