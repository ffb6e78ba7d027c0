/*
 * Measures the stadium scene in a hidden window, over a career whose first club has each area at
 * its highest level. Run times the opening, a full turn of the camera and a series of level
 * previews, counts the frames that want drawing at rest, and compares memory before and after
 * twenty visits. Time is the one clock: a change, a frame and Finish. The exit code rests on the
 * times and the resting frames; the memory is only printed.
 */
using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>The stadium scene at 1280 x 720 with everything built: opening it, turning round it, previews, resting, and what visits leave behind.</summary>
public static class StadiumBench
{
    private const int Frames = 180;
    private const int Visits = 20;

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Stadium", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        stage.Resize(1280, 720);
        // The career has to exist before the scene is opened on it.
        BeginCareer();

        var opening = Time(() => Open(stage), window, stage);
        var grounds = PanelManager.Instance.Get<Stadium_Panel>()!.Grounds;
        // Settling lets what the opening set going run out before the turning is timed; the same
        // is done again before the rest is judged.
        Settle(window, stage);
        // 180 frames of 2 degrees each make one full circle, so that all sides of the stadium are
        // drawn.
        var turning = Times(Frames, _ => grounds.Camera.Turn(360f / Frames, 0), window, stage);
        Settle(window, stage);
        Save(stage, arguments);
        // Nothing changes during these 60 runs, so a single request to draw means that something
        // keeps the stage busy, and the bench fails.
        var restless = Enumerable.Range(0, 60).Count(_ =>
        {
            stage.Run();
            return stage.NeedsDrawing;
        });
        // The levels go 1 to 5 three times over, so each step shows another level than the one
        // before.
        var previews = Times(15, step => grounds.SetStadiumLevel(5, step % 5 + 1), window, stage);
        var on = grounds.View.CanTurn ? "GL" : "flat";

        // Three visits come first so that what is loaded once and kept belongs to the baseline and
        // not to the growth.
        var before = MemoryAfter(3, window, stage);
        var grown = MemoryAfter(Visits, window, stage) - before;
        Console.WriteLine(
            $"stadium ({on}, {window.Pixels.Width} x {window.Pixels.Height}, {grounds.Model.Meshes.Sum(mesh => mesh.Triangles)} triangles): "
            + $"opens in {opening:0} ms");
        Console.WriteLine($"  turning: median {turning[Frames / 2]:0.0} ms a frame, best {turning[0]:0.0}; {restless} frames drawn at rest");
        Console.WriteLine($"  a step of a preview: median {previews[previews.Length / 2]:0.0} ms, best {previews[0]:0.0}");
        Console.WriteLine($"  {Visits} visits: {grown.X:0.0} MB more of objects, {grown.Y:0} MB more of the process");
        // Times returns its figures sorted, which makes index 0 the best and half the length the
        // median: 90 of 180, 7 of 15.
        return turning[Frames / 2] < 20 && previews[previews.Length / 2] < 50 && opening < 1000 && restless == 0 ? 0 : 1;
    }

    private static void BeginCareer()
    {
        // The session becomes the current one before the world is loaded into it, and the fixed
        // seed gives each run the same random numbers.
        var session = GameSession.Current = new GameSession(rng: new Rng(1));
        FirstWorld.Load(session, FirstWorld.Folder);
        var club = session.DataManager.Clubs[0];
        session.DataManager.CurrentUser = new QXVUser { _club = club.ClubID, currentAgent = -1 };
        club.Initialise(false);
        GameController.Create(session);
        foreach (var area in Areas.All)
            club.SetLevel(area.Work(), Club.GetMaxLevel(area.Work()));
    }

    private static void Open(Stage stage) => stage.Scenes.Open(new StadiumScene());

    private static void Save(Stage stage, string[] arguments)
    {
        if (new Options(arguments).GetText("picture") is { } path)
            stage.SavePicture(path);
    }

    private static void Settle(GameWindow window, Stage stage)
    {
        // Twenty frames of 0.1 s pass two seconds of stage time, however fast they are drawn.
        for (var i = 0; i < 20; i++)
            window.Frame(stage, 0.1f);
    }

    private static double[] Times(int count, Action<int> change, GameWindow window, Stage stage) =>
        [.. Enumerable.Range(0, count).Select(i => Time(() => change(i), window, stage)).Order()];

    private static double Time(Action change, GameWindow window, Stage stage)
    {
        var start = Stopwatch.GetTimestamp();
        change();
        window.Frame(stage, 1 / 60f);
        // Finish lies inside the clock, so the time includes the drawing and not just the handing
        // over of it.
        window.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static Vector2 MemoryAfter(int visits, GameWindow window, Stage stage)
    {
        for (var i = 0; i < visits; i++)
        {
            Open(stage);
            Settle(window, stage);
            // An empty scene takes the stadium's place, so the last visit too is over when the
            // memory is read.
            Time(() => stage.Scenes.Open(new Scene()), window, stage);
        }
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        // The vector is only a pair: X holds the managed memory, Y the working set of the process,
        // both divided by 1,048,576 to give megabytes.
        return new Vector2(GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet) / (1 << 20);
    }
}
