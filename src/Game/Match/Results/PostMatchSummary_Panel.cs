namespace Pitchwright.Game;

/// <summary>The figures of the whole match, and the short way home.</summary>
public sealed class PostMatchSummary_Panel(Fixture fixture, ActiveMatch_Panel match) : BasePanel
{
    private readonly MatchHeader _header = new(fixture);
    private readonly MatchDisplayPanel_Stats _stats = new() { ShowsBall = false };

    public void ContinuePressed()
    {
        UIManager.Instance.LockInput();
        PMResults_Panel.KeepResult();
        Stage!.Scenes.Load((int)SceneID.Hub);
    }

    protected override Element Build() => new MatchPage(
        _header,
        _stats,
        voices: null,
        new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = GoToLastPanel },
        new PushButton { Term = ScriptTerms.MatchDayStraightHome, Icon = Icons.Home, Kind = ButtonKind.Filled, Clicked = ContinuePressed });

    protected override void OnShow()
    {
        _header.ShowSummary();
        _stats.SetEngine(match.GetEngine());
        _stats.PanelBringIn();
    }
}
