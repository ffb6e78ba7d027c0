/*
 * Turns runs, decks and roofs into surfaces in one shared mesh. A Run gives bays, posts and ends;
 * the methods draw a profile of depth and height pairs and sweep it along each bay, then close the
 * open ends with a sheet. Depth counts away from the pitch and height from the ground. The public
 * methods don't depend on each other's results, but need the same run, deck and roof to fit
 * together.
 */
namespace Pitchwright.Game;

/// <summary>Builds the parts that every stadium is made of: decks, walls and roofs.</summary>
internal sealed class Stands(MeshBuilder mesh, Livery livery)
{
    /// <summary>
    /// Share of a bay's length, not a distance, so aisles are wider in longer bays.
    /// </summary>
    private const float Aisle = 0.13f;
    private const float Parapet = 1.1f;

    public MeshBuilder Mesh => mesh;

    public Livery Livery => livery;

    /// <summary>Steps with seats on them, aisles between the blocks, and walls all round.</summary>
    /// <param name="dusk">How much darker the last row is than the first, under its roof.</param>
    public void Deck(Run run, Deck deck, Material walls, float dusk = 0.25f, Material? seats = null)
    {
        foreach (var bay in run.Bays)
        {
            // The aisle lies at the start of a bay. In an open run the first bay starts at the end
            // wall and gets none, so 7 bays have 6 aisles; a closed run needs one in each bay.
            var aisle = run.IsClosed || bay != run.Bays[0] ? Aisle : 0;
            Steps(bay.Part(aisle, 1), deck, seats ?? livery.Seats, dusk, 0.74f);
            if (aisle > 0)
                Steps(bay.Part(0, aisle), deck, Stuff.Concrete.Times(1.08f), dusk, 0.9f);
            Front(bay, deck);
            // Up the parapet and down to the ground at one depth, which gives the inner face and
            // the outer wall in a single sweep.
            bay.Sweep(mesh, walls, (deck.End, deck.Top), (deck.End, deck.Top + Parapet), (deck.End, 0));
        }
        foreach (var end in run.Ends)
        {
            mesh.Sheet(
                walls, end.Point(deck.Start, 0), end.Point(deck.Start, deck.Floor + 0.6f), end.Point(deck.End, deck.Top + Parapet), end.Point(deck.End, 0));
        }
    }

    /// <summary>A slab that rises towards the pitch, with the club's trim at its edge and a wall that closes it at the back.</summary>
    public void Roof(Run run, Roof roof, Material skin, Material back)
    {
        // The slab's corners go round from the lower front edge over the top to the lower back
        // edge, 0.9 thick in front and 0.6 behind. The sweeps below and the sheets at the ends
        // rely on this order.
        var eaves = roof.Back + 0.6f;
        (float Depth, float Y)[] slab = [(roof.Front, roof.FrontY - 0.9f), (roof.Front, roof.FrontY), (eaves, roof.BackY), (eaves, roof.BackY - 0.6f)];
        foreach (var bay in run.Bays)
        {
            bay.Sweep(mesh, livery.Trim, slab[0], slab[1]);
            // Each bay is split into two shades, which gives the roof its stripes.
            bay.Part(0, 0.5f).Sweep(mesh, skin, slab[1], slab[2]);
            bay.Part(0.5f, 1).Sweep(mesh, skin.Times(0.93f), slab[1], slab[2]);
            bay.Sweep(mesh, livery.Trim, slab[2], slab[3]);
            bay.Sweep(mesh, skin.Times(0.7f), slab[3], slab[0]);
            // The wall ends 0.3 below the top of the roof, inside the slab, so no gap shows. It
            // runs up and down again to have a face on both sides.
            bay.Sweep(mesh, back, (roof.Back, roof.Foot), (roof.Back, roof.BackY - 0.3f), (roof.Back, roof.Foot));
        }
        foreach (var end in run.Ends)
            mesh.Sheet(livery.Trim, [.. slab.Select(corner => end.Point(corner.Depth, corner.Y))]);
    }

    public void Pillars(Run run, Roof roof, Material material)
    {
        foreach (var post in run.Posts)
            mesh.Beam(material, post.Point(roof.Front + 1, 0), post.Point(roof.Front + 1, roof.FrontY - 0.5f), 0.45f);
    }

    /// <summary>Girders over a roof, so that no pillar stands in anybody's view.</summary>
    public void Trusses(Run run, Roof roof)
    {
        foreach (var post in run.Posts)
        {
            var (heel, peak, tip) = (post.Point(roof.Back, roof.BackY), post.Point(roof.Back + 1, roof.BackY + 4.5f), post.Point(roof.Front + 1, roof.FrontY));
            mesh.Beam(Stuff.White, post.Point(roof.Back + 1, 0), peak, 0.7f);
            mesh.Beam(Stuff.White, peak, tip, 0.5f);
            // The integer divisions make a zigzag: the upper ends lie at 0, 0.3, 0.3 and 0.6 of
            // the way to the tip, the lower ones at 0.15, 0.15, 0.45 and 0.45, so neighbouring
            // struts share an end.
            for (var i = 0; i < 4; i++)
                mesh.Beam(Stuff.White, Vector3.Lerp(peak, tip, (i + 1) / 2 * 0.3f), Vector3.Lerp(heel, tip, 0.15f + i / 2 * 0.3f), 0.3f);
        }
    }

    /// <summary>Floodlights in a roof's edge.</summary>
    public void EdgeLights(Run run, float depth, float y)
    {
        foreach (var bay in run.Bays)
            bay.Part(0.15f, 0.85f).Sweep(mesh, Stuff.Lamp, (depth - 0.3f, y - 1), (depth - 0.3f, y + 0.3f), (depth + 0.7f, y + 0.3f));
    }

    /// <summary>Doors at the street, and a band of windows for each storey above them.</summary>
    public void Openings(Run run, Deck deck)
    {
        foreach (var (i, bay) in run.Bays.Index())
        {
            bay.Part(0.35f, 0.65f).Wall(mesh, Stuff.Dark, deck.End + 0.1f, 0, 2.8f);
            bay.Part(0.3f, 0.7f).Wall(mesh, livery.Seats, deck.End + 0.1f, 2.8f, 3.6f);
            // The limit keeps a band, 2 high, under the top of the parapet; a deck with its top at
            // 7 or lower gets none. The remainder scatters lit bands without dice: bay 3 at 5.5
            // gives 9 + 5 = 14, which is lit.
            for (var y = 5.5f; y < deck.Top - 1.5f; y += 4.6f)
                bay.Part(0.12f, 0.88f).Wall(mesh, (i * 3 + (int)y) % 7 == 0 ? Stuff.LitWindow : Stuff.Window, deck.End + 0.1f, y, y + 2);
        }
    }

    private void Steps(Bay bay, Deck deck, Material material, float dusk, float riser)
    {
        for (var row = 0; row < deck.Rows; row++)
        {
            // The type is written Game.Deck because the method Deck hides its name in this class.
            var (depth, y) = (deck.Start + row * Game.Deck.Tread, deck.Floor + row * deck.Rise);
            // The last row stops short of the full dusk: with 10 rows and 0.25 it keeps 0.775 of
            // its brightness.
            var shade = material.Times(1 - dusk * row / deck.Rows);
            bay.Sweep(mesh, shade, (depth, y), (depth + Game.Deck.Tread, y));
            // The riser stands at the back of its tread and ends at the height of the next one, so
            // the steps join without gaps.
            bay.Sweep(mesh, shade.Times(riser), (depth + Game.Deck.Tread, y), (depth + Game.Deck.Tread, y + deck.Rise));
        }
    }

    private void Front(Bay bay, Deck deck)
    {
        var fascia = deck.Floor - 1.2f;
        bay.Sweep(mesh, livery.Trim, (deck.Start, fascia), (deck.Start, deck.Floor));
        // Below is the height from which an upper deck's front is filled in. At 0 or less there is
        // nothing under the fascia to close.
        if (deck.Below <= 0)
            return;
        // The three parts share the bay from 0 to 1 without overlap, and the concrete takes the
        // same share as the aisle above.
        bay.Part(0, Aisle).Sweep(mesh, Stuff.Concrete, (deck.Start, deck.Below), (deck.Start, fascia));
        bay.Part(Aisle, 0.7f).Sweep(mesh, Stuff.Window, (deck.Start, deck.Below), (deck.Start, fascia));
        bay.Part(0.7f, 1).Sweep(mesh, Stuff.LitWindow.Times(0.9f), (deck.Start, deck.Below), (deck.Start, fascia));
    }
}
