namespace Pitchwright.Game;

/// <summary>A short notice: the game is being saved, a file is being read, somebody gave his answer.</summary>
public sealed partial class NotificationPopUp : PopUp
{
    private const float SecondsBeforeSave = 0.5f;
    private const float SecondsShown = 1.5f;
    private const string CanTakeAMoment = "Please note Loading times can take longer on older devices";

    private float timeOnScreen;
    private bool saveOnNotification;

    /// <summary>Stays until somebody dismisses it.</summary>
    public bool waitForDismiss { get; set; }

    public void SetMessageText(string title, string message)
    {
        titleText.Text = title;
        messageText.Text = message;
        messageText.Active = message.Length > 0;
    }

    /// <summary>Says that the game is being saved, saves it, and says how it went.</summary>
    public void DoNotificationSave()
    {
        saveOnNotification = true;
        Show(ScriptTerms.SavingGame, "", wait: false);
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
        (timeOnScreen, waitForDismiss) = (0, true);
        _okay.Active = true;
    }

    protected override void OnFrame()
    {
        timeOnScreen += Stage!.Clock.Delta;
        if (timeOnScreen <= (saveOnNotification ? SecondsBeforeSave : SecondsShown))
            return;
        if (saveOnNotification)
        {
            Save();
        }
        else if (!waitForDismiss && !IsTransitioning())
        {
            Dismiss();
        }
    }

    private void Show(string titleTerm, string messageTerm, bool wait)
    {
        BringIn();
        SetMessageText(Localization.Text(titleTerm), messageTerm.Length > 0 ? Localization.Text(messageTerm) : "");
        (timeOnScreen, waitForDismiss) = (0, wait);
        _okay.Active = false;
    }

    private void Save()
    {
        saveOnNotification = false;
        timeOnScreen = 0;
        Stage!.Preferences.SetInt("ForceLoss", 0);
        var saved = GameSession.Current.Saves.SaveGame();
        SetMessageText(Localization.Text(saved ? ScriptTerms.GameSaved : ScriptTerms.GameNotSaved), "");
    }
}
