using static Pitchwright.Simulation.AchievementManager;

namespace Pitchwright.Simulation;

/// <summary>Where the user stands with each achievement, and the claiming of their rewards: once for each profile.</summary>
public sealed class AchievementList
{
    private const float HalfPoint = 0.5f;

    private readonly HashSet<Achievement> _completed = [];

    /// <summary>In the order in which they are listed.</summary>
    public enum Standing { ToClaim, Open, Claimed }

    public int CompletedCount => All.Count(achievement => StandingOf(achievement) != Standing.Open);

    public int ToClaimCount => All.Count(achievement => StandingOf(achievement) == Standing.ToClaim);

    /// <summary>Those to claim first, then the open ones, then the rest.</summary>
    public IEnumerable<Achievement> Ordered => All.OrderBy(StandingOf);

    /// <summary>Asks the service what is completed. Until it answers, only what has been claimed is.</summary>
    public void Load(Action? answered = null) => Instance.GetAchievementDetails(states =>
    {
        _completed.UnionWith(Instance.CompletedOf(states));
        answered?.Invoke();
    });

    public Standing StandingOf(Achievement achievement)
    {
        if (IsGiven(achievement))
            return Standing.Claimed;
        if (!_completed.Contains(achievement))
            return Standing.Open;
        return Instance.GetAchievementRewardType(achievement) == AchievementRewardType.None ? Standing.Claimed : Standing.ToClaim;
    }

    /// <summary>Grants the reward and has it presented; false if there is none to claim.</summary>
    public bool Claim(Achievement achievement)
    {
        if (StandingOf(achievement) != Standing.ToClaim)
            return false;

        User.achievementAwardGiven[(int)achievement] = true;
        var amount = Instance.GetAchievementRewardAmount(achievement);
        if (Instance.GetAchievementRewardType(achievement) == AchievementRewardType.Coins)
            User.AddCoins((int)amount, storeBackup: true);
        else
            User.AdjustManagerialRating(amount == HalfPoint ? PointOfTwoHalves() : (int)amount);
        RewardsList.Instance.NewReward(Reward.RewardType.Achievement, (int)achievement, null, delay: -1);
        return true;
    }

    private static bool IsGiven(Achievement achievement) => User.achievementAwardGiven[(int)achievement];

    /// <summary>The rating is a whole number, so every second half pays for both.</summary>
    private static int PointOfTwoHalves() =>
        All.Count(achievement => IsGiven(achievement) && Instance.GetAchievementRewardAmount(achievement) == HalfPoint) % 2 == 0 ? 1 : 0;
}
