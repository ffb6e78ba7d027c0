/*
 * Lists the packs from two places and puts the chosen one into force. OnShow lists the local pack
 * at once and, for a signed-in user, lists again when the published ones have been found. A press
 * leads through a question to DoImport, which reads the pack, and then to Apply.
 */
namespace Pitchwright.Game;

/// <summary>The packs that can be imported: the files in the data folder first, then those published in the shared one.</summary>
public sealed class EditorImport(string dataFolder) : BasePanel
{
    private readonly Column dataSets = new() { Gap = Space.Row };
    private readonly StatusLine _status = new();
    private readonly Label _where = new() { Colour = Theme.Quiet, Wrap = true };

    protected override void OnShow()
    {
        var cloud = CloudServiceManager.Instance;
        _where.Text = Utils.StringFormat(cloud.IsSignedIn ? ScriptLocalization.PackWhereShared : ScriptLocalization.PackWhere, dataFolder);
        // At most one local pack is found. It is kept in a variable because the second listing is
        // made from it again.
        PackOffer[] local = NamePacks.FindLocal(dataFolder) is { } pack ? [pack] : [];
        PopulateDataSetList(local);
        if (!cloud.IsSignedIn)
            return;
        // This has to follow the first listing, which sets the status line itself and would wipe
        // the message out.
        _status.ShowWork(ScriptLocalization.CloudLooking);
        // Success replaces the whole list, local pack first. Failure changes the status line
        // alone, so the local pack can still be chosen.
        this.When(NamePacks.FindPublished(cloud.Files), published => PopulateDataSetList([.. local, .. published]), _status.ShowError);
    }

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.PackImportTitle, Back = GoToLastPanel },
            new MiddleColumn(dataSets, _status, new Card { Children = [new TopicRow(Icons.Info, ScriptTerms.PackWhereTitle, _where)] }),
        ],
    };

    private void PopulateDataSetList(PackOffer[] packs)
    {
        dataSets.Children = [.. packs.Select(pack => new ImportEntry(pack, () => OnImport(pack)))];
        // With packs to show, the empty text clears the message about looking.
        _status.Show(packs.Length == 0 ? ScriptLocalization.PackNone : "", Theme.Text);
    }

    private void OnImport(PackOffer pack) => PanelManager.Instance.Ask(
        new(ScriptLocalization.PackAskTitle, ScriptLocalization.PackAskText, () => DoImport(pack)) { YesTerm = ScriptTerms.PackImport });

    /// <summary>The scene waits for the files, not this page: the user may leave it meanwhile.</summary>
    private void DoImport(PackOffer pack)
    {
        var panels = PanelManager.Instance;
        panels.ShowImportingMessage();
        panels.When(pack.Read(), Apply, why => panels.EndProcessing(ScriptLocalization.PackNotImported, $"{why}\n{ScriptLocalization.PackNothingChanged}"));
    }

    private void Apply(NamePack pack)
    {
        pack.Apply();
        // The user may have moved on while the pack was read. Going back only from this page keeps
        // him from being taken off another one.
        if (GetParentGroup()?.ActivePanel == this)
            GoToLastPanel();
        // Comes after the names are applied and this page is left, so what is shown anew can use
        // the new names.
        PanelManager.Instance.ShowAnew();
        PanelManager.Instance.EndProcessing(ScriptLocalization.PackImported, ScriptLocalization.PackImportedText);
    }
}
