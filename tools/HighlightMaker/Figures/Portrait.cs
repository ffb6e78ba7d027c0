using static Pitchwright.HighlightMaker.Blob;

namespace Pitchwright.HighlightMaker;

/// <summary>A figure as it is seen from the bottom end, 37 degrees above the ground: for each texel, what nine rays through it meet.</summary>
internal sealed class Portrait
{
    public const int RaysPerTexel = Fine * Fine;

    private const int Fine = 3;
    private const int Rim = 2;

    /// <summary>Texels to the yard. A sprite's pixel is two texels, and is drawn 0.7 by 0.8 of the 22.5 units of a yard.</summary>
    private static readonly Vector2 Scale = new(2 * 22.5f / 0.7f, 2 * 22.5f / 0.8f);

    private static readonly Vector3 Down = new(0, -0.8f, -0.6f);
    private static readonly Vector3 Sight = new(0, -0.6f, 0.8f);
    private static readonly Vector3 Sun = Vector3.Normalize(new(-0.5f, 0.72f, -0.5f));

    private readonly Figure _figure;
    private readonly SKRectI _texels;
    private readonly Hit[] _body;

    public Portrait(Figure figure)
    {
        _figure = figure;
        _texels = SKRectI.Inflate(figure.Blobs.Select(TexelsOf).Aggregate(SKRectI.Union), Rim, Rim);
        _body = new Hit[_texels.Width * _texels.Height * RaysPerTexel];
        foreach (var blob in figure.Blobs.Where(blob => blob.Of < Stuff.ShortHair))
            Cast(blob, _body);
    }

    public delegate SKColor Painter(ReadOnlySpan<Hit> rays);

    public bool IsKeeper => _figure.IsKeeper;

    public Picture Paint(Painter painter) => Paint(_body, painter);

    /// <summary>The same, with that hair on the head.</summary>
    public Picture Paint(Stuff hair, Painter painter)
    {
        var hits = (Hit[])_body.Clone();
        Cast(_figure.Blobs.Single(blob => blob.Of == hair), hits);
        return Paint(hits, painter);
    }

    private static SKRectI TexelsOf(Blob blob)
    {
        var centre = new Vector2(blob.Shape.M41, Vector3.Dot(blob.Shape.Translation, Down)) * Scale;
        var reach = new Vector2(blob.Reach(Vector3.UnitX), blob.Reach(Down)) * Scale;
        return SKRectI.Ceiling(new(centre.X - reach.X, centre.Y - reach.Y, centre.X + reach.X, centre.Y + reach.Y), outwards: true);
    }

    /// <summary>The hairline runs from above the brow down to the nape.</summary>
    private static bool IsBare(Stuff stuff, Vector3 spot) => stuff switch
    {
        Stuff.ShortHair => spot.Y < Math.Min(0.5f, 0.02f + 0.72f * spot.Z),
        Stuff.LongHair => spot.Y < Math.Min(0.5f, -0.75f + 1.9f * spot.Z),
        _ => false,
    };

    private Picture Paint(Hit[] hits, Painter painter)
    {
        var picture = new Picture(_texels.Width, _texels.Height, _texels.Left, _texels.Top);
        for (var i = 0; i < picture.Pixels.Length; i++)
            picture.Pixels[i] = painter(hits.AsSpan(i * RaysPerTexel, RaysPerTexel));
        return picture;
    }

    private void Cast(Blob blob, Hit[] hits)
    {
        Matrix4x4.Invert(blob.Shape, out var toBall);
        var toNormal = Matrix4x4.Transpose(toBall);
        var along = Vector3.TransformNormal(Sight, toBall);
        var area = TexelsOf(blob);
        for (var y = area.Top * Fine; y < area.Bottom * Fine; y++)
        {
            for (var x = area.Left * Fine; x < area.Right * Fine; x++)
            {
                var start = Vector3.UnitX * ((x + 0.5f) / Fine / Scale.X) + Down * ((y + 0.5f) / Fine / Scale.Y);
                var from = Vector3.Transform(start, toBall);
                var middle = -Vector3.Dot(from, along) / along.LengthSquared();
                var inside = 1 - (from + middle * along).LengthSquared();
                if (inside <= 0)
                    continue;
                var depth = middle - MathF.Sqrt(inside / along.LengthSquared());
                var spot = from + depth * along;
                ref var hit = ref hits[IndexOf(x - _texels.Left * Fine, y - _texels.Top * Fine)];
                if (hit.Met && hit.Depth <= depth || IsBare(blob.Of, spot))
                    continue;
                var onShirt = blob.Of is Stuff.Trunk or Stuff.Sleeve or Stuff.Shorts;
                var light = LightOn(Vector3.Normalize(Vector3.TransformNormal(spot, toNormal)));
                hit = new(true, blob.Of, depth, light, onShirt ? Vector3.Transform(start + depth * Sight, _figure.ToTrunk) : spot);
            }
        }
    }

    private int IndexOf(int x, int y) => (y / Fine * _texels.Width + x / Fine) * RaysPerTexel + y % Fine * Fine + x % Fine;

    /// <summary>Soft light that wraps round, and falls off towards the outline: that parts an arm from the trunk behind it.</summary>
    private static float LightOn(Vector3 normal) =>
        (0.55f + 0.45f * Vector3.Dot(normal, Sun)) * Math.Min(1, 0.6f - 0.75f * Vector3.Dot(normal, Sight));

    /// <summary>What a ray meets. The spot is in the trunk's measures on shirt and shorts, elsewhere on the ball of radius 1.</summary>
    public readonly record struct Hit(bool Met, Stuff Stuff, float Depth, float Light, Vector3 Spot);
}
