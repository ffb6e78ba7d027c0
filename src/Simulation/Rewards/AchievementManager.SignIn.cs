using System.Collections;

namespace Pitchwright.Simulation;

/// <summary>Signing in, once in a run and before there is a career. Whoever declines three times in a row isn't asked again.</summary>
public sealed partial class AchievementManager
{
    private const int androidMaxLoginRequests = 3;
    private const float autoInitDelay = 0.5f;

    public static bool IsInitialised(IAchievementService service) => service.LocalUser is not null;

    public static IEnumerator CRAutoInit(IAchievementService service, Preferences preferences, float delay = autoInitDelay)
    {
        yield return Wait.Seconds(delay);
        ManagedInit(service, preferences);
    }

    public static void ManagedInit(IAchievementService service, Preferences preferences)
    {
        if (IsInitialised(service))
            return;

        var requests = preferences.Get(Stored.ANDROID_LOGIN_REQUEST_NUMBER_PPKEY);
        if (requests >= androidMaxLoginRequests)
        {
            Log.Info($"Game Service Init FAILED: max login requests exceeded. Requests attempted: {requests}");
            return;
        }
        KeepRequests(preferences, requests + 1);
        Initialise(service, preferences);
    }

    private static void Initialise(IAchievementService service, Preferences preferences) => Ask(() =>
    {
        service.Activate();
        if (IsInitialised(service))
            ProcessAuthentication(service, preferences, success: true);
        else
            service.SignIn(success => ProcessAuthentication(service, preferences, success));
    });

    private static void ProcessAuthentication(IAchievementService service, Preferences preferences, bool success)
    {
        if (!success)
        {
            Log.Info("Failed to authenticate user to GameServiceManager.");
            return;
        }
        Log.Info("User authenticated to GameServiceManager, checking achievements...");
        KeepRequests(preferences, 0);
        service.LoadAchievements(ProcessLoadedAchievements);
    }

    private static void ProcessLoadedAchievements(AchievementState?[]? states) =>
        Log.Info(states is null or [] ? "No achievements found." : $"Got {states.Length} achievements.");

    private static void KeepRequests(Preferences preferences, int requests)
    {
        preferences.Set(Stored.ANDROID_LOGIN_REQUEST_NUMBER_PPKEY, requests);
        preferences.Save();
    }
}
