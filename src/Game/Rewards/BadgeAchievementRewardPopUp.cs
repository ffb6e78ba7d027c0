using static Pitchwright.Simulation.AchievementManager;

namespace Pitchwright.Game;

/// <summary>Presents a coaching badge, an achievement or a trophy. Its button only closes it: what the honour brings has been granted.</summary>
public sealed class BadgeAchievementRewardPopUp : RewardStage
{
    public override void OnClaimReward()
    {
        RewardsList.Instance.Claim(showReward);
        Dismiss();
    }

    protected override void OnShow()
    {
        base.OnShow();
        Claim.Term = ScriptTerms.Continue;
        var number = showReward.extraRewardInfo;
        if (showReward.rewardtype == Reward.RewardType.Badge)
            Present(RewardArt.Badge(number), 370, Staff.GetCoachingStringForLevel(number) ?? "", ScriptLocalization.RewardNewBadge);
        else if (showReward.rewardtype == Reward.RewardType.Achievement)
            Present(RewardArt.Medal, 370, PayOf((Achievement)number), Instance.GetAchievementWonString((Achievement)number));
        else
            PresentTrophy(showReward.extraRewardInfoString ?? "");
    }

    private static string PayOf(Achievement achievement) => Instance.GetAchievementRewardType(achievement) switch
    {
        AchievementRewardType.Coins =>
            Utils.StringFormat(ScriptLocalization.RewardCoins, (int)Instance.GetAchievementRewardAmount(achievement)),
        AchievementRewardType.Tactical => AchievementEntry.Tactical(Instance.GetAchievementRewardAmount(achievement)),
        _ => "",
    };

    /// <summary>The trophy of a competition that isn't known is a plain cup without a name.</summary>
    private void PresentTrophy(string id)
    {
        var competitions = CompetitionManager.Instance;
        var competition = competitions.FindLeagueOrCup(id);
        var trophy = id switch
        {
            CompetitionId.ChampionsLeague => AvatarManager.Instance.GetTrophy(Country.Max, league: false, tier: 1),
            CompetitionId.EuropaLeague => AvatarManager.Instance.GetTrophy(Country.Max, league: false, tier: 2),
            _ when competition is not null => AvatarManager.Instance.GetTrophy(competition._country, competition is League, competition._tier),
            _ => null,
        };
        if (trophy is null && competition is null)
            Log.Error("Competition not found");
        var headline = competition is League && competition._compID == id ? ScriptLocalization.RewardWinLeague : ScriptLocalization.RewardWinners;
        Present(trophy ?? Icons.Trophy, 410, headline, competitions.GetCompetitionName(id));
    }
}
