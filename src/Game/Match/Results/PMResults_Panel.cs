namespace Pitchwright.Game;

/// <summary>The day's results beside the tables. Here the match is saved, while the hub is made ready.</summary>
public sealed partial class PMResults_Panel(Fixture fixture) : BasePanel
{
    private SceneLoad? _hub;

    /// <summary>The match stands: it no longer counts as left unfinished, and is saved. If that fails, a warning says so.</summary>
    public static void KeepResult()
    {
        ForcedLoss.Clear();
        GameSession.Current.Saves.SaveGame();
    }

    public void ContinuePressed() => PanelManager.Instance.Get<PMPressConference_Panel>()!.ConferenceBringIn(fixture);

    /// <summary>Goes to the hub as soon as that is ready.</summary>
    public void LoadScene() => _hub?.Show();

    protected override void OnShow()
    {
        if (_hub is not null)
            return;
        _hub = Stage!.Scenes.LoadInBackground((int)SceneID.Hub);
        FindAbove<Scene>()!.Start(Load(_hub));
    }

    private IEnumerator Load(SceneLoad hub)
    {
        yield return null;
        KeepResult();
        yield return Wait.Until(() => hub.IsReady);
        _continueButton.Active = true;
    }
}
