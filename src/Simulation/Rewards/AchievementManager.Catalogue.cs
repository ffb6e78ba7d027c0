namespace Pitchwright.Simulation;

/// <summary>What each achievement pays, and what it is called.</summary>
public sealed partial class AchievementManager
{
    public const int Count = (int)Achievement.NumAchievements;

    /// <summary>What the service knows them by: their names, which therefore must not change.</summary>
    private static readonly string[] androidAchievementIDs = Enum.GetNames<Achievement>()[..Count];

    /// <summary>One that isn't listed is its own reward.</summary>
    private static readonly Dictionary<Achievement, (AchievementRewardType Type, float Amount)> s_rewards = new()
    {
        [Achievement.MeetTarget] = Coins(1000),
        [Achievement.GiantKiller] = Coins(300),
        [Achievement.TenGamesUnbeaten] = Coins(300),
        [Achievement.WinLeagueGame] = Coins(200),
        [Achievement.KeepCleanSheet] = Coins(200),
        [Achievement.DoTheTreble] = Points(3),
        [Achievement.WinE1] = Points(2),
        [Achievement.WinE2] = Points(1),
        [Achievement.WinE3] = Points(1),
        [Achievement.WinE4] = Points(1),
        [Achievement.WinE5] = Points(1),
        [Achievement.WinF1] = Points(2),
        [Achievement.WinF2] = Points(1),
        [Achievement.WinG1] = Points(2),
        [Achievement.WinG2] = Points(1),
        [Achievement.WinI1] = Points(2),
        [Achievement.WinI2] = Points(1),
        [Achievement.WinS1] = Points(2),
        [Achievement.WinS2] = Points(1),
        [Achievement.WinSco1] = Points(1),
        [Achievement.WinSco2] = Points(1),
        [Achievement.WinP1] = Points(1),
        [Achievement.WinN1] = Points(1),
        [Achievement.WinT1] = Points(1),
        [Achievement.WinR1] = Points(1),
        [Achievement.WinUS1] = Points(1),
        [Achievement.WinA1] = Points(1),
        [Achievement.WinB1] = Points(1),
        [Achievement.WinM1] = Points(1),
        [Achievement.WinEC1] = Points(1),
        [Achievement.WinEC2] = Points(0.5f),
        [Achievement.WinEC3] = Points(0.5f),
        [Achievement.WinEC4] = Points(0.5f),
        [Achievement.WinFC1] = Points(1),
        [Achievement.WinGC1] = Points(1),
        [Achievement.WinIC1] = Points(1),
        [Achievement.WinSC1] = Points(1),
        [Achievement.WinAC1] = Points(0.5f),
        [Achievement.WinBC1] = Points(0.5f),
        [Achievement.WinMC1] = Points(0.5f),
        [Achievement.WinNC1] = Points(0.5f),
        [Achievement.WinPC1] = Points(0.5f),
        [Achievement.WinRC1] = Points(0.5f),
        [Achievement.WinScoC1] = Points(0.5f),
        [Achievement.WinTC1] = Points(0.5f),
        [Achievement.WinUSC1] = Points(0.5f),
        [Achievement.WinChampionsLeague] = Points(3),
        [Achievement.WinEurpaLeague] = Points(2),
        [Achievement.WinLeagueAndCupDouble] = Points(2),
        [Achievement.FireManagerAfterLosingStreak] = Coins(150),
        [Achievement.PromoteYouthPlayer] = Coins(150),
        [Achievement.SignPlayer1Mil] = Coins(150),
        [Achievement.SignPlayer10Mil] = Coins(200),
        [Achievement.SignPlayer30Mil] = Coins(300),
        [Achievement.SignPlayer50Mil] = Coins(300),
        [Achievement.BounceBack] = Coins(300),
        [Achievement.UpgradeYouth] = Coins(200),
        [Achievement.UpgradeTraining] = Coins(200),
        [Achievement.UpgradeSeating] = Coins(200),
        [Achievement.UpgradeFacilities] = Coins(300),
        [Achievement.Play100ConsecutiveDays] = Coins(500),
        [Achievement.Play10Seasons] = Coins(750),
        [Achievement.Play20Seasons] = Coins(1000),
        [Achievement.StadiumSellOut] = Coins(300),
        [Achievement.HomeAttendance10000] = Coins(300),
        [Achievement.HomeAttendance20000] = Coins(300),
        [Achievement.HomeAttendance40000] = Coins(300),
        [Achievement.HomeAttendance80000] = Coins(500),
        [Achievement.SeasonUnbeaten] = Coins(1000),
        [Achievement.SellPlayerFor10Mil] = Coins(200),
        [Achievement.SellPlayerFor20Mil] = Coins(300),
        [Achievement.SellPlayerFor40Mil] = Coins(500),
        [Achievement.Achieve1MilRevenue] = Coins(100),
        [Achievement.Achieve100MilRevenue] = Coins(300),
        [Achievement.Achieve1BilRevenue] = Coins(500),
        [Achievement.HireU23Manager] = Coins(300),
        [Achievement.HireOverseasScout] = Coins(300),
        [Achievement.ManageClubInDifferentCountry] = Coins(200),
        [Achievement.Make500PassesInMatch] = Coins(200),
        [Achievement.Have20ShotsOnTargetInAMatch] = Coins(200),
        [Achievement.Win3LeagueTitles] = Coins(1000),
        [Achievement.Win5LeagueTitles] = Coins(1500),
        [Achievement.Win10LeagueTitles] = Points(2),
        [Achievement.BackToBackPromotions] = Points(2),
        [Achievement.Achieve3Promotions] = Coins(500),
        [Achievement.Achieve3CupWins] = Coins(500),
        [Achievement.Win3GamesInARow] = Coins(300),
        [Achievement.Win10GamesInARow] = Coins(1000),
        [Achievement.Generate10MillTransferProfit] = Coins(300),
        [Achievement.Generate50MillTransferProfit] = Coins(500),
        [Achievement.Sign50Players] = Coins(500),
        [Achievement.Sign100Players] = Coins(1000),
        [Achievement.ScoreLastMinuteWinner] = Coins(200),
        [Achievement.WinOnPenalties] = Coins(200),
        [Achievement.Have90PlusRatedSquad] = Coins(500),
        [Achievement.Have90PlusRatedStaff] = Coins(500),
        [Achievement.Sign10MillSponsorshipDeal] = Coins(500),
        [Achievement.Sign100MillSponsorshipDeal] = Coins(1000),
    };

    public enum AchievementRewardType
    {
        Coins = 0,

        /// <summary>Points of the managerial rating.</summary>
        Tactical = 1,
        None = 2,
    }

    /// <summary>All of them, by their numbers.</summary>
    public static IReadOnlyList<Achievement> All { get; } = Enum.GetValues<Achievement>()[..Count];

    public AchievementRewardType GetAchievementRewardType(Achievement achievement) =>
        s_rewards.TryGetValue(achievement, out var reward) ? reward.Type : AchievementRewardType.None;

    public float GetAchievementRewardAmount(Achievement achievement) => s_rewards.GetValueOrDefault(achievement).Amount;

    /// <summary>What has to be done for it.</summary>
    public string GetAchievementObtainString(Achievement achievement) => TextOf(achievement, achievement == Achievement.ManagerOfTheMonth ? "Desc" : "");

    /// <summary>What is said once it is done.</summary>
    public string GetAchievementWonString(Achievement achievement) => TextOf(achievement, "ACH");

    public string GetAchievementID(Achievement achievement) => androidAchievementIDs[(int)achievement];

    /// <summary><see cref="Achievement.NumAchievements"/> for an identifier that belongs to none.</summary>
    public Achievement GetAchievementEnum(string? id) =>
        Array.IndexOf(androidAchievementIDs, id) is var number and >= 0 ? (Achievement)number : Achievement.NumAchievements;

    private static string TextOf(Achievement achievement, string ending) =>
        (uint)achievement < Count ? Localization.Text(achievement + ending) : achievement.ToString();

    private static (AchievementRewardType, float) Coins(int amount) => (AchievementRewardType.Coins, amount);

    private static (AchievementRewardType, float) Points(float amount) => (AchievementRewardType.Tactical, amount);
}
