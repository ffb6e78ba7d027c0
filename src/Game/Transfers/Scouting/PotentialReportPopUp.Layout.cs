/*
 * Lays out the offer with its price and two buttons, leaving the player and the price blank for
 * OnShow to fill.
 */
namespace Pitchwright.Game;

public sealed partial class PotentialReportPopUp
{
    private PlayerInQuestion _who = null!;
    private CoinPrice _coinCost = null!;

    /// <summary>
    /// No_Thanks closes the card at once, while BuyTheReport leaves that to OnAccept, which keeps
    /// it open if the purchase fails.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.PotentialReport),
        _who = new PlayerInQuestion(),
        new Row
        {
            Gap = Space.Page,
            Align = Align.Centre,
            Children = [new TermLabel(ScriptTerms.PotentialReportOffer) { Grow = 1, Wrap = true, FontSize = Letter.Lead }, _coinCost = new CoinPrice()],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.No_Thanks, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.BuyTheReport, Icon = Icons.Scout, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAccept }),
    ];
}
