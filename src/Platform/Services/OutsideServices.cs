namespace Pitchwright.Platform;

/// <summary>Everything that the game asks of the world outside it, one service each. What is not given answers "not available".</summary>
public sealed class OutsideServices
{
    private static readonly Missing None = new();

    public IAccounts Accounts { get; init; } = None;

    public ICloudFiles CloudFiles { get; init; } = None;

    public ISharing Sharing { get; init; } = None;

    public IAchievementService Achievements { get; init; } = None;

    public IRewardedAdverts Adverts { get; init; } = None;

    public IReturnNotices Notices { get; init; } = None;

    public IRatingPrompt Rating { get; init; } = None;

    public IReachability Reachability { get; init; } = None;

    private sealed class Missing
        : IAccounts, ICloudFiles, ISharing, IAchievementService, IRewardedAdverts, IReturnNotices, IRatingPrompt, IReachability;
}
