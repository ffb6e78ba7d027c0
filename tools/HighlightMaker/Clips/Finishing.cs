/*
 * Completes a take from its last touch onwards. Lay places the keeper up to that touch, draws a
 * target that suits the ending, lets Flight find the kick and rolls the ball, and then asks the
 * keeper for his answer, which needs the rolled ball. A fault from him makes the take useless.
 * Fouls go through RunOn instead, without a shot.
 */
using Finish = Pitchwright.Game.HighlightsDB.Action;

namespace Pitchwright.HighlightMaker;

/// <summary>The last touch: aims the shot for the ending that is wanted, and lets the keeper answer it.</summary>
internal static class Finishing
{
    public static string? Lay(Take take)
    {
        var keeper = new Goalkeeping(take);
        if (take.Ending == Ending.Foul)
        {
            RunOn(take);
            keeper.Watch(Take.MostFrames - 1);
            return null;
        }

        var last = take.Last;
        keeper.Watch(last.Frame);
        var target = Target(take.Ending, take.Move.Finish, take.Dice);
        var (least, most, curl) = PowerOf(take.Move.Finish);
        // Distance over mean speed gives the time: 20 yards at 25 yards a second take 0.8 seconds.
        var frames = Take.Frames(Vector3.Distance(last.Ball, target) / take.Dice.Range(least, most));
        var shot = Flight.Aimed(last.Ball, target, frames, take.Dice.Sign() * take.Dice.Range(curl / 3, curl), lofted: true);
        take.Touches[^1] = last with { Way = shot.Speed.Ground().Unit() };
        take.Roll(shot, last.Frame);
        // Three frames after the ball gets to the goal. A keeper who reaches it sets an earlier or
        // later frame of his own, so the crowd's event has to wait until he has answered.
        take.Decided = last.Frame + frames + 3;
        if (keeper.Answer() is { } fault)
            return fault;
        take.Events[take.Decided] |= take.Outcome == HighlightsDB.Outcome.Goal ? HighlightEvents.CROWD_CHEER : HighlightEvents.CROWD_OOH;
        return null;
    }

    /// <summary>Its mean speed, from and to, and how much it may bend.</summary>
    private static (float Least, float Most, float Curl) PowerOf(Finish finish) => finish switch
    {
        Finish.Header => (13, 18, 0),
        Finish.ShotLong => (25, 31, 0.22f),
        Finish.FreeKick => (18, 24, 0.3f),
        Finish.Penalty => (22, 28, 0.06f),
        _ => (21, 28, 0.14f),
    };

    /// <summary>
    /// The bands across leave gaps so that endings don't run into each other: Goal ends at 3.65,
    /// InOffPost takes 3.85 to 3.93, Woodwork 4 to 4.26, and Wide begins at 4.5. The last arm is
    /// Woodwork alone, since Lay handles Foul before; it picks the post in 55 of 100 cases and else
    /// the bar.
    /// </summary>
    private static Vector3 Target(Ending ending, Finish finish, Rng dice)
    {
        var isOverTheWall = finish == Finish.FreeKick && dice.Value < 0.85f;
        var height = isOverTheWall ? dice.Range(1.6f, 2.4f) : dice.Value < 0.5f ? dice.Range(0.25f, 0.9f) : dice.Range(0.9f, 2.35f);
        var (across, up) = ending switch
        {
            Ending.Goal => (dice.Range(2.2f, 3.65f), height),
            Ending.InOffKeeper or Ending.Parried or Ending.PushedWide => (dice.Range(1.5f, 3.5f), height),
            Ending.InOffPost => (dice.Range(3.85f, 3.93f), height),
            Ending.Caught => (dice.Range(0, 2.8f), height),
            Ending.TippedOver => (dice.Range(0, 3), dice.Range(2.1f, 2.45f)),
            Ending.Wide => (dice.Range(4.5f, 6.8f), height),
            Ending.Over => (dice.Range(0, 4.5f), dice.Range(3.1f, 4.2f)),
            _ => dice.Value < 0.55f ? (dice.Range(4, 4.26f), height) : (dice.Range(0, 3.6f), dice.Range(2.72f, 2.92f)),
        };
        // Over the wall the ball goes to the positive side, away from the keeper, who waits at
        // -0.5 for such a kick.
        return new((isOverTheWall ? 1 : dice.Sign()) * across, up, Field.GoalLine);
    }

    /// <summary>He gets to the ball first, and it runs on without him.</summary>
    private static void RunOn(Take take)
    {
        // The ball keeps the direction of the touch before the fall, so a foul needs at least two
        // touches.
        var (last, way) = (take.Last, take.Touches[^2].Way);
        take.Touches[^1] = last with { Way = way };
        take.Roll(new(last.Ball, (way * 6.5f + take.Dice.Scatter(1.5f, 0.5f)).At(0)), last.Frame);
        take.Decided = last.Frame + 16;
        take.Events[take.Decided] |= HighlightEvents.CROWD_ANGRY;
    }
}
