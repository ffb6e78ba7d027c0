namespace Pitchwright.Simulation;

/// <summary>Coins and honours that wait to be presented. A reward stays here, and so in the save, until it is claimed.</summary>
public sealed class RewardsList : ISavedRegistry
{
    private const int AtOnce = -1;

    private readonly List<Reward> rewards = [];

    public static RewardsList Instance => GameSession.Current.RewardsList;

    public string FileName => "Rewards.txt";

    /// <summary>All that are not claimed yet, the next one first.</summary>
    public IReadOnlyList<Reward> Rewards => rewards;

    public void NewReward(Reward.RewardType type, int delay) => NewReward(type, 0, null, delay);

    /// <summary>A delay below 1 puts the reward before all others, any other behind them; with -1 it is shown at once if it can be.</summary>
    public void NewReward(Reward.RewardType type, int extraRewardInfo, string? extraRewardInfoString, int delay)
    {
        if (type == Reward.RewardType.Promotion && User.RelegatedLastSeason)
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.BounceBack);

        var reward = new Reward { rewardtype = type, extraRewardInfo = extraRewardInfo, extraRewardInfoString = extraRewardInfoString };
        rewards.Insert(delay < 1 ? 0 : rewards.Count, reward);
        if (delay == AtOnce)
            ShowNextReward();
    }

    /// <summary>Presents the next reward, unless somebody has the user's attention.</summary>
    public void ShowNextReward()
    {
        if (Screens.Attention == Attention.Nobody && GetNextEntry() is { } reward)
            Screens.ShowReward(reward);
    }

    /// <summary>Takes a reward off the queue and pays its coins, which are the answer. A second claim pays nothing.</summary>
    public int Claim(Reward reward)
    {
        if (!rewards.Remove(reward) || reward.IsHonour())
            return 0;
        var coins = Reward.GetRewardAmount(reward.rewardtype);
        User.AddCoins(coins, storeBackup: true);
        return coins;
    }

    public Reward? GetNextEntry() => rewards.FirstOrDefault();

    public bool IsPendingReward() => rewards.Count > 0;

    public string Save() => DataManager.ToJSON(new SavedRewards { rewards = [.. rewards] });

    /// <summary>Kinds that this game doesn't know are dropped.</summary>
    public void Load(string text)
    {
        var saved = DataManager.FromJSON<SavedRewards>(text).rewards ?? [];
        rewards.Clear();
        rewards.AddRange(saved.OfType<Reward>().Where(reward => reward.rewardtype != Reward.RewardType.None && Enum.IsDefined(reward.rewardtype)));
    }

    private sealed class SavedRewards
    {
        public List<Reward?>? rewards;
    }
}
