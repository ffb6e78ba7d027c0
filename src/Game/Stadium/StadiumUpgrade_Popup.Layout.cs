/*
 * Lays out the pop-up for a new stadium: a stepper for its rank, rows of facts about the chosen
 * one, and buttons to go back or buy. Build only creates and places the elements; a press on the
 * stepper goes to Step and one on the purchase button to PurchasePressed.
 */
namespace Pitchwright.Game;

public sealed partial class StadiumUpgrade_Popup
{
    private readonly FactRow _startingCapacity = new(ScriptTerms.BuildingSeatsAtFirst);
    private readonly FactRow _maxCapacity = new(ScriptTerms.BuildingSeatsAtMost);
    private readonly FactRow _ticketDemand = new(ScriptTerms.Matchday_Ticket_Demand);
    private readonly FactRow _fanbaseIncrease = new(ScriptTerms.BuildingMoreFans) { ValueColour = Theme.Good };
    /// <summary>
    /// Money and coins have a row each, and the coins their own colour, so that the two are not
    /// mistaken for one another.
    /// </summary>
    private readonly FactRow _cost = new(ScriptTerms.Cost);
    private readonly FactRow _price = new(ScriptTerms.BuildingInCoins) { ValueColour = Theme.Coins };
    private readonly AmountRow _timeText = new();
    /// <summary>
    /// These three are null until Build has run, so code that fills the pop-up must come after it.
    /// </summary>
    private BuildingCard _card = null!;
    private Stepper _rank = null!;
    private PushButton _upgradeBtn = null!;

    protected override Element Build() => _card = new BuildingCard(
        Icons.Construction,
        _rank = new Stepper { Stepped = Step },
        new Column { Children = [_startingCapacity, _maxCapacity, _ticketDemand, _fanbaseIncrease, _timeText, _cost, _price] },
        new Row
        {
            Gap = Space.Row,
            Children =
            [
                new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = Owner.StadiumPanelDismissed },
                _upgradeBtn = new PushButton { Kind = ButtonKind.Filled, Grow = 1, Clicked = PurchasePressed },
            ],
        });
}
