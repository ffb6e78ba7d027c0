using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Something that can be drawn into any rectangle: a picture, a drawing made of vectors, a texture.</summary>
public abstract class Sprite
{
    public abstract float Width { get; }

    public abstract float Height { get; }

    /// <summary>A vector drawing that fills an area of this size.</summary>
    public static Sprite Of(SKPicture drawing, float width, float height) => new Drawing(drawing, width, height);

    /// <summary>A vector drawing made by code.</summary>
    public static Sprite Draw(float width, float height, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new SKRect(0, 0, width, height)));
        return Of(recorder.EndRecording(), width, height);
    }

    /// <summary>Draws into an area. A tint colours every pixel, keeping its transparency and shades.</summary>
    public abstract void Draw(SKCanvas canvas, SKRect area, Colour tint);

    private protected static SKPaint Tinted(Colour tint)
    {
        var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(tint.ToSkia().Alpha) };
        if (tint with { A = 1 } == Colour.White)
            return paint;
        using var filter = SKColorFilter.CreateBlendMode(tint.WithAlpha(1).ToSkia(), SKBlendMode.Modulate);
        paint.ColorFilter = filter;
        return paint;
    }

    private sealed class Drawing(SKPicture drawing, float width, float height) : Sprite
    {
        public override float Width => width;

        public override float Height => height;

        public override void Draw(SKCanvas canvas, SKRect area, Colour tint)
        {
            var matrix = SKMatrix.CreateScaleTranslation(area.Width / width, area.Height / height, area.Left, area.Top);
            if (tint == Colour.White)
            {
                canvas.DrawPicture(drawing, in matrix);
                return;
            }
            using var paint = Tinted(tint);
            canvas.DrawPicture(drawing, in matrix, paint);
        }
    }
}
