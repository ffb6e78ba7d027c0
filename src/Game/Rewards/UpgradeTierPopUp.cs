/*
 * Offers the badge one level above the user's own. ShowNext redraws on showing and on each balance
 * change, while TakeNext pays through UpgradeCoachingBadgePopUp.Buy and leaves the pop-up open if
 * that fails.
 */
namespace Pitchwright.Game;

/// <summary>For a user whose badge doesn't suffice: he can take the next one, or look at them all.</summary>
public sealed partial class UpgradeTierPopUp : PopUp
{
    private static int NextLevel => User.GetCoachingLevel() + 1;

    protected override void OnShow()
    {
        Listen(User.BalanceChanged, ShowNext);
        ShowNext();
    }

    private void ShowNext()
    {
        var hasNext = CoachingBadges.CanTake(NextLevel);
        // NextLevel can run past the last badge: were Highest 5, a user at 5 would give 6, and
        // Math.Min keeps the picture at 5.
        _badge.Sprite = RewardArt.Badge(Math.Min(NextLevel, CoachingBadges.Highest));
        _words.Text = Utils.StringFormat(hasNext ? ScriptLocalization.BadgeNextText : ScriptLocalization.BadgeHighestText, User.GetCoachingLevelString());
        upgradeToNextTierBtn.Active = _offer.Active = hasNext;
        upgradeToNextTierBtn.Text = Utils.StringFormat(ScriptLocalization.BadgeTakeNext, Staff.GetCoachingStringForLevel(NextLevel) ?? "");
        if (!hasNext)
            return;

        _effect.Text = UpgradeCoachingBadgePopUp.EffectOf(NextLevel);
        _cost.ShowPrice(CoachingBadges.PriceOf(NextLevel));
    }

    private void TakeNext()
    {
        if (UpgradeCoachingBadgePopUp.Buy(NextLevel))
            Dismiss();
    }
}
