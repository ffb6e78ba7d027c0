namespace Pitchwright.Engine;

/// <summary>Room at the four edges. One number means all four, a pair means sides and top with bottom.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public float Width => Left + Right;

    public float Height => Top + Bottom;

    public static implicit operator Edges(float all) => new(all, all, all, all);

    public static implicit operator Edges((float Sides, float TopAndBottom) pair) =>
        new(pair.Sides, pair.TopAndBottom, pair.Sides, pair.TopAndBottom);
}
