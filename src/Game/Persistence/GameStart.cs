/*
 * Prepares a stage for play in one call: it makes the careers, starts the desktop and cloud
 * services, connects quitting, chooses the language and registers the scenes. The scenes are
 * handed over as factories, and the caller starts the first by loading "Startup". The start scene,
 * both hub scenes and the closing handler receive the same careers object, so they work on one
 * shared state.
 */
namespace Pitchwright.Game;

/// <summary>Puts the whole game onto a stage: its careers and its scenes.</summary>
public static class GameStart
{
    /// <summary>Opens the careers of a data folder. The first scene follows with <c>stage.Scenes.Load("Startup")</c>.</summary>
    public static Careers Open(Stage stage, string folder, string? firstWorld = null, string? sharedFolder = null)
    {
        var careers = new Careers(new SaveStore(folder), stage.Preferences, stage.Scheduler, firstWorld)
        {
            NewSession = preferences => new GameSession(preferences) { Outside = stage.Services },
            Warn = (title, text) => WarningPopUpList.Instance.NewWarning(title, text, avatar: -1, isPlayer: false, offerTierUpgrade: false),
        };
        DesktopServices.Start(stage);
        // The load screen and the name editor read this instance when they are shown, so it has to
        // be set before their scenes are loaded.
        CloudServiceManager.Instance = new CloudServiceManager(stage.Services, stage.Preferences, sharedFolder);
        var closing = new Closing(stage, careers);
        (stage.Device.AskedToQuit, stage.Device.OrderedToQuit) = (closing.Ask, closing.Order);
        LanguageChoice.SetupLanguage(stage.Preferences, SystemLocale.Current, Languages.HasFont);
        Register(stage, SceneID.Startup, "Startup", () => new StartupScene(careers));
        Register(stage, SceneID.UserCreation, "User Creation", () => new NewCareerScene());
        Register(stage, SceneID.Hub, "Game Hub", () => new HubScene(careers));
        // Two scene numbers lead to the same HubScene class, each with its own name and its own
        // factory.
        Register(stage, SceneID.Unemployment, "Unemployment", () => new HubScene(careers));
        Register(stage, SceneID.MatchDay, "Match Day", () => new MatchDayScene());
        Register(stage, SceneID.PostMatch, "Post Match", () => new PostMatchScene());
        Register(stage, SceneID.Stadium, "Stadium", () => new StadiumScene());
        return careers;
    }

    private static void Register(Stage stage, SceneID number, string name, Func<Scene> make) => stage.Scenes.Register((int)number, name, make);
}
