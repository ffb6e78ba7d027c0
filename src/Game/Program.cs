namespace Pitchwright.Game;

/// <summary>The way into the game.</summary>
public static class Program
{
    public static int Main(string[] arguments)
    {
        try
        {
            Play(arguments);
            return 0;
        }
        catch (PlayerException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }

    private static void Play(string[] arguments)
    {
        var folder = DataFolder.Open(arguments);
        var preferences = new Preferences(Path.Combine(folder, "preferences.json"));
        using var window = new GameWindow("Pitchwright", icon: Logo.Icon(64));
        var stage = new Stage(window.Pixels.Width, window.Pixels.Height, preferences) { Device = window, ThrowsErrors = false };
        stage.Scenes.Register(0, "Startup", () => new StartupScene());
        stage.Scenes.Load("Startup");
        window.Run(stage);
        preferences.Save();
    }
}
