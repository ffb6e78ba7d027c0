using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Colour flows, made once for each area and kept.</summary>
internal static class Gradients
{
    private const int Most = 512;
    private const int Strip = 8;

    [ThreadStatic]
    private static Dictionary<(SKRect, Fill), SKShader>? s_kept;

    public static SKShader Of(SKRect area, Fill fill)
    {
        var kept = s_kept ??= [];
        if (kept.TryGetValue((area, fill), out var shader))
            return shader;
        if (kept.Count >= Most)
            kept.Clear();
        return kept[(area, fill)] = Make(area, fill);
    }

    /// <summary>Whether the flow has been painted already, steps hidden and all.</summary>
    public static bool IsStrip(SKRect area, Fill fill) => fill.Angle is 0 or 90 && area.Width >= Strip && area.Height >= Strip;

    /// <summary>
    /// A flow straight down or across is the same in every column or row: a strip of it, repeated, is drawn many times faster.
    /// It is eight pixels wide because the pattern that hides its steps is.
    /// </summary>
    private static SKShader Make(SKRect area, Fill fill)
    {
        if (!IsStrip(area, fill))
            return Flow(area, fill);

        var length = (int)MathF.Ceiling(fill.Angle == 90 ? area.Height : area.Width);
        var (width, height) = fill.Angle == 90 ? (Strip, length) : (length, Strip);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var flow = Flow(new SKRect(0, 0, width, height), fill);
        using var paint = new SKPaint { Shader = flow, IsDither = true, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawPaint(paint);
        using var strip = surface.Snapshot();
        var (acrossMode, downMode) = fill.Angle == 90 ? (SKShaderTileMode.Repeat, SKShaderTileMode.Clamp) : (SKShaderTileMode.Clamp, SKShaderTileMode.Repeat);
        return strip.ToShader(acrossMode, downMode, SKSamplingOptions.Default, SKMatrix.CreateTranslation(area.Left, area.Top));
    }

    private static SKShader Flow(SKRect area, Fill fill)
    {
        var angle = fill.Angle * MathF.PI / 180;
        var direction = new SKPoint(MathF.Cos(angle), MathF.Sin(angle));
        var reach = (Math.Abs(direction.X) * area.Width + Math.Abs(direction.Y) * area.Height) / 2;
        var step = new SKPoint(direction.X * reach, direction.Y * reach);
        var middle = new SKPoint(area.MidX, area.MidY);
        return SKShader.CreateLinearGradient(middle - step, middle + step, [fill.From.ToSkia(), fill.To.ToSkia()], SKShaderTileMode.Clamp);
    }
}
