using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A share of a whole as a filled line.</summary>
public class Bar : Element
{
    private float _value;
    private Fill _fill = Theme.Good;

    public Bar()
    {
        Height = 6;
        Corners = 3;
        Background = Colour.White.WithAlpha(0.1f);
        CatchesPointer = false;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value { get => _value; set => SetLook(ref _value, Math.Clamp(value, 0, 1)); }

    public Fill Fill { get => _fill; set => SetLook(ref _fill, value); }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Value > 0)
            Brush.Fill(canvas, new SKRect(0, 0, Math.Max(Math.Min(width, height), width * Value), height), Corners, Fill);
    }
}
