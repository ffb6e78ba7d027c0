namespace Pitchwright.Game;

/// <summary>What the inbox asks of the screens.</summary>
public sealed partial class PanelManager
{
    void IPanelManager.PlayNewMailSound()
    {
        if (SoundManager.m_instance is { } sounds && !sounds.IsSoundEffectPlaying(SFX.incommingMail))
            sounds.PlaySoundEffect(SFX.incommingMail);
    }
}
