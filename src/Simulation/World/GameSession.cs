namespace Pitchwright.Simulation;

/// <summary>Everything that one career consists of. Whoever works on a career makes its session the thread's current one.</summary>
public sealed class GameSession
{
    [ThreadStatic]
    private static GameSession? s_current;

    public GameSession(Preferences? preferences = null, Rng? rng = null)
    {
        Preferences = preferences ?? new Preferences();
        Rng = rng ?? new Rng();
        DataManager = new DataManager(this);
        DateManager = new DateManager(this);
        CompetitionManager = new CompetitionManager();
        FixtureManager = new FixtureManager();
        AchievementManager = new AchievementManager(this);
    }

    /// <summary>The session that the running thread works on.</summary>
    public static GameSession Current
    {
        get => s_current ?? ThrowNoCareer();
        set => s_current = value;
    }

    /// <summary>Whether the running thread works on a career.</summary>
    public static bool IsOpen => s_current is not null;

    /// <summary>Leaves the career: the thread works on none.</summary>
    public static void Close() => s_current = null;

    public Preferences Preferences { get; }

    public Rng Rng { get; }

    /// <summary>The world outside the game, with the device's clock. Unless it is given, nothing of it is kept on a disk.</summary>
    public OutsideServices Outside { get; init; } = new();

    /// <summary>What runs the career's routines. Unless it is given, it waits for nothing.</summary>
    public Scheduler Scheduler { get; set; } = new() { Waits = false };

    public DataManager DataManager { get; }

    public DateManager DateManager { get; }

    /// <summary>The running career; none before a world is loaded.</summary>
    public GameController? GameController { get; set; }

    public SeasonMarks SeasonMarks { get; } = new();

    public CompetitionManager CompetitionManager { get; }

    public FixtureManager FixtureManager { get; }

    public MailManager MailManager { get; } = new();

    public SquadReport SquadReport { get; } = new();

    public TickerTapeList TickerTapeList { get; } = new();

    public IPanelManager PanelManager { get; set; } = Recorder.Instance;

    public RewardsList RewardsList { get; } = new();

    public AchievementManager AchievementManager { get; }

    public SocialManager SocialManager { get; } = new();

    public RewardedVideos RewardedVideos { get; } = new();

    public MoraleManager MoraleManager { get; } = new();

    public JobManager JobManager { get; } = new();

    public TransferMarket TransferMarket { get; } = new();

    public StaffTransferMarket StaffTransferMarket { get; } = new();

    public YouthManager YouthManager { get; } = new();

    public SponsorshipManager SponsorshipManager { get; } = new();

    public ConstructionController ConstructionController { get; } = new();

    public SeasonAwards SeasonAwards { get; } = new();

    public ISaves Saves { get; set; } = Recorder.Instance;

    /// <summary>What a save keeps as texts, in the order of saving and loading.</summary>
    public IReadOnlyList<ISavedRegistry> SavedRegistries => [StaffTransferMarket, TransferMarket, MailManager, TickerTapeList, RewardsList, SeasonMarks];

    /// <summary>Puts a recorder in the place of both the door and the saves.</summary>
    public void ListenWith(Recorder recorder)
    {
        PanelManager = recorder;
        Saves = recorder;
    }

    /// <summary>Apart, so that asking for the session costs next to nothing.</summary>
    private static GameSession ThrowNoCareer() => throw new InvalidOperationException("No career is open on this thread.");
}
