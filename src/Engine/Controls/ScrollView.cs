using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>
/// A window onto contents larger than itself, moved by wheel, drag, bar or keys.
/// The contents hang from the upper left: their anchored y grows as later parts come into view.
/// </summary>
public class ScrollView : Element
{
    private const float Notch = 60;
    private const float BarReach = 14;

    private Element? _content;
    private bool _vertical = true;
    private bool _horizontal;
    private Vector2 _speed;
    private bool _dragging;
    private bool _dragsBar;

    public ScrollView() => Clips = true;

    /// <summary>After the contents have moved: from 0 at the start to 1 at the end, along both axes.</summary>
    public Action<Vector2>? Moved { get; set; }

    public Element? Content
    {
        get => _content;
        set
        {
            if (_content is not null && _content != value)
                _content.Destroy();
            _content = value;
            if (value is null)
                return;
            value.Place = Vertical && !Horizontal ? Place.Top : Horizontal && !Vertical ? Place.Left : Place.TopLeft;
            if (value.Parent != this)
                Insert(0, value);
        }
    }

    public bool Vertical { get => _vertical; set => SetAxes(value, _horizontal); }

    public bool Horizontal { get => _horizontal; set => SetAxes(_vertical, value); }

    /// <summary>How far the contents have moved out at the left and at the top.</summary>
    public Vector2 Offset
    {
        get => _content is null ? Vector2.Zero : new(-_content.AnchoredPosition.X, _content.AnchoredPosition.Y);
        set
        {
            if (_content is null)
                return;
            value = Vector2.Clamp(value, Vector2.Zero, Range);
            if (value == Offset)
                return;
            _content.AnchoredPosition = new(-value.X, value.Y);
            OnMoved();
        }
    }

    /// <summary>The offset as a share of the way, from 0 to 1.</summary>
    public Vector2 Position
    {
        get => new(Range.X > 0 ? Offset.X / Range.X : 0, Range.Y > 0 ? Offset.Y / Range.Y : 0);
        set => Offset = value * Range;
    }

    /// <summary>How far the contents can move.</summary>
    public Vector2 Range =>
        _content is null ? Vector2.Zero : Vector2.Max(Vector2.Zero, _content.Size - Size) * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    protected override bool AnswersPointer => true;

    /// <summary>What the contents leave free for the bar when there is one.</summary>
    protected virtual float RoomForBar => 10;

    /// <summary>Scrolls until an element within the contents can be seen.</summary>
    public void Reveal(Element element)
    {
        var corner = element.ToStage(Vector2.Zero) - ToStage(Vector2.Zero);
        var end = corner + element.Size - Size;
        Offset += Vector2.Min(corner, Vector2.Zero) + Vector2.Max(end, Vector2.Zero);
    }

    protected virtual void OnMoved() => Moved?.Invoke(Position);

    protected override Vector2 Measure(float width, float height) =>
        _content is null ? Vector2.Zero : _content.PreferredSize(Horizontal ? float.PositiveInfinity : width, Vertical ? float.PositiveInfinity : height);

    protected override void Arrange(float width, float height)
    {
        if (_content is { Active: true } content)
        {
            var room = InnerSize;
            var size = content.PreferredSize(Horizontal ? float.PositiveInfinity : room.X, Vertical ? float.PositiveInfinity : room.Y);
            if (!Horizontal && size.Y > room.Y)
            {
                room.X -= RoomForBar;
                size = content.PreferredSize(room.X, float.PositiveInfinity);
            }
            Put(content, Padding.Left, Padding.Top, Horizontal ? Math.Max(size.X, room.X) : room.X, Vertical ? size.Y : room.Y);
        }
        foreach (var child in Children)
        {
            if (child.Active && child != _content)
                PutFree(child);
        }
    }

    protected override void OnResized() => KeepWithin();

    protected override void OnFrame()
    {
        KeepWithin();
        if (_dragging || _speed.LengthSquared() < 4)
            return;
        Offset -= _speed * Stage!.Clock.RealDelta;
        _speed *= MathF.Exp(-4 * Stage.Clock.RealDelta);
    }

    protected internal override bool OnWheel(Vector2 notches)
    {
        var before = Offset;
        Offset += Horizontal && !Vertical ? new Vector2(notches.X - notches.Y, 0) * Notch : new Vector2(notches.X, -notches.Y) * Notch;
        _speed = Vector2.Zero;
        return Offset != before;
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        _speed = Vector2.Zero;
        return false;
    }

    protected internal override bool OnDragStart(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.Start;
        var along = Math.Abs(way.X) > Math.Abs(way.Y) ? Horizontal : Vertical;
        if (!along || Range == Vector2.Zero)
            return false;
        _dragging = true;
        var start = ToLocal(pointer.Start);
        _dragsBar = Range.Y > 0 && start.X > Size.X - BarReach || Range.X > 0 && start.Y > Size.Y - BarReach;
        OnDrag(pointer);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer)
    {
        if (_dragsBar)
        {
            Offset += pointer.Delta * (Size + Range) / Size;
            return;
        }
        Offset -= pointer.Delta;
        _speed = Vector2.Lerp(_speed, pointer.Delta / Math.Max(0.004f, Stage!.Clock.RealDelta), 0.4f);
    }

    protected internal override void OnDragEnd(PointerEvent pointer) => _dragging = false;

    protected internal override bool OnKey(KeyEvent key)
    {
        var before = Offset;
        var along = Vertical ? Vector2.UnitY : Vector2.UnitX;
        switch (key.Key)
        {
            case Key.Up or Key.Left:
                Offset -= along * Notch;
                break;
            case Key.Down or Key.Right:
                Offset += along * Notch;
                break;
            case Key.PageUp:
                Offset -= along * Size * 0.9f;
                break;
            case Key.PageDown:
                Offset += along * Size * 0.9f;
                break;
            case Key.Home:
                Offset = Vector2.Zero;
                break;
            case Key.End:
                Offset = Range;
                break;
        }
        return Offset != before;
    }

    protected override void DrawOver(SKCanvas canvas, float width, float height)
    {
        var (range, position) = (Range, Position);
        if (range.Y > 0)
        {
            var length = Math.Max(24, height * height / (height + range.Y));
            Brush.Fill(canvas, SKRect.Create(width - 6, (height - length) * position.Y, 4, length), 2, Colour.White.WithAlpha(0.25f));
        }
        if (range.X > 0)
        {
            var length = Math.Max(24, width * width / (width + range.X));
            Brush.Fill(canvas, SKRect.Create((width - length) * position.X, height - 6, length, 4), 2, Colour.White.WithAlpha(0.25f));
        }
    }

    private void KeepWithin()
    {
        if (_content is not null)
            Offset = Vector2.Clamp(Offset, Vector2.Zero, Range);
    }

    private void SetAxes(bool vertical, bool horizontal)
    {
        (_vertical, _horizontal) = (vertical, horizontal);
        Content = _content;
        Relayout();
    }
}
