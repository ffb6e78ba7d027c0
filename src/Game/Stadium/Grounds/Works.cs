/*
 * Builds the geometry of a building site round a finished building's bounds. Site does the whole
 * job: it fences the footprint with Hoarding pieces cut by Round, stands Scaffold bays along one
 * side, then adds a Crane and a few supplies. All of them add to the same MeshBuilder, and mesh.At
 * moves the origin for as long as its result is not disposed. Ground positions are Vector2 values
 * whose Y is the world's Z.
 */
namespace Pitchwright.Game;

/// <summary>What shows that something is being built: fences, scaffolding and a crane.</summary>
internal static class Works
{
    private const float Lift = 3;

    /// <summary>A site round a whole building.</summary>
    public static void Site(this MeshBuilder mesh, Bounds building)
    {
        // The 4 added to the size leaves a margin of 2 on each side between building and fence.
        var (middle, size) = (new Vector2(building.Centre.X, building.Centre.Z), new Vector2(building.Size.X, building.Size.Z) + new Vector2(4));
        foreach (var (from, to) in Round(middle, size, 7))
            mesh.Hoarding(from, to);
        // The corner with the lowest X and Z. The height is held between 6 and 30, so a low
        // building still gets decks and a very high one is not wrapped to its top.
        var (back, height) = (middle - size / 2, Math.Clamp(building.Max.Y, 6, 30));
        // A fenced width of 54 gives 5 bays; the bounds keep it between 3 and 9.
        var bays = (int)Math.Clamp(size.X / 10, 3, 9);
        // Taking 2 off cancels the margin, so the first bay starts level with the building's own
        // edge and the others run from there towards lower X.
        using (mesh.At(back.X + size.X - 2, back.Y))
        {
            // The integer division i / 2 steps the top down in pairs: bays 0 and 1 have full
            // height, 2 and 3 are 1.5 lower, 4 and 5 are 3 lower.
            for (var i = 0; i < bays; i++)
                mesh.Scaffold(new(-i * 5, 1), new(-i * 5 - 5, 1), Vector2.UnitY, height - i / 2 * Lift / 2);
        }

        // Behind a stadium it would hardly be seen.
        var foot = size.X > Plots.Size.X + 10 ? middle + new Vector2(size.X / 2 - 4, 20) : back + new Vector2(4);
        // The crane clears the roof by at least 9, and a wide site raises it further: a roof at 20
        // with a width of 70 gives 29, a width of 210 gives 42.
        mesh.Crane(foot, middle, Math.Max(building.Max.Y + 9, 12 + size.X / 7));
        mesh.Supplies(middle + new Vector2(size.X / 2 - 9, size.Y / 2 - 3));
    }

    /// <summary>
    /// Half of each piece is coloured and half white, so pieces laid end to end make even stripes
    /// all the way round.
    /// </summary>
    public static void Hoarding(this MeshBuilder mesh, Vector2 from, Vector2 to)
    {
        mesh.Panel(Stuff.Warning, from, (from + to) / 2, 2.2f);
        mesh.Panel(Stuff.White, (from + to) / 2, to, 2.2f);
    }

    /// <summary>One bay of poles and planks, standing out from a line.</summary>
    public static void Scaffold(this MeshBuilder mesh, Vector2 from, Vector2 to, Vector2 outwards, float height)
    {
        var (outerFrom, outerTo) = (from + outwards * 2.2f, to + outwards * 2.2f);
        foreach (var pole in (ReadOnlySpan<Vector2>)[from, to, outerFrom, outerTo])
            mesh.Beam(Stuff.Slate, pole.Up(0), pole.Up(height + 1), 0.26f);
        // Decks stand at 3, 6 and so on up to the height itself: 7.5 gives two decks, and below 3
        // there are only poles. Each brace climbs one lift along the outer side.
        for (var y = Lift; y <= height; y += Lift)
        {
            mesh.Sheet(Stuff.Gravel, from.Up(y), to.Up(y), outerTo.Up(y), outerFrom.Up(y));
            mesh.Beam(Stuff.Warning, outerFrom.Up(y - Lift), outerTo.Up(y), 0.2f);
        }
    }

    public static void Crane(this MeshBuilder mesh, Vector2 at, Vector2 towards, float height)
    {
        // This placement lasts to the end of the method, so everything below is in the crane's own
        // space with the jib along positive Z. The added 25 keeps the jib from pointing straight
        // at the target.
        using var place = mesh.At(at.X, at.Y, Props.TurnTowards(towards - at) + 25);
        // The jib scales with the mast: a height of 30 gives a reach of 27, a counterweight at
        // -8.1 and a load hanging at 18.9.
        var reach = height * 0.9f;
        mesh.Box(Stuff.Concrete, 0, 0, 4.5f, 4.5f, 1);
        mesh.Lattice(Stuff.Crane, 2.2f, 2.2f, height, (int)(height / 3));
        mesh.Box(Stuff.White, 0, 0.6f, 2.6f, 3, 2.2f, height - 1.6f);
        mesh.Box(Stuff.Concrete, 0, -reach * 0.3f, 2.2f, 3.4f, 2.6f, height - 1.4f);
        mesh.Beam(Stuff.Crane, new(0, height + 0.8f, -reach * 0.35f), new(0, height + 0.8f, reach), 0.6f + height / 50);
        var peak = new Vector3(0, height + 5.5f, 0);
        mesh.Beam(Stuff.Crane, new(0, height, 0), peak, 0.7f);
        mesh.Beam(Stuff.Dark, peak, new(0, height + 1, reach * 0.75f), 0.2f);
        mesh.Beam(Stuff.Dark, peak, new(0, height + 1, -reach * 0.32f), 0.2f);
        // The rope ends at height - 6, where the load begins: it is 0.8 high and set at height -
        // 6.8.
        mesh.Beam(Stuff.Dark, new(0, height + 0.5f, reach * 0.7f), new(0, height - 6, reach * 0.7f), 0.18f);
        mesh.Box(Stuff.Warning, 0, reach * 0.7f, 6, 0.9f, 0.8f, height - 6.8f);
    }

    /// <summary>The edge of a rectangle in pieces of about this length.</summary>
    public static IEnumerable<(Vector2 From, Vector2 To)> Round(Vector2 middle, Vector2 size, float piece)
    {
        // The first corner is repeated at the end so that side + 1 stays in range for the last
        // side.
        Vector2[] corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1), new(-1, -1)];
        for (var side = 0; side < 4; side++)
        {
            var (from, to) = (middle + corners[side] * size / 2, middle + corners[side + 1] * size / 2);
            // Rounding down makes pieces a little longer than asked, never shorter, unless the
            // side itself is: 54 at 7 gives 7 pieces of about 7.7, and a side of 5 stays one
            // piece.
            var count = Math.Max(1, (int)(Vector2.Distance(from, to) / piece));
            for (var i = 0; i < count; i++)
                yield return (Vector2.Lerp(from, to, (float)i / count), Vector2.Lerp(from, to, (i + 1f) / count));
        }
    }

    private static void Supplies(this MeshBuilder mesh, Vector2 at)
    {
        mesh.Turned(Stuff.Gravel, at.X - 4, at.Y, 7, (2.6f, 0), (0, 2.2f));
        mesh.Box(Stuff.Window, at.X + 3, at.Y, 6, 2.5f, 2.6f, top: Stuff.Steel);
    }
}
