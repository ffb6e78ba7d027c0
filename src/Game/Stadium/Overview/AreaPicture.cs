using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A still picture of one area. It is painted when it is first seen, and again only if the area or its own size changes.</summary>
public class AreaPicture : Element
{
    private readonly GroundsPainter _painter;
    private AreaLook _look;
    private SKImage? _picture;

    public AreaPicture(GroundsPainter painter)
    {
        _painter = painter;
        (Grow, Corners, Clips) = (1, 10, true);
    }

    public AreaLook Look
    {
        get => _look;
        set
        {
            if (value != _look)
                Forget();
            SetLook(ref _look, value);
        }
    }

    protected override void OnDestroyed() => Forget();

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (across, down) = (Math.Max(1, (int)(width * Stage!.PixelScale)), Math.Max(1, (int)(height * Stage.PixelScale)));
        if (_picture?.Width != across || _picture.Height != down)
        {
            Forget();
            _picture = _painter.Paint(_look, across, down);
        }
        canvas.DrawImage(_picture, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    private void Forget()
    {
        _picture?.Dispose();
        _picture = null;
    }
}
