using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A row of equal segments: those that are there, those that could be, and the rest.</summary>
public class SegmentedBar : Element
{
    private int _segments = 5;

    public SegmentedBar() => Height = 10;

    public int Segments { get => _segments; set => SetLook(ref _segments, value); }

    public int ActiveCount { get; private set; }

    public int PotentialCount { get; private set; }

    public Colour ActiveColour { get; set; } = Theme.Good;

    public Colour PotentialColour { get; set; } = Theme.Middling;

    public Colour InactiveColour { get; set; } = Colour.White.WithAlpha(0.12f);

    public void SetProgress(int active, int potential)
    {
        if (active > Segments || potential > Segments)
        {
            Log.Error("Segmented Progress bar value out of range");
            return;
        }
        (ActiveCount, PotentialCount) = (active, potential);
        Redraw();
    }

    /// <summary>The colour in which a segment is shown.</summary>
    public Colour ColourOf(int segment) =>
        segment < ActiveCount ? ActiveColour : segment < PotentialCount ? PotentialColour : InactiveColour;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var step = (width + Space.Tight) / Math.Max(1, Segments);
        for (var i = 0; i < Segments; i++)
            Brush.Fill(canvas, SKRect.Create(i * step, 0, step - Space.Tight, height), 2, ColourOf(i));
    }
}
