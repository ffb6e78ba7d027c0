namespace Pitchwright.Game;

/// <summary>The panels of those who wait in line for the player.</summary>
public sealed partial class PanelManager
{
    void IPanelManager.ShowAwards() => Get<IAwardsPanel>()?.StartAwards();

    void IPanelManager.ShowNewspaper() => Get("Newspaper_Panel")?.BringIn();

    void IPanelManager.ShowConversation() => GetTickerTapePopUp()?.BringIn();

    void IPanelManager.ShowPhoneCall(PhoneCall phoneCall) => Get("PhoneCall_Panel")?.BringIn();
}
