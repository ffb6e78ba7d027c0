namespace Pitchwright.Simulation;

public sealed partial class Reward
{
    /// <summary>What the reward is for.</summary>
    public enum RewardType
    {
        None = 0,
        Daily = 1,
        MatchWin = 2,
        ManagerOfTheMonth = 3,
        HitSeasonTarget = 4,
        Promotion = 5,
        WinLeague = 6,
        WinMinorCup = 7,
        WinMajorCup = 8,
        WinChampionsLeague = 9,
        ReturnBonus = 10,
        MatchDraw = 11,
        MonthlyWage = 12,
        Badge = 13,
        Achievement = 14,
        Trophy = 15,
    }
}
