/*
 * Draws a full ring of lower seats with an upper deck that reaches as far round as the seating
 * step. Raise splits the ring with UpTo and Beyond, so each part gets the roof that fits its
 * rearmost deck. Cover draws the roof, openings, edge lights and supports of one part, and
 * StairTower draws the towers behind the stands.
 */
namespace Pitchwright.Game;

/// <summary>The fourth stadium: a closed bowl with stair towers and lights in the roof's edge. Each step takes the upper deck further round.</summary>
internal sealed class ClosedBowl : StadiumDesign
{
    private static readonly Deck s_lower = new(13, 0.55f);
    /// <summary>
    /// Begins where the lower deck ends, at a depth of 17.55, and 3.8 above its top, so a change to
    /// the lower deck moves this one too.
    /// </summary>
    private static readonly Deck s_upper = s_lower.Next(10, 0.8f);

    public override float Depth => s_upper.End + 2;

    public override float Height => 29;

    protected override void Raise(Stands stands, int seating)
    {
        stands.Deck(Run.Ring, s_lower, Stuff.Concrete, dusk: 0.15f);
        stands.Deck(Run.UpTo(seating), s_upper, Stuff.Concrete, dusk: 0.35f);
        Cover(stands, Run.UpTo(seating), s_upper, 13);
        Cover(stands, Run.Beyond(seating), s_lower, 8);
        // Towers stand at every second bay of steps 2 and 4 from the start. Until such a step is
        // built they follow the lower deck, 14.35 high; afterwards they move back and rise to
        // 26.15.
        foreach (var step in (ReadOnlySpan<int>)[2, 4])
        {
            var deck = step <= seating ? s_upper : s_lower;
            foreach (var (_, bay) in Run.AddedBy(step).Index().Where(corner => corner.Index % 2 == 1))
                StairTower(stands, bay.From.Ground(deck.End + 4), deck.Top + 6);
        }
    }

    protected override (Bay[] Bays, Deck Deck) SiteOf(int step) => (Run.AddedBy(step), s_upper);

    private static void Cover(Stands stands, Run run, Deck deck, float cover)
    {
        var roof = Roof.Over(deck, cover);
        stands.Openings(run, deck);
        stands.Roof(run, roof, Stuff.White.Times(0.95f), stands.Livery.Seats);
        stands.EdgeLights(run, roof.Front, roof.FrontY);
        foreach (var post in run.Posts)
        {
            // The first beam carries the roof's back edge from the ground; the second runs over
            // the roof to its front.
            stands.Mesh.Beam(Stuff.White, post.Point(deck.End + 0.5f, 0), post.Point(deck.End + 0.5f, roof.BackY + 0.6f), 1);
            stands.Mesh.Beam(Stuff.Tin, post.Point(deck.End + 1, roof.BackY + 0.4f), post.Point(roof.Front + 1, roof.FrontY), 0.6f);
        }
    }

    private static void StairTower(Stands stands, Vector2 at, float height)
    {
        stands.Mesh.Turned(Stuff.Window, at.X, at.Y, 10, (4.3f, 0), (4.3f, height));
        // White rings around the window core leave bands of glass between them. The loop stops 2
        // below the top, where the cap takes over: a height of 14.35 gets four rings.
        for (var y = 0f; y < height - 2; y += 3.6f)
            stands.Mesh.Turned(Stuff.White, at.X, at.Y, 10, (5, y), (5, y + 1.7f), (4.3f, y + 1.7f));
        stands.Mesh.Turned(stands.Livery.Seats, at.X, at.Y, 10, (5.3f, height - 1), (5.3f, height), (0, height + 1.2f));
    }
}
