/*
 * Offers short ways to start a phone call and to open the ticker tape, the newspaper and the phone
 * panel. The panels are looked up by type, and a missing one makes the call do nothing.
 */
namespace Pitchwright.Game;

/// <summary>The panels of those who wait in line for the user.</summary>
public sealed partial class PanelManager
{
    public TickerTapePopUp? GetTickerTapePopUp() => Get<TickerTapePopUp>();

    public void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller = null, Player? playerArg = null) =>
        PhoneCallPopUp.StartPhoneCall(callType, staffCaller, playerArg);

    /// <summary>
    /// The sponsorship type is cast without a check, so the number has to be a value of
    /// SponsorshipType.
    /// </summary>
    public void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, int sponsor, int sponsorType, int weeklyOffer, int term, int remainingOffers) =>
        PhoneCallPopUp.StartPhoneCall(sponsor, (SponsorshipType)sponsorType, weeklyOffer, term, remainingOffers);

    /// <summary>
    /// Without the panel the arguments are not evaluated either, so OpenHeadline is not called.
    /// </summary>
    void IPanelManager.ShowNewspaper() => Get<Newspaper_Panel>()?.Print(Newspaper.OpenHeadline(), Newspaper.PickLayout());

    void IPanelManager.ShowConversation() => GetTickerTapePopUp()?.BringIn();

    void IPanelManager.ShowPhoneCall(PhoneCall phoneCall) => Get<PhoneCall_Panel>()?.Take(phoneCall);
}
