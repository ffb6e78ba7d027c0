/*
 * Brings the page up to date whenever it is shown. OnShow settles what depends on the user's role
 * and on the investors, then ShowWays writes the state lines, and runs again when the badge or the
 * agent changes.
 */
namespace Pitchwright.Game;

/// <summary>The extras that coins buy, and the ways to everything else that has to do with coins.</summary>
public sealed partial class UpgradesPanel : BasePanel
{
    protected override void OnShow()
    {
        _trip.Active = !User.PlayingInManagerRole;
        // Null means investors are open; otherwise it is the term of the reason, which takes the
        // place of the usual text.
        var closed = StoreManager.WhyNoInvestors();
        investmentButton.Clicked = closed is null ? () => Screens.Show(ScreenID.Investors) : null;
        investmentButton.Explain(Localization.Text(closed ?? ScriptTerms.ExtrasInvestors), closed is null ? Theme.Quiet : Theme.Middling);
        Listen(User.BadgeChanged, ShowWays);
        Listen(User.AgentChanged, ShowWays);
        ShowWays();
    }

    private void ShowWays()
    {
        _agents.Explain(User.currentAgent < 0 ? ScriptLocalization.ExtrasNoAgent : Utils.GetAgentName(User.currentAgent), Theme.Quiet);
        _badges.Explain(User.GetCoachingLevelString(), Theme.Quiet);
        _earn.Explain(ScriptLocalization.ExtrasEarn, Theme.Quiet);
        var achievements = new AchievementList();
        // Shown once with what the new list already holds, and again when Load calls back.
        ShowAchievements(achievements);
        achievements.Load(() => ShowAchievements(achievements));
    }

    private void ShowAchievements(AchievementList list)
    {
        if (list.ToClaimCount > 0)
            _achievements.Explain(Utils.StringFormat(ScriptLocalization.ExtrasToClaim, list.ToClaimCount), Theme.Coins);
        else
            _achievements.Explain(Utils.StringFormat(ScriptLocalization.AchievementsOf, list.CompletedCount, AchievementManager.Count), Theme.Quiet);
    }
}
