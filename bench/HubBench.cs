using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long home takes to refresh, and each of the hub's screens from the click to its picture.</summary>
public static class HubBench
{
    private const int Times = 7;
    private const int Refreshes = 200;

    public static int Run(string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        using var window = new GameWindow("Hub", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        GameBench.WarmUpIn(window, stage);
        RewardsBench.OpenHub(stage, GameStart.Open(stage, folder));

        var home = PanelManager.Instance.Get<HomeScreen_Panel>()!;
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Refreshes; i++)
            home.RefreshPanel();
        Console.WriteLine($"home refreshed: {Stopwatch.GetElapsedTime(start).TotalMilliseconds / Refreshes:0.00} ms");

        ScreenID[] screens =
            [ScreenID.Home, ScreenID.Squad, ScreenID.Leagues, ScreenID.Fixtures, ScreenID.Leaders,
                ScreenID.Club, ScreenID.Trophies, ScreenID.Friendlies, ScreenID.Hints];
        foreach (var screen in screens)
            Measure($"{screen}", _ => Screens.Show(screen));
        Measure("the squad as cards", _ => PanelManager.Open<SquadDisplay_Panel>());
        Measure("another club's squad", i => PanelManager.Instance.ShowSquad(DataManager.Instance.GetClub(5 + i)!));
        Measure("a player's card", i => Screens.ShowPlayer(MyClub!._squadController.GetPlayers()[i]));
        Directory.Delete(folder, recursive: true);
        return 0;

        void Measure(string name, Action<int> open)
        {
            var times = new double[Times];
            for (var i = 0; i < Times; i++)
            {
                Screens.Show(ScreenID.Options);
                stage.Run(60);
                window.Frame(stage, 1 / 60f);
                window.Finish();
                var click = Stopwatch.GetTimestamp();
                open(i);
                window.Frame(stage, 1 / 60f);
                window.Finish();
                times[i] = Stopwatch.GetElapsedTime(click).TotalMilliseconds;
                stage.Run(60);
            }

            Console.WriteLine($"{name}: {times.Skip(1).Order().ElementAt(Times / 2):0.0} ms (the first time {times[0]:0.0})");
        }
    }
}
