namespace Pitchwright.Game;

/// <summary>The ways to a player's card and to any club's squad.</summary>
public sealed partial class PanelManager
{
    public void ShowPlayer(Player player) => Open<PlayerInfo_Panel>("Player card does not exist", card => card.SetPlayer(player));

    public void ShowSquad(Club club) => Found(Get<SquadList_Panel>(PanelRole.Team), "Squad list does not exist")?.Open(club);

    public void ShowSquadEditor(Club club) => Found(Get<SquadList_Panel>(PanelRole.Editor), "Squad list editor does not exist")?.Open(club);
}
