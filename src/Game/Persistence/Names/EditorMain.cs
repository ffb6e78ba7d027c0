/*
 * Joins the list of competitions with the buttons for importing and exporting packs. OnEditor is
 * the way in and may lead through the login panel, after which AfterSignIn opens the editor. Each
 * showing updates the list and the export button, and starts the cloud if a folder is set but not
 * yet in use.
 */
namespace Pitchwright.Game;

/// <summary>The name editor's first page: all competitions, the way to their clubs and people, and packs in and out.</summary>
public sealed class EditorMain : BasePanel
{
    private readonly CompetitionDisplayEditor competitionDisplay = new();
    private readonly StatusLine _folderProblem = new();
    private readonly PushButton _export = new() { Term = ScriptTerms.PackExport, Icon = Icons.Share, Clicked = PanelManager.Open<EditorExport> };

    /// <summary>Where a shared folder can be used, the editor asks who is there.</summary>
    public static void OnEditor()
    {
        // Without a cloud manager the pattern fails as well, and the editor opens without a login.
        if (CloudServiceManager.Instance is { IsCloudAvailable: true, IsSignedIn: false })
            PanelManager.Instance.GoToLoginPanel();
        else
            Screens.Show(ScreenID.NameEditor);
    }

    public static void AfterSignIn()
    {
        // A login that was not completed opens nothing.
        if (CloudServiceManager.Instance.IsSignedIn)
            Screens.Show(ScreenID.NameEditor);
    }

    protected override void OnShow()
    {
        competitionDisplay.UpdateTableDisplay();
        ShowExport();
        _folderProblem.Hide();
        // The export button was set just before from the present state; once the cloud has started
        // it is judged again, since the user may now count as signed in.
        if (CloudServiceManager.Instance is { Folder: not null, IsCloudAvailable: false } cloud)
            this.When(cloud.StartupUseCloud(), ShowExport, _folderProblem.ShowError);
    }

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar
            {
                Title = ScriptTerms.MenuEditor,
                Back = GoToLastPanel,
                Aside = [new PushButton { Term = ScriptTerms.PackImport, Icon = Icons.Load, Clicked = PanelManager.Open<EditorImport> }, _export],
            },
            new MiddleColumn(new TermLabel(ScriptTerms.EditorExplain1) { Colour = Theme.Quiet, Wrap = true }, _folderProblem, competitionDisplay),
        ],
    };

    /// <summary>
    /// Exporting needs an account, so the button follows the sign-in.
    /// </summary>
    private void ShowExport() => _export.Active = CloudServiceManager.Instance.IsSignedIn;
}
