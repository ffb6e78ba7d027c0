/*
 * Shows where coins come from: today's offers, and the bonuses that play brings. OnShow builds the
 * bonus rows from s_bonuses, then listens to RewardsUpdated and also runs UpdateActiveButtons once
 * itself, since listening alone sets no button until the next signal. The click methods only pass
 * the request on; whether a share still earns something is read back from SocialManager.
 */
using static Pitchwright.Simulation.Reward;

namespace Pitchwright.Game;

/// <summary>The ways to more coins: the offers that are open today, and the bonuses that play brings. It can come over any scene.</summary>
public sealed partial class EarnCoins_Panel : PopUp
{
    /// <summary>
    /// The rows come up in this order. A new bonus needs a pair here, and a place in AmountOf if it
    /// hangs on a contract.
    /// </summary>
    private static readonly (RewardType Type, string Term)[] s_bonuses =
    [
        (RewardType.Daily, ScriptTerms.RewardDaily),
        (RewardType.MonthlyWage, ScriptTerms.MonthlySalary),
        (RewardType.MatchWin, ScriptTerms.RewardWinBonus),
        (RewardType.MatchDraw, ScriptTerms.RewardDrawBonus),
        (RewardType.ManagerOfTheMonth, ScriptTerms.RewardManagerOfTheMonth),
        (RewardType.HitSeasonTarget, ScriptTerms.RewardHitSeasonTarget),
        (RewardType.Promotion, ScriptTerms.EarnPromotion),
        (RewardType.WinLeague, ScriptTerms.EarnLeague),
        (RewardType.WinMinorCup, ScriptTerms.EarnMinorCup),
        (RewardType.WinMajorCup, ScriptTerms.EarnMajorCup),
        (RewardType.WinChampionsLeague, ScriptTerms.RewardChampionsLeagueWin),
        (RewardType.ReturnBonus, ScriptTerms.EarnReturn),
    ];

    public void UpdateActiveButtons()
    {
        var social = SocialManager.Instance;
        var canShare = Outside.Sharing.IsAvailable;
        TwitterShareButton.Active = canShare && !social.ReceivedTwitterShareReward;
        (TwitterShareReward.Amount, TwitterShareReward.Active) = (social.TweetRewardNow, social.TweetRewardNow > 0);
        // FBShare sends Links.Game, so without that link there is nothing to share.
        FBShareButton.Active = canShare && Links.Game.Length > 0 && !social.ReceivedFBShareReward;
        _like.Active = Links.SupportersPage.Length > 0;
        _video.Active = RewardedVideos.AreAvailable;
        // Reads the four flags set above, so it has to come last.
        _noOffers.Active = !(TwitterShareButton.Active || FBShareButton.Active || _like.Active || _video.Active);
    }

    public void TwitterShare() => SocialManager.Instance.Tweet();

    public void FBShare() => SocialManager.Instance.FacebookShareLink(Links.Game);

    public void FBLike() => Stage!.Device.OpenLink(Links.SupportersPage);

    protected override void OnShow()
    {
        // Made anew on each show, so that a club won or lost since then counts. Without a club,
        // the wage, win, draw and season target rows get null instead of a sum.
        _bonuses.Children = [.. s_bonuses.Select(bonus => Bonus(bonus.Term, AmountOf(bonus.Type)))];
        // HasUser is asked first, so that User isn't read when there is none.
        _achievements.Active = !HasUser || !User.playingAnyClubMode;
        Listen(SocialManager.Instance.RewardsUpdated, UpdateActiveButtons);
        UpdateActiveButtons();
    }

    /// <summary>None for what a contract would pay, while there is no contract.</summary>
    private static int? AmountOf(RewardType type) =>
        MyClub is null && type is RewardType.MonthlyWage or RewardType.MatchWin or RewardType.MatchDraw or RewardType.HitSeasonTarget
            ? null
            : GetRewardAmount(type);
}
