namespace Pitchwright.Game;

/// <summary>
/// Rows of one kind in aligned columns, under heads that sort them. It holds as many items as it is given;
/// where it is too narrow, it leaves out the columns that can be spared.
/// </summary>
public sealed class Table<T> : Element
    where T : class, IListData
{
    private const float HeadHeight = 36;

    private readonly TableHead<T> _head;
    private readonly ManagedScrollList _list;
    private readonly TermLabel _nothing = new(ScriptTerms.NothingHere) { Colour = Theme.Quiet, TextAlign = Align.Centre, Active = false };
    private IReadOnlyList<T> _items = [];
    private T? _selected;

    public Table(params IReadOnlyList<TableColumn<T>> columns)
    {
        Columns = new TableLayout<T>(columns);
        _head = new TableHead<T>(this) { Height = HeadHeight };
        _list = new ManagedScrollList(() => new TableRow<T>(this) { Height = RowHeight }) { Grow = 1 };
        Children = [new Column { Children = [_head, _list] }, _nothing];
    }

    /// <summary>Hears which item was clicked.</summary>
    public Action<T>? Clicked { get; set; }

    /// <summary>Says which rows stand out, such as the user's own club in a league.</summary>
    public Func<T, bool>? Marked { get; set; }

    public float RowHeight { get; init; } = 43;

    /// <summary>The term that stands in an empty table.</summary>
    public string EmptyTerm { get => _nothing.Term; set => _nothing.Term = value; }

    /// <summary>
    /// What the table shows, in the order in which it was given until a head is clicked. Given the same items again, as by a
    /// screen that comes back, it stays where it was scrolled to.
    /// </summary>
    public IReadOnlyList<T> Items
    {
        get => _items;
        set
        {
            var place = _items.SequenceEqual(value) ? _list.Offset : Vector2.Zero;
            _items = [.. value];
            _nothing.Active = _items.Count == 0;
            Sort();
            if (place != Vector2.Zero)
                _list.Offset = place;
        }
    }

    /// <summary>The item that is shown elsewhere on the screen; its row stays lit.</summary>
    public T? Selected
    {
        get => _selected;
        set
        {
            _selected = value;
            Refresh();
        }
    }

    /// <summary>The items as they stand now, one below the other.</summary>
    public IEnumerable<T> Shown => _list.ListData.Cast<T>();

    public TableColumn<T>? SortedBy { get; private set; }

    public bool Reversed { get; private set; }

    internal TableLayout<T> Columns { get; }

    /// <summary>Sorts by a column as a click on its head does: a second time the other way round.</summary>
    public void SortBy(TableColumn<T> column)
    {
        Reversed = column == SortedBy && !Reversed;
        SortedBy = column;
        _head.Redress();
        Sort();
    }

    /// <summary>Reads the items again.</summary>
    public void Refresh() => _list.Refresh();

    internal void FocusFirst()
    {
        if (Clicked is not null)
            _list.FocusRow(0);
    }

    private void Sort()
    {
        if (SortedBy is not { Order: { } order } column)
            _list.SetListData(_items);
        else if (column.LargestFirst != Reversed)
            _list.SetListData(_items.OrderByDescending(order));
        else
            _list.SetListData(_items.OrderBy(order));
    }
}
