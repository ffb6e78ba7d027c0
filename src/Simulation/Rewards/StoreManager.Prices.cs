using static Pitchwright.Simulation.StoreManager.PurchaseID;

namespace Pitchwright.Simulation;

/// <summary>What things cost in coins. Prices grow with the balance, so they are worked out anew whenever somebody asks.</summary>
public static partial class StoreManager
{
    private const int RehabAdmission = 1_500;

    private static readonly Dictionary<PurchaseID, int> s_basePrices = new()
    {
        [PlayerRehab] = 25,
        [BoostReputation] = 5_000,
        [FitnessCamp] = 3_000,
        [MoraleCamp] = 3_000,
        [LuxuryRetreat] = 6_000,
        [SquadRehabilitation] = 7_500,
        [TrainStaff] = 10_000,
        [MoraleBoost] = 250,
        [PotentialReport] = 1_000,
        [SpeedUpScout] = 1_000,
        [PRCampaign] = 3_000,
        [BillionaireInvestment] = 25_000,
        [LocalInvestment] = 10_000,
        [GlobalInvestment] = 10_000,
        [SupportersInvestment] = 14_000,
        [CelebrityInvestment] = 18_000,
        [FanbaseIncrease] = 10_000,
        [StadiumUpgrade] = 25_000,
        [StadiumExpedite] = 27,
        [ConstructionExpedite] = 30,
        [PlayerTraining] = 1_500,
        [ManagerAwayTrip] = 1_500,
        [StadiumAdvertisingPush] = 2_000,
        [NamingRights] = 25_000,
        [ScoreboardPartner] = 4_000,
        [DigitalPartner] = 3_000,
        [LuxuryStay] = 750,
        [PlayerFitnessProgram] = 500,
        [AgentBribe] = 4_000,
        [RetrainPlayerFirstPos] = 15_000,
        [RetrainPlayerSecondPos] = 12_000,
        [MultiMillionareInvestment] = 20_000,
        [ChooseAnyClubMode] = 10_000,
    };

    public static int GetBasePrice(PurchaseID id)
    {
        var times = id == BillionaireInvestment ? User.BillionaireInvestmentsThisSeason + 1L : 1;
        return Utils.ClampMoney(s_basePrices.GetValueOrDefault(id) * times * User.GetStoreMultiplier());
    }

    public static int GetStaffTrainingPrice(Staff? staff) =>
        staff is null ? 0 : (Staff.GetCoachingLevelFromRating(staff.Rating) + 1) * GetBasePrice(TrainStaff);

    public static int GetPlayerRehabPrice(Player player) => GetBasePrice(PlayerRehab) * player.GetEstimatedDaysLeftUntilRecovery() + RehabAdmission;

    public static CurrencyPurchase GetPurchaseData(PurchaseID id)
    {
        var (name, description, info) = id switch
        {
            ManagerAwayTrip => TextsOfTrip(),
            MultiMillionareInvestment => TextsOf(BillionaireInvestment) with
            {
                Name = ScriptLocalization.MultiMillionaireInvestment,
                Description = ScriptLocalization.MultiMillionaireInvestmentDescription,
            },
            FitnessCamp or MoraleCamp or LuxuryRetreat or SquadRehabilitation or (>= PRCampaign and <= FanbaseIncrease) => TextsOf(id),
            _ => ("", "", ""),
        };
        return new CurrencyPurchase(id, name, description, info, GetBasePrice(id));
    }

    /// <summary>The kind of investor behind a purchase; none for what is no investment.</summary>
    public static FinanceController.InvestmentType? GetInvestmentType(PurchaseID id) => id switch
    {
        BillionaireInvestment => FinanceController.InvestmentType.Billionaire,
        LocalInvestment => FinanceController.InvestmentType.Local,
        GlobalInvestment => FinanceController.InvestmentType.Global,
        SupportersInvestment => FinanceController.InvestmentType.Supporters,
        CelebrityInvestment => FinanceController.InvestmentType.Celebrity,
        MultiMillionareInvestment => FinanceController.InvestmentType.MultiMillionaire,
        _ => null,
    };

    /// <summary>What an investment would bring the user's club: money, and percent on wage cap and fanbase. None for other purchases.</summary>
    public static (int Funds, int WageCap, int Fanbase)? GetInvestmentPreview(PurchaseID id)
    {
        if (GetInvestmentType(id) is not { } investor || MyClub is not { } club)
            return null;
        club._financeController.GetInvestmentIncrease(investor, out var wageCap, out var funds, out var fanbase);
        return (funds, wageCap, (int)fanbase);
    }

    private static (string Name, string Description, string Info) TextsOf(PurchaseID id) =>
        (Localization.Text($"Purchase{id}Name"), Localization.Text($"Purchase{id}Description"), Localization.Text($"Purchase{id}Info"));

    private static (string Name, string Description, string Info) TextsOfTrip()
    {
        var texts = TextsOf(ManagerAwayTrip);
        return texts with { Info = Utils.StringFormat(texts.Info, MoraleManager.Instance.GetManagerMoraleStringAfterSendManagerAway() ?? "") };
    }
}
