/*
 * Raises four separate stands, whose number of decks follows from the step of seating, and adds
 * masts and a scoreboard. The order of s_sides ties Raise to SiteOf: the side at index i grows at
 * step i + 2, so both must change together.
 */
namespace Pitchwright.Game;

/// <summary>The third stadium: a main stand of two decks with glass boxes, trussed roofs and a scoreboard. Each step raises a side.</summary>
internal sealed class TrussedGround : StadiumDesign
{
    /// <summary>
    /// The decks build on each other and must be declared from the lowest to the highest.
    /// </summary>
    private static readonly Deck s_lower = new(10, 0.55f);
    private static readonly Deck s_upper = s_lower.Next(7, 0.75f);
    private static readonly Deck s_highest = s_upper.Next(5, 0.85f);

    /// <summary>In the order in which they are raised; the main stand has its second deck from the start.</summary>
    private static readonly Run[] s_sides = [Run.West(7), Run.East(7), Run.South(10), Run.North(10)];

    public override float Depth => s_upper.End + 3;

    public override float Height => 41;

    protected override void Raise(Stands stands, int seating)
    {
        foreach (var (i, run) in s_sides.Index())
        {
            // The last side, the main stand, starts with two decks and the others with one. At
            // seating 3 west and east have two, south one and north two; at 5 north gets its
            // third.
            var count = (i == s_sides.Length - 1 ? 2 : 1) + (i + 2 <= seating ? 1 : 0);
            Deck[] decks = [.. new[] { s_lower, s_upper, s_highest }.Take(count)];
            foreach (var deck in decks)
                stands.Deck(run, deck, Stuff.Plaster);
            var roof = Roof.Over(decks[^1], 7 + 3 * count);
            // Once for each side, from the highest deck, whose back is the outer wall.
            stands.Openings(run, decks[^1]);
            stands.Roof(run, roof, Stuff.Steel.Times(0.86f), stands.Livery.Seats);
            stands.Trusses(run, roof);
        }
        foreach (var at in Corners(74, 55))
            stands.Mesh.Floodlight(at, Vector2.Zero, 36, 9);
        Scoreboard(stands);
    }

    protected override (Bay[] Bays, Deck Deck) SiteOf(int step) => (s_sides[step - 2].Bays, step == 5 ? s_highest : s_upper);

    private static void Scoreboard(Stands stands)
    {
        var mesh = stands.Mesh;
        using var place = mesh.At(-64, -47, 50);
        mesh.Box(Stuff.Slate, 0, 0, 5, 1.2f, 9);
        mesh.Box(stands.Livery.Trim, 0, 0, 13, 1.4f, 8, 9);
        mesh.Pane(Stuff.Dark, 0, 0.8f, 12, 9.5f, 7);
        mesh.Pane(Stuff.LitWindow, 0, 0.9f, 1.4f, 12.7f, 0.6f);
        foreach (var nought in (ReadOnlySpan<float>)[-3.2f, 3.2f])
        {
            mesh.Pane(Stuff.LitWindow, nought, 0.9f, 2.8f, 10.7f, 4.6f);
            // A dark pane 0.1 in front of the lit one leaves a border of 0.7 all round, which
            // reads as a nought.
            mesh.Pane(Stuff.Dark, nought, 1, 1.4f, 11.4f, 3.2f);
        }
    }
}
