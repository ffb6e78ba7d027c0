namespace Pitchwright.Platform;

/// <summary>Something that the second network of adverts tells or asks, with the error or flag that it carries and the coins of a finished video.</summary>
public sealed record AdvertEvent(AdvertEvent.Kinds Kind, string Location = IReserveAdverts.DefaultLocation, string? Detail = null, int Coins = 0)
{
    public enum Kinds
    {
        RewardedVideoCompleted,
        Initialised,
        InterstitialFailedToLoad,
        InterstitialDismissed,
        InterstitialClosed,
        InterstitialClicked,
        InterstitialCached,
        MayShowInterstitial,
        ClickNotRecorded,
        RewardedVideoFailedToLoad,
        RewardedVideoDismissed,
        RewardedVideoClosed,
        RewardedVideoClicked,
        RewardedVideoCached,
        MayShowRewardedVideo,
        InPlayCached,
        InPlayFailedToLoad,
        ClickPausedForConfirmation,
        VideoAboutToShow,
    }
}
