using static Pitchwright.Simulation.StoreManager.PurchaseID;

namespace Pitchwright.Simulation;

/// <summary>Takes coins and applies what they bought. Every purchase answers true when it has done both, and false when nothing has changed.</summary>
public static partial class StoreManager
{
    /// <summary>Buys at the present price.</summary>
    public static bool MakeCurrencyPurchase(PurchaseID id) => MakeCurrencyPurchase(new CurrencyPurchase(id, "", "", "", GetBasePrice(id)));

    /// <summary>Buys at the price that the record holds. What needs a person or a place to act on has an operation of its own.</summary>
    public static bool MakeCurrencyPurchase(CurrencyPurchase purchase)
    {
        var id = purchase._type;
        if (EffectOf(id) is not { } effect)
            return false;
        if (WhyNot(id) is { } reason)
        {
            if (reason == ScriptTerms.StoreNobodyInjured)
                Log.Info("Purchase failed no injured players");
            return false;
        }
        return Buy(id == SquadRehabilitation ? GetBasePrice(id) : purchase._basePrice, effect);
    }

    /// <summary>At the price that was named, as with those below; at the present one if none was.</summary>
    public static bool HireAgent(int agent, int? price = null) => Buy(price ?? Utils.GetAgentCost(agent), () => User.SetAgent(agent));

    public static bool PurchasePlayerRehab(Player player, int? price = null) =>
        NeedsRehab(player) && Buy(price ?? GetPlayerRehabPrice(player), player.HalfDaysToRecovery);

    public static bool PurchasePlayerFitnessProgram(Player? player, int? price = null) =>
        player is not null && !IsFit(player) && Buy(price ?? GetBasePrice(PlayerFitnessProgram), () => player.Fitness = 100);

    public static bool PurchasePotentialReport(Player player) => Buy(GetBasePrice(PotentialReport), player.PotentialScouted);

    public static bool PurchaseExpeditedScoutSearch(PlayingPosition position, int? price = null) =>
        TransferMarket.Instance.CanOptimizeScoutSearch(position)
        && Buy(price ?? GetBasePrice(SpeedUpScout), () => TransferMarket.Instance.OptimizeScoutSearch(position));

    public static bool PurchaseExpeditedConstruction(ConstructionJob? job, int cost) => job is { _expedited: false } && Buy(cost, job.Expedite);

    /// <summary>Only charges, as the four below do: the caller applies what was bought.</summary>
    public static bool PurchaseStaffTraining(Staff? staff, int? price = null) =>
        staff is not null && User.SpendCoins(price ?? GetStaffTrainingPrice(staff));

    public static bool PurchaseAdvertisingPush(int? price = null) => ChargeForClub(StadiumAdvertisingPush, price);

    public static bool PurchaseDigitalPartner() => ChargeForClub(DigitalPartner);

    public static bool PurchaseScoreboardPartner() => ChargeForClub(ScoreboardPartner);

    public static bool PurchaseNamingRights() => ChargeForClub(NamingRights);

    private static bool ChargeForClub(PurchaseID id, int? price = null) => MyClub is not null && User.SpendCoins(price ?? GetBasePrice(id));

    private static bool Buy(int price, Action effect)
    {
        if (price < 0 || !User.SpendCoins(price))
            return false;
        effect();
        return true;
    }

    private static Action? EffectOf(PurchaseID id) => id switch
    {
        BoostReputation => RaiseReputation,
        FitnessCamp => () => MyClub!._squadController.SendPlayersToFitnessCamp(),
        MoraleCamp => MoraleManager.Instance.SendStaffAndPlayersOnMoraleCamp,
        LuxuryRetreat => () => GoOnRetreat(MyClub!),
        SquadRehabilitation => () => MyClub!._squadController.GetInjuredPlayers().FindAll(NeedsRehab).ForEach(player => player.HalfDaysToRecovery()),
        PRCampaign => WinTrust,
        FanbaseIncrease => () => MyClub!.AdjustFanbase(MyClub.Fanbase / 20),
        StadiumUpgrade => () => EnlargeStadium(MyClub!),
        StadiumExpedite => () => ConstructionController.Instance.ExpediteConstruction(MyClub!.ClubID, ConstructionType.stadium),
        ManagerAwayTrip => MoraleManager.Instance.SendManagerAway,
        LuxuryStay => () => StayInLuxury(MyClub!),
        AgentBribe or RetrainPlayerFirstPos or RetrainPlayerSecondPos => () => Log.Info($"{id} is paid for, and its buyer applies it"),
        ChooseAnyClubMode => () => User.AnyClubModePurchased = true,
        _ when GetInvestmentType(id) is { } investor => () => MyClub!._financeController.ClubInvestment(investor),
        _ => null,
    };

    private static void RaiseReputation()
    {
        User.AdjustReputation(5, useModifiers: false);

        // A gain that the club's cap cuts short is not told by itself.
        User.ReputationChanged.Raise();
    }

    private static void GoOnRetreat(Club club)
    {
        club._squadController.BoostSquadFitness();
        club._squadController.MaxSquadMorale();
        club._staffController.MaxStaffMorale();
    }

    private static void StayInLuxury(Club club)
    {
        club._squadController.BoostSquadFitnessByAmount(10);
        club._squadController.BoostSquadMoraleByAmount(20);
        club._staffController.BoostStaffMoraleByAmount(20);
    }

    private static void EnlargeStadium(Club club) =>
        ConstructionController.Instance.BeginNewConstructionJob(club, ConstructionType.stadium, club.GetStadiumTier() + 1, cost: 0);

    private static void WinTrust()
    {
        User.AdjustBoardConfidenceInYou(20);
        User.AdjustFansConfidenceInYou(20);
    }
}
