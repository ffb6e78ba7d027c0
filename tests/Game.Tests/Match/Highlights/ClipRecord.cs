using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game.Tests;

/// <summary>A whole clip as its file tells it, in yards and seconds.</summary>
internal sealed class ClipRecord
{
    public const int Ball = Replay.Ball;
    public const int Keeper = 11;
    public const int Span = 12;
    public const float GoalLine = 58;

    private readonly Vector3[][] _places;
    private readonly int[][] _frames;

    public ClipRecord(string name)
    {
        var replay = Replay.Load(HighlightFiles.Packaged, HighlightsDB.Folder + name);
        (Name, Last, Key) = (name, replay.iFrameCount, replay.iKeyPlayerID);
        (_places, _frames, Events) = (new Vector3[Last + 1][], new int[Last + 1][], new HighlightEvents[Last + 1]);
        for (var frame = 0; frame <= Last; frame++)
        {
            Events[frame] = replay.ProgressTo(frame);
            _places[frame] = Array.ConvertAll(replay.current, at => new Vector3(at.iPX, at.iPY, at.iPZ) / 12);
            _frames[frame] = Array.ConvertAll(replay.current, at => at.iAnimFrame);
        }
        Kicks = [.. FramesWith(HighlightEvents.SFX_BALL).Select(frame => (frame - 1, Nearest(frame - 1))).Where(kick => kick.Item2 != Keeper)];
        Decided = FramesWith(HighlightEvents.CROWD_CHEER | HighlightEvents.CROWD_OOH | HighlightEvents.CROWD_ANGRY).Single();
    }

    public string Name { get; }

    public int Last { get; }

    public int Key { get; }

    public HighlightEvents[] Events { get; }

    /// <summary>Every touch of an outfield player that can be heard.</summary>
    public (int Frame, int Track)[] Kicks { get; }

    /// <summary>The frame in which the crowd is heard.</summary>
    public int Decided { get; }

    public int ShotFrame => Events[Decided].HasFlag(HighlightEvents.CROWD_ANGRY) ? Decided - 20 : Kicks[^1].Frame;

    public Vector3 this[int frame, int track] => _places[frame][track];

    public (FrameGroup Group, int Direction, int Step) Pose(int frame, int track) => FrameGroup.Find(_frames[frame][track]);

    /// <summary>Over the twelve frames from this one on: rounded places make shorter spans useless.</summary>
    public Vector3 Speed(int frame, int track, int span = Span) => (this[frame + span, track] - this[frame, track]) * (ZRTVisual.FramesPerSecond / span);

    /// <summary>Along the ground.</summary>
    public float Apart(int frame, int track, int other) => ((this[frame, track] - this[frame, other]) * new Vector3(1, 0, 1)).Length();

    public int Nearest(int frame) => Enumerable.Range(0, Replay.Players).MinBy(track => Apart(frame, track, Ball));

    public IEnumerable<int> FramesWith(HighlightEvents events) => Enumerable.Range(0, Last + 1).Where(frame => (Events[frame] & events) != 0);
}
