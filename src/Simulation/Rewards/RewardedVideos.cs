namespace Pitchwright.Simulation;

/// <summary>Videos that pay coins when they are watched to the end. All buttons share this one listener, so a video pays once.</summary>
public sealed class RewardedVideos
{
    public const string Placement = "rewardedVideo";

    private int _buttons;

    public static RewardedVideos Instance => GameSession.Current.RewardedVideos;

    public static bool AreAvailable => Outside.Adverts.IsAvailable || Outside.ReserveAdverts.IsAvailable;

    /// <summary>The second network is heard for as long as a button is shown; each takes its leave by the answer.</summary>
    public Action Attend()
    {
        var network = Outside.ReserveAdverts;
        if (_buttons++ == 0)
            network.Subscribe(Hear);
        return () =>
        {
            if (--_buttons == 0)
                network.Unsubscribe(Hear);
        };
    }

    public void Show(bool landscape)
    {
        Log.Info("Show ad");
        var first = Outside.Adverts;
        if (first.IsAllowedByStore && first.IsReady(Placement) && landscape)
            first.Show(Placement, HandleShowResult);
        else
            Outside.ReserveAdverts.ShowRewardedVideo(IReserveAdverts.DefaultLocation);
    }

    private static void HandleShowResult(AdvertResult result)
    {
        switch (result)
        {
            case AdvertResult.Finished:
                Log.Info("The ad was successfully shown.");
                GiveReward(SocialManager.adCoinReward);
                if (MyClub is not null || !User.ChoosingFirstJob)
                    DataManager.Instance.SaveGame();
                break;
            case AdvertResult.Skipped:
                Log.Info("The ad was skipped before reaching the end.");
                break;
            default:
                Log.Error("The ad failed to be shown.");
                break;
        }
    }

    private static void GiveReward(int coins) => User.AddCoins(Math.Max(0, coins), storeBackup: true);

    /// <summary>Whatever the network asks leave to show, it may.</summary>
    private bool Hear(AdvertEvent told)
    {
        if (told.Kind == AdvertEvent.Kinds.RewardedVideoCompleted)
        {
            GiveReward(told.Coins);
            Log.Info($"{told.Kind} at {told.Location} {told.Coins}");
        }
        else if (told.Kind != AdvertEvent.Kinds.ClickPausedForConfirmation)
        {
            Log.Info($"{told.Kind} at {told.Location} {told.Detail}".TrimEnd());
        }
        return true;
    }
}
