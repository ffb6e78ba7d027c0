namespace Pitchwright.Game;

/// <summary>The first scene: the game's name, the choice of saves, and how far a load has come.</summary>
public sealed partial class StartupScene(Careers careers) : PanelScene
{
    private const float ShortestSplash = 0.5f;

    private readonly LoadSaveGamePanel _choice = new();
    private readonly StartNewGameWarning _newGameWarning = new();
    private readonly CorruptData _corruptData = new();

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new("Start") { m_panels = [_choice, new SettingsPanel { HasCareer = false }] },
        new("NewGamePopUp") { m_panels = [_newGameWarning] },
        new("CorruptDataPopUp") { m_panels = [_corruptData] },
    ];

    protected override void OnStarted()
    {
        Orientation.Restore();
        _choice.LoadChosen = slot => Start(Load(careers.LoadGame(slot)));
        _choice.NewGameChosen = AskForNewGame;
        _choice.LookAgainChosen = () => Start(Begin());
        _newGameWarning.Confirmed = StartNewGame;
        _corruptData.RestartPressed = () => Start(Begin());
        Start(Begin());
    }

    /// <summary>Shows the saves there are. Where nothing was ever saved, a new game begins by itself.</summary>
    private IEnumerator Begin()
    {
        ShowSplash();
        var start = Stage!.Clock.RealTime;
        var check = careers.CheckNewest();
        yield return Wait.For(check);
        if (careers.IsFirstStart)
        {
            yield return Load(careers.NewGame());
            yield break;
        }

        while (Stage.Clock.RealTime < start + ShortestSplash)
            yield return null;
        ShowChoice(careers.Session?.GameController?.Failure is null ? check.Result : ScriptLocalization.DayFailed);
    }

    private void ShowSplash()
    {
        _choice.Dismiss();
        _splash.Active = true;
    }

    private void ShowChoice(string? notice)
    {
        _splash.Active = false;
        _choice.Show(careers.Latest, careers.Store.Readable, notice);
    }

    private void AskForNewGame()
    {
        if (careers.IsFirstStart)
            StartNewGame();
        else
            _newGameWarning.BringIn();
    }

    private void StartNewGame()
    {
        careers.Restart(backUpRep: true);
        Start(Load(careers.NewGame()));
    }

    private IEnumerator Load(CareerLoad load)
    {
        ShowSplash();
        while (!load.IsDone)
        {
            ShowProgress(load);
            yield return null;
        }

        if (load.Session is null)
        {
            ShowChoice(null);
            _corruptData.Show(load.Notice ?? "");
            yield break;
        }
        if (load.Notice is not null)
            careers.Warn?.Invoke(ScriptLocalization.Save_File_Corrupt, load.Notice);
        Stage!.Scenes.Load((int)(load.IsNewGame ? SceneID.UserCreation : SceneID.Hub));
    }
}
