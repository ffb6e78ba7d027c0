namespace Pitchwright.Game;

/// <summary>The way to a player's card.</summary>
public sealed partial class PanelManager
{
    public void ShowPlayer(Player player) => Open<PlayerInfo_Panel>("Player card does not exist", card => card.SetPlayer(player));
}
