namespace Pitchwright.Game;

/// <summary>A short notice: the game is being saved, a file is being read, somebody gave his answer.</summary>
public sealed partial class NotificationPopUp : PopUp
{
    private const float SecondsBeforeSave = 0.5f;
    private const float SecondsShown = 1.5f;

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

    public void ShowProcessingMessage() => Show(ScriptTerms.LoadingGame, ScriptTerms.Please_note_Loading_times_can_take_longer_on_older_devices, wait: true);

    public void ShowImportingMessage() => Show(ScriptTerms.Import, ScriptTerms.Please_note_Loading_times_can_take_longer_on_older_devices, wait: true);

    public void ShowExportingMessage() => Show(ScriptTerms.Export, ScriptTerms.Please_note_Loading_times_can_take_longer_on_older_devices, wait: false);

    public void DismissProcessingMessage()
    {
        waitForDismiss = false;
        Dismiss();
    }

    protected override void OnShow() => timeOnScreen = 0;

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
            waitForDismiss = true;
        }
    }

    private void Show(string titleTerm, string messageTerm, bool wait)
    {
        SetMessageText(Localization.Text(titleTerm), messageTerm.Length > 0 ? Localization.Text(messageTerm) : "");
        waitForDismiss = wait;
        timeOnScreen = 0;
        BringIn();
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
