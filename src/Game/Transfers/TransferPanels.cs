/*
 * Builds the screens and pop-ups of the player and staff markets as lists of panels. Each call
 * creates a full new set, so a caller that needs the same instances later must keep them.
 */
namespace Pitchwright.Game;

/// <summary>What both markets add to the hub.</summary>
internal static class TransferPanels
{
    /// <summary>
    /// Three screens name Transfers as their section; the other entries set none here.
    /// </summary>
    public static IEnumerable<BasePanel> Screens() =>
    [
        new TransferMarketMain_Panel { ID = ScreenID.Transfers },
        new TransferMarket_Panel { ID = ScreenID.PlayerMarket, Section = ScreenID.Transfers },
        new TransferMarketShortlist_Panel { ID = ScreenID.Shortlist, Section = ScreenID.Transfers },
        new Scouting_Panel { ID = ScreenID.Scouting, Section = ScreenID.Transfers },
        new StaffTransferMarket_Panel { ID = ScreenID.StaffMarket },
        new StaffSearchDataCard(),
    ];

    /// <summary>
    /// Unlike the screens, these are given no ID here.
    /// </summary>
    public static IEnumerable<BasePanel> PopUps() =>
    [
        new PlayerSearchPanel(),
        new ScoutSearch_Panel(),
        new PotentialReportPopUp(),
        new TransferListPlayerPopUp(),
        new LoanAgreement_Popup(),
        new StaffAgreeCompensationPopUp(),
        new TransfersMakeOfferPopUp(),
    ];
}
