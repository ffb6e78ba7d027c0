using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A picture that hangs in a model.</summary>
public sealed class Poster
{
    public Poster(int width, int height, Action<SKCanvas> draw)
    {
        (Width, Height) = (width, height);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
            draw(canvas);
        Pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ToArray();
    }

    public int Width { get; }

    public int Height { get; }

    internal uint[] Pixels { get; }

    internal Vector4 At(float across, float down) =>
        Vertex.Unpack(Pixels[Math.Clamp((int)(down * Height), 0, Height - 1) * Width + Math.Clamp((int)(across * Width), 0, Width - 1)]);
}
