namespace Pitchwright.Engine;

/// <summary>Cells of one size, row by row. A cell without a width shares the grid's width with its neighbours.</summary>
public class Grid : Element
{
    private int _columns;
    private float? _cellWidth, _cellHeight;
    private float _gap;

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get => _columns; set => SetLayout(ref _columns, value); }

    public float? CellWidth { get => _cellWidth; set => SetLayout(ref _cellWidth, value); }

    public float? CellHeight { get => _cellHeight; set => SetLayout(ref _cellHeight, value); }

    public float Gap { get => _gap; set => SetLayout(ref _gap, value); }

    protected override Vector2 Measure(float width, float height)
    {
        var cells = Cells();
        if (cells.Count == 0)
            return Vector2.Zero;
        var columns = Across(width, cells);
        var size = CellSize(width, columns, cells);
        var rows = (cells.Count + columns - 1) / columns;
        return new(columns * (size.X + Gap) - Gap, rows * (size.Y + Gap) - Gap);
    }

    protected override void Arrange(float width, float height)
    {
        var cells = Cells();
        if (cells.Count > 0)
        {
            var columns = Across(InnerSize.X, cells);
            var size = CellSize(InnerSize.X, columns, cells);
            for (var i = 0; i < cells.Count; i++)
                Put(cells[i], Padding.Left + i % columns * (size.X + Gap), Padding.Top + i / columns * (size.Y + Gap), size.X, size.Y);
        }
        foreach (var child in Children)
        {
            if (child is { Active: true, Free: true })
                PutFree(child);
        }
    }

    private List<Element> Cells() => [.. Children.Where(child => child is { Active: true, Free: false })];

    private int Across(float width, List<Element> cells)
    {
        if (Columns > 0)
            return Columns;
        if (float.IsInfinity(width))
            return cells.Count;
        var cell = CellWidth ?? cells.Max(child => child.PreferredSize(width, float.PositiveInfinity).X);
        return Math.Clamp((int)((width + Gap) / Math.Max(1, cell + Gap)), 1, cells.Count);
    }

    private Vector2 CellSize(float width, int columns, List<Element> cells)
    {
        var wide = CellWidth ?? (float.IsInfinity(width)
            ? cells.Max(child => child.PreferredSize(width, float.PositiveInfinity).X)
            : (width - Gap * (columns - 1)) / columns);
        return new(wide, CellHeight ?? cells.Max(child => child.PreferredSize(wide, float.PositiveInfinity).Y));
    }
}
