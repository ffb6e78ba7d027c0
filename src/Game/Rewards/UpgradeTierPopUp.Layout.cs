/*
 * Lays out the card for the next badge: avatar with the badge over its corner, words, a row with
 * effect and price, then three buttons. ShowNext fills these elements and hides _offer and
 * upgradeToNextTierBtn when there is nothing to take.
 */
namespace Pitchwright.Game;

public sealed partial class UpgradeTierPopUp
{
    private readonly Image _badge = new() { Place = Place.BottomRight, Size = new(60, 64) };
    private readonly Label _words = new();
    private readonly Label _effect = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium, Colour = Theme.Good, Grow = 1 };
    private readonly CoinPrice _cost = new() { FontSize = Letter.Title };
    /// <summary>
    /// Null until BuildCard assigns it, as is the button below, so ShowNext can only run once the
    /// card is built.
    /// </summary>
    private Row _offer = null!;
    private PushButton upgradeToNextTierBtn = null!;

    protected override float CardWidth => 580;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new PictureLead(new Element { Size = new(124, 112), Children = [new UserAvatar { Place = Place.TopLeft, Size = new(96) }, _badge] },
            Heading(ScriptTerms.Upgrade_Coaching_Badge), _words),
        _offer = new Row { Gap = Space.Card, Align = Align.Centre, Children = [_effect, _cost] },
        Buttons(
            new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.BadgeSeeAll, Clicked = PanelManager.Open<UpgradeCoachingBadgePopUp> },
            upgradeToNextTierBtn = new PushButton { Kind = ButtonKind.Filled, Deliberate = true, Clicked = TakeNext }),
    ];
}
