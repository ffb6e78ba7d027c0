/*
 * Fills a plot around its building with mown stripes, a gravel path and scattered plants. Round
 * walks a grid, shifts each spot at random and leaves out those too near the building or the path;
 * Plant then sets a tree or a pair of bushes. The random numbers are seeded from the plot's
 * position, so a plot gets the same garden each time it is drawn.
 */
namespace Pitchwright.Game;

/// <summary>What an area has not built on yet: a mown lawn with trees behind, bushes in front and a path to the road.</summary>
internal static class Garden
{
    private const float Spacing = 13;

    public static Mesh Round(Bounds building, Vector2 plot)
    {
        var (mesh, dice) = (new MeshBuilder(), new Rng((ulong)Math.Abs(plot.X * 7 + plot.Y)));
        // Stripes of 6 at a distance of 12 leave equal bands of the ground between them.
        for (var x = -Plots.Size.X / 2 + 3; x < Plots.Size.X / 2; x += 12)
            mesh.Patch(Stuff.Lawn.Times(1.045f), 0, plot.X + x, plot.Y, 6, Plots.Size.Y);
        var (back, front) = (plot.Y - Plots.Size.Y / 2, plot.Y + Plots.Size.Y / 2);
        mesh.Stroke(Stuff.Gravel, 1, 3.5f, new(building.Min.X + 3, building.Centre.Z), new(building.Min.X + 3, Town.KerbNear(plot)));

        for (var x = plot.X - Plots.Size.X / 2; x <= plot.X + Plots.Size.X / 2; x += Spacing)
        {
            for (var z = back; z <= front; z += Spacing)
            {
                var spot = new Vector3(x + dice.Range(-4f, 4f), 0, z + dice.Range(-2f, 2f));
                // Both draws are made before the spot is tested, and the plant gets its own
                // generator. A building that grows can thus remove plants without shifting the
                // others.
                var (grows, own) = (dice.Range(0, 5) < 2, new Rng((ulong)dice.Range(0, 1000)));
                // Keeps plants more than 7 from the building and more than 4 from the middle of
                // the path.
                if (grows && building.DistanceOnGround(spot) > 7 && Math.Abs(spot.X - building.Min.X - 3) > 4)
                    Plant(mesh, spot, isInFront: spot.Z > building.Min.Z, own);
            }
        }
        return mesh.Finish();
    }

    private static void Plant(MeshBuilder mesh, Vector3 spot, bool isInFront, Rng dice)
    {
        // Trees go behind the building's back edge, where they do not hide it from the road; spots
        // beside it count as in front.
        if (!isInFront)
        {
            mesh.Tree(spot.X, spot.Z, dice, 0.8f);
            return;
        }
        mesh.Bush(spot.X, spot.Z, dice);
        mesh.Bush(spot.X + 1.6f, spot.Z + 0.8f, dice);
    }
}
