namespace Pitchwright.Game;

/// <summary>All coaching badges, with a button for each that is above the user's own.</summary>
public sealed partial class UpgradeCoachingBadgePopUp : PopUp
{
    public void OnDoUpgrade(int level)
    {
        if (CoachingBadges.Take(level))
            SoundManager.Get().PlaySoundEffect(SFX.rewardGiven);
        Dismiss();
    }

    protected override void OnShow() => _badges.Children = [.. Enumerable.Range(1, CoachingBadges.Highest).Select(BadgeCard)];
}
