namespace Pitchwright.HighlightMaker;

/// <summary>Chooses a man's frames: a runner faces his way and his stride follows the ground he covers; who stands watches the ball.</summary>
internal sealed class Animator(Take take, Actor man)
{
    private const float Eighth = MathF.Tau / 8;
    private const float TurnPerFrame = 15 * Take.Tick;

    private float _heading;
    private int _direction;
    private float _stride = man.Track * 0.37f;
    private FrameGroup _gait = FrameGroup.Stand;

    /// <summary>One for every frame of the take, up to its end.</summary>
    public int[] Frames() => [.. Enumerable.Range(0, take.End + 1).Select(FrameAt)];

    private int FrameAt(int frame)
    {
        var speed = man.SpeedAt(frame);
        var pace = speed.Length();
        var gesture = man.Gestures[frame];
        _gait = pace < (_gait == FrameGroup.Stand ? 0.8f : 0.45f) ? FrameGroup.Stand
            : pace < (_gait == FrameGroup.Sprint ? 4.2f : 4.8f) ? FrameGroup.Jog : FrameGroup.Sprint;
        _stride += pace * Take.Tick / (man.IsKeeper ? 1 : 1.2f + 0.4f * pace);

        var watches = _gait == FrameGroup.Stand || man.IsKeeper;
        var runsOn = frame == 0 || pace > 2.5f && man.Gestures[frame - 1] is not null;
        Face(gesture?.Facing ?? (watches ? Watched(frame) : speed), atOnce: runsOn || gesture?.Facing is not null);
        if (gesture is { Group: var group, Step: var step })
            return group.Frame(group == FrameGroup.Dive ? gesture.Value.Facing!.Value.X > 0 ? 1 : 3 : _direction, step);
        if (man.IsKeeper)
            return FrameGroup.KeeperSet.Frame(_direction, _gait == FrameGroup.Stand ? frame > take.Decided ? 1 : 0 : StepOf(2));
        return _gait.Frame(_direction, StepOf(_gait == FrameGroup.Jog ? FrameGroup.JogSteps : _gait.Steps));
    }

    /// <summary>Nobody turns with a shot: heads follow it a moment later.</summary>
    private Vector2 Watched(int frame) => take.BallAt(frame - (man.IsKeeper ? 14 : 6 + man.Track % 4 * 3)) - man.Path[frame];

    private int StepOf(int steps) => (int)(_stride * steps) % steps;

    private void Face(Vector2 way, bool atOnce)
    {
        var turn = Flat.Turn(_heading, way.Angle());
        _heading += atOnce ? turn : Math.Clamp(turn, -TurnPerFrame, TurnPerFrame);

        // A little more than half an eighth, so that a man who runs between two directions doesn't flicker.
        if (Math.Abs(Flat.Turn(_direction * Eighth, _heading)) > 0.6f * Eighth)
            _direction = (int)MathF.Round(_heading / Eighth) & 7;
    }
}
