/*
 * Builds the surroundings of the plots as one mesh, on the first read of Mesh, and keeps it. Build
 * goes from the land over roads, car park and houses to the trees, guided by the tables of roads,
 * streets and woods. One set of dice with a fixed seed passes through the steps, so an extra draw
 * in one of them changes what the later ones look like. The layer numbers of flat shapes rise from
 * the land at -2 to the markings, in the order in which they cover each other.
 */
namespace Pitchwright.Game;

/// <summary>All that stands round the club's plots and never changes: land, roads, a car park, houses and trees.</summary>
internal static class Town
{
    /// <summary>Nothing in it is taller.</summary>
    public const float Height = 12;

    private const float RingX = 146;
    private const float RingZ = 126;
    private const float HighStreet = 228;

    /// <summary>
    /// Lazy, because the tables below are set after this field; a build at this point would find
    /// them null.
    /// </summary>
    private static readonly Lazy<Mesh> s_mesh = new(Build);

    /// <summary>
    /// Each road runs along one axis, with From at the lower end. FarTrees relies on both when it
    /// clamps a point between them.
    /// </summary>
    private static readonly (Vector2 From, Vector2 To)[] s_roads =
    [
        (new(-720, -RingZ), new(720, -RingZ)), (new(-RingX, RingZ), new(RingX, RingZ)),
        (new(-RingX, -720), new(-RingX, HighStreet)), (new(RingX, -720), new(RingX, HighStreet)),
        (new(-700, HighStreet), new(700, HighStreet)), (new(0, RingZ), new(0, 700)),
        (new(RingX, 0), new(730, 0)), (new(-730, 0), new(-RingX, 0)), (new(-RingX, -205), new(RingX, -205)),
    ];

    /// <summary>Rows of houses: from x, to x, at z.</summary>
    private static readonly (float From, float To, float Z)[] s_streets =
    [
        (-126, 130, -145), (-126, 130, -188), (-126, 130, -222), (-320, -164, -145), (168, 320, -145),
        (-200, -20, 247), (22, 200, 247), (170, 290, 210), (-290, -166, 210), (300, 380, -18), (-380, -296, 18),
    ];

    /// <summary>Where trees stand together: x, z, how far they spread, how many.</summary>
    private static readonly (float X, float Z, float Spread, int Trees)[] s_woods =
    [
        (-222, 150, 38, 15), (226, 150, 38, 12), (-325, -66, 36, 11), (328, 74, 42, 12), (-215, -215, 48, 13), (225, -215, 48, 13),
        (-40, -285, 44, 11), (70, -300, 44, 9), (-335, 100, 40, 8), (335, -75, 34, 8), (-90, 305, 40, 7), (110, 305, 40, 7),
    ];

    public static Mesh Mesh => s_mesh.Value;

    /// <summary>The z of the pavement from which a plot is reached.</summary>
    public static float KerbNear(Vector2 plot) => plot.Y > RingZ ? HighStreet - 7.5f : Math.Sign(plot.Y) * 7.5f;

    private static Mesh Build()
    {
        var (mesh, dice) = (new MeshBuilder(), new Rng(27));
        Land(mesh, dice);
        foreach (var (from, to) in s_roads)
            Road(mesh, from, to, dice);
        CarPark(mesh, dice);
        foreach (var (from, to, z) in s_streets)
        {
            // At least 19 from house to house, so that even two of the widest, 16 each, keep 3
            // between them.
            for (var x = from; x < to; x += dice.Range(19, 25))
                House(mesh, x, z, dice);
        }
        foreach (var (x, z, spread, trees) in s_woods)
        {
            for (var i = 0; i < trees; i++)
                mesh.Tree(x + dice.Range(-spread, spread), z + dice.Range(-spread, spread), dice);
        }
        FarTrees(mesh, dice);
        return mesh.Finish();
    }

    /// <summary>Copses between the fields; from so far away a cone is a tree.</summary>
    private static void FarTrees(MeshBuilder mesh, Rng dice)
    {
        for (var copse = 0; copse < 30; copse++)
        {
            // One copse for each 12 degrees of the circle, the first at 4.8, and 400 to 600 from
            // the centre.
            var middle = Vector2.Transform(new(dice.Range(400f, 600f), 0), Matrix3x2.CreateRotation((copse + 0.4f) * MathF.Tau / 30));
            for (var i = 0; i < 7; i++)
            {
                var at = middle + new Vector2(dice.Range(-24f, 24f), dice.Range(-24f, 24f));
                // Clamping gives the nearest point of the road. 12 is half the pavement's width
                // plus the widest tree's radius, 6 each, so no tree stands on a road.
                if (!s_roads.Any(road => Vector2.Distance(at, Vector2.Clamp(at, road.From, road.To)) < 12))
                    mesh.Turned(dice.Pick(Stuff.Leaves), at.X, at.Y, 5, (dice.Range(4f, 6f), 0), (0, dice.Range(8f, Height)));
            }
        }
    }

    /// <summary>Fields in rings, out to where the haze has swallowed them.</summary>
    private static void Land(MeshBuilder mesh, Rng dice)
    {
        const int Sectors = 28;
        // Each ring lies between two neighbouring radii, so 8 radii make 7 rings. The inner one
        // starts at 0, where its four-sided pieces shrink to triangles.
        float[] radii = [0, 270, 350, 420, 500, 580, 670, Daylight.WorldRadius + 10];
        for (var ring = 1; ring < radii.Length; ring++)
        {
            for (var i = 0; i < Sectors; i++)
            {
                // The two inner rings, out to 350, are plain meadow; from there on each piece
                // draws its own field.
                var land = ring < 3 ? Stuff.Meadow : dice.Pick(Stuff.Fields);
                mesh.Flat(land, -2, At(ring - 1, i), At(ring, i), At(ring, i + 1), At(ring - 1, i + 1));
            }
        }
        // The first plot is the stadium's. Its lawn is the larger patch below, which reaches to
        // the ring roads.
        foreach (var plot in Plots.All.Skip(1))
            mesh.Patch(Stuff.Lawn, -1, plot.X, plot.Y, Plots.Size.X + 8, Plots.Size.Y + 6);
        mesh.Patch(Stuff.Lawn, -1, 0, 0, RingX * 2, RingZ * 2);

        Vector2 At(int ring, int sector) => new Vector2(MathF.Cos(sector * MathF.Tau / Sectors), MathF.Sin(sector * MathF.Tau / Sectors)) * radii[ring];
    }

    private static void Road(MeshBuilder mesh, Vector2 from, Vector2 to, Rng dice)
    {
        var (length, way) = (Vector2.Distance(from, to), Vector2.Normalize(to - from));
        // A road must be 70 or longer, so that there is at least one piece to divide by. The
        // shortest here, 292, makes 4 pieces and 5 points.
        var pieces = (int)(length / 70);
        Vector2[] line = [.. Enumerable.Range(0, pieces + 1).Select(i => Vector2.Lerp(from, to, (float)i / pieces))];
        mesh.Stroke(Stuff.Paving, 0, 12, line);
        mesh.Stroke(Stuff.Asphalt, 1, 8, line);
        for (var along = 10f; along < length - 10; along += 12)
        {
            var at = from + way * along;
            // Beyond 340 from the centre the road goes on without markings or cars.
            if (at.Length() > 340)
                continue;
            mesh.Stroke(Stuff.White, 2, 0.35f, at, at + way * 4);
            // The draw of 0 or 1 becomes -2 or 2 across the road, the middle of either half of the
            // asphalt, which is 8 wide.
            var lane = new Vector2(-way.Y, way.X) * (dice.Range(0, 2) * 4 - 2);
            if (dice.Range(0, 7) == 0)
                mesh.Car(at.X + lane.X, at.Y + lane.Y, Props.TurnTowards(way) + 90, dice);
        }
    }

    private static void CarPark(MeshBuilder mesh, Rng dice)
    {
        using var place = mesh.At(74, 170);
        mesh.Patch(Stuff.Asphalt.Times(1.15f), 2, 0, 0, 104, 58);
        // The way in: it reaches z 130, where the asphalt of the ring road ends, and overlaps the
        // car park by 1.
        mesh.Patch(Stuff.Asphalt.Times(1.15f), 2, 0, -34, 9, 12);
        foreach (var z in (ReadOnlySpan<float>)[-18, 0, 18])
        {
            for (var x = -46f; x < 46; x += 3.6f)
            {
                mesh.Patch(Stuff.White, 3, x, z, 0.25f, 10);
                // One draw decides for the two spaces that face each other, and a second picks the
                // side, so at most one of them is taken. The car stands 1.8 from the line, in the
                // middle of the 3.6.
                if (dice.Range(0, 5) < 3)
                    mesh.Car(x + 1.8f, z + (dice.Range(0, 2) - 0.5f) * 5.2f, 90, dice);
            }
        }
        for (var x = -50; x <= 50; x += 20)
            mesh.Tree(x, 39, dice, 0.9f);
    }

    private static void House(MeshBuilder mesh, float x, float z, Rng dice)
    {
        var walls = dice.Pick([Stuff.Plaster, Stuff.White, Stuff.Brick, Stuff.Plaster]);
        var width = dice.Range(11f, 16f);
        mesh.Gabled(x, z, width, 9, 5.6f, walls, dice.Pick([Stuff.Tiles, Stuff.Tiles.Times(0.85f), Stuff.Slate]));
        foreach (var turn in (ReadOnlySpan<float>)[0, 180])
        {
            // Ends with each pass of the loop, so the turns don't add up. The windows are drawn
            // once and appear at front and back.
            using var side = mesh.At(x, z, turn);
            // The middle pane starts at the ground and serves as a door; the others start at 2 and
            // end at 4.4, under the eaves at 5.6.
            for (var i = -1; i <= 1; i++)
                mesh.Pane(Stuff.Window, i * width / 3.3f, 4.6f, 1.6f, i == 0 ? 0 : 2, 2.4f);
        }
    }
}
