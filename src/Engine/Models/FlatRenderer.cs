/*
 * Rasterises meshes into an image: Draw refreshes the shadow map if the model changed, projects
 * the triangles onto a grid, then works through bands of rows in parallel. DrawBand gives each
 * band its own colours and depths for Paint to fill, and Shrink averages them into the pixels that
 * the bands share. The bands only read _shadows, through SunAt, so it must be complete before they
 * start.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Draws a still picture of a model with the processor alone, in the same light as the graphics card does.</summary>
public sealed class FlatRenderer
{
    /// <summary>
    /// Must be even, so that the two rows that Shrink averages at double size lie in the same band.
    /// </summary>
    private const int Band = 16;
    private const int ShadowWidth = Daylight.ShadowWidth / 2;
    private const int ShadowHeight = Daylight.ShadowHeight / 2;
    /// <summary>
    /// Taken off a point's depth before the comparison, so that a surface does not shade itself
    /// through rounding.
    /// </summary>
    private const float ShadowSlack = 0.0006f;

    /// <summary>Up to this many pixels a picture is drawn at twice its size, for smooth edges.</summary>
    private const int MostPixelsToDouble = 1_500_000;

    private float[] _shadows = [];
    /// <summary>
    /// A copy of the list that _shadows was cast for, so that changes to the caller's list are
    /// noticed. An empty first model equals it and casts nothing, but without triangles the map is
    /// not read either.
    /// </summary>
    private IReadOnlyList<Mesh> _model = [];

    public SKImage Draw(IReadOnlyList<Mesh> model, Camera camera, int width, int height)
    {
        if (!model.SequenceEqual(_model))
            CastShadows(_model = [.. model]);
        var aspect = (float)width / height;
        var scale = width * height <= MostPixelsToDouble ? 2 : 1;
        var grid = new Grid(width * scale, height * scale, camera.Horizon(aspect));
        // The layers come in the order of their enum values, and Paint needs the clear ones last.
        var triangles = Collect(model, Enum.GetValues<Mesh.Layer>(), camera.Projection(aspect), grid.Width, grid.Height);
        var pixels = new uint[width * height];
        // Rounded up: 100 rows make 7 bands, the last with 4 rows in use. Each band writes its own
        // rows of pixels, so no lock is needed.
        Parallel.For(0, (grid.Height + Band - 1) / Band, band => Shrink(DrawBand(triangles, grid, band * Band), grid, band * Band, scale, pixels));
        return SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    private static FlatTriangle[] Collect(IReadOnlyList<Mesh> model, Mesh.Layer[] layers, Matrix4x4 view, int width, int height)
    {
        List<FlatTriangle> found = [];
        foreach (var layer in layers)
        {
            foreach (var mesh in model)
                FlatTriangle.Collect(found, mesh, layer, view, width, height);
        }
        return [.. found];
    }

    private static void Shrink(Vector4[] colours, Grid grid, int top, int scale, uint[] pixels)
    {
        var (width, next) = (grid.Width / scale, scale - 1);
        for (var y = 0; y < Band && top + y < grid.Height; y += scale)
        {
            for (var x = 0; x < width; x++)
            {
                var at = y * grid.Width + x * scale;
                // At scale 1 next is 0, so one colour is added four times and comes out unchanged;
                // at scale 2 this is a block of two by two.
                var sum = colours[at] + colours[at + next] + colours[at + next * grid.Width] + colours[at + next * grid.Width + next];
                pixels[(top + y) / scale * width + x] = Vertex.Pack(sum / 4) | 0xFF000000;
            }
        }
    }

    private void CastShadows(IReadOnlyList<Mesh> model)
    {
        _shadows = new float[ShadowWidth * ShadowHeight];
        // 1 is the far end of the sun's view, so a spot that no triangle reaches casts no shadow.
        Array.Fill(_shadows, 1);
        foreach (var triangle in Collect(model, [Mesh.Layer.Solid], Daylight.SunView, ShadowWidth, ShadowHeight))
        {
            for (var y = triangle.Top; y <= triangle.Bottom; y++)
            {
                var (from, to) = triangle.Span(y, ShadowWidth);
                for (var x = from; x <= to; x++)
                    _shadows[y * ShadowWidth + x] = Math.Min(_shadows[y * ShadowWidth + x], (float)triangle.DepthAt(x, y));
            }
        }
    }

    /// <summary>Some rows of the picture. What is clear comes last among the triangles, and is laid over the rest.</summary>
    private Vector4[] DrawBand(FlatTriangle[] triangles, Grid grid, int top)
    {
        var colours = new Vector4[grid.Width * Band];
        var depths = new double[colours.Length];
        Array.Fill(depths, 1);
        for (var y = 0; y < Band; y++)
            Array.Fill(colours, grid.SkyAt(top + y), y * grid.Width, grid.Width);
        foreach (ref readonly var triangle in triangles.AsSpan())
        {
            if (triangle.Bottom >= top && triangle.Top < top + Band)
                Paint(triangle, grid.Width, top, colours, depths);
        }
        return colours;
    }

    private void Paint(in FlatTriangle triangle, int width, int top, Vector4[] colours, double[] depths)
    {
        var (mesh, layer) = (triangle.Mesh, triangle.Layer);
        var (a, b, c) = (CornerOf(mesh, triangle.Index), CornerOf(mesh, triangle.Index + 1), CornerOf(mesh, triangle.Index + 2));
        for (var y = Math.Max(top, triangle.Top); y <= Math.Min(top + Band - 1, triangle.Bottom); y++)
        {
            var (from, to) = triangle.Span(y, width);
            var depth = triangle.DepthAt(from, y);
            for (int x = from, at = (y - top) * width + from; x <= to; x++, at++, depth += triangle.Depth.Across)
            {
                // At equal depth the earlier triangle stays; below -1 a point lies in front of the
                // near plane.
                if (depth >= depths[at] || depth < -1)
                    continue;
                var share = triangle.SharesAt(x, y);
                var lit = a.Lit * share.X + b.Lit * share.Y + c.Lit * share.Z;
                var shaded = a.Shaded * share.X + b.Shaded * share.Y + c.Shaded * share.Z;
                var colour = layer == Mesh.Layer.Poster
                    ? mesh.Poster!.At(lit.X, lit.Y)
                    : Vector4.Lerp(shaded, lit, SunAt(a.FromSun * share.X + b.FromSun * share.Y + c.FromSun * share.Z));
                // Clear triangles blend and leave the depth alone, so they do not hide one another
                // and mix in list order.
                if (layer == Mesh.Layer.Clear)
                    colours[at] = Vector4.Lerp(colours[at], colour, colour.W);
                else
                    (colours[at], depths[at]) = (colour, depth);
            }
        }
    }

    private static (Vector4 Lit, Vector4 Shaded, Vector3 FromSun) CornerOf(Mesh mesh, int index)
    {
        var vertex = mesh.Vertices[mesh.Indices[index]];
        var seen = Vector3.Transform(vertex.Probe, Daylight.SunView);
        // From the range -1 to 1 to the map's pixels, with y turned because rows run downwards.
        // The half puts pixel centres on whole numbers: 0 across becomes 767.5.
        var fromSun = new Vector3((seen.X + 1) * ShadowWidth / 2 - 0.5f, (1 - seen.Y) * ShadowHeight / 2 - 0.5f, seen.Z - ShadowSlack);
        return (Vertex.Unpack(vertex.Lit), Vertex.Unpack(vertex.Shaded), fromSun);
    }

    private float SunAt(Vector3 point)
    {
        // Outside the map counts as sunlit. The bounds leave room for the neighbours to the right
        // and below, and the negated form also catches NaN.
        if (!(point.X >= 0 && point.Y >= 0 && point.X < ShadowWidth - 1 && point.Y < ShadowHeight - 1))
            return 1;
        var (x, y) = ((int)point.X, (int)point.Y);
        var (at, across) = (y * ShadowWidth + x, point.X - x);
        // The results of four comparisons are blended, not the depths: with the left neighbour
        // lit, the right one shaded and across at 0.25, upper is 0.75. If lower is 1 and the point
        // lies halfway down, the answer is 0.875.
        var upper = (_shadows[at] >= point.Z ? 1 - across : 0) + (_shadows[at + 1] >= point.Z ? across : 0);
        var lower = (_shadows[at + ShadowWidth] >= point.Z ? 1 - across : 0) + (_shadows[at + ShadowWidth + 1] >= point.Z ? across : 0);
        return upper + (lower - upper) * (point.Y - y);
    }

    private readonly record struct Grid(int Width, int Height, float Horizon)
    {
        public Vector4 SkyAt(int y)
        {
            // This is 0 on and below the horizon, which gives pure haze, and 1 at SkyHeight of the
            // picture above it, where the sky makes up about 86 percent.
            var above = Math.Max(0, 1 - 2f * y / Height - Horizon) / (2 * Daylight.SkyHeight);
            return new(Vector3.Lerp(Daylight.Haze, Daylight.Sky, 1 - MathF.Exp(-2 * above)), 1);
        }
    }
}
