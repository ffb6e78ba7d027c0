/*
 * Draws the fitness centre for one level. Build places the gym and the exercise bars at each
 * level, then adds grounds by threshold: a sprint strip at 2 and 3, an oval track from 4 and a
 * pool from 5. The strip and the oval cover some of the same ground, so their levels must not
 * overlap.
 */
namespace Pitchwright.Game;

/// <summary>The fitness centre: from a shed to a gym with a running track and a pool.</summary>
internal static class FitnessArea
{
    private static readonly Vector2 s_track = new(-17, 18);

    public static void Build(MeshBuilder mesh, int level, Livery livery)
    {
        Gym(mesh, level, livery);
        mesh.Patch(Stuff.Track.Times(0.9f), 3, -17, -11, 14 + level * 3, 9);
        mesh.People(-17, -9, 12, 4, 2 + level, livery);
        // Draws level + 1 bars centred on -17, with heights of 2 and 2.7 in turn. At level 2 they
        // stand at -21, -17 and -13.
        for (var i = 0; i <= level; i++)
            Bars(mesh, -17 + (i - level / 2f) * 4, -13, 2 + i % 2 * 0.7f);
        if (level is 2 or 3)
            Sprint(mesh, level * 20);
        if (level >= 4)
            Track(mesh, livery);
        if (level >= 5)
            Pool(mesh, level, livery);
    }

    private static void Gym(MeshBuilder mesh, int level, Livery livery)
    {
        var (width, depth) = (5 + level * 7f, 5 + level * 2.5f);
        // Keeps the front wall at -17 whatever the depth, so a larger gym grows backwards, away
        // from the yard.
        var z = -17 - depth / 2;
        if (level < 3)
            mesh.Lodge(-17, z, width, depth, 1, level == 1 ? Stuff.Tin : Stuff.Brick, level == 1 ? Stuff.Tiles.Times(0.8f) : Stuff.Slate);
        else
            mesh.Block(-17, z, width, depth, level / 2, Stuff.Slate, livery.Seats, glazed: true);

        // A dumb-bell says what the house is for.
        var (y, size) = (level < 3 ? 3.6f + depth * 0.32f : level / 2 * Buildings.Storey + 0.9f, 1 + level * 0.55f);
        // On a lodge the dumb-bell rests on the ridge, in the middle. On a flat roof it moves
        // forward, as Block sets its roof boxes behind the middle.
        z += level < 3 ? 0 : depth / 4;
        mesh.Beam(Stuff.Steel, new(-17 - size * 1.7f, y + size / 2, z), new(-17 + size * 1.7f, y + size / 2, z), size / 5);
        foreach (var hand in (ReadOnlySpan<float>)[-1, 1])
            mesh.Box(livery.Seats, -17 + hand * size * 1.2f, z, size / 2, size, size * 1.1f, y - 0.1f);
    }

    private static void Bars(MeshBuilder mesh, float x, float z, float height)
    {
        mesh.Beam(Stuff.Crane, new(x - 1.2f, height, z), new(x + 1.2f, height, z), 0.18f);
        mesh.Beam(Stuff.Dark, new(x - 1.2f, 0, z), new(x - 1.2f, height, z), 0.2f);
        mesh.Beam(Stuff.Dark, new(x + 1.2f, 0, z), new(x + 1.2f, height, z), 0.2f);
    }

    private static void Sprint(MeshBuilder mesh, float length)
    {
        mesh.Patch(Stuff.Track, 3, -17, 1, length, 8);
        for (var lane = -2; lane <= 2; lane++)
            mesh.Patch(Stuff.White, 4, -17, 1 + lane * 1.8f, length - 2, 0.18f);
    }

    private static void Track(MeshBuilder mesh, Livery livery)
    {
        // Turf laid over the inner part of the oval turns it into a ring between the radii 14 and
        // 22. The layer number rises with each surface that lies on another.
        mesh.Flat(Stuff.Track, 3, Lap(22));
        mesh.Flat(Stuff.Turf, 4, Lap(14));
        // Five lines, from 14 to 21.6. The first point is added again at the end to close the
        // loop.
        for (var lane = 14f; lane < 22; lane += 1.9f)
            mesh.Stroke(Stuff.White, 5, 0.2f, [.. Lap(lane), Lap(lane)[0]]);
        mesh.Patch(Stuff.Gravel, 5, s_track.X + 12, s_track.Y, 10, 4);
        mesh.People(s_track.X, s_track.Y + 18, 36, 5, 6, livery);
    }

    /// <summary>
    /// Two half circles of 11 points, set 20 to either side of the centre. Point 11 repeats the
    /// angle of point 10 on the other side, which makes the straight between them; the other
    /// straight joins the last point to the first.
    /// </summary>
    private static Vector2[] Lap(float radius) =>
    [
        .. Enumerable.Range(0, 22).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i < 11 ? i : i - 1) * MathF.PI / 10);
            return s_track + new Vector2((i < 11 ? 20 : -20) + sin * radius, cos * radius);
        }),
    ];

    private static void Pool(MeshBuilder mesh, int level, Livery livery)
    {
        var length = level == 5 ? 25 : 38;
        mesh.Patch(Stuff.White, 3, 43, 16, 28, length + 10);
        mesh.Patch(Stuff.Water, 4, 42, 16, 17, length);
        for (var lane = -2; lane <= 2; lane++)
        {
            mesh.Patch(Stuff.Water.Times(0.7f), 5, 42 + lane * 3, 16, 0.35f, length - 3);
            mesh.Parasol(54.5f, 16 + lane * length / 5f, livery.Seats);
        }
        if (level < 6)
            return;
        // The tower stands behind the pool, which begins at z = -3. Its board reaches to 0, so it
        // hangs 3 over the water.
        mesh.Box(Stuff.White, 42, -5.5f, 2, 2, 7);
        mesh.Box(livery.Seats, 42, -3.5f, 2.4f, 7, 0.4f, 7);
        mesh.Block(35, -26, 44, 24, 1, Stuff.White, livery.Seats, glazed: true);
        // Starts at 4.6, the one storey of 3.8 plus the 0.8 of trim that Block puts on top.
        mesh.Vault(35, -26, 44, 24, 4.6f, 7, Stuff.Glass.Times(1.15f), Stuff.White);
    }
}
