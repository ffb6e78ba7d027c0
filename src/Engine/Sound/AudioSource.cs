namespace Pitchwright.Engine;

/// <summary>Plays one clip at a time. It falls silent when it is switched off or destroyed.</summary>
public class AudioSource : Element
{
    private Voice? _voice;
    private float _volume = 1;
    private float _pitch = 1;
    private bool _loop;

    public AudioSource() => Free = true;

    public AudioClip? Clip { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get => _volume; set => Change(() => _volume = Math.Max(0, value)); }

    /// <summary>1 is the clip's own pitch; twice as high is twice as fast.</summary>
    public float Pitch { get => _pitch; set => Change(() => _pitch = Math.Max(0.01f, value)); }

    public bool Loop { get => _loop; set => Change(() => _loop = value); }

    /// <summary>Plays on while <see cref="Sound.Paused"/> holds the others.</summary>
    public bool IgnoresPause { get; set; }

    /// <summary>True from the start to the end of the clip, its delay included; a pause changes nothing.</summary>
    public bool IsPlaying => _voice is { IsOver: false };

    /// <summary>Plays the clip from its beginning, after some seconds.</summary>
    public void Play(float delay = 0)
    {
        Stop();
        if (Clip is not { Frames: > 0 } || !IsLive)
            return;
        _voice = new Voice(Clip) { Delay = (int)(Math.Max(0, delay) * Sound.Rate), IgnoresPause = IgnoresPause };
        Change(() => { });
        Stage!.Sound.Add(_voice);
    }

    public void Pause() => Hold(true);

    /// <summary>Goes on where it was paused.</summary>
    public void Resume() => Hold(false);

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    protected override void OnDisabled() => Stop();

    private void Hold(bool paused)
    {
        if (_voice is { } voice)
            voice.IsPaused = paused;
        Stage?.Sound.Wake();
    }

    private void Change(Action change)
    {
        change();
        if (_voice is { } voice)
            (voice.Volume, voice.Pitch, voice.Loops) = (Volume, Pitch, Loop);
    }
}
