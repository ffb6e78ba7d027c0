namespace Pitchwright.Engine;

public partial class Element
{
    private bool? _catchesPointer;

    /// <summary>Whether the element hides what lies below it from the pointer. By itself, what is painted or answers does.</summary>
    public bool CatchesPointer { get => _catchesPointer ?? (Background is not null || AnswersPointer); set => _catchesPointer = value; }

    /// <summary>What the user reads when he lets the pointer rest here.</summary>
    public virtual string? Hint { get; set; }

    /// <summary>Whether the keyboard can reach the element.</summary>
    public virtual bool TakesFocus => false;

    public bool HasFocus => Stage?.Input.Focus == this;

    /// <summary>Whether the pointer shows a hand here.</summary>
    public virtual bool IsClickable => false;

    /// <summary>From the stage's measures to the element's own; both count from the upper left.</summary>
    public Vector2 ToLocal(Vector2 point) =>
        Matrix3x2.Invert(ToStageMatrix(), out var inverse) ? Vector2.Transform(point, inverse) : Vector2.Zero;

    public Vector2 ToStage(Vector2 point) => Vector2.Transform(point, ToStageMatrix());

    public bool Covers(Vector2 stagePoint)
    {
        var point = ToLocal(stagePoint);
        return point.X >= 0 && point.Y >= 0 && point.X < _w && point.Y < _h;
    }

    /// <summary>Whether the class answers clicks, drags or the wheel.</summary>
    protected virtual bool AnswersPointer => false;

    /// <summary>A press begins here. True takes it: the element then hears of its release, and of the click.</summary>
    protected internal virtual bool OnPress(PointerEvent pointer) => false;

    protected internal virtual void OnRelease(PointerEvent pointer)
    {
    }

    /// <summary>Pressed and released on this element without a drag.</summary>
    protected internal virtual void OnClick(PointerEvent pointer)
    {
    }

    /// <summary>The pressed pointer begins to move. True takes the drag and ends the press.</summary>
    protected internal virtual bool OnDragStart(PointerEvent pointer) => false;

    protected internal virtual void OnDrag(PointerEvent pointer)
    {
    }

    protected internal virtual void OnDragEnd(PointerEvent pointer)
    {
    }

    /// <summary>The wheel turned by so many notches; true when the element used it.</summary>
    protected internal virtual bool OnWheel(Vector2 notches) => false;

    protected internal virtual void OnHover(bool over)
    {
    }

    protected internal virtual void OnFocus(bool focused)
    {
    }

    /// <summary>A key went down while the element, or one within it, has the focus; true when it used it.</summary>
    protected internal virtual bool OnKey(KeyEvent key) => false;

    protected internal virtual void OnText(string text)
    {
    }

    /// <summary>Letters that an input method still works on.</summary>
    protected internal virtual void OnComposition(string text)
    {
    }

    internal void Collect(Vector2 point, List<Element> found)
    {
        if (!IsLive || Opacity <= 0 || !Matrix3x2.Invert(Transform, out var inverse))
            return;
        var local = Vector2.Transform(point, inverse);
        var inside = local.X >= 0 && local.Y >= 0 && local.X < _w && local.Y < _h;
        if (!inside && Clips)
            return;
        var children = Children;
        for (var i = children.Count - 1; i >= 0; i--)
            children[i].Collect(local, found);
        if (inside)
            found.Add(this);
    }

    private Matrix3x2 ToStageMatrix()
    {
        Stage?.EnsureLayout();
        var matrix = Transform;
        for (var parent = Parent; parent is not null; parent = parent.Parent)
            matrix *= parent.Transform;
        return matrix;
    }
}
