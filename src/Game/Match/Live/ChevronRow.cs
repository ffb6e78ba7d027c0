using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>How far a side has carried the ball: up to three chevrons beyond the one that it starts from, pointing at the other goal.</summary>
public sealed class ChevronRow(bool home) : Element
{
    private const float Step = 0.215f;

    private int _lit;
    private bool _hasBase = true;

    public int Lit { get => _lit; set => SetLook(ref _lit, value); }

    public bool HasBase { get => _hasBase; set => SetLook(ref _hasBase, value); }

    protected override bool DrawsWithin => true;

    /// <summary>A chevron's middle as a share of the pitch's length; -1 is the base.</summary>
    public float MiddleOf(int chevron) => 0.5f + (home ? 1 : -1) * Step * (chevron - 0.5f);

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (reach, tall) = ((home ? 1 : -1) * width * 0.058f, Math.Min(height * 0.24f, 110));
        var (colour, y) = (MatchKits.BarOf(home), height / 2);
        for (var chevron = HasBase ? -1 : 0; chevron < Lit; chevron++)
        {
            var x = width * MiddleOf(chevron);
            var (back, front, notch) = (x - 2 * reach, x + 2 * reach, 0.6f * reach);
            using var path = new SKPathBuilder();
            path.AddPoly(
                [new(back, y - tall), new(x + notch, y - tall), new(front, y), new(x + notch, y + tall), new(back, y + tall), new(x - notch, y)],
                close: true);
            using var shape = path.Detach();
            canvas.DrawPath(shape, Brush.Of(colour.WithAlpha(0.7f + 0.15f * chevron)));
            canvas.DrawPath(shape, Brush.Of(Colour.White.WithAlpha(0.55f + 0.2f * chevron), 2));
        }
    }
}
