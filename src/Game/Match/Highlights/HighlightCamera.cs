namespace Pitchwright.Game;

/// <summary>Follows the ball, and keeps the view inside the stadium.</summary>
public sealed class HighlightCamera
{
    private const float Size = 480;

    private static readonly Vector2 Extent = ZRTVisual.YARDSIZE * new Vector2(ZRTData.MaxCameraExtentX, ZRTData.MaxCameraExtentY);

    public Vector2 Target { get; set; }

    /// <summary>The view's width for each unit of its height.</summary>
    public float Aspect { get; set; } = 16 / 9f;

    /// <summary>A window wider than the stadium comes closer, so that it never looks beyond it.</summary>
    public float HalfHeight => Math.Min(Size, Extent.X / Aspect);

    public Vector2 Centre
    {
        get
        {
            var limit = Vector2.Max(Extent - new Vector2(HalfHeight * Aspect, HalfHeight), Vector2.Zero);
            return Vector2.Clamp(Target, -limit, limit);
        }
    }

    /// <summary>Fits the camera to a view of so many pixels.</summary>
    /// <returns>The pixels to a unit of the world.</returns>
    public float Fit(Vector2 pixels)
    {
        pixels = Vector2.Max(pixels, Vector2.One);
        Aspect = pixels.X / pixels.Y;
        return pixels.Y / 2 / HalfHeight;
    }
}
