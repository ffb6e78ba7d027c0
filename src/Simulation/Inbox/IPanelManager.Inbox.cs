namespace Pitchwright.Simulation;

/// <summary>What the inbox asks of the screens.</summary>
public partial interface IPanelManager
{
    /// <summary>Sounds once, however many mails come together.</summary>
    void PlayNewMailSound();
}

public sealed partial class SilentServices
{
    void IPanelManager.PlayNewMailSound() => Heard("PlayNewMailSound");
}
