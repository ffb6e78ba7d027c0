/*
 * Adds drawing calls to SKCanvas, each with a smooth-edged paint of its own that is disposed after
 * use, and two helpers for colours; nothing is kept between calls.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Short words for the few shapes that the ground's pictures are made of.</summary>
internal static class Pen
{
    public static void Line(this SKCanvas canvas, SKPoint from, SKPoint to, float width, SKColor colour)
    {
        // Round caps reach half the width beyond both ends, so a line of width 4 covers 2 units
        // more at each.
        using var paint = new SKPaint { Color = colour, IsAntialias = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
        canvas.DrawLine(from, to, paint);
    }

    /// <summary>
    /// The sizes across and down are radii, half of what the oval covers.
    /// </summary>
    public static void Oval(this SKCanvas canvas, float x, float y, float across, float down, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawOval(x, y, across, down, paint);
    }

    public static void Box(this SKCanvas canvas, SKRect box, float corners, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawRoundRect(box, corners, corners, paint);
    }

    public static void Shape(this SKCanvas canvas, string outline, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }

    public static SKColor Rgb(uint rgb) => new(0xFF000000 | rgb);

    /// <summary>
    /// A light above 1 brightens until a channel stops at 255, and alpha stays as it is. A channel
    /// of 200 at 0.62 becomes 124.
    /// </summary>
    public static SKColor Times(this SKColor colour, float light) =>
        new(Picture.Byte(colour.Red * light / 255), Picture.Byte(colour.Green * light / 255), Picture.Byte(colour.Blue * light / 255), colour.Alpha);
}
