namespace Pitchwright.Simulation;

/// <summary>Coins and honours that wait to be presented.</summary>
public interface IRewardsList
{
    void NewReward(Reward.RewardType type, int delay);

    void NewReward(Reward.RewardType type, int extraRewardInfo, string? extraRewardInfoString, int delay);

    bool IsPendingReward();

    void ShowNextReward();
}

public sealed partial class SilentServices : IRewardsList
{
    void IRewardsList.NewReward(Reward.RewardType type, int delay) => Heard("NewReward", type, delay);

    void IRewardsList.NewReward(Reward.RewardType type, int extraRewardInfo, string? extraRewardInfoString, int delay) => Heard("NewReward", type, extraRewardInfo, extraRewardInfoString, delay);

    bool IRewardsList.IsPendingReward() => Heard("IsPendingReward");

    void IRewardsList.ShowNextReward() => Heard("ShowNextReward");
}

public static class RewardsList
{
    public static IRewardsList Instance => GameSession.Current.RewardsList;
}
