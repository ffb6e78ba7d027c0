using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A picture that is read and written pixel by pixel; (0, 0) is its upper left.</summary>
public sealed class Texture : Sprite, IDisposable
{
    private readonly SKBitmap _pixels;
    private SKImage? _shown;

    public Texture(int width, int height) => _pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));

    public override float Width => _pixels.Width;

    public override float Height => _pixels.Height;

    public Colour this[int x, int y]
    {
        get => _pixels.GetPixel(x, y).ToColour();
        set => _pixels.SetPixel(x, y, value.ToSkia());
    }

    public static Texture From(SKImage picture)
    {
        var texture = new Texture(picture.Width, picture.Height);
        using var pixmap = texture._pixels.PeekPixels();
        picture.ReadPixels(pixmap, 0, 0);
        return texture;
    }

    /// <summary>Shows what has been written since the last call.</summary>
    public void Apply()
    {
        _shown?.Dispose();
        _shown = null;
    }

    public override void Draw(SKCanvas canvas, SKRect area, Colour tint)
    {
        using var paint = Tinted(tint);
        canvas.DrawImage(_shown ??= SKImage.FromBitmap(_pixels), area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    public void Dispose()
    {
        _shown?.Dispose();
        _pixels.Dispose();
    }
}
