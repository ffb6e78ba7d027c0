/*
 * Builds one medical centre for a level from 1 to 6, with its front line fixed while the house
 * grows backwards. Build takes the house from a table and adds a cross, people, vehicles, wings
 * and a helipad as the level allows. Cross and Helipad work in places opened with At, which end
 * when their using scope does.
 */
namespace Pitchwright.Game;

/// <summary>The medical centre: from a cabin to a clinic with a landing place for a helicopter.</summary>
internal static class MedicalArea
{
    private static readonly (float Width, float Depth, int Storeys)[] s_houses =
        [(10, 4.5f, 1), (19, 9, 1), (28, 13, 2), (36, 16, 3), (42, 20, 4), (44, 24, 6)];

    public static void Build(MeshBuilder mesh, int level, Livery livery)
    {
        // A level outside 1 to 6 throws here, before anything is built.
        var (width, depth, storeys) = s_houses[level - 1];
        // Half the depth is taken off so that the front stays at z = -6: level 1 has its middle at
        // -8.25, level 6 at -18.
        var (z, dice) = (-6 - depth / 2, new Rng(3));
        mesh.Patch(level < 3 ? Stuff.Gravel : Stuff.Paving, 2, 0, level * 1.5f - 4, width + 12 + level * 2, 14 + level * 5);
        if (level == 2)
            mesh.Lodge(0, z, width, depth, 1, Stuff.White, Stuff.Healing);
        else
            mesh.Block(0, z, width, depth, storeys, Stuff.White, Stuff.Healing, glazed: level == 6);
        Cross(mesh, level == 2 ? z : -7.5f, level == 2 ? 6.3f : storeys * Buildings.Storey + 0.9f, 2.2f + level * 0.7f);
        mesh.People(0, 0, width, 3, level + 1, livery);
        if (level >= 2)
            mesh.Van(width / 2 - 1, 4, 6, Stuff.Crane);
        if (level >= 3)
        {
            mesh.Porch(0, -6, 11, Stuff.Healing);
            for (var i = 0; i < level; i++)
                mesh.Car(-width / 2 + i * 3.4f, level * 3 - 2, 90, dice);
        }
        // Take gives nothing for zero or less, so level 4 gets the wing at negative x and levels 5
        // and 6 get both.
        foreach (var hand in new[] { -1, 1 }.Take(level - 3))
        {
            mesh.Block(hand * (width / 2 + 9), -8, 17, 34, level - 2, Stuff.White, livery.Seats);
            mesh.Tree(hand * (width / 2 + 13), 17, dice, 0.8f);
        }
        if (level == 6)
            Helipad(mesh);
    }

    private static void Cross(MeshBuilder mesh, float z, float y, float size)
    {
        mesh.Box(Stuff.Healing, 0, z, size, 0.7f, size, y);
        // The second turn puts the same lamps on the back of the cross.
        foreach (var turn in (ReadOnlySpan<float>)[0, 180])
        {
            using var side = mesh.At(0, z, turn);
            // Both bars are centred at half the size: 0.14 + 0.72 / 2 and 0.38 + 0.24 / 2 are each
            // 0.5.
            mesh.Pane(Stuff.Lamp, 0, 0.45f, size * 0.24f, y + size * 0.14f, size * 0.72f);
            mesh.Pane(Stuff.Lamp, 0, 0.45f, size * 0.72f, y + size * 0.38f, size * 0.24f);
        }
    }

    private static void Helipad(MeshBuilder mesh)
    {
        using var place = mesh.At(20, 28);
        // The slate oval lies one layer higher and is 2 smaller, which leaves a rim of 1 showing.
        mesh.Oval(Stuff.Crane, 3, 0, 0, 25, 25, 20);
        mesh.Oval(Stuff.Slate, 4, 0, 0, 23, 23, 20);
        // Two long bars and a short one between them make an H.
        foreach (var (x, width, depth) in (ReadOnlySpan<(float, float, float)>)[(-3.5f, 1.4f, 11), (3.5f, 1.4f, 11), (0, 7, 1.4f)])
            mesh.Patch(Stuff.White, 5, x, 0, width, depth);
        mesh.Turned(Stuff.Track, 0, 0, 8, (1.2f, 0), (2, 1.2f), (1.6f, 2.5f), (0, 3.2f));
        mesh.Beam(Stuff.Track, new(0, 1.8f, 0), new(-7.5f, 2.4f, -2), 0.6f);
        // The two blades cross at right angles over the middle, 0.1 above the cabin's top.
        mesh.Beam(Stuff.Dark, new(-5, 3.3f, 3), new(5, 3.3f, -3), 0.3f);
        mesh.Beam(Stuff.Dark, new(-3, 3.3f, -5), new(3, 3.3f, 5), 0.3f);
    }
}
