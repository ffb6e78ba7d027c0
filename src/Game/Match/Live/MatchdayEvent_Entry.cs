/*
 * Lays out one event of a match as a row of minute, tinted sign and name, with a thin line drawn
 * along its upper edge.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A goal or a card: the minute, a sign, the player.</summary>
public class MatchdayEvent_Entry : Row
{
    public MatchdayEvent_Entry(string minute, string name, Sprite icon, Colour tint)
    {
        (Gap, Padding, Align) = (Space.Row, (0, 7), Align.Start);
        Names.Add(new Label { Text = name, Weight = FontWeight.Medium, Fit = true, SmallestFontSize = 11 });
        Children =
        [
            new Label { Text = minute, Width = 40, Weight = FontWeight.Bold, Colour = Theme.Quiet, Fit = true },
            new Image { Sprite = icon, Tint = tint, Size = new(18) },
            Names,
        ];
    }

    /// <summary>
    /// Filled by the constructor with the first name; a derived entry can add further lines below
    /// it once the base constructor has run.
    /// </summary>
    protected Column Names { get; } = new() { Grow = 1 };

    protected override void Draw(SKCanvas canvas, float width, float height) => Brush.Line(canvas, new(0, 0.5f), new(width, 0.5f), Theme.Edge);
}
