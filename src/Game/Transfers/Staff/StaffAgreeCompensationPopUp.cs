/*
 * Shows the sum the buyer would have to pay and submits the offer on acceptance; SetStaffMember
 * has to come first, since OnAccept uses the pair it stores.
 */
namespace Pitchwright.Game;

/// <summary>What another club wants for letting one of its staff go.</summary>
public sealed partial class StaffAgreeCompensationPopUp : PopUp
{
    private Staff _staff = null!;
    private Club _buyer = null!;

    public void SetStaffMember(Staff staff, Club buyer)
    {
        (_staff, _buyer) = (staff, buyer);
        // Somebody without a club gets an empty second line, and SetBadge then receives null.
        _who.Show(staff._avatarID, Utils.StringFormat(ScriptLocalization.ForHeader, staff.Name), staff._currentClub?.ClubName ?? "");
        _badge.SetBadge(staff._currentClub);
        _sum.Show(staff.GetCompensationValue(buyer), ScriptLocalization.FundsAvailableAmount, buyer._financeController.GetRemainingTransferBudget(true));
    }

    private void OnAccept()
    {
        StaffApproach.OfferCompensation(_staff, _buyer);
        Dismiss();
        PanelManager.Instance.ShowBoardsNotice(ScriptLocalization.Offerreceived);
    }
}
