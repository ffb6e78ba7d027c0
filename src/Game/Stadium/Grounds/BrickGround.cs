/*
 * Draws a ground of four separate stands whose growth follows the seating step. Raise goes through
 * s_sides, picks the short or long run of each stand, and adds a roof with pillars where one is
 * due. Four pylons in the corners complete it. SiteOf names the bays that a step builds on, from
 * the same table, so the order of s_sides fixes the order of the work.
 */
namespace Pitchwright.Game;

/// <summary>The second stadium: four low brick stands, tin roofs on pillars and lattice pylons. Each step lengthens a stand and roofs it.</summary>
internal sealed class BrickGround : StadiumDesign
{
    private static readonly Deck s_deck = new(9, 0.55f);

    /// <summary>Each stand before and after its step.</summary>
    private static readonly (Run Short, Run Long)[] s_sides =
        [(Run.North(5), Run.North(9)), (Run.West(3), Run.West(6)), (Run.East(3), Run.East(6)), (Run.South(5), Run.South(9))];

    public override float Depth => s_deck.End;

    public override float Height => 32;

    protected override Material Walls => Stuff.Brick;

    protected override void Raise(Stands stands, int seating)
    {
        foreach (var (i, side) in s_sides.Index())
        {
            // Side i grows at step i + 2. At seating 3 the north and west stands are long, the
            // east and south ones still short. The north stand has its roof from step 1.
            var grown = i + 2 <= seating;
            var (run, roofed) = (grown ? side.Long : side.Short, grown || i == 0);
            stands.Deck(run, s_deck, Stuff.Brick, roofed ? 0.4f : 0);
            stands.Openings(run, s_deck);
            if (!roofed)
                continue;
            var roof = Roof.Over(s_deck, 9.5f);
            stands.Roof(run, roof, Stuff.Tin, Stuff.Tin.Times(0.8f));
            stands.Pillars(run, roof, Stuff.White);
        }
        foreach (var at in Corners(63, 46))
        {
            // Turned towards the centre of the pitch, so that the lamps added in this frame face
            // the play.
            using var place = stands.Mesh.At(at.X, at.Y, Props.TurnTowards(-at));
            stands.Mesh.Lattice(Stuff.Steel, 5, 1.4f, 27, 7);
            using var head = stands.Mesh.At(0, 0.5f);
            stands.Mesh.Lamps(27, 7);
        }
    }

    /// <summary>
    /// Holds for steps 2 to 5. Step 1 builds nothing and would index before the start of the table.
    /// </summary>
    protected override (Bay[] Bays, Deck Deck) SiteOf(int step) => (s_sides[step - 2].Long.Bays, s_deck);
}
