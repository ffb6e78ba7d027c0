namespace Pitchwright.Game;

/// <summary>What something is called, how full it is, and its number.</summary>
public sealed class MeterRow : Row
{
    private readonly TermLabel _name;
    private readonly Bar _bar = new() { Grow = 1, AlignSelf = Align.Centre };
    private readonly Label _number = new() { Width = 30, Weight = FontWeight.Medium, TextAlign = Align.End };

    /// <param name="nameWidth">The room for the name, the same for all rows that stand together.</param>
    public MeterRow(string term, float nameWidth = 90)
    {
        (Gap, MinHeight) = (Space.Row, 24);
        Children = [_name = new TermLabel(term) { Colour = Theme.Quiet, Width = nameWidth, Fit = true, SmallestFontSize = 11 }, _bar, _number];
    }

    public string Term { set => _name.Term = value; }

    /// <summary>Something that is full at 100.</summary>
    public float Percent { set => Show((int)value, value / 100, Shades.OfCondition(value)); }

    public void Show(int number, float share, Colour colour)
    {
        _number.Text = NumberText.Whole(number);
        (_bar.Value, _bar.Fill) = (share, colour);
    }
}
