namespace Pitchwright.Engine;

/// <summary>
/// A triangle as it falls on a grid of pixels. For a pixel it gives each corner's weight, divided by the distance:
/// in that form all is straight across the picture, and a triangle that reaches behind the eye needs no cutting.
/// </summary>
internal readonly record struct FlatTriangle(Mesh Mesh, int Index, Mesh.Layer Layer, Vector3 Across, Vector3 Down, Vector3 Start, int Left, int Top, int Bottom)
{
    /// <summary>The depth at the first pixel, and its change with each step across and down.</summary>
    public (double Start, double Across, double Down) Depth { get; private init; }

    /// <summary>Those of a layer that show their face within the grid.</summary>
    public static void Collect(List<FlatTriangle> found, Mesh mesh, Mesh.Layer layer, Matrix4x4 view, int width, int height)
    {
        var toPixels = view * new Matrix4x4(width / 2f, 0, 0, 0, 0, -height / 2f, 0, 0, 0, 0, 1, 0, width / 2f - 0.5f, height / 2f - 0.5f, 0, 1);
        var (start, count) = mesh.RangeOf(layer);
        for (var i = start; i < start + count; i += 3)
        {
            if (!HasSurface(mesh, i))
                continue;
            var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
            var (min, max) = (Vector4.Zero, new Vector4(width - 1, height - 1, 0, 0));
            if (Math.Max(a.W, Math.Max(b.W, c.W)) <= 0)
                continue;
            if (Math.Min(a.W, Math.Min(b.W, c.W)) > 0)
            {
                min = Vector4.Max(min, Vector4.Min(a / a.W, Vector4.Min(b / b.W, c / c.W)));
                max = Vector4.Min(max, Vector4.Max(a / a.W, Vector4.Max(b / b.W, c / c.W)));
            }
            if (min.X <= max.X && min.Y <= max.Y && Of(mesh, i, layer, a, b, c, (int)min.X, (int)MathF.Ceiling(min.Y), (int)max.Y) is { } triangle)
                found.Add(triangle);
        }

        Vector4 Corner(int index) => Vector4.Transform(mesh.Vertices[mesh.Indices[index]].Position, toPixels);
    }

    /// <summary>Corners in one line cover nothing, but rounding would give them a pixel or two without a colour.</summary>
    private static bool HasSurface(Mesh mesh, int i)
    {
        var corner = mesh.Vertices[mesh.Indices[i]].Position;
        var (one, other) = (mesh.Vertices[mesh.Indices[i + 1]].Position - corner, mesh.Vertices[mesh.Indices[i + 2]].Position - corner);
        return Vector3.Cross(one, other).LengthSquared() > 1e-8f * one.LengthSquared() * other.LengthSquared();
    }

    /// <summary>The pixels of a row that it covers.</summary>
    public (int From, int To) Span(int y, int width)
    {
        var weights = Start + Down * (y - Top);
        var (from, to) = (0f, (float)(width - 1 - Left));
        for (var i = 0; i < 3; i++)
        {
            if (Across[i] > 0)
                from = Math.Max(from, -weights[i] / Across[i] - 0.002f);
            else if (Across[i] < 0)
                to = Math.Min(to, -weights[i] / Across[i] + 0.002f);
            else if (weights[i] < 0)
                return (0, -1);
        }
        return from > to ? (0, -1) : (Left + (int)MathF.Ceiling(from), Left + (int)to);
    }

    public double DepthAt(int x, int y) => Depth.Start + Depth.Across * (x - Left) + Depth.Down * (y - Top);

    /// <summary>How much each corner counts in a pixel.</summary>
    public Vector3 SharesAt(int x, int y)
    {
        var weights = Start + Across * (x - Left) + Down * (y - Top);
        return weights / (weights.X + weights.Y + weights.Z);
    }

    private static FlatTriangle? Of(Mesh mesh, int index, Mesh.Layer layer, Vector4 a, Vector4 b, Vector4 c, int left, int top, int bottom)
    {
        var (p, q, r) = (Edge(b, c), Edge(c, a), Edge(a, b));
        var size = p.Across * a.X + p.Down * a.Y + p.Fixed * a.W;
        if (size > -1e-6 || top > bottom)
            return null;
        var (u, v, w) = (At(p), At(q), At(r));
        return new(mesh, index, layer, Three(p.Across, q.Across, r.Across), Three(p.Down, q.Down, r.Down), Three(u, v, w), left, top, bottom)
        {
            Depth = (Deep(u, v, w), Deep(p.Across, q.Across, r.Across), Deep(p.Down, q.Down, r.Down)),
        };

        double At((double Across, double Down, double Fixed) edge) => edge.Across * left + edge.Down * top + edge.Fixed;
        Vector3 Three(double x, double y, double z) => new((float)(x / size), (float)(y / size), (float)(z / size));
        double Deep(double x, double y, double z) => (x * a.Z + y * b.Z + z * c.Z) / size;
    }

    private static (double Across, double Down, double Fixed) Edge(Vector4 from, Vector4 to) =>
        ((double)from.Y * to.W - (double)from.W * to.Y, (double)from.W * to.X - (double)from.X * to.W, (double)from.X * to.Y - (double)from.Y * to.X);
}
