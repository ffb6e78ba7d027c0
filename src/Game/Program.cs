namespace Pitchwright.Game;

/// <summary>The way into the game.</summary>
public static class Program
{
    private const string PreferencesFile = "preferences.json";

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
    }

    private static int Play(string[] arguments)
    {
        string? refusal = null;
        var preferences = new Preferences();
        try
        {
            preferences = new Preferences(Path.Combine(DataFolder.Open(arguments), PreferencesFile));
        }
        catch (PlayerException error)
        {
            refusal = error.Message;
            Console.Error.WriteLine(refusal);
        }

        using var window = new GameWindow("Pitchwright", icon: Logo.Icon(64));
        var stage = new Stage(window.Pixels.Width, window.Pixels.Height, preferences) { Device = window, ThrowsErrors = false };
        FailureNotice.Watch(stage);
        if (refusal is null)
            Open(stage);
        else
            stage.Scenes.Show(new RefusalScene(refusal));
        window.Run(stage);
        preferences.Save();
        return refusal is null ? 0 : 1;
    }

    private static void Open(Stage stage)
    {
        stage.Scenes.Register(0, "Startup", () => new StartupScene());
        stage.Scenes.Load("Startup");
    }
}
