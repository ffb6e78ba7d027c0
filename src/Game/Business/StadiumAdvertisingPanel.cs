/*
 * Fills the advertising tab for a club and wires each tile to its purchase. Show makes a new
 * StadiumAdvertising, reads its places into lists, hands each place to its tile and then sums up
 * the same lists for the totals. The click handlers hold on to that object, so each call of Show
 * replaces them along with the figures.
 */
namespace Pitchwright.Game;

/// <summary>Who advertises in the stadium and what it brings. For a free place, coins send the commercial manager looking.</summary>
public sealed partial class StadiumAdvertisingPanel() : FinanceTab(ScreenID.Advertising)
{
    protected override void Show(Club club, FinanceController books)
    {
        var stadium = new StadiumAdvertising(club);
        // Lists, because the places are read by index and then again for the sums and counts.
        var (boards, premium) = (stadium.Billboards.ToList(), stadium.PremiumPlaces.ToList());
        foreach (var (slot, tile) in _advertisingTiles.Index())
            Show(tile, boards[slot], () => stadium.OnSelectAdvertising(slot));
        // The premium places are matched by position: 0 is the scoreboard, 1 the digital partner,
        // 2 the naming rights.
        Show(_scoreboardTile, premium[0], () => stadium.OnSelectPremiumAdvertising(PremiumAdvertisingType.ScoreboardPartner));
        Show(_digitalTile, premium[1], () => stadium.OnSelectPremiumAdvertising(PremiumAdvertisingType.DigitalPartner));
        Show(_namingRightsTile, premium[2], stadium.OnSelectNamingRights);

        _clubBadge.SetBadge(club);
        _groundName.Text = club.GetGroundName();
        var (fromBoards, fromPremium) = (StadiumAdvertising.RevenueOf(boards), StadiumAdvertising.RevenueOf(premium));
        _billboardRevenue.Runs = SumAndCount(fromBoards, StadiumAdvertising.CountTaken(boards), books.GetNumStadiumAdvertisingSlots());
        _premiumRevenue.Runs = SumAndCount(fromPremium, StadiumAdvertising.CountTaken(premium), premium.Count);
        // Widened before adding, so that two large int sums can't overflow.
        _totalRevenue.Text = Money((long)fromBoards + fromPremium);
    }

    /// <summary>
    /// The count follows the sum in a quieter tone: three taken of eight gives "3/8".
    /// </summary>
    private static TextRun[] SumAndCount(int sum, int taken, int places) => [new(Money(sum)), new($"  {taken}/{places}", Theme.Quiet, FontWeight.Regular)];

    private static void Show(StadiumAdvertisingTile tile, AdvertisingPlace place, Action buy)
    {
        tile.Show(place);
        var text = Utils.StringFormat(ScriptLocalization.MoneyPushQuestion, place.Price);
        // Null also clears a handler left from an earlier Show. An affordable price is confirmed
        // first; otherwise buy runs at once, without the question.
        tile.Clicked = place.State != AdvertisingPlace.Status.Free ? null
            : User.CanAfford(place.Price) ? () => PanelManager.Instance.Ask(new(ScriptLocalization.Stadium_Advertising, text, buy))
            : buy;
    }
}
