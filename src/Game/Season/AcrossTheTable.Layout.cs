/*
 * Builds the conversation: a speaker before a wall with floodlights, his words, and the two
 * answers below. Build makes _words, picks Wide or Upright by the stage's orientation, and wraps
 * that table in a Listener so that a press ends the sentence. Seat and Say fill the fields
 * declared here, and Say needs Build to have run, because _words is null before it.
 */
namespace Pitchwright.Game;

public abstract partial class AcrossTheTable
{
    private static readonly Colour Wall = Colour.Rgb(0x14213B);

    private readonly Avatar _face = new() { Shoulders = true, Size = new(394, 420) };
    private readonly Floodlights _lights = new() { View = Floodlights.Mast, Dim = 0.15f };
    private readonly Element _edge = new() { Height = 3 };
    private readonly ClubBadge _badge = new() { Size = new(48, 52) };
    private readonly Label _name = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Caption _post = new() { Colour = Theme.Middling, Weight = FontWeight.Bold };
    private readonly Row _pages = new() { Gap = 6, Height = 6 };
    private SpokenText _words = null!;

    protected sealed override Element Build()
    {
        // Made here and not in a field initialiser, since it refers to _face; it must come before
        // Wide and Upright, whose Speech places it among its children.
        _words = new SpokenText { Speaker = _face, Grow = 1, FontSize = 24, LineHeight = 1.35f, Fit = true, SmallestFontSize = Letter.Lead };
        var table = Stage!.IsPortrait ? Upright() : Wide();
        return new Column
        {
            Place = Place.Centre,
            AnchoredPosition = new(0, -24),
            Width = Stage.IsPortrait ? 672 : 1020,
            Corners = Corner.Card,
            Background = Colour.Rgb(0x101A2E),
            Border = Colour.White.WithAlpha(0.12f),
            Children = [new Listener(_words) { Children = [table] }, _edge, new Row { Padding = Space.Page, Gap = Space.Card, Children = [No, Yes] }],
        };
    }

    private static Element Dot(bool reached) => new() { Size = new(22, 6), Corners = 3, Background = reached ? Theme.Text : Colour.White.WithAlpha(0.14f) };

    private Element Wide()
    {
        (_face.Place, _face.AnchoredPosition) = (Place.BottomLeft, new(44, 0));
        (_lights.Place, _lights.Width) = (Place.Left, 480);
        // The face is 420 high in a table of 350, so its head rises 70 above the edge. That works
        // because it stands beside Room and not inside it, where it would be clipped. It ends at
        // 44 + 394 = 438, short of the words, which start at 480.
        return new Element
        {
            Height = 350,
            Children =
            [
                Room(new Element { Place = Place.Left, Width = 482, Background = Fill.Across(Wall.WithAlpha(0), Wall) }),
                _face,
                Speech(new(480, 28, 32, Space.Page)),
            ],
        };
    }

    private Element Upright()
    {
        (_face.Place, _face.AnchoredPosition) = (Place.BottomCentre, new(0, 340));
        (_lights.Place, _lights.Height) = (Place.Top, 350);
        // Raised by 340 in a table of 690, the face rests 350 below the top, where the lights end;
        // the words start at 374, leaving a gap of 24.
        return new Element { Height = 690, Children = [Room(), _face, Speech(new(32, 374, 32, Space.Page))] };
    }

    /// <summary>The wall and the window on the ground; only their upper corners are round.</summary>
    private Element Room(params IReadOnlyList<Element> curtain) => new()
    {
        Clips = true,
        Children = [new Element { OffsetMin = new(0, -Corner.Card), Corners = Corner.Card, Clips = true, Background = Wall, Children = [_lights, .. curtain] }],
    };

    private Column Speech(Edges padding) => new()
    {
        Padding = padding,
        Gap = Space.Card,
        Children =
        [
            new Row { Gap = Space.Card, Align = Align.Centre, Firm = true, Children = [_badge, new Column { Grow = 1, Children = [_name, _post] }] },
            new Element { Height = 1, Background = Theme.Edge },
            _words,
            _pages,
        ],
    };

    /// <summary>
    /// Covers the table but not the row of answers, which lies outside it, so pressing No or Yes
    /// doesn't go through here.
    /// </summary>
    private sealed class Listener(SpokenText words) : Element
    {
        protected override bool AnswersPointer => true;

        protected override bool OnPress(PointerEvent pointer)
        {
            words.Finish();
            return true;
        }
    }
}
