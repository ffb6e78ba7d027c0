namespace Pitchwright.Simulation;

/// <summary>What telling others about the game pays, and which offers count as taken. Days are those of the device's year.</summary>
public sealed partial class SocialManager
{
    public const int adCoinReward = 300;
    public const int TweetGameReward = 500;

    private const int DaysBetweenRewards = 30;
    private const int RewardSound = 1;

    /// <summary>A post has been rewarded.</summary>
    public Signal RewardsUpdated { get; } = new();

    public bool ReceivedFBShareReward => Preferences.Get(Stored.LinkShared) == DeviceTime.DayOfYear;

    public bool ReceivedTwitterShareReward => Preferences.Get(Stored.PostRewarded) == DeviceTime.DayOfYear;

    /// <summary>What a post would pay today.</summary>
    public int TweetRewardNow => !GameSession.Current.Saves.IsOnlyViewed
        && (!Preferences.Has(Stored.PostRewarded) || DaysSince(Preferences.Get(Stored.PostRewarded)) > DaysBetweenRewards) ? TweetGameReward : 0;

    private static Preferences Preferences => GameSession.Current.Preferences;

    public void GiveShareReward()
    {
        if (TweetRewardNow == 0)
            return;
        User.AddCoins(TweetGameReward, storeBackup: true);
        Screens.PlaySound(RewardSound);
        Preferences.Set(Stored.PostRewarded, DeviceTime.DayOfYear);
        RewardsUpdated.Raise();
    }

    private static int DaysSince(int dayOfYear) => DeviceTime.DayOfYear - dayOfYear is var days and >= 0 ? days : DeviceTime.DayOfYear + 365 - dayOfYear;
}
