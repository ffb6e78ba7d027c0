/*
 * Works out where a man should head and how fast, from where the ball will be 20 frames later. For
 * sends attackers to Support and gives one defender to Press, while the rest Defend in zones held
 * to a shared line. The runs of the men on the ball must be laid beforehand, because Line and
 * Press read them ahead of time. The chosen presser is kept between calls, so frames should be
 * asked for in rising order.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Both sides while the ball is in play: the back line moves as one, the nearest man presses, the others make runs or mark.</summary>
internal sealed class OpenPlay(Take take) : ITactics
{
    /// <summary>By position: yards across when the ball is in the middle, and yards ahead of the ball.</summary>
    private static readonly Vector2[] AttackShape =
        [default, new(-23, -15), new(-9, -25), new(9, -25), new(24, -12), new(-21, 4), new(-7, -6), new(7, -7), new(22, 3), new(-5, 13), new(5, 12)];

    private static readonly float[] DefenceAcross = [0, -14, -4.8f, 4.8f, 14, -16, -5.5f, 5.5f, 16, -5, 7];

    /// <summary>
    /// Drawn once per man, so he keeps his own offset for the whole take. Men must be filled before
    /// this is built, in track order, since Track is the index.
    /// </summary>
    private readonly Vector2[] _whims = [.. take.Men.Select(_ => take.Dice.Scatter(2.2f, 2))];
    private Touch? _pressed;
    private Actor? _presser;

    public Aim For(Actor man, int frame)
    {
        // Held at the last touch, so the shape doesn't chase the shot itself.
        var ball = take.BallAt(Math.Min(frame + 20, take.Last.Frame));
        var whim = _whims[man.Track] + new Vector2(1.3f * MathF.Sin(frame / 50f + man.Track), MathF.Sin(frame / 65f + 2 * man.Track));
        if (man.Attacks)
            return Support(man, ball, Line(frame, ball), whim);
        // At frame 0 men are still being placed, so distances for picking a presser mean nothing
        // yet.
        return frame > 0 && man == Presser(frame) ? Press(man, frame) : Defend(man, frame, ball, Line(frame, ball), whim);
    }

    /// <summary>It drops as the ball comes, and is just too deep to catch the next runner offside.</summary>
    private float Line(int frame, Vector2 ball)
    {
        var line = Math.Min(53, ball.Y + (Field.GoalLine - ball.Y) * 0.33f);
        for (var i = 1; i < take.Touches.Count; i++)
        {
            var (pass, receiver) = (take.Touches[i - 1], take.Men[take.Touches[i].Track]);
            if (pass.IsKick && receiver.Attacks && pass.Frame >= frame && pass.Frame < frame + 2 * Take.Rate)
                line = Math.Max(line, receiver.Path[pass.Frame].Y + 1.5f);
        }
        return line;
    }

    private static Aim Support(Actor man, Vector2 ball, float line, Vector2 whim)
    {
        var home = AttackShape[man.Position];
        var closingIn = man.Position >= Tracks.LeftWing ? Flat.Ease((ball.Y - 32) / 16) : 0;
        var place = whim + new Vector2(home.X * (1 - 0.4f * closingIn) + ball.X * 0.25f * (1 - 0.7f * closingIn), Math.Min(ball.Y, 47) + home.Y);
        return new(place with { Y = Math.Min(place.Y, line - 1.2f) }, man.Position >= Tracks.LeftWing ? Aim.Run + 0.2f * whim.X : Aim.Jog);
    }

    private Aim Defend(Actor man, int frame, Vector2 ball, float line, Vector2 whim)
    {
        var across = DefenceAcross[man.Position] * (1 - 0.3f * Flat.Ease((ball.Y - 34) / 16)) + ball.X * 0.27f;
        // Defenders at the back take a tenth of the whim in depth and so stay nearly level;
        // midfielders stay 7.5 yards in front of them.
        return man.Position switch
        {
            < Tracks.LeftWing => new(Marking(new(across + whim.X / 3, line + whim.Y / 10), frame), Aim.Sprint - 0.6f),
            < Tracks.LeftStriker => new(Marking(whim + new Vector2(across + ball.X * 0.1f, Math.Min(line - 7.5f, ball.Y + 1)), frame),
                Aim.Run - 0.6f + 0.3f * whim.X),
            _ => new(whim * 1.5f + new Vector2(across, Math.Min(ball.Y - 9, line - 21)), Aim.Jog - 1),
        };
    }

    /// <summary>He leans across to an attacker who comes into his zone.</summary>
    private Vector2 Marking(Vector2 zone, int frame)
    {
        // Starting from the zone itself means no lean when nobody is within 7 yards. At 5.5 yards
        // the eased value is 0.5, at 4 it is 1.
        var (nearest, distance) = (zone, 7f);
        for (var track = 1; track < Tracks.TheirKeeper; track++)
        {
            var place = take.Men[track].Path[frame];
            if (Vector2.Distance(place, zone) < distance)
                (nearest, distance) = (Field.GoalSide(place, 1.3f), Vector2.Distance(place, zone));
        }
        return zone with { X = float.Lerp(zone.X, nearest.X, 0.8f * Flat.Ease((7 - distance) / 3)) };
    }

    /// <summary>
    /// A touch still counts for 10 frames after it is made, so the press doesn't jump to the next
    /// man at once.
    /// </summary>
    private Touch NextTouch(int frame) => take.Touches.Find(touch => touch.Frame >= frame - 10) ?? take.Last;

    private Actor? Presser(int frame)
    {
        var next = NextTouch(frame);
        if (!take.Men[next.Track].Attacks || take.Fouler is not null && frame > take.Last.Frame - Take.Rate)
            return null;
        // Chosen once per touch. The current presser is counted 1.5 yards nearer: at 6 yards he
        // still beats a rival at 5.
        if (!ReferenceEquals(next, _pressed))
        {
            var meeting = Field.GoalSide(next.Ball.Ground(), 1.5f);
            var free = take.Men.Where(man => !man.Attacks && man.LedUntil < frame && man.DownUntil < frame);
            (_pressed, _presser) = (next, free.MinBy(man => Vector2.Distance(man.Path[frame], meeting) - (man == _presser ? 1.5f : 0)));
        }
        return _presser;
    }

    /// <summary>Goal side of his man if he can be; left behind, he comes up at his shoulder.</summary>
    private Aim Press(Actor man, int frame)
    {
        var holder = take.Men[NextTouch(frame).Track];
        var place = Field.GoalSide(holder.Path[Math.Min(frame + 36, Math.Max(frame, holder.LedUntil))], 1.5f);
        var off = man.Path[frame] - holder.Path[frame];
        // A lead of 1.2 yards gives 0 and no sidestep; 0.8 yards behind gives 1, on the side he is
        // already on.
        return new(place + new Vector2(MathF.CopySign(2.6f, off.X) * Flat.Ease(0.6f - off.Y / 2), 0), Aim.Sprint - 0.4f);
    }
}
