/*
 * Shows a brief notice with an icon and two lines of text, then hides itself. Both public methods
 * go through Show, which sets contents and duration and makes the row active; OnFrame counts the
 * time down and switches it off.
 */
namespace Pitchwright.Game;

/// <summary>A card or a substitution, announced over the pitch. Its seconds run only while it can be seen.</summary>
public sealed class PitchNotice : Row
{
    private readonly Image _icon = new() { Size = new(30) };
    private readonly Label _first = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly Label _second = new() { Colour = Theme.Quiet };
    private float _secondsLeft;

    public PitchNotice()
    {
        (Gap, Padding, Align, Corners, Background, Active) = (12, (Space.Card, Space.Row), Align.Centre, Corner.Control, Theme.Ink.WithAlpha(0.9f), false);
        Children = [_icon, new Column { Children = [_first, _second] }];
    }

    /// <summary>
    /// Card type 1 is shown as yellow, and any other number as red.
    /// </summary>
    public void ShowCardDisplay(Player player, int cardType) =>
        Show(
            Icons.Card,
            cardType == 1 ? Theme.Middling : Theme.Bad,
            player.PlayerName,
            cardType == 1 ? ScriptLocalization.YellowCard : ScriptLocalization.RedCard,
            seconds: 1);

    public void ShowSubDisplay(Player playerOn, Player playerOff) => Show(Icons.Substitution, Theme.Good, playerOn.PlayerName, playerOff.PlayerName, 2);

    /// <summary>
    /// Turns inactive in the first frame in which the remaining time reaches zero or less.
    /// </summary>
    protected override void OnFrame() => Active = (_secondsLeft -= Stage!.Clock.Delta) > 0;

    /// <summary>
    /// There is no queue: a new notice replaces the one on view and starts its own time.
    /// </summary>
    private void Show(Sprite icon, Colour tint, string first, string second, float seconds) =>
        (_icon.Sprite, _icon.Tint, _first.Text, _second.Text, _secondsLeft, Active) = (icon, tint, first, second, seconds, true);
}
