using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The picture of a clip: the ground, and the sprites on it. It owns the renderer that it shows.</summary>
internal sealed class HighlightPicture : SpriteMeshView, IDisposable
{
    private BakedGround _ground;
    private Task<BakedGround>? _sharper;

    /// <summary>Slow: it paints the ground for a view of so many pixels.</summary>
    public HighlightPicture(ZRTVisual visual, Vector2 pixels, CancellationToken unwanted)
    {
        Visual = visual;
        Mesh = visual.pBatch.Mesh;
        _ground = new(visual.Ground, visual.cam.Fit(pixels), unwanted);
    }

    public ZRTVisual Visual { get; }

    /// <summary>Shows the frame at which the renderer stands.</summary>
    public void Follow(Vector2 pixels)
    {
        KeepGroundSharp(Visual.cam.Fit(pixels));
        Look(Visual.cam.Centre, Visual.cam.HalfHeight);
    }

    /// <summary>Gives back its pictures, as soon as nothing paints with them any more.</summary>
    public void Dispose()
    {
        _ground.Dispose();
        if (_sharper is null)
        {
            Visual.Dispose();
            return;
        }
        _sharper.ContinueWith(
            painted =>
            {
                painted.Result.Dispose();
                Visual.Dispose();
            },
            TaskScheduler.Default);
    }

    protected override void DrawBehind(SKCanvas canvas) => _ground.Draw(canvas);

    /// <summary>After the window has changed its size, the old ground is stretched until the new one is painted.</summary>
    private void KeepGroundSharp(float pixelsPerUnit)
    {
        if (_sharper is { IsCompletedSuccessfully: true })
        {
            _ground.Dispose();
            (_ground, _sharper) = (_sharper.Result, null);
        }
        if (_sharper is null && !_ground.Suits(pixelsPerUnit))
            _sharper = Task.Run(() => new BakedGround(Visual.Ground, pixelsPerUnit));
    }
}
