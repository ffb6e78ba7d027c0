namespace Pitchwright.Game;

/// <summary>Chooses the folder that the user's computers share, by the system's dialog or by typing; or gives it up.</summary>
public sealed class SharedFolderPopUp : PopUp
{
    private readonly InputField _path = new() { Grow = 1, Height = 46 };
    private readonly StatusLine _status = new();
    private readonly PushButton _browse = new() { Term = ScriptTerms.CloudBrowse, Icon = Icons.Search, Height = 46 };
    private readonly PushButton _clear = new() { Term = ScriptTerms.CloudUseNone };
    private readonly PushButton _use = new() { Term = ScriptTerms.CloudUseFolder, Kind = ButtonKind.Filled };

    protected override float CardWidth => 620;

    protected override Element FirstFocus => _path;

    private static CloudServiceManager Cloud => CloudServiceManager.Instance;

    protected override void OnShow()
    {
        (_path.Text, _path.Placeholder) = (Cloud.Folder ?? "", ScriptLocalization.CloudPathOfFolder);
        _clear.Active = Cloud.Folder is not null;
        ShowTyped();
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        (_path.Changed, _path.Submitted) = (_ => ShowTyped(), _ => _use.Click());
        (_browse.Clicked, _clear.Clicked, _use.Clicked) = (Browse, () => Choose(null), Inspect);
        return
        [
            Heading(ScriptTerms.CloudBackUp),
            new TermLabel(ScriptTerms.CloudExplained) { Colour = Theme.Quiet, Wrap = true },
            new Row { Gap = Space.Row, Children = [_path, _browse] },
            _status,
            Buttons(_clear, new Element { Grow = 1 }, new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss }, _use),
        ];
    }

    /// <summary>What was asked about an earlier text no longer counts.</summary>
    private void ShowTyped()
    {
        StopRoutines();
        _status.Hide();
        (_browse.Enabled, _use.Enabled) = (true, _path.Text.Trim().Length > 0);
    }

    private void Browse()
    {
        _browse.Enabled = false;
        this.When(Stage!.Device.ChooseFolder(), ShowBrowsed, _ => ShowProblem(ScriptLocalization.CloudNoDialog));
    }

    private void ShowBrowsed(string? folder)
    {
        _path.Text = string.IsNullOrEmpty(folder) ? _path.Text : folder;
        ShowTyped();
    }

    private void Inspect()
    {
        _use.Enabled = false;
        _status.ShowWork(ScriptLocalization.CloudLooking);
        this.When(Cloud.Files.Inspect(_path.Text.Trim()), Choose, ShowProblem);
    }

    private void ShowProblem(string sentence)
    {
        ShowTyped();
        _status.ShowError(sentence);
    }

    private void Choose(string? folder)
    {
        if (GetParentGroup()?.ActivePanel != this)
            return;
        Dismiss();
        Cloud.ChooseFolder(folder);
    }
}
