/*
 * Lays out the payment card from top to bottom: the face with its titles, the explanation, a
 * warning about missing funds, and the buttons. Texts that depend on the purchase are left empty
 * here, for Fill in the other half of the class to set. The buttons are wired here to that half's
 * methods for paying, asking for funds and dismissing.
 */
namespace Pitchwright.Game;

public sealed partial class FacilitiesUpgradePopUp
{
    private readonly Avatar _face = new() { Size = new(72), Firm = true };
    private readonly Caption _titleText = new();
    private readonly Label _upgradeString = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly TermLabel _descString = new() { FontSize = Letter.Lead, Wrap = true };
    private readonly Label _developmentText = new() { Colour = Theme.Quiet, Wrap = true };
    /// <summary>
    /// This row and the two buttons below are null until BuildCard has run, so Fill, which uses
    /// them straight away, must come after it.
    /// </summary>
    private Row _notEnoughFundsDisplay = null!;
    private PushButton _coinButton = null!;
    private PushButton _upgradeButton = null!;

    /// <summary>
    /// The assignments inside the list place an element on the card and keep a reference to it in
    /// one go.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Row { Gap = Space.Card, Align = Align.Centre, Children = [_face, new Column { Grow = 1, Children = [_titleText, _upgradeString] }] },
        new Column { Gap = Space.Row, Children = [_descString, _developmentText] },
        _notEnoughFundsDisplay = new Row
        {
            Padding = Space.Row + 2,
            Gap = Space.Row + 2,
            Align = Align.Centre,
            Corners = 10,
            Background = Theme.Bad.WithAlpha(0.14f),
            Children =
            [
                new Image { Sprite = Icons.Warning, Size = new(20), Tint = Theme.Bad },
                new TermLabel(ScriptTerms.BuildingLacksFunds) { Grow = 1, Wrap = true },
                new PushButton { Term = ScriptTerms.BuildingAskBoard, Kind = ButtonKind.Quiet, Height = 36, Firm = true, Clicked = AskForFunds },
            ],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            _coinButton = new PushButton { Icon = Icons.Coin, Deliberate = true, Clicked = CoinPurchasePressed },
            _upgradeButton = new PushButton { Icon = Icons.Money, Kind = ButtonKind.Filled, Deliberate = true, Clicked = FinancePurchasePress }),
    ];
}
