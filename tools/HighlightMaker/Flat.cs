namespace Pitchwright.HighlightMaker;

/// <summary>Sums on the ground, where a point is (across, along) and angles go clockwise from up the pitch.</summary>
internal static class Flat
{
    public static Vector2 Ground(this Vector3 point) => new(point.X, point.Z);

    public static Vector3 At(this Vector2 point, float height) => new(point.X, height, point.Y);

    public static Vector2 Unit(this Vector2 way) => way.LengthSquared() < 1e-8f ? Vector2.UnitY : Vector2.Normalize(way);

    public static Vector2 Right(this Vector2 way) => new(way.Y, -way.X);

    public static Vector2 AtMost(this Vector2 way, float length) => way.LengthSquared() > length * length ? way.Unit() * length : way;

    public static float Angle(this Vector2 way) => MathF.Atan2(way.X, way.Y);

    /// <summary>The shortest turn from one angle to another.</summary>
    public static float Turn(float from, float to) => MathF.IEEERemainder(to - from, MathF.Tau);

    public static Vector2 NearestOn(this Vector2 point, Vector2 from, Vector2 to) =>
        Vector2.Lerp(from, to, Math.Clamp(Vector2.Dot(point - from, to - from) / Math.Max(1e-6f, Vector2.DistanceSquared(from, to)), 0, 1));

    /// <summary>From 0 to 1, starting and ending gently.</summary>
    public static float Ease(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    public static Vector2 Scatter(this Rng dice, float across, float along) => new(dice.Range(-across, across), dice.Range(-along, along));

    public static int Sign(this Rng dice) => dice.Range(0, 2) * 2 - 1;
}
