namespace Pitchwright.Game;

/// <summary>A column on a card that barely lifts off the page, with a caption if it has a title.</summary>
public class Card : Column
{
    private readonly Caption _title = new() { Grow = 1 };
    private readonly Label _aside = new() { FontSize = Letter.Small, Weight = FontWeight.Medium, Colour = Theme.Quiet };
    private readonly Row _head;

    public Card()
    {
        Padding = Space.Card;
        Gap = Space.Row;
        Corners = Corner.Card;
        Background = Surface;
        Border = Theme.Edge;
        _head = new Row { Gap = Space.Row, Firm = true, Active = false, Children = [_title, _aside] };
    }

    /// <summary>The shade of every card.</summary>
    public static Fill Surface { get; } = Fill.Down(Colour.White.WithAlpha(0.065f), Colour.White.WithAlpha(0.03f));

    /// <summary>The term above the contents.</summary>
    public string Title
    {
        get => _title.Term;
        set
        {
            _title.Term = value;
            ShowHead();
        }
    }

    /// <summary>A name that no term holds, above the contents: a league's, a club's.</summary>
    public string TitleText
    {
        get => _title.Text;
        set
        {
            (_title.Term, _title.Text) = ("", Localization.Capitals(value));
            ShowHead();
        }
    }

    /// <summary>What stands at the right of the title.</summary>
    public string Aside
    {
        get => _aside.Text;
        set
        {
            _aside.Text = value;
            ShowHead();
        }
    }

    protected override Element? Build()
    {
        _head.Padding = new(0, 0, 0, Math.Max(0, Space.Row - 2 - Gap));
        Insert(0, _head);
        return null;
    }

    private void ShowHead() => _head.Active = _title.Text.Length > 0 || Aside.Length > 0;
}
