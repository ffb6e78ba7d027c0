using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>
/// A pitch seen from behind one's own goal, to place people on. A spot counts from 0 to 1: x from the left touchline, y from the own goal line.
/// </summary>
public class Pitch : Element
{
    private const float Verge = 1.24f;
    private const int StepsAside = 8;

    private readonly Dictionary<Element, Vector2> _spots = [];

    public Pitch() => (Clips, Corners) = (true, Corner.Card);

    /// <summary>How much narrower the far end looks; 0 shows the pitch from straight above.</summary>
    public float Slant { get; init; } = 0.36f;

    /// <summary>The room between the lines and the element's edges.</summary>
    public Edges Margin { get; init; } = new(28, 62, 28, 26);

    /// <summary>The room that a marker needs: two that would stand closer step aside. None by default.</summary>
    public Vector2 Elbowroom { get; init; }

    /// <summary>Where a cell of a formation lies, so that keeper and wingers stand clear of the edges.</summary>
    public static Vector2 SpotOf(PitchCoord cell) => new(0.08f + 0.84f * cell.x / PitchCoord.LastColumn, 0.045f + 0.96f * cell.y / 24);

    /// <summary>Puts something with its middle on a spot, or moves it there.</summary>
    public void Put(Element marker, Vector2 spot)
    {
        _spots[marker] = spot;
        if (marker.Parent != this)
            Add(marker);
        Relayout();
    }

    protected override Vector2 Measure(float width, float height) => Vector2.Zero;

    /// <summary>Children without a spot stand where their anchors say.</summary>
    protected override void Arrange(float width, float height)
    {
        foreach (var gone in _spots.Keys.Where(marker => marker.Parent != this).ToList())
            _spots.Remove(gone);
        var points = StepAside(_spots.ToDictionary(each => each.Key, each => Project(each.Value, width, height)));
        foreach (var child in Children.Where(child => child.Active))
        {
            if (!points.TryGetValue(child, out var point))
            {
                PutFree(child);
                continue;
            }
            var size = SizeOf(child, width, height);
            var corner = Vector2.Clamp(point - size / 2, Vector2.Zero, Vector2.Max(Vector2.Zero, new Vector2(width, height) - size));
            Put(child, MathF.Round(corner.X), MathF.Round(corner.Y), size.X, size.Y);
        }
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (first, second) = NightPicture.ColoursOf(Career.Club);
        new ComposedSprite(("pitch", width, height, Slant, Margin, first, second), width, height, ground => Paint(ground, width, height, first, second))
            .Draw(canvas, SKRect.Create(width, height), Colour.White);
    }

    /// <summary>All step at once, so that a formation stays symmetrical.</summary>
    private Dictionary<Element, Vector2> StepAside(Dictionary<Element, Vector2> points)
    {
        for (var round = 0; round < StepsAside && Elbowroom != Vector2.Zero; round++)
            points = points.ToDictionary(each => each.Key, each => each.Value + Vector2.UnitX * points.Values.Sum(other => Push(each.Value - other)));
        return points;

        float Push(Vector2 apart) =>
            Math.Abs(apart.Y) < Elbowroom.Y && Math.Abs(apart.X) > 1 ? Math.Sign(apart.X) * Math.Max(0, Elbowroom.X - Math.Abs(apart.X)) / 2 : 0;
    }

    private Vector2 Project(Vector2 spot, float width, float height)
    {
        var nearness = 1 / (1 + Slant * spot.Y);
        var (across, along) = (width - Margin.Width, height - Margin.Height);
        return new(Margin.Left + across / 2 + (spot.X - 0.5f) * across * nearness, height - Margin.Bottom - spot.Y * nearness * (1 + Slant) * along);
    }

    private void Paint(SKCanvas canvas, float width, float height, Colour first, Colour second)
    {
        Brush.Fill(canvas, SKRect.Create(width, height), 0, Fill.Down(Colour.Rgb(0x1B2B45), Colour.Rgb(0x0B1424)));
        using var light = SKShader.CreateRadialGradient(
            new(width / 2, height * 0.35f), 0.75f * Math.Max(width, height), [new SKColor(0xFF278A58), new SKColor(0xFF12513A)], SKShaderTileMode.Clamp);
        using var grass = new SKPaint { Shader = light, IsAntialias = true, IsDither = true };
        Shape(Box(Verge, -0.2f, 1.05f), grass);
        for (var stripe = 0; stripe < 12; stripe += 2)
            Shape(Box(Verge, stripe / 12f, (stripe + 1) / 12f), Brush.Of(Colour.Rgb(0x021A10).WithAlpha(0.13f)));

        var chalk = Brush.Of(Colour.White.WithAlpha(0.38f), 1.6f);
        Vector2[][] lines =
        [
            Box(1, 0, 1), [new(0, 0.5f), new(1, 0.5f)], Box(0.56f, 0, 0.16f), Box(0.26f, 0, 0.055f), Box(0.56f, 0.84f, 1), Box(0.26f, 0.945f, 1),
            Arc(0.5f, 0, MathF.Tau), Arc(0.1f, 0.61f, 2.53f), Arc(0.9f, 3.75f, 5.67f),
        ];
        foreach (var line in lines)
            Shape(line, chalk);

        var boards = Box(Verge, -0.2f, 1.05f)[1..];
        Shape(boards, Brush.Of(Colour.Rgb(0x0A1A1A), 13));
        Shape(boards, Brush.Of(first, 6));
        using var dashes = SKPathEffect.CreateDash([44, 44], 0);
        using var trim = new SKPaint { Color = second.ToSkia(), IsStroke = true, StrokeWidth = 6, IsAntialias = true, PathEffect = dashes };
        Shape(boards, trim);

        void Shape(IEnumerable<Vector2> spots, SKPaint paint)
        {
            using var path = new SKPathBuilder();
            path.AddPoly([.. spots.Select(spot => Project(spot, width, height)).Select(point => new SKPoint(point.X, point.Y))], close: false);
            using var outline = path.Detach();
            canvas.DrawPath(outline, paint);
        }
    }

    private static Vector2[] Box(float share, float near, float far)
    {
        var (left, right) = (0.5f - share / 2, 0.5f + share / 2);
        return [new(left, near), new(right, near), new(right, far), new(left, far), new(left, near)];
    }

    private static Vector2[] Arc(float middle, float from, float to) =>
        [.. Enumerable.Range(0, 41).Select(step => from + (to - from) * step / 40)
            .Select(turn => new Vector2(0.5f + 0.125f * MathF.Cos(turn), middle + 0.105f * MathF.Sin(turn)))];
}
