/*
 * Shows the price of a report and tries the purchase when the user accepts; SetPlayer must come
 * before OnShow and OnAccept, which both use _player.
 */
namespace Pitchwright.Game;

/// <summary>Sells the report on a player's potential; his card then shows it.</summary>
public sealed partial class PotentialReportPopUp : PopUp
{
    private Player _player = null!;

    public void SetPlayer(Player player) => _player = player;

    protected override void OnShow()
    {
        _who.Show(_player);
        _coinCost.Amount = StoreManager.GetBasePrice(StoreManager.PurchaseID.PotentialReport);
    }

    private void OnAccept()
    {
        // After a failed purchase the offer is not dismissed and DealsChanged is not raised.
        if (!StoreManager.PurchasePotentialReport(_player))
        {
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return;
        }

        Dismiss();
        TransferMarket.Instance.DealsChanged.Raise();
    }
}
