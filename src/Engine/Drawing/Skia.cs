using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>The game's own values in the drawing library's words.</summary>
public static class Skia
{
    public static SKColor ToSkia(this Colour colour) => new(Part(colour.R), Part(colour.G), Part(colour.B), Part(colour.A));

    public static SKMatrix ToSkia(this Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    public static Colour ToColour(this SKColor colour) => Colour.FromBytes(colour.Red, colour.Green, colour.Blue, colour.Alpha);

    private static byte Part(float share) => (byte)MathF.Round(Math.Clamp(share, 0, 1) * 255);
}
