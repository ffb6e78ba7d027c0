/*
 * Shows one item of a Table as a line of cells. The constructor makes a cell for each column,
 * UpdateData fills those same cells anew for each item it is given, and Arrange places them where
 * the table's columns say. Cells, columns and places share one index.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>One item of a table, a cell for each column.</summary>
internal sealed class TableRow<T> : ManagedScrollItem
    where T : class, IListData
{
    private readonly Table<T> _table;
    private readonly Element[] _cells;
    private T? _item;

    public TableRow(Table<T> table)
    {
        _table = table;
        _cells = [.. table.Columns.Columns.Select(column => column.Make())];
        Children = _cells;
        // Reads _item at the click, so the row reports the item it shows by then.
        Clicked = () => _table.Clicked?.Invoke(_item!);
    }

    public override bool IsClickable => _table.Clicked is not null;

    public override void UpdateData(IListData data)
    {
        _item = (T)data;
        for (var i = 0; i < _cells.Length; i++)
            _table.Columns.Columns[i].Fill(_cells[i], _item);
        Background = _item == _table.Selected || _table.Marked?.Invoke(_item) == true ? ClubTheme.Lit : null;
    }

    protected override void Arrange(float width, float height)
    {
        var places = _table.Columns.Places(width);
        for (var i = 0; i < _cells.Length; i++)
        {
            var cell = _cells[i];
            cell.Active = places[i] is not null;
            if (places[i] is not var (x, room))
                continue;
            var wide = Math.Min(cell.Width ?? room, room);
            var high = cell.Height ?? height;
            // Shifts a cell that is narrower than its room: 40 wide in 100, it moves 60 for End,
            // 30 for Centre and 0 otherwise.
            var aside = _table.Columns.Columns[i].Align switch { Align.End => room - wide, Align.Centre => (room - wide) / 2, _ => 0 };
            Put(cell, x + aside, MathF.Round((height - high) / 2), wide, high);
        }
    }

    protected override void DrawOver(SKCanvas canvas, float width, float height)
    {
        Brush.Line(canvas, new(0, 0.5f), new(width, 0.5f), Theme.Edge);
        base.DrawOver(canvas, width, height);
    }
}
