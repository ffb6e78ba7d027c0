/*
 * Raises three full rings whatever the seating step, then goes round the ring once and gives each
 * bay its windows, its piece of roof and three ribs. The roof is highest at its inner edge and
 * falls outwards to the eaves behind the last row. Edge lights and the plaza follow for the whole
 * ring. Plaza takes its depths as arguments because Landmark lays the same one round a deeper
 * stadium.
 */
namespace Pitchwright.Game;

/// <summary>The sixth stadium: three steep rings in a cage of ribs, under a clear roof, on a plaza.</summary>
internal sealed class RibbedBowl : StadiumDesign
{
    private static readonly Deck s_lower = new(10, 0.65f);
    private static readonly Deck s_middle = s_lower.Next(9, 0.85f);
    private static readonly Deck s_upper = s_middle.Next(10, 1);

    public override float Depth => s_upper.End + 10;

    public override float Height => 43;

    public override bool Grows => false;

    protected override Material Walls => Stuff.White;

    /// <summary>Rays in the paving, and a fountain at each corner.</summary>
    public static void Plaza(Stands stands, float from, float to)
    {
        // Alternate bays get a lighter ray. The ring has 42 bays, so the pattern also alternates
        // where it closes.
        foreach (var (_, bay) in Run.Ring.Bays.Index().Where(bay => bay.Index % 2 == 0))
            stands.Mesh.Flat(Stuff.Paving.Times(1.07f), 3, bay.From.Ground(from), bay.To.Ground(from), bay.To.Ground(to), bay.From.Ground(to));
        // The corners are fixed and do not follow the depths passed in.
        foreach (var corner in Corners(112, 94))
        {
            stands.Mesh.Oval(Stuff.Paving, 1, corner.X * 0.96f, corner.Y * 0.96f, 38, 38, 18);
            stands.Mesh.Fountain(corner.X, corner.Y, 7);
        }
    }

    protected override void Raise(Stands stands, int seating)
    {
        var mesh = stands.Mesh;
        foreach (var deck in (ReadOnlySpan<Deck>)[s_lower, s_middle, s_upper])
            stands.Deck(Run.Ring, deck, stands.Livery.Seats.Times(0.85f));
        // Depths are counted outwards from the front of the stands, so front, at 13, is the inner
        // edge over the seats; the ridge there is 3 above the eaves.
        var (back, eaves, front, ridge) = (s_upper.End, s_upper.Top + 5, 13f, s_upper.Top + 8);
        foreach (var bay in Run.Ring.Bays)
        {
            // The walls stand 0.1 beyond the back so that they do not share a plane with it.
            bay.Wall(mesh, Stuff.LitWindow, back + 0.1f, 0, 4);
            bay.Wall(mesh, Stuff.Window, back + 0.1f, 13, 16);
            bay.Wall(mesh, Stuff.Window, back + 0.1f, 23, 26);
            // The profile goes out and returns along the same line, so the glass is laid once in
            // each direction.
            bay.Sweep(mesh, Stuff.ClearGlass, (front + 2, ridge), (back - 2, eaves), (front + 2, ridge));
            bay.Sweep(mesh, Stuff.White, (back - 2, eaves), (back + 6, eaves), (back + 6, eaves - 1.4f), (back - 2, eaves - 1), (back - 2, eaves));
            bay.Sweep(mesh, stands.Livery.Trim, (front, ridge - 1.2f), (front, ridge), (front + 2, ridge), (front + 2, ridge - 1.2f));
            mesh.Beam(Stuff.White, bay.From.Point(back, eaves), bay.From.Point(front + 1, ridge), 0.7f);
            mesh.Beam(Stuff.White, bay.From.Point(26, (eaves + ridge) / 2), bay.To.Point(26, (eaves + ridge) / 2), 0.45f);
            // Ribs stand at 0, 1/3 and 2/3 of the bay. The one at 1 is left to the next bay, which
            // would otherwise draw it twice.
            for (var i = 0; i < 3; i++)
                Rib(mesh, bay.Between(i / 3f), back, eaves - 1);
        }
        stands.EdgeLights(Run.Ring, front, ridge);
        Plaza(stands, back, Depth + 11);
    }

    private static void Rib(MeshBuilder mesh, Post post, float depth, float height)
    {
        // The way out turned by a quarter gives the direction along the stand, here 0.9 long for
        // the rib's thickness.
        var across = new Vector2(-post.Out.Y, post.Out.X).Up(0) * 0.9f;
        // The rib leans out and widens as it rises, from 1.6 deep at the ground to 3.5 under the
        // eaves.
        mesh.Prism(
            Stuff.White, Stuff.White, across, post.Point(depth, 0), post.Point(depth + 1.6f, 0),
                post.Point(depth + 5.5f, height), post.Point(depth + 2, height));
    }
}
