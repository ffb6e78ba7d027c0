namespace Pitchwright.Simulation;

/// <summary>The user's career profile: who he is, what he earned, and what the world thinks of him.</summary>
public sealed partial class QXVUser
{
    public const int NoClub = -100;
    public const int NoCustomClub = -1000;

    public string _firstName = "";
    public string _lastName = "";
    public string _nationality = "";
    public string _gameDate = "";
    public string lastSaveDate = "";
    public Country _prefCountry = Country.England;
    public int _avatar;
    public int _club { get; internal set; }
    public int _clubBadge;
    public int CustomClub = NoCustomClub;

    /// <summary>The club that he founded, once he has left it: it still wears the badge that he chose.</summary>
    public int? ClubLeftBehind;

    public bool playingAnyClubMode;
    public bool AnyClubModePurchased;
    public bool PlayingInManagerRole;

    public int _coins;
    public int _additionalCoins;
    public float reputation;
    public int repBoosts;
    public int managerialRating;
    public int coachingLevel;
    public int experience;

    public int _leagueTitles;
    public int _cupWins;
    public int _promotions;
    public int _relegations;
    public int playerSales;
    public int playerPurchases;
    public ClubRecord _currentManagerRecords = new();
    public ClubRecord _currentClubRecords = new();
    public ClubRecord _allTimeRecords = new();
    public List<ClubRecord> _playerClubRecords = [];
    public List<TrophiesWon> trophiesWon = [];
    public Dictionary<string, int> domCupWinners = [];
    public int champsWinner = 43;
    public int uefaWinner = 38;
    public int LastPromotionYear;
    public int PlayersSigned;

    public int contractExpiry;
    public int _wage;
    public int monthlyWage;
    public int winBonus;
    public int hitTargetBonus;
    public float hittingTargetBonus;
    public int currentAgent;
    public int agentContractExpireYear;
    public float[] agentConfidenceInYou = new float[4];

    public PlayStyle PreferredPlaystyle = PlayStyle.Counter;
    public int TrainingFocus;
    public int trainingIntensity;
    public bool restPlayersForNextMatch;
    public TargetsController targets = new();
    public List<ConstructionJob> constructionJobs = [];
    public List<PlayerRetrainingTimer> _retrainingTimers = [];
    public bool[] upgradesThisSeason = new bool[(int)ConstructionType.max];
    public bool[] achievementAwardGiven = new bool[100];
    public string[] competitionNames = [.. Enumerable.Repeat("", 100)];

    public int paidToApproachPlayerStaff = -1;
    public bool firedFromJob;

    private Staff? _youAsManager;

    /// <summary>The coin balance changed.</summary>
    public Signal BalanceChanged { get; } = new();

    public Signal ReputationChanged { get; } = new();

    /// <summary>The managerial rating changed, and with it perhaps the coaching badge.</summary>
    public Signal BadgeChanged { get; } = new();

    public Signal AgentChanged { get; } = new();

    /// <summary>The user's name or face changed.</summary>
    public Signal LooksChanged { get; } = new();

    public Signal RetrainingStarted { get; } = new();

    /// <summary>What a home ticket costs, in percent of the usual price.</summary>
    public enum GatePriceEnum
    {
        VeryLow = 80,
        Low = 90,
        Medium = 100,
        High = 110,
        VeryHigh = 120,
    }

    /// <summary>
    /// Whether the career is so new that its user looks for his first job, for which clubs ask a little less.
    /// A new profile begins so, until its creation ends or it has a job.
    /// </summary>
    public bool ChoosingFirstJob { get; set; }

    /// <summary>Completes a profile that was just created: the coaching badge of earlier careers and the cup holders of the year before.</summary>
    public void Initialise()
    {
        ChoosingFirstJob = true;
        UpgradeToLevel(GameSession.Current.Preferences.Get(Stored.Badge));
        foreach (var (cup, club) in s_firstCupWinners)
            domCupWinners[cup] = club;
        managerialRating = Math.Min(managerialRating, 100);
    }

    private static readonly (string Cup, int Club)[] s_firstCupWinners =
        [("E_1", 110), ("F_1", 33), ("I_1", 66), ("G_1", 46), ("S_1", 34)];
}
