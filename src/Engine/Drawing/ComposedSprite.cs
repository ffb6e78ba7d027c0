using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A drawing put together from parts; it is painted once for each size and then costs no more than a picture.</summary>
/// <remarks>Two with equal keys show the same, so an element that is given the second one needs no new drawing.</remarks>
public sealed class ComposedSprite(object key, float width, float height, Action<SKCanvas> paint) : Sprite, IEquatable<ComposedSprite>
{
    private const int LargestKept = 2048;

    private static readonly PictureCache Kept = new(32 << 20);

    public override float Width => width;

    public override float Height => height;

    private object Key => key;

    public override void Draw(SKCanvas canvas, SKRect area, Colour tint)
    {
        var (across, down) = PixelsOf(canvas, area);
        using var colour = Tinted(tint);
        if (Math.Max(across, down) <= LargestKept)
        {
            Kept.Show((key, across, down), () => Paint(across, down), picture => Show(picture, colour));
            return;
        }
        using var large = Paint(across, down);
        Show(large, colour);

        void Show(SKImage picture, SKPaint paint) => canvas.DrawImage(picture, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Whether it has been painted in this size before, so that drawing it costs next to nothing.</summary>
    public bool IsKept(SKCanvas canvas, SKRect area)
    {
        var (across, down) = PixelsOf(canvas, area);
        return Kept.Has((key, across, down));
    }

    /// <summary>The drawing as a picture of this many pixels.</summary>
    public SKImage Paint(int across, int down)
    {
        using var surface = SKSurface.Create(new SKImageInfo(across, down, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(across / width, down / height);
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    public bool Equals(ComposedSprite? other) => other != null && key.Equals(other.Key);

    public override bool Equals(object? obj) => Equals(obj as ComposedSprite);

    public override int GetHashCode() => key.GetHashCode();

    private static (int Across, int Down) PixelsOf(SKCanvas canvas, SKRect area)
    {
        var matrix = canvas.TotalMatrix;
        var scale = new SKPoint(new SKPoint(matrix.ScaleX, matrix.SkewY).Length, new SKPoint(matrix.SkewX, matrix.ScaleY).Length);
        return (Pixels(area.Width * scale.X), Pixels(area.Height * scale.Y));
    }

    private static int Pixels(float length) => Math.Clamp((int)MathF.Round(length), 1, 4096);
}
