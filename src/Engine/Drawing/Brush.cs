using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>The shapes that elements draw again and again, with paints that are kept.</summary>
public static class Brush
{
    [ThreadStatic]
    private static SKPaint? s_paint;

    private static SKPaint Paint => s_paint ??= new SKPaint { IsAntialias = true };

    /// <summary>The thread's paint, set to one colour; good until the next call.</summary>
    public static SKPaint Of(Colour colour, float strokeWidth = 0)
    {
        var paint = Paint;
        paint.Shader = null;
        paint.IsDither = false;
        paint.Color = colour.ToSkia();
        paint.Style = strokeWidth > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill;
        paint.StrokeWidth = strokeWidth;
        paint.StrokeCap = SKStrokeCap.Butt;
        return paint;
    }

    public static void Fill(SKCanvas canvas, SKRect area, float corners, Fill fill) => Shape(canvas, area, corners, Of(area, fill, 0));

    /// <summary>A line that lies wholly within the area.</summary>
    public static void Stroke(SKCanvas canvas, SKRect area, float corners, Fill fill, float width)
    {
        if (width <= 0)
            return;
        area.Inflate(-width / 2, -width / 2);
        Shape(canvas, area, Math.Max(0, corners - width / 2), Of(area, fill, width));
    }

    public static void Line(SKCanvas canvas, Vector2 from, Vector2 to, Colour colour, float width = 1) =>
        canvas.DrawLine(from.X, from.Y, to.X, to.Y, Of(colour, width));

    internal static void Layer(SKCanvas canvas, float opacity)
    {
        using var paint = new SKPaint { Color = new SKColor(255, 255, 255, (byte)MathF.Round(opacity * 255)) };
        canvas.SaveLayer(paint);
    }

    private static SKPaint Of(SKRect area, Fill fill, float strokeWidth)
    {
        if (fill.IsPlain)
            return Of(fill.From, strokeWidth);
        var paint = Of(Colour.White, strokeWidth);
        paint.Shader = Gradients.Of(area, fill);
        paint.IsDither = !Gradients.IsStrip(area, fill);
        return paint;
    }

    private static void Shape(SKCanvas canvas, SKRect area, float corners, SKPaint paint)
    {
        if (corners > 0)
            canvas.DrawRoundRect(area, corners, corners, paint);
        else
            canvas.DrawRect(area, paint);
    }
}
