namespace Pitchwright.Game;

/// <summary>A number of a player's card, and below it what it is.</summary>
public sealed class CardFigure : Column
{
    private readonly Label _value = new()
    {
        FontSize = Letter.Title,
        LineHeight = 1.15f,
        Weight = FontWeight.Bold,
        Fit = true,
        SmallestFontSize = Letter.Small,
    };
    private readonly TermLabel _meaning = new() { FontSize = Letter.Small, Colour = Theme.Quiet, Fit = true, SmallestFontSize = 10 };

    public CardFigure(string term = "")
    {
        (Grow, _meaning.Term) = (1, term);
        Children = [_value, _meaning];
    }

    public string Value
    {
        set => _value.Text = value;
    }

    public Colour Colour
    {
        set => _value.Colour = value;
    }

    /// <summary>What it is, where no fixed term says it.</summary>
    public string Meaning
    {
        set => _meaning.Text = value;
    }
}
