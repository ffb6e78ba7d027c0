/*
 * Draws a speaker at a table in front of a PressWall, with a card for what is said. Build picks
 * the arrangement: in portrait the room stands above a strip 590 high that holds the card,
 * otherwise the card lies over the right side of a room that fills the element. Seat only changes
 * elements kept in fields, so the next speaker can take the chair without another Build.
 * Proceedings is read while Build runs and has to be set before that.
 */
namespace Pitchwright.Game;

/// <summary>Somebody behind the microphones, with his name on the table, and beside or below him a card for what is said.</summary>
public sealed class PressRoom : Element
{
    private const float TableHeight = 150;

    private readonly PressWall _wall = new();
    private readonly Label _name = new() { FontSize = 26, Weight = FontWeight.Black, Colour = Newsprint.Ink, TextAlign = Align.Centre, Fit = true };
    private readonly Label _club = new() { Weight = FontWeight.Medium, Colour = Newsprint.Grey, TextAlign = Align.Centre, Fit = true };

    public Avatar Sitter { get; } = new() { Shoulders = true, Place = Place.BottomCentre, AnchoredPosition = new(0, TableHeight - 6), Size = new(432, 460) };

    /// <summary>What stands on the card, from top to bottom.</summary>
    public IReadOnlyList<Element> Proceedings { get; set; } = [];

    private static Sprite Microphones => ArtFiles.Get("press/microphones");

    public void Seat(Portrait? face, string name, Club club, Club host)
    {
        Sitter.Showing(face);
        (_name.Text, _club.Text) = (name, club.ClubName);
        // The wall follows the host and the name plate the speaker's own club, so the wall stays
        // the home side's while the away manager talks.
        _wall.SetClub(host);
    }

    protected override Element Build()
    {
        var card = new Column
        {
            Padding = 28,
            Gap = Space.Card,
            Corners = Corner.Card,
            Background = Fill.Down(Colour.Rgb(0x1C2740), Colour.Rgb(0x141C2D)),
            Border = Colour.White.WithAlpha(0.12f),
            Children = Proceedings,
        };
        if (Stage!.IsPortrait)
        {
            card.Grow = 1;
            var room = new Element { Grow = 1, Children = [_wall, Chair(Place.Fill, width: null)] };
            return new Column { Children = [room, new Column { Height = 590, Padding = Space.Page, Background = Theme.Ink, Children = [card] }] };
        }
        (card.Place, card.AnchoredPosition, card.Size) = (Place.CentreRight, new(-48, 0), new(560, 560));
        // This table carries on, to both sides, the one that the chair brings along within its
        // 672.
        return new Element { Children = [_wall, Table(), Chair(Place.Left, width: 672), card] };
    }

    private static Column Table() => new()
    {
        Place = Place.Bottom,
        Height = TableHeight,
        Children =
        [
            new Element { Height = 34, Background = Fill.Down(Colour.Rgb(0x46536E), Colour.Rgb(0x323D55)) },
            new Element { Grow = 1, Background = Fill.Down(Colour.Rgb(0x172033), Theme.Ink) },
        ],
    };

    /// <summary>
    /// The order of the children is the order from back to front. The sitter starts at 144 and the
    /// table reaches up to 150, so its edge hides the lowest 6 of him; the microphones start at 122
    /// and stand in front of both. Sitter and the two labels are single elements, so a room can
    /// hold one chair.
    /// </summary>
    private Element Chair(Place place, float? width) => new()
    {
        Place = place,
        Width = width,
        Children =
        [
            Sitter,
            Table(),
            new Image { Sprite = Microphones, Place = Place.BottomCentre, AnchoredPosition = new(0, TableHeight - 28), Size = new(300, 150) },
            new Column
            {
                Place = Place.BottomCentre,
                AnchoredPosition = new(0, 24),
                Size = new(360, 72),
                Padding = (Space.Card, 0),
                Justify = Align.Centre,
                Corners = 4,
                Background = Fill.Down(Newsprint.Paper, Newsprint.Box),
                Children = [_name, _club],
            },
        ],
    };
}
