using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How long a table of 1,000 players takes to open, and each frame while it scrolls.</summary>
public static class ListBench
{
    private const int Players = 1_000;
    private const int Frames = 600;

    public static int Run(string[] arguments)
    {
        SampleWorld.Open(Players);
        AvatarManager.UnpackFaces();
        using var window = new GameWindow("List", hidden: true);
        var stage = new Stage { Device = window };
        var room = new Element { Padding = Space.Page, Background = Theme.Page };
        stage.Scenes.Open(new Scene { Children = [room] });
        window.Connect(stage);

        var opened = Enumerable.Range(0, 12).Select(time => Open(window, stage, room, time)).ToArray();
        var table = stage.Find<ManagedScrollList>()!;
        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            table.Offset += new Vector2(0, 13);
            times[i] = Frame(window, stage);
        }

        Array.Sort(times);
        var again = opened.Skip(2).Order().ElementAt(5);
        Console.WriteLine(
            $"list of {Players:#,0}: opens in {again:0.0} ms (the first time {opened[0]:0.0}, with new faces {opened[1]:0.0}), "
            + $"on {(window.HasGraphics ? "GL" : "a bitmap")}");
        Console.WriteLine(
            $"scrolling: {times.Average():0.00} ms a frame, median {times[Frames / 2]:0.00}, slowest of a hundred {times[Frames * 99 / 100]:0.00}");
        return again <= 16 && times.Average() <= 8 ? 0 : 1;
    }

    /// <summary>From the click that opens the list to its first picture; each time but the last few begins with other players.</summary>
    private static double Open(GameWindow window, Stage stage, Element room, int time)
    {
        room.Clear();
        Frame(window, stage);
        var start = Stopwatch.GetTimestamp();
        room.Add(new Card
        {
            Padding = 6,
            Children = [new Table<Player>(SquadColumns.Overview) { Grow = 1, Items = [.. DataManager.Instance.Players.Skip(time < 2 ? time * 500 : 0)] }],
        });
        Frame(window, stage);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Frame(GameWindow window, Stage stage)
    {
        var start = Stopwatch.GetTimestamp();
        window.Frame(stage, 1 / 60f);
        window.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
