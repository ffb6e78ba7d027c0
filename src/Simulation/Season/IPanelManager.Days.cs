namespace Pitchwright.Simulation;

public partial interface IPanelManager
{
    /// <summary>Says in passing that the game is being saved; nothing waits for it.</summary>
    void TellOfSave(SaveRequest save);
}

public sealed partial class Recorder
{
    void IPanelManager.TellOfSave(SaveRequest save) => Heard("TellOfSave");
}
