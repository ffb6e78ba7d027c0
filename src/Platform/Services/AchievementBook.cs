namespace Pitchwright.Platform;

/// <summary>
/// The achievement service of a desktop: a file that outlives all careers, or without one only memory. The user is always signed in.
/// What changes nothing writes nothing, and what the disk has refused is tried again with the next report.
/// </summary>
public sealed class AchievementBook(string? file = null) : IAchievementService
{
    public const string FileName = "achievements.json";

    private const string Completed = "completed/";
    private const string Best = "best/";

    private readonly Preferences _entries = file is null ? new Preferences() : new Preferences(file);

    public string LocalUser => "Player";

    public void Activate() => Save();

    public void SignIn(Action<bool> done) => done(true);

    public void LoadAchievements(Action<AchievementState?[]?> done) => done(
    [
        .. _entries.Keys.Where(key => key.StartsWith(Completed, StringComparison.Ordinal))
            .Select(key => new AchievementState(key[Completed.Length..], _entries.GetInt(key) == 1)),
    ]);

    public void ReportProgress(string achievement, double percent, Action<bool> done)
    {
        if (percent >= 100)
            _entries.SetInt(Completed + achievement, 1);
        Save();
        done(true);
    }

    public void ReportScore(long score, string leaderboard, Action<bool> done)
    {
        if (score > _entries.GetInt(Best + leaderboard, int.MinValue))
            _entries.SetInt(Best + leaderboard, (int)Math.Min(score, int.MaxValue));
        Save();
        done(true);
    }

    public void LoadBestScore(string leaderboard, Action<long?> done) => done(_entries.HasKey(Best + leaderboard) ? _entries.GetInt(Best + leaderboard) : null);

    /// <summary>Writes what is not on the disk yet.</summary>
    public void Save() => _entries.Save();
}
