/*
 * Sells the early end of a scout's search. SetSearch names the position, which PurchasePressed
 * uses both to check and to buy, so it has to be set before a press.
 */
namespace Pitchwright.Game;

/// <summary>The scout offers to finish a running search at once, for coins.</summary>
public sealed partial class ScoutSpeedupPurchase_Popup : PopUp
{
    private PlayingPosition searchPos;

    public void SetSearch(PlayingPosition position) => searchPos = position;

    public void PurchasePressed()
    {
        // Asked before buying, so that no coins are spent when there is nothing to speed up.
        if (!TransferMarket.Instance.CanOptimizeScoutSearch(searchPos))
            Screens.ShowWarning(ScriptLocalization.StoreNotBought, ScriptLocalization.StoreNothingToSpeedUp);
        else if (StoreManager.PurchaseExpeditedScoutSearch(searchPos))
            Dismiss();
        else
            StoreManager.TellRefusal(StoreManager.PurchaseID.SpeedUpScout);
    }

    protected override void OnShow()
    {
        _scoutAvatar.SetStaff(MyClub?.GetStaffMember(StaffType.Scout));
        Listen(User.BalanceChanged, ShowPrice);
        ShowPrice();
    }

    private void ShowPrice() => _costText.ShowPrice(StoreManager.GetBasePrice(StoreManager.PurchaseID.SpeedUpScout));
}
