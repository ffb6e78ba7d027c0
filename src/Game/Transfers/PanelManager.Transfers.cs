/*
 * Opens the pop-ups in which players and staff are bought, lent, listed or looked for. Nearly all
 * of them go through OpenDeal, which opens the panel only if the user has a club and shows a
 * warning otherwise. Each method passes a callback that hands the panel its player or staff
 * member.
 */
namespace Pitchwright.Game;

/// <summary>The ways to the deals of both markets. Without a club there are none.</summary>
public sealed partial class PanelManager
{
    public void OpenBid(Player player, int startValue = -1) => OpenDeal<TransfersMakeOfferPopUp>((talk, club) => talk.SetPlayer(player, club, startValue));

    public void OpenListing(Player player) => OpenDeal<TransferListPlayerPopUp>((listing, _) => listing.SetPlayer(player));

    /// <summary>
    /// A player without a club has nobody to lend him, so nothing opens and no warning appears.
    /// </summary>
    public void OpenLoan(Player player)
    {
        if (player._currentClub is not null)
            OpenDeal<LoanAgreement_Popup>((loan, club) => loan.SetPlayer(player, club));
    }

    /// <summary>
    /// Goes straight to Open, so a report can be read without a club too.
    /// </summary>
    public void OpenPotentialReport(Player player) => Open<PotentialReportPopUp>("Potential report popup does not exist", report => report.SetPlayer(player));

    public void OpenScoutSearch() => OpenDeal<ScoutSearch_Panel>((_, _) => { });

    public void ShowStaffCard(Staff staff) => OpenDeal<StaffSearchDataCard>((card, _) => card.SetStaff(staff));

    public void OpenCompensation(Staff staff) => OpenDeal<StaffAgreeCompensationPopUp>((offer, club) => offer.SetStaffMember(staff, club));

    private void OpenDeal<T>(Action<T, Club> prepare) where T : BasePanel
    {
        if (MyClub is { } club)
            Open<T>(typeof(T).Name + " does not exist", panel => prepare(panel, club));
        else
            ShowWarning(ScriptLocalization.Transfers, ScriptLocalization.NeedsClubToDeal);
    }
}
