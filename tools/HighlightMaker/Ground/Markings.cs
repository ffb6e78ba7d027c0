/*
 * Builds the pitch's lines as one mesh in yards and writes it together with its texture. The
 * constructor lays the lines through Line, Box and Arc, which all end in Strip, and that appends
 * to the shared lists of vertices and indices. Only then can WriteMesh run, which scales the
 * places and writes each list after its count.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>The white lines, as strips of triangles whose texture gives them soft edges.</summary>
internal sealed class Markings
{
    private const float UnitsPerYard = 22.5f;
    private const float HalfStrip = 0.125f;
    private const int Texels = 8;

    private readonly List<(Vector2 Place, float Across)> _vertices = [];
    private readonly List<int> _indices = [];

    private Markings()
    {
        Line(new(-Field.HalfWidth, 0), new(Field.HalfWidth, 0));
        Arc(default, 10, 0, 360);
        // The radius is less than HalfStrip, so the strip's inner edge passes the centre and the
        // ring closes to a dot, 0.225 yards from middle to rim.
        Arc(default, 0.1f, 0, 360);
        foreach (var end in new[] { -1, 1 })
        {
            var (line, spot) = (end * Field.GoalLine, new Vector2(0, end * Field.PenaltySpot));
            // Here end picks the left or right touchline, below it the goal line.
            Line(new(end * Field.HalfWidth, -Field.GoalLine), new(end * Field.HalfWidth, Field.GoalLine));
            Line(new(-Field.HalfWidth, line), new(Field.HalfWidth, line));
            Box(Field.BoxHalfWidth, line, end * Field.BoxEdge);
            Box(10, line, line - end * 6);
            Arc(spot, 0.04f, 0, 360);
            // The cosine of 53.13 degrees is 0.6, so both ends of this arc lie 6 yards from the
            // spot towards the middle of the pitch; the sign of end turns it that way.
            Arc(spot, 10, -end * 90 - 53.13f, -end * 90 + 53.13f);
            Arc(new(Field.HalfWidth, line), 1, 180, 180 + end * 90);
            Arc(new(-Field.HalfWidth, line), 1, 0, -end * 90);
        }
    }

    public static void Write(Package package)
    {
        package.WriteTexture("ZRT/LINE", Picture.Of(Texels, Texels, (_, y) => Picture.Grey(0.96f, 0.9f * Math.Min(1, Math.Min(y, Texels - 1 - y) / 1.6f))));
        package.Write("ZRT/Lines", new Markings().WriteMesh);
    }

    private void WriteMesh(BinaryWriter writer)
    {
        // Counts and indices are shorts, so neither list may pass 32767 entries; there are 660
        // vertices and 1818 indices.
        writer.Write((short)_vertices.Count);
        foreach (var (place, across) in _vertices)
        {
            foreach (var value in new[] { place.X * UnitsPerYard, place.Y * UnitsPerYard, 0, U(place), across })
                writer.Write(value);
        }
        writer.Write((short)_indices.Count);
        foreach (var index in _indices)
            writer.Write((short)index);

        // Any U shows the same, but a triangle whose corners all have the same one is not drawn without GL.
        static float U(Vector2 place) => 0.5f + (place.X + 0.37f * place.Y) / 130;
    }

    private void Box(float halfWidth, float line, float edge)
    {
        Line(new(-halfWidth, line), new(-halfWidth, edge));
        Line(new(-halfWidth, edge), new(halfWidth, edge));
        Line(new(halfWidth, edge), new(halfWidth, line));
    }

    private void Line(Vector2 from, Vector2 to)
    {
        var along = Vector2.Normalize(to - from);
        // Both ends reach 0.0625 yards further, so that lines which meet at a corner overlap. The
        // two points must differ, or there is no direction to normalize.
        Strip([(from - along * HalfStrip / 2, along.Right()), (to + along * HalfStrip / 2, along.Right())]);
    }

    private void Arc(Vector2 centre, float radius, float fromDegrees, float toDegrees)
    {
        var pieces = (int)(Math.Abs(toDegrees - fromDegrees) / (radius > 2 ? 3 : 15));
        Strip(
        [
            .. Enumerable.Range(0, pieces + 1)
                .Select(i => float.DegreesToRadians(float.Lerp(fromDegrees, toDegrees, (float)i / pieces)))
                .Select(angle => new Vector2(MathF.Cos(angle), MathF.Sin(angle)))
                .Select(outwards => (centre + radius * outwards, outwards)),
        ]);
    }

    private void Strip((Vector2 Middle, Vector2 Side)[] points)
    {
        foreach (var (i, (middle, side)) in points.Index())
        {
            var first = _vertices.Count;
            _vertices.AddRange([(middle - side * HalfStrip, 0), (middle + side * HalfStrip, 1)]);
            // Each point adds two vertices, so the pair before it starts at first - 2; two
            // triangles join the pairs.
            if (i > 0)
                _indices.AddRange([first - 2, first - 1, first + 1, first + 1, first, first - 2]);
        }
    }
}
