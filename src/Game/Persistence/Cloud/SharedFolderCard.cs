namespace Pitchwright.Game;

/// <summary>The shared folder among the settings: which one it is, and the way to another.</summary>
public sealed class SharedFolderCard : Card
{
    private readonly Label _path = new() { Grow = 1, Colour = Theme.Quiet };
    private readonly TermLabel _none = new(ScriptTerms.CloudNoFolder) { Grow = 1, Colour = Theme.Quiet };

    public SharedFolderCard()
    {
        var choose = new PushButton { Term = ScriptTerms.CloudChooseFolder, Height = 32, Clicked = PanelManager.Open<SharedFolderPopUp> };
        Title = ScriptTerms.CloudBackUp;
        Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [_path, _none, choose] }];
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Listen(CloudServiceManager.Instance.FolderChanged, ShowFolder);
        ShowFolder();
    }

    private void ShowFolder()
    {
        var folder = CloudServiceManager.Instance.Folder;
        (_path.Text, _path.Active, _none.Active) = (folder ?? "", folder is not null, folder is null);
    }
}
