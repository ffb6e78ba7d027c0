/*
 * Raises two full rings and a third over the bays that the seating step has reached. UpTo and
 * Beyond split the ring between them, so each bay passes through Cover once, under a roof set over
 * its own highest deck. Cover then adds the glass front and, at regular bays, a mast.
 */
namespace Pitchwright.Game;

/// <summary>The fifth stadium: two rings behind a glass front, under a roof that hangs from masts. Each step takes a third ring further round.</summary>
internal sealed class MastedBowl : StadiumDesign
{
    private static readonly Deck s_lower = new(11, 0.55f);
    private static readonly Deck s_middle = s_lower.Next(8, 0.75f);
    private static readonly Deck s_upper = s_middle.Next(8, 0.9f);

    public override float Depth => s_upper.End + 3;

    public override float Height => 52;

    protected override void Raise(Stands stands, int seating)
    {
        stands.Deck(Run.Ring, s_lower, Stuff.White, dusk: 0.1f);
        stands.Deck(Run.Ring, s_middle, Stuff.White);
        stands.Deck(Run.UpTo(seating), s_upper, Stuff.White, dusk: 0.35f);
        Cover(stands, Run.UpTo(seating), s_upper, 17);
        Cover(stands, Run.Beyond(seating), s_middle, 12);
    }

    protected override (Bay[] Bays, Deck Deck) SiteOf(int step) => (Run.AddedBy(step), s_upper);

    private static void Cover(Stands stands, Run run, Deck deck, float cover)
    {
        var roof = Roof.Over(deck, cover);
        stands.Roof(run, roof, Stuff.White, stands.Livery.Seats);
        stands.EdgeLights(run, roof.Front, roof.FrontY);
        foreach (var bay in run.Bays)
        {
            // The number comes from the whole ring and not from this run, so panes and masts keep
            // their places when the seating step moves bays from one run to the other.
            var number = Array.IndexOf(Run.Ring.Bays, bay);
            GlassFront(stands.Mesh, bay, deck, number);
            // Bays 1, 4, 7 and so on; the ring's 42 bays divide by three, so the spacing holds
            // where it closes.
            if (number % 3 == 1)
                Mast(stands, bay, roof);
        }
    }

    private static void GlassFront(MeshBuilder mesh, Bay bay, Deck deck, int number)
    {
        var storeys = (int)(deck.Top / 5);
        // Stretches the storeys to end one above the deck's top: a top of 21 gives 4 storeys of
        // 5.5.
        var storey = (deck.Top + 1) / storeys;
        for (var i = 0; i < storeys * 2; i++)
        {
            // Whole-number division gives both panes of a storey the same i / 2; bay 2 lights pane
            // 1, as 10 + 3 is 13.
            var glass = (number * 5 + i * 3) % 13 == 0 ? Stuff.LitWindow : Stuff.Glass.Times(0.72f + i / 2 * 0.07f + (number + i) % 3 * 0.03f);
            bay.Part(i % 2 * 0.5f + 0.012f, i % 2 * 0.5f + 0.488f).Wall(mesh, glass, deck.End + 0.12f, i / 2 * storey + 0.2f, (i / 2 + 1) * storey - 0.2f);
        }
    }

    private static void Mast(Stands stands, Bay bay, Roof roof)
    {
        var (mesh, post) = (stands.Mesh, bay.Middle);
        // The head stands 7 behind the roof's back edge and the foot 1.5, so the mast leans
        // outwards, held by a stay to the ground at 10.
        var top = post.Point(roof.Back + 7, roof.BackY + 19);
        mesh.Beam(Stuff.White, post.Point(roof.Back + 1.5f, 0), top, 1.3f);
        mesh.Box(stands.Livery.Seats, top.X, top.Z, 1.7f, 1.7f, 2.2f, top.Y - 1);
        mesh.Beam(Stuff.Steel, top, post.Point(roof.Back + 10, 0), 0.3f);
        foreach (var anchor in (ReadOnlySpan<Post>)[bay.From, bay.To])
        {
            mesh.Beam(Stuff.Tin, top, anchor.Point(roof.Front + 1, roof.FrontY - 0.1f), 0.34f);
            mesh.Beam(Stuff.Tin, top, anchor.Point(roof.Back - 4, roof.BackY), 0.34f);
        }
    }
}
