namespace Pitchwright.Game;

/// <summary>The last stadium: four rings in a shell whose ribbons swell and dip round it, lit in the club's colours.</summary>
internal sealed class Landmark : StadiumDesign
{
    private const int Ribbons = 6;
    private const float Opening = 17;

    private static readonly Deck s_first = new(9, 0.55f);
    private static readonly Deck s_second = s_first.Next(7, 0.75f);
    private static readonly Deck s_third = s_second.Next(7, 0.9f);
    private static readonly Deck s_fourth = s_third.Next(8, 1);

    public override float Depth => s_fourth.End + 12;

    public override float Height => 58;

    public override bool Grows => false;

    protected override Material Walls => Stuff.White;

    protected override void Raise(Stands stands, int seating)
    {
        var mesh = stands.Mesh;
        foreach (var deck in (ReadOnlySpan<Deck>)[s_first, s_second, s_third, s_fourth])
            stands.Deck(Run.Ring, deck, Stuff.Slate, dusk: 0.2f);
        foreach (var bay in Run.Ring.Bays)
        {
            bay.Part(0.06f, 0.94f).Wall(mesh, Stuff.LitWindow, s_fourth.End + 0.1f, 0, 7);
            Shell(stands, bay.Part(0, 0.5f));
            Shell(stands, bay.Part(0.5f, 1));
            Rib(mesh, bay);
            mesh.Beam(Stuff.White, RoofAt(bay.From, 0.5f), RoofAt(bay.From, 1), 0.6f);
        }
        RibbedBowl.Plaza(stands, s_fourth.End, Depth + 11);
    }

    /// <summary>From -1 in the middle of each side to 1 at the corners.</summary>
    private static float Swell(Post post) => -MathF.Cos(4 * MathF.Atan2(post.At.Y / 42, post.At.X / 60));

    /// <summary>A point of the shell, from its hem at 0 to its crest at 1.</summary>
    private static Vector3 ShellAt(Post post, float share)
    {
        var (hem, crest) = (7 - 3 * Swell(post), s_fourth.Top + 11 + 6.5f * Swell(post));
        return post.Point(s_fourth.End + 3 + 9 * MathF.Sin(share * 2.5f), float.Lerp(hem, crest, share));
    }

    /// <summary>A point of the roof, from the shell's crest at 0 to the opening at 1.</summary>
    private static Vector3 RoofAt(Post post, float share) =>
        Vector3.Lerp(ShellAt(post, 1), post.Point(Opening, s_fourth.Top + 7), share) + Vector3.UnitY * 2.5f * MathF.Sin(share * MathF.PI);

    /// <summary>It rises from the plaza and winds round the shell, a bay further at the crest than at the hem.</summary>
    private static void Rib(MeshBuilder mesh, Bay bay)
    {
        const int Pieces = 4;
        mesh.Beam(Stuff.White, bay.From.Point(s_fourth.End + 2, 0), At(0), 1.1f);
        for (var i = 0; i < Pieces; i++)
            mesh.Beam(Stuff.White, At((float)i / Pieces), At((i + 1f) / Pieces), 1.1f);

        Vector3 At(float share) => ShellAt(bay.Between(share), share) + bay.Middle.Out.Up(0) * 0.5f;
    }

    private static void Shell(Stands stands, Bay bay)
    {
        var (mesh, livery) = (stands.Mesh, stands.Livery);
        var outwards = bay.Middle.Out.Up(0);
        for (var i = 0; i < Ribbons; i++)
        {
            var light = (livery.Seats with { Glows = true }).Times(0.6f + 0.09f * i);
            Band(ShellAt, i % 2 == 0 ? livery.Trim with { Glows = true } : Stuff.Lamp, outwards, (float)i / Ribbons, (i + 0.12f) / Ribbons);
            Band(ShellAt, light, outwards, (i + 0.12f) / Ribbons, (i + 1f) / Ribbons);
        }
        Band(ShellAt, Stuff.Slate, -outwards, 0.7f, 1);
        Band(RoofAt, livery.Trim with { Glows = true }, Vector3.UnitY, 0, 0.06f);
        Band(RoofAt, Stuff.White, Vector3.UnitY, 0.06f, 0.28f);
        Band(RoofAt, livery.Seats, Vector3.UnitY, 0.28f, 0.32f);
        Band(RoofAt, Stuff.White, Vector3.UnitY, 0.32f, 0.55f);
        Band(RoofAt, Stuff.Tin, -Vector3.UnitY, 0, 0.55f);
        Band(RoofAt, Stuff.ClearGlass, Vector3.UnitY, 0.55f, 0.95f);
        Band(RoofAt, Stuff.Lamp, Vector3.UnitY, 0.95f, 1);

        void Band(Func<Post, float, Vector3> at, Material material, Vector3 facing, float from, float to) =>
            mesh.Face(material, facing, at(bay.From, from), at(bay.To, from), at(bay.To, to), at(bay.From, to));
    }
}
