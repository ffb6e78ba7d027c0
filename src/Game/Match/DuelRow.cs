/*
 * Compares one figure of two sides in a row. The constructor fixes the name and the kit colours,
 * and Show can be called again and again to set numbers and bars.
 */
namespace Pitchwright.Game;

/// <summary>One figure of two sides: the numbers outside, and bars that grow from its name in the middle.</summary>
public sealed class DuelRow : Row
{
    private readonly Label _left = Number(Align.Start);
    private readonly Label _right = Number(Align.End);
    /// <summary>
    /// Turned by half a circle so that it fills from the middle outwards, mirroring the right one.
    /// </summary>
    private readonly Bar _leftBar = new() { Grow = 1, Height = 8, Corners = 4, Rotation = 180 };
    private readonly Bar _rightBar = new() { Grow = 1, Height = 8, Corners = 4 };

    public DuelRow(string term, bool homeIsLeft, float nameWidth)
    {
        (Gap, Align) = (Space.Row, Align.Centre);
        (_leftBar.Fill, _rightBar.Fill) = (MatchKits.BarOf(homeIsLeft), MatchKits.BarOf(!homeIsLeft));
        var name = new TermLabel(term) { Width = nameWidth, Colour = Theme.Quiet, TextAlign = Align.Centre, Fit = true };
        Children = [_left, _leftBar, name, _rightBar, _right];
    }

    public float NumberWidth { init => _left.Width = _right.Width = value; }

    /// <param name="whole">What fills a bar; without it, the two together.</param>
    public void Show(int left, int right, int? whole = null, Func<long, string>? write = null)
    {
        // At least 1, so that 0 against 0 gives empty bars and no division by zero. The float
        // keeps the fractions: 3 against 1 fills 0.75 and 0.25, or 0.3 and 0.1 with a whole of 10.
        // On a tie both numbers get the strong colour.
        var full = (float)Math.Max(1, whole ?? left + right);
        write ??= NumberText.Whole;
        (_left.Text, _left.Colour, _leftBar.Value) = (write(left), left >= right ? Theme.Text : Theme.Quiet, left / full);
        (_right.Text, _right.Colour, _rightBar.Value) = (write(right), right >= left ? Theme.Text : Theme.Quiet, right / full);
    }

    private static Label Number(Align align) => new() { Width = 46, FontSize = Letter.Lead, Weight = FontWeight.Bold, TextAlign = align };
}
