using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>All of the ground that the camera can reach, painted once in the window's own pixels, so that a frame only has to copy it.</summary>
public sealed class BakedGround : IDisposable
{
    /// <summary>Tiles are painted side by side, and a graphics card only needs to hold those in sight.</summary>
    private const int Tile = 384;

    /// <summary>Pixels to a unit of the world; the art has no more detail than this.</summary>
    private const float FinestScale = 1.5f;

    private readonly (SKRect Place, SKImage Picture)[] _tiles;
    private readonly float _scale;

    /// <param name="unwanted">Leaves out the tiles not yet begun: such a ground is only good to be disposed of.</param>
    public BakedGround(HighlightPitch pitch, float pixelsPerUnit, CancellationToken unwanted = default)
    {
        _scale = Math.Min(pixelsPerUnit, FinestScale);
        var halfWidth = (int)(ZRTVisual.RENDERYARDS(ZRTData.MaxCameraExtentX) * _scale) + 2;
        var halfHeight = (int)(ZRTVisual.RENDERYARDS(ZRTData.MaxCameraExtentY) * _scale) + 2;
        var places = new List<SKRectI>();
        for (var top = -halfHeight; top < halfHeight; top += Tile)
        {
            for (var left = -halfWidth; left < halfWidth; left += Tile)
                places.Add(new(left, top, Math.Min(left + Tile, halfWidth), Math.Min(top + Tile, halfHeight)));
        }
        _tiles = [.. places.AsParallel().Where(_ => !unwanted.IsCancellationRequested).Select(place => ((SKRect)place, Paint(pitch, place)))];
    }

    /// <summary>Whether it is as sharp as it can be at that size.</summary>
    public bool Suits(float pixelsPerUnit) => IsSame(Math.Min(pixelsPerUnit, FinestScale), _scale);

    /// <summary>Draws onto a canvas that is set to the world's measures.</summary>
    public void Draw(SKCanvas canvas)
    {
        var view = canvas.TotalMatrix;
        var exact = IsSame(view.ScaleX, _scale);
        var sampling = new SKSamplingOptions(exact ? SKFilterMode.Nearest : SKFilterMode.Linear);
        canvas.Save();
        if (exact)
            canvas.SetMatrix(SKMatrix.CreateTranslation(view.TransX, view.TransY));
        else
            canvas.Scale(1 / _scale, -1 / _scale);
        foreach (var (place, picture) in _tiles)
        {
            if (!canvas.QuickReject(place))
                canvas.DrawImage(picture, place, sampling);
        }
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (var tile in _tiles)
            tile.Picture.Dispose();
    }

    private static bool IsSame(float scale, float other) => Math.Abs(scale - other) < 0.0002f;

    private SKImage Paint(HighlightPitch pitch, SKRectI place)
    {
        using var surface = SKSurface.Create(new SKImageInfo(place.Width, place.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        surface.Canvas.Translate(-place.Left, -place.Top);
        surface.Canvas.Scale(_scale, -_scale);
        pitch.Draw(surface.Canvas);
        return surface.Snapshot();
    }
}
