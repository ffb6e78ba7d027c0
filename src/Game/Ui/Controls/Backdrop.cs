using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>
/// The dark page behind every screen, with a faint light from above in which a little of the club's colour lies.
/// It fills the window to its edges, also where the screen does not.
/// </summary>
public sealed class Backdrop : Element
{
    private static readonly Colour Light = Colour.Rgb(0x16243F);

    private SKImage? _picture;
    private Colour _glow;

    /// <summary>Takes the club's colour as it is now.</summary>
    public void Repaint()
    {
        _glow = Colour.Lerp(Light, ClubTheme.Accent, 0.1f);
        Forget();
        Redraw();
    }

    protected override void OnEnabled() => Repaint();

    protected override void OnDisabled() => Forget();

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (across, down) = Stage!.Pixels;
        if (_picture?.Width != across || _picture.Height != down)
        {
            Forget();
            _picture = Paint(across, down);
        }
        var corner = Stage.FromPixel(Vector2.Zero);
        canvas.DrawImage(_picture, new SKRect(corner.X, corner.Y, width - corner.X, height - corner.Y), SKSamplingOptions.Default);
    }

    private SKImage Paint(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var glow = SKShader.CreateRadialGradient(
            new SKPoint(width * 0.62f, -0.1f * height), 0.75f * Math.Max(width, height),
            [_glow.ToSkia(), Theme.Page.ToSkia(), Theme.Ink.ToSkia()], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow, IsDither = true };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    private void Forget()
    {
        _picture?.Dispose();
        _picture = null;
    }
}
