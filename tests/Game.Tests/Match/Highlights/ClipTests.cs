using static Pitchwright.Game.HighlightsDB;
using static Pitchwright.Game.Tests.ClipRecord;
using static Pitchwright.Game.ZRTData;
using Finish = Pitchwright.Game.HighlightsDB.Action;
using ShotType = Pitchwright.Simulation.MatchEngine.ShotType;

namespace Pitchwright.Game.Tests;

/// <summary>Reads every clip that comes with the game, and asks whether it is football and shows what its label says.</summary>
public class ClipTests
{
    private const float Post = 4;
    private const float Bar = 8 / 3f;
    private const float Boards = 63;

    private static readonly Lazy<Labelled[]> All = new(() =>
    [
        .. new[] { Outcome.Goal, Outcome.Miss, Outcome.Save, Outcome.PenAwarded }
            .SelectMany(outcome => HighlightFiles.Packaged.Index.Search(outcome, Finish.Any, BuildUp.Any, Quality.Any).Select(entry => (outcome, entry)))
            .AsParallel()
            .Select(each => new Labelled(new(each.entry.sName), each.outcome,
                (Finish)(1 << each.entry.iAction), (BuildUp)(1 << each.entry.iBuildUp), (Quality)each.entry.iQuality)),
    ]);

    [Theory]
    [InlineData(ShotType.ShortShot, 40, 30, 60)]
    [InlineData(ShotType.LongShot, 12, 12, 60)]
    [InlineData(ShotType.Cross, 12, 12, 12)]
    [InlineData(ShotType.Corner, 12, 12, 12)]
    [InlineData(ShotType.Freekick, 12, 12, 30)]
    [InlineData(ShotType.FreekickCross, 6, 6, 12)]
    [InlineData(ShotType.Penalty, 12, 12, 12)]
    [InlineData(ShotType.Rebound, 12, 12, 12)]
    public void Every_search_finds_enough(ShotType shot, int goals, int saves, int misses)
    {
        Assert.InRange(Found(HighlightSearch.ForShot(MatchEvent.Goal, shot, shootout: true)), goals, 200);
        Assert.InRange(Found(HighlightSearch.ForShot(MatchEvent.SavedShot, shot, shootout: true)), saves, 200);
        Assert.InRange(Found(HighlightSearch.ForShot(MatchEvent.MissedShot, shot, shootout: true)), misses, 200);
        Assert.InRange(Found(HighlightSearch.ForFoul(MatchEvent.PenaltyGiven)), 12, 200);
        var savesEnd = HighlightSearch.ForShot(MatchEvent.SavedShot, shot, shootout: true).In(HighlightFiles.Packaged.Index)
            .ToLookup(clip => Replay.Load(HighlightFiles.Packaged, Folder + clip.sName).Sight & (ShotSight.Held | ShotSight.Loose | ShotSight.Behind));
        Assert.All([ShotSight.Held, ShotSight.Loose, ShotSight.Behind], end => Assert.InRange(savesEnd[end].Count(), 2, 200));

        static int Found(HighlightSearch search) => search.In(HighlightFiles.Packaged.Index).Count;
    }

    [Fact]
    public void Men_move_like_men() => Judge(each => MenFaults(each.Clip));

    [Fact]
    public void The_ball_moves_like_a_ball() => Judge(each => BallFaults(each.Clip));

    [Fact]
    public void The_laws_are_kept() => Judge(LawFaults);

    [Fact]
    public void The_label_is_true() => Judge(each => LabelFaults(each).Where(claim => !claim.Holds).Select(claim => claim.What));

    [Fact]
    public void No_two_are_near_copies()
    {
        var outlines = All.Value.Select(each => (each.Clip.Name, Points: Outline(each.Clip))).ToArray();
        var copies =
            from a in outlines
            from b in outlines
            where string.CompareOrdinal(a.Name, b.Name) < 0 && a.Name[0] == b.Name[0]
                && a.Points.Zip(b.Points).All(pair => Vector3.Distance(pair.First, pair.Second) < 0.4f)
            select $"{a.Name} {b.Name}";
        Assert.Empty(copies);

        static Vector3[] Outline(ClipRecord clip) =>
        [
            clip[0, Ball], clip[clip.ShotFrame, Ball], clip[clip.Decided, Ball], clip[clip.Decided + 36, Ball],
            clip[clip.Last, Keeper], clip[clip.Last, clip.Key],
        ];
    }

    private static void Judge(Func<Labelled, IEnumerable<string>> faultsOf)
    {
        var faults = All.Value.AsParallel().SelectMany(each => faultsOf(each).Take(1).Select(fault => $"{each.Clip.Name}: {fault}")).ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} clips: {string.Join("\n", faults.Order().Take(12))}");
    }

    private static IEnumerable<string> MenFaults(ClipRecord clip)
    {
        for (var frame = 0; frame + Span <= clip.Last; frame += Span / 2)
        {
            for (var track = 0; track < Replay.Players; track++)
            {
                var speed = clip.Speed(frame, track) with { Y = 0 };
                var (group, direction, step) = clip.Pose(frame + Span / 2, track);
                var runs = group == FrameGroup.Sprint || group == FrameGroup.Jog && step < FrameGroup.JogSteps;
                var facing = new Vector3(MathF.Sin(direction * MathF.PI / 4), 0, MathF.Cos(direction * MathF.PI / 4));
                if (speed.Length() > 10)
                    yield return $"{track} is too fast in frame {frame}";
                if (runs && speed.Length() > 3 && Vector3.Dot(Vector3.Normalize(speed), facing) < 0.5f)
                    yield return $"{track} doesn't face his way in frame {frame}";
                if (group == FrameGroup.Stand && speed.Length() > 2)
                    yield return $"{track} glides in frame {frame}";
                if (group.IsKeepers != (track % 11 == 0))
                    yield return $"{track} wears another's frames";
                for (var other = 0; other < track; other++)
                {
                    if (clip.Apart(frame, track, other) < 0.5f)
                        yield return $"{track} runs through {other} in frame {frame}";
                }
            }
        }
    }

    private static IEnumerable<string> BallFaults(ClipRecord clip)
    {
        for (var frame = Span; frame + Span <= clip.Last; frame += 2)
        {
            var (before, after) = (clip.Speed(frame - Span, Ball), clip.Speed(frame, Ball));
            if (after.Length() > 38 || clip[frame, Ball].Y < 0)
                yield return $"too fast or in the ground in frame {frame}";
            if (Vector3.Distance(before, after) > 5.5f && !Around(frame).Any(near => MeetsSomething(clip, near)))
                yield return $"turns by itself in frame {frame}";
            var isStruck = after.Length() - before.Length() > 8 && clip[frame, Ball].Z < GoalLine - 5;
            if (isStruck && !clip.Kicks.Any(kick => Math.Abs(kick.Frame - frame) <= Span))
                yield return $"a kick without its sound in frame {frame}";
        }
        foreach (var (frame, track) in clip.Kicks)
        {
            var group = clip.Pose(frame, track).Group;
            if (clip.Apart(frame, track, Ball) > 1.1f || group != FrameGroup.Kick && group != FrameGroup.Header && group != FrameGroup.Slide)
                yield return $"a sound without its kick in frame {frame}";
            if (FallAfter(clip, frame + 1) is { } fall and not (> 9.2f and < 12.2f))
                yield return $"falls at {fall} after frame {frame}";
        }
    }

    private static IEnumerable<int> Around(int frame) => Enumerable.Range(frame - Span, 2 * Span + 1);

    private static bool MeetsSomething(ClipRecord clip, int frame)
    {
        var ball = clip[frame, Ball];
        var isAtGoal = ball.Z > GoalLine - 0.6f && ball.Z < GoalLine + 2.2f && Math.Abs(ball.X) < Post + 0.6f && ball.Y < Bar + 0.6f;
        var nearest = clip.Nearest(frame);
        return ball.Y < 0.3f || isAtGoal || Math.Abs(ball.Z - Boards) < 0.6f || clip.Apart(frame, nearest, Ball) < (nearest == Keeper ? 1.7f : 1.1f);
    }

    /// <summary>How fast it falls over a flight that is long enough to tell.</summary>
    private static float? FallAfter(ClipRecord clip, int kick)
    {
        var end = kick + 1;
        while (end < clip.Last && clip.Events[end + 1] == HighlightEvents.None && clip[end + 1, Ball].Y > (end < kick + 6 ? 0 : 0.3f)
            && clip[end + 1, Ball].Z < GoalLine)
            end++;
        var half = (end - kick) / 2;
        return half < 32 ? null : (clip.Speed(kick, Ball, half).Y - clip.Speed(kick + half, Ball, half).Y) * ZRTVisual.FramesPerSecond / half;
    }

    private static IEnumerable<string> LawFaults(Labelled each)
    {
        var (clip, defenders) = (each.Clip, Enumerable.Range(Keeper, 11).ToArray());
        foreach (var (pass, taken) in clip.Kicks.Zip(clip.Kicks.Skip(1)).Where(pair => pair.First.Track < Keeper && pair.First.Track != pair.Second.Track))
        {
            var secondLast = defenders.Select(track => clip[pass.Frame, track].Z).OrderDescending().ElementAt(1);
            if (clip[pass.Frame, taken.Track].Z > Math.Max(secondLast, clip[pass.Frame, Ball].Z))
                yield return $"{taken.Track} is offside in frame {pass.Frame}";
        }
        var kick = clip.Kicks.FirstOrDefault().Frame;
        if (each.IsSetPiece && defenders.Any(track => clip.Apart(kick, track, Ball) < 10))
            yield return "a defender stands too near";
        if (each.BuildUp == BuildUp.Penalty && Enumerable.Range(0, Replay.Players).Count(track => IsInBox(clip[kick, track])) != 2)
            yield return "somebody is in the box at a penalty";
    }

    private static IEnumerable<(bool Holds, string What)> LabelFaults(Labelled each)
    {
        var clip = each.Clip;
        var (seconds, from) = (clip.Last / ZRTVisual.FramesPerSecond, clip[clip.ShotFrame, Ball]);
        var crossing = Enumerable.Range(0, clip.Last + 1).FirstOrDefault(frame => clip[frame, Ball].Z > GoalLine + 0.15f, -1);
        var isGoal = crossing >= 0 && IsOnTarget(clip[crossing, Ball]);
        yield return (each.Outcome == Outcome.Goal ? seconds is >= 6 and <= 9 : seconds is >= 3 and <= 5, $"lasts {seconds} s");
        yield return (isGoal == (each.Outcome == Outcome.Goal), "goal or not");
        yield return (isGoal == clip.FramesWith(HighlightEvents.CROWD_CHEER).Any() && clip.Decided < clip.Last - 36, "the crowd");
        yield return (!isGoal || clip.FramesWith(HighlightEvents.GOAL_ANIM).Any(), "the net ripples");
        yield return (clip.Key is > 0 and < Keeper, "the key track is an attacker's");
        yield return (IsInBox(from) != each.Finish is Finish.ShotLong or Finish.FreeKick, "inside or outside the box");
        if (each.Outcome == Outcome.PenAwarded)
        {
            yield return (clip.Pose(clip.Last, clip.Key).Group == FrameGroup.Fallen && IsInBox(clip[clip.ShotFrame, clip.Key]), "is fouled in the box");
            yield break;
        }
        yield return (clip.Kicks[^1].Track == clip.Key, "the key track shoots");
        yield return (clip.Pose(clip.ShotFrame, clip.Key).Group == (each.Finish == Finish.Header ? FrameGroup.Header : FrameGroup.Kick), "head or foot");
        yield return (each.Finish != Finish.Header || each.IsSetPiece || each.BuildUp == BuildUp.Cross, "headers come from crosses");
        yield return (each.BuildUp != BuildUp.Penalty || each.Quality == Quality.Clean && clip.Kicks.Length == 1, "a clean penalty");
        yield return (!each.Quality.HasFlag(Quality.Rebound) || each is { Quality: Quality.Rebound, BuildUp: BuildUp.Open }
            && clip.Apart(0, Keeper, Ball) < 1.7f, "rebound");
        if (each.Outcome == Outcome.Save)
            yield return (WasGoingIn(clip, clip.FramesWith(HighlightEvents.SFX_BALL).Last()), "the keeper stops a ball that was going in");
    }

    private static bool WasGoingIn(ClipRecord clip, int save)
    {
        var speed = clip.Speed(save - Span, Ball);
        var left = (GoalLine - clip[save, Ball].Z) / speed.Z;
        var fall = 10.7f * left * (left + Span / ZRTVisual.FramesPerSecond) / 2;
        return clip.Apart(save, Keeper, Ball) < 1.7f && IsOnTarget(clip[save, Ball] + speed * left - Vector3.UnitY * fall);
    }

    private static bool IsOnTarget(Vector3 ball) => Math.Abs(ball.X) <= Post && ball.Y <= Bar;

    private static bool IsInBox(Vector3 place) => place.Z > 40 && Math.Abs(place.X) < 22;

    private sealed record Labelled(ClipRecord Clip, Outcome Outcome, Finish Finish, BuildUp BuildUp, Quality Quality)
    {
        public bool IsSetPiece => BuildUp is BuildUp.Corner or BuildUp.FreeKick or BuildUp.Penalty;
    }
}
