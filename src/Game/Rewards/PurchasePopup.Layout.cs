/*
 * Lays out the card that asks about one purchase. BuildCard only places the elements and ties the
 * buy button to PurchasePressed; SetPurchaseType fills them in for the purchase at hand.
 */
namespace Pitchwright.Game;

public sealed partial class PurchasePopup
{
    private readonly PurchasePicture _icon = new() { Height = 190, Padding = Space.Card };
    private readonly Label _nameText = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, Wrap = true };
    private readonly Label _descriptionText = new() { FontSize = Letter.Lead, Colour = Theme.Quiet, Wrap = true, LineHeight = 1.4f };
    /// <summary>
    /// Holds either the effect in green or, in another colour, the reason why it can't be bought.
    /// </summary>
    private readonly Label _infoText = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium, Colour = Theme.Good, Wrap = true, Grow = 1 };
    /// <summary>
    /// Active only for the manager's trip, and then only if the club has a manager.
    /// </summary>
    private readonly Avatar avatar = new() { Size = new(48) };
    private readonly CoinPrice _costText = new() { FontSize = Letter.Title, Grow = 1 };
    private readonly PushButton _buy = new() { Term = ScriptTerms.StoreBuy, Kind = ButtonKind.Filled, Deliberate = true, MinWidth = 120 };

    protected override IReadOnlyList<Element> BuildCard()
    {
        // Set here because a field initialiser can't refer to a method of the instance.
        _buy.Clicked = PurchasePressed;
        return
        [
            _icon,
            new Column
            {
                Gap = Space.Row,
                Children = [_nameText, _descriptionText, new Row { Gap = Space.Card, Align = Align.Centre, Children = [avatar, _infoText] }],
            },
            Buttons(
                _costText,
                new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss },
                _buy),
        ];
    }
}
