namespace Pitchwright.Simulation;

/// <summary>A level that the user might have built at his club: what it costs in money or in coins, and the buying of it.</summary>
public sealed record ConstructionOrder(Club Club, ConstructionType Type, int Level)
{
    private const int CoinsPerLevel = 5_000;
    private const int LastStadiumCoins = 100_000;

    /// <summary>In money; 0 where only coins can buy it.</summary>
    public int Cost => Club.GetUpgradeCost(Type, Level);

    public int CoinCost
    {
        get
        {
            if (Type != ConstructionType.stadium)
                return User.GetStoreMultiplier() * CoinsPerLevel * (Level + 1);
            var tier = StoreManager.GetBasePrice(StoreManager.PurchaseID.StadiumUpgrade);
            return Level == Club.GetMaxStadiumTier() ? tier * (Steps - 1) + LastStadiumCoins : tier * Steps;
        }
    }

    public int Days => ConstructionController.GetDefaultJobDuration(Type, Level, Club.GetStadiumTier(), Steps);

    /// <summary>How many percent more fans a new stadium brings.</summary>
    public int FanbaseIncrease => (int)Math.Round((Math.Pow(1.05, Steps) - 1) * 100);

    public BuildRefusal Refusal => ConstructionController.Instance.WhyNot(Club, Type, Level);

    public bool IsAllowed => Refusal == BuildRefusal.None;

    public int Funds => Club._financeController.GetRemainingTransferBudget(true);

    public bool LacksFunds => Cost > 0 && Funds < Cost;

    private int Steps => Level - Club.GetLevel(Type);

    public static ConstructionOrder Next(Club club, ConstructionType type) => new(club, type, club.GetLevel(type) + 1);

    /// <summary>The coins for which the rest of a job is done faster.</summary>
    public static int ExpediteCost(ConstructionJob job)
    {
        var rate = job._jobType == ConstructionType.stadium ? StoreManager.PurchaseID.StadiumExpedite : StoreManager.PurchaseID.ConstructionExpedite;
        var step = job._jobType is ConstructionType.fitness or ConstructionType.medical ? 250 : 500;
        return Math.Max(step, (int)Utils.RoundToIncrement(StoreManager.GetBasePrice(rate) * job.GetRemainingJobDuration(), step));
    }

    /// <summary>The job; none, and nothing paid, if the level may not be built or the club cannot pay for it.</summary>
    public ConstructionJob? BuyWithMoney()
    {
        if (!IsAllowed || Cost == 0 || LacksFunds)
            return null;
        Club._financeController.SpendDevFunds(Cost);
        return Begin();
    }

    /// <summary>The job; none, and nothing paid, if the level may not be built or the user has too few coins.</summary>
    public ConstructionJob? BuyWithCoins() => IsAllowed && User.SpendCoins(CoinCost) ? Begin() : null;

    private ConstructionJob Begin()
    {
        var job = ConstructionController.Instance.BeginNewConstructionJob(Club, Type, Level, Cost, upgradeNumber: Steps);
        if (Type == ConstructionType.stadium && !User.playingAnyClubMode && !Club.IsCustomClub())
        {
            User.ExtendContract(1, true);
            ConstructionController.WriteFromBoard(Mail.MailType.StadiumUpgradeNewContract);
        }
        return job;
    }
}
