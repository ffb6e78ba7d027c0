namespace Pitchwright.Engine;

/// <summary>Mixes everything that plays on a stage. Without a device the sounds still take their time, unheard.</summary>
public sealed class Sound
{
    /// <summary>Frames a second in the output.</summary>
    public const int Rate = 44100;

    private readonly Lock _gate = new();
    private readonly List<Voice> _voices = [];
    private bool _paused;

    /// <summary>Someone has something to play.</summary>
    internal event Action? Woken;

    /// <summary>Holds all sources but those that ignore it.</summary>
    public bool Paused
    {
        get => _paused;
        set
        {
            _paused = value;
            Wake();
        }
    }

    internal bool HasOutput { get; set; }

    internal bool PlaysUnheard => !HasOutput && _voices.Count > 0;

    internal void Add(Voice voice)
    {
        lock (_gate)
            _voices.Add(voice);
        Wake();
    }

    internal void Wake() => Woken?.Invoke();

    /// <summary>Fills the output, left and right in turn; false when nothing plays.</summary>
    public bool Mix(Span<float> output)
    {
        output.Clear();
        lock (_gate)
        {
            var playing = Playing();
            foreach (var voice in playing)
                voice.Mix(output);
            return playing.Count > 0;
        }
    }

    /// <summary>Lets time pass where no device asks for sound.</summary>
    internal void Advance(float seconds)
    {
        if (HasOutput || _voices.Count == 0)
            return;
        lock (_gate)
        {
            foreach (var voice in Playing())
                voice.Skip((int)MathF.Round(seconds * Rate));
        }
    }

    private List<Voice> Playing()
    {
        _voices.RemoveAll(voice => voice.IsOver);
        return _voices.FindAll(voice => !voice.IsPaused && (!_paused || voice.IgnoresPause));
    }
}
