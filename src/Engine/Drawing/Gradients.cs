using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Colour flows, made once for each area and kept.</summary>
internal static class Gradients
{
    private const int Most = 512;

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

    private static SKShader Make(SKRect area, Fill fill)
    {
        var angle = fill.Angle * MathF.PI / 180;
        var direction = new SKPoint(MathF.Cos(angle), MathF.Sin(angle));
        var reach = (Math.Abs(direction.X) * area.Width + Math.Abs(direction.Y) * area.Height) / 2;
        var step = new SKPoint(direction.X * reach, direction.Y * reach);
        var middle = new SKPoint(area.MidX, area.MidY);
        return SKShader.CreateLinearGradient(middle - step, middle + step, [fill.From.ToSkia(), fill.To.ToSkia()], SKShaderTileMode.Clamp);
    }
}
