/*
 * Lays out the shopping plot in local coordinates, centred on 0, 0, for one of six levels. Build
 * puts down the square, the people, the parasols and a kiosk at each level, then lets the level
 * choose the larger buildings. The private helpers only add shapes to the MeshBuilder that they
 * are given, so they share no state but the mesh.
 */
namespace Pitchwright.Game;

/// <summary>The stadium's facilities: from a kiosk to a shopping arcade.</summary>
internal static class ShoppingArea
{
    /// <summary>
    /// Width and depth of the square for levels 1 to 6, read with level - 1, so a further level
    /// needs a further entry here.
    /// </summary>
    private static readonly Vector2[] s_squares = [new(26, 20), new(46, 28), new(62, 38), new(84, 52), new(104, 64), new(116, 80)];

    public static void Build(MeshBuilder mesh, int level, Livery livery)
    {
        var square = s_squares[level - 1];
        mesh.Patch(level < 3 ? Stuff.Gravel : Stuff.Paving, 2, 0, 0, square.X, square.Y);
        mesh.People(0, square.Y / 4, square.X * 0.8f, square.Y / 3, level * 6, livery);
        // Level + 1 parasols in two rows, counted inwards from a corner. The integer division i /
        // 2 picks the column and i % 2 the row, so parasol 3 stands 9.5 from both edges.
        for (var i = 0; i <= level; i++)
            mesh.Parasol(square.X / 2 - 4 - i / 2 * 5.5f, square.Y / 2 - 4 - i % 2 * 5.5f, i % 3 == 1 ? livery.Trim : livery.Seats);
        Kiosk(mesh, 7 - square.X / 2, square.Y / 2 - (level < 3 ? 12 : 6), livery);
        switch (level)
        {
            case 2:
                mesh.Lodge(6, -8, 18, 9, 1, Stuff.Brick, Stuff.Slate);
                mesh.Awning(6, -3.5f, 16, livery.Seats);
                mesh.Van(-13, -11, 6.5f, livery.Seats);
                break;
            case 3:
                Shops(mesh, 0, -12, 5, 1, livery);
                break;
            // One row serves both levels: the shops start at 1 or 2 storeys and the megastore at 2
            // or 3.
            case 4 or 5:
                Shops(mesh, -19, -18, 4, level - 3, livery);
                Megastore(mesh, 22, -14, level - 2, livery);
                break;
            case 6:
                Arcade(mesh, livery);
                Megastore(mesh, 38, -20, 4, livery);
                mesh.ClockTower(17, 3, 21, Stuff.Brick, livery.Seats);
                break;
        }
        // Placed from the edge of the square, so it moves with the size: z is 19 at level 5 and 27
        // at level 6.
        if (level >= 5)
            Restaurant(mesh, -24, square.Y / 2 - 13, livery);
    }

    private static void Kiosk(MeshBuilder mesh, float x, float z, Livery livery)
    {
        mesh.Box(Stuff.Wood, x, z, 7, 4.5f, 3.4f);
        mesh.Box(livery.Seats, x, z, 7.6f, 5, 0.6f, 3.4f, Stuff.Tin);
        mesh.Pane(Stuff.LitWindow, x, z + 2.35f, 5.4f, 1.1f, 1.5f);
        mesh.Awning(x, z + 2.3f, 7, livery.Seats);
    }

    private static void Shops(MeshBuilder mesh, float x, float z, int count, int storeys, Livery livery)
    {
        Material[] fronts = [Stuff.Brick, Stuff.Plaster, Stuff.White];
        Material[] cloths = [livery.Seats, Stuff.Crane, Stuff.Healing, Stuff.Track];
        for (var i = 0; i < count; i++)
        {
            // Centres the row on x with 11 from shop to shop. Five shops round 0 stand at -22,
            // -11, 0, 11 and 22, and their width of 9.6 leaves gaps of 1.4.
            var at = x + (i - (count - 1) / 2f) * 11;
            // Odd shops are 2 shallower and a storey higher. Their front therefore lies 1 further
            // back, which the awning below follows with i % 2.
            mesh.Lodge(at, z, 9.6f, 11 - i % 2 * 2, storeys + i % 2, fronts[i % fronts.Length], i % 2 == 0 ? Stuff.Tiles : Stuff.Slate);
            mesh.Awning(at, z + 5.6f - i % 2, 9, cloths[i % cloths.Length]);
        }
    }

    private static void Megastore(MeshBuilder mesh, float x, float z, int storeys, Livery livery)
    {
        mesh.Block(x, z, 32, 20, storeys, Stuff.White, livery.Seats, glazed: true);
        mesh.Porch(x, z + 10, 14, livery.Seats);

        // A shirt as tall as a storey stands on the roof.
        var y = storeys * Buildings.Storey + 0.9f;
        mesh.Box(livery.Seats, x, z + 7, 4.4f, 0.8f, 4, y);
        mesh.Box(livery.Seats, x, z + 7, 8, 0.8f, 2, y + 4, livery.Trim);
    }

    private static void Restaurant(MeshBuilder mesh, float x, float z, Livery livery)
    {
        mesh.Turned(Stuff.LitWindow, x, z, 12, (8, 0), (8, 3.6f));
        // The pairs are radius and height: the roof starts 2 outside the wall, and narrows to the
        // radius of 3 at which the glass tip begins.
        mesh.Turned(livery.Seats, x, z, 12, (10, 3.6f), (10, 4.2f), (3, 6.5f));
        mesh.Turned(Stuff.Glass, x, z, 12, (3, 6.5f), (0, 8));
        mesh.Fountain(x + 27, z, 4.5f);
    }

    private static void Arcade(MeshBuilder mesh, Livery livery)
    {
        mesh.Block(-20, -32, 68, 10, 3, Stuff.Plaster, livery.Seats);
        mesh.Block(-20, -5, 68, 10, 2, Stuff.Plaster, livery.Seats, glazed: true);
        // Fills the 17 between the two blocks, whose inner faces lie at z -27 and -10. The vault
        // sits on top at 9 and is 1 larger each way, so it covers the joints.
        mesh.Box(Stuff.Glass, -20, -18.5f, 67, 17, 9);
        mesh.Vault(-20, -18.5f, 68, 18, 9, 8, Stuff.Glass.Times(1.15f), Stuff.White);
        for (var i = 0; i < 6; i++)
            mesh.Awning(-47.5f + i * 11, 0.1f, 9, i % 2 == 0 ? livery.Seats : Stuff.Crane);
    }
}
