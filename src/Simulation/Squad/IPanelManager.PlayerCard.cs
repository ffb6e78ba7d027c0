namespace Pitchwright.Simulation;

/// <summary>The way to a player's card, and the warning that only it gives.</summary>
public partial interface IPanelManager
{
    void ShowPlayer(Player player);

    /// <summary>A warning that offers to pay the player's agent.</summary>
    void ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade, Player player);
}

public sealed partial class Recorder
{
    void IPanelManager.ShowPlayer(Player player) => Heard("ShowPlayer", player);

    void IPanelManager.ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade, Player player) =>
        Heard("ShowWarning", title, message, avatar, isPlayer, offerTierUpgrade, player);
}
