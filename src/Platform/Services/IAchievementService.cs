namespace Pitchwright.Platform;

/// <summary>Achievements and a leaderboard that are kept outside the game. As it stands: not available.</summary>
public interface IAchievementService
{
    bool IsSignedIn => false;

    Task<ServiceAnswer> SignIn() => ServiceAnswer.NotAvailable;

    Task<ServiceAnswer> Complete(string achievement) => ServiceAnswer.NotAvailable;

    /// <summary>The achievements that are completed already.</summary>
    Task<IReadOnlyList<string>> LoadCompleted() => Task.FromResult<IReadOnlyList<string>>([]);

    Task<ServiceAnswer> PostScore(string leaderboard, long score) => ServiceAnswer.NotAvailable;
}
