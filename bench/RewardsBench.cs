/*
 * Opens three things in a hidden window, seven times each, and prints how many milliseconds pass
 * until two frames have been drawn. Run first builds a career and its hub through OpenHub, then
 * hands pairs of open and leave actions to the local Measure. Only the achievements decide the
 * exit code: 0 up to 50 ms, otherwise 1.
 */
using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long the achievements, the extras and a reward take from the click to their first picture.</summary>
public static class RewardsBench
{
    private const int Times = 7;

    public static int Run(string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        using var window = new GameWindow("Rewards", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        GameBench.WarmUpIn(window, stage);
        OpenHub(stage, GameStart.Open(stage, folder));
        window.Frame(stage, 1 / 60f);
        window.Finish();

        var achievements = Measure("achievements", () => Screens.Show(ScreenID.Achievements), () => Screens.Show(ScreenID.Options));
        Measure("extras", () => Screens.Show(ScreenID.Extras), () => Screens.Show(ScreenID.Options));
        Measure("a reward", () => RewardsList.Instance.NewReward(Reward.RewardType.Daily, delay: -1), () => stage.Input.Tap(Key.Escape));
        Directory.Delete(folder, recursive: true);
        return achievements <= 50 ? 0 : 1;

        double Measure(string name, Action open, Action leave)
        {
            var times = new double[Times];
            for (var i = 0; i < Times; i++)
            {
                // The clock covers the opening, two frames and Finish. Leaving and running the
                // stage on come after it, so each round starts away from what it opens without
                // being charged for that.
                var start = Stopwatch.GetTimestamp();
                open();
                window.Frame(stage, 1 / 60f);
                window.Frame(stage, 1 / 60f);
                window.Finish();
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                stage.Run(30);
                leave();
                stage.Run(90);
                window.Frame(stage, 1 / 60f);
                window.Finish();
            }
            // The first opening is left out and printed by itself. Of the six others, sorted,
            // index 7 / 2 = 3 takes the fourth, the upper of the two middle ones.
            var again = times.Skip(1).Order().ElementAt(Times / 2);
            Console.WriteLine($"{name}: opens in {again:0.0} ms (the first time {times[0]:0.0}), on {(window.HasGraphics ? "GL" : "a bitmap")}");
            return again;
        }
    }

    internal static void OpenHub(Stage stage, Careers careers)
    {
        // The load is waited for by running the stage; the user, the controller and the club
        // follow only once the world is there.
        var load = careers.NewGame();
        while (!load.IsDone)
            stage.Run();
        User.BeginCareer("Ada", "Quill", Country.England, "English");
        GameController.Create(GameSession.Current);
        GameController.Instance!.BindClub(DataManager.Instance.GetClub(43));
        stage.Scenes.Load((int)SceneID.Hub);
        stage.Run(60);
    }
}
