namespace Pitchwright.Game;

/// <summary>Sells the report on a player's potential, and shows it once it is paid for.</summary>
public sealed partial class PotentialReportPopUp : PopUp
{
    private Player _player = null!;

    public void SetPlayer(Player player) => _player = player;

    protected override void OnShow()
    {
        _who.Show(_player);
        _coinCost.Amount = StoreManager.GetBasePrice(StoreManager.PurchaseID.PotentialReport);
        _report.SetPlayer(_player);
        _offer.Active = _buy.Active = !_player.CanSeePotential();
        _report.Active = _player.CanSeePotential();
        _leave.Term = _player.CanSeePotential() ? ScriptTerms.ButtonOkay : ScriptTerms.No_Thanks;
        _leave.Kind = _player.CanSeePotential() ? ButtonKind.Filled : ButtonKind.Quiet;
    }

    private void OnAccept()
    {
        if (!StoreManager.PurchasePotentialReport(_player))
        {
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return;
        }

        OnShow();
        TransferMarket.Instance.DealsChanged.Raise();
    }
}
