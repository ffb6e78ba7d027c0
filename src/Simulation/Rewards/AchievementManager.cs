namespace Pitchwright.Simulation;

/// <summary>Reports what the user achieves to the service that keeps it beyond his career, and his reputation to its leaderboard.</summary>
public sealed partial class AchievementManager(GameSession session)
{
    public const string ReputationLeaderboard = "Reputation";

    public static AchievementManager Instance => GameSession.Current.AchievementManager;

    private IAchievementService Service => session.Outside.Achievements;

    /// <summary>Nothing counts at a club that was simply chosen.</summary>
    public void UnlockAchievement(Achievement achievement)
    {
        if (session.DataManager.CurrentUser is not { playingAnyClubMode: true })
            SetAchievementProgress(achievement, 100);
    }

    /// <summary>Unlocks every step that a number has passed.</summary>
    public void UnlockPassed((int Above, Achievement Achievement)[] steps, int reached)
    {
        foreach (var (above, achievement) in steps)
        {
            if (reached > above)
                UnlockAchievement(achievement);
        }
    }

    public void SetAchievementProgress(Achievement achievement, double progress) => Ask(() =>
    {
        if (IsInitialised(Service))
            Service.ReportProgress(GetAchievementID(achievement), progress, LogReport);
    });

    public void PostToLeaderboard(int reputation) => Ask(() => Service.ReportScore(reputation, ReputationLeaderboard, HighScoreCheck));

    /// <summary>The best reputation of all careers, at the head of the achievements.</summary>
    public void ShowLeaderboard() => session.PanelManager.Show(ScreenID.Achievements);

    public void GetBestReputation(Action<long?> done) => Ask(() => Service.LoadBestScore(ReputationLeaderboard, done));

    /// <summary>Asks for the state of all achievements. An answer that comes when another profile is open is dropped.</summary>
    public void GetAchievementDetails(Action<AchievementState?[]?> done)
    {
        var user = session.DataManager.CurrentUser;
        Ask(() => Service.LoadAchievements(states =>
        {
            if (GameSession.IsOpen && GameSession.Current == session && session.DataManager.CurrentUser == user)
                done(states);
        }));
    }

    /// <summary>For a new profile: what was achieved in an earlier career pays nothing in this one.</summary>
    public void CheckForCompletedAchievementsOnFirstPlay() => GetAchievementDetails(ProcessLoadedAchievementOnFirstPlay);

    /// <summary>The achievements that an answer of the service calls completed.</summary>
    public IEnumerable<Achievement> CompletedOf(AchievementState?[]? states) => (states ?? [])
        .Where(state => state is { Completed: true })
        .Select(state => GetAchievementEnum(state!.Id))
        .Where(achievement => achievement != Achievement.NumAchievements);

    private void ProcessLoadedAchievementOnFirstPlay(AchievementState?[]? states)
    {
        if (states is null or [])
            Log.Info("No achievements found.");
        foreach (var achievement in CompletedOf(states))
            User.achievementAwardGiven[(int)achievement] = true;
    }

    private static void LogReport(bool accepted) => Log.Info(accepted ? "Achievement progress set" : "Failed to get achievement");

    private static void HighScoreCheck(bool accepted)
    {
        if (!accepted)
            Log.Info("The leaderboard did not take the score");
    }

    /// <summary>A service that fails must not stop a day or a load.</summary>
    private static void Ask(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Warning(error.Message);
        }
    }
}
