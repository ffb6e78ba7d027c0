namespace Pitchwright.Simulation;

/// <summary>The user's coins, his name in the game and his coaching badges.</summary>
public sealed partial class QXVUser
{
    private const int ReachAboveRating = 6;
    private const int BestClubOpenToAll = 58;
    private const int BeginnersRating = 50;
    private const int BeginnersPoints = 8;

    private const int HighestLevel = 6;

    private static readonly (int Above, int Factor)[] s_storeMultipliers = [(1_000_000, 10), (750_000, 6), (500_000, 4), (350_000, 2)];

    /// <summary>What a reputation earns in coaching badges.</summary>
    private static readonly (float Reputation, int Level, TickerTapeEntry.TickerTapePanelType Event)[] s_badges =
    [
        (55, 2, TickerTapeEntry.TickerTapePanelType.AwardCoachingBadge),
        (75, 3, TickerTapeEntry.TickerTapePanelType.AwardCoachingBadgeType),
        (95, 4, TickerTapeEntry.TickerTapePanelType.AwardCoachingBadgeType),
    ];

    /// <summary>Pays coins out; with <paramref name="storeBackup"/> they are also counted outside the career.</summary>
    public void AddCoins(int amount, bool storeBackup)
    {
        _coins = Utils.ClampMoney((long)_coins + amount);
        if (storeBackup)
        {
            _additionalCoins = Utils.ClampMoney((long)_additionalCoins + amount);
            GameSession.Current.Preferences.Set(Stored.AdditionalCoins, _additionalCoins);
        }
        BalanceChanged.Raise();
    }

    /// <summary>Takes the coins if there are enough, else answers false and takes none.</summary>
    public bool SpendCoins(int amount)
    {
        if (!CanAfford(amount))
            return false;

        _coins = Utils.ClampMoney((long)_coins - amount);
        BalanceChanged.Raise();
        return true;
    }

    public bool CanAfford(int amount) => _coins >= amount;

    public int GetCoinBalance() => _coins;

    public void OverrideCoinBalance(int amount) => _coins = Math.Max(_coins, amount);

    /// <summary>How prices in coins grow with the balance.</summary>
    public int GetStoreMultiplier()
    {
        foreach (var (above, factor) in s_storeMultipliers)
        {
            if (_coins > above)
                return factor;
        }
        return 1;
    }

    public float GetReputation(bool withAgentBoost) => Math.Min(withAgentBoost ? reputation + AgentBoost : reputation, 100);

    /// <summary>
    /// Moves the user's name in the game, between 50 and 100 and no further than his club carries it.
    /// With modifiers a success counts more at a club that is better than he is, and a failure less.
    /// </summary>
    public void AdjustReputation(float amount, bool useModifiers)
    {
        if (MyClub is { } club)
        {
            if (useModifiers)
                amount *= ReputationModifier(amount, club.GetClubRating());
            if (amount > 0)
            {
                club.UpdateClubRating();
                var cap = club.GetClubRating() + 10;
                if (reputation > cap)
                    return;
                if (reputation + amount > cap)
                {
                    reputation = cap;
                    AwardBadges();
                    return;
                }
            }
        }

        if (float.IsNaN(amount))
            return;

        reputation += amount;
        if (reputation < 50)
            reputation = 50;
        else
            AwardBadges();
        reputation = Math.Min(reputation, 100);
        ReputationChanged.Raise();
        AchievementManager.Instance.PostToLeaderboard((int)reputation);
    }

    /// <summary>Lifts a reputation that is lower.</summary>
    public void RaiseReputationTo(float least)
    {
        if (reputation >= least)
            return;

        reputation = least;
        ReputationChanged.Raise();
    }

    public void AdjustManagerialRating(int amount)
    {
        managerialRating = (int)Math.Clamp((long)managerialRating + amount, int.MinValue, 100);
        BadgeChanged.Raise();
        KeepBadge(GetCoachingLevel());
    }

    /// <summary>The user's overall rating: half his name, half his badges.</summary>
    public float GetRating()
    {
        managerialRating = Math.Min(managerialRating, 100);
        return Overall(reputation, managerialRating);
    }

    /// <summary>What <see cref="GetRating"/> would be with the coaching badge of a level.</summary>
    public float GetRatingWithBadge(int level) => Overall(ReputationWithBadge(level), ManagerialRatingWithBadge(level));

    /// <summary>By how much the best badge would still raise his rating.</summary>
    public float GainByBadge => GetRatingWithBadge(HighestLevel) - GetRating();

    public int GetCoachingLevel() => Staff.GetCoachingLevelFromRating(managerialRating) + 1;

    public string GetCoachingLevelString() => Staff.GetCoachingQualification(managerialRating);

    /// <summary>Gives the user the coaching badge of a level, 1 to 6.</summary>
    public void UpgradeToLevel(int toLevel)
    {
        var level = Math.Min(toLevel, HighestLevel);
        if (managerialRating >= LeastRatingOf(level))
            Log.Info("Purchasing lower or equality quality license to already owned");

        (reputation, managerialRating) = (ReputationWithBadge(level), ManagerialRatingWithBadge(level));
        BadgeChanged.Raise();
        KeepBadge(level);
    }

    public float MaxRatedJobYouCanApplyFor() => GetRating() + ReachAboveRating;

    public bool CanApplyForJob(Club club) =>
        club._currentLeague is not null && club.GetClubRating() <= Math.Max(MaxRatedJobYouCanApplyFor() + BeginnersAllowance, BestClubOpenToAll);

    /// <summary>0 if the club takes anybody.</summary>
    public int GetRatingAskedBy(Club club)
    {
        var asked = club.GetClubRating() - ReachAboveRating;
        return club.GetClubRating() <= BestClubOpenToAll ? 0
            : ChoosingFirstJob && asked <= BeginnersRating + BeginnersPoints ? asked - BeginnersPoints
            : asked;
    }

    /// <summary>Above 50 it shrinks as the rating grows, so that a badge closes no club to him.</summary>
    private float BeginnersAllowance => ChoosingFirstJob ? Math.Clamp(BeginnersRating + BeginnersPoints - GetRating(), 0, BeginnersPoints) : 0;

    private int AgentBoost => currentAgent != -1 ? Utils.GetAgentRepBoost(currentAgent) : 0;

    private static int LeastRatingOf(int level) => 35 + 10 * level;

    private float ReputationWithBadge(int level) => level == HighestLevel ? Math.Max(reputation, 75) : reputation;

    private int ManagerialRatingWithBadge(int level) => Math.Min(Math.Max(managerialRating, LeastRatingOf(level)), 99);

    private float Overall(float ofReputation, int ofBadges) => Math.Min(MathF.Floor((Math.Min(ofReputation + AgentBoost, 100) + ofBadges) * 0.5f), 100);

    /// <summary>Later careers begin with it. Before the first job nothing is saved, and whoever quits has his coins back.</summary>
    private void KeepBadge(int level)
    {
        if (ChoosingFirstJob)
            return;

        var preferences = GameSession.Current.Preferences;
        preferences.Set(Stored.Badge, level);
        preferences.Save();
    }

    private float ReputationModifier(float amount, int clubRating) => amount switch
    {
        > 0 => Math.Clamp(clubRating / Math.Max(GetRating(), 1), 0.5f, 1.1f),
        < 0 => Math.Clamp(GetRating() / Math.Max(clubRating, 1), 0.5f, 1.2f),
        _ => 1,
    };

    private void AwardBadges()
    {
        foreach (var (needed, level, panelType) in s_badges)
        {
            if (reputation < needed || GetCoachingLevel() >= level)
                continue;

            UpgradeToLevel(level);
            if (MyClub is not { } club)
                continue;
            RewardsList.Instance.NewReward(Reward.RewardType.Badge, level, null, -1);
            TickerTapeList.Instance.NewMessage(club, panelType, null, ScriptLocalization.ButtonOkay, delay: 0, level);
        }
    }
}
