namespace Pitchwright.Game;

/// <summary>A short notice: the game is being saved, a file is being read, somebody gave his answer.</summary>
public sealed partial class NotificationPopUp : PopUp
{
    private const float LeastSecondsOfSaving = 0.5f;
    private const float SecondsShown = 1.5f;
    private const string CanTakeAMoment = ScriptTerms.Please_note_Loading_times_can_take_longer_on_older;

    private float timeOnScreen;
    private SaveRequest? _save;

    /// <summary>Stays until somebody dismisses it.</summary>
    public bool waitForDismiss { get; set; }

    public void SetMessageText(string title, string message)
    {
        titleText.Text = title;
        messageText.Text = message;
        messageText.Active = message.Length > 0;
    }

    /// <summary>Saves the game, and says so for as long as it takes. If it fails, a warning says more.</summary>
    public void DoNotificationSave()
    {
        Stage!.Preferences.SetInt("ForceLoss", 0);
        var save = GameSession.Current.Saves.SaveGame();
        Show(ScriptTerms.SavingGame, "", wait: false);
        _save = save;
    }

    public void ShowProcessingMessage() => Show(ScriptTerms.LoadingGame, CanTakeAMoment, wait: true);

    public void ShowImportingMessage() => Show(ScriptTerms.Import, CanTakeAMoment, wait: true);

    public void ShowExportingMessage() => Show(ScriptTerms.Export, CanTakeAMoment, wait: false);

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

    private void Show(string titleTerm, string messageTerm, bool wait)
    {
        BringIn();
        SetMessageText(Localization.Text(titleTerm), messageTerm.Length > 0 ? Localization.Text(messageTerm) : "");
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
            SetMessageText(Localization.Text(save.Problem is null ? ScriptTerms.GameSaved : ScriptTerms.GameNotSaved), "");
    }
}
