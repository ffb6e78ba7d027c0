/*
 * Turns a few points into SVG path text for the makers. Smooth, Loop and On share Through, which
 * runs a curve through the given points; Brush builds a filled outline from Smooth and On. Smooth
 * and On leave the path open, so a caller can join pieces and close them with Z, while Loop, Poly,
 * Oval and Box are closed already.
 */
using System.Globalization;
using System.Text;
using static Pitchwright.ArtMaker.Sketch;

namespace Pitchwright.ArtMaker;

/// <summary>Path data from a few points: smooth lines, ovals, tapering strokes.</summary>
internal static class Curves
{
    public static string Smooth(params (double X, double Y)[] points) => Through(points, false, true);

    public static string Loop(params (double X, double Y)[] points) => Through(points, true, true);

    /// <summary>Goes on from where the path stands: a line to the first point, then smoothly through the rest.</summary>
    public static string On(params (double X, double Y)[] points) => Through(points, false, false);

    public static string Poly(params (double X, double Y)[] points) => "M" + string.Join("L", points.Select(p => $"{N(p.X)} {N(p.Y)}")) + "Z";

    public static string Oval(double x, double y, double rx, double ry) =>
        $"M{N(x - rx)} {N(y)}a{N(rx)} {N(ry)} 0 1 1 {N(2 * rx)} 0a{N(rx)} {N(ry)} 0 1 1 {N(-2 * rx)} 0Z";

    public static string Box(double x, double y, double w, double h) => $"M{N(x)} {N(y)}h{N(w)}v{N(h)}h{N(-w)}Z";

    /// <summary>A stroke that swells and thins: its middle line and half its width at each point.</summary>
    public static string Brush(params (double X, double Y, double Half)[] line)
    {
        var there = new (double, double)[line.Length];
        var back = new (double, double)[line.Length];
        for (var i = 0; i < line.Length; i++)
        {
            // The direction at a point is taken from its neighbours; an end point stands in for
            // its missing one.
            var (a, b) = (line[Math.Max(0, i - 1)], line[Math.Min(line.Length - 1, i + 1)]);
            var (dx, dy) = (b.X - a.X, b.Y - a.Y);
            // The floor avoids dividing by zero when the points coincide.
            var length = Math.Max(0.001, Math.Sqrt(dx * dx + dy * dy));
            var (nx, ny) = (-dy / length * line[i].Half, dx / length * line[i].Half);
            there[i] = (line[i].X + nx, line[i].Y + ny);
            // Filled from the end, so the outline returns the way it came. A level line from (0,
            // 0) to (10, 0) with Half 1 gives (0, 1), (10, 1), (10, -1), (0, -1).
            back[line.Length - 1 - i] = (line[i].X - nx, line[i].Y - ny);
        }

        return Smooth(there) + On(back) + "Z";
    }

    private static string Through((double X, double Y)[] p, bool closed, bool start)
    {
        var text = new StringBuilder($"{(start ? "M" : "L")}{N(p[0].X)} {N(p[0].Y)}");
        var count = closed ? p.Length : p.Length - 1;
        for (var i = 0; i < count; i++)
        {
            // Each piece runs from b to c, and a and d set its slope. From (0, 0) to (6, 0) with
            // (12, 6) next, the control points are (1, 0) and (4, -1).
            var (a, b, c, d) = (At(i - 1), At(i), At(i + 1), At(i + 2));
            text.Append(CultureInfo.InvariantCulture,
                $"C{N(b.X + (c.X - a.X) / 6)} {N(b.Y + (c.Y - a.Y) / 6)} {N(c.X - (d.X - b.X) / 6)} {N(c.Y - (d.Y - b.Y) / 6)} {N(c.X)} {N(c.Y)}");
        }

        return closed ? text.Append('Z').ToString() : text.ToString();

        (double X, double Y) At(int i) => closed ? p[(i + p.Length) % p.Length] : p[Math.Clamp(i, 0, p.Length - 1)];
    }
}
