namespace Pitchwright.Game;

/// <summary>Shows a video that pays the coins on its label. Whoever places it hides it while there are no adverts.</summary>
public sealed class AdButton : PushButton
{
    private const float SecondsLocked = 1;

    private Action? _leave;

    public AdButton()
    {
        (Text, Firm, Clicked) = (Utils.GetFormattedCoins(SocialManager.adCoinReward), true, ShowRewardedAd);
        Icon = RewardArt.Coin;
    }

    public void ShowRewardedAd()
    {
        UIManager.Instance.LockInput().Release(SecondsLocked);
        RewardedVideos.Instance.Show(landscape: !Stage!.IsPortrait);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _leave = RewardedVideos.Instance.Attend();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _leave?.Invoke();
        _leave = null;
    }
}
