/*
 * Asks about one purchase and carries it out. PanelManager.OfferPurchase hands the type to
 * SetPurchaseType, which fills the card; while it is open, a change of balance renews the price,
 * and PurchasePressed buys what _purchase holds.
 */
namespace Pitchwright.Game;

/// <summary>Names an extra, says what it would bring, and buys it at the price that it shows. If it would bring nothing, it says why.</summary>
public sealed partial class PurchasePopup : PopUp
{
    private StoreManager.CurrencyPurchase _purchase;

    public void SetPurchaseType(StoreManager.PurchaseID type)
    {
        // Comes first, because Preview reads the field and not the parameter.
        _purchase = StoreManager.GetPurchaseData(type);
        (_nameText.Text, _descriptionText.Text, _infoText.Text) = (_purchase._name, _purchase._description, Preview());
        var reason = StoreManager.WhyNot(type);
        (_buy.Enabled, _infoText.Colour) = (reason is null, reason is null ? Theme.Good : Theme.Middling);
        // Takes the place of the preview written above, so it must come after it.
        if (reason is not null)
            _infoText.Text = Localization.Text(reason);
        _costText.ShowPrice(_purchase.GetPrice());
        _icon.Show(type);
        var manager = type == StoreManager.PurchaseID.ManagerAwayTrip ? MyClub?.GetStaffMember(StaffType.Manager) : null;
        avatar.Active = manager is not null;
        if (manager is not null)
            avatar.SetStaff(manager);
    }

    public void PurchasePressed()
    {
        // Keeps hold of what is being bought, whatever the field holds by the time PurchaseTalk
        // needs the type.
        var purchase = _purchase;
        if (!StoreManager.MakeCurrencyPurchase(purchase))
        {
            StoreManager.TellRefusal(purchase._type);
            return;
        }
        Log.Info("Purchase successful");
        Dismiss();
        PurchaseTalk.After(purchase._type);
    }

    /// <summary>Coins that are earned while it is open may change the price.</summary>
    protected override void OnShow() => Listen(User.BalanceChanged, ShowPresentPrice);

    private string Preview()
    {
        // The pattern fails on null, so a purchase without an investment preview shows its own
        // info text.
        if (StoreManager.GetInvestmentPreview(_purchase._type) is not var (funds, wageCap, fanbase))
            return _purchase._info;
        var money = Utils.GetFormattedCurrency(funds);
        return Utils.StringFormat(ScriptLocalization.InvestmentBoostInfoNEW, money, money, wageCap, fanbase);
    }

    private void ShowPresentPrice()
    {
        // Stored as well as shown, so that the purchase handed over on a press carries the price
        // on the card.
        _purchase.SetPrice(StoreManager.GetBasePrice(_purchase._type));
        _costText.ShowPrice(_purchase.GetPrice());
    }
}
