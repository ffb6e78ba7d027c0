using System.Diagnostics;

namespace Pitchwright.Game.Tests;

/// <summary>One run of the real game, from its start to its end, on a stage without a window whose clock doesn't wait.</summary>
internal sealed class RobotGame
{
    public const float FrameSeconds = 0.1f;

    public RobotGame(string folder, bool portrait, ulong seed, Tongue? tongue = null)
    {
        var device = new Device();
        var preferences = new Preferences(Path.Combine(folder, "preferences.json"));
        if (!preferences.HasKey("Orientation"))
            preferences.SetInt("Orientation", portrait ? 1 : 0);
        Localization.Instance = new Localization();
        tongue?.Speak(preferences);
        GameSession.Close();
        Stage = new Stage(1280, 720, preferences) { Device = device, Services = DesktopServices.Open(folder, device, TimeProvider.System) };
        Careers = GameStart.Open(Stage, folder);
        Careers.NewSession = _ => new GameSession(preferences, new Rng(seed)) { Outside = Stage.Services };
        Stage.Scenes.Load("Startup");
    }

    public Stage Stage { get; }

    public Careers Careers { get; }

    public TimeSpan SlowestFrame { get; private set; }

    /// <summary>The disk and other threads take real time, which the stage's clock must not count.</summary>
    public bool IsWaitingForWork => Careers.IsSaving || Careers.IsLoading || Stage.Scenes.Active is not PanelScene;

    public void Run(int frames = 1)
    {
        for (var frame = 0; frame < frames && !Stage.Device.IsQuitting; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            Stage.Run(seconds: FrameSeconds);
            SlowestFrame = TimeSpan.FromTicks(Math.Max(SlowestFrame.Ticks, Stopwatch.GetElapsedTime(start).Ticks));
            if (Careers.Session?.GameController?.Failure is { } failure)
                throw new InvalidOperationException("A day broke off.", failure);
        }
    }
}
