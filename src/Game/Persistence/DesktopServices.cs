namespace Pitchwright.Game;

/// <summary>The services outside the game, as a desktop gives them.</summary>
public static class DesktopServices
{
    /// <summary>Whatever they keep lies in the data folder, or in the one that the user's computers share.</summary>
    public static OutsideServices Open(string folder, Device device, TimeProvider clock)
    {
        var shared = new SharedFolder(folder);
        return new()
        {
            Clock = clock,
            Achievements = new AchievementBook(Path.Combine(folder, AchievementBook.FileName)),
            Sharing = new DesktopSharing(Path.Combine(folder, DesktopSharing.FolderName), device, clock),
            CloudFiles = shared,
            Reachability = shared,
            Accounts = new FolderAccounts(shared),
        };
    }

    /// <summary>What has to be begun once in a run. A service that fails at it stays away, and the game goes on.</summary>
    public static void Start(Stage stage)
    {
        try
        {
            var services = stage.Services;
            if (!AchievementManager.IsInitialised(services.Achievements))
                stage.Scheduler.Start(AchievementManager.CRAutoInit(services.Achievements, stage.Preferences));
            services.ReserveAdverts.Start(cachesAdverts: true);
            SocialManager.StartKit(services.SocialKit, stage.Clock);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    /// <summary>A last try at what the disk has refused.</summary>
    public static void Close(OutsideServices services) => (services.Achievements as AchievementBook)?.Save();
}
