namespace Pitchwright.Game;

/// <summary>What can be done with the career as a whole: save it, begin it again, go back to an older one.</summary>
public sealed partial class OptionsPanel(Careers careers) : BasePanel
{
    public void OnSaveGame() => Start(Save());

    public void RestartGame()
    {
        GoToLastPanel();
        PanelManager.Instance.ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions.RestartGame);
    }

    /// <summary>Looks for a career from before saves had a manifest. If there is one, it is loaded at the next start.</summary>
    public void RollbackGame()
    {
        var found = careers.Rollback();
        Stage!.Preferences.Set(Stored.RollbackUsed, 1);
        _rollback.Active = false;
        PanelManager.Instance.ShowWarning(ScriptLocalization.OlderSaveTitle, found ? ScriptLocalization.OlderSaveFound : ScriptLocalization.OlderSaveNotFound);
    }

    public void OnSendEmail() => Stage!.Device.OpenLink(Links.Feedback);

    protected override void OnShow()
    {
        _rollback.Active = Stage!.Preferences.Get(Stored.RollbackUsed) == 0 && careers.Store.Slots.Any(slot => slot.State == SlotState.OldForm);
        ShowLastSave();
    }

    /// <summary>The notice asks for the same save: one that waits serves everybody.</summary>
    private IEnumerator Save()
    {
        careers.TakeUp();
        PanelManager.Instance.DoNotifiedSave();
        yield return Wait.Until(() => !careers.IsSaving);
        ShowLastSave();
    }

    private void ShowLastSave() => saveButtonText.Text = User.lastSaveDate is { Length: > 0 } date
        ? Utils.StringFormat(ScriptLocalization.LastSaved, DateText.LongAnew(date))
        : ScriptLocalization.NeverSaved;
}
