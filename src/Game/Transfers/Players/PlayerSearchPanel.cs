/*
 * Takes a name and hands it to the market's list, which does the searching.
 */
namespace Pitchwright.Game;

/// <summary>Asks for a name, and shows everybody who has it.</summary>
public sealed partial class PlayerSearchPanel : PopUp
{
    protected override Element FirstFocus => _inputField;

    protected override void OnShow() => _inputField.SelectAll();

    private void OnSubmitPlayerSearch()
    {
        // A blank name, or no market panel to show the results, leaves the pop-up open and changes
        // nothing.
        if (_inputField.Text.Trim() is not { Length: > 0 } name || PanelManager.Instance.Get<TransferMarket_Panel>() is not { } list)
            return;

        Dismiss();
        // The name is set before the list comes in, so that it is there when the list appears.
        list.SetPlayerSearchString(name);
        list.BringIn();
    }
}
