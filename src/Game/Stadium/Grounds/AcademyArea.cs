/*
 * Draws the youth academy for one level. Build lays the pitches, the forecourt and the flag, then
 * picks the house: a wooden hut at level 1, a plastered lodge at 2, and from 3 the brick school,
 * which School extends with each level.
 */
namespace Pitchwright.Game;

/// <summary>The youth academy: from a hut to a school with a small pitch for each year.</summary>
internal static class AcademyArea
{
    /// <summary>
    /// The order matters: level n uses the first n places, so a pitch keeps its place as the
    /// academy grows.
    /// </summary>
    private static readonly Vector2[] s_pitches = [new(0, 6), new(-36, 6), new(36, 6), new(0, 30), new(-36, 30), new(36, 30)];

    public static void Build(MeshBuilder mesh, int level, Livery livery)
    {
        foreach (var (i, at) in s_pitches.Take(level).Index())
        {
            if (level >= 3)
                mesh.Patch(i % 2 == 0 ? Stuff.Water.Times(0.75f) : Stuff.Track, 3, at.X, at.Y, 34.5f, 23);
            mesh.Pitch(at.X, at.Y, 24);
            mesh.People(at.X, at.Y, 18 + i, 11, 5, livery);
        }
        // The forecourt widens by 24 a level up to its limit: 96 at level 4, then 106 where level
        // 5 would give 120.
        mesh.Patch(level < 3 ? Stuff.Gravel : Stuff.Paving, 2, 0, -10, Math.Min(106, level * 24), 9);
        mesh.Flag(10, -11, 6 + level, livery.Seats);
        if (level == 1)
            mesh.Lodge(0, -17, 9, 6, 1, Stuff.Wood, Stuff.Tin);
        else if (level == 2)
            mesh.Lodge(-6, -19, 24, 9, 1, Stuff.Plaster, livery.Seats);
        else
            School(mesh, level, livery);
    }

    private static void School(MeshBuilder mesh, int level, Livery livery)
    {
        mesh.Lodge(0, -24, level == 3 ? 32 : 52, 12, level == 6 ? 3 : 2, Stuff.Brick, Stuff.Slate);
        if (level < 5)
            mesh.Porch(0, -18, 9, livery.Seats);
        else
            mesh.ClockTower(0, -17, level * 4 - 4, Stuff.Plaster, livery.Seats);
        // Level 3 takes no wing, level 4 the one at -33, and levels 5 and 6 take both.
        foreach (var x in new float[] { -33, 33 }.Take(level - 3))
        {
            // Disposed at the end of each round, so the quarter turn does not carry over to the
            // next wing.
            using var wing = mesh.At(x, -27, 90);
            mesh.Lodge(0, 0, 25, 13, level == 6 ? 3 : 2, Stuff.Brick, livery.Seats);
        }
        if (level < 6)
            return;
        foreach (var x in (ReadOnlySpan<float>)[-50, 50])
            mesh.Block(x, -27, 16, 22, 2, Stuff.White, livery.Seats, glazed: true);
        mesh.Van(-20, -11, 11, livery.Seats);
    }
}
