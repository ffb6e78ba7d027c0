namespace Pitchwright.Game;

/// <summary>What the inbox asks of the screens.</summary>
public sealed partial class PanelManager
{
    public void ShowMail(Mail mail) => Found(Get<MailBox_Panel>(), "Inbox does not exist")?.BringInWith(mail);

    void IPanelManager.PlayNewMailSound()
    {
        if (SoundManager.m_instance is { } sounds && !sounds.IsSoundEffectPlaying(SFX.incommingMail))
            sounds.PlaySoundEffect(SFX.incommingMail);
    }
}
