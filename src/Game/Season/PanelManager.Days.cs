/*
 * Shows a save's notice, after removing any earlier one.
 */
namespace Pitchwright.Game;

public sealed partial class PanelManager
{
    void IPanelManager.TellOfSave(SaveRequest save)
    {
        _above.Find<SaveNotice>()?.Destroy();
        _above.Add(new SaveNotice(save));
    }
}
