/*
 * Lays out the scout's offer: his face and words, then the price and the buttons. The avatar and
 * the price are fields because OnShow and ShowPrice fill them after the card is built.
 */
namespace Pitchwright.Game;

public sealed partial class ScoutSpeedupPurchase_Popup
{
    private readonly Avatar _scoutAvatar = new() { Size = new(96) };
    private readonly CoinPrice _costText = new() { FontSize = Letter.Title, Grow = 1 };

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new PictureLead(_scoutAvatar, Heading(ScriptTerms.ScoutSpeedUpTitle), new TermLabel(ScriptTerms.ScoutSpeedUpText)),
        Buttons(
            _costText,
            new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.StoreBuy, Kind = ButtonKind.Filled, Deliberate = true, MinWidth = 120, Clicked = PurchasePressed }),
    ];
}
