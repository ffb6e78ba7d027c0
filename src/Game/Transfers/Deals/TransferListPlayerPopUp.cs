/*
 * Lets the user step an asking price and then list the player or offer him to clubs. The fee and
 * its limits live in the PlayerListing, which SetPlayer must create before the pop-up is shown.
 */
namespace Pitchwright.Game;

/// <summary>Asks what one of the user's players shall cost, and lists him or offers him around.</summary>
public sealed partial class TransferListPlayerPopUp : PopUp
{
    private PlayerListing _listing = null!;

    public void SetPlayer(Player player) => _listing = new PlayerListing(player);

    protected override void OnShow()
    {
        _player.Show(_listing.Player);
        _recommendAskingPrice.Text = Utils.StringFormat(ScriptLocalization.OurRecommendenationAmount, Utils.GetFormattedCurrency(_listing.Valuation));
        UpdateTransferFeeText();
    }

    private void UpdateTransferFeeText()
    {
        var fee = _listing.GetActualTransferFee();
        // Each direction closes at its end of the range: at Range.Min the fee can't be lowered, at
        // Range.Max it can't be raised.
        _fee.Show(Utils.GetFormattedCurrency(fee), fee > _listing.Range.Min, fee < _listing.Range.Max);
    }

    private void Step(int way)
    {
        if (way > 0)
            _listing.IncreaseFee();
        else
            _listing.DecreaseFee();
        UpdateTransferFeeText();
    }

    private void OnAccept()
    {
        Dismiss();
        // List runs here, and its answer chooses between the confirmation and the notice that
        // listing is blocked.
        PanelManager.Instance.ShowBoardsNotice(_listing.List()
            ? Utils.StringFormat(ScriptLocalization.PlayerNameTransferListed, _listing.Player.PlayerName)
            : ScriptLocalization.E_TransferListBlocked);
    }

    private void OnOfferToClubs()
    {
        Dismiss();
        _listing.OfferToClubs();
    }
}
