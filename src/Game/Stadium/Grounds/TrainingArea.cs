/*
 * Lays out the training plot in local coordinates, with the pitches in front and the buildings
 * behind. Level 1 returns early with mud and a bench; higher levels go on through a chain of
 * conditions. Those with >= add something that stays, those with == choose a building for that
 * level alone.
 */
namespace Pitchwright.Game;

/// <summary>The training ground: from one muddy pitch to a campus with a hall.</summary>
internal static class TrainingArea
{
    private const float Length = 52;

    public static void Build(MeshBuilder mesh, int level, Livery livery)
    {
        mesh.Pitch(-30, 21, Length, level == 1 ? Colour.Rgb(0x7C8F47) : null);
        mesh.People(-30, 21, 40, 24, 8 + level, livery);
        for (var i = 0; i < 6; i++)
            mesh.Turned(Stuff.Warning, -44 + i * 3, 33, 5, (0.4f, 0), (0, 0.9f));
        if (level == 1)
        {
            foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-52, 21, 9), (-8, 21, 10), (-30, 20, 15), (-39, 26, 7), (-19, 15, 8)])
                mesh.Oval(Stuff.Mud, 6, x, z, size, size * 0.75f, 9);
            mesh.Box(Stuff.Wood, -30, 0.5f, 7, 0.8f, 0.6f);
            return;
        }
        // At level 2 the path is as long as the one pitch and centred on it; from level 3 it runs
        // along both.
        mesh.Patch(level < 4 ? Stuff.Gravel : Stuff.Paving, 2, level < 3 ? -30 : 0, -4, level < 3 ? 58 : 118, 9);
        Clubhouse(mesh, level, livery);
        if (level >= 3)
            mesh.Pitch(30, 21, Length);
        if (level >= 4)
            LightAndFence(mesh, livery);
        if (level == 5)
            mesh.Vault(30, -24, 42, 26, 0, 10, Stuff.White, Stuff.Steel.Times(0.85f));
        if (level == 6)
        {
            mesh.Block(29, -25, 56, 31, 2, Stuff.White, livery.Trim, glazed: true);
            // Starts at 8.4, on top of the block of the same size, while the hall of level 5
            // starts at the ground.
            mesh.Vault(29, -25, 56, 31, 8.4f, 8, livery.Seats, Stuff.White);
        }
    }

    private static void Clubhouse(MeshBuilder mesh, int level, Livery livery)
    {
        // Only levels 2 and 3 get here, since level 1 has returned before the call.
        if (level < 4)
        {
            mesh.Lodge(-30, -13, level == 2 ? 14 : 30, level == 2 ? 7 : 9, 1, level == 2 ? Stuff.Wood : Stuff.Brick, level == 2 ? Stuff.Tin : livery.Seats);
            return;
        }
        mesh.Block(-26, -17, 38, 14, level == 6 ? 3 : 2, Stuff.White, livery.Seats, glazed: level == 6);
        mesh.Porch(-26, -10, 12, livery.Seats);
        if (level == 6)
            mesh.Block(-52, -24, 13, 32, 4, Stuff.Plaster, livery.Seats);
    }

    private static void LightAndFence(MeshBuilder mesh, Livery livery)
    {
        mesh.Cage(0, 21.5f, 119, 41);
        mesh.Van(2, -4, 11, livery.Seats);
        foreach (var x in (ReadOnlySpan<float>)[-58, 0, 58])
        {
            // Halving x aims the outer masts at -29 and 29, close to the middle of each pitch, and
            // the central ones between them. The masts stand just inside the cage, which spans z 1
            // to 42.
            mesh.Floodlight(new(x, 1.5f), new(x / 2, 21), 14, 3);
            mesh.Floodlight(new(x, 41), new(x / 2, 21), 14, 3);
        }
    }
}
