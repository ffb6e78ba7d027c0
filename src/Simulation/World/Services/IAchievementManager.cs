namespace Pitchwright.Simulation;

/// <summary>The achievements and the leaderboard of the career.</summary>
public interface IAchievementManager
{
    void UnlockAchievement(AchievementManager.Achievement achievement);

    /// <summary>Unlocks every step that a number has passed.</summary>
    void UnlockPassed((int Above, AchievementManager.Achievement Achievement)[] steps, int reached)
    {
        foreach (var (above, achievement) in steps)
        {
            if (reached > above)
                UnlockAchievement(achievement);
        }
    }

    void PostToLeaderboard(int reputation);

    void CheckForCompletedAchievementsOnFirstPlay();
}

public sealed partial class SilentServices : IAchievementManager
{
    void IAchievementManager.UnlockAchievement(AchievementManager.Achievement achievement) => Heard("UnlockAchievement", achievement);

    void IAchievementManager.PostToLeaderboard(int reputation) => Heard("PostToLeaderboard", reputation);

    void IAchievementManager.CheckForCompletedAchievementsOnFirstPlay() => Heard("CheckForCompletedAchievementsOnFirstPlay");
}

public static partial class AchievementManager
{
    public static IAchievementManager Instance => GameSession.Current.AchievementManager;
}
