namespace Pitchwright.Game;

/// <summary>Holds the place of the sound manager for the hour until the engine plays sounds.</summary>
public sealed class SoundManager
{
    private static readonly SoundManager Quiet = new();

    public static SoundManager m_instance => Quiet;

    public static SoundManager Get() => Quiet;

    public void PlaySoundEffect(SFX soundID, bool loop = false, bool pauseable = false) => Log.Info($"Sound {soundID}");

    public bool IsSoundEffectPlaying(SFX soundID) => false;
}
