namespace Pitchwright.Game;

/// <summary>A column on a card that barely lifts off the page, with a caption if it has a title.</summary>
public class Card : Column
{
    private readonly Label _aside = new() { FontSize = Letter.Small, Weight = FontWeight.Medium, Colour = Theme.Quiet };

    public Card()
    {
        Padding = Space.Card;
        Gap = Space.Row;
        Corners = Corner.Card;
        Background = Surface;
        Border = Theme.Edge;
    }

    /// <summary>The shade of every card.</summary>
    public static Fill Surface { get; } = Fill.Down(Colour.White.WithAlpha(0.065f), Colour.White.WithAlpha(0.03f));

    /// <summary>The term above the contents.</summary>
    public string? Title { get; init; }

    /// <summary>What stands at the right of the title.</summary>
    public string Aside { get => _aside.Text; set => _aside.Text = value; }

    protected override Element? Build()
    {
        if (Title is not null)
            Insert(0, new Row { Gap = Space.Row, Children = [new Caption(Title) { Grow = 1 }, _aside] });
        return null;
    }
}
