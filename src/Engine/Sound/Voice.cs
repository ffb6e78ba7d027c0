namespace Pitchwright.Engine;

/// <summary>One clip being played.</summary>
internal sealed class Voice(AudioClip clip)
{
    /// <summary>About 20 ms: too short to be heard as a fade, long enough not to click.</summary>
    private const int FadeFrames = Sound.Rate / 50;

    private volatile bool _isStopped;
    private float _fade = 1;

    public double Frame { get; private set; }

    /// <summary>Output frames to wait before the clip begins.</summary>
    public int Delay { get; set; }

    public volatile bool IsOver;

    public volatile bool IsPaused;

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loops { get; set; }

    public bool IgnoresPause { get; init; }

    /// <summary>One that is not being heard ends at once; any other dies away.</summary>
    public void Stop()
    {
        _isStopped = true;
        if (IsPaused || Frame == 0)
            IsOver = true;
    }

    /// <summary>Adds the next frames to the output, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        var frames = output.Length / 2;
        var start = Math.Min(Delay, frames);
        Delay -= start;
        var step = Step;
        for (var i = start; i < frames && !IsOver; i++)
        {
            output[2 * i] += clip.At(Frame, 0) * Volume * _fade;
            output[2 * i + 1] += clip.At(Frame, 1) * Volume * _fade;
            Move(step);
            Fade(1);
        }
    }

    /// <summary>Goes on without being heard.</summary>
    public void Skip(int frames)
    {
        var start = Math.Min(Delay, frames);
        Delay -= start;
        if (frames > start)
            Move((frames - start) * Step);
        Fade(frames);
    }

    private double Step => (double)Pitch * clip.Rate / Sound.Rate;

    private void Fade(int frames)
    {
        if (_isStopped && (_fade -= (float)frames / FadeFrames) <= 0)
            IsOver = true;
    }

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
