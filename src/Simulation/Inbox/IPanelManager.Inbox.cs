namespace Pitchwright.Simulation;

/// <summary>What the inbox asks of the screens.</summary>
public partial interface IPanelManager
{
    /// <summary>Sounds once, however many mails come together.</summary>
    void PlayNewMailSound();

    /// <summary>Opens the inbox with that mail in the reader.</summary>
    void ShowMail(Mail mail);
}

public sealed partial class Recorder
{
    void IPanelManager.PlayNewMailSound() => Heard("PlayNewMailSound");

    void IPanelManager.ShowMail(Mail mail) => Heard("ShowMail", mail);
}
