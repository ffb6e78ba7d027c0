namespace Pitchwright.Platform;

/// <summary>Adverts that pay the player for watching. As it stands: not available.</summary>
public interface IRewardedAdverts
{
    bool IsReady => false;

    /// <summary>Succeeds when the advert was watched to its end.</summary>
    Task<ServiceAnswer> Show() => ServiceAnswer.NotAvailable;
}
