namespace Pitchwright.Simulation;

/// <summary>The way to a player's card.</summary>
public partial interface IPanelManager
{
    void ShowPlayer(Player player);
}

public sealed partial class SilentServices
{
    void IPanelManager.ShowPlayer(Player player) => Heard("ShowPlayer", player);
}
