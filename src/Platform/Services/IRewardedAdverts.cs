namespace Pitchwright.Platform;

/// <summary>The first choice among the networks of adverts that pay the user for watching. As it stands: not available.</summary>
public interface IRewardedAdverts
{
    bool IsAvailable => false;

    /// <summary>False where the shop that the game was built for doesn't allow this network.</summary>
    bool IsAllowedByStore => true;

    bool IsReady(string placement) => false;

    void Show(string placement, Action<AdvertResult> done) => done(AdvertResult.Failed);
}

/// <summary>How a video ended.</summary>
public enum AdvertResult { Finished, Skipped, Failed }
