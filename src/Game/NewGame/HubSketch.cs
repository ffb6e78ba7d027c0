/*
 * Draws a small picture of the hub from bare elements, with no text and nothing to click. The
 * constructor makes the match and the button, sets them among tiles with Down and Across, and
 * joins the page to a rail of icons. An upright sketch has the rail below the page, a wide one to
 * its left. The club's colour tints the match, the button and the first icon.
 */
namespace Pitchwright.Game;

/// <summary>The hub in small and without words, in a club's colour: its rail, the next match, the button and some tiles.</summary>
public sealed class HubSketch : Element
{
    /// <summary>
    /// Widths of the four bars that stand for lines of text in a tile.
    /// </summary>
    private static readonly int[] LineWidths = [34, 70, 54, 62];

    /// <summary>
    /// The size is fixed, 214 by 380 or 480 by 270, and the sketch doesn't catch the pointer, so it
    /// can lie inside something that is clicked.
    /// </summary>
    public HubSketch(Colour colour, Sprite badge, bool upright)
    {
        (Place, Size) = (Place.Centre, upright ? new(214, 380) : new(480, 270));
        (Corners, Clips, Background, Border, CatchesPointer) = (Corner.Control, true, Theme.Ink, Colour.White.WithAlpha(0.25f), false);
        var match = new Element
        {
            Grow = 3,
            Corners = 6,
            Background = Fill.Slanted(colour, Colour.Lerp(colour, Theme.Page, 0.75f)),
            Children = [new Image { Sprite = badge, Place = Place.Centre, Size = new(64, 70) }],
        };
        var advance = new Element
        {
            Height = 22,
            Corners = 6,
            Background = colour,
            Children = [new Image { Sprite = Icons.Advance, Place = Place.Centre, Size = new(14) }],
        };
        // Upright, the match, the button and two rows of two tiles are stacked. Wide, the match
        // stands beside a tile with the button under it, above a row of three tiles.
        var page = upright
            ? Down(match, advance, Across(Tile(), Tile()), Across(Tile(), Tile()))
            : Down(Across(match, Down(Tile(), advance)), Across(Tile(), Tile(), Tile()));
        page.Padding = Space.Row;
        Line frame = upright ? new Column { Children = [page, Rail(new Row { Height = 30 }, colour)] } : new Row
        {
            Children = [Rail(new Column { Width = 32 }, colour), page],
        };
        Children = [frame];
    }

    /// <summary>
    /// With 1.5 against the 3 of the match, this column gets half the match's share of the width in
    /// the wide sketch.
    /// </summary>
    private static Column Down(params IReadOnlyList<Element> parts) => new() { Grow = 1.5f, Gap = 6, Children = parts };

    private static Row Across(params IReadOnlyList<Element> parts) => new() { Grow = 3, Gap = 6, Children = parts };

    private static Column Tile() => new()
    {
        Grow = 1,
        Padding = Space.Row,
        Justify = Align.Fill,
        Corners = 6,
        Background = Theme.Control.WithAlpha(0.7f),
        Children = [.. LineWidths.Select(width => new Element
        {
            Size = new(width, 4),
            AlignSelf = Align.Start,
            Corners = 2,
            Background = Theme.Faint.WithAlpha(0.5f),
        })],
    };

    /// <summary>
    /// Takes a row or a column whose thickness the caller has set, so the same icons can run along
    /// the bottom or down the side. Only icon 0 is tinted, as if its page were open.
    /// </summary>
    private static Line Rail(Line rail, Colour colour)
    {
        (rail.Padding, rail.Justify, rail.Align, rail.Background) = (Space.Row, Align.Fill, Align.Centre, Colour.Black.WithAlpha(0.4f));
        rail.Children = [.. new[] { Icons.Home, Icons.Inbox, Icons.Squad, Icons.Transfers, Icons.League, Icons.Finance }
            .Select((icon, number) => new Image { Sprite = icon, Size = new(14), Tint = number == 0 ? Colour.Lerp(colour, Colour.White, 0.5f) : Theme.Faint })];
        return rail;
    }
}
