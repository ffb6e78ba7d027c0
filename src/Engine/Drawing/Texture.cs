using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A picture that is read and written pixel by pixel; (0, 0) is its upper left.</summary>
public sealed class Texture : Sprite, IDisposable
{
    private SKBitmap _pixels;
    private SKImage? _shown;

    public Texture(int width, int height) => _pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul));

    public override float Width => _pixels.Width;

    public override float Height => _pixels.Height;

    /// <summary>All pixels, row after row from the top, their colours not multiplied by their alpha.</summary>
    public Span<SKColor> Pixels => MemoryMarshal.Cast<byte, SKColor>(_pixels.GetPixelSpan());

    /// <summary>Reads a picture file, such as a PNG.</summary>
    public static Texture Decode(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("It is no picture.");
        var texture = new Texture(codec.Info.Width, codec.Info.Height);
        if (codec.GetPixels(texture._pixels.Info, texture._pixels.GetPixels()) == SKCodecResult.Success)
            return texture;
        texture.Dispose();
        throw new InvalidDataException("The picture is damaged.");
    }

    /// <summary>A copy of the pixels as they are now, in the form that is drawn fastest.</summary>
    public SKImage Snapshot()
    {
        using var copy = new SKBitmap(_pixels.Info.WithAlphaType(SKAlphaType.Premul));
        using var source = _pixels.PeekPixels();
        source.ReadPixels(copy.Info, copy.GetPixels(), copy.RowBytes);
        copy.SetImmutable();
        return SKImage.FromBitmap(copy);
    }

    /// <summary>The same without a copy, for a texture too large to be held twice. The picture takes over its pixels: it is of no more use.</summary>
    public SKImage GiveUpPixels()
    {
        using var source = _pixels.PeekPixels();
        using var multiplied = source.WithAlphaType(SKAlphaType.Premul);
        source.ReadPixels(multiplied);
        var pixels = _pixels;
        _pixels = new();
        return SKImage.FromPixels(multiplied, (_, _) => pixels.Dispose());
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
