namespace Pitchwright.Engine;

/// <summary>The late sun in which every model stands, its sky, and the haze in which the land ends. None of it moves: it is worked into the meshes.</summary>
public static class Daylight
{
    /// <summary>How far from the middle the haze has swallowed everything.</summary>
    public const float WorldRadius = 760;

    internal const int ShadowWidth = 3072;
    internal const int ShadowHeight = 2048;

    /// <summary>The share of the picture's height over which the haze turns into sky.</summary>
    internal const float SkyHeight = 0.3f;

    internal static readonly Vector3 Haze = new(0.96f, 0.86f, 0.73f);
    internal static readonly Vector3 Sky = new(0.47f, 0.65f, 0.86f);

    private const float ClearRadius = 270;
    private const float ShadowRadius = 440;

    private static readonly Vector3 ToSun = Vector3.Normalize(new(-0.76f, 0.47f, 0.42f));
    private static readonly Vector3 Sunlight = new(0.79f, 0.6f, 0.32f);
    private static readonly Vector3 FromAbove = new(0.53f, 0.6f, 0.73f);
    private static readonly Vector3 FromBelow = new(0.42f, 0.40f, 0.42f);

    /// <summary>The model as the sun sees it, from -1 to 1 in all three directions.</summary>
    internal static Matrix4x4 SunView { get; } = Matrix4x4.CreateLookAt(Vector3.Zero, -ToSun, Vector3.UnitY)
        * Matrix4x4.CreateScale(1 / ShadowRadius, 1 / (ShadowRadius * ShadowHeight / ShadowWidth), -1 / WorldRadius);

    internal static Vertex Light(Vector3 point, Vector3 normal, Material material)
    {
        var own = new Vector3(material.Colour.R, material.Colour.G, material.Colour.B);
        var (lit, shaded) = (own, own);
        if (!material.Glows)
        {
            // The foot of a wall sees less of the sky.
            var open = normal.Y > 0.5f ? 1 : 0.8f + 0.2f * Math.Min(1, point.Y / 3);
            shaded = own * Vector3.Lerp(FromBelow, FromAbove, normal.Y * 0.5f + 0.5f) * open;
            lit = shaded + own * Sunlight * MathF.Sqrt(Math.Max(0, Vector3.Dot(normal, ToSun))) * 0.92f;
        }
        var far = Math.Clamp((MathF.Sqrt(point.X * point.X + point.Z * point.Z) - ClearRadius) / (WorldRadius - ClearRadius), 0, 1);
        var haze = far * far * (3 - 2 * far);
        return new(point, point + normal * 0.4f, Hazed(lit), Hazed(shaded));

        uint Hazed(Vector3 colour) => Vertex.Pack(new(Vector3.Lerp(colour, Haze, haze), material.Colour.A));
    }
}
