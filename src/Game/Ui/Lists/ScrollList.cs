namespace Pitchwright.Game;

/// <summary>A short list: any elements, one after another, in a window that scrolls. Each row exists for itself.</summary>
public sealed class ScrollList : ScrollView
{
    private readonly List<Element> _listItems = [];
    private readonly Line _listContents;
    private readonly TermLabel _nothing = new() { Colour = Theme.Quiet, TextAlign = Align.Centre };
    private float _listPadding;

    public ScrollList()
        : this(ScrollDirection.Vertical)
    {
    }

    public ScrollList(ScrollDirection direction)
    {
        (Vertical, Horizontal) = (direction == ScrollDirection.Vertical, direction == ScrollDirection.Horizontal);
        _listContents = Vertical ? new Column() : new Row();
        _listContents.Name = "ListContents";
        Content = _listContents;
        Add(_nothing);
    }

    /// <summary>The term that stands in an empty list.</summary>
    public string EmptyTerm { get => _nothing.Term; set => _nothing.Term = value; }

    /// <summary>The rows, for a list that is written down in one piece.</summary>
    public IReadOnlyList<Element> Items
    {
        get => _listItems;
        init
        {
            foreach (var item in value)
                AddItem(item);
        }
    }

    /// <summary>The room before the first row and after the last.</summary>
    public float ListPadding
    {
        get => _listPadding;
        set
        {
            _listPadding = value;
            _listContents.Padding = Vertical ? (0, value) : (value, 0);
        }
    }

    /// <summary>The gap between rows.</summary>
    public float AdditionalItemSpacing { get => _listContents.Gap; set => _listContents.Gap = value; }

    public int Count() => _listItems.Count;

    public Element GetItem(int index) => _listItems[index];

    public int IndexOf(Element item) => _listItems.IndexOf(item);

    public void AddItem(Element? item) => InsertItem(_listItems.Count, item);

    /// <summary>Puts a row before another; an index past the end puts it last.</summary>
    public void InsertItem(int index, Element? item)
    {
        if (item is null)
        {
            Log.Error("Trying to add none UI item to scroll list");
            return;
        }
        index = Math.Min(index, _listItems.Count);
        _nothing.Active = false;
        _listItems.Insert(index, item);
        _listContents.Insert(index, item);
    }

    public void RemoveItem(int index)
    {
        if (index < 0 || index >= _listItems.Count)
            return;
        var item = _listItems[index];
        _listItems.RemoveAt(index);
        item.Destroy();
        _nothing.Active = _listItems.Count == 0;
    }

    public void RemoveItem(Element? item)
    {
        if (item is null)
            Log.Error("Trying to remove none UI item to scroll list");
        else if (IndexOf(item) is var index and >= 0)
            RemoveItem(index);
        else
            Log.Error("Cannot find item in list for removal");
    }

    /// <summary>Empties the list; rows that aren't destroyed can be used again.</summary>
    public void ClearList(bool destroyItems = true)
    {
        foreach (var item in _listItems)
        {
            if (destroyItems)
                item.Destroy();
            else
                _listContents.Remove(item);
        }
        _listItems.Clear();
        _nothing.Active = true;
        Offset = Vector2.Zero;
    }
}
