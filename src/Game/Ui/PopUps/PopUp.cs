namespace Pitchwright.Game;

/// <summary>A panel on a card in the middle of the screen. Override <see cref="BuildCard"/> for what stands on it.</summary>
public abstract class PopUp : BarePopUp
{
    private static readonly Fill Surface = Fill.Down(Colour.Rgb(0x1C2740), Colour.Rgb(0x141C2D));

    protected virtual float CardWidth => 540;

    protected sealed override Element Build() => new Column
    {
        Place = Place.Centre,
        Width = Math.Min(CardWidth, Stage!.Size.X - 2 * Space.Page),
        Padding = 24,
        Gap = Space.Page,
        Background = Surface,
        Border = Colour.White.WithAlpha(0.12f),
        Corners = Corner.Card,
        Children = BuildCard(),
    };

    /// <summary>The contents, from top to bottom.</summary>
    protected abstract IReadOnlyList<Element> BuildCard();

    protected static TermLabel Heading(string term) => new(term) { FontSize = Letter.Title, Weight = FontWeight.Bold, Wrap = true };

    /// <summary>The row at the bottom; what is to be done next stands last.</summary>
    protected static Row Buttons(params IReadOnlyList<Element> buttons) => new() { Gap = Space.Row + 4, Justify = Align.End, Children = buttons };
}
