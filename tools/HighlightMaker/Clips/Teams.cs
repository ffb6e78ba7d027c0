/*
 * Moves the players through the clip a frame at a time, working out each next place from the
 * present one. Play lines them up, then for each frame lets a defender Challenge and has every man
 * Move. Men on a laid path just follow it, while the others Think about where the tactics want
 * them and bend that wish around men and ball. Speeds and wishes are carried over from frame to
 * frame, so the frames must run in order, after the ball and the led runs are laid.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Moves all who find their own way: they accelerate and turn within limits, and keep clear of each other and of a ball that isn't theirs.</summary>
internal sealed class Teams(Take take)
{
    private const int FramesPerThought = 3;
    private const float Acceleration = 7.5f;
    private const float Braking = 11;
    private const float Elbowroom = 1.25f;
    private const float HeadHeight = 2.7f;

    private readonly Vector2[] _speeds = new Vector2[Tracks.Count];
    private readonly Vector2[] _wanted = new Vector2[Tracks.Count];

    public void Play()
    {
        take.Men[Tracks.OwnKeeper].Path.AsSpan().Fill(new(0, -42));
        // Counts as led for the whole take, so he is never steered.
        take.Men[Tracks.OwnKeeper].LedUntil = Take.MostFrames;
        // Must come before the line-up, because building a SetPiece puts the wall in place and the
        // others are set around it.
        ITactics tactics = take.Move.IsSetPiece ? new SetPiece(take) : new OpenPlay(take);
        LineUp(tactics);
        for (var frame = 0; frame < take.End; frame++)
        {
            if (frame == take.Decided)
                tactics = new Aftermath(take);
            Challenge(frame);
            foreach (var man in take.Men)
                Move(man, frame, tactics);
        }
    }

    private void LineUp(ITactics tactics)
    {
        var placed = take.Men.Where(man => man.LedUntil >= 0).ToList();
        foreach (var man in take.Men.Where(man => man.LedUntil < 0))
        {
            var place = tactics.For(man, 0).Place;
            // The filter is evaluated as the loop goes, so each next man is compared with the
            // place as already pushed.
            foreach (var other in placed.Where(other => Vector2.Distance(other.Path[0], place) < Elbowroom))
                place = other.Path[0] + (place - other.Path[0]).Unit() * Elbowroom;
            man.Path[0] = place;
            _speeds[man.Track] = take.Move.IsSetPiece ? default : new Vector2(0, 2) + take.Dice.Scatter(0.8f, 0.8f);
            placed.Add(man);
        }
    }

    private void Move(Actor man, int frame, ITactics tactics)
    {
        ref var speed = ref _speeds[man.Track];
        if (frame < man.LedUntil)
        {
            // Copied so that he carries on at the same speed when his path ends, and wants no
            // change until his next thought.
            speed = _wanted[man.Track] = man.SpeedAt(frame + 1);
            return;
        }
        if (frame < man.DownUntil)
        {
            // He slides to a stop: the fouler keeps about 22% of his speed after 10 frames, the
            // others about 8% after a second.
            speed *= man == take.Fouler ? 0.86f : 0.965f;
        }
        else
        {
            // Adding the track spreads the thinking, so about a third of the men do it in any
            // frame.
            if ((frame + man.Track) % FramesPerThought == 0)
                _wanted[man.Track] = Think(man, frame, tactics);
            var change = _wanted[man.Track] - speed;
            // At most about 0.10 yards a second per frame when gaining speed, and 0.15 when the
            // change goes against his run.
            speed += change.AtMost((Vector2.Dot(change, speed) > 0 ? Acceleration : Braking) * Take.Tick);
        }
        man.Path[frame + 1] = man.Path[frame] + speed * Take.Tick;
    }

    private Vector2 Think(Actor man, int frame, ITactics tactics)
    {
        var hasShot = man == take.Hero && frame < take.Decided;
        var aim = hasShot ? new(Field.Goal, Aim.Walk + 1) : tactics.For(man, frame);
        var way = aim.Place with { Y = Math.Min(aim.Place.Y, Field.GoalLine - 0.9f) } - man.Path[frame];
        // He slows as he arrives: 1.35 yards away he wants 2 yards a second, and within 0.35 he
        // stands. The pace must not be negative, or Clamp throws.
        var wanted = way.Unit() * Math.Clamp((way.Length() - 0.35f) * 2, 0, aim.Pace);
        foreach (var other in take.Men)
        {
            if (other != man)
                wanted = AroundMan(man, other, frame, wanted);
        }
        return AroundBall(man, frame, wanted).AtMost(Aim.Sprint);
    }

    private Vector2 AroundMan(Actor man, Actor other, int frame, Vector2 wanted)
    {
        var apart = man.Path[frame] - other.Path[frame];
        if (apart.LengthSquared() > 49)
            return wanted;
        var closing = _speeds[man.Track] - _speeds[other.Track];
        // The nearest they would come in 0.6 seconds at their present speeds. Two men 3 yards
        // apart and closing at 5 yards a second would meet, so they start to part now.
        var closest = Vector2.Zero.NearestOn(apart, apart + closing * 0.6f);
        // A led man won't give way, so he is given the full room.
        return KeepingClear(wanted, closest, other.LedUntil > frame ? Elbowroom : Elbowroom - 0.2f, _speeds[other.Track]);
    }

    private Vector2 AroundBall(Actor man, int frame, Vector2 wanted)
    {
        const int Leg = 6;
        // He has just played the ball and may be near it. The second test is needed because a
        // negative LedUntil plus 24 would let free men through in the first frames.
        if (frame < man.LedUntil + 24 && man.LedUntil >= 0)
            return wanted;
        // Farther than any room asked for, so without a low ball nearby the wish stays as it is.
        var closest = new Vector2(9, 9);
        // Looks nine legs of 6 frames ahead, which is 0.75 seconds.
        for (var ahead = 0; ahead < 9 * Leg && frame + ahead + Leg < Take.MostFrames; ahead += Leg)
        {
            var (from, to) = (take.Ball[frame + ahead], take.Ball[frame + ahead + Leg]);
            var place = man.Path[frame] + _speeds[man.Track] * (ahead * Take.Tick * 0.8f);
            var apart = place - place.NearestOn(from.Ground(), to.Ground());
            if (Math.Min(from.Y, to.Y) < HeadHeight && apart.LengthSquared() < closest.LengthSquared())
                closest = apart;
        }
        return KeepingClear(wanted, closest, Elbowroom, default);
    }

    /// <summary>Takes out of a wish what would bring him too close to something, and adds a step away from it.</summary>
    private static Vector2 KeepingClear(Vector2 wanted, Vector2 apart, float room, Vector2 itsSpeed)
    {
        var lack = room - apart.Length();
        if (lack <= 0)
            return wanted;
        var away = apart.Unit();
        // With 1 yard between them and 1.25 wanted, the lack is 0.25. A man heading at 4 yards a
        // second for something still gets 3 back from the first part and 1 from the second, and so
        // stops.
        return wanted + away * (Math.Max(0, Vector2.Dot(itsSpeed - wanted, away)) * Math.Min(1, 3 * lack) + 4 * lack);
    }

    /// <summary>Defenders throw themselves at a shot or a cross, and go up with the man who heads it.</summary>
    private void Challenge(int frame)
    {
        if (take.Touches.Find(touch => touch.Frame == frame + 12) is not { Beat.Does: Beat.Stroke.Shoot or Beat.Stroke.Cross } touch)
            return;
        var rivals = take.Men.Where(man => !man.Attacks && man.LedUntil < frame && man.DownUntil < frame);
        // There must be a defender who is neither led nor down, as the result is used without a
        // check.
        var rival = rivals.MinBy(man => Vector2.Distance(man.Path[frame], touch.Ball.Ground()))!;
        var (way, speed) = (touch.Ball.Ground() + touch.Way - rival.Path[frame], _speeds[rival.Track]);
        if (touch.Beat.With == Beat.Contact.Head && way.Length() < 3)
        {
            rival.Jump(frame, frame + 36, 0.35f);
            rival.Show(frame, frame + 36, FrameGroup.Header, 0, take.BallAt(frame - 10) - rival.Path[frame]);
        }
        else if (touch.Beat.With == Beat.Contact.Foot && way.Length() is > 1.8f and < 5 && speed.Length() > 3.8f
            && Vector2.Dot(speed.Unit(), way.Unit()) > 0.6f)
        {
            // He starts 8 frames before the strike, and just if he is already running fast and
            // roughly at the ball, so nobody dives from a standstill.
            rival.Slide(frame + 4, speed);
        }
    }
}
