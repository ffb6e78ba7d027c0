namespace Pitchwright.Game;

/// <summary>The choice at the start: go on with the newest save, go back to an earlier one, or begin anew.</summary>
public sealed partial class LoadSaveGamePanel : BasePanel
{
    private SaveSlot? _latest;
    private IReadOnlyList<SaveSlot> _earlier = [];
    private string? _notice;

    public LoadSaveGamePanel() => m_allowBackOnEsc = false;

    public Action<SaveSlot>? LoadChosen { get; set; }

    public Action? NewGameChosen { get; set; }

    public Action? LookAgainChosen { get; set; }

    /// <summary>Opens the screen with what can be loaded, and with what the player has to know about it.</summary>
    public void Show(SaveSlot? latest, IEnumerable<SaveSlot> readable, string? notice)
    {
        (_latest, _earlier, _notice) = (latest, [.. readable.Where(slot => slot != latest)], notice);
        BringIn();
    }

    /// <summary>Also after the settings, where the language may have changed.</summary>
    protected override void OnShow() => _page.Children = Contents();

    public void OnLoadLocalSave()
    {
        if (_latest is not null)
            LoadChosen?.Invoke(_latest);
    }

    private static string DateOf(SaveSlot slot) => slot.GameDate is { } date ? DateText.Day(date) : "";

    private static string SavedAt(SaveSlot slot)
    {
        var time = DateText.Time(slot.SavedAt);
        return (DateTime.Today - slot.SavedAt.Date).Days switch
        {
            0 => Utils.StringFormat(ScriptLocalization.SavedToday, time),
            1 => Utils.StringFormat(ScriptLocalization.SavedYesterday, time),
            _ => Utils.StringFormat(ScriptLocalization.SavedOn, DateText.Short(slot.SavedAt)),
        };
    }
}
