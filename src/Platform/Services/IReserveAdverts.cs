namespace Pitchwright.Platform;

/// <summary>The second network of adverts, which tells of everything by events. As it stands: not available.</summary>
public interface IReserveAdverts
{
    const string DefaultLocation = "Default";

    bool IsAvailable => false;

    /// <summary>Starts the network's client, and answers whether there is one.</summary>
    bool Start(bool cachesAdverts) => false;

    /// <summary>Whether the request was taken; what follows comes as events.</summary>
    bool ShowRewardedVideo(string location) => false;

    /// <summary>Whether the listener will hear the events. His answer counts for those that are questions.</summary>
    bool Subscribe(Func<AdvertEvent, bool> listener) => false;

    /// <summary>Whether he had been listening.</summary>
    bool Unsubscribe(Func<AdvertEvent, bool> listener) => false;
}
