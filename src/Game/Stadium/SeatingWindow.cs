/*
 * Lets the user choose a seating tier and order it. The chosen tier, _potentialTier, drives
 * everything: Step changes it, UpdateStatus keeps it valid, shows it in the grounds and sets what
 * is active, UpdateText writes the figures, and UpgradePressed hands the matching order to the
 * owner. OnShow drops the choice at each new showing, unless ComeBack has asked to keep it.
 */
namespace Pitchwright.Game;

/// <summary>The card of the stadium: the user steps through its seating and sees each step stand, or goes on to a new stadium.</summary>
public sealed partial class SeatingWindow(Stadium_Panel parentPanel) : StadiumWindow(parentPanel)
{
    /// <summary>
    /// The tier chosen with the stepper, not the one that is built. After UpdateStatus it is never
    /// below the club's own.
    /// </summary>
    private int _potentialTier;
    /// <summary>
    /// Holds for one showing only; OnShow clears it.
    /// </summary>
    private bool _keepsTier;

    /// <summary>
    /// Made afresh at each use, so it matches the tier chosen at that moment.
    /// </summary>
    private ConstructionOrder Order => new(Club, ConstructionType.seating, _potentialTier);

    /// <summary>Shows itself with the seats that were chosen before.</summary>
    public void ComeBack()
    {
        // Has to be set before BringIn, because OnShow reads it.
        _keepsTier = true;
        BringIn();
    }

    public override void UpdateStatus()
    {
        // A new stadium comes before seating work if both are asked for; either one blocks the
        // choice of seats.
        var (current, job) = (Club.GetSeatingTier(), Owner.JobOf(ConstructionType.stadium) ?? Owner.JobOf(ConstructionType.seating));
        // While work runs the choice falls back to what is built. Otherwise it is only lifted to
        // it: a choice of 0 with tier 3 built becomes 3.
        _potentialTier = job is null ? Math.Max(_potentialTier, current) : current;
        // Previews the chosen seats in the model; a tier that is not above the club's own ends the
        // preview.
        Owner.Grounds.SetSeatingLevel(_potentialTier);
        _card.Show(ScriptLocalization.Stadium, Club.GetStadiumTier(), ConstructionType.stadium);
        _constructionDisplay.UpdateStatus(job);
        _regularDisplay.Active = job is null;

        var isFull = current == Club.GetMaxSeatingTier();
        var newStadium = ConstructionOrder.Next(Club, ConstructionType.stadium);
        _devStadiumBtn.Enabled = newStadium.IsAllowed;
        // The button for a new stadium stands out only when it is the way forward: all seats
        // built, no work running and the order allowed.
        _devStadiumBtn.Kind = isFull && job is null && newStadium.IsAllowed ? ButtonKind.Filled : ButtonKind.Plain;
        var mustWait = newStadium.Refusal == BuildRefusal.NeedsSeatsFirst;
        // With the seating full, the text says either that nothing is left to build or that the
        // seats are complete. The line below decides whether it is seen, and a stadium that must
        // wait for seats shows its reason even during work.
        _refusal.Text = mustWait || newStadium.Refusal == BuildRefusal.FullyUpgraded ? StadiumTexts.Refusal(newStadium) : ScriptLocalization.BuildingSeatsFull;
        _refusal.Active = mustWait || (isFull && job is null);
        _moreSeats.Active = _upgradeButton.Active = !isFull && job is null;
        UpdateText(current);
    }

    protected override void OnShow()
    {
        // Zero stands for no choice, and UpdateStatus raises it to the built tier.
        if (!_keepsTier)
            _potentialTier = 0;
        _keepsTier = false;
        base.OnShow();
    }

    private void UpdateText(int current)
    {
        // Seats of the chosen tier in the present stadium, not in a new one.
        var (order, seats) = (Order, Club.GetCapacity(Club.GetStadiumTier(), _potentialTier));
        _progressBar.SetProgress(current, _potentialTier);
        _currentCapacityText.Show(ScriptLocalization.CurrentCapacityAmount, Club.GetCapacity(false));
        _ticketDemandTxt.Show(Localization.Text("MATCHDAY TICKET DEMAND: {0}"), Club.GetTicketDemand());
        _stepper.Show(NumberText.Whole(seats), canLower: _potentialTier > current, canRaise: _potentialTier < Club.GetMaxSeatingTier());
        // If the order is not allowed, this row and the next three get null instead of a figure,
        // and the button asks the user to choose seats.
        _newCapacityText.Show(ScriptLocalization.NewCapacityAmount, order.IsAllowed ? seats : null);
        _costText.Show(ScriptLocalization.UpgradeCostAmount, order.IsAllowed ? Utils.GetFormattedCurrency(order.Cost) : null);
        _durationText.Show(ScriptLocalization.ConstructionDurationAmountWeeks, order.IsAllowed ? StadiumTexts.Weeks(order.Days) : null);
        _capacityMeanwhile.Show(ScriptLocalization.BuildingCapacityMeanwhile, order.IsAllowed ? Club.GetCapacityDuringSeatingWork() : null);
        (_upgradeButton.Enabled, _upgradeButton.Term) = (order.IsAllowed, order.IsAllowed ? ScriptTerms.Upgrade_Seating : ScriptTerms.BuildingChooseSeats);
    }

    private void Step(int step)
    {
        // Only the upper end is capped here. A step below the built tier is undone by
        // UpdateStatus: from 3 down to 2 with tier 3 built gives 3 again.
        _potentialTier = Math.Min(_potentialTier + step, Club.GetMaxSeatingTier());
        UpdateStatus();
    }

    private void UpgradePressed() => Owner.OnUpgrade(Order);
}
