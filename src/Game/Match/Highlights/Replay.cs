namespace Pitchwright.Game;

/// <summary>A clip in memory, and the frame at which it stands. Places are in twelfths of a yard: x across, y up, z towards the attacked goal.</summary>
public sealed partial class Replay
{
    public const int Players = 22;

    /// <summary>The ball's track, after those of the players.</summary>
    public const int Ball = Players;

    private const int Tracks = Players + 1;
    private const int DeltaBytes = Tracks * 4 + 4;
    private const int LastBallFrame = ZRTData.IGTPAGE.BALLFRAME010 - ZRTData.IGTPAGE.BALLFRAME000;

    private readonly TReplayObj[] _init = new TReplayObj[Tracks];
    private readonly TReplayFrameDelta[] _frames;
    private ZRTData.HighlightEvents _events;

    private Replay(BinaryReader reader)
    {
        var count = HighlightFiles.InRange(reader.ReadInt32(), 1, int.MaxValue, "count of frames");
        iKeyPlayerID = HighlightFiles.InRange(reader.ReadInt32(), -1, Players - 1, "key track");
        iSecondaryPlayerID = HighlightFiles.InRange(reader.ReadInt32(), -1, Players - 1, "second track");
        for (var track = 0; track < Tracks; track++)
            _init[track] = new(reader.ReadInt16(), reader.ReadInt16(), reader.ReadInt16(), FrameOf(track, reader.ReadInt16()), reader.ReadInt16());
        _frames = new TReplayFrameDelta[HighlightFiles.Count(reader, count, DeltaBytes)];
        for (var i = 0; i < count; i++)
            _frames[i] = ReadDelta(reader);
        _init.CopyTo(current, 0);
    }

    public TReplayObj[] current { get; } = new TReplayObj[Tracks];

    public int iFrameCount => _frames.Length;

    /// <summary>The track of the man who shoots or is fouled; -1 for none.</summary>
    public int iKeyPlayerID { get; }

    public int iSecondaryPlayerID { get; }

    /// <summary>How many deltas <see cref="current"/> holds.</summary>
    public int iCurentFrame { get; private set; }

    public static Replay Load(HighlightFiles files, string sFilename) => files.Read(sFilename, reader => new Replay(reader));

    /// <returns>The events of the frames that were passed now.</returns>
    public ZRTData.HighlightEvents ProgressTo(float fPos)
    {
        var passed = ZRTData.HighlightEvents.None;
        for (; iCurentFrame < Math.Min((int)fPos, iFrameCount); iCurentFrame++)
            passed |= Progress();
        _events |= passed;
        return passed;
    }

    /// <summary>The events since the last call.</summary>
    public ZRTData.HighlightEvents TakeEvents()
    {
        var events = _events;
        _events = ZRTData.HighlightEvents.None;
        return events;
    }

    /// <summary>The delta that leads from the frame at this position to the next.</summary>
    public TReplayFrameDelta GetNextDelta(float fProgress) => _frames[Math.Min(iFrameCount - 1, (int)fProgress)];

    private ZRTData.HighlightEvents Progress()
    {
        var delta = _frames[iCurentFrame];
        for (var track = 0; track < Tracks; track++)
        {
            var (was, step) = (current[track], delta.Tracks[track]);
            current[track] = new(was.iPX + step.iPX, was.iPY + step.iPY, was.iPZ + step.iPZ, step.iAnimFrame, track == Ball ? delta.iBallDir : was.iDir);
        }
        return delta.iFlags;
    }

    private static TReplayFrameDelta ReadDelta(BinaryReader reader)
    {
        var tracks = new TReplayObjDelta[Tracks];
        for (var track = 0; track < Tracks; track++)
            tracks[track] = new(reader.ReadSByte(), reader.ReadSByte(), reader.ReadSByte(), (byte)FrameOf(track, reader.ReadByte()));
        return new(tracks, reader.ReadUInt16(), (ZRTData.HighlightEvents)reader.ReadUInt16());
    }

    private static int FrameOf(int track, int frame) =>
        HighlightFiles.InRange(frame, 0, track == Ball ? LastBallFrame : ZRTData.iPlayerFrameCount - 1, "frame");

    /// <summary>A player or the ball. A full turn of its direction has 4096 steps.</summary>
    public readonly record struct TReplayObj(int iPX, int iPY, int iPZ, int iAnimFrame, int iDir);

    /// <summary>How far a player or the ball moves, and the frame that it shows then.</summary>
    public readonly record struct TReplayObjDelta(sbyte iPX, sbyte iPY, sbyte iPZ, byte iAnimFrame);

    public readonly record struct TReplayFrameDelta(TReplayObjDelta[] Tracks, ushort iBallDir, ZRTData.HighlightEvents iFlags);
}
