namespace Pitchwright.Game;

/// <summary>Where the columns of a table stand, the same in its head and in all its rows.</summary>
internal sealed class TableLayout<T>(IReadOnlyList<TableColumn<T>> columns)
    where T : class, IListData
{
    private const float Left = 10;
    private const float RoomForBar = 16;
    private const float Gap = 14;

    private readonly (float X, float Width)?[] _places = new (float, float)?[columns.Count];
    private (float Width, string Language) _laidOutFor;

    public IReadOnlyList<TableColumn<T>> Columns => columns;

    /// <summary>The place of each column in a row of this width; none for those that must give way.</summary>
    public IReadOnlyList<(float X, float Width)?> Places(float width)
    {
        if (_laidOutFor == (width, Localization.Instance.Language))
            return _places;
        _laidOutFor = (width, Localization.Instance.Language);

        var shown = columns.ToList();
        while (Room(width, shown) < 0 && shown.Max(column => column.Spare) is > 0 and var most)
            shown.RemoveAll(column => column.Spare == most);

        // What long heads take of a table that can spare nothing more comes off the names.
        var room = Room(width, shown);
        var growing = Math.Max(1, shown.Sum(column => column.Grow));
        var x = Left;
        for (var i = 0; i < columns.Count; i++)
        {
            if (!shown.Contains(columns[i]))
            {
                _places[i] = null;
                continue;
            }
            var wide = Math.Max(0, WidthOf(columns[i]) + room * columns[i].Grow / growing);
            _places[i] = (x, wide);
            x += wide + Gap;
        }
        return _places;
    }

    private static float Room(float width, List<TableColumn<T>> shown) => width - Left - RoomForBar - shown.Sum(WidthOf) - Gap * (shown.Count - 1);

    /// <summary>A column is as wide as its head needs on two lines.</summary>
    private static float WidthOf(TableColumn<T> column)
    {
        if (column.Head.Length == 0)
            return column.Width;
        TextRun[] head = [new(Localization.Capitals(Localization.Text(column.Head)))];
        var width = column.Width;
        while (new Paragraph(head, TableHead<T>.Style, width) is { BreaksAWord: true } or { Lines: > 2 })
            width += 2;
        return width;
    }
}
