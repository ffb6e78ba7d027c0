using System.Runtime.InteropServices;

namespace Pitchwright.Game;

/// <summary>The way into the game.</summary>
public static class Program
{
    private const string PreferencesFile = "preferences.json";

    /// <summary>For how long a closed window waits for the end of the day that a save waits for.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    public static int Main(string[] arguments)
    {
        try
        {
            return Play(arguments);
        }
        catch (PlayerException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
        catch (Exception error) when (error.GetBaseException() is DllNotFoundException missing)
        {
            Console.Error.WriteLine($"The system lacks a part that the game needs: {NameOf(missing)}. Please install it, or the whole game again.");
            return 1;
        }
    }

    /// <summary>The library itself, where the system names it; else the one that could not do without it.</summary>
    private static string NameOf(DllNotFoundException missing) =>
        missing.Message.Split('\n').Select(line => line.Split(':')[0]).FirstOrDefault(name => name.StartsWith("lib", StringComparison.Ordinal))
        ?? missing.Message.Split('\'').ElementAtOrDefault(1)
        ?? missing.Message;

    private static int Play(string[] arguments)
    {
        string? refusal = null;
        var folder = "";
        var preferences = new Preferences();
        IDisposable? claim = null;
        try
        {
            folder = DataFolder.Open(arguments);
            claim = DataFolder.Claim(folder);
            preferences = new Preferences(Path.Combine(folder, PreferencesFile));
        }
        catch (PlayerException error)
        {
            refusal = error.Message;
            Console.Error.WriteLine(refusal);
        }

        using var folderClaim = claim;
        using var window = new GameWindow("Pitchwright", icon: Logo.Icon(64));
        var stage = new Stage(window.Pixels.Width, window.Pixels.Height, preferences) { Device = window, ThrowsErrors = false };
        FailureNotice.Watch(stage);
        HintBox.Watch(stage);
        Task.Run(AvatarManager.UnpackFaces);
        Careers.Rehearse();
        var careers = refusal is null ? GameStart.Open(stage, folder) : null;
        if (refusal is null)
            stage.Scenes.Load("Startup");
        else
            stage.Scenes.Show(new RefusalScene(refusal));
        using var logout = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        do
            window.Run(stage);
        while (careers is not null && !MayEnd(window, stage, careers));
        preferences.Save();
        return refusal is null ? 0 : 1;

        void Close(PosixSignalContext signal)
        {
            signal.Cancel = true;
            window.Quit();
        }
    }

    /// <summary>The game ends after the save that is under way. If that fails the window stays, so that the player can read why.</summary>
    private static bool MayEnd(GameWindow window, Stage stage, Careers careers)
    {
        var end = DateTime.UtcNow + s_patience;
        while (careers.IsSaving && DateTime.UtcNow < end)
        {
            window.Frame(stage, 1 / 60f);
            Thread.Sleep(5);
        }
        if (careers.HasJustFailed)
            window.Stay();
        return window.IsQuitting;
    }
}
