/*
 * Adds small objects to a mesh as extension methods, built from a few shapes: boxes, beams, flat
 * faces and profiles turned round an upright axis. Methods that turn an object open a place with
 * At, and what they draw until the using scope ends is relative to it. Variety comes from the dice
 * that are passed in, while People makes its own. Up and TurnTowards carry the shared convention
 * that a ground vector's Y is the model's z.
 */
namespace Pitchwright.Game;

/// <summary>The small things that give the model its scale.</summary>
internal static class Props
{
    public static void Tree(this MeshBuilder mesh, float x, float z, Rng dice, float scale = 1)
    {
        // Size, leaves, turn and shape are drawn in this order; a draw put in between changes the
        // trees that a seed gives.
        var size = dice.Range(0.75f, 1.15f) * scale;
        var leaves = dice.Pick(Stuff.Leaves);
        using var place = mesh.At(x, z, dice.Range(0, 90));
        // Each pair of a profile is a radius and a height, and a radius of 0 closes it in a point.
        mesh.Turned(Stuff.Wood.Times(0.7f), 0, 0, 3, (0.7f * size, 0), (0, 6 * size));
        if (dice.Range(0, 5) == 0)
            mesh.Turned(leaves.Times(0.85f), 0, 0, 6, (2.9f * size, 1.6f * size), (0, 10.4f * size));
        else
            mesh.Turned(leaves, 0, 0, 5, (1.9f * size, 2 * size), (3.9f * size, 4.4f * size), (2.9f * size, 7.4f * size), (0, 8.8f * size));
    }

    public static void Bush(this MeshBuilder mesh, float x, float z, Rng dice)
    {
        var size = dice.Range(1.1f, 1.7f);
        mesh.Turned(dice.Pick(Stuff.Leaves), x, z, 6, (size, 0), (size * 1.1f, size * 0.8f), (0, size * 1.4f));
    }

    public static void Car(this MeshBuilder mesh, float x, float z, float turn, Rng dice)
    {
        var paint = dice.Pick(Stuff.CarPaints);
        using var place = mesh.At(x, z, turn);
        mesh.Box(paint, 0, 0, 4.4f, 1.9f, 0.95f);
        // The cabin begins at 0.95, where the body ends, and sits 0.3 back, which leaves a longer
        // bonnet towards positive x.
        mesh.Box(Stuff.Window.Times(0.7f), -0.3f, 0, 2.3f, 1.7f, 0.6f, 0.95f, paint);
    }

    /// <summary>A van, or at greater length a bus.</summary>
    public static void Van(this MeshBuilder mesh, float x, float z, float length, Material stripe)
    {
        // Three boxes stacked without gaps, from 0 to 1.4, 2.2 and 2.7; the windows are slightly
        // smaller, so they lie back from the bodywork.
        mesh.Box(stripe, x, z, length, 2.4f, 1.4f);
        mesh.Box(Stuff.Window, x, z, length - 0.2f, 2.3f, 0.8f, 1.4f);
        mesh.Box(Stuff.White, x, z, length, 2.4f, 0.5f, 2.2f);
    }

    /// <summary>A pole with lamps that look towards a point.</summary>
    public static void Floodlight(this MeshBuilder mesh, Vector2 at, Vector2 towards, float height, float width)
    {
        // From here the lamps need only look along z. If both points are the same, the turn is 0.
        using var place = mesh.At(at.X, at.Y, TurnTowards(towards - at));
        mesh.Turned(Stuff.Steel, 0, 0, 4, (0.2f + height / 60, 0), (0.15f + height / 140, height));
        mesh.Lamps(height, width);
    }

    /// <summary>A bank of lamps that looks along z.</summary>
    public static void Lamps(this MeshBuilder mesh, float y, float width)
    {
        // At least two columns and one row, however narrow. A width of 8 gives 5 columns and 3
        // rows of square cells of 1.6, in a housing 4.8 high.
        var (columns, rows) = (Math.Max(2, (int)(width / 1.4f)), Math.Max(1, (int)(width / 2.2f)));
        var size = width / columns;
        mesh.Box(Stuff.Slate, 0, 0.2f, width, 0.6f, rows * size, y);
        // The remainder is the column and the quotient the row. Each lamp fills 0.8 of its cell
        // and stands 0.1 before the housing, whose front is at 0.5.
        for (var i = 0; i < columns * rows; i++)
            mesh.Pane(Stuff.Lamp, (i % columns + 0.5f) * size - width / 2, 0.6f, size * 0.8f, y + (i / columns + 0.1f) * size, size * 0.8f);
    }

    /// <summary>An upright rectangle that looks along z.</summary>
    public static void Pane(this MeshBuilder mesh, Material material, float x, float z, float width, float y, float height) => mesh.Face(
        material, Vector3.UnitZ, new(x - width / 2, y, z), new(x + width / 2, y, z), new(x + width / 2, y + height, z), new(x - width / 2, y + height, z));

    /// <summary>A thin wall between two points on the ground.</summary>
    public static void Panel(this MeshBuilder mesh, Material material, Vector2 from, Vector2 to, float height) =>
        mesh.Sheet(material, from.Up(0), to.Up(0), to.Up(height), from.Up(height));

    /// <summary>A tower of four legs and crossed bars.</summary>
    public static void Lattice(this MeshBuilder mesh, Material steel, float foot, float top, float height, int storeys)
    {
        // Each quarter turn draws one side with a single leg, as the neighbouring side brings the
        // other.
        for (var side = 0; side < 4; side++)
        {
            using var turned = mesh.At(0, 0, side * 90);
            mesh.Beam(steel, Corner(0, 1), Corner(storeys, 1), 0.25f + height / 110);
            // The bar's ends swap hands at each storey, from -1 to 1 and then from 1 to -1, so the
            // bars join into one zigzag.
            for (var storey = 0; storey < storeys; storey++)
                mesh.Beam(steel, Corner(storey, storey % 2 * 2 - 1), Corner(storey + 1, 1 - storey % 2 * 2), 0.26f);
        }

        // The tower narrows evenly from foot to top. There must be at least one storey, because
        // both the share and the height divide by their number.
        Vector3 Corner(int storey, int hand)
        {
            var half = float.Lerp(foot, top, (float)storey / storeys) / 2;
            return new(hand * half, height * storey / storeys, half);
        }
    }

    public static void Flag(this MeshBuilder mesh, float x, float z, float height, Material cloth)
    {
        mesh.Beam(Stuff.White, new(x, 0, z), new(x, height, z), 0.08f + height / 70);
        var size = height / 5;
        // The cloth hangs down from the pole's top and slants a little towards z. A pole of 10
        // carries one that is 2 high and reaches 3.2 along x.
        var (top, fly, hoist) = (new Vector3(x, height, z), new Vector3(size * 1.6f, 0, size / 3), new Vector3(0, -size, 0));
        mesh.Sheet(cloth, top, top + fly, top + fly + hoist, top + hoist);
    }

    public static void Parasol(this MeshBuilder mesh, float x, float z, Material cloth)
    {
        mesh.Turned(Stuff.Wood, x, z, 6, (0.9f, 0), (0.9f, 0.8f), (0, 0.8f));
        // The pole ends at 2.6, inside the cloth, which closes at 3.1.
        mesh.Beam(Stuff.White, new(x, 0, z), new(x, 2.6f, z), 0.12f);
        mesh.Turned(cloth, x, z, 8, (2, 2.3f), (0, 3.1f));
    }

    public static void Fountain(this MeshBuilder mesh, float x, float z, float radius)
    {
        mesh.Turned(Stuff.White, x, z, 12, (radius, 0), (radius, 0.7f), (radius - 0.6f, 0.7f));
        // The water lies 0.1 below the rim and reaches 0.1 under its inner edge, so no gap shows.
        // The radius must be above 0.6.
        mesh.Turned(Stuff.Water, x, z, 12, (radius - 0.5f, 0.6f), (0, 0.6f));
        mesh.Turned(Stuff.White, x, z, 6, (0.3f, 0.6f), (radius / 4, radius / 2), (0, radius * 0.7f));
    }

    /// <summary>Somebody who stands about.</summary>
    public static void Person(this MeshBuilder mesh, float x, float z, Material shirt)
    {
        mesh.Turned(shirt, x, z, 4, (0.2f, 0), (0.42f, 1.45f), (0, 1.55f));
        mesh.Turned(Stuff.Gravel.Times(0.9f), x, z, 3, (0.24f, 1.5f), (0, 2));
    }

    public static void People(this MeshBuilder mesh, float x, float z, float width, float depth, int count, Livery livery)
    {
        // The seed comes from the group's own measures, so a group stands the same way at each
        // build; 4 people over a width of 10 give 14.
        var dice = new Rng((ulong)(count + width));
        // Range runs over twice the extent and is halved, which keeps people within the width and
        // depth round the middle. The first and each third after wear the trim.
        for (var i = 0; i < count; i++)
            mesh.Person(x + dice.Range(-width, width) / 2, z + dice.Range(-depth, depth) / 2, i % 3 == 0 ? livery.Trim : livery.Seats);
    }

    public static Vector3 Up(this Vector2 ground, float y) => new(ground.X, y, ground.Y);

    /// <summary>The turn that makes z point this way.</summary>
    public static float TurnTowards(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
}
