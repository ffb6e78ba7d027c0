namespace Pitchwright.Platform;

/// <summary>Achievements and a leaderboard that are kept outside the career. Answers may come later, but always on the thread that asked.</summary>
public interface IAchievementService
{
    /// <summary>Who is signed in; none while nobody is.</summary>
    string? LocalUser { get; }

    /// <summary>Makes the service ready for all other calls, unless it is.</summary>
    void Activate();

    void SignIn(Action<bool> done);

    void LoadAchievements(Action<AchievementState?[]?> done);

    /// <summary>A progress of 100 percent completes the achievement.</summary>
    void ReportProgress(string achievement, double percent, Action<bool> done);

    void ReportScore(long score, string leaderboard, Action<bool> done);

    /// <summary>The best score that the user has reported; none before his first.</summary>
    void LoadBestScore(string leaderboard, Action<long?> done);
}

/// <summary>What the service knows of one achievement.</summary>
public sealed record AchievementState(string Id, bool Completed);
