namespace Pitchwright.Game;

/// <summary>One of the seven stadiums, in all its steps of seating. What they share is built here: the pitch, the gate and the park round them.</summary>
internal abstract class StadiumDesign
{
    private static readonly StadiumDesign[] s_tiers =
        [new VillageGround(), new BrickGround(), new TrussedGround(), new ClosedBowl(), new MastedBowl(), new RibbedBowl(), new Landmark()];

    /// <summary>How far the stands reach from their front edge, at the most.</summary>
    public abstract float Depth { get; }

    public abstract float Height { get; }

    /// <summary>Whether each step of seating has a look of its own.</summary>
    public virtual bool Grows => true;

    /// <summary>With its forecourt and gate.</summary>
    public Bounds Bounds => new(new(-Reach.X, 0, -Reach.Y), new(Reach.X, Height, Reach.Y));

    protected virtual Material Forecourt => Stuff.Paving;

    protected virtual Material Walls => Stuff.Concrete;

    private float Drive => 10 + Depth / 2;

    private Vector2 Reach => new Vector2(60, 42) + new Vector2(Depth + 11);

    public static StadiumDesign Of(int tier) => s_tiers[Math.Clamp(tier, 1, s_tiers.Length) - 1];

    public Mesh Build(int seating, Livery livery)
    {
        var mesh = new MeshBuilder();
        Grounds(mesh, livery);
        Park(mesh);
        Gate(mesh, livery);
        Raise(new(mesh, livery), seating);
        return mesh.Finish();
    }

    /// <summary>Scaffolding behind the stands that these steps of seating change, and a crane beside the first.</summary>
    public void SeatingWorks(MeshBuilder mesh, int firstStep, int lastStep)
    {
        var sites = Enumerable.Range(firstStep, lastStep - firstStep + 1).Select(SiteOf).ToList();
        foreach (var (bays, deck) in sites)
        {
            foreach (var bay in bays)
            {
                mesh.Scaffold(bay.From.Ground(deck.End + 2), bay.To.Ground(deck.End + 2), bay.Middle.Out, deck.Top + 3);
                mesh.Hoarding(bay.From.Ground(deck.End + 7), bay.To.Ground(deck.End + 7));
                mesh.Hoarding(bay.From.Ground(-1.5f), bay.To.Ground(-1.5f));
            }
        }
        var post = sites[0].Bays[0].From;
        mesh.Crane(post.Ground(sites[0].Deck.End + 10), post.At, Height + 12);
    }

    protected abstract void Raise(Stands stands, int seating);

    /// <summary>Where a step of seating, from the second on, is built, and what stands there afterwards.</summary>
    protected virtual (Bay[] Bays, Deck Deck) SiteOf(int step) => throw new InvalidOperationException("This stadium has one look for all its seating.");

    /// <summary>The four corners of a rectangle round the pitch.</summary>
    protected static Vector2[] Corners(float x, float z) => [new(-x, -z), new(x, -z), new(x, z), new(-x, z)];

    private void Grounds(MeshBuilder mesh, Livery livery)
    {
        mesh.Flat(Forecourt, 2, [.. Run.Ring.Posts.Select(post => post.Ground(Depth + 11))]);
        mesh.Patch(Forecourt, 2, 0, (Reach.Y + 121) / 2, Drive, 121 - Reach.Y);
        mesh.Flat(Stuff.Turf.Times(0.86f), 3, [.. Run.Ring.Posts.Select(post => post.Ground(1))]);
        mesh.Pitch(0, 0, Pitches.FullLength);
        mesh.Dugout(-10, -38, livery);
        mesh.Dugout(10, -38, livery);
        foreach (var corner in Corners(Pitches.FullLength / 2, Pitches.FullWidth / 2))
            mesh.Flag(corner.X, corner.Y, 2.4f, Stuff.Crane);
    }

    /// <summary>What the stadium leaves of its plot: trees, low bushes where those would hide the gate, and cars along the drive.</summary>
    private void Park(MeshBuilder mesh)
    {
        for (var x = -132; x <= 132; x += 16)
            mesh.Patch(Stuff.Lawn.Times(1.04f), 0, x, 0, 8, 232);
        var dice = new Rng(7);
        foreach (var (at, _) in Works.Round(Vector2.Zero, new(266, 226), 21).Concat(Works.Round(Vector2.Zero, new(216, 180), 25)))
        {
            var spot = at + new Vector2(dice.Range(-3f, 3f), dice.Range(-3f, 3f));
            var beyond = Vector2.Max(Vector2.Zero, Vector2.Abs(spot) - new Vector2(46, 28)).Length() - 14;
            var inSightOfGate = spot.Y > 0 && spot.X is > -30 and < 60;
            var onPlaza = !Grows && Math.Abs(spot.X) > 85 && Math.Abs(spot.Y) > 70;
            if (beyond > Depth + 16 && !inSightOfGate && !onPlaza)
                mesh.Tree(spot.X, spot.Y, dice);
        }
        for (var z = Reach.Y + 12; z < 116; z += 7)
        {
            mesh.Car(Drive / 2 - 2.6f, z + dice.Range(-1f, 1f), 0, dice);
            mesh.Bush(-Drive / 2 - 3, z, dice);
            mesh.Bush(Drive / 2 + 3, z, dice);
        }
        foreach (var bay in Run.Ring.Bays.Where(bay => Grows && bay.Middle.Out.Y > 0 && Math.Abs(bay.Middle.At.X) > 22))
        {
            var spot = bay.Middle.Ground(Depth + 15);
            mesh.Bush(spot.X, spot.Y, dice);
        }
    }

    private void Gate(MeshBuilder mesh, Livery livery)
    {
        var (width, passage) = (17 + Depth * 0.55f, 3.6f + Depth / 14);
        var (board, pier) = (width * 3 / 16, 1.4f + Depth / 22);
        using var place = mesh.At(0, Reach.Y - 2);
        mesh.Box(livery.Trim, 0, 0, width, 1, board + 0.8f, passage - 0.4f);
        mesh.Hang(livery.NameBoard(), new(0, passage, 0.6f), width);
        foreach (var hand in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(Walls, hand * (width + pier) / 2, 0, pier, pier, passage + board + 1, top: livery.Trim);
            mesh.Box(Walls, hand * (width / 2 + pier + 2), 0, 4, 3, 3, top: livery.Seats);
            mesh.Flag(hand * (width / 2 + pier + 8), 0, passage + board + 3, livery.Seats);
        }
        mesh.People(0, 4, 9 + Depth / 2, 12, 6 + (int)Depth / 2, livery);
    }
}
