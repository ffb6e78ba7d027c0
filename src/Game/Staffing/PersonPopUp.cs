namespace Pitchwright.Game;

/// <summary>A pop-up about one person: his face beside the heading, and his name below it.</summary>
public abstract class PersonPopUp : PopUp
{
    protected Avatar Face { get; } = new() { Size = new(84), Corners = Corner.Card, Background = StaffArt.Wall, Firm = true };

    protected TermLabel Title { get; } = Heading("");

    protected Label Subtitle { get; } = new() { Colour = Theme.Quiet, FontSize = Letter.Lead };

    /// <summary>False once it is on its way out, so that the second half of a double click does nothing.</summary>
    protected bool IsOpen => GetParentGroup()?.ActivePanel == this;

    protected Row Head(params IReadOnlyList<Element> aside) => new()
    {
        Gap = Space.Page,
        Align = Align.Centre,
        Children = [Face, new Column { Grow = 1, Gap = 2, Children = [Title, Subtitle] }, .. aside],
    };

    protected PushButton CancelButton(string term = ScriptTerms.No_Thanks) => new() { Term = term, Kind = ButtonKind.Quiet, Clicked = Dismiss };

    protected static PushButton BuyButton(string term, Action buy) =>
        new() { Term = term, Kind = ButtonKind.Filled, Deliberate = true, MinWidth = 150, Clicked = buy };

    /// <summary>The row at the bottom, with a price at its left.</summary>
    protected static Row PriceAndButtons(CoinPrice price, params IReadOnlyList<Element> buttons) =>
        new() { Gap = 12, Align = Align.Centre, Children = [price, new Element { Grow = 1 }, .. buttons] };
}
