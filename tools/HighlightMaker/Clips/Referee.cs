/*
 * Returns the first fault found in a take as a short text, or null if there is none. JudgeBall
 * reads just the ball, events, touches and ending, so Take.Play can call it before there are any
 * men and spare the work of moving them. JudgeMen comes last, as it needs the path of every man up
 * to End. The private tests each look at one frame, touch or pass, and none of them changes the
 * take.
 */
using static Pitchwright.Game.HighlightsDB;
using Finish = Pitchwright.Game.HighlightsDB.Action;

namespace Pitchwright.HighlightMaker;

/// <summary>Finds what is wrong with a take: a label that isn't true, a broken law, or anything that a fan would laugh at.</summary>
internal static class Referee
{
    /// <summary>
    /// In yards a second; over one tick that is about 0.51 yards.
    /// </summary>
    private const float MostBallSpeed = 36.5f;
    private const float LeastApart = 0.7f;
    private const float BodyHeight = 2.15f;
    private const float MostHidden = 0.24f;

    public static string? JudgeBall(Take take)
    {
        // Begins one after Start, because the speed test looks back a frame.
        var frames = Enumerable.Range(take.Start + 1, take.End - take.Start).ToArray();
        var hitsWood = frames.Any(frame => take.Events[frame].HasFlag(HighlightEvents.SFX_POST));
        var isGoal = take.Outcome == Outcome.Goal;
        var depthInBox = Field.InsideBox(take.Last.Ball.Ground());
        if (frames.Any(frame => Vector3.Distance(take.Ball[frame], take.Ball[frame - 1]) > MostBallSpeed * Take.Tick))
            return "ball too fast";
        // A goal must be in 12 frames after it is decided and still in at the end, by then at
        // least 0.4 yards over the line. Other outcomes fail if the ball comes even within 0.1 of
        // counting.
        var staysIn = IsInGoal(take.Ball[take.Decided + 12], 0) && IsInGoal(take.Ball[take.End] - 0.4f * Vector3.UnitZ, 0);
        if (isGoal ? !staysIn : frames.Any(frame => IsInGoal(take.Ball[frame], 0.1f)))
            return "other outcome";
        if (isGoal && !frames.Any(frame => take.Events[frame].HasFlag(HighlightEvents.GOAL_ANIM)))
            return "trickles in";
        // The pattern binds before the comparison: the sound of the post must be there exactly
        // when the ending is one of these two.
        if (hitsWood != take.Ending is Ending.Woodwork or Ending.InOffPost)
            return "woodwork";
        if (frames.Any(frame => take.Ball[frame] is { Z: > Field.EndBoards and < MaxCameraExtentY + 1, Y: < 0.8f }))
            return "lands in the crowd";
        if (take.Ending == Ending.Foul && take.Ball[take.End].Z > Field.GoalLine - 3.5f)
            return "runs through to the keeper";
        // A save must finish more than half a yard behind the goal line if pushed wide or tipped
        // over, and must not otherwise.
        if (take.Outcome == Outcome.Save && take.Ball[take.End].Z > Field.GoalLine + 0.5f != take.Ending is Ending.PushedWide or Ending.TippedOver)
            return "other end of a save";
        // The sign is turned for long shots and free kicks, which have to be taken outside the
        // box. A depth of -3 then gives a margin of 3 and passes, while a foul at depth 1.5 fails,
        // since it needs 2.
        var margin = take.Move.Finish is Finish.ShotLong or Finish.FreeKick ? -depthInBox : depthInBox;
        return margin < (take.Ending == Ending.Foul ? 2 : 0.7f) ? "wrong range" : null;
    }

    public static string? JudgeMen(Take take)
    {
        for (var frame = take.Start; frame <= take.End; frame++)
        {
            if (frame % 2 == 0 && HasCollision(take, frame))
                return "collision";
            if (IsBallThroughSomebody(take, frame))
                return "ball through a man";
        }
        if (take.Touches.Exists(touch => touch.Track != Tracks.TheirKeeper && IsAnotherNearer(take, touch)))
            return "another man's ball";
        if (take.Touches.Zip(take.Touches.Skip(1)).Any(pass => IsOffside(take, pass.First, take.Men[pass.Second.Track])))
            return "offside";
        // With 200 frames between the start and the decision, 49 hidden ones are too many and 48
        // are not.
        if (Enumerable.Range(take.Start, take.Decided - take.Start).Count(frame => IsBallHidden(take, frame)) > MostHidden * (take.Decided - take.Start))
            return "ball out of sight";
        var kick = take.Touches[0];
        // SetPiece keeps its men 10.4 yards off, which leaves a quarter of a yard to spare here.
        var encroaches = take.Men.Any(man => !man.Attacks && Vector2.Distance(man.Path[kick.Frame], kick.Ball.Ground()) < 10.15f);
        return take.Move.IsSetPiece && encroaches ? "too near the ball" : null;
    }

    private static bool IsInGoal(Vector3 ball, float doubt) =>
        Math.Abs(ball.X) < Field.Post && ball.Y < Field.Bar && ball.Z > Field.GoalLine - doubt && ball.Z < Field.NetBack + doubt;

    private static bool HasCollision(Take take, int frame)
    {
        for (var a = 1; a < Tracks.Count; a++)
        {
            for (var b = a + 1; b < Tracks.Count; b++)
            {
                if (Vector2.DistanceSquared(take.Men[a].Path[frame], take.Men[b].Path[frame]) < LeastApart * LeastApart)
                    return true;
            }
        }
        return false;
    }

    private static bool IsBallThroughSomebody(Take take, int frame)
    {
        var ball = take.Ball[frame];
        foreach (var man in take.Men)
        {
            if (Vector2.Distance(man.Path[frame], ball.Ground()) < 0.5f && ball.Y < BodyHeight + man.Lift[frame] && !IsHis(take, man, frame))
                return true;
        }
        return false;
    }

    /// <summary>Somebody stands between it and the viewer, when the attack goes up the screen.</summary>
    private static bool IsBallHidden(Take take, int frame) => Array.Exists(take.Men, man =>
        take.Ball[frame] - man.Path[frame].At(0) is { X: > -0.4f and < 0.4f, Z: > 0 } off && off.Z + 0.8f * off.Y < 0.8f * BodyHeight);

    /// <summary>
    /// How long a ball may be at a man's body: the keeper's throughout if he catches it, or close
    /// to the decision on a save. For the others it is under 14 frames either side of a kick, and
    /// under 40 for a touch that keeps the ball near.
    /// </summary>
    private static bool IsHis(Take take, Actor man, int frame) =>
        man == take.Keeper && (take.Ending == Ending.Caught || take.Outcome == Outcome.Save && Math.Abs(frame - take.Decided) < 14)
        || take.Touches.Exists(touch => touch.Track == man.Track && Math.Abs(touch.Frame - frame) < (touch.IsKick ? 14 : 40));

    private static bool IsAnotherNearer(Take take, Touch touch)
    {
        var own = Vector2.Distance(take.Men[touch.Track].Path[touch.Frame], touch.Ball.Ground());
        // The toucher must be clearly nearest: if he is 0.6 yards away, another at 0.7 spoils the
        // take.
        return take.Men.Any(man => man.Track != touch.Track && Vector2.Distance(man.Path[touch.Frame], touch.Ball.Ground()) < own + 0.15f);
    }

    private static bool IsOffside(Take take, Touch pass, Actor receiver)
    {
        if (!pass.IsKick || !receiver.Attacks || !take.Men[pass.Track].Attacks)
            return false;
        // The keeper counts among the defenders, so this is the second last of them, and there
        // must be at least two. The ball's length up the pitch is its Z, where a man's is Y.
        var secondLast = take.Men.Where(man => !man.Attacks).Select(man => man.Path[pass.Frame].Y).OrderDescending().ElementAt(1);
        // The margin works against the attacker: at 40, with the line at 40.1, he is already off.
        return receiver.Path[pass.Frame].Y > Math.Max(secondLast, pass.Ball.Z) - 0.2f;
    }
}
