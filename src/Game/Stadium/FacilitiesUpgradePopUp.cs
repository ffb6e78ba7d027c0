/*
 * Confirms and pays for either a construction order or the speeding up of a running job. A caller
 * first hands over one of the two with a Set method, then shows the pop-up; OnShow fills the card
 * and fills it again when the user's balance changes. The pay methods carry out the purchase and
 * leave through Close, which also refreshes the stadium panel.
 */
namespace Pitchwright.Game;

/// <summary>The one place where building work is paid for: a new level with money or coins, or speed with coins.</summary>
public sealed partial class FacilitiesUpgradePopUp(Stadium_Panel stadiumPanel) : PopUp
{
    /// <summary>
    /// At most one of these two is set, since each setter clears the other. The rest of the class
    /// tells the two purchases apart by which one is not null.
    /// </summary>
    private ConstructionOrder? _order;
    private ConstructionJob? _job;

    public void SetUpgradeDetails(ConstructionOrder order) => (_order, _job) = (order, null);

    public void SetExpediteDetails(ConstructionJob job) => (_order, _job) = (null, job);

    public void FinancePurchasePress()
    {
        _order?.BuyWithMoney();
        Close();
    }

    /// <summary>
    /// An offer that no longer stands, such as a job already expedited, closes the card without a
    /// payment. A failed payment is taken as a lack of coins: the coin shop opens and this card is
    /// not dismissed.
    /// </summary>
    public void CoinPurchasePressed()
    {
        var isOnOffer = _order is { IsAllowed: true } || _job is { _expedited: false };
        if (!isOnOffer || PayWithCoins())
            Close();
        else
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
    }

    protected override void OnShow()
    {
        Fill();
        Listen(User.BalanceChanged, Fill);
    }

    /// <summary>
    /// With neither a job nor an order the result is false, because a null order yields null.
    /// </summary>
    private bool PayWithCoins() =>
        _job is { } job ? StoreManager.PurchaseExpeditedConstruction(job, ConstructionOrder.ExpediteCost(job)) : _order?.BuyWithCoins() is not null;

    /// <summary>
    /// The money button's visibility is set before the branches, because ShowCoins reads it. An
    /// expedited job matches neither branch, so its earlier texts stay.
    /// </summary>
    private void Fill()
    {
        _face.SetFromSeed(AvatarSeed.GetSeedForBoard(stadiumPanel.Club));
        _developmentText.Active = _upgradeButton.Active = _order is { Cost: > 0 };
        _notEnoughFundsDisplay.Active = _order is { LacksFunds: true };
        if (_order is { } order)
            FillUpgrade(order);
        else if (_job is { _expedited: false } job)
            FillExpedite(job);
    }

    /// <summary>
    /// The price is written on the button first, as the development text reads it back from there.
    /// </summary>
    private void FillUpgrade(ConstructionOrder order)
    {
        _titleText.Term = ScriptTerms.DevelopmentConfirmation;
        _upgradeString.Text = StadiumTexts.Result(order.Club, order.Type, order.Level);
        _descString.Term = ScriptTerms.ThanksForInvestingInUpgrading;
        _upgradeButton.Text = Utils.GetFormattedCurrency(order.Cost);
        _upgradeButton.Enabled = !order.LacksFunds;
        _developmentText.Text = Utils.StringFormat(ScriptLocalization.DevelopmentWAvailableFunds, _upgradeButton.Text, Utils.GetFormattedCurrency(order.Funds));
        ShowCoins(order.CoinCost);
    }

    private void FillExpedite(ConstructionJob job)
    {
        _titleText.Term = ScriptTerms.ExpediteRequest;
        _upgradeString.Text = ScriptLocalization.The_Board;
        _descString.Term = ScriptTerms.ExpeditingDevelopmentSpeedUp;
        ShowCoins(ConstructionOrder.ExpediteCost(job));
    }

    /// <summary>
    /// The coin button is filled only when it is the sole way to pay and the user can afford it.
    /// </summary>
    private void ShowCoins(int price)
    {
        _coinButton.Text = StadiumTexts.Coins(price);
        _coinButton.Kind = _upgradeButton.Active || !User.CanAfford(price) ? ButtonKind.Plain : ButtonKind.Filled;
        _coinButton.Find<TermLabel>()!.Colour = User.CanAfford(price) ? Theme.Text : Theme.Bad;
    }

    private void AskForFunds()
    {
        Dismiss();
        Screens.Show(ScreenID.NotEnoughFunds);
    }

    private void Close()
    {
        Dismiss();
        stadiumPanel.UpdateConstructionDisplays();
    }
}
