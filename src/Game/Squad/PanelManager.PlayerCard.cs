namespace Pitchwright.Game;

/// <summary>The way to a player's card.</summary>
public sealed partial class PanelManager
{
    public void ShowPlayer(Player player) => Log.Error("Player card does not exist");
}
