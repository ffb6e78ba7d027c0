/*
 * Draws a pitch from measures of a full-size one, scaled by the wanted length. Pitch lays the
 * grass and then draws one half twice, the second time turned by 180 degrees, so Lines and Goal
 * deal with the end at positive x and leave the other to the turn. Dugout and Cage stand apart
 * from this and take their own positions.
 */
namespace Pitchwright.Game;

/// <summary>Football pitches of any size: mown, lined, with goals and nets.</summary>
internal static class Pitches
{
    public const float FullLength = 105;
    public const float FullWidth = 68;

    private const int Stripes = 14;

    /// <summary>It lies along x and takes the ground's layers 4 to 7.</summary>
    public static void Pitch(this MeshBuilder mesh, float x, float z, float length, Material? grass = null)
    {
        var (scale, turf) = (length / FullLength, grass ?? Stuff.Turf);
        using var place = mesh.At(x, z);
        // The margin is not scaled: 3 beyond each goal line and 2.5 beyond each touchline.
        mesh.Patch(turf.Times(0.93f), 4, 0, 0, length + 6, FullWidth * scale + 5);
        // Lays seven light stripes and lets the darker patch show between them. At 105 each is 7.5
        // long and the first has its middle at -48.75.
        for (var i = 0; i < Stripes; i += 2)
            mesh.Patch(turf.Times(1.08f), 5, (i + 0.5f) * length / Stripes - length / 2, 0, length / Stripes, FullWidth * scale);
        foreach (var turn in (ReadOnlySpan<float>)[0, 180])
        {
            using var half = mesh.At(0, 0, turn);
            Lines(mesh, scale);
            // Goals stop shrinking at a scale of 0.55, so that they stay visible on small pitches;
            // the markings go on shrinking.
            Goal(mesh, length / 2, Math.Max(0.55f, scale) * 1.15f);
        }
    }

    public static void Dugout(this MeshBuilder mesh, float x, float z, Livery livery)
    {
        mesh.Box(livery.Seats, x, z - 0.4f, 7.4f, 0.8f, 0.7f);
        mesh.Box(livery.Trim, x, z - 1, 8, 0.25f, 2.1f);
        mesh.Box(Stuff.Glass, x, z - 0.1f, 8, 2, 0.15f, 2.1f);
    }

    /// <summary>A high wire fence round a pitch.</summary>
    public static void Cage(this MeshBuilder mesh, float x, float z, float width, float depth)
    {
        foreach (var (from, to) in Works.Round(new(x, z), new(width, depth), 9))
        {
            mesh.Panel(Stuff.Wire, from, to, 3);
            mesh.Beam(Stuff.Slate, from.Up(0), from.Up(3.1f), 0.18f);
        }
    }

    private static void Lines(MeshBuilder mesh, float scale)
    {
        // Starts at the centre spot, so each half draws half of the halfway line, and the two
        // outlines meet at x = 0.
        Line(new(0, 0), new(0, -34), new(52.5f, -34), new(52.5f, 34), new(0, 34));
        Line(new(52.5f, -20.2f), new(36, -20.2f), new(36, 20.2f), new(52.5f, 20.2f));
        Line(new(52.5f, -9.2f), new(47, -9.2f), new(47, 9.2f), new(52.5f, 9.2f));
        Line(Arc(0, -90, 90, 10));
        // Only the part outside the penalty area: at 127 degrees x is 41.5 - 5.5, which is the
        // area's edge at 36.
        Line(Arc(41.5f, 127, 233, 5));
        mesh.Oval(Stuff.White, 7, 41.5f * scale, 0, 0.7f, 0.7f, 6);

        // Points are scaled here, so callers give full-size metres. The width keeps a fixed share:
        // 0.42 at full size, 0.29 at half.
        void Line(params Vector2[] points) => mesh.Stroke(Stuff.White, 7, 0.16f + 0.26f * scale, [.. points.Select(point => point * scale)]);
    }

    /// <summary>
    /// Gives one point more than there are steps, since both ends count.
    /// </summary>
    private static Vector2[] Arc(float x, float from, float to, int steps) =>
    [
        .. Enumerable.Range(0, steps + 1)
            .Select(step => MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)step / steps))))
            .Select(way => new Vector2(x + way.Cos * 9.15f, way.Sin * 9.15f)),
    ];

    private static void Goal(MeshBuilder mesh, float line, float scale)
    {
        // The net reaches 2 scaled metres behind the goal line, away from the pitch.
        var (half, height, back) = (3.66f * scale, 2.44f * scale, line + 2 * scale);
        mesh.Beam(Stuff.White, new(line, height, -half), new(line, height, half), 0.26f * scale);
        mesh.Sheet(Stuff.Net, new(line, height, -half), new(line, height, half), new(back, height, half), new(back, height, -half));
        mesh.Panel(Stuff.Net, new(back, -half), new(back, half), height);
        foreach (var post in (ReadOnlySpan<float>)[-half, half])
        {
            mesh.Beam(Stuff.White, new(line, 0, post), new(line, height, post), 0.26f * scale);
            mesh.Panel(Stuff.Net, new(line, post), new(back, post), height);
        }
    }
}
