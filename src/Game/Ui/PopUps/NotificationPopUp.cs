namespace Pitchwright.Game;

/// <summary>A short notice: the game is being saved, a file is being read, somebody gave his answer.</summary>
public sealed partial class NotificationPopUp : PopUp
{
    private const float LeastSecondsOfSaving = 0.5f;
    private const float SecondsShown = 1.5f;

    private float timeOnScreen;
    private SaveRequest? _save;

    private static string CanTakeAMoment => ScriptLocalization.Please_note_Loading_times_can_take_longer_on_older;

    /// <summary>Stays until somebody dismisses it.</summary>
    public bool waitForDismiss { get; set; }

    public void SetMessageText(string title, string message)
    {
        titleText.Text = title;
        messageText.Text = message;
        messageText.Active = message.Length > 0;
    }

    /// <summary>
    /// Saves the game, and says so for as long as it takes. If it fails, a warning says more. A career that is only viewed isn't saved.
    /// </summary>
    public void DoNotificationSave()
    {
        if (GameSession.Current.Saves.IsOnlyViewed)
            return;

        ForcedLoss.Clear();
        var save = GameSession.Current.Saves.SaveGame();
        Show(ScriptLocalization.SavingGame, "", wait: false);
        _save = save;
    }

    public void ShowProcessingMessage() => Show(ScriptLocalization.LoadingGame, CanTakeAMoment, wait: true);

    public void ShowImportingMessage() => Show(ScriptLocalization.Import, CanTakeAMoment, wait: true);

    public void ShowExportingMessage() => Show(ScriptLocalization.Export, CanTakeAMoment, wait: false);

    public void DismissProcessingMessage()
    {
        waitForDismiss = false;
        Dismiss();
    }

    /// <summary>What somebody has to say stays until it has been read; the notices below go by themselves.</summary>
    protected override void OnShow()
    {
        (timeOnScreen, waitForDismiss, _save) = (0, true, null);
        _okay.Active = true;
    }

    protected override void OnFrame()
    {
        timeOnScreen += Stage!.Clock.Delta;
        if (_save is not null)
            ShowSave(_save);
        else if (timeOnScreen > SecondsShown && !waitForDismiss && !IsTransitioning())
            Dismiss();
    }

    private void Show(string title, string message, bool wait)
    {
        BringIn();
        SetMessageText(title, message);
        (timeOnScreen, waitForDismiss, _save) = (0, wait, null);
        _okay.Active = false;
    }

    /// <summary>Says that the game is saved, or makes room for the warning that says why it isn't.</summary>
    private void ShowSave(SaveRequest save)
    {
        var hasFailed = save.Problem is { Length: > 0 };
        if (!save.IsDone || timeOnScreen <= LeastSecondsOfSaving && !hasFailed)
            return;
        (_save, timeOnScreen) = (null, hasFailed ? SecondsShown : 0);
        if (!hasFailed)
            SetMessageText(save.Problem is null ? ScriptLocalization.GameSaved : ScriptLocalization.GameNotSaved, "");
    }
}
