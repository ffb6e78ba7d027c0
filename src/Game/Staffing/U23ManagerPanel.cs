namespace Pitchwright.Game;

/// <summary>Those of the squad who aren't with the first team.</summary>
internal sealed class U23ManagerPanel() : PlayerListCard(ScriptTerms.U23Squad, ScriptTerms.U23Empty, ProspectColumns)
{
    protected override IEnumerable<Player> Choose(Club club) => club._squadController.GetU23Squad() ?? [];
}
