using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game;

/// <summary>Watches the clip's shot: where the ball went, and what the keeper did. Places are in yards.</summary>
public sealed partial class Replay
{
    private const int DefendingKeeper = 11;
    private const float KeepersReach = 2;
    private const float GoalLine = 58;
    private const float Boards = 63;
    private const float Post = 4;
    private const float Bar = 8 / 3f;
    private const float InsideThePost = Post - 1.3f;

    private ShotSight? _sight;

    public ShotSight Sight => _sight ??= Watch();

    private static ShotSight If(bool holds, ShotSight sight) => holds ? sight : ShotSight.None;

    private static ShotSight HeightOf(Vector3 ball) => If(ball.Y < 0.9f, ShotSight.Low) | If(ball.Y > 1.7f, ShotSight.High);

    private ShotSight Watch()
    {
        var (ball, keeper) = (PathOf(Ball), PathOf(DefendingKeeper));
        var touches = FramesWith(HighlightEvents.SFX_BALL).ToLookup(frame => IsHis(ball[frame], keeper[frame]));
        var shot = touches[false].LastOrDefault();
        var (dives, jumps) = (Shows(DefendingKeeper, FrameGroup.Dive, shot..), Shows(DefendingKeeper, FrameGroup.KeeperReach, shot..));
        var sight = If(iKeyPlayerID >= 0 && Shows(iKeyPlayerID, FrameGroup.Kick, shot..(shot + 1)), ShotSight.Kicked)
            | If(dives, ShotSight.KeeperDives)
            | If(!dives && !jumps, ShotSight.KeeperStands);
        var (wood, save) = (FramesWith(HighlightEvents.SFX_POST).FirstOrDefault(), touches[true].FirstOrDefault(frame => frame > shot));
        var line = ball.Skip(shot).FirstOrDefault(place => place.Z > GoalLine, ball[^1]);
        var touch = wood > 0 ? Struck(ball[wood]) : save > 0 ? ShotSight.OffKeeper : ShotSight.Clean;
        if (FramesWith(HighlightEvents.CROWD_CHEER).Any())
            return sight | touch | HeightOf(line) | If(Math.Abs(line.X) > InsideThePost, ShotSight.InCorner);
        if (save > 0)
            return sight | HeightOf(ball[save]) | LeftAt(ball[^1], keeper[^1]);
        return sight | (wood > 0 ? touch | ShotSight.Near : Missed(ball[shot], line, ball[^1]));
    }

    private static bool IsHis(Vector3 ball, Vector3 keeper) => Vector3.Distance(ball with { Y = 0 }, keeper with { Y = 0 }) <= KeepersReach;

    private static ShotSight Struck(Vector3 ball) => ShotSight.Woodwork | (ball.Y < Bar - 0.2f ? ShotSight.Post : ShotSight.Bar);

    private static ShotSight LeftAt(Vector3 ball, Vector3 keeper) =>
        IsHis(ball, keeper) ? ShotSight.Held : ball.Z < GoalLine ? ShotSight.Loose : ShotSight.Behind;

    private static ShotSight Missed(Vector3 from, Vector3 ball, Vector3 end)
    {
        var (beside, above) = (Math.Abs(ball.X) - Post, ball.Y - Bar);
        return ShotSight.OffTarget | HeightOf(ball)
            | (above > beside ? ShotSight.Over : ShotSight.Wide)
            | If(from.X * ball.X < 0 && Math.Abs(from.X) > 2, ShotSight.Across)
            | If(end.Z > Boards, ShotSight.InCrowd)
            | (new Vector2(Math.Max(beside, 0), Math.Max(above, 0)).Length() <= 1 ? ShotSight.Near : ShotSight.Far);
    }

    private Vector3[] PathOf(int track)
    {
        var (path, at) = (new Vector3[_frames.Length], new Vector3(_init[track].iPX, _init[track].iPY, _init[track].iPZ));
        for (var frame = 0; frame < path.Length; frame++)
        {
            path[frame] = at / 12;
            var step = _frames[frame].Tracks[track];
            at += new Vector3(step.iPX, step.iPY, step.iPZ);
        }
        return path;
    }

    private IEnumerable<int> FramesWith(HighlightEvents events) =>
        Enumerable.Range(0, _frames.Length).Where(frame => (_frames[frame].iFlags & events) != 0);

    private bool Shows(int track, FrameGroup pose, Range frames) =>
        _frames.Take(frames).Any(delta => FrameGroup.Find(delta.Tracks[track].iAnimFrame).Group == pose);
}
