namespace Pitchwright.Simulation;

/// <summary>What the queue asks of the screens. Each of them takes the user's attention, or does nothing where the scene has no such panel.</summary>
public partial interface IPanelManager
{
    void ShowAwards();

    /// <summary>Opens the newspaper with the headline that is due.</summary>
    void ShowNewspaper();

    /// <summary>Opens the card on which the first in the queue speaks.</summary>
    void ShowConversation();

    void ShowPhoneCall(PhoneCall phoneCall);

    /// <summary>The chairman rings; or, with both given, another club's manager who wants a player on loan.</summary>
    void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller = null, Player? playerArg = null);

    /// <summary>A sponsor's agent rings about his offer: so much a week, for so many years.</summary>
    void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, int sponsor, int sponsorType, int weeklyOffer, int term, int remainingOffers);
}

public sealed partial class Recorder
{
    void IPanelManager.ShowAwards() => Heard("ShowAwards");

    void IPanelManager.ShowNewspaper() => Heard("ShowNewspaper");

    void IPanelManager.ShowConversation() => Heard("ShowConversation");

    void IPanelManager.ShowPhoneCall(PhoneCall phoneCall) => Heard("ShowPhoneCall", phoneCall);

    /// <summary>The call then waits on the line, for whoever plays without a window.</summary>
    void IPanelManager.StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller, Player? playerArg)
    {
        Heard("StartPhoneCall", callType, staffCaller, playerArg);
        PhoneCallPopUp.StartPhoneCall(callType, staffCaller, playerArg);
    }

    void IPanelManager.StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, int sponsor, int sponsorType, int weeklyOffer, int term, int remainingOffers)
    {
        Heard("StartPhoneCall", callType, sponsor, sponsorType, weeklyOffer, term, remainingOffers);
        PhoneCallPopUp.StartPhoneCall(sponsor, (SponsorshipType)sponsorType, weeklyOffer, term, remainingOffers);
    }
}
