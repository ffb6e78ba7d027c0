namespace Pitchwright.Simulation;

public static partial class StoreManager
{
    /// <summary>Everything that coins can buy.</summary>
    public enum PurchaseID
    {
        PlayerRehab = 0,
        BoostReputation = 1,
        FitnessCamp = 2,
        MoraleCamp = 3,
        LuxuryRetreat = 4,
        SquadRehabilitation = 5,
        TrainStaff = 6,
        MoraleBoost = 7,
        PotentialReport = 8,
        SpeedUpScout = 9,
        PRCampaign = 10,
        BillionaireInvestment = 11,
        LocalInvestment = 12,
        GlobalInvestment = 13,
        SupportersInvestment = 14,
        CelebrityInvestment = 15,
        FanbaseIncrease = 16,
        StadiumUpgrade = 17,
        StadiumExpedite = 18,
        ConstructionExpedite = 19,
        PlayerTraining = 20,
        ManagerAwayTrip = 21,
        StadiumAdvertisingPush = 22,
        NamingRights = 23,
        ScoreboardPartner = 24,
        DigitalPartner = 25,
        LuxuryStay = 26,
        PlayerFitnessProgram = 27,
        AgentBribe = 28,
        RetrainPlayerFirstPos = 29,
        RetrainPlayerSecondPos = 30,
        MultiMillionareInvestment = 31,
        ChooseAnyClubMode = 32,
    }

    /// <summary>One purchase as a screen shows it, with the price of the moment at which it was asked for.</summary>
    public record struct CurrencyPurchase(PurchaseID _type, string _name, string _description, string _info, int _basePrice)
    {
        public void SetPrice(int price) => _basePrice = price;

        public readonly int GetPrice() => _basePrice;
    }
}
