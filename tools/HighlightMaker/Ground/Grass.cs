/*
 * Makes the textures of the lawn from layered noise and writes them to the package. Blades makes a
 * tile that repeats without a seam; Mown makes a picture of the whole lawn, tinted by a pattern of
 * bands, by slow noise and by Wear. Both take their chance from Noise, with a different seed for
 * each layer so that the layers do not follow one another.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>The lawn: a tile of blades, and over the whole of it what the mower and the season have left. The renderer multiplies them.</summary>
internal static class Grass
{
    private const int TileTexels = 256;
    private const float YardsAcross = 100;
    private const float YardsAlong = 140.8f;
    private const float TexelsPerYard = 6;

    /// <summary>Ten bands to each half, so that they meet the goal lines.</summary>
    private const float BandWidth = 5.8f;

    public static void Write(Package package)
    {
        package.WriteTexture("ZRT/Grass_SquarePhotoB44", Blades(new(0.41f, 0.57f, 0.5f), roughness: 1));
        package.WriteTexture("ZRT/Grass_SquarePhotSnow2", Blades(new(0.98f, 0.86f, 1), roughness: 0.25f));
        package.WriteTexture(PitchFilename(EPitch.Lines), Mown(at => Band(at.Y)));
        package.WriteTexture(PitchFilename(EPitch.Squares), Mown(at => 0.6f * Band(at.Y) + 0.4f * Band(at.X + BandWidth / 2)));
        package.WriteTexture(PitchFilename(EPitch.Circles), Mown(at => Band(at.Length() + 1.6f)));
        package.WriteTexture("ZRT/SNOW2", Picture.Of(64, 90, (x, y) => Picture.Grey(0.9f + 0.1f * Noise(new Vector2(x, y) / 4, 3))));
    }

    private static Picture Blades(Vector3 colour, float roughness) => Picture.Of(TileTexels, TileTexels, (x, y) =>
    {
        var at = new Vector2(x, y);
        // Dividing by 2 and 4 leaves 128 by 64 noise cells in 256 texels, the same numbers that
        // are given as the period, so opposite edges match. A new divisor needs a new period.
        var blade = Noise(at / new Vector2(2, 4), 1, TileTexels / 2, TileTexels / 4) - 0.5f;
        var tuft = Noise(at / 8, 2, TileTexels / 8, TileTexels / 8) - 0.5f;
        return Colour(colour * (Vector3.One + roughness * (blade * new Vector3(0.24f, 0.16f, 0.2f) + tuft * new Vector3(0.11f, 0.055f, 0.04f))));
    });

    private static Picture Mown(Func<Vector2, float> pattern) => Picture.Of((int)(YardsAcross * TexelsPerYard), (int)(YardsAlong * TexelsPerYard), (x, y) =>
    {
        var at = new Vector2(x + 0.5f, y + 0.5f) / TexelsPerYard - new Vector2(YardsAcross, YardsAlong) / 2;
        var light = (0.86f + 0.11f * pattern(at)) * (0.975f + 0.035f * Noise(at / 9, 4) + 0.025f * Noise(at / 1.7f, 5));
        var worn = Wear(at) * (0.35f + Noise(at * 1.6f, 6));
        return Colour(light * new Vector3(0.73f + 0.36f * worn, 1 - 0.04f * worn, 0.9f + 0.1f * worn));
    });

    /// <summary>Keepers and penalty takers wear the grass thin.</summary>
    private static float Wear(Vector2 at)
    {
        var along = Math.Abs(at.Y);
        var (mouth, spot) = (new Vector2(at.X / 3.6f, (along - 56.4f) / 1.9f), new Vector2(at.X, along - 45.8f) / 1.1f);
        return MathF.Exp(-mouth.LengthSquared()) + 0.7f * MathF.Exp(-spot.LengthSquared());
    }

    /// <summary>
    /// The sine changes sign every 5.8 yards. Times 6 and clamped, it gives flat bands with edges
    /// about 0.3 yards wide, as 6 times the sine reaches 0.5 after 0.15 yards.
    /// </summary>
    private static float Band(float yards) => Math.Clamp(0.5f + 6 * MathF.Sin(yards * MathF.PI / BandWidth), 0, 1);

    private static SKColor Colour(Vector3 parts) => new(Picture.Byte(parts.X), Picture.Byte(parts.Y), Picture.Byte(parts.Z));

    /// <summary>Smooth chance from 0 to 1 that repeats after a power of two.</summary>
    private static float Noise(Vector2 at, int seed, int across = 4096, int down = 4096)
    {
        var (x, y) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        var (right, below) = (Flat.Ease(at.X - x), Flat.Ease(at.Y - y));
        return float.Lerp(float.Lerp(Corner(x, y), Corner(x + 1, y), right), float.Lerp(Corner(x, y + 1), Corner(x + 1, y + 1), right), below);

        // The masks wrap the cell, also at negative places, but only if across and down are powers
        // of two. They may be 4096 at most, as each cell number has 12 bits of the seed.
        float Corner(int i, int j) => new Rng((ulong)(seed << 24 | (i & across - 1) << 12 | j & down - 1)).Value;
    }
}
