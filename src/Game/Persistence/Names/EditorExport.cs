/*
 * Takes a description and hands the export to the panel manager, which waits for it and reports
 * the outcome after this pop-up has gone. Typing keeps the button's state up to date, and
 * submitting the field clicks that same button.
 */
namespace Pitchwright.Game;

/// <summary>Asks what a pack is to be called, writes it to the shared folder, and says how others come to see it.</summary>
public sealed class EditorExport : PopUp
{
    /// <summary>
    /// The list of packs cuts descriptions at this same length.
    /// </summary>
    public const int LongestDescription = 120;

    private readonly InputField inputField = new() { Height = 46, FontSize = Letter.Lead, MaxLength = LongestDescription };
    private readonly PushButton exportButton = new() { Term = ScriptTerms.PackExport, Kind = ButtonKind.Filled, MinWidth = 110 };

    protected override Element FirstFocus => inputField;

    public void OnExport()
    {
        var (cloud, panels) = (CloudServiceManager.Instance, PanelManager.Instance);
        // Both an account and a folder are needed; without them the pop-up simply stays open.
        if (cloud is not { Account: { } account, Folder: { } root })
            return;
        // Switched off before the pop-up goes, so another press starts no second export. OnShow
        // works the state out again from the text.
        exportButton.Enabled = false;
        Dismiss();
        panels.ShowExportingMessage();
        panels.When(
            NamePacks.ExportNames(cloud.Files, account.UserId, inputField.Text.Trim()),
            export => panels.EndProcessing(
                ScriptLocalization.PackExported,
                Utils.StringFormat(ScriptLocalization.PackExportedText, export.Folder, export.FreeFolder, root)),
            why => panels.EndProcessing(ScriptLocalization.PackNotExported, why));
    }

    protected override void OnShow() => OnTextEntryChanged();

    protected override IReadOnlyList<Element> BuildCard()
    {
        (inputField.Changed, inputField.Submitted, exportButton.Clicked) = (_ => OnTextEntryChanged(), _ => exportButton.Click(), OnExport);
        return
        [
            Heading(ScriptTerms.PackExportTitle),
            new TermLabel(ScriptTerms.PackExportText) { Colour = Theme.Quiet, Wrap = true },
            inputField,
            Buttons(new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss }, exportButton),
        ];
    }

    /// <summary>
    /// Spaces alone do not count: three blanks trim to length 0 and leave the button off.
    /// </summary>
    private void OnTextEntryChanged() => exportButton.Enabled = inputField.Text.Trim().Length > 0;
}
