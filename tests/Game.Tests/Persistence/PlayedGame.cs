namespace Pitchwright.Game.Tests;

/// <summary>The whole game on a stage without a window, with a data folder of its own.</summary>
internal class PlayedGame : IDisposable
{
    public PlayedGame(string? folder = null, int width = 1280, int height = 720)
        : this(folder, width, height, _ => Stage.Current.Scenes.Load("Startup"))
    {
    }

    protected PlayedGame(string? folder, int width, int height, Action<Careers> begin)
    {
        Folder = folder ?? Directory.CreateTempSubdirectory("pitchwright-game-").FullName;
        var device = new Device();
        Stage = new Stage(width, height, new Preferences(Path.Combine(Folder, "preferences.json")))
        {
            Device = device,
            Services = DesktopServices.Open(Folder, device, TimeProvider.System),
        };
        // The language that one game chooses must not reach those that are played beside it.
        Localization.Instance = new Localization();
        GameSession.Close();
        Careers = GameStart.Open(Stage, Folder);
        if (height > width)
            Stage.Preferences.SetInt("Orientation", 1);
        begin(Careers);
    }

    public string Folder { get; }

    public Stage Stage { get; }

    public Careers Careers { get; }

    /// <summary>Whether the test makes its career by clicks. Otherwise one without a club begins as soon as the first step is shown.</summary>
    public bool MakesCareer { get; init; }

    /// <summary>Plays until a scene is shown and stands still.</summary>
    public T WaitFor<T>() where T : Scene
    {
        PlayUntil(() => Stage.Scenes.Active is T);
        Stage.Run(30);
        return (T)Stage.Scenes.Active!;
    }

    public void PlayUntil(Func<bool> done)
    {
        for (var end = DateTime.UtcNow.AddSeconds(180); !done(); Thread.Sleep(1))
        {
            Assert.True(DateTime.UtcNow < end, "It takes too long. What is shown: "
                + string.Join(" | ", Stage.Root.FindAll<Label>().Where(label => label.IsLive).Select(label => label.Text)));
            Assert.Null(Careers.Session?.GameController?.Failure);
            Stage.Run();
            SkipNewCareer();
        }
    }

    /// <summary>Presses the button with that text as soon as it answers, and lets a second pass.</summary>
    public void Press(string text)
    {
        PlayUntil(() => !UIManager.Instance.InputLocked());
        Stage.Run(10);
        var button = Stage.Root.FindAll<Button>().First(button => button.IsLive && button.FindAll<Label>().Any(label => label.Text == text));
        Stage.Input.Click(button);
        Stage.Run(60);
    }

    /// <summary>Opens the hub's menu and presses one of its entries.</summary>
    public void PressInMenu(string text)
    {
        Screens.Show(ScreenID.Options);
        Press(text);
    }

    public bool Shows(string text) => Stage.Root.FindAll<Label>().Any(label => label.IsLive && label.Text.Contains(text));

    /// <summary>Draws what is shown into the folder that the variable PICTURES names, if it names one.</summary>
    public void Picture(string name)
    {
        if (Environment.GetEnvironmentVariable("PICTURES") is { Length: > 0 } folder)
            Stage.SavePicture(Path.Combine(folder, name + (Stage.IsPortrait ? "-tall" : "") + ".png"));
    }

    public void Dispose()
    {
        Careers.FinishSaving();
        Directory.Delete(Folder, recursive: true);
    }

    private void SkipNewCareer()
    {
        if (MakesCareer || Stage.Scenes.Active is not NewCareerScene || GameController.Instance is not null)
            return;
        QuickCareer.BeginIn(clubID: null);
        LoadingScene.Load(SceneID.Hub);
    }
}
