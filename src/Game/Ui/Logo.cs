using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The game's mark: the middle of a pitch, set within a square corner.</summary>
public static class Logo
{
    private const float Side = 96;

    public static Sprite Mark { get; } = Sprite.Draw(Side, Side, Draw);

    /// <summary>The mark as a picture, for the window's icon.</summary>
    public static SKImage Icon(int pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        Mark.Draw(surface.Canvas, new SKRect(0, 0, pixels, pixels), Colour.White);
        return surface.Snapshot();
    }

    private static void Draw(SKCanvas canvas)
    {
        Brush.Fill(canvas, new SKRect(0, 0, Side, Side), 24, Fill.Slanted(Colour.Rgb(0x2A9C70), Colour.Rgb(0x14543C)));
        canvas.ClipRoundRect(new SKRoundRect(new SKRect(0, 0, Side, Side), 24), antialias: true);
        Brush.Fill(canvas, new SKRect(0, 0, Side / 3, Side), 0, Colour.White.WithAlpha(0.05f));
        Brush.Fill(canvas, new SKRect(Side * 2 / 3, 0, Side, Side), 0, Colour.White.WithAlpha(0.05f));
        Brush.Line(canvas, new(Side / 2, 0), new(Side / 2, Side), Theme.Text, 5);
        canvas.DrawCircle(Side / 2, Side / 2, 24, Brush.Of(Theme.Text, 5));
        canvas.DrawCircle(Side / 2, Side / 2, 6, Brush.Of(Theme.Coins));
    }
}
