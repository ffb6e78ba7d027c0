/*
 * Lays out and paints an office scene from layers that share one geometry. Arrange works out the
 * desk's edge, the seat and the speech bubble, places the children, and leaves _seat and _speech
 * for PaintRoom and PaintTop, which therefore rely on a layout having run. PaintRoom draws what is
 * behind the sitter, PaintTop what is before him. SetClub passes the club to the view and the
 * badge and sets the colour in which the mug is painted.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>
/// A talk across a desk, in an office above the ground. What is said stands beside the one who sits there, upright above him;
/// what is talked about lies on the desk.
/// </summary>
public sealed class Desk : Element
{
    private const float Margin = 32;
    private const float BareWood = 68;
    private const float RoomForSpeech = 270;
    private const float SitterAspect = 184f / 196;

    private readonly Floodlights _view = new() { View = SKRect.Create(1280, 440), Dim = 0.25f };
    private readonly ClubBadge _mugBadge = new();
    private readonly Painting _room;
    private readonly Painting _top;
    private SKRect _seat;
    private SKRect _speech;
    /// <summary>
    /// Colours the mug and also the heading line on the contract.
    /// </summary>
    private Colour _mug = Theme.Accent;

    public Desk() => (_room, _top, Clips) = (new Painting(PaintRoom), new Painting(PaintTop), true);

    public required Avatar Sitter { get; init; }

    /// <summary>It is given the shape of a speech bubble.</summary>
    public required Element Speech { get; init; }

    public required Element Papers { get; init; }

    /// <summary>Whose office it is.</summary>
    public void SetClub(Club? club)
    {
        _view.SetClub(club);
        _mugBadge.SetBadge(club);
        SetLook(ref _mug, club is null ? Theme.Accent : ClubTheme.Of(club));
    }

    protected override Element? Build()
    {
        (Speech.Background, Speech.Corners, Speech.Padding) = (Theme.Control, 20, (26, 18));
        // The order is the depth, from back to front: _top has to follow Sitter to cover his lower
        // end and the chair's, and to come before Speech, which covers the root of the bubble's
        // tail.
        Children = [_view, _room, Sitter, _top, _mugBadge, Speech, Papers];
        return null;
    }

    protected override Vector2 Measure(float width, float height) => Vector2.Zero;

    protected override void Arrange(float width, float height)
    {
        // The papers are measured first because their height decides the desk's edge, and
        // everything above hangs on that edge.
        var papers = SizeOf(Papers, width - 2 * Margin, height).Y;
        var edge = MathF.Round(height - Space.Page - papers - BareWood);
        var upright = Stage!.IsPortrait;
        // Upright, an edge at 700 gives a sitter 430 tall, which leaves 270 for the speech; from
        // 750 on he stays at 480.
        var tall = upright ? Math.Min(edge - RoomForSpeech, 480) : Math.Min(edge - 16, 380);
        var middle = upright ? width / 2 : width / 4;
        _seat = SKRect.Create(middle - tall * SitterAspect / 2, edge - tall, tall * SitterAspect, tall);

        var left = upright ? Margin : MathF.Round(width * 0.44f);
        var said = SizeOf(Speech, width - left - Margin, height).Y;
        // Upright, the gap of 44 fits the tail in PaintTop, which reaches 46 below the bubble and
        // so ends where Sitter begins. A speech too long for the space stops at Space.Row and
        // reaches down over him instead.
        _speech = SKRect.Create(left, MathF.Round(Math.Max(Space.Row, upright ? _seat.Top - said - 44 : _seat.MidY - said / 2)), width - left - Margin, said);

        Put(_view, 0, 0, width, edge);
        Put(_room, 0, 0, width, height);
        // Two units below the seat, so that his lower end lies under the wood and no gap shows at
        // the edge.
        Put(Sitter, _seat.Left, _seat.Top + 2, _seat.Width, _seat.Height);
        Put(_top, 0, 0, width, height);
        // Has to move with the mug: its middle, 228 - 16 = 212 left of the sitter's, is that of
        // the body in PaintMug.
        Put(_mugBadge, middle - 228, edge - 4, 32, 32);
        Put(Speech, _speech.Left, _speech.Top, _speech.Width, _speech.Height);
        Put(Papers, Margin, edge + BareWood, width - 2 * Margin, papers);
    }

    private void PaintRoom(SKCanvas canvas)
    {
        var frame = Fill.Across(Colour.Rgb(0x070B13), Colour.Rgb(0x16223A));
        // The outer posts stand 6 beyond the element, which clips them, so 12 of their 18 show.
        foreach (var x in (ReadOnlySpan<float>)[-6, Size.X * (Stage!.IsPortrait ? 0.86f : 0.67f), Size.X - 12])
            Brush.Fill(canvas, SKRect.Create(x, 0, 18, _seat.Bottom), 0, frame);
        Brush.Fill(canvas, SKRect.Create(0, _seat.Bottom - 20, Size.X, 20), 0, Fill.Down(Theme.Control, Theme.Ink));

        // Runs 80 below the desk's edge, more than the corner radius of 70, so the wood hides the
        // lower rounding.
        var chair = new SKRect(_seat.Left - 12, _seat.Top + _seat.Height * 0.42f, _seat.Right + 12, _seat.Bottom + 80);
        Brush.Fill(canvas, chair, 70, Fill.Across(Colour.Rgb(0x5F2C1F), Colour.Rgb(0x451F16)));
        Brush.Fill(canvas, SKRect.Inflate(chair, -12, -12), 60, Fill.Across(Colour.Rgb(0x93492F), Colour.Rgb(0x55261B)));
    }

    private void PaintTop(SKCanvas canvas)
    {
        Brush.Fill(canvas, new SKRect(0, _seat.Bottom, Size.X, Size.Y), 0, Fill.Down(Colour.Rgb(0x5A3824), Colour.Rgb(0x0F0B0A)));
        Brush.Line(canvas, new(0, _seat.Bottom), new(Size.X, _seat.Bottom), Colour.Rgb(0x976440), 2);
        Polygon(canvas, Theme.Control, Stage!.IsPortrait
            ? [new(_seat.MidX + 70, _speech.Bottom - 1), new(_seat.MidX + 124, _speech.Bottom - 1), new(_seat.MidX + 62, _speech.Bottom + 46)]
            : [new(_speech.Left + 1, _speech.MidY - 20), new(_speech.Left + 1, _speech.MidY + 20), new(_speech.Left - 54, _speech.MidY + 16)]);

        canvas.Save();
        // The contract and the mug are drawn in fixed units from the point where the sitter's
        // middle meets the desk's edge.
        canvas.Translate(_seat.MidX, _seat.Bottom);
        PaintContract(canvas);
        PaintMug(canvas);
        canvas.Restore();
    }

    private void PaintContract(SKCanvas canvas)
    {
        // The shadow is the sheet below, moved by 5 both ways; change the two together.
        Polygon(canvas, Colour.Black.WithAlpha(0.25f), [new(-69, 13), new(91, 13), new(113, 57), new(-97, 57)]);
        Polygon(canvas, Colour.Rgb(0xE6DFCD), [new(-74, 8), new(86, 8), new(108, 52), new(-102, 52)]);
        Brush.Line(canvas, new(-30, 15), new(42, 15), _mug, 3);
        foreach (var (from, to, y) in (ReadOnlySpan<(float, float, float)>)[(-66, 78, 23), (-71, 82, 30), (-75, 21, 37), (36, 88, 45)])
            Brush.Line(canvas, new(from, y), new(to, y), Colour.Rgb(0xA59E8C), 1.6f);
        Brush.Line(canvas, new(126, 42), new(184, 22), Colour.Rgb(0x0C0F16), 6);
        // A band on the pen, so both ends must lie on the line above: at 169 that has risen 43 *
        // 20 / 58, from 42 to about 27.2.
        Brush.Line(canvas, new(169, 27.2f), new(173, 25.8f), Theme.Coins, 6);
    }

    private void PaintMug(SKCanvas canvas)
    {
        canvas.DrawOval(-208, 40, 42, 9, Brush.Of(Colour.Black.WithAlpha(0.3f)));
        // Comes before the body, which covers the handle's left half.
        canvas.DrawOval(-188, 12, 16, 13, Brush.Of(Colour.Lerp(_mug, Colour.Black, 0.2f), 6));
        canvas.DrawRect(-236, -12, 48, 44, Brush.Of(_mug));
        canvas.DrawOval(-212, 32, 24, 8, Brush.Of(_mug));
        canvas.DrawOval(-212, -12, 24, 6, Brush.Of(Colour.Rgb(0x2A170E)));
        canvas.DrawOval(-212, -12, 23, 6, Brush.Of(Colour.Rgb(0xDFE8E2), 2.5f));
    }

    private static void Polygon(SKCanvas canvas, Colour colour, SKPoint[] corners)
    {
        using var drawing = new SKPathBuilder();
        drawing.AddPoly(corners, close: true);
        using var shape = drawing.Detach();
        canvas.DrawPath(shape, Brush.Of(colour));
    }

    /// <summary>One layer of the office.</summary>
    private sealed class Painting(Action<SKCanvas> paint) : Element
    {
        protected override void Draw(SKCanvas canvas, float width, float height) => paint(canvas);
    }
}
