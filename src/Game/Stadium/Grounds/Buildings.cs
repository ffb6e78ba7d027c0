/*
 * Puts houses and their details together from the mesh builder's simple shapes. Each method moves
 * or turns the builder's frame where needed and restores it by disposing the result of At. Lodge,
 * Block and ClockTower share EachWall, which lets them dress a wall as if it were the front one,
 * and Lodge stands on Gabled.
 */
namespace Pitchwright.Game;

/// <summary>The kinds of house that the town and the club's smaller areas are put together from. Their fronts look along z.</summary>
internal static class Buildings
{
    public const float Storey = 3.8f;

    /// <summary>Walls under a ridge that runs along x.</summary>
    public static void Gabled(this MeshBuilder mesh, float x, float z, float width, float depth, float height, Material walls, Material roof)
    {
        // From here on the house is drawn around the origin. The ridge rises 0.32 of the depth
        // above the walls: 3.4 high and 10 deep puts it at 6.6.
        using var place = mesh.At(x, z);
        var (w, d, ridge) = (width / 2, depth / 2, height + depth * 0.32f);
        mesh.Prism(walls, walls, new(width, 0, 0), new(-w, 0, -d), new(-w, 0, d), new(-w, height, d), new(-w, ridge, 0), new(-w, height, -d));
        foreach (var eaves in (ReadOnlySpan<float>)[d + 0.6f, -d - 0.6f])
        {
            // The slopes reach past the walls and lie a little above them at the ridge, so the
            // roof overhangs and hides the wall tops.
            var (end, low, high) = (w + 0.5f, height - 0.2f, ridge + 0.2f);
            mesh.Face(roof, Vector3.UnitY, new(-end, low, eaves), new(end, low, eaves), new(end, high, 0), new(-end, high, 0));
        }
    }

    /// <summary>A gabled house with a door and framed windows.</summary>
    public static void Lodge(this MeshBuilder mesh, float x, float z, float width, float depth, int storeys, Material walls, Material roof)
    {
        mesh.Gabled(x, z, width, depth, storeys * Storey - 0.4f, walls, roof);
        mesh.EachWall(x, z, width, depth, (length, distance) =>
        {
            // About one window for each 3.4 of wall, and at least one on a short wall.
            var count = Math.Max(1, (int)(length / 3.4f));
            for (var i = 0; i < count * storeys; i++)
            {
                // The remainder gives the column and the whole division the storey. On a wall of 9
                // with two columns, the windows sit at -2.25 and 2.25.
                var (across, y) = ((i % count + 0.5f) * length / count - length / 2, i / count * Storey + 1.1f);
                // Frame and glass stand off the wall by different amounts, so that no two surfaces
                // share a plane.
                mesh.Pane(Stuff.White, across, distance + 0.06f, 1.9f, y - 0.15f, 1.8f);
                mesh.Pane(i % 5 == 3 ? Stuff.LitWindow : Stuff.Window, across, distance + 0.12f, 1.5f, y, 1.5f);
            }
        });
        mesh.Box(Stuff.Dark, x, z + depth / 2, 2, 0.6f, 2.8f, top: roof);
    }

    /// <summary>A flat-roofed house with bands of windows.</summary>
    public static void Block(this MeshBuilder mesh, float x, float z, float width, float depth, int storeys, Material walls, Material trim, bool glazed = false)
    {
        var height = storeys * Storey;
        mesh.Box(walls, x, z, width, depth, height);
        mesh.Box(trim, x, z, width + 0.7f, depth + 0.7f, 0.8f, height, Stuff.White);
        mesh.Box(Stuff.Tin, x, z, width - 0.8f, depth - 0.8f, 0.1f, height + 0.8f);
        // Roof boxes start beyond a width of 11. A width of 24 gets two, at -6.5 and 2 from the
        // middle.
        for (var i = 1; i < width / 11; i++)
            mesh.Box(Stuff.Steel, x - width / 2 + i * 8.5f - 3, z - depth / 5, 3.2f, 2.2f, 1.1f, height + 0.9f);
        mesh.EachWall(x, z, width, depth, (length, distance) =>
        {
            var count = Math.Max(1, (int)(length / 3.6f));
            // Leaves half a metre free at both ends of the wall.
            var pitch = (length - 1) / count;
            for (var i = 0; i < count * storeys; i++)
            {
                // Lights one window in eleven, starting with number 2, as 2 * 7 % 11 is 3. Other
                // glazed panes cycle through three shades.
                var glass = i * 7 % 11 == 3 ? Stuff.LitWindow : glazed ? Stuff.Glass.Times(0.85f + i % 3 * 0.08f) : Stuff.Window;
                var (sill, tall) = glazed ? (0.3f, 3.2f) : (1.3f, 1.6f);
                mesh.Pane(glass, (i % count + 0.5f - count / 2f) * pitch, distance + 0.08f, pitch - (glazed ? 0.25f : 0.7f), i / count * Storey + sill, tall);
            }
        });
    }

    /// <summary>A round roof in ribs of two materials, along x.</summary>
    public static void Vault(this MeshBuilder mesh, float x, float z, float width, float depth, float y, float rise, Material skin, Material ribs)
    {
        const int Steps = 8;
        using var place = mesh.At(x, z, y: y);
        var bays = Math.Max(2, (int)(width / 5.5f));
        // Runs one round more than there are bays, because a rib closes the far end as well. A
        // width of 44 gives 8 bays and 9 ribs.
        for (var bay = 0; bay <= bays; bay++)
        {
            var at = float.Lerp(-width / 2, width / 2 - 0.7f, (float)bay / bays);
            Band(ribs, at, at + 0.7f);
            if (bay < bays)
                Band(skin, at + 0.7f, at + (width - 0.7f) / bays);
        }
        foreach (var end in (ReadOnlySpan<float>)[-width / 2, width / 2])
            mesh.Face(Stuff.Glass, new(end, 0, 0), [.. Enumerable.Range(0, Steps + 1).Select(step => Arc(end, step))]);

        void Band(Material material, float from, float to)
        {
            for (var step = 0; step < Steps; step++)
                mesh.Face(material, Vector3.UnitY, Arc(from, step), Arc(to, step), Arc(to, step + 1), Arc(from, step + 1));
        }

        // A half ellipse from front to back: step 0 lies at the front edge, step 4 at the full
        // rise, step 8 at the back edge.
        Vector3 Arc(float at, int step) => new(at, MathF.Sin(step * MathF.PI / Steps) * rise, MathF.Cos(step * MathF.PI / Steps) * depth / 2);
    }

    /// <summary>A striped cloth that reaches out from a front.</summary>
    public static void Awning(this MeshBuilder mesh, float x, float z, float width, Material cloth)
    {
        // Setting the lowest bit makes the count odd, so both outer stripes are cloth: a width of
        // 8 gives 9 stripes.
        var stripes = (int)width | 1;
        for (var i = 0; i < stripes; i++)
        {
            var (left, right) = (x + width * ((float)i / stripes - 0.5f), x + width * ((i + 1f) / stripes - 0.5f));
            mesh.Sheet(i % 2 == 0 ? cloth : Stuff.White, new(left, 3.4f, z), new(right, 3.4f, z), new(right, 2.5f, z + 2.4f), new(left, 2.5f, z + 2.4f));
        }
    }

    /// <summary>A flat roof on two posts before a door.</summary>
    public static void Porch(this MeshBuilder mesh, float x, float z, float width, Material roof)
    {
        mesh.Box(roof, x, z + 2.5f, width, 5, 0.5f, 3.3f);
        foreach (var post in (ReadOnlySpan<float>)[x - width / 2 + 0.5f, x + width / 2 - 0.5f])
            mesh.Beam(Stuff.White, new(post, 0, z + 4.5f), new(post, 3.3f, z + 4.5f), 0.35f);
    }

    public static void ClockTower(this MeshBuilder mesh, float x, float z, float height, Material walls, Material roof)
    {
        mesh.Box(walls, x, z, 6, 6, height);
        // The turn has its own block, because the dials below must line up with the unturned
        // walls.
        using (mesh.At(x, z, 45))
            mesh.Turned(roof, 0, 0, 4, (5, height), (0, height + 5.5f));
        mesh.EachWall(x, z, 6, 6, (_, distance) =>
        {
            var dial = Enumerable.Range(0, 10).Select(i => MathF.SinCos(i * MathF.Tau / 10));
            mesh.Face(Stuff.Lamp, Vector3.UnitZ, [.. dial.Select(way => new Vector3(way.Cos * 1.8f, height - 3 + way.Sin * 1.8f, distance + 0.08f))]);
            mesh.Pane(Stuff.Dark, 0, distance + 0.16f, 0.3f, height - 3, 1.5f);
            mesh.Pane(Stuff.Dark, 0.5f, distance + 0.16f, 1.2f, height - 3.15f, 0.3f);
        });
    }

    /// <summary>Turns to each wall in turn, and tells how long it is and how far from the middle.</summary>
    private static void EachWall(this MeshBuilder mesh, float x, float z, float width, float depth, Action<float, float> dress)
    {
        // Even sides are as long as the width and half the depth away; odd sides swap the two. A
        // house of 24 by 9 gives (24, 4.5), then (9, 12).
        for (var side = 0; side < 4; side++)
        {
            using var turned = mesh.At(x, z, side * 90);
            dress(side % 2 == 0 ? width : depth, (side % 2 == 0 ? depth : width) / 2);
        }
    }
}
