/*
 * Builds the small ground round a fixed wooden stand in the north. Raise goes through s_banks and
 * gives each place either a terrace or a grass bank, so that the ring stays filled at every step.
 * SiteOf reads the same table, where index i belongs to step i + 2.
 */
namespace Pitchwright.Game;

/// <summary>The first stadium: a rail, grass banks, one wooden stand and lamps on poles. Each step lays a terrace on a bank.</summary>
internal sealed class VillageGround : StadiumDesign
{
    private static readonly Deck s_terrace = new(7, 0.6f);

    /// <summary>The banks, in the order in which they become terraces.</summary>
    private static readonly Run[][] s_banks = [[Run.West(5)], [Run.East(5)], [Run.North(3, -35), Run.North(3, 35)], [Run.South(8)]];

    public override float Depth => 9;

    public override float Height => 16;

    protected override Material Forecourt => Stuff.Gravel;

    protected override Material Walls => Stuff.Wood;

    protected override void Raise(Stands stands, int seating)
    {
        var (run, deck) = (Run.North(3), new Deck(6, 0.6f));
        // The roof reaches 0.5 past the front row, and its back wall starts where the deck ends.
        var roof = new Roof(-0.5f, 7.4f, deck.End, 8.8f, deck.Top);
        stands.Deck(run, deck, Stuff.Wood, dusk: 0.4f);
        stands.Roof(run, roof, Stuff.Tiles, Stuff.Wood);
        stands.Pillars(run, roof, Stuff.White);
        foreach (var (i, side) in s_banks.Index())
        {
            foreach (var bank in side)
            {
                // At seating 1 there are only banks; at 3 west and east are terraces, and north
                // and south still grass.
                if (i + 2 <= seating)
                    Terrace(stands, bank);
                else
                    Bank(stands.Mesh, bank);
            }
        }
        // Each piece of the rail sets a post at its start only; the next piece brings the one at
        // its end.
        foreach (var (from, to) in Works.Round(Vector2.Zero, new(115, 80), 6))
        {
            stands.Mesh.Beam(Stuff.White, from.Up(1.1f), to.Up(1.1f), 0.22f);
            stands.Mesh.Beam(Stuff.White, from.Up(0), from.Up(1.1f), 0.2f);
        }
        // Each lamp aims at half its own x on the centre line: the one at 55, 44 looks at 27.5, 0.
        foreach (var at in Corners(55, 44).Concat([new(-18, 52), new(18, 52), new(-18, -52), new(18, -52)]))
            stands.Mesh.Floodlight(at, at with { Y = 0 } * 0.5f, 14, 2.8f);
    }

    /// <summary>
    /// Joins the bays of both northern runs into one list, so that they count as one site.
    /// </summary>
    protected override (Bay[] Bays, Deck Deck) SiteOf(int step) => ([.. s_banks[step - 2].SelectMany(run => run.Bays)], s_terrace);

    private static void Terrace(Stands stands, Run run)
    {
        // No dusk, as a terrace has no roof.
        stands.Deck(run, s_terrace, stands.Livery.Seats, dusk: 0, seats: Stuff.White.Times(0.9f));
        foreach (var bay in run.Bays)
        {
            // Barriers on two of the seven rows. They start at 0.22 of the bay, clear of the
            // aisle, which ends at 0.13.
            foreach (var row in (ReadOnlySpan<int>)[1, 4])
            {
                var (depth, y) = (row * Deck.Tread + 0.2f, s_terrace.Floor + row * s_terrace.Rise);
                bay.Part(0.22f, 0.92f).Sweep(stands.Mesh, stands.Livery.Seats, (depth, y), (depth, y + 1), (depth + 0.7f, y + 1), (depth + 0.7f, y));
            }
        }
    }

    private static void Bank(MeshBuilder mesh, Run run)
    {
        // Spans the run from end to end as a single bay, so the run must be straight and open.
        var whole = new Bay(run.Ends[0], run.Ends[1]);
        // The crest is 8% shorter at both ends, which makes the ends slope too. It lies 3 high at
        // depth 6, halfway across the bank's 12; two faces rise to it from the long sides and two
        // triangles from the ends.
        var crest = whole.Part(0.08f, 0.92f);
        var grass = Stuff.Lawn.Times(0.92f);
        mesh.Face(grass, Vector3.UnitY, whole.From.Point(0, 0), whole.To.Point(0, 0), crest.To.Point(6, 3), crest.From.Point(6, 3));
        mesh.Face(grass, Vector3.UnitY, whole.From.Point(12, 0), whole.To.Point(12, 0), crest.To.Point(6, 3), crest.From.Point(6, 3));
        mesh.Face(grass, Vector3.UnitY, whole.From.Point(0, 0), whole.From.Point(12, 0), crest.From.Point(6, 3));
        mesh.Face(grass, Vector3.UnitY, whole.To.Point(0, 0), whole.To.Point(12, 0), crest.To.Point(6, 3));
    }
}
