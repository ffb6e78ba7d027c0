namespace Pitchwright.Game;

/// <summary>One large number, and below it what it is.</summary>
public sealed class Figure : Column
{
    private readonly Label _value =
        new() { FontSize = 34, LineHeight = 1.2f, Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true, SmallestFontSize = Letter.Lead };

    public Figure(string term)
    {
        Grow = 1;
        Children = [_value, new TermLabel(term) { Colour = Theme.Quiet, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 11 }];
    }

    public string Value { get => _value.Text; set => _value.Text = value; }

    public Colour ValueColour { get => _value.Colour; set => _value.Colour = value; }

    /// <summary>A rating, in the colour that says how good it is.</summary>
    public float Rating { set => (Value, ValueColour) = (NumberText.Whole((int)value), Shades.OfRating(value)); }
}
