namespace Pitchwright.Game;

/// <summary>The shared folder on the choice of saves: the copy that lies there, and what can be done with it. Nothing is uploaded by itself.</summary>
/// <param name="local">The newest save of this computer.</param>
public sealed partial class CloudSlate(SaveStore store, SaveSlot? local) : Card
{
    /// <summary>What was last found; none while nobody could look.</summary>
    private CloudCopy? _copy;

    public required Action<CloudCopy> LoadChosen { get; init; }

    /// <summary>Hears whether the screen's buttons may be used: not while the copy is being changed.</summary>
    public required Action<bool> EnableButtons { get; init; }

    private static CloudServiceManager Cloud => CloudServiceManager.Instance;

    public void OnLoadCloudSave()
    {
        var copy = _copy!;
        if (local is null)
            LoadChosen(copy);
        else
            Ask(new(ScriptLocalization.CloudLoadTitle, ScriptLocalization.CloudLoadText, () => LoadChosen(copy)) { YesTerm = ScriptTerms.LoadCloudSave });
    }

    public void OnSaveLocalSaveToCloud()
    {
        if (_copy!.State == CopyState.None)
            DoUpload();
        else
            Warn(ScriptLocalization.CloudReplaceTitle, ScriptLocalization.CloudReplaceText, ScriptTerms.CloudReplace, DoUpload);
    }

    public void OnDeleteCloudSave() => Warn(ScriptLocalization.CloudDeleteTitle, ScriptLocalization.CloudDeleteText, ScriptTerms.CloudDelete, DoDelete);

    protected override void OnStarted() => Look(Cloud.Check);

    private void LookAgain() => Look(Cloud.StartupUseCloud());

    private void Look(Task check)
    {
        _copy = null;
        ShowWork(ScriptLocalization.CloudLooking);
        this.When(check, LookForCopy, ShowProblem);
    }

    private void LookForCopy()
    {
        if (Cloud.IsSignedIn)
            this.When(Cloud.Saves.DoesCloudSaveExist(), ShowCopy, ShowProblem);
        else
            ShowSignIn();
    }

    private void Ask(Question question) => PanelManager.Instance.Get<CompareSavesPopUp>()!.Ask(question, local, _copy!);

    private void Warn(string title, string text, string yesTerm, Action yes) => Ask(new(title, text, yes) { YesTerm = yesTerm, Kind = ButtonKind.Danger });

    private void DoUpload() =>
        Change(Cloud.Saves.UploadToCloud(store, local!, _copy!), ScriptLocalization.SavingGamePlain, ScriptLocalization.CloudSaveUploadSuccessful);

    private void DoDelete() => Change(Cloud.Saves.DeleteGameSaveFiles(_copy!), ScriptLocalization.CloudDeleting, ScriptLocalization.CloudDeleted);

    private void Change(Task<CloudCopy> change, string work, string success)
    {
        EnableButtons(false);
        ShowWork(work);
        this.When(change, Changed, ShowProblem);

        void Changed(CloudCopy copy)
        {
            ShowCopy(copy);
            _status.Show(success, Theme.Good);
        }
    }
}
