namespace Pitchwright.HighlightMaker;

/// <summary>One man in a take: where he is in every frame, and what he does there other than stand or run.</summary>
internal sealed class Actor(int track)
{
    public int Track { get; } = track;

    public Vector2[] Path { get; } = new Vector2[Take.MostFrames];

    public float[] Lift { get; } = new float[Take.MostFrames];

    public Gesture?[] Gestures { get; } = new Gesture?[Take.MostFrames];

    /// <summary>Up to this frame his path is laid down; from then on he finds his own way. -1 for all who have no part in the move.</summary>
    public int LedUntil { get; set; } = -1;

    /// <summary>Up to this frame he is off his feet, and can only slide to a halt.</summary>
    public int DownUntil { get; set; } = -1;

    public bool Attacks => Track < Tracks.TheirKeeper;

    public bool IsKeeper => Track is Tracks.OwnKeeper or Tracks.TheirKeeper;

    /// <summary>His place in the line-up: 1 to 4 at the back, 5 to 8 in midfield, 9 and 10 in front.</summary>
    public int Position => Track % Tracks.TheirKeeper;

    public Vector2 SpeedAt(int frame) => (Path[Math.Max(frame, 1)] - Path[Math.Max(frame, 1) - 1]) / Take.Tick;

    /// <summary>Shows a step of a group from one frame up to another, facing a way or, without one, as he would anyway.</summary>
    public void Show(int from, int to, FrameGroup group, int step = 0, Vector2? facing = null)
    {
        for (var frame = Math.Max(from, 0); frame < Math.Min(to, Take.MostFrames); frame++)
            Gestures[frame] = new(group, step, facing);
    }

    public void Jump(int from, int to, float height)
    {
        for (var frame = Math.Max(from, 0); frame < Math.Min(to, Take.MostFrames); frame++)
            Lift[frame] = 4 * height * (frame - from) * (to - frame) / ((to - from) * (to - from));
    }

    /// <summary>Goes to ground feet first, and is up again after a while.</summary>
    public void Slide(int from, Vector2 way)
    {
        DownUntil = from + 52;
        Show(from, DownUntil, FrameGroup.Slide, facing: way);
    }

    public readonly record struct Gesture(FrameGroup Group, int Step, Vector2? Facing);
}
