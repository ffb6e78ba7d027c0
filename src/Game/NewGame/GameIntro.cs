namespace Pitchwright.Game;

/// <summary>The ground at night, before which an old hand explains the game.</summary>
public sealed class GameIntro : BasePanel
{
    protected override void OnShow() => PanelManager.Instance.Get<InterviewPanel>()?.StartGameIntroduction();

    protected override Element Build() => new Floodlights();
}
