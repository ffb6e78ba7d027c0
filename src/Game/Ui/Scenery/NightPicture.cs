/*
 * Turns the drawing of the ground into a picture in two given colours. In hands out a task at once
 * while Paint works on a pool thread. Kept holds the tasks themselves, under a lock, so equal
 * colours share one painting even before it is finished.
 */
using System.Text;
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Paints the floodlit ground off the frame, and keeps it for the last few pairs of colours.</summary>
internal static class NightPicture
{
    /// <summary>Pixels for each unit of the drawing.</summary>
    public const float Density = 1.5f;

    private const int MostKept = 3;

    private static readonly (Colour First, Colour Second) AsDrawn = (Colour.Rgb(0x1F7A5A), Colour.Rgb(0xF4CF57));
    private static readonly List<((Colour, Colour) Colours, Task<SKImage> Picture)> Kept = [];

    public static (Colour First, Colour Second) ColoursOf(Club? club) =>
        club is null ? AsDrawn : (Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));

    public static Task<SKImage> In((Colour First, Colour Second) colours)
    {
        lock (Kept)
        {
            var picture = Kept.Find(kept => kept.Colours == colours).Picture ?? Task.Run(() => Paint(colours.First, colours.Second));
            // Taking the entry out and adding it at the end keeps the list in order of last use.
            // With A, B and C kept, asking for A and then D drops B.
            Kept.RemoveAll(kept => kept.Colours == colours);
            Kept.Add((colours, picture));
            if (Kept.Count > MostKept)
                Kept.RemoveAt(0);
            return picture;
        }
    }

    private static SKImage Paint(Colour first, Colour second)
    {
        var drawing = Encoding.UTF8.GetString(GameFiles.ReadBytes("scenery/night.svg"))
            .Replace("#1f7a5a", Hex(first))
            .Replace("#1f9a70", Hex(Colour.Lerp(first, Colour.White, 0.12f)))
            .Replace("#0f4d39", Hex(Colour.Lerp(first, Colour.Black, 0.4f)))
            .Replace("#f4cf57", Hex(second));
        using var svg = new Svg.Skia.SKSvg();
        var size = new SKImageInfo((int)(Floodlights.Ground.Width * Density), (int)(Floodlights.Ground.Height * Density),
            SKImageInfo.PlatformColorType, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(size);
        surface.Canvas.Scale(Density);
        surface.Canvas.DrawPicture(svg.FromSvg(drawing));
        return surface.Snapshot();
    }

    /// <summary>
    /// Masks out alpha. The capitals matter too: Replace heeds case and Paint searches for small
    /// letters, so a colour just put in isn't replaced again.
    /// </summary>
    private static string Hex(Colour colour) => $"#{(uint)colour.ToSkia() & 0xFFFFFF:X6}";
}
