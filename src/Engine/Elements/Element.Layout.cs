namespace Pitchwright.Engine;

public partial class Element
{
    private float _x, _y, _w, _h;
    private float? _width, _height;
    private float _minWidth, _minHeight, _grow;
    private float _maxWidth = float.PositiveInfinity, _maxHeight = float.PositiveInfinity;
    private Edges _padding;
    private Align? _alignSelf;
    private bool _free, _firm;
    private (int Pass, float W, float H, Vector2 Result) _measured, _measuredBefore;

    /// <summary>A width of its own; without one the parent or the contents decide.</summary>
    public float? Width { get => _width; set => SetLayout(ref _width, value); }

    public float? Height { get => _height; set => SetLayout(ref _height, value); }

    public float MinWidth { get => _minWidth; set => SetLayout(ref _minWidth, value); }

    public float MinHeight { get => _minHeight; set => SetLayout(ref _minHeight, value); }

    public float MaxWidth { get => _maxWidth; set => SetLayout(ref _maxWidth, value); }

    public float MaxHeight { get => _maxHeight; set => SetLayout(ref _maxHeight, value); }

    /// <summary>In a row or column: the element's share of the room that the others leave.</summary>
    public float Grow { get => _grow; set => SetLayout(ref _grow, value); }

    /// <summary>In a row or column: where it stands across the line, when not as the line says.</summary>
    public Align? AlignSelf { get => _alignSelf; set => SetLayout(ref _alignSelf, value); }

    /// <summary>In a row, column or grid: placed by its anchors, beside the line and taking no room in it.</summary>
    public bool Free { get => _free; set => SetLayout(ref _free, value); }

    /// <summary>In a row or column that is too short: keeps its length, so that the others give way.</summary>
    public bool Firm { get => _firm; set => SetLayout(ref _firm, value); }

    public Edges Padding { get => _padding; set => SetLayout(ref _padding, value); }

    /// <summary>The size as laid out. Setting it fixes width and height.</summary>
    public Vector2 Size
    {
        get
        {
            Stage?.EnsureLayout();
            return new(_w, _h);
        }
        set => (Width, Height) = (value.X, value.Y);
    }

    internal Vector2 InnerSize => new(_w - Padding.Width, _h - Padding.Height);

    /// <summary>The upper left corner in the parent, y growing downwards, without its own scale and turn.</summary>
    internal Vector2 Origin => new(_x + AnchoredPosition.X, _y - AnchoredPosition.Y);

    /// <summary>The width below which a word of it would be cut; 0 where that isn't known.</summary>
    internal virtual float NarrowestWidth => 0;

    /// <summary>The size that the contents ask for when at most this much room is there.</summary>
    protected virtual Vector2 Measure(float width, float height)
    {
        var size = Vector2.Zero;
        foreach (var child in Children)
        {
            if (child.Active)
                size = Vector2.Max(size,
                    child.PreferredSize(width, height) - (child._sizeDelta is { } delta ? Vector2.Min(delta, Vector2.Zero) : Vector2.Zero));
        }
        return size;
    }

    /// <summary>Gives the children their places within the element's size.</summary>
    protected virtual void Arrange(float width, float height)
    {
        foreach (var child in Children)
        {
            if (child.Active)
                PutFree(child);
        }
    }

    /// <summary>The size an element asks for, its own wishes and limits included.</summary>
    protected internal Vector2 PreferredSize(float width, float height)
    {
        var pass = Stage?.LayoutPass ?? 0;
        if (pass > 0 && _measured.Pass == pass && _measured.W == width && _measured.H == height)
            return _measured.Result;
        if (pass > 0 && _measuredBefore.Pass == pass && _measuredBefore.W == width && _measuredBefore.H == height)
            return _measuredBefore.Result;

        var roomX = Math.Min(Width ?? width, MaxWidth) - Padding.Width;
        var roomY = Math.Min(Height ?? height, MaxHeight) - Padding.Height;
        var content = Width is { } w && Height is { } h
            ? new(w, h)
            : Measure(Math.Max(0, roomX), Math.Max(0, roomY)) + new Vector2(Padding.Width, Padding.Height);
        if (_sizeDelta is { } delta)
            content = new(AnchorMin.X == AnchorMax.X ? delta.X : content.X, AnchorMin.Y == AnchorMax.Y ? delta.Y : content.Y);
        var result = new Vector2(
            Width ?? Math.Clamp(content.X, MinWidth, Math.Max(MinWidth, MaxWidth)),
            Height ?? Math.Clamp(content.Y, MinHeight, Math.Max(MinHeight, MaxHeight)));
        _measuredBefore = _measured;
        _measured = (pass, width, height, result);
        return result;
    }

    protected static Vector2 SizeOf(Element child, float width, float height) => child.PreferredSize(width, height);

    /// <summary>Puts a child into a rectangle, y growing downwards.</summary>
    protected static void Put(Element child, float x, float y, float width, float height)
    {
        (child._x, child._y) = (x, y);
        var resized = child._w != width || child._h != height;
        (child._w, child._h) = (width, height);
        child.Arrange(width, height);
        if (resized)
            child.OnResized();
    }

    /// <summary>Puts a child where its anchors say.</summary>
    protected void PutFree(Element child)
    {
        var room = InnerSize;
        var area = room * (child.AnchorMax - child.AnchorMin);
        var delta = child._sizeDelta;
        var wished = delta is null && (child.Width is null || child.Height is null) ? child.PreferredSize(room.X, room.Y) : Vector2.Zero;
        var width = child.Width ?? (delta is null && child.AnchorMin.X == child.AnchorMax.X ? wished.X : area.X + (delta?.X ?? 0));
        var height = child.Height ?? (delta is null && child.AnchorMin.Y == child.AnchorMax.Y ? wished.Y : area.Y + (delta?.Y ?? 0));
        width = Math.Max(0, Math.Min(width, child.MaxWidth));
        height = Math.Max(0, Math.Min(height, child.MaxHeight));
        var pivot = room * child.AnchorMin + area * child.Pivot;
        Put(child, Padding.Left + pivot.X - width * child.Pivot.X, Padding.Top + room.Y - pivot.Y - height * (1 - child.Pivot.Y), width, height);
    }

    /// <summary>After the layout gave the element another size.</summary>
    protected virtual void OnResized()
    {
    }

    internal void LayOut(float width, float height)
    {
        (_w, _h) = (width, height);
        Arrange(width, height);
    }
}
