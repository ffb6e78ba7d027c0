namespace Pitchwright.Game;

/// <summary>Where the columns of a table stand, the same in its head and in all its rows.</summary>
internal sealed class TableLayout<T>(IReadOnlyList<TableColumn<T>> columns)
    where T : class, IListData
{
    private const float Left = 10;
    private const float RoomForBar = 16;
    private const float Gap = 14;

    private readonly (float X, float Width)?[] _places = new (float, float)?[columns.Count];
    private float _width = -1;

    public IReadOnlyList<TableColumn<T>> Columns => columns;

    /// <summary>The place of each column in a row of this width; none for those that must give way.</summary>
    public IReadOnlyList<(float X, float Width)?> Places(float width)
    {
        if (width == _width)
            return _places;
        _width = width;

        var shown = columns.ToList();
        while (Room(width, shown) < 0 && shown.Max(column => column.Spare) is > 0 and var most)
            shown.RemoveAll(column => column.Spare == most);

        var room = Math.Max(0, Room(width, shown));
        var growing = Math.Max(1, shown.Sum(column => column.Grow));
        var x = Left;
        for (var i = 0; i < columns.Count; i++)
        {
            if (!shown.Contains(columns[i]))
            {
                _places[i] = null;
                continue;
            }
            var wide = columns[i].Width + room * columns[i].Grow / growing;
            _places[i] = (x, wide);
            x += wide + Gap;
        }
        return _places;
    }

    private static float Room(float width, List<TableColumn<T>> shown) => width - Left - RoomForBar - shown.Sum(column => column.Width) - Gap * (shown.Count - 1);
}
