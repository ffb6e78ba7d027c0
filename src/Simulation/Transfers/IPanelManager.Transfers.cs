namespace Pitchwright.Simulation;

/// <summary>The ways to the deals of both markets. Whether a deal may be begun at all, the caller has asked.</summary>
public partial interface IPanelManager
{
    /// <summary>Sits down with his club's manager; without a <paramref name="startValue"/> the talk begins at the player's valuation.</summary>
    void OpenBid(Player player, int startValue = -1);

    void OpenListing(Player player);

    void OpenLoan(Player player);

    /// <summary>Offers the report on his potential for coins.</summary>
    void OpenPotentialReport(Player player);

    void OpenScoutSearch();

    /// <summary>The card of somebody whom the user might hire.</summary>
    void ShowStaffCard(Staff staff);
}

public sealed partial class Recorder
{
    void IPanelManager.OpenBid(Player player, int startValue) => Heard("OpenBid", player, startValue);

    void IPanelManager.OpenListing(Player player) => Heard("OpenListing", player);

    void IPanelManager.OpenLoan(Player player) => Heard("OpenLoan", player);

    void IPanelManager.OpenPotentialReport(Player player) => Heard("OpenPotentialReport", player);

    void IPanelManager.OpenScoutSearch() => Heard("OpenScoutSearch");

    void IPanelManager.ShowStaffCard(Staff staff) => Heard("ShowStaffCard", staff);
}
