/*
 * Lays out the card in two shapes, chosen by Stage.IsPortrait: Wide puts the words beside the
 * face, Upright puts them below it, and both take the name, the words and the aside from Speech.
 * Building also fills the fields that Introduce, Light and Offer write to, so those can be called
 * only after Build has run. Arranged is used later, each time Offer brings new answers, and places
 * them in the bar at the foot of the card.
 */
using SkiaSharp;

namespace Pitchwright.Game;

public sealed partial class TalkCard
{
    /// <summary>
    /// Callers make their emblem in this height before handing it to Introduce. The row that takes
    /// it is 56 high, so a larger value soon outgrows it.
    /// </summary>
    public const float EmblemHeight = 52;

    /// <summary>
    /// The bar for the answers is 95 high when wide, enough for one row, and 170 when upright,
    /// where two rows take 116 and leave 54 for the gap and the margins.
    /// </summary>
    private const float AnswerHeight = 58;

    private static readonly Colour Surface = Colour.Rgb(0x16223C);

    private Floodlights _lights = null!;
    private Element _emblem = null!;
    private Label _name = null!;
    private Label _role = null!;
    private Element _line = null!;
    private Element _answers = null!;

    /// <summary>The head stands out above the card, so the face lies on it and not in it.</summary>
    protected override Element Build()
    {
        // The face's height less its upward shift gives where it ends inside the card: 415 - 103 =
        // 312 when wide, just at the coloured line, and 430 - 100 = 330 when upright, at the foot
        // of the floodlights. Change these numbers together with the heights in Wide and Upright.
        var isTall = Stage!.IsPortrait;
        (Place, Size, AnchoredPosition) = (Place.Centre, isTall ? new(672, 830) : new(1060, 410), new(0, -35));
        (Face.Place, Face.Size, Face.AnchoredPosition) = isTall
            ? (Place.TopCentre, new Vector2(404, 430), new Vector2(0, 100))
            : (Place.TopLeft, new Vector2(390, 415), new Vector2(36, 103));
        // The column clips to its rounded corners and would cut off the head, so Face is its
        // sibling and comes after it. The border lets the pointer through, or it would lie in the
        // way of the buttons.
        return new Element
        {
            Children =
            [
                new Column
                {
                    Background = Surface,
                    Corners = 20,
                    Clips = true,
                    Children =
                    [
                        isTall ? Upright() : Wide(),
                        _line = new Element { Height = 3, Firm = true },
                        _answers = new Column
                        {
                            Height = isTall ? 170 : 95,
                            Firm = true,
                            Padding = (Space.Page, 0),
                            Justify = Align.Centre,
                            Background = Theme.Page,
                        },
                    ],
                },
                new Element { Corners = 20, Border = Colour.White.WithAlpha(0.16f), CatchesPointer = false },
                Face,
            ],
        };
    }

    /// <summary>
    /// The 312 here, 3 for the line and 95 for the answers make up the card's 410. The fade runs
    /// from 251 to 471 and so covers the right edge of the lights at 470, which melts into the
    /// surface where the words begin.
    /// </summary>
    private Element Wide() => new Element
    {
        Height = 312,
        Children =
        [
            _lights = new Floodlights { Place = Place.Left, Width = 470, View = SKRect.Create(100, 10, 520, 345), Dim = 0.12f },
            new Element { Place = Place.Left, AnchoredPosition = new(251, 0), Width = 220, Background = Fill.Across(Surface.WithAlpha(0), Surface) },
            Speech(new Edges(462, 24, 30, 18)),
        ],
    };

    private Column Upright() => new()
    {
        Grow = 1,
        Children =
        [
            _lights = new Floodlights { Height = 330, Firm = true, View = SKRect.Create(70, 10, 700, 345), Dim = 0.12f },
            Speech(new Edges(30, 24, 30, 18)),
        ],
    };

    /// <summary>
    /// Corner and Aside are placed here once, so they have to be set when the card is created. The
    /// words start from zero width and grow, which leaves them the room that Aside doesn't take.
    /// </summary>
    private Column Speech(Edges padding) => new()
    {
        Grow = 1,
        Padding = padding,
        Gap = Space.Card,
        Children =
        [
            new Row
            {
                Height = 56,
                Firm = true,
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    _emblem = new Row { Firm = true },
                    new Column
                    {
                        Grow = 1,
                        Children =
                        [
                            _name = new Label { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Lead },
                            _role = new Label { FontSize = Letter.Body, Weight = FontWeight.Medium, Colour = Theme.Middling },
                        ],
                    },
                    .. Corner,
                ],
            },
            new Element { Height = 1, Firm = true, Background = Theme.Edge },
            new Row
            {
                Grow = 1,
                Gap = Space.Page,
                Children =
                [
                    new Element { Grow = 1, Width = 0, Children = [Words] },
                    Aside,
                ],
            },
        ],
    };

    /// <summary>Side by side; upright in two lines.</summary>
    private Column Arranged(IReadOnlyList<PushButton> answers)
    {
        // Zero width with equal growth gives the buttons of a row equal shares whatever their
        // text, up to the maximum width.
        foreach (var answer in answers)
            (answer.Height, answer.FontSize, answer.Grow, answer.Width, answer.MaxWidth) = (AnswerHeight, 18, 1, 0, Stage!.IsPortrait ? 640 : 277);
        // Wide, all answers share one row. Upright, two answers get a row each, while three make a
        // row of two and a row of one. An empty list gives no rows, which leaves the bar bare.
        var inALine = !Stage!.IsPortrait ? int.MaxValue : answers.Count == 2 ? 1 : 2;
        return new Column
        {
            Gap = Space.Card,
            Children = [.. answers.Chunk(inALine).Select(line => new Row { Gap = Space.Card, Justify = Align.End, Children = line })],
        };
    }
}
