using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Turns the marker hues of a picture into other colours and keeps their shading. HSL values travel in a colour's red, green and blue.</summary>
public static class Colourizer
{
    private const int Unshaded = 128;

    /// <summary>Recolours the pixels in place. Grey, white and black stay.</summary>
    public static void Colourize_Image(Span<SKColor> pixels, IReadOnlyList<TColourizer> pColourizers)
    {
        var known = new Dictionary<uint, SKColor>();
        foreach (ref var pixel in pixels)
        {
            var value = (uint)pixel;
            if (value >> 24 == 0)
                continue;
            if (!known.TryGetValue(value, out var recoloured))
                known[value] = recoloured = Recolour(pixel, pColourizers);
            pixel = recoloured;
        }
    }

    public static SKColor Colourize_RGBtoHSL(SKColor cCol)
    {
        var (r, g, b) = (cCol.Red / 255f, cCol.Green / 255f, cCol.Blue / 255f);
        var (most, least) = (Math.Max(r, Math.Max(g, b)), Math.Min(r, Math.Min(g, b)));
        var (span, lightness) = (most - least, (most + least) / 2);
        if (span == 0)
            return new(0, 0, Rounded(lightness), cCol.Alpha);

        var saturation = span / (lightness < 0.5f ? most + least : 2 - most - least);
        var hue = r == most ? (g - b) / 6 / span : g == most ? 1 / 3f + (b - r) / 6 / span : 2 / 3f + (r - g) / 6 / span;
        return new(Rounded(Wrapped(hue)), Rounded(saturation), Rounded(lightness), cCol.Alpha);
    }

    public static SKColor Colourize_HSL_to_RGB(SKColor cCol)
    {
        if (cCol.Green == 0)
            return new(cCol.Blue, cCol.Blue, cCol.Blue, cCol.Alpha);
        var (hue, saturation, lightness) = (cCol.Red / 255f, cCol.Green / 255f, cCol.Blue / 255f);
        var m2 = lightness < 0.5f ? lightness * (1 + saturation) : lightness + saturation - saturation * lightness;
        var m1 = 2 * lightness - m2;
        return new(Channel(hue + 1 / 3f), Channel(hue), Channel(hue - 1 / 3f), cCol.Alpha);

        byte Channel(float at) => Rounded(Colourize_Hue_2_RGB(m1, m2, at));
    }

    private static float Colourize_Hue_2_RGB(float m1, float m2, float hue) => Wrapped(hue) switch
    {
        var h when 6 * h < 1 => m1 + (m2 - m1) * 6 * h,
        var h when 2 * h < 1 => m2,
        var h when 3 * h < 2 => m1 + (m2 - m1) * (2 / 3f - h) * 6,
        _ => m1,
    };

    private static SKColor Recolour(SKColor pixel, IReadOnlyList<TColourizer> colourizers)
    {
        var marker = Colourize_RGBtoHSL(pixel);
        if (marker.Green == 0 || marker.Blue == 0)
            return pixel;
        foreach (var (hue, variance, colour) in colourizers)
        {
            if (Math.Abs(((hue - marker.Red + 128) & 255) - 128) > variance)
                continue;
            var wanted = Colourize_RGBtoHSL(colour);
            var depth = wanted.Blue <= Unshaded ? 1 : 1.2f * wanted.Blue / Unshaded;
            var lightness = Math.Clamp(wanted.Blue + (int)(depth * (marker.Blue - Unshaded)), 0, 255);
            pixel = Colourize_HSL_to_RGB(new(wanted.Red, wanted.Green, (byte)lightness, (byte)(colour.Alpha * marker.Alpha / 255)));
        }
        return pixel;
    }

    private static float Wrapped(float hue) => hue < 0 ? hue + 1 : hue > 1 ? hue - 1 : hue;

    private static byte Rounded(float share) => (byte)(share * 255 + 0.5f);

    /// <summary>Pixels within <paramref name="iVariance"/> steps of the hue, on a wheel of 256, take the new colour.</summary>
    public readonly record struct TColourizer(int iHue, int iVariance, SKColor cNewColour);
}
