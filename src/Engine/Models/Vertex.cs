namespace Pitchwright.Engine;

/// <summary>A corner of a face with its light worked in. On a poster, red and green say where in the picture it is.</summary>
/// <param name="Probe">Where the corner asks whether the sun reaches it: a little off its face, which so casts no shadow on itself.</param>
/// <param name="Lit">Its colour in the sun, a byte each for red, green, blue and solidity.</param>
/// <param name="Shaded">Its colour in the shade.</param>
internal readonly record struct Vertex(Vector3 Position, Vector3 Probe, uint Lit, uint Shaded)
{
    public const int Bytes = 32;

    public static uint Pack(Vector4 colour)
    {
        var bytes = Vector4.Clamp(colour, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
    }

    public static Vector4 Unpack(uint colour) => new Vector4(colour & 255, colour >> 8 & 255, colour >> 16 & 255, colour >> 24) / 255;
}
