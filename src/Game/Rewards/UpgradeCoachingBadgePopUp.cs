namespace Pitchwright.Game;

/// <summary>All coaching badges. Each that is above the user's own says what it does for him and what it costs.</summary>
public sealed partial class UpgradeCoachingBadgePopUp : PopUp
{
    public void OnDoUpgrade(int level)
    {
        if (Buy(level))
            Dismiss();
    }

    /// <summary>Takes a badge, or shows the way to more coins.</summary>
    internal static bool Buy(int level)
    {
        if (!CoachingBadges.Take(level))
        {
            PanelManager.Instance.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return false;
        }

        SoundManager.Get().PlaySoundEffect(SFX.rewardGiven);
        return true;
    }

    internal static string EffectOf(int level) =>
        Utils.StringFormat(ScriptLocalization.BadgeRatingBoost, (int)(User.GetRatingWithBadge(level) - User.GetRating()));

    protected override void OnShow()
    {
        Listen(User.BalanceChanged, ShowBadges);
        ShowBadges();
    }

    private void ShowBadges() => _badges.Children = [.. Enumerable.Range(1, CoachingBadges.Highest).Select(BadgeCard)];
}
