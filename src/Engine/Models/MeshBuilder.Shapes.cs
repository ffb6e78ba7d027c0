/*
 * Builds common shapes out of the builder's flat faces. Ground shapes work out corners in x and z
 * and go through Flat; solid ones go through Face, mostly by way of Walls, which puts a side on
 * each edge of an outline. The shapes keep no state of their own, so the current placement applies
 * to them as to any face.
 */
namespace Pitchwright.Engine;

public sealed partial class MeshBuilder
{
    /// <summary>A rectangle on the ground, given by its middle.</summary>
    public void Patch(Material material, int layer, float x, float z, float width, float depth)
    {
        var (w, d) = (width / 2, depth / 2);
        Flat(material, layer, new(x - w, z - d), new(x + w, z - d), new(x + w, z + d), new(x - w, z + d));
    }

    /// <summary>
    /// Width and depth are full measures, so the unit circle is scaled by half of each.
    /// </summary>
    public void Oval(Material material, int layer, float x, float z, float width, float depth, int corners = 14) =>
        Flat(material, layer, [.. Enumerable.Range(0, corners).Select(i => new Vector2(x, z) + Round(i, corners) * new Vector2(width, depth) / 2)]);

    /// <summary>A line on the ground through some points.</summary>
    public void Stroke(Material material, int layer, float width, params ReadOnlySpan<Vector2> points)
    {
        // Each stretch is its own rectangle, so fewer than two points draw nothing. Neighbouring
        // points must differ, or there is no direction to take.
        for (var i = 1; i < points.Length; i++)
        {
            // Each end is drawn out by half the width, which fills the outer corner of a
            // right-angled bend. From (0, 0) to (4, 0) with width 2, the rectangle runs from x =
            // -1 to 5 and z = -1 to 1.
            var along = Vector2.Normalize(points[i] - points[i - 1]) * width / 2;
            var (from, to, side) = (points[i - 1] - along, points[i] + along, new Vector2(-along.Y, along.X));
            Flat(material, layer, from - side, from + side, to + side, to - side);
        }
    }

    /// <summary>An upright box, given by the middle of its floor.</summary>
    public void Box(Material sides, float x, float z, float width, float depth, float height, float y = 0, Material? top = null)
    {
        var (w, d) = (width / 2, depth / 2);
        ReadOnlySpan<Vector3> floor = [new(x - w, y, z - d), new(x + w, y, z - d), new(x + w, y, z + d), new(x - w, y, z + d)];
        var up = new Vector3(0, height, 0);
        Walls(sides, floor, up);
        Face(top ?? sides, up, floor[0] + up, floor[1] + up, floor[2] + up, floor[3] + up);
        // The underside is built only for a box whose floor is higher than 2.
        if (y > 2)
            Face(sides, -up, floor);
    }

    /// <summary>A square bar between two points, with open ends.</summary>
    public void Beam(Material material, Vector3 from, Vector3 to, float thickness)
    {
        var along = Vector3.Normalize(to - from);
        // A cross product with a nearly parallel line comes close to zero, so a steep beam is
        // measured against x instead of y.
        var side = Vector3.Normalize(Vector3.Cross(along, Math.Abs(along.Y) > 0.95f ? Vector3.UnitX : Vector3.UnitY)) * thickness / 2;
        // Both vectors are half the thickness long and at right angles, so the four sums below are
        // the corners of a square.
        var up = Vector3.Cross(side, along);
        Walls(material, [from - side - up, from + side - up, from + side + up, from - side + up], to - from);
    }

    /// <summary>A convex outline drawn out along a line, closed at both ends.</summary>
    public void Prism(Material sides, Material ends, Vector3 along, params ReadOnlySpan<Vector3> outline)
    {
        // The vector gives both direction and length. The outline may run either way round, since
        // each face is told where to look.
        Walls(sides, outline, along);
        Face(ends, -along, outline);
        Span<Vector3> far = stackalloc Vector3[outline.Length];
        for (var i = 0; i < far.Length; i++)
            far[i] = outline[i] + along;
        Face(ends, along, far);
    }

    /// <summary>What an outline becomes when it is turned round an upright line; it runs from the foot upwards.</summary>
    public void Turned(Material material, float x, float z, int sides, params ReadOnlySpan<(float Radius, float Y)> outline)
    {
        for (var side = 0; side < sides; side++)
        {
            var (left, right) = (Round(side, sides), Round(side + 1, sides));
            // The sum points midway between the two edges. Its length does not matter, as Add uses
            // only the side that facing lies on.
            var middle = left + right;
            for (var i = 1; i < outline.Length; i++)
            {
                var (low, high) = (outline[i - 1], outline[i]);
                // This is the slope turned by a right angle. From radius 1 at height 0 to radius 0
                // at height 1 it looks outwards and up; with equal radii it looks straight out.
                var facing = new Vector3(middle.X * (high.Y - low.Y), low.Radius - high.Radius, middle.Y * (high.Y - low.Y));
                // At radius 0 the two upper corners would coincide, so a triangle is enough.
                if (high.Radius == 0)
                    Face(material, facing, Point(left, low), Point(right, low), Point(left, high));
                else
                    Face(material, facing, Point(left, low), Point(right, low), Point(right, high), Point(left, high));
            }
        }

        Vector3 Point(Vector2 way, (float Radius, float Y) at) => new(x + way.X * at.Radius, at.Y, z + way.Y * at.Radius);
    }

    /// <summary>
    /// Gives points on the unit circle, with Y used as z: step 1 of 4 is (0, 1), and the last step
    /// meets the first.
    /// </summary>
    private static Vector2 Round(int step, int steps) => new(MathF.Cos(step * MathF.Tau / steps), MathF.Sin(step * MathF.Tau / steps));

    private void Walls(Material material, ReadOnlySpan<Vector3> outline, Vector3 along)
    {
        // For a convex outline, the way from the mean of its corners to the middle of an edge
        // points outwards, whichever way the corners run.
        var middle = Vector3.Zero;
        foreach (var corner in outline)
            middle += corner / outline.Length;
        for (var i = 0; i < outline.Length; i++)
        {
            // The remainder joins the last corner to the first.
            var (one, next) = (outline[i], outline[(i + 1) % outline.Length]);
            Face(material, (one + next) / 2 - middle, one, next, next + along, one + along);
        }
    }
}
