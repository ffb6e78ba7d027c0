namespace Pitchwright.Simulation;

/// <summary>One moment at which the game pays coins or presents an honour.</summary>
public sealed partial class Reward
{
    public RewardType rewardtype;

    /// <summary>The level of a badge, or the number of an achievement.</summary>
    public int extraRewardInfo;

    /// <summary>The competition of a trophy.</summary>
    public string? extraRewardInfoString;

    /// <summary>The coins of a kind of reward; those of the contract as it stands now.</summary>
    public static int GetRewardAmount(RewardType type) => type switch
    {
        RewardType.Daily => 400,
        RewardType.MatchWin => User.GetWinBonus(),
        RewardType.ManagerOfTheMonth => 250,
        RewardType.HitSeasonTarget => User.GetHitTargetBonus(),
        RewardType.Promotion or RewardType.WinMinorCup => 750,
        RewardType.WinLeague or RewardType.WinMajorCup or RewardType.ReturnBonus => 1000,
        RewardType.WinChampionsLeague => 2000,
        RewardType.MatchDraw => User.GetDrawBonus(),
        RewardType.MonthlyWage => User.GetMonthlyWage(),
        _ => 0,
    };

    /// <summary>The title of a reward that pays coins.</summary>
    public static string GetRewardTitle(RewardType type) => type switch
    {
        RewardType.Daily => ScriptLocalization.RewardDaily,
        RewardType.MatchWin => ScriptLocalization.RewardWinBonus,
        RewardType.ManagerOfTheMonth => ScriptLocalization.RewardManagerOfTheMonth,
        RewardType.HitSeasonTarget => ScriptLocalization.RewardHitSeasonTarget,
        RewardType.Promotion => ScriptLocalization.RewardPromotion,
        RewardType.WinLeague => ScriptLocalization.RewardWinLeague,
        RewardType.WinMinorCup or RewardType.WinMajorCup => ScriptLocalization.RewardCupWin,
        RewardType.WinChampionsLeague => ScriptLocalization.RewardChampionsLeagueWin,
        RewardType.ReturnBonus => ScriptLocalization.RewardReturnBonus,
        RewardType.MatchDraw => ScriptLocalization.RewardDrawBonus,
        RewardType.MonthlyWage => ScriptLocalization.MonthlySalary,
        _ => "",
    };

    /// <summary>An honour is only presented: whatever it brings was granted when it was raised.</summary>
    public bool IsHonour() => rewardtype is RewardType.Badge or RewardType.Achievement or RewardType.Trophy;
}
