/*
 * Gives every man a duty in the constructor: a station, perhaps a run from it, or a man to mark.
 * For then turns that duty into an aim for each frame. The paths of those who touch the ball must
 * be laid before this is built, since Raid and FaceTheFreeKick read them. Defenders are taken from
 * one queue, so none gets two jobs, and the order in which the methods draw on it decides who does
 * what.
 */
using static Pitchwright.Game.HighlightsDB;
using static Pitchwright.HighlightMaker.Tracks;

namespace Pitchwright.HighlightMaker;

/// <summary>Both sides at a corner, a free kick or a penalty: everybody has a station, and most have a run from it or a man to follow.</summary>
internal sealed class SetPiece : ITactics
{
    private const float Distance = 10.4f;

    private static readonly int[] Raiders = [RightStriker, RightCentreBack, LeftStriker, LeftCentreBack, LeftMid];

    private readonly Take _take;
    private readonly Vector2 _ball;
    private readonly int _kick;
    private readonly Duty[] _duties = new Duty[Count];
    private readonly Queue<int> _defenders = new(Enumerable.Range(TheirKeeper + 1, 10));

    public SetPiece(Take take)
    {
        (_take, _ball, _kick) = (take, take.BallAt(0), take.Touches[0].Frame);
        // A fallback for those who get no other duty. Since 7 and 11 share no factor, eleven
        // tracks in a row fall into eleven different lanes, from -21 to 21 yards across: track 1
        // gets 8.4, track 2 gets -8.4.
        for (var track = 0; track < Count; track++)
            _duties[track] = new(new Vector2((track * 7 % 11 - 5) * 4.2f, Math.Min(_ball.Y - 9, 27) - track % 3 * 3) + Dice.Scatter(1, 1));
        if (take.Move.IsPenalty)
            LineTheBox();
        else if (take.Move.BuildUp == BuildUp.Corner)
            CrowdTheBox();
        else
            FaceTheFreeKick();
    }

    private Rng Dice => _take.Dice;

    public Aim For(Actor man, int frame)
    {
        var duty = _duties[man.Track];
        // Teams asks for such a man once his laid path is over, so he just walks goal side of
        // where it ended.
        if (man.LedUntil >= 0)
            return new(Field.GoalSide(man.Path[man.LedUntil], 3), Aim.Walk);
        if (duty.Marks is { } track)
        {
            var other = _take.Men[track];
            // Looks 0.45 seconds ahead: a man at 4 yards a second is met 1.8 yards further on.
            // Frame 0 has no earlier frame to take a speed from.
            return new(KeptOff(Field.GoalSide(other.Path[frame] + (frame > 0 ? other.SpeedAt(frame) * 0.45f : default), 1.25f), frame), Aim.Run);
        }
        var jostles = duty.Run != default && !_take.Move.IsPenalty;
        var station = duty.Station + new Vector2(jostles ? 1.5f * MathF.Sin(frame / 27f + 2 * man.Track) : 0, 0);
        // Runs begin between 20 frames before the kick and 4 after, depending on the track, so
        // they don't all set off together. At a penalty nobody moves until the ball is struck.
        return frame > _kick - 20 + man.Track % 4 * 8 && duty.Run != default && (frame > _kick || !_take.Move.IsPenalty)
            ? new(duty.Station + duty.Run, _take.Move.IsPenalty ? Aim.Jog : Aim.Run - 1)
            : new(station, frame > _kick ? 0 : Aim.Walk + 0.6f);
    }

    private Vector2 KeptOff(Vector2 place, int frame) =>
        frame <= _kick && Vector2.Distance(place, _ball) < Distance ? _ball + (place - _ball).Unit() * Distance : place;

    private void LineTheBox()
    {
        List<int> waiting = [LeftWing, LeftMid, RightMid, RightWing, LeftStriker, .. Enumerable.Range(TheirKeeper + 1, 7)];
        Dice.Shuffle(waiting);
        foreach (var (i, track) in waiting.Index())
        {
            var x = (i % 2 * 2 - 1) * (5 + i / 2 * 2.1f + Dice.Range(-0.4f, 0.4f));
            // The arc around the spot: 5 yards across, a man must stand 9.1 yards back from it.
            // Beyond 10.4 yards across the root is held at zero, and the edge of the box is the
            // limit.
            var arc = Field.PenaltySpot - MathF.Sqrt(Math.Max(0, Distance * Distance - x * x));
            _duties[track] = new(new(x, Math.Min(arc, Field.BoxEdge - 0.4f) - Dice.Range(0.1f, 1.4f)), new(-x / 8, Dice.Range(1.5f, 4)));
        }
    }

    private void CrowdTheBox()
    {
        foreach (var (i, track) in Raiders.Index())
            Raid(track, new Vector2(8 - 4.2f * i, 46.5f) + Dice.Scatter(1.2f, 2.5f), new Vector2(0.5f, 4.5f) + Dice.Scatter(2, 1.5f));
        Raid(RightMid, new Vector2(7, 37) + Dice.Scatter(3, 1), new(-1, 2));
        Raid(LeftWing, new Vector2(-14, 42) + Dice.Scatter(2, 2), new(2, 4));
        // Raids above use up at most seven of the ten defenders, so there is one left for each
        // post of duty here.
        _duties[_defenders.Dequeue()] = new(new(4.6f, 57.1f));
        _duties[_defenders.Dequeue()] = new(new Vector2(11, 54.5f) + Dice.Scatter(1, 1));
    }

    private void FaceTheFreeKick()
    {
        var isCrossed = _take.Touches[0].Beat.Does == Beat.Stroke.Cross;
        var way = (new Vector2(isCrossed ? 6 : 1.8f, Field.GoalLine) - _ball).Unit();
        var (middle, size) = (_ball + way * Distance, isCrossed ? 2 : _ball.Y > 32 ? Dice.Range(4, 6) : 3);
        for (var i = 0; i < size; i++)
        {
            var brick = _take.Men[_defenders.Dequeue()];
            // The wall gets its path by hand, and being led keeps Teams from moving it until 62
            // frames after the kick.
            brick.LedUntil = _kick + 62;
            // Centred on the middle: four men stand at -1.2, -0.4, 0.4 and 1.2 yards.
            brick.Path.AsSpan(0, brick.LedUntil + 1).Fill(middle + way.Right() * 0.8f * (i - (size - 1) / 2f));
            brick.Jump(_kick + 8 + i % 2 * 3, _kick + 46 + i % 3 * 2, Dice.Range(0.25f, 0.4f));
        }

        // For a cross they line up by where the hero is at the kick, as his run is already timed
        // to stay onside.
        var line = isCrossed ? _take.Hero.Path[_kick].Y : middle.Y - 1.4f;
        foreach (var (i, track) in Raiders.Index())
        {
            var x = isCrossed ? 9 - 4.6f * i : i == 0 ? middle.X + 7 : middle.X - 4.5f - 2.8f * i;
            Raid(track, new Vector2(x, line - 0.3f) + Dice.Scatter(0.7f, 0.4f), new Vector2(-x / 6, 5.5f) + Dice.Scatter(1, 1.5f));
        }
        _duties[isCrossed ? RightMid : RightWing] = new(_ball + new Vector2(isCrossed ? -2.2f : 2.8f, -2.4f));
    }

    private void Raid(int track, Vector2 station, Vector2 run)
    {
        _duties[track] = new(station, run);
        // A Y of 0 stands for a path not laid yet. A raider with a laid path gets a marker if he
        // starts near the box, but not if he comes from deep. When the queue is empty he goes
        // unmarked.
        if (_take.Men[track].Path[0].Y is 0 or > Field.BoxEdge - 4 && _defenders.TryDequeue(out var marker))
            _duties[marker] = new(station, Marks: track);
    }

    private readonly record struct Duty(Vector2 Station, Vector2 Run = default, int? Marks = null);
}
