using static Pitchwright.Simulation.StoreManager.PurchaseID;

namespace Pitchwright.Simulation;

/// <summary>Why something can't be bought: nothing is charged where there is nothing to act on.</summary>
public static partial class StoreManager
{
    private const float FitEnough = 60;

    /// <summary>The term that says why a purchase would do nothing now; none if only its price could stand in the way.</summary>
    public static string? WhyNot(PurchaseID id)
    {
        if (id is AgentBribe or RetrainPlayerFirstPos or RetrainPlayerSecondPos or ChooseAnyClubMode)
            return null;
        if (MyClub is not { } club)
            return ScriptTerms.StoreNeedsClub;
        return id switch
        {
            BoostReputation when User.reputation >= 100 => ScriptTerms.StoreReputationHighest,
            BoostReputation when User.reputation >= ReputationCap(club) => ScriptTerms.StoreReputationAtCap,
            SquadRehabilitation when !club._squadController.GetPlayers().Any(NeedsRehab) => ScriptTerms.StoreNobodyInjured,
            FanbaseIncrease when !club.CanIncreaseFanbase() => ScriptTerms.StoreFanbaseFull,
            ManagerAwayTrip when User.PlayingInManagerRole || club.GetStaffMember(StaffType.Manager) is null => ScriptTerms.StoreNoManager,
            StadiumUpgrade when StadiumJob(club) is not null => ScriptTerms.BuildingUnderWay,
            StadiumUpgrade when !CanEnlargeStadium(club) => ScriptTerms.FullyUpgraded,
            StadiumExpedite when StadiumJob(club) is not { _expedited: false } => ScriptTerms.StoreNothingToSpeedUp,
            SpeedUpScout when !TransferMarket.Instance.GetScoutSearches().Exists(search => TransferMarket.Instance.CanOptimizeScoutSearch(search._position)) =>
                ScriptTerms.StoreNothingToSpeedUp,
            _ => null,
        };
    }

    /// <summary>The term that says why no investor can be met now.</summary>
    public static string? WhyNoInvestors() =>
        MyClub is null ? ScriptTerms.StoreNeedsClub : FinanceController.AreInvestmentsClosed ? ScriptTerms.StoreInvestorsAway : null;

    /// <summary>Tells the user why a purchase was refused: its reason, or else that he lacks the coins and how to earn more.</summary>
    public static void TellRefusal(PurchaseID id)
    {
        if (WhyNot(id) is { } reason)
            Screens.ShowWarning(ScriptLocalization.StoreNotBought, Localization.Text(reason));
        else
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
    }

    internal static bool NeedsRehab(Player player) => player.IsInjured() && player.Fitness < FitEnough;

    private static int ReputationCap(Club club)
    {
        club.UpdateClubRating();
        return club.GetClubRating() + 10;
    }

    private static bool CanEnlargeStadium(Club club) =>
        ConstructionController.Instance.CanBuild(club, ConstructionType.stadium, club.GetStadiumTier() + 1);

    private static ConstructionJob? StadiumJob(Club club) => ConstructionController.Instance.GetJob(club.ClubID, ConstructionType.stadium);
}
