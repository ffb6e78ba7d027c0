using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>How fast a new career answers: its first screen, a tab of faces, a dragged colour, and the hub after the last click.</summary>
public static class NewGameBench
{
    public static int Run(string[] arguments)
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        var start = Stopwatch.GetTimestamp();
        using var window = new GameWindow("New career", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var careers = GameStart.Open(stage, folder);
        stage.Scenes.Load((int)SceneID.Startup);
        PlayUntil<NewCareerScene>();
        var fast = Report("the first screen", Stopwatch.GetElapsedTime(start).TotalMilliseconds, 3000);

        UserCreation.CreateUser("Ada", "Quill", Country.England, "English");
        Settle(PanelManager.Open<FirstFacePanel>);
        var tabs = stage.Find<FaceDesigner>()!.FindAll<ChoiceTile>().Take(FaceOptions.Tabs.Count).Reverse().ToList();
        fast &= Report("the slowest tab of faces", tabs.Max(tab => Frame(tab.Click)), 50);

        var founding = PanelManager.Instance.Get<ClubCreation_Panel>()!;
        Settle(founding.BringIn);
        foreach (var field in founding.FindAll<InputField>())
            field.Text = "Quill";
        Settle(founding.Apply);
        var slider = founding.Find<Slider>()!;
        fast &= Report("a frame of a dragged colour", Enumerable.Range(1, 41).Select(step => Frame(() => slider.Value = step / 50f)).Order().ElementAt(20), 16);

        Settle(founding.Apply);
        start = Stopwatch.GetTimestamp();
        stage.Find<OrientationSelectPanel>()!.LandScape();
        PlayUntil<HubScene>();
        fast &= Report("the hub of a founded club", Stopwatch.GetElapsedTime(start).TotalMilliseconds, 1000);
        careers.FinishSaving();
        Directory.Delete(folder, recursive: true);
        return fast ? 0 : 1;

        double Frame(Action? click = null)
        {
            var before = Stopwatch.GetTimestamp();
            click?.Invoke();
            window.Frame(stage, 1 / 60f);
            window.Finish();
            return Stopwatch.GetElapsedTime(before).TotalMilliseconds;
        }

        void Settle(Action click)
        {
            click();
            for (var frame = 0; frame < 30; frame++)
                Frame();
        }

        void PlayUntil<T>()
        {
            while (stage.Scenes.Active is not T)
                Frame();
            Frame();
        }
    }

    private static bool Report(string what, double milliseconds, int most)
    {
        Console.WriteLine($"{what}: {milliseconds:0.0} ms (at most {most})");
        return milliseconds <= most;
    }
}
