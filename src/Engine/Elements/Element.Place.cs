namespace Pitchwright.Engine;

public partial class Element
{
    private Vector2 _anchorMin;
    private Vector2 _anchorMax = Vector2.One;
    private Vector2 _pivot = new(0.5f, 0.5f);
    private Vector2 _anchoredPosition;
    private Vector2? _sizeDelta;
    private Vector2 _scale = Vector2.One;
    private float _rotation;

    /// <summary>
    /// Where the lower left corner is tied to, as a share of the parent: (0, 0) its lower left, (1, 1) its upper right.
    /// In these anchored measures, as in <see cref="AnchoredPosition"/> and <see cref="LocalPosition"/>, y grows upwards.
    /// </summary>
    public Vector2 AnchorMin { get => _anchorMin; set => SetLayout(ref _anchorMin, value); }

    public Vector2 AnchorMax { get => _anchorMax; set => SetLayout(ref _anchorMax, value); }

    /// <summary>The point of the element that its position speaks of, and about which it turns and grows.</summary>
    public Vector2 Pivot { get => _pivot; set => SetLayout(ref _pivot, value); }

    /// <summary>Both anchors and the pivot in one word.</summary>
    public Place Place
    {
        get => new(AnchorMin, AnchorMax, Pivot);
        set => (AnchorMin, AnchorMax, Pivot) = value;
    }

    /// <summary>How far the pivot stands from its anchor. In a row or column: how far the element is moved from its place.</summary>
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => SetLook(ref _anchoredPosition, value); }

    /// <summary>How much larger than the anchored area the element is; between equal anchors its size.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta ?? (Parent is null ? Vector2.Zero : Size - AnchoredArea);
        set
        {
            (_width, _height) = (null, null);
            SetLayout(ref _sizeDelta, value);
        }
    }

    /// <summary>From the lower left anchor to the element's lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - Pivot * SizeDelta;
        set
        {
            var max = OffsetMax;
            SizeDelta = max - value;
            AnchoredPosition = value + Pivot * SizeDelta;
        }
    }

    /// <summary>From the upper right anchor to the element's upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + (Vector2.One - Pivot) * SizeDelta;
        set
        {
            var min = OffsetMin;
            SizeDelta = value - min;
            AnchoredPosition = min + Pivot * SizeDelta;
        }
    }

    /// <summary>The pivot's position seen from the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => AnchoredPosition + RestPosition;
        set => AnchoredPosition = value - RestPosition;
    }

    public Vector2 Scale { get => _scale; set => SetLook(ref _scale, value); }

    /// <summary>Degrees, against the clock.</summary>
    public float Rotation { get => _rotation; set => SetLook(ref _rotation, value); }

    private Vector2 AnchoredArea => Parent!.InnerSize * (AnchorMax - AnchorMin);

    private Vector2 RestPosition
    {
        get
        {
            if (Parent is null)
                return Vector2.Zero;
            Stage?.EnsureLayout();
            var pivot = new Vector2(_x + _w * Pivot.X, Parent._h - _y - _h * (1 - Pivot.Y));
            return pivot - new Vector2(Parent._w, Parent._h) * Parent.Pivot;
        }
    }

    /// <summary>Sets a value that changes where things stand.</summary>
    protected void SetLayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Relayout();
    }

    /// <summary>Sets a value that changes only how things look.</summary>
    protected void SetLook<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        Redraw();
        field = value;
    }

    protected void Relayout() => Stage?.MarkLayout();

    /// <summary>The element is drawn again: where it stands now, and wherever it stands by then.</summary>
    protected void Redraw()
    {
        if (IsLive)
            Stage!.MarkDrawing(this);
    }
}
