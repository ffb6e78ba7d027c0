namespace Pitchwright.Engine;

/// <summary>From where a model is seen.</summary>
/// <param name="Window">The part of the picture that nothing covers, in shares of the whole: the target stands in its middle.</param>
public readonly record struct Camera(Vector3 Eye, Vector3 Target, SkiaSharp.SKRect Window)
{
    /// <summary>Half the width of the window, for each metre of distance.</summary>
    public const float Spread = 0.46f;

    /// <summary>Nothing nearer than this is seen.</summary>
    public const float Near = 5;

    public static readonly SkiaSharp.SKRect Whole = new(0, 0, 1, 1);

    private const float Far = 2400;

    /// <summary>A window that is wider than this shows more at its sides, and not less above and below.</summary>
    private const float WidestWindow = 1.55f;

    /// <summary>From the model to a picture of this shape, which runs from -1 to 1 in all three directions.</summary>
    public Matrix4x4 Projection(float aspect)
    {
        var across = Math.Min(Window.Width, Window.Height * WidestWindow / aspect) / Spread;
        var lens = new Matrix4x4(
            across, 0, 0, 0,
            0, across * aspect, 0, 0,
            1 - 2 * Window.MidX, 2 * Window.MidY - 1, (Far + Near) / (Near - Far), -1,
            0, 0, 2 * Far * Near / (Near - Far), 0);
        return Matrix4x4.CreateLookAt(Eye, Target, Vector3.UnitY) * lens;
    }

    /// <summary>How high in the picture the land has become haze, from -1 at the bottom to 1 at the top.</summary>
    internal float Horizon(float aspect)
    {
        var ahead = Vector3.Normalize((Target - Eye) with { Y = 0 });
        var edge = Vector4.Transform(new Vector4(ahead * Daylight.WorldRadius, 1), Projection(aspect));
        return edge.Y / edge.W;
    }
}
