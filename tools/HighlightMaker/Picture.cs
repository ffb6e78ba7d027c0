using System.Runtime.InteropServices;

namespace Pitchwright.HighlightMaker;

/// <summary>Texels, row after row from the top, and where their upper left lies from the anchor of the sprite that they show.</summary>
internal sealed class Picture(int width, int height, int left = 0, int top = 0)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    public int Left { get; } = left;

    public int Top { get; } = top;

    public SKColor[] Pixels { get; } = new SKColor[width * height];

    /// <summary>Texels at its edges that its sprite leaves out, so that stretching it draws nothing in from beside it.</summary>
    public int Bleed { get; private set; }

    public SKImageInfo Info => new(Width, Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);

    public ref SKColor this[int x, int y] => ref Pixels[y * Width + x];

    public static Picture Of(int width, int height, Func<int, int, SKColor> texel)
    {
        var picture = new Picture(width, height, -width / 2, -height / 2);
        for (var i = 0; i < picture.Pixels.Length; i++)
            picture.Pixels[i] = texel(i % width, i / width);
        return picture;
    }

    public static Picture Plain(SKColor colour)
    {
        var patch = Of(16, 16, (_, _) => colour);
        patch.Bleed = 4;
        return patch;
    }

    /// <summary>What is drawn in an area around the anchor, y growing downwards, in about so many texels to its unit.</summary>
    public static Picture Drawn(SKRect area, float texelsPerUnit, Action<SKCanvas> draw)
    {
        var picture = new Picture(Even(area.Width), Even(area.Height), Even(area.Left), Even(area.Top));
        using var surface = SKSurface.Create(picture.Info.WithAlphaType(SKAlphaType.Premul));
        surface.Canvas.Scale(picture.Width / area.Width, picture.Height / area.Height);
        surface.Canvas.Translate(-area.Left, -area.Top);
        draw(surface.Canvas);
        using var plain = new SKBitmap(picture.Info);
        surface.ReadPixels(plain.Info, plain.GetPixels(), plain.RowBytes, 0, 0);
        MemoryMarshal.Cast<byte, SKColor>(plain.GetPixelSpan()).CopyTo(picture.Pixels);
        return picture;

        int Even(float units) => 2 * (int)MathF.Round(units * texelsPerUnit / 2);
    }

    public static SKColor Grey(float light, float alpha = 1) => new(Byte(light), Byte(light), Byte(light), Byte(alpha));

    public static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);

    /// <summary>Without its empty rim, but for one texel; its edges stay even, and its top no lower than <paramref name="lowestTop"/>.</summary>
    public Picture Trimmed(int lowestTop = int.MaxValue)
    {
        var (x0, y0, x1, y1) = (Width, Height, -1, -1);
        for (var i = 0; i < Pixels.Length; i++)
        {
            if (Pixels[i].Alpha > 0)
                (x0, y0, x1, y1) = (Math.Min(x0, i % Width), Math.Min(y0, i / Width), Math.Max(x1, i % Width), i / Width);
        }
        if (x1 < 0)
            return new(2, 2);
        var (from, upper) = (Left + x0 - 1 & ~1, Math.Min(Top + y0 - 1, lowestTop) & ~1);
        var trimmed = new Picture((Left + x1 + 3 & ~1) - from, (Top + y1 + 3 & ~1) - upper, from, upper);
        for (var y = y0; y <= y1; y++)
            Array.Copy(Pixels, y * Width + x0, trimmed.Pixels, (Top + y - upper) * trimmed.Width + Left + x0 - from, x1 - x0 + 1);
        return trimmed;
    }
}
