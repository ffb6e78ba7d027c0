namespace Pitchwright.Game;

/// <summary>Bays side by side: a straight stand, a part of a bowl, or a whole ring.</summary>
internal sealed record Run(Bay[] Bays)
{
    private const float HalfLength = 60;
    private const float HalfWidth = 42;
    private const float CornerRadius = 14;
    private const float BayLength = 11;

    /// <summary>The whole bowl, from the middle of the gate's side once round. A bay's stretch is the step with which a deck reaches it.</summary>
    private static readonly (Bay Bay, int Stretch)[] s_bowl = [.. Bowl()];

    public static Run Ring { get; } = UpTo(5);

    public bool IsClosed => Bays.Length == s_bowl.Length;

    public IEnumerable<Post> Posts => IsClosed ? Bays.Select(bay => bay.From) : Ends.Take(1).Concat(Bays.Select(bay => bay.To));

    public Post[] Ends => IsClosed || Bays.Length == 0 ? [] : [Bays[0].From, Bays[^1].To];

    /// <summary>The main stand's side, across the pitch from the gate.</summary>
    public static Run North(int bays, float shift = 0) => Straight(new(shift, -HalfWidth), -Vector2.UnitY, bays);

    public static Run South(int bays) => Straight(new(0, HalfWidth), Vector2.UnitY, bays);

    public static Run West(int bays) => Straight(new(-HalfLength, 0), -Vector2.UnitX, bays);

    public static Run East(int bays) => Straight(new(HalfLength, 0), Vector2.UnitX, bays);

    /// <summary>As much of the bowl as a deck covers after so many of its five steps, beginning at the main stand.</summary>
    public static Run UpTo(int step) => new([.. s_bowl.Where(bay => bay.Stretch <= step).Select(bay => bay.Bay)]);

    /// <summary>What that deck leaves out.</summary>
    public static Run Beyond(int step) =>
        new([.. s_bowl.Skip(s_bowl.Length / 2).Concat(s_bowl.Take(s_bowl.Length / 2)).Where(bay => bay.Stretch > step).Select(bay => bay.Bay)]);

    /// <summary>What one step adds to it, on both hands.</summary>
    public static Bay[] AddedBy(int step) => [.. s_bowl.Where(bay => bay.Stretch == step).Select(bay => bay.Bay)];

    private static Run Straight(Vector2 middle, Vector2 outwards, int bays)
    {
        var along = new Vector2(-outwards.Y, outwards.X) * BayLength;
        return new([.. Enumerable.Range(0, bays).Select(i => new Bay(At(i), At(i + 1)))]);

        Post At(int post) => new(middle + along * (post - bays / 2f), outwards);
    }

    private static IEnumerable<(Bay, int)> Bowl()
    {
        var (x, z) = (HalfLength - CornerRadius, HalfWidth - CornerRadius);
        (Vector2 From, Vector2 To, float FromAngle, float ToAngle, int Bays, int Stretch)[] pieces =
        [
            (new(0, z), new(-x, z), 90, 90, 4, 5), (new(-x, z), new(-x, z), 90, 180, 4, 4), (new(-x, z), new(-x, -z), 180, 180, 5, 3),
            (new(-x, -z), new(-x, -z), 180, 270, 4, 2), (new(-x, -z), new(x, -z), 270, 270, 8, 1), (new(x, -z), new(x, -z), 270, 360, 4, 2),
            (new(x, -z), new(x, z), 0, 0, 5, 3), (new(x, z), new(x, z), 0, 90, 4, 4), (new(x, z), new(0, z), 90, 90, 4, 5),
        ];
        foreach (var piece in pieces)
        {
            for (var i = 0; i < piece.Bays; i++)
                yield return (new(At((float)i / piece.Bays), At((i + 1f) / piece.Bays)), piece.Stretch);

            Post At(float share)
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(piece.FromAngle, piece.ToAngle, share)));
                return new(Vector2.Lerp(piece.From, piece.To, share) + new Vector2(cos, sin) * CornerRadius, new(cos, sin));
            }
        }
    }
}
