/*
 * Lets the user look through stadium tiers, from the club's own up to Limit, and ask for an
 * upgrade to the one in view. The chosen tier is the only state, and the order is made anew from
 * it at each read. Showing picks the first tier and draws the card; each step clamps the tier and
 * draws again, which also sets the model of the grounds to it. Both the back key and the purchase
 * hand the place back to the seating card through the owner.
 */
namespace Pitchwright.Game;

/// <summary>The stadiums that the club could move into. It takes the place of the stadium's card, so that each is seen while it is chosen.</summary>
public sealed partial class StadiumUpgrade_Popup(Stadium_Panel parentPanel) : StadiumWindow(parentPanel)
{
    private int _previewTier = 1;

    private int Limit => ConstructionController.HighestOrder(Club, ConstructionType.stadium);

    private ConstructionOrder Order => new(Club, ConstructionType.stadium, _previewTier);

    public override void UpdateStatus()
    {
        var (order, tier) = (Order, _previewTier);
        Owner.Grounds.SetStadiumLevel(tier, 1);
        _card.Show(
            Utils.StringFormat(ScriptLocalization.DevelopNewLevelStadium, tier), Utils.StringFormat(ScriptLocalization.BuildingYoursIs, Club.GetStadiumTier()));
        _rank.Show(Utils.StringFormat(ScriptLocalization.BuildingLevel, tier), canLower: tier > Club.GetStadiumTier(), canRaise: tier < Limit);
        _startingCapacity.Value = NumberText.Whole(Club.GetCapacity(tier, 1));
        _maxCapacity.Value = NumberText.Whole(Club.GetCapacity(tier, Club.GetMaxSeatingTier()));
        _ticketDemand.Value = NumberText.Whole(Club.GetTicketDemand());
        _fanbaseIncrease.Value = NumberText.Percent(order.FanbaseIncrease);
        _timeText.Show(ScriptLocalization.NumDays, order.IsAllowed ? order.Days : null);
        _cost.Value = order is { IsAllowed: true, Cost: > 0 } ? Utils.GetFormattedCurrency(order.Cost) : ScriptLocalization.NotApplicable;
        _price.Value = order.IsAllowed ? Utils.GetFormattedCoins(order.CoinCost) : ScriptLocalization.NotApplicable;
        _upgradeBtn.Text = Utils.StringFormat(ScriptLocalization.UpgradeStadiumToLevel, tier);
        _upgradeBtn.Enabled = order.IsAllowed;
    }

    protected override void OnShow()
    {
        // This must come before the base call, which draws from the tier. A club at tier 2 with a
        // limit of 5 opens on 3; one already at 5 stays on 5.
        _previewTier = Math.Min(Club.GetStadiumTier() + 1, Limit);
        base.OnShow();
    }

    protected internal override bool OnBackKey()
    {
        Owner.StadiumPanelDismissed();
        return true;
    }

    private void Step(int step)
    {
        // Math.Clamp throws if its lower bound is above its upper, so Limit must not fall below
        // the club's own tier.
        _previewTier = Math.Clamp(_previewTier + step, Club.GetStadiumTier(), Limit);
        UpdateStatus();
    }

    private void PurchasePressed()
    {
        // The seats come back first, so that the upgrade pop-up is brought in last. The tier is
        // unchanged by then, and OnUpgrade drops an order that is not allowed.
        Owner.StadiumPanelDismissed();
        Owner.OnUpgrade(Order);
    }
}
