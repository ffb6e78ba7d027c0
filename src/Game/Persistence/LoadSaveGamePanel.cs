namespace Pitchwright.Game;

/// <summary>The choice at the start: go on with the newest save, go back to an earlier one, take the shared folder's, or begin anew.</summary>
public sealed partial class LoadSaveGamePanel : BasePanel
{
    private readonly SaveStore _store;
    private SaveSlot? _latest;
    private IReadOnlyList<SaveSlot> _earlier = [];
    private string? _notice;

    public LoadSaveGamePanel(SaveStore store) => (_store, m_allowBackOnEsc) = (store, false);

    public Action<SaveSlot>? LoadChosen { get; set; }

    public Action<CloudCopy>? CopyChosen { get; set; }

    public Action? NewGameChosen { get; set; }

    public Action? LookAgainChosen { get; set; }

    /// <summary>Opens the screen with what can be loaded, and with what the user has to know about it.</summary>
    public void Show(SaveSlot? latest, IEnumerable<SaveSlot> readable, string? notice)
    {
        (_latest, _earlier, _notice) = (latest, [.. readable.Where(slot => slot != latest)], notice);
        BringIn();
    }

    protected override void OnShow() => Refresh();

    /// <summary>Sets the screen up afresh, and looks into the shared folder again.</summary>
    public void Refresh() => (_page.Children, _page.Interactable) = (Contents(), true);

    public void OnLoadLocalSave()
    {
        if (_latest is not null)
            LoadChosen?.Invoke(_latest);
    }
}
