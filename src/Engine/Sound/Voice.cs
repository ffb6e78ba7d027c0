namespace Pitchwright.Engine;

/// <summary>One clip being played.</summary>
internal sealed class Voice(AudioClip clip)
{
    public double Frame { get; private set; }

    /// <summary>Output frames to wait before the clip begins.</summary>
    public int Delay { get; set; }

    public volatile bool IsOver;

    public volatile bool IsPaused;

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loops { get; set; }

    public bool IgnoresPause { get; init; }

    /// <summary>Adds the next frames to the output, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        var frames = output.Length / 2;
        var start = Math.Min(Delay, frames);
        Delay -= start;
        var step = Step;
        for (var i = start; i < frames && !IsOver; i++)
        {
            output[2 * i] += clip.At(Frame, 0) * Volume;
            output[2 * i + 1] += clip.At(Frame, 1) * Volume;
            Move(step);
        }
    }

    /// <summary>Goes on without being heard.</summary>
    public void Skip(int frames)
    {
        var start = Math.Min(Delay, frames);
        Delay -= start;
        if (frames > start)
            Move((frames - start) * Step);
    }

    private double Step => (double)Pitch * clip.Rate / Sound.Rate;

    private void Move(double frames)
    {
        Frame += frames;
        if (Frame < clip.Frames)
            return;
        if (Loops && clip.Frames > 0)
            Frame %= clip.Frames;
        else
            IsOver = true;
    }
}
