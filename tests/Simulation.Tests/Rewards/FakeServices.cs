/*
 * Plays the clock, the achievement service, the notices, the sharing and both advert networks for
 * the code under test. Outside hands this one object over under several interfaces; a test sets
 * its properties beforehand and reads SignIns, Reports and Notices afterwards. SignIn, Share,
 * LoadBestScore and the adverts answer before they return, LoadAchievements keeps its callback for
 * the test to call, and the two report methods never call theirs. Fails makes only Activate,
 * ReportProgress and Schedule throw.
 */
namespace Pitchwright.Simulation.Tests;

/// <summary>A world outside that a test steers: its clock stands still, and its answers come when the test gives them.</summary>
internal sealed class FakeServices : TimeProvider, IAchievementService, IReturnNotices, ISharing
{
    public FakeServices() =>
        Outside = new OutsideServices { Clock = this, Achievements = this, Notices = this, Sharing = this, Adverts = First, ReserveAdverts = Second };

    public OutsideServices Outside { get; }

    public DateTime Time { get; set; } = new(2026, 2, 9, 15, 4, 5);

    public bool Fails { get; set; }

    public string? LocalUser { get; set; }

    public bool AcceptsSignIn { get; set; }

    public int SignIns { get; private set; }

    /// <summary>
    /// Achievements and scores share this list in the order of the calls; a score carries its
    /// leaderboard's name as Id.
    /// </summary>
    public List<(string Id, double Value)> Reports { get; } = [];

    /// <summary>
    /// Null until LoadAchievements has been called. A later call replaces the callback, so a test
    /// that wants to answer late must do so before asking again.
    /// </summary>
    public Action<AchievementState?[]?>? AnswerStates { get; private set; }

    public Dictionary<int, (string Text, DateTime Due)> Notices { get; } = [];

    public bool SharingSucceeds { get; set; } = true;

    public FirstNetwork First { get; } = new();

    public SecondNetwork Second { get; } = new();

    public bool IsAvailable => true;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>
    /// DateTimeOffset accepts a zero offset for a UTC or unspecified time, but throws for a local
    /// one on a machine with another offset. Tests should therefore set Time without a local kind.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => new(Time, TimeSpan.Zero);

    public void Activate() => FailIfAsked();

    public void SignIn(Action<bool> done)
    {
        SignIns++;
        done(AcceptsSignIn);
    }

    public void LoadAchievements(Action<AchievementState?[]?> done) => AnswerStates = done;

    public void ReportProgress(string achievement, double percent, Action<bool> done)
    {
        // Throwing before the entry is added keeps failed reports out of the list.
        FailIfAsked();
        Reports.Add((achievement, percent));
    }

    public void ReportScore(long score, string leaderboard, Action<bool> done) => Reports.Add((leaderboard, score));

    public void LoadBestScore(string leaderboard, Action<long?> done) => done(null);

    public bool Schedule(int id, string title, string text, DateTime due)
    {
        FailIfAsked();
        // Add throws on an identifier that is still scheduled, so code that doesn't cancel its old
        // notice first fails the test.
        Notices.Add(id, (text, due));
        return true;
    }

    public bool Cancel(int id) => Notices.Remove(id);

    public void Share(ShareRequest request, Action<ServiceAnswer> done) => done(new ServiceAnswer(SharingSucceeds));

    private void FailIfAsked()
    {
        if (Fails)
            throw new InvalidOperationException("The service is down.");
    }

    internal sealed class FirstNetwork : IRewardedAdverts
    {
        public bool IsAllowedByStore { get; set; } = true;

        public bool Ready { get; set; } = true;

        /// <summary>
        /// This network only says how the video ended; how many coins that is worth is left to the
        /// caller.
        /// </summary>
        public AdvertResult Result { get; set; }

        public bool IsReady(string placement) => Ready;

        public void Show(string placement, Action<AdvertResult> done) => done(Result);
    }

    /// <summary>Every video is watched to its end, and pays 75.</summary>
    internal sealed class SecondNetwork : IReserveAdverts
    {
        private readonly List<Func<AdvertEvent, bool>> _listeners = [];

        /// <summary>
        /// Each listener is first asked for leave and, if it agrees, told of the 75 coins before
        /// the next one is asked. The first false ends the round and is the result; with no
        /// listeners the result is true and nobody is paid.
        /// </summary>
        public bool ShowRewardedVideo(string location) => _listeners.TrueForAll(listener =>
            listener(new AdvertEvent(AdvertEvent.Kinds.MayShowRewardedVideo))
            && listener(new AdvertEvent(AdvertEvent.Kinds.RewardedVideoCompleted, Coins: 75)));

        public bool Subscribe(Func<AdvertEvent, bool> listener)
        {
            _listeners.Add(listener);
            return true;
        }

        public bool Unsubscribe(Func<AdvertEvent, bool> listener) => _listeners.Remove(listener);
    }
}
