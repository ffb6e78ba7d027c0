namespace Pitchwright.Game;

/// <summary>The boys of the academy, in the order of their places.</summary>
internal sealed class AcademyList() : PlayerListCard(ScriptTerms.Youth_Academy, ScriptTerms.AcademyEmpty, ProspectColumns)
{
    protected override IEnumerable<Player> Choose(Club club) => YouthManager.Instance.GetYouths();
}
