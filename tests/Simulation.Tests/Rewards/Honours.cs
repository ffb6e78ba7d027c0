namespace Pitchwright.Simulation.Tests;

/// <summary>What the running career has earned.</summary>
internal static class Honours
{
    /// <summary>The completed achievements, by their numbers.</summary>
    public static List<AchievementManager.Achievement> Unlocked
    {
        get
        {
            List<AchievementManager.Achievement> completed = [];
            AchievementManager.Instance.GetAchievementDetails(states => completed.AddRange(AchievementManager.Instance.CompletedOf(states).Order()));
            return completed;
        }
    }

    /// <summary>The kinds of the rewards that wait, the next one first.</summary>
    public static List<Reward.RewardType> Waiting => [.. RewardsList.Instance.Rewards.Select(reward => reward.rewardtype)];
}
