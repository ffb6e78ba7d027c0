using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Something on a <see cref="DragBoard"/> that can be lifted, or dropped on. A plain click is a click.</summary>
public class DragItem : ClickArea
{
    private bool _isAimedAt;

    /// <summary>False for a place that only takes what is dropped on it.</summary>
    public bool Movable { get; set; } = true;

    /// <summary>What is lifted would land here.</summary>
    public bool IsAimedAt { get => _isAimedAt; internal set => SetLook(ref _isAimedAt, value); }

    public override bool IsClickable => true;

    internal Vector2 Middle => ToStage(Size / 2);

    private DragBoard? Board => FindAbove<DragBoard>();

    protected override bool OnDragStart(PointerEvent pointer)
    {
        if (!Movable || Board is not { } board)
            return false;
        board.Lift(this, pointer.Start);
        board.Carry(pointer.Position);
        return true;
    }

    protected override void OnDrag(PointerEvent pointer) => Board?.Carry(pointer.Position);

    protected override void OnDragEnd(PointerEvent pointer) => Board?.Drop();

    protected override void OnClick(PointerEvent pointer)
    {
        if (Board is { Lifted: not null } board)
            board.Drop();
        else
            base.OnClick(pointer);
    }

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        if (focused)
            Board?.Follow(this);
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (Board is not { } board)
            return base.OnKey(key);
        if (DirectionOf(key.Key) is { } direction)
            board.Move(this, direction);
        else if (key is not { Key: Key.Enter, Repeated: false } || board.Lifted is null && !Movable)
            return base.OnKey(key);
        else if (board.Lifted is null)
            board.Lift(this, Middle);
        else
            board.Drop();
        return true;
    }

    protected override bool DrawsWithin => true;

    protected override void DrawOver(SKCanvas canvas, float width, float height)
    {
        base.DrawOver(canvas, width, height);
        if (!IsAimedAt)
            return;
        Brush.Fill(canvas, SKRect.Create(width, height), Corners, Colour.White.WithAlpha(0.18f));
        Brush.Stroke(canvas, SKRect.Create(width, height), Corners, Theme.Text, 2);
    }

    private static Vector2? DirectionOf(Key key) => key switch
    {
        Key.Left => -Vector2.UnitX,
        Key.Right => Vector2.UnitX,
        Key.Up => -Vector2.UnitY,
        Key.Down => Vector2.UnitY,
        _ => null,
    };
}
