namespace Pitchwright.Platform;

/// <summary>The time of the frames: game time, which can be slowed or stopped, and real time beside it.</summary>
public sealed class FrameClock
{
    /// <summary>Seconds of game time since the last frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds of real time since the last frame.</summary>
    public float RealDelta { get; private set; }

    public double Time { get; private set; }

    public double RealTime { get; private set; }

    public long Frame { get; private set; }

    /// <summary>How fast game time runs: 1 as usual, 0 while the game is paused.</summary>
    public float Scale { get; set; } = 1;

    public void Advance(float realSeconds)
    {
        RealDelta = realSeconds;
        Delta = realSeconds * Scale;
        RealTime += RealDelta;
        Time += Delta;
        Frame++;
    }
}
