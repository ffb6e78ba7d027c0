namespace Pitchwright.Game;

/// <summary>Elements on a circle that a drag or a swipe turns; the one in front is the focused one.</summary>
public sealed class CarouselList : Element
{
    private const float m_swipeWindow = 0.5f;
    private const float ShortestSwipe = 40;

    private readonly List<Element> _items = [];
    private readonly float[] _recentVelocity = new float[3];
    private readonly List<float> _angles = [];
    private int _velocityIterator;
    private float _averageVelocity;
    private float _startAngle;
    private float _targetAngle;
    private float _tweenTime;
    private float _pressTime = -1;
    private Vector2 _pressPosition;
    private float _lastX;

    public enum CarouselControl { Drag = 0, Press = 1, Swipe = 2 }

    /// <summary>An element is in front; it may tell so in many frames in a row.</summary>
    public event Action? FocusChanged;

    public CarouselControl m_controlMethod { get; init; }

    public Tweener.Type m_easing { get; init; }

    public float m_radius { get; init; } = 10;

    /// <summary>Degrees a second when it turns by itself, and how much a drag turns it.</summary>
    public float m_speed { get; init; } = 5;

    /// <summary>The scales of the element in front and of the one at the back, and the least one.</summary>
    public float maxScale { get; init; } = 1;

    public float minScale { get; init; } = 0.4f;

    public float hardMinScale { get; init; }

    /// <summary>Elements further from the front than this are hidden.</summary>
    public float hideBeyondAngle { get; init; } = 180;

    /// <summary>The angle between neighbours; at 0 they share the full circle.</summary>
    public float m_forcedSpacing { get; init; }

    /// <summary>A drag that is let go turns on and slows down.</summary>
    public bool m_residualVelocity { get; init; }

    public bool IsTurning { get; private set; }

    public bool IsClockwise { get; private set; } = true;

    private float Step => m_forcedSpacing > 0 ? m_forcedSpacing : 360f / Math.Max(1, _items.Count);

    private int FocusedIndex { get; set; }

    /// <summary>With a fixed spacing: how far round the row of elements reaches to each side.</summary>
    private float LoopAngle => m_forcedSpacing > 0 ? m_forcedSpacing * _items.Count / 2 : 0;

    public void AddItem(Element item)
    {
        item.Place = Place.Centre;
        _items.Add(item);
        _angles.Add(0);
        Add(item);
        Spread(-FocusedIndex * Step, tell: false);
    }

    public void SetInteractable(bool state) => Interactable = state;

    public int GetItemCount() => _items.Count;

    public Element GetItem(int index) => _items[index];

    public Element GetFocusedItem() => _items[FocusedIndex];

    /// <summary>How far an element stands from the front, in degrees from 0 to 360.</summary>
    public float AngleOf(int index) => _angles[index];

    protected override void OnFrame()
    {
        if (!Interactable || _items.Count == 0)
            return;
        if (IsInteractable)
            Listen(Stage!.Input);
        if (IsTurning)
            Turn();
    }

    private static float Normalise(float angle) => angle is >= 0 and <= 360 ? angle : (angle % 360 + 360) % 360;

    private void Listen(Input input)
    {
        if (input.PointerPressed && Covers(input.PointerPosition))
            Press(input);
        else if (_pressTime < 0)
            Coast();
        else if (input.PointerReleased)
            Release(input);
        else if (m_controlMethod == CarouselControl.Drag)
            Drag(input);
    }

    private void Press(Input input)
    {
        (_pressPosition, _lastX, _pressTime) = (input.PointerPosition, input.PointerPosition.X, (float)Stage!.Clock.RealTime);
        if (m_controlMethod != CarouselControl.Drag)
            return;
        Array.Clear(_recentVelocity);
        (_velocityIterator, _averageVelocity, IsTurning) = (0, 0, false);
    }

    private void Drag(Input input)
    {
        var turned = (input.PointerPosition.X - _lastX) * m_speed * Stage!.Clock.Delta;
        _lastX = input.PointerPosition.X;
        _recentVelocity[_velocityIterator] = turned;
        _velocityIterator = (_velocityIterator + 1) % _recentVelocity.Length;
        Spread(_angles[0] - turned);
    }

    private void Release(Input input)
    {
        var held = (float)Stage!.Clock.RealTime - _pressTime;
        _pressTime = -1;
        if (m_controlMethod == CarouselControl.Swipe && held <= m_swipeWindow)
            Swipe(input.PointerPosition - _pressPosition);
        if (m_controlMethod != CarouselControl.Drag)
            return;
        var mean = m_residualVelocity ? _recentVelocity.Average() : 0;
        (IsClockwise, _averageVelocity) = (mean > 0, Math.Abs(mean));
        if (_averageVelocity == 0)
            Snap();
    }

    private void Swipe(Vector2 way)
    {
        if (Math.Abs(way.X) <= ShortestSwipe || Math.Abs(way.X) < 0.6f * way.Length())
            return;
        IsClockwise = way.X > 0;
        (_startAngle, _tweenTime) = (_angles[0], 0);
        _targetAngle = (IsTurning ? _targetAngle : _startAngle) + (IsClockwise ? Step : -Step);
        IsTurning = true;
    }

    private void Coast()
    {
        if (_averageVelocity <= 0)
            return;
        Spread(_angles[0] + (IsClockwise ? -_averageVelocity : _averageVelocity));
        _averageVelocity *= 0.95f;
        if (_averageVelocity < 1)
            Snap();
    }

    private void Snap()
    {
        (_tweenTime, _startAngle, _averageVelocity) = (0, _angles[0], 0);
        _targetAngle = MathF.Round(_startAngle / Step) * Step;
        IsClockwise = _targetAngle < _startAngle;
        IsTurning = true;
    }

    private void Turn()
    {
        var change = (_targetAngle - _startAngle) % 360;
        var duration = Math.Abs(change) / m_speed;
        _tweenTime += Stage!.Clock.Delta;
        IsTurning = _tweenTime <= duration;
        Spread(IsTurning ? Tweener.Tween(m_easing, _tweenTime, _startAngle, change, duration, 0, 0) : _targetAngle);
    }

    /// <summary>Gives the first element an angle and the others theirs behind it.</summary>
    private void Spread(float first, bool tell = true)
    {
        for (var i = 0; i < _items.Count; i++)
        {
            var angle = Normalise(first + i * Step);
            if (LoopAngle > 0 && _items.Count > 2 && angle > LoopAngle && angle < 360 - LoopAngle)
                angle = Normalise(angle - Step * _items.Count);
            _angles[i] = angle;
            PlaceItem(_items[i], angle);
            if (!tell || Math.Min(angle, 360 - angle) >= 0.45f * Step)
                continue;
            FocusedIndex = i;
            FocusChanged?.Invoke();
        }
        Stack();
    }

    /// <summary>What is nearer to the front covers what is behind it.</summary>
    private void Stack()
    {
        foreach (var (place, item) in _items.OrderBy(item => item.Scale.X).Index())
        {
            if (Children[place] != item)
                item.SiblingIndex = place;
        }
    }

    private void PlaceItem(Element item, float angle)
    {
        var away = Math.Min(angle, 360 - angle);
        var scale = Math.Max(hardMinScale, minScale + (maxScale - minScale) * (180 - away) / 180);
        item.Active = away <= hideBeyondAngle && scale > 0;
        item.Scale = new(scale);
        item.AnchoredPosition = new(MathF.Sin(angle * MathF.PI / 180) * m_radius, 0);
    }
}
