namespace Pitchwright.Game;

/// <summary>
/// A long list. It makes as many rows as can be seen, and a few more; a row that is scrolled out of sight comes back
/// at the other end with another item.
/// </summary>
public class ManagedScrollList : ScrollView
{
    private const int SpareRows = 4;

    private readonly List<ManagedScrollItem> _listItems = [];
    private readonly Contents _contents;
    private readonly Func<ManagedScrollItem> _template;
    private List<IListData> _listData = [];
    private IListData?[] _shown = [];
    private float _rowLength;

    /// <param name="template">Makes an empty row. All rows are as long as the first, which must say so itself.</param>
    public ManagedScrollList(Func<ManagedScrollItem> template, ScrollDirection direction = ScrollDirection.Vertical)
    {
        _template = template;
        (Vertical, Horizontal) = (direction == ScrollDirection.Vertical, direction == ScrollDirection.Horizontal);
        Content = _contents = new Contents(this) { Name = "ListContents" };
    }

    /// <summary>The room before the first row and after the last.</summary>
    public float ListPadding { get; init; }

    /// <summary>The gap between rows.</summary>
    public float AdditionalItemSpacing { get; init; }

    /// <summary>The items that the list shows, without those that were empty.</summary>
    public IReadOnlyList<IListData> ListData => _listData;

    /// <summary>The item at the first row that exists just now.</summary>
    public int StartIndex { get; private set; }

    /// <summary>Rows reach below the bar.</summary>
    protected override float RoomForBar => 0;

    private float ElementSize => _rowLength + AdditionalItemSpacing;

    private float ViewLength => Vertical ? Size.Y : Size.X;

    /// <summary>How many rows exist; for the number of items see <see cref="ListData"/>.</summary>
    public int Count() => Math.Min(_listItems.Count, ViewLength > 0 ? _listData.Count : 0);

    /// <summary>Shows these items from the first one on. Empty ones are left out.</summary>
    public void SetListData<T>(IEnumerable<T?> data)
        where T : class, IListData
    {
        _listData = [.. data.OfType<IListData>()];
        Offset = Vector2.Zero;
        Refresh();
    }

    /// <summary>Fills the rows again, after their items have changed.</summary>
    public void Refresh()
    {
        Array.Clear(_shown);
        Relayout();
    }

    /// <summary>Scrolls until an item can be seen.</summary>
    public void Reveal(int index)
    {
        var start = ListPadding + index * ElementSize;
        var at = Vertical ? Offset.Y : Offset.X;
        at = Math.Clamp(at, Math.Min(start, start + _rowLength - ViewLength), Math.Max(0, start));
        Offset = new(at, at);
    }

    /// <summary>Gives the keyboard to the row of an item, and shows it.</summary>
    public void FocusRow(int index)
    {
        if (index < 0 || index >= _listData.Count)
            return;
        Reveal(index);
        Stage!.EnsureLayout();
        Stage!.Input.FocusByKey(_listItems[index % _listItems.Count]);
    }

    /// <summary>The arrows go from row to row.</summary>
    protected override bool OnKey(KeyEvent key)
    {
        var step = key.Key is Key.Down or Key.Right ? 1 : key.Key is Key.Up or Key.Left ? -1 : 0;
        var slot = _listItems.FindIndex(row => row.HasFocus);
        if (step == 0 || slot < 0)
            return base.OnKey(key);
        var next = StartIndex + (slot - StartIndex % _listItems.Count + _listItems.Count) % _listItems.Count + step;
        FocusRow(next);
        return true;
    }

    protected override void OnMoved()
    {
        var (first, last) = InView();
        if (first < StartIndex || last > StartIndex + _listItems.Count - 1)
            Relayout();
        base.OnMoved();
    }

    /// <summary>The items of which at least a part can be seen.</summary>
    private (int First, int Last) InView()
    {
        var furthest = MeasureAll() - ViewLength;
        var at = Math.Max(0, Math.Min(Vertical ? Offset.Y : Offset.X, furthest)) - ListPadding;
        var last = Math.Min(_listData.Count - 1, (int)((at + ViewLength) / ElementSize));
        return (Math.Clamp((int)(at / ElementSize), 0, Math.Max(0, last)), last);
    }

    private ManagedScrollItem AddRow()
    {
        var row = _template();
        _listItems.Add(row);
        _contents.Add(row);
        return row;
    }

    private float MeasureAll()
    {
        if (_listData.Count == 0)
            return 0;
        if (_rowLength == 0)
        {
            var row = _listItems.Count > 0 ? _listItems[0] : AddRow();
            _rowLength = (Vertical ? row.Height : row.Width) ?? throw new InvalidOperationException($"{row.Name} must say how long it is.");
        }
        return 2 * ListPadding + _listData.Count * ElementSize - AdditionalItemSpacing;
    }

    /// <summary>Gives the rows the items that are in view; item i always stands in row i modulo the number of rows.</summary>
    private void FillRows()
    {
        var wanted = _listData.Count == 0 ? 0 : Math.Min(_listData.Count, (int)(ViewLength / ElementSize) + SpareRows);
        while (_listItems.Count < wanted)
            AddRow();
        if (_shown.Length != _listItems.Count)
            _shown = new IListData?[_listItems.Count];

        var (first, last) = _listData.Count == 0 ? (0, -1) : InView();
        if (first < StartIndex || last > StartIndex + _listItems.Count - 1 || StartIndex + _listItems.Count > _listData.Count)
            StartIndex = Math.Clamp(first - (_listItems.Count - 1 - (last - first)) / 2, 0, Math.Max(0, _listData.Count - _listItems.Count));

        for (var i = 0; i < _listItems.Count; i++)
        {
            var index = StartIndex + i;
            var slot = index % _listItems.Count;
            var row = _listItems[slot];
            row.Active = index < _listData.Count;
            if (!row.Active)
                continue;
            if (_shown[slot] != _listData[index])
            {
                _shown[slot] = _listData[index];
                row.UpdateData(_listData[index]);
            }
            _contents.PutRow(row, ListPadding + index * ElementSize, _rowLength);
        }
    }

    /// <summary>As long as all items together, though only some of them have rows.</summary>
    private sealed class Contents(ManagedScrollList list) : Element
    {
        private Vector2 _room;

        public void PutRow(Element row, float at, float length)
        {
            if (list.Vertical)
                Put(row, 0, at, _room.X, length);
            else
                Put(row, at, 0, length, _room.Y);
        }

        protected override Vector2 Measure(float width, float height)
        {
            var length = list.MeasureAll();
            return list.Vertical ? new(0, length) : new(length, 0);
        }

        protected override void Arrange(float width, float height)
        {
            _room = new(width, height);
            list.FillRows();
        }
    }
}
