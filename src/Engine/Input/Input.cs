namespace Pitchwright.Engine;

/// <summary>
/// Mouse, fingers and keyboard of one stage. The window reports what happens; elements hear of it, and anybody can ask.
/// Positions count from the upper left, in the elements' measures.
/// </summary>
public sealed class Input
{
    private const float DragStart = 6;

    private readonly Stage _stage;
    private readonly HashSet<Key> _held = [];
    private readonly HashSet<Key> _pressed = [];
    private readonly HashSet<Key> _released = [];
    private readonly List<Finger> _fingers = [];
    private Element? _over;
    private Element? _pressTarget;
    private Element? _pressPlace;
    private Element? _dragTarget;
    private bool _dragRefused;
    private Vector2 _start;
    private PointerButton _button;
    private int _clicks;
    private bool _isInside;

    internal Input(Stage stage) => _stage = stage;

    public event Action<Element?>? FocusChanged;

    /// <summary>A key was let go; for whoever would otherwise have to ask in every frame.</summary>
    public event Action<Key>? KeyReleased;

    internal event Action? PointerMoved;

    public Vector2 PointerPosition { get; private set; }

    public bool PointerHeld { get; private set; }

    public bool PointerPressed { get; private set; }

    public bool PointerReleased { get; private set; }

    public bool IsDragging => _dragTarget is not null;

    /// <summary>The wheel's notches in this frame, y growing upwards.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>The fingers on the screen, in the order in which they came. The first one is the pointer too.</summary>
    public IReadOnlyList<Finger> Fingers => _fingers;

    /// <summary>The element that the keyboard speaks to.</summary>
    public Element? Focus
    {
        get;
        set
        {
            if (field == value)
                return;
            var old = field;
            field = value;
            if (old is not null)
                _stage.Guard(old, () => old.OnFocus(false));
            if (value is not null)
                _stage.Guard(value, () => value.OnFocus(true));
            FocusChanged?.Invoke(value);
            _stage.MarkDrawing();
        }
    }

    /// <summary>Whether the focus last came by key, so that it should be seen.</summary>
    public bool FocusByKeyboard { get; private set; }

    /// <summary>The element under the pointer that would answer it.</summary>
    public Element? Hovered => _over;

    /// <summary>Whether the key went down in this frame.</summary>
    public bool IsPressed(Key key) => _pressed.Contains(key);

    /// <summary>Whether the key was let go in this frame. Escape is the back key.</summary>
    public bool IsReleased(Key key) => _released.Contains(key);

    /// <summary>Everything under a point, topmost first.</summary>
    public IReadOnlyList<Element> ElementsAt(Vector2 point)
    {
        _stage.EnsureLayout();
        var found = new List<Element>();
        _stage.Root.Collect(point, found);
        found.RemoveAll(element => element.Parent is null || element.Parent == _stage.Root);
        return found;
    }

    public void MovePointer(Vector2 position)
    {
        var pointer = Event(position, position - PointerPosition);
        var moved = position != PointerPosition;
        PointerPosition = position;
        _isInside = true;
        if (moved)
            PointerMoved?.Invoke();
        if (!PointerHeld)
        {
            Hover(Target(position));
            return;
        }
        if (_dragTarget is null && !_dragRefused && Vector2.Distance(position, _start) >= DragStart)
            BeginDrag(pointer);
        else if (_dragTarget is { } dragged)
            _stage.Guard(dragged, () => dragged.OnDrag(pointer));
    }

    public void PressPointer(Vector2 position, PointerButton button = PointerButton.Main, int clicks = 1)
    {
        MovePointer(position);
        (PointerHeld, PointerPressed, _dragRefused) = (true, true, false);
        (_start, _button, _clicks) = (position, button, clicks);
        var pointer = Event(position, Vector2.Zero);
        _pressPlace = Target(position);
        _pressTarget = Ask(_pressPlace, element => element.OnPress(pointer));
        FocusByKeyboard = false;
        Focus = Above(_pressPlace, element => element.TakesFocus);
    }

    public void ReleasePointer(Vector2 position)
    {
        MovePointer(position);
        if (!PointerHeld)
            return;
        (PointerHeld, PointerReleased) = (false, true);
        var pointer = Event(position, Vector2.Zero);
        var (pressed, dragged) = (_pressTarget, _dragTarget);
        (_pressTarget, _pressPlace, _dragTarget) = (null, null, null);
        if (dragged is not null)
            _stage.Guard(dragged, () => dragged.OnDragEnd(pointer));
        if (pressed is not null)
        {
            _stage.Guard(pressed, () => pressed.OnRelease(pointer));
            if (pressed.IsLive && pressed.IsInteractable && pressed.Covers(position))
                _stage.Guard(pressed, () => pressed.OnClick(pointer));
        }
        Hover(Target(position));
    }

    public void TurnWheel(Vector2 notches)
    {
        Wheel += notches;
        Ask(Target(PointerPosition), element => element.OnWheel(notches));
    }

    /// <summary>The pointer left the window.</summary>
    public void LosePointer()
    {
        _isInside = false;
        Hover(null);
    }

    public void MoveFinger(long id, Vector2 position)
    {
        var at = _fingers.FindIndex(finger => finger.Id == id);
        if (at < 0)
            _fingers.Add(new Finger(id, position, Vector2.Zero));
        else
            _fingers[at] = new Finger(id, position, _fingers[at].Delta + position - _fingers[at].Position);
    }

    public void LiftFinger(long id) => _fingers.RemoveAll(finger => finger.Id == id);

    public void PressKey(KeyEvent key)
    {
        if (_held.Add(key.Key))
            _pressed.Add(key.Key);
        var isEnter = key is { Key: Key.Enter, Repeated: false };
        var wasOnlyClicked = Focus is Button && !FocusByKeyboard;
        if (!(isEnter && wasOnlyClicked) && Ask(Focus ?? _stage.Scenes.Active, element => element.OnKey(key)) is not null)
            return;
        if (key.Key == Key.Tab)
            MoveFocus(key.Shift ? -1 : 1);
        else if (isEnter && _stage.Scenes.Active is { } scene)
            _stage.Guard(scene, () => scene.OnEnterKey());
    }

    public void ReleaseKey(Key key)
    {
        _held.Remove(key);
        _released.Add(key);
        _stage.Guard(_stage.Root, () => KeyReleased?.Invoke(key));
    }

    public void Type(string text)
    {
        if (Focus is { } focus)
            _stage.Guard(focus, () => focus.OnText(text));
    }

    public void Compose(string text)
    {
        if (Focus is { } focus)
            _stage.Guard(focus, () => focus.OnComposition(text));
    }

    /// <summary>Presses and releases the pointer in the middle of an element, as a user would.</summary>
    public void Click(Element element)
    {
        var middle = element.ToStage(element.Size / 2);
        PressPointer(middle);
        ReleasePointer(middle);
    }

    /// <summary>Presses and releases a key.</summary>
    public void Tap(Key key)
    {
        PressKey(new KeyEvent(key));
        ReleaseKey(key);
    }

    /// <summary>Gives an element the focus because of a key, so that it should be seen.</summary>
    public void FocusByKey(Element element)
    {
        FocusByKeyboard = true;
        Focus = element;
    }

    /// <summary>What lies under a resting pointer may have changed.</summary>
    internal void LookAgain()
    {
        if (_isInside && !PointerHeld)
            Hover(Target(PointerPosition));
    }

    internal void EndFrame()
    {
        for (var i = 0; i < _fingers.Count; i++)
            _fingers[i] = _fingers[i] with { Delta = Vector2.Zero };
        (PointerPressed, PointerReleased, Wheel) = (false, false, Vector2.Zero);
        _pressed.Clear();
        _released.Clear();
    }

    /// <summary>An element was switched off: it hears no more.</summary>
    internal void Forget(Element element)
    {
        if (Focus == element)
            Focus = null;
        if (_over == element)
            _over = null;
        if (_pressTarget == element)
            _pressTarget = null;
        if (_pressPlace == element)
            _pressPlace = element.Parent;
        if (_dragTarget == element)
            _dragTarget = null;
    }

    private void BeginDrag(PointerEvent pointer)
    {
        _dragTarget = Ask(_pressPlace, element => element.OnDragStart(pointer));
        _dragRefused = _dragTarget is null;
        if (_dragTarget is null || _pressTarget is not { } pressed)
            return;
        _pressTarget = null;
        _stage.Guard(pressed, () => pressed.OnRelease(pointer));
    }

    /// <summary>What can be seen at a point and has something to say about itself.</summary>
    internal Element? Explained(Vector2 point)
    {
        var seen = ElementsAt(point);
        var top = seen.TakeWhile(element => !element.CatchesPointer).Count();
        var explained = seen.Take(top + 1).FirstOrDefault(element => element.Hint is { Length: > 0 });
        for (var above = seen.ElementAtOrDefault(top)?.Parent; explained is null && above is not null; above = above.Parent)
            explained = above.Hint is { Length: > 0 } ? above : null;
        return explained;
    }

    private Element? Target(Vector2 position) => ElementsAt(position).FirstOrDefault(element => element.CatchesPointer);

    /// <summary>Asks an element and then its parents; gives the first that says yes.</summary>
    private Element? Ask(Element? element, Func<Element, bool> question)
    {
        for (; element is not null; element = element.Parent)
        {
            var taken = false;
            if (element.IsLive && element.IsInteractable)
                _stage.Guard(element, () => taken = question(element));
            if (taken)
                return element;
        }
        return null;
    }

    private static Element? Above(Element? element, Func<Element, bool> condition)
    {
        while (element is not null && !(condition(element) && element.IsInteractable))
            element = element.Parent;
        return element;
    }

    private void Hover(Element? place)
    {
        var target = Above(place, element => element.IsClickable);
        if (target == _over)
            return;
        var old = _over;
        _over = target;
        if (old is not null)
            _stage.Guard(old, () => old.OnHover(false));
        if (target is not null)
            _stage.Guard(target, () => target.OnHover(true));
        _stage.MarkDrawing();
    }

    private void MoveFocus(int step)
    {
        var stops = _stage.Root.Everything.Where(element => element is { IsLive: true, TakesFocus: true, IsInteractable: true }).ToList();
        if (stops.Count == 0)
            return;
        var at = Focus is null ? (step > 0 ? -1 : 0) : stops.IndexOf(Focus);
        FocusByKey(stops[(at + step + stops.Count) % stops.Count]);
    }

    private PointerEvent Event(Vector2 position, Vector2 delta) => new(position, delta, _start, _button, _clicks);
}
