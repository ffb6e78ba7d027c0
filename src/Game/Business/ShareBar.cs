using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>One bar made of several amounts laid end to end, with a mark where they ought to stop.</summary>
public sealed class ShareBar : Element
{
    private const float Overhang = 4;

    private (long Amount, Colour Colour)[] _parts = [];
    private long _whole = 1;
    private long? _mark;

    public ShareBar() => (Height, Firm) = (28, true);

    /// <summary>A coloured dot with what it stands for and how much that is.</summary>
    public static Column Key(string term, Colour? colour, Label value) => new()
    {
        Grow = 1,
        Children =
        [
            new Row
            {
                Gap = 6,
                Align = Align.Centre,
                Children =
                [
                    new Element { Size = new(10), Corners = 3, Firm = true, Background = colour ?? Theme.Text, Active = colour is not null },
                    new TermLabel(term) { Colour = Theme.Quiet, FontSize = 13, Fit = true, SmallestFontSize = 10 },
                ],
            },
            value,
        ],
    };

    /// <summary>The bar is as long as the whole, or as the parts where they are more.</summary>
    public void Show(long whole, long? mark, params (long Amount, Colour Colour)[] parts)
    {
        _parts = [.. parts.Where(part => part.Amount > 0)];
        (_whole, _mark) = (Math.Max(1, Math.Max(Math.Max(whole, mark ?? 0), _parts.Sum(part => part.Amount))), mark);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var track = new SKRect(0, Overhang, width, height - Overhang);
        using var outline = new SKRoundRect(track, 6);
        canvas.Save();
        canvas.ClipRoundRect(outline, antialias: true);
        canvas.DrawRect(track, Brush.Of(Colour.White.WithAlpha(0.1f)));
        var left = 0f;
        foreach (var (amount, colour) in _parts)
        {
            canvas.DrawRect(left, 0, width * amount / _whole, height, Brush.Of(colour));
            left += width * amount / _whole;
        }

        canvas.Restore();
        if (_mark is { } mark)
            Brush.Fill(canvas, SKRect.Create(Math.Clamp(width * mark / _whole - 1.5f, 0, width - 3), 0, 3, height), 1.5f, Theme.Text);
    }
}
