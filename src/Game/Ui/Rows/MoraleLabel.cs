/*
 * Writes morale as a word in its colour and draws a dot or an arrow for its change into the 14
 * units kept free at the left.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A mood in a word, with a mark for where it is going.</summary>
public sealed class MoraleLabel : Label
{
    private const float Room = 14;

    private float _change;

    public MoraleLabel() => Padding = new(Room, 0, 0, 0);

    public void Show(float morale, float change)
    {
        Text = Utils.GetMoraleString(morale);
        Colour = Shades.OfMorale(morale);
        SetLook(ref _change, change);
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        base.Draw(canvas, width, height);
        var middle = height / 2;
        if (Math.Abs(_change) < 0.5f)
        {
            canvas.DrawCircle(4, middle, 2, Brush.Of(Colour));
            return;
        }
        // Y grows downwards: at height 24 a rise gives -3.5, which puts the base at 15.5 and the
        // tip at 8.5, so the arrow points up.
        var way = _change > 0 ? -3.5f : 3.5f;
        using var drawing = new SKPathBuilder();
        drawing.AddPoly([new(0, middle - way), new(8, middle - way), new(4, middle + way)], true);
        using var arrow = drawing.Detach();
        canvas.DrawPath(arrow, Brush.Of(Colour));
    }
}
