/*
 * Moves the ball through space in small steps of time. Step is the real motion: it calls Fly for
 * the free movement and, near the goal, lets HitWoodwork, HitNet and HitBoards correct the result.
 * Aimed works backwards, finding by trial flights the kick that ends at a target; woodwork, net
 * and boards play no part in these trials. The struct is changed in place, so a copy is enough to
 * try out a flight.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>The ball by itself: gravity, drag, curl, bounce and roll, and what woodwork, net and boards do to it. Yards and seconds.</summary>
internal record struct Flight(Vector3 Place, Vector3 Speed, float Curl = 0)
{
    public const float Radius = 0.16f;
    public const float Gravity = 10.7f;

    private const float Drag = 0.007f;
    private const float Wood = Radius + 0.08f;
    private const int Pieces = 4;

    /// <summary>The kick that brings the ball to a target in so many frames: through the air, or else along the ground.</summary>
    public static Flight Aimed(Vector3 from, Vector3 target, int frames, float curl, bool lofted)
    {
        var seconds = frames * Take.Tick;
        var kick = new Flight(from, (target - from) / seconds * new Vector3(1, lofted ? 1 : 0, 1), curl);
        // The first guess ignores gravity, drag and curl. Each round flies a copy and adds the
        // miss, spread over the flight time, to the kick: one that ends 2 yards low after half a
        // second gets 4 yards a second more upwards. On the ground the correction is 15% larger,
        // as rolling eats up part of the added speed. The number of frames must not be zero.
        for (var round = 0; round < 8; round++)
        {
            var trial = kick;
            for (var frame = 0; frame < frames; frame++)
                trial.Fly(Take.Tick, hasGround: !lofted);
            kick.Speed += (target - trial.Place) / seconds * (lofted ? Vector3.One : new(1.15f, 0, 1.15f));
        }
        return kick;
    }

    /// <summary>One frame on.</summary>
    public HighlightEvents Step()
    {
        if (Place.Z < Field.GoalLine - 1.5f)
        {
            Fly(Take.Tick, hasGround: true);
            return HighlightEvents.None;
        }

        // Near the goal a shot could pass through a post between two frames.
        var events = HighlightEvents.None;
        for (var piece = 0; piece < Pieces; piece++)
        {
            var before = Place;
            Fly(Take.Tick / Pieces, hasGround: true);
            // The net comes after the woodwork and may put the ball back to where this piece
            // began; the boards then see no crossing.
            events |= HitWoodwork() | HitNet(before);
            HitBoards(before);
        }
        return events;
    }

    private static bool IsWithinNet(Vector3 place) =>
        Math.Abs(place.X) < Field.Post && place.Y < Field.Bar && place.Z is > Field.GoalLine and < Field.NetBack;

    private void Fly(float seconds, bool hasGround)
    {
        var along = Speed.Ground();
        if (hasGround && Place.Y <= Radius && Speed.Y == 0)
        {
            // Rolling at 10 yards a second, it loses 1.6 + 3 = 4.6 yards a second each second, and
            // it stops at zero instead of rolling back.
            Speed = (along.Unit() * Math.Max(0, along.Length() - (1.6f + 0.3f * along.Length()) * seconds)).At(0);
            Place += Speed * seconds;
            return;
        }
        // Drag grows with the square of the speed: at 30 yards a second it is 0.007 * 900 = 6.3.
        Speed += seconds * ((along.Right() * Curl).At(-Gravity) - Drag * Speed.Length() * Speed);
        Place += Speed * seconds;
        if (!hasGround || Place.Y >= Radius)
            return;
        // Landing at 4 yards a second downwards keeps 86% of the ground speed and bounces up at
        // 2.2. Below 1.2 the upward speed becomes exactly 0, which is what the rolling branch
        // above tests for.
        var grip = 1 - Math.Min(0.25f, -0.035f * Speed.Y);
        (Place, Speed, Curl) = (Place with { Y = Radius }, (Speed.Ground() * grip).At(Speed.Y < -1.2f ? -0.55f * Speed.Y : 0), Curl / 2);
    }

    private HighlightEvents HitWoodwork()
    {
        const float Upright = Field.Post + 0.08f;
        const float Crossbar = Field.Bar + 0.08f;
        var post = new Vector3(MathF.CopySign(Upright, Place.X), Math.Min(Place.Y, Crossbar), Field.GoalLine);
        var bar = new Vector3(Math.Clamp(Place.X, -Upright, Upright), Crossbar, Field.GoalLine);
        var away = Place - (Vector3.Distance(Place, post) < Vector3.Distance(Place, bar) ? post : bar);
        // A ball that already moves away is left alone, or the next piece would turn it back into
        // the wood.
        if (away.Length() > Wood || Vector3.Dot(away, Speed) >= 0)
            return HighlightEvents.None;
        // Head-on at 20 yards a second it comes back with 0.85 * (33 - 20), about 11.
        var normal = Vector3.Normalize(away);
        (Speed, Curl) = (0.85f * (Speed - 1.65f * Vector3.Dot(Speed, normal) * normal), 0);
        return HighlightEvents.SFX_POST;
    }

    private HighlightEvents HitNet(Vector3 before)
    {
        // Through the mouth the ball may go in and out freely; any other change between inside and
        // outside means that it met the net.
        var isAtMouth = Math.Min(before.Z, Place.Z) <= Field.GoalLine;
        if (isAtMouth || IsWithinNet(Place) == IsWithinNet(before))
            return HighlightEvents.None;

        // Taken before the net slows the ball, since it decides below whether the hit is seen and
        // heard.
        var force = Speed.Length();
        var isSide = Math.Max(Math.Abs(before.X), Math.Abs(Place.X)) >= Field.Post;
        var isRoof = Math.Max(before.Y, Place.Y) >= Field.Bar;
        var kept = isSide ? new(-1.6f / Math.Max(3, Math.Abs(Speed.X)), 0.5f, 0.4f)
            : isRoof ? new(0.5f, -0.2f, 0.6f)
            : new Vector3(0.1f, 0.2f, -0.55f / Math.Max(4, Speed.Z));
        (Place, Speed, Curl) = (before, Speed * kept, 0);

        // The net hangs slack: what hits its back runs down towards the middle.
        if (!isSide && !isRoof && IsWithinNet(before))
            Speed = Speed with { X = Speed.X / 2 - 0.3f * Place.X };
        return force < 5 ? HighlightEvents.None : HighlightEvents.SFX_NET | HighlightEvents.GOAL_ANIM;
    }

    private void HitBoards(Vector3 before)
    {
        const float Face = Field.EndBoards - Radius;
        // Only the crossing counts, and a ball at 1.35 yards or higher flies over.
        if (before.Z < Face && Place.Z >= Face && Place.Y < 1.35f)
            (Place, Speed, Curl) = (before, Speed * new Vector3(0.5f, 0.6f, -0.22f), 0);
    }
}
