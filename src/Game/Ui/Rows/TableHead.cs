/*
 * Builds one clickable head for each column and places it with the same TableLayout that the table
 * carries for its columns. A click goes to Table.SortBy, which changes the sorting, calls Redress
 * to recolour the labels and then sorts the rows. The heads keep no sorting state of their own but
 * ask the table for it.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The heads of a table's columns; a click on one sorts the rows.</summary>
internal sealed class TableHead<T> : Element
    where T : class, IListData
{
    /// <summary>
    /// TableLayout measures the heads with this style to find the column widths, so the labels must
    /// use the same size and weight or words may not fit.
    /// </summary>
    public static readonly TextStyle Style = new(11, FontWeight.Medium, Wrap: true);

    private readonly Table<T> _table;
    private readonly Head[] _heads;

    public TableHead(Table<T> table)
    {
        _table = table;
        // The table must have set its Columns before it makes this head. The heads keep the
        // columns' order, which lets Arrange match them to places by index.
        _heads = [.. table.Columns.Columns.Select(column => new Head(table, column))];
        Children = _heads;
    }

    public void Redress()
    {
        foreach (var head in _heads)
            head.Redress();
    }

    protected override void Arrange(float width, float height)
    {
        var places = _table.Columns.Places(width);
        for (var i = 0; i < _heads.Length; i++)
        {
            // A column that gave way has a null place; its head is switched off, and on again once
            // the table is wide enough.
            _heads[i].Active = places[i] is not null;
            if (places[i] is var (x, room))
                Put(_heads[i], x, 0, room, height);
        }
    }

    private sealed class Head : ClickArea
    {
        private const float Margin = 5;

        private readonly Table<T> _table;
        private readonly TableColumn<T> _column;
        private readonly TermLabel _label;

        public Head(Table<T> table, TableColumn<T> column)
        {
            (_table, _column) = (table, column);
            _label = new TermLabel { Term = column.Head, Capitals = true, FontSize = Style.Size, Weight = Style.Weight, Colour = Theme.Faint };
            _label.TextAlign = column.Align;
            Children = [_label];
            Corners = 5;
            // Without an order or a text, as with the faces, the head gets no click action.
            if (column.Order is not null && column.Head.Length > 0)
                Clicked = () => table.SortBy(column);
        }

        public override string? Hint => _column.Meaning.Length > 0 ? Localization.Text(_column.Meaning) : null;

        private bool Sorts => _table.SortedBy == _column;

        public void Redress() => _label.Colour = Sorts ? Theme.Text : Theme.Faint;

        protected override void Draw(SKCanvas canvas, float width, float height)
        {
            if (Sorts)
                Brush.Fill(canvas, new SKRect(0, height - 2, width, height), 1, ClubTheme.Accent);
        }

        protected override void DrawOver(SKCanvas canvas, float width, float height)
        {
            if (!IsClickable)
                return;
            // Draws 5 wider on each side: a head of 46 is covered from -5 to 51. With 14 between
            // columns, 4 stay free between neighbours.
            canvas.Translate(-Margin, 0);
            base.DrawOver(canvas, width + 2 * Margin, height);
        }

        /// <summary>The arrow leads from the heads into the rows.</summary>
        protected override bool OnKey(KeyEvent key)
        {
            if (key.Key != Key.Down)
                return base.OnKey(key);
            // This moves the focus only if the table's rows can be clicked, yet the key counts as
            // handled either way.
            _table.FocusFirst();
            return true;
        }
    }
}
