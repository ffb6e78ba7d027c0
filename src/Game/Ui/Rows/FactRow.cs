/*
 * Sets a name and a value side by side, with the name growing so that the value is pushed to the
 * right edge.
 */
namespace Pitchwright.Game;

/// <summary>What something is called, and at the right how much it is.</summary>
public sealed class FactRow : Row
{
    private readonly TermLabel _name;
    private readonly Label _value = new() { Weight = FontWeight.Medium, TextAlign = Align.End };

    /// <summary>
    /// The value may be left empty and set later through Value; the name stays as given here.
    /// </summary>
    public FactRow(string term, string value = "")
    {
        _name = new TermLabel(term) { Colour = Theme.Quiet, Grow = 1 };
        _value.Text = value;
        (Gap, MinHeight) = (Space.Row, 24);
        Children = [_name, _value];
    }

    public string Value { get => _value.Text; set => _value.Text = value; }

    public Colour ValueColour { get => _value.Colour; set => _value.Colour = value; }
}
