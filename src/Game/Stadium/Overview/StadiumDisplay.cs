/*
 * Puts the stadium's picture, its present seats, the next step with its price, and any work under
 * way on one card. Show refreshes all of it from the club. The next step is more seats as long as
 * these can be had, and only then a new stadium.
 */
namespace Pitchwright.Game;

/// <summary>The overview's card of the stadium: its seats now, and after the next step.</summary>
public sealed class StadiumDisplay : Card
{
    private readonly StadiumView _picture;
    private readonly AmountRow _currentCapacityText = new();
    private readonly AmountRow _newCapacityText = new();
    private readonly AmountRow _costText = new();
    private readonly StadiumConstructionView _work;

    public StadiumDisplay(Stadium_Panel stadium, GroundsPainter painter)
    {
        Title = ScriptTerms.Stadium;
        Children =
        [
            _picture = new(painter),
            new Column { Firm = true, Children = [_currentCapacityText, _newCapacityText, _costText] },
            _work = new(stadium) { Firm = true },
        ];
    }

    public void Show(Club club)
    {
        _picture.UpdateStadium(club);
        // Must come before the rows below are switched, since they read _work.Active.
        _work.UpdateStatus();
        _currentCapacityText.Show(ScriptLocalization.CurrentCapacityAmount, club.GetCapacity(true));

        // Work that is under way names its own result, which need not be the next step.
        _newCapacityText.Active = _costText.Active = !_work.Active && club.CanUpgradeStadium();
        // Seats are priced in money, a new stadium in coins. The new one is counted with its first
        // seating tier, so a club at stadium tier 2 sees the capacity of tier 3 with seating 1. If
        // neither can be had, the old texts stay in the rows, but these are inactive then.
        if (club.CanUpgradeSeating(out var extraSeats, out var cost))
            ShowNext(club.GetCapacity(false) + extraSeats, Utils.GetFormattedCurrency(cost));
        else if (club.CanUpgradeStadium())
            ShowNext(Club.GetCapacity(club.GetStadiumTier() + 1, 1), StadiumTexts.Coins(ConstructionOrder.Next(club, ConstructionType.stadium).CoinCost));
    }

    /// <summary>
    /// Takes the price as finished text because the two callers use different currencies. It leaves
    /// the visibility of the rows to Show.
    /// </summary>
    private void ShowNext(int seats, string price)
    {
        _newCapacityText.Show(ScriptLocalization.NewCapacityAmount, seats);
        _costText.Show(ScriptLocalization.UpgradeCostAmount, price);
    }
}
