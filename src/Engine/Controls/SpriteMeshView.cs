using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Shows a mesh through a camera without perspective. In the mesh's world y grows upwards.</summary>
public class SpriteMeshView : Element
{
    public SpriteMeshView() => Clips = true;

    public SpriteMesh? Mesh { get; set; }

    /// <summary>The point of the world in the middle of the element.</summary>
    public Vector2 Centre { get; private set; }

    /// <summary>How much of the world lies between the middle and the upper edge.</summary>
    public float HalfHeight { get; private set; } = 1;

    /// <summary>Moves the camera, and shows the mesh as it is now.</summary>
    public void Look(Vector2 centre, float halfHeight)
    {
        (Centre, HalfHeight) = (centre, halfHeight);
        Redraw();
    }

    /// <summary>Draws what lies behind the mesh, in the world's measures. The world's origin falls on a whole pixel.</summary>
    protected virtual void DrawBehind(SKCanvas canvas)
    {
    }

    protected sealed override void Draw(SKCanvas canvas, float width, float height)
    {
        var scale = height / 2 / HalfHeight;
        canvas.Save();
        canvas.Translate(width / 2, height / 2);
        canvas.Scale(scale, -scale);
        canvas.Translate(-Centre.X, -Centre.Y);
        var view = canvas.TotalMatrix;
        canvas.SetMatrix(view with { TransX = MathF.Round(view.TransX), TransY = MathF.Round(view.TransY) });
        DrawBehind(canvas);
        Mesh?.Draw(canvas);
        canvas.Restore();
    }
}
