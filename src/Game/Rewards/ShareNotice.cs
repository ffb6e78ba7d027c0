namespace Pitchwright.Game;

/// <summary>A line at the top of the screen that says what was shared and where it lies. It goes by itself, or with a click.</summary>
public sealed class ShareNotice(string message) : ClickArea
{
    private const float SecondsShown = 8;

    protected override Element Build()
    {
        (Place, AnchoredPosition, Width) = (Place.TopCentre, new(0, -10), Math.Min(640, Stage!.Size.X - 2 * Space.Page));
        (Padding, Background, Border, Corners) = (Space.Card, Theme.Control, Colour.White.WithAlpha(0.2f), Corner.Card);
        Clicked = () => Destroy();
        return new Row
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Children =
            [
                new Image { Sprite = Icons.Check, Tint = Theme.Good, Size = new(24), Firm = true },
                new Label { Text = message, Wrap = true, Grow = 1 },
            ],
        };
    }

    protected override void OnStarted() => Destroy(SecondsShown);
}
