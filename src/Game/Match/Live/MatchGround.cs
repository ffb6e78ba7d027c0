using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The pitch from above, with the home side's goal at the left.</summary>
public sealed class MatchGround : Element
{
    private const int Stripes = 14;
    private const float Verge = 14;

    protected override void Draw(SKCanvas canvas, float width, float height) =>
        new ComposedSprite(("match ground", width, height), width, height, ground => Paint(ground, width, height))
            .Draw(canvas, SKRect.Create(width, height), Colour.White);

    private static void Paint(SKCanvas canvas, float width, float height)
    {
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(width, height), Corner.Card), antialias: true);
        for (var stripe = 0; stripe < Stripes; stripe++)
            Brush.Fill(canvas, new SKRect(width * stripe / Stripes, 0, width, height), 0, Colour.Rgb(stripe % 2 == 0 ? 0x1B6B45 : 0x19623F));
        var field = new SKRect(Verge, Verge, width - Verge, height - Verge);
        var chalk = Brush.Of(Colour.White.WithAlpha(0.36f), 2);
        canvas.DrawRect(field, chalk);
        canvas.DrawLine(field.MidX, field.Top, field.MidX, field.Bottom, chalk);
        canvas.DrawCircle(field.MidX, field.MidY, field.Width * 0.085f, chalk);
        foreach (var (depth, across) in new[] { (0.15f, 0.52f), (0.055f, 0.24f) })
        {
            var size = new SKSize(field.Width * depth, field.Height * across);
            canvas.DrawRect(SKRect.Create(new(field.Left, field.MidY - size.Height / 2), size), chalk);
            canvas.DrawRect(SKRect.Create(new(field.Right - size.Width, field.MidY - size.Height / 2), size), chalk);
        }
    }
}
