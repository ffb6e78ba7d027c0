/*
 * Turns a played take into the bytes of a clip. The constructor has an Animator choose each man's
 * pictures and adds one more track for the ball, which SpinBall fills; Write then puts out a short
 * header, the first frame in full and one delta for each later frame. Mirroring changes places,
 * pictures and ball directions, and these have to change together.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Writes a take as a clip: its first frame, and then the differences of the rounded places.</summary>
internal sealed class ClipFile
{
    private const float UnitsPerYard = 12;
    private const int BallFrames = 11;

    private readonly Take _take;
    private readonly bool _isMirrored;
    private readonly int[][] _frames;
    private readonly int[] _ballDirections;

    public ClipFile(Take take, bool isMirrored)
    {
        (_take, _isMirrored) = (take, isMirrored);
        _frames = [.. take.Men.Select(man => new Animator(take, man).Frames().Select(frame => isMirrored ? iFlipX[frame] : frame).ToArray()),
            new int[take.End + 1]];
        _ballDirections = new int[take.End + 1];
        SpinBall();
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(_take.End - _take.Start);
        writer.Write(_take.Hero.Track);
        // The last attacker other than the hero to touch the ball, or -1 if there is none.
        writer.Write(_take.Touches.FindLast(touch => touch.Track != _take.Hero.Track && _take.Men[touch.Track].Attacks)?.Track ?? -1);
        for (var track = 0; track < _frames.Length; track++)
        {
            var (place, frame) = (Rounded(track, _take.Start), _frames[track][_take.Start]);
            var direction = track == Tracks.Count ? _ballDirections[_take.Start] : FrameGroup.Find(frame).Direction * 512;
            foreach (var value in new[] { place.X, place.Y, place.Z, frame, direction })
                writer.Write((short)value);
        }
        for (var frame = _take.Start + 1; frame <= _take.End; frame++)
            WriteDelta(writer, frame);
    }

    private void WriteDelta(BinaryWriter writer, int frame)
    {
        for (var track = 0; track < _frames.Length; track++)
        {
            // Both places are rounded before they are subtracted, so the steps add up to the
            // rounded place again and no error builds up. A step of -1 becomes byte 255; at 12
            // units a yard, a byte holds steps up to about 10 yards a frame.
            var step = Rounded(track, frame) - Rounded(track, frame - 1);
            writer.Write([(byte)(int)step.X, (byte)(int)step.Y, (byte)(int)step.Z, (byte)_frames[track][frame]]);
        }
        writer.Write((ushort)_ballDirections[frame]);
        writer.Write((ushort)_take.Events[frame]);
    }

    private Vector3 Rounded(int track, int frame)
    {
        var place = track == Tracks.Count ? _take.Ball[frame] : _take.Men[track].Path[frame].At(_take.Men[track].Lift[frame]);
        return Vector3.Round(place * new Vector3(_isMirrored ? -1 : 1, 1, 1) * UnitsPerYard);
    }

    /// <summary>It turns with the ground it covers, but never so fast that it seems to turn backwards.</summary>
    private void SpinBall()
    {
        var turned = 0f;
        for (var frame = 1; frame <= _take.End; frame++)
        {
            var step = _take.BallAt(frame) - _take.BallAt(frame - 1);
            // From 1/9 yard a frame upwards it turns by one picture a frame.
            turned += Math.Min(step.Length() * 9, 1);
            _frames[Tracks.Count][frame] = (int)turned % BallFrames;
            // A full turn is 4096: a quarter turn gives 1024, or mirrored -1024 & 4095 = 3072. A
            // ball at rest keeps its last direction.
            _ballDirections[frame] = step.Length() < 0.01f ? _ballDirections[frame - 1] : (int)(step.Angle() * (_isMirrored ? -2048 : 2048) / MathF.PI) & 4095;
        }
    }
}
