using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The dark page behind every screen, with a faint light from above in which a little of the club's colour lies.</summary>
public sealed class Backdrop : Element
{
    private static readonly Colour Light = Colour.Rgb(0x16243F);

    private SKImage? _picture;
    private Colour _glow;

    protected override void OnEnabled() => _glow = Colour.Lerp(Light, ClubTheme.Accent, 0.1f);

    protected override void OnResized() => Forget();

    protected override void OnDisabled() => Forget();

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        _picture ??= Paint(width, height, canvas.TotalMatrix.ScaleX);
        canvas.DrawImage(_picture, new SKRect(0, 0, width, height), SKSamplingOptions.Default);
    }

    private SKImage Paint(float width, float height, float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale), SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var glow = SKShader.CreateRadialGradient(
            new SKPoint(width * 0.62f, -0.1f * height), 0.75f * Math.Max(width, height),
            [_glow.ToSkia(), Theme.Page.ToSkia(), Theme.Ink.ToSkia()], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow, IsDither = true };
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    private void Forget()
    {
        _picture?.Dispose();
        _picture = null;
    }
}
