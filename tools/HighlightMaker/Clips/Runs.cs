/*
 * Writes the paths of the men who touch the ball, working from touches that are already fixed. Lay
 * turns every touch of a man into a mark with MarkFor, joins the marks into a path with Lead, and
 * adds poses and sounds with Act. For a foul, BringDown then sends in a tackler, which needs the
 * hero's path to be there. Lead sets LedUntil, the frame up to which Teams leaves a man alone. The
 * speeds are checked at the end, and a run nobody could manage fails the take.
 */
using static Pitchwright.HighlightMaker.Beat;

namespace Pitchwright.HighlightMaker;

/// <summary>Lays down the runs of those who touch the ball, so that each is there when it is, and gives them their kicks and headers.</summary>
internal static class Runs
{
    private const float MostSpeed = 9.2f;
    private const float BallAside = 0.7f;

    /// <summary>Yards a second, each second: a sharp cut with the ball.</summary>
    private const float MostSwerve = 30;

    public static string? Lay(Take take)
    {
        foreach (var own in take.Touches.Where(touch => touch.Track != Tracks.TheirKeeper).GroupBy(touch => touch.Track))
        {
            var (man, touches) = (take.Men[own.Key], own.ToArray());
            var marks = touches.Select((_, i) => MarkFor(take, touches, i)).ToArray();
            // At a set piece he starts from rest; otherwise he is already ambling up the pitch.
            Lead(man, marks, take.Move.IsSetPiece ? Vector2.Zero : new(take.Dice.Range(-0.8f, 0.8f), take.Dice.Range(1.4f, 2.6f)));
            foreach (var (touch, mark) in touches.Zip(marks))
                Act(take, man, touch, mark);
        }
        if (take.Move.IsSetPiece && take.Touches[0] is { Beat.Does: Stroke.Cross } kick)
            take.Men[kick.Track].Show(0, kick.Frame - 84, FrameGroup.Jog, FrameGroup.ArmsRaised);
        if (take.Ending == Ending.Foul)
            BringDown(take);
        // Men without a path pass, because their LedUntil is negative and the check has no frames
        // to go through.
        return take.Men.All(man => man.IsKeeper || IsHuman(man, take.Start)) ? null : "impossible run";
    }

    private static bool IsCorner(Take take) => take.Move.BuildUp == HighlightsDB.BuildUp.Corner;

    private static Mark MarkFor(Take take, Touch[] touches, int i)
    {
        var touch = touches[i];
        var run = RunAt(take, touches, i);
        // Dividing by nine keeps the run from outweighing the way of the ball: at 9 yards a second
        // it weighs as much as one unit.
        var facing = touch.Beat.With == Contact.Slide ? run.Unit() : (touch.Way + run / 9).Unit();
        var reach = touch.Beat.With switch { Contact.Head => 0.3f, Contact.Slide => 0.9f, _ => 0.58f };

        // A man who runs up the screen would hide a ball straight ahead of him, so he keeps it well to one side.
        var ahead = facing * reach;
        var side = touches[^1].Ball.X < touches[0].Ball.X ? -1 : 1;
        // Facing straight up he needs the whole 0.7 yards aside. If his reach already puts the
        // ball 0.3 to that side, 0.4 is enough; if 0.3 to the other, 1.0 is cut to 0.8.
        var aside = new Vector2(Math.Abs(facing.Y) > 0.5f ? side * Math.Max(0, BallAside - side * ahead.X) : 0, 0).AtMost(0.8f);
        // While carrying he runs with the ball beside him, but to strike it he must be behind it.
        // The bow swings him out on his own side first, so that he doesn't run through the ball on
        // the way.
        var strikesAfterCarrying = touch.IsKick && i > 0 && touches[i - 1].Beat.Does == Stroke.Carry;
        var place = touch.Ball.Ground() - (touch.IsKick ? ahead : aside + ahead * new Vector2(1, 0.35f));
        return new(touch.Frame, place, run, facing, Bow: strikesAfterCarrying ? -0.55f * aside : default);
    }

    private static Vector2 RunAt(Take take, Touch[] touches, int i)
    {
        var touch = touches[i];
        // A run given by the move wins over all the rules below.
        if (touch.Beat.Run is { } given)
            return given * take.Dice.Range(0.92f, 1.05f);
        if (take.Move.IsSetPiece && touch == take.Touches[0])
            return (touch.Way + touch.Way.Right() * take.Dice.Range(0.25f, 0.55f)).Unit() * (IsCorner(take) ? 3.1f : 5);
        // With a single touch both neighbours are that touch. It has to be dealt with before the
        // mean, which would divide by zero frames.
        var (before, after) = (touches[Math.Max(i - 1, 0)], touches[Math.Min(i + 1, touches.Length - 1)]);
        if (before == after)
            return (touch.Way + (Field.Goal - touch.Ball.Ground()).Unit()).Unit() * (touch.Beat.Does == Stroke.Shoot ? 5.5f : 3.2f);
        // He runs as fast as the ball travels between his neighbouring touches: 6 yards in 72
        // frames make 6 yards a second. At his last touch he is a little slower.
        var mean = (after.Ball - before.Ball).Ground() / ((after.Frame - before.Frame) * Take.Tick);
        return touch == after ? mean * 0.88f : mean;
    }

    /// <summary>Before his first mark he drifts along and then gathers speed; between marks he takes the smoothest way.</summary>
    private static void Lead(Actor man, Mark[] marks, Vector2 drift)
    {
        var (first, last) = (marks[0], marks[^1]);
        man.Path[first.Frame] = first.Place;
        // Worked backwards from the mark, so that he arrives exactly on time. In the last 0.35
        // seconds he has his full run, and 1.55 seconds before the mark just the drift.
        for (var frame = first.Frame; frame > 0; frame--)
            man.Path[frame - 1] = man.Path[frame] - Take.Tick * Vector2.Lerp(first.Run, drift, Flat.Ease(((first.Frame - frame) * Take.Tick - 0.35f) / 1.2f));
        foreach (var (from, to) in marks.Zip(marks.Skip(1)))
        {
            // Control points a third of the time along each run make a cubic curve whose speed at
            // both ends is the run of the mark, so he passes through marks without a jerk when
            // there is no bow. The second mark must be in a later frame, as the gap is a divisor.
            var third = (to.Frame - from.Frame) * Take.Tick / 3;
            var (b, c) = (from.Place + from.Run * third, to.Place - to.Run * third);
            for (var frame = from.Frame; frame <= to.Frame; frame++)
            {
                var t = (float)(frame - from.Frame) / (to.Frame - from.Frame);
                man.Path[frame] = (1 - t) * (1 - t) * ((1 - t) * from.Place + 3 * t * b) + t * t * (3 * (1 - t) * c + t * to.Place);
                // The factor 6.75 makes the swing peak at exactly one Bow, two thirds of the way
                // along; it is nothing at either mark.
                man.Path[frame] += 6.75f * t * t * (1 - t) * to.Bow;
            }
        }
        // Six more frames at his last run carry him through the touch before Teams takes over his
        // speed.
        man.LedUntil = last.Frame + 6;
        for (var frame = last.Frame + 1; frame <= man.LedUntil; frame++)
            man.Path[frame] = man.Path[frame - 1] + last.Run * Take.Tick;
    }

    private static void Act(Take take, Actor man, Touch touch, Mark mark)
    {
        var at = touch.Frame;
        // True when the ball comes to him from somebody else. His own further touches of a carry
        // make no sound and need no pose.
        var isControl = take.Touches.IndexOf(touch) is > 0 and var i && take.Touches[i - 1].Track != touch.Track;
        if (touch.IsKick || isControl)
            take.Events[at + 1] |= HighlightEvents.SFX_BALL;
        if (touch.Beat.With == Contact.Slide)
        {
            man.Slide(at - 10, mark.Facing);
        }
        else if (touch.Beat.With == Contact.Head)
        {
            man.Jump(at - 20, at + 20, 0.5f);
            man.Show(at - 20, at - 1, FrameGroup.Header, 0, mark.Facing);
            man.Show(at - 1, at + 20, FrameGroup.Header, 1, touch.Way);
        }
        else if (touch.IsKick)
        {
            man.Show(at - 10, at - 2, FrameGroup.Kick, 0, mark.Facing);
            man.Show(at - 2, at + 4, FrameGroup.Kick, 1, mark.Facing);
            man.Show(at + 4, at + (touch.Beat.Does == Stroke.Pass ? 9 : 16), FrameGroup.Kick, 2, mark.Facing);
        }
        else if (isControl)
        {
            man.Show(at - 3, at + 3, FrameGroup.Kick, 1, mark.Facing);
        }
    }

    /// <summary>A defender comes across, too late for the ball, and takes the man.</summary>
    private static void BringDown(Take take)
    {
        // Frame at is the last one that Lead has laid for the hero, so his place there is known.
        var (victim, at, way) = (take.Hero, take.Last.Frame + 6, take.Last.Way);
        var side = take.Dice.Sign();
        var lunge = (way * take.Dice.Range(0.2f, 0.9f) + way.Right() * side).Unit();
        var fouler = take.Fouler = take.Men[Tracks.TheirKeeper + (lunge.X > 0 ? 2 : 4)];
        Lead(fouler, [new(at, victim.Path[at] - lunge * 1.05f, lunge * 6.6f, lunge)], new(0, 2.5f));
        // Undoes the six frames that Lead adds, so that he is slowed from the moment of contact
        // instead of running on through his man.
        fouler.LedUntil = at;
        fouler.Slide(at - 14, lunge);
        victim.DownUntil = Take.MostFrames;
        victim.Jump(at, at + 22, 0.45f);
        victim.Show(at, at + 7, FrameGroup.Header, 1, way);

        // Sprawled along the pitch, he would seem to stand with raised arms.
        victim.Show(at + 7, Take.MostFrames, FrameGroup.Fallen, facing: new(Math.Sign(lunge.X), take.Dice.Range(0, 0.7f)));
    }

    private static bool IsHuman(Actor man, int from)
    {
        // From 7 on, the speed six frames earlier is still that of frame 1 or later.
        for (var frame = Math.Max(from, 7); frame <= man.LedUntil; frame++)
        {
            // Over six frames the swerve limit comes to 2.5 yards a second.
            if (man.SpeedAt(frame).Length() > MostSpeed || Vector2.Distance(man.SpeedAt(frame), man.SpeedAt(frame - 6)) > MostSwerve * 6 * Take.Tick)
                return false;
        }
        return true;
    }

    /// <summary>Where a man has to be in a frame, how he runs there, which way he faces, and how far he swings out on the way.</summary>
    private readonly record struct Mark(int Frame, Vector2 Place, Vector2 Run, Vector2 Facing, Vector2 Bow = default);
}
