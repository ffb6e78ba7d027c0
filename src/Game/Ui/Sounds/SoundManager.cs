namespace Pitchwright.Game;

/// <summary>Plays all sounds: short effects, one piece of music, and spoken lines that wait for each other. It outlives the scenes.</summary>
public sealed class SoundManager : Element
{
    private const SFX None = SFX.COUNT;

    [ThreadStatic]
    private static SoundManager? s_instance;

    private readonly tAudioElement[] m_claps;
    private readonly AudioSource?[] m_instances;
    private readonly Rng _dice = new();
    private SFX m_musicID = None;
    private float m_musicModifier;
    private float m_sfxModifier;
    private bool m_bDisableAllVO;
    private SFX _speech = None;
    private int m_VOPriority;
    private SFX m_QueueID = None;
    private int m_QueuePriority;
    private Routine? _watch;

    public SoundManager(tAudioElement[]? sounds = null)
    {
        m_claps = sounds ?? tAudioElement.All();
        m_instances = new AudioSource?[m_claps.Length];
        var stored = Stage.Current.Preferences;
        m_musicModifier = stored.Get(Stored.MusicVolume);
        m_sfxModifier = stored.Get(Stored.EffectsVolume);
        m_bMusicEnabled = stored.Get(Stored.PlaysMusic) != 0;
        m_bSFXEnabled = stored.Get(Stored.PlaysEffects) != 0;
        if (!m_bMusicEnabled)
            m_musicModifier = 0;
    }

    /// <summary>The manager of the running thread's stage; none before the first sound.</summary>
    public static SoundManager? m_instance => s_instance?.Stage == Stage.Current ? s_instance : null;

    public bool m_bMusicEnabled { get; private set; }

    public bool m_bSFXEnabled { get; private set; }

    public float MusicVolume => m_musicModifier;

    public float SFXVolume => m_sfxModifier;

    /// <summary>The manager, made on the first call.</summary>
    public static SoundManager Get() => m_instance ?? CreateInstance();

    public static SoundManager CreateInstance()
    {
        s_instance = new SoundManager();
        Stage.Current.Keep(s_instance);
        return s_instance;
    }

    /// <summary>Plays an effect; one that isn't pauseable plays on while the game's sound is paused.</summary>
    /// <returns>The source; none for a sound that doesn't exist, or while effects are off.</returns>
    public AudioSource? PlaySoundEffect(SFX soundID, bool loop = false, bool pauseable = false)
    {
        if (Find(soundID) is not { m_clip: { } clip } sound)
            return null;
        var isMusic = soundID == m_musicID;
        if (loop && SourceOf(soundID) is { Loop: true } endless)
            endless.Destroy();
        if (!isMusic && !m_bSFXEnabled)
        {
            m_instances[(int)soundID] = PlayAudioClip(clip, 0, loop, pauseable, survives: !loop);
            return null;
        }
        var source = PlayAudioClip(clip, sound.m_volume * (isMusic ? m_musicModifier : m_sfxModifier), loop, pauseable, survives: isMusic || !loop);
        source.Pitch = sound.pitchVariation ? _dice.Range(0.9f, 1.1f) : sound.pitch;
        return m_instances[(int)soundID] = source;
    }

    /// <summary>True for as long as the source of that sound is kept: twice the clip's length.</summary>
    public bool IsSoundEffectPlaying(SFX soundID) => SourceOf(soundID) is not null;

    public void StopSoundEffect(SFX soundID, int duration = 0)
    {
        if (Find(soundID) is null)
            return;
        if (soundID == m_musicID)
            m_musicID = None;
        SourceOf(soundID)?.Destroy();
    }

    /// <summary>Starts a piece of music in the next frame, in place of the one that plays.</summary>
    public void PlayMusic(SFX musicID)
    {
        if (musicID != m_musicID)
            StopSoundEffect(m_musicID);
        m_musicID = musicID;
        Watch();
    }

    public void PauseMusic(bool pause)
    {
        if (pause)
            SourceOf(m_musicID)?.Pause();
        else
            SourceOf(m_musicID)?.Resume();
    }

    /// <summary>Speaks a line. While another is spoken it waits if it is asked to, or if it matters more; one line can wait.</summary>
    public void PlaySpeech(SFX soundID, int priority, bool queue)
    {
        if (Find(soundID) is null || m_bDisableAllVO)
            return;
        if (_speech == None)
            Speak(soundID, priority, 0.95f, 1.05f);
        else if (queue || priority > m_VOPriority && (m_QueueID == None || priority >= m_QueuePriority))
            (m_QueueID, m_QueuePriority) = (soundID, priority);
    }

    public bool IsVOPlaying() => _speech != None;

    public void DisableAllVO(bool bDisable) => m_bDisableAllVO = bDisable;

    public void SetMusicVolume(float newVolume)
    {
        m_musicModifier = newVolume;
        ApplyVolumes();
    }

    public void SetSFXVolume(float newVolume)
    {
        m_sfxModifier = newVolume;
        ApplyVolumes();
    }

    /// <summary>Switched on again, music plays at full volume.</summary>
    public void ToggleMusic(bool nOn)
    {
        m_bMusicEnabled = nOn;
        SetMusicVolume(nOn ? 1 : 0);
    }

    public void ToggleSFX(bool nOn)
    {
        m_bSFXEnabled = nOn;
        SetSFXVolume(nOn ? 1 : 0);
    }

    /// <summary>Plays a clip in a source of its own, which goes when it has played out, or with the scene.</summary>
    public AudioSource PlayAudioClip(AudioClip clip, float volume, bool loop, bool pauseable, bool survives = true)
    {
        var source = new AudioSource { Clip = clip, Volume = volume, Loop = loop, IgnoresPause = !pauseable };
        (survives ? this : Stage!.Scenes.Active ?? (Element)this).Add(source);
        source.Play();
        if (!loop)
            source.Destroy(Math.Max(2 * clip.Length, 0.5f));
        return source;
    }

    private tAudioElement? Find(SFX sound) => (uint)sound < (uint)m_claps.Length ? m_claps[(int)sound] : null;

    private AudioSource? SourceOf(SFX sound) =>
        (uint)sound < (uint)m_instances.Length && m_instances[(int)sound] is { IsDestroyed: false } source ? source : null;

    private void Speak(SFX line, int priority, float lowest, float highest)
    {
        m_VOPriority = priority;
        if (Find(line) is not { m_clip: { } clip } sound)
            return;
        var source = PlayAudioClip(clip, sound.m_volume * m_sfxModifier, loop: false, pauseable: true);
        source.Pitch = sound.pitchVariation ? _dice.Range(lowest, highest) : 1;
        m_instances[(int)line] = source;
        _speech = line;
        Watch();
    }

    private void Watch()
    {
        if (_watch is null or { IsDone: true })
            _watch = Start(KeepPlaying());
    }

    /// <summary>Lets the next line speak when one has ended, and the music begin and begin again.</summary>
    private IEnumerator KeepPlaying()
    {
        while (true)
        {
            yield return null;
            if (_speech != None && SourceOf(_speech) is null)
                SpeakNext();
            if (m_musicID != None && SourceOf(m_musicID) is null && PlaySoundEffect(m_musicID, loop: true) is null)
                m_musicID = None;
            if (_speech == None && m_musicID == None)
                yield break;
        }
    }

    private void SpeakNext()
    {
        var (next, priority) = (m_QueueID, m_QueuePriority);
        (_speech, m_VOPriority, m_QueueID, m_QueuePriority) = (None, 0, None, 0);
        if (next != None)
            Speak(next, priority, 0.9f, 1.1f);
    }

    private void ApplyVolumes()
    {
        for (var i = 0; i < m_instances.Length; i++)
        {
            if (SourceOf((SFX)i) is { } source)
                source.Volume = m_claps[i].m_volume * (i == (int)m_musicID ? m_musicModifier : m_sfxModifier);
        }

        var stored = Stage!.Preferences;
        stored.Set(Stored.MusicVolume, m_musicModifier);
        stored.Set(Stored.EffectsVolume, m_sfxModifier);
        stored.Set(Stored.PlaysMusic, m_bMusicEnabled ? 1 : 0);
        stored.Set(Stored.PlaysEffects, m_bSFXEnabled ? 1 : 0);
    }

    /// <summary>One sound and how it is played.</summary>
    public sealed class tAudioElement(Func<AudioClip?> load)
    {
        private static readonly HashSet<SFX> Varied = [SFX.tweet, SFX.BallKick, SFX.BallPost, SFX.NetWhoosh];

        private readonly Lazy<AudioClip?> _clip = new(load);

        /// <summary>Read when it is first played.</summary>
        public AudioClip? m_clip => _clip.Value;

        public float m_volume { get; init; } = 1;

        /// <summary>A little higher or lower each time.</summary>
        public bool pitchVariation { get; init; }

        public float pitch { get; init; } = 1;

        internal static tAudioElement[] All() =>
            [.. Enumerable.Range(0, (int)SFX.COUNT).Select(i => new tAudioElement(() => Load((SFX)i)) { pitchVariation = Varied.Contains((SFX)i) })];

        /// <summary>A game without one of its sounds is still a game.</summary>
        private static AudioClip? Load(SFX sound)
        {
            var path = $"sounds/{sound}.wav";
            if (GameFiles.Exists(path))
                return AudioClip.Load(path);
            Log.Warning($"The sound {path} is missing.");
            return null;
        }
    }
}
