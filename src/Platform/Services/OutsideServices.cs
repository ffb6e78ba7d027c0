namespace Pitchwright.Platform;

/// <summary>Everything that the game asks of the world outside it, one service each. What is not given answers "not available".</summary>
public sealed class OutsideServices
{
    private static readonly Missing None = new();

    /// <summary>The device's date and time, as opposed to the game's.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public IAccounts Accounts { get; init; } = None;

    public ICloudFiles CloudFiles { get; init; } = None;

    public ISharing Sharing { get; init; } = None;

    public ISocialKit SocialKit { get; init; } = None;

    /// <summary>Unless another is given, one that keeps them in memory.</summary>
    public IAchievementService Achievements { get; init; } = new AchievementBook();

    public IRewardedAdverts Adverts { get; init; } = None;

    public IReserveAdverts ReserveAdverts { get; init; } = None;

    public IReturnNotices Notices { get; init; } = None;

    public IRatingPrompt Rating { get; init; } = None;

    public IReachability Reachability { get; init; } = None;

    private sealed class Missing
        : IAccounts, ICloudFiles, ISharing, ISocialKit, IRewardedAdverts, IReserveAdverts, IReturnNotices, IRatingPrompt, IReachability;
}
