namespace Pitchwright.Game;

/// <summary>A list of words of which one is chosen.</summary>
public sealed class Picker : ManagedScrollList
{
    private int _selectedIndex = -1;

    public Picker()
        : base(() => new PickerItem_Text())
    {
    }

    /// <summary>Hears the number of the item that the user chose.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The chosen item; -1 for none. Setting it tells nobody.</summary>
    public int SelectedIndex
    {
        get => _selectedIndex;
        set
        {
            _selectedIndex = value;
            Refresh();
        }
    }

    internal bool IsSelected(IListData item) => _selectedIndex >= 0 && _selectedIndex < ListData.Count && ListData[_selectedIndex] == item;

    internal void OnSelect(IListData item)
    {
        SelectedIndex = ((List<IListData>)ListData).IndexOf(item);
        Changed?.Invoke(_selectedIndex);
    }
}
