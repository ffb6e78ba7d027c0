using SkiaSharp;

namespace Pitchwright.Engine;

public partial class Element
{
    private float _opacity = 1;
    private bool _interactable = true;
    private bool _clips;
    private Fill? _background;
    private Fill? _border;
    private float _corners;
    private float _borderWidth = 1;

    /// <summary>How solid the element and all below it are drawn, from 0 to 1.</summary>
    public float Opacity { get => _opacity; set => SetLook(ref _opacity, value); }

    /// <summary>Whether the controls at and below this element answer the user.</summary>
    public bool Interactable { get => _interactable; set => SetLook(ref _interactable, value); }

    /// <summary>
    /// Whether the user's hands reach the controls at and below this element just now. Unlike <see cref="Interactable"/>
    /// it doesn't show: for the moments in which a screen moves, or lies below a pop-up.
    /// </summary>
    public bool Reachable { get; set; } = true;

    /// <summary>Interactable and within reach, with all its parents.</summary>
    public bool IsInteractable => Interactable && Reachable && (Parent?.IsInteractable ?? true);

    /// <summary>Interactable with all its parents, within reach or not: how it should look.</summary>
    private protected bool LooksInteractable => Interactable && (Parent?.LooksInteractable ?? true);

    /// <summary>Cuts off what children draw beyond the element's edges.</summary>
    public bool Clips { get => _clips; set => SetLook(ref _clips, value); }

    /// <summary>What the element's area is painted with: a colour or a gradient.</summary>
    public Fill? Background { get => _background; set => SetLook(ref _background, value); }

    public Fill? Border { get => _border; set => SetLook(ref _border, value); }

    public float BorderWidth { get => _borderWidth; set => SetLook(ref _borderWidth, value); }

    /// <summary>The radius of the corners.</summary>
    public float Corners { get => _corners; set => SetLook(ref _corners, value); }

    /// <summary>Draws the element itself, below its children, in its own measures: (0, 0) is the upper left, y grows downwards.</summary>
    protected virtual void Draw(SKCanvas canvas, float width, float height)
    {
    }

    /// <summary>Draws what lies above the children.</summary>
    protected virtual void DrawOver(SKCanvas canvas, float width, float height)
    {
    }

    /// <summary>The element as it looks just now, to be shown somewhere else.</summary>
    public Sprite Snapshot() => Sprite.Draw(Size.X, Size.Y, canvas =>
    {
        canvas.Translate(-Origin.X, -Origin.Y);
        Paint(canvas);
    });

    internal Matrix3x2 Transform
    {
        get
        {
            var corner = Origin;
            if (_scale == Vector2.One && _rotation == 0)
                return Matrix3x2.CreateTranslation(corner);
            var pivot = new Vector2(_w * Pivot.X, _h * (1 - Pivot.Y));
            return Matrix3x2.CreateTranslation(-pivot)
                * Matrix3x2.CreateScale(_scale)
                * Matrix3x2.CreateRotation(-_rotation * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(corner + pivot);
        }
    }

    internal void Paint(SKCanvas canvas)
    {
        if (!_active || _opacity <= 0 || _scale.X == 0 || _scale.Y == 0)
            return;

        var area = new SKRect(0, 0, _w, _h);
        var count = canvas.Save();
        var corner = Origin;
        if (_scale == Vector2.One && _rotation == 0)
            canvas.Translate(corner.X, corner.Y);
        else
            canvas.Concat(Transform.ToSkia());

        if ((_clips || _order is { Length: 0 }) && canvas.QuickReject(SKRect.Inflate(area, 2, 2)))
        {
            canvas.RestoreToCount(count);
            return;
        }
        if (_opacity < 1)
            Brush.Layer(canvas, _opacity);
        if (_clips)
            Clip(canvas, area);

        if (_background is { } background)
            Brush.Fill(canvas, area, _corners, background);
        try
        {
            Draw(canvas, _w, _h);
        }
        catch (Exception error) when (Stage!.TakesOverOnce(this, error))
        {
        }
        foreach (var child in Children)
            child.Paint(canvas);
        if (_border is { } border)
            Brush.Stroke(canvas, area, _corners, border, _borderWidth);
        try
        {
            DrawOver(canvas, _w, _h);
        }
        catch (Exception error) when (Stage!.TakesOverOnce(this, error))
        {
        }
        canvas.RestoreToCount(count);
    }

    private void Clip(SKCanvas canvas, SKRect area)
    {
        if (_corners > 0)
            canvas.ClipRoundRect(new SKRoundRect(area, _corners), antialias: true);
        else
            canvas.ClipRect(area);
    }
}
