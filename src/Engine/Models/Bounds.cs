namespace Pitchwright.Engine;

/// <summary>The box round a part of a model.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public bool Contains(Vector3 point) => Vector3.Clamp(point, Min, Max) == point;

    /// <summary>How far a point is from the box, seen from above.</summary>
    public float DistanceOnGround(Vector3 point) => ((Vector3.Clamp(point, Min, Max) - point) with { Y = 0 }).Length();
}
