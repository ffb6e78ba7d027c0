using System.Diagnostics;

namespace Pitchwright.Game.Tests;

/// <summary>
/// One run of the real game, from its start to its end, on a stage without a window whose clock doesn't wait.
/// Nothing in it depends on the machine: one seed gives the same run twice.
/// </summary>
internal sealed class RobotGame
{
    public const float FrameSeconds = 0.1f;

    public RobotGame(string folder, bool portrait, ulong seed, Tongue? tongue = null, TimeSpan started = default)
    {
        var device = new Device();
        var preferences = new Preferences(Path.Combine(folder, "preferences.json"));
        if (!preferences.HasKey("Orientation"))
            preferences.SetInt("Orientation", portrait ? 1 : 0);
        Localization.Instance = new Localization();
        tongue?.Speak(preferences);
        GameSession.Close();
        Rng.SeedAll(~seed);
        Stage = new Stage(1280, 720, preferences) { Device = device, Services = DesktopServices.Open(folder, device, new StageTime(this, started)) };
        Stage.Scheduler.IsRepeatable = true;
        Careers = GameStart.Open(Stage, folder);
        Careers.NewSession = _ => new GameSession(preferences, new Rng(seed)) { Outside = Stage.Services };
        Stage.Scenes.Load("Startup");
    }

    public Stage Stage { get; }

    public Careers Careers { get; }

    public TimeSpan SlowestFrame { get; private set; }

    /// <summary>How long the robot has played, the runs before this one included.</summary>
    public TimeSpan Played => Stage.Services.Clock.GetUtcNow() - StageTime.Beginning;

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

    /// <summary>The device's date, which moves with the stage's frames.</summary>
    private sealed class StageTime(RobotGame game, TimeSpan started) : TimeProvider
    {
        public static readonly DateTimeOffset Beginning = new(2026, 3, 2, 20, 0, 0, TimeSpan.Zero);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => Beginning + started + TimeSpan.FromSeconds(game.Stage.Clock.RealTime);
    }
}
