namespace Pitchwright.Game;

/// <summary>The sound of the ground: the murmur that never stops, the songs, the whistle and the ball.</summary>
public sealed class MatchSFX : Element
{
    private const int MinutesBetweenSongs = 10;
    private static readonly SFX[] CrowdSounds = [SFX.Crowdclaps, SFX.Crowdchants, SFX.CrowdDrums, SFX.CrowdLa];

    private readonly Dictionary<string, AudioSource> _sources = [];
    private readonly Rng _dice = new();
    private int _lastCrowdSound = -1;
    private int _lastCrowdSoundMinute;

    public void Play(ActiveMatch_Panel.MatchSound sound, float delay) => SourceOf(sound.ToString())?.Play(delay);

    /// <summary>Now and then the stands strike up, never twice with the same.</summary>
    public void UpdateCrowdSounds(int seconds)
    {
        var (minute, isFirst, sounds) = (seconds / 60, _lastCrowdSound < 0, SoundManager.Get());
        if (!isFirst && minute - _lastCrowdSoundMinute < MinutesBetweenSongs)
            return;
        if (!isFirst)
            sounds.StopSoundEffect(CrowdSounds[_lastCrowdSound]);
        var next = isFirst ? _dice.Range(0, CrowdSounds.Length) : (_lastCrowdSound + _dice.Range(1, CrowdSounds.Length)) % CrowdSounds.Length;
        sounds.PlaySoundEffect(CrowdSounds[next], pauseable: true);
        Log.Info("Playing crowd sound " + CrowdSounds[next]);
        (_lastCrowdSound, _lastCrowdSoundMinute) = (next, minute);
    }

    protected override void OnStarted()
    {
        if (SourceOf("Ambience") is not { } ambience)
            return;
        ambience.Loop = true;
        ambience.Play();
    }

    /// <summary>None while effects are off, or where the file is missing.</summary>
    private AudioSource? SourceOf(string name)
    {
        var path = $"sounds/Match{name}.wav";
        if (!SoundManager.Get().m_bSFXEnabled || !GameFiles.Exists(path))
            return null;
        if (!_sources.TryGetValue(name, out var source))
            Add(source = _sources[name] = new AudioSource { Clip = AudioClip.Load(path) });
        source.Volume = SoundManager.Get().SFXVolume;
        return source;
    }
}
