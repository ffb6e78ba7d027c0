using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A value between two ends, dragged or moved with the arrow keys.</summary>
public class Slider : Control
{
    private const float Knob = 9;

    private float _min;
    private float _max = 1;
    private float _value;

    public Slider()
    {
        Height = 28;
        Corners = Corner.Small;
    }

    public Action<float>? Changed { get; set; }

    public float Min { get => _min; set => SetLook(ref _min, value); }

    public float Max { get => _max; set => SetLook(ref _max, value); }

    public bool WholeNumbers { get; set; }

    public Colour Fill { get; set; } = Theme.Good;

    public float Value
    {
        get => _value;
        set
        {
            var wanted = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Math.Max(Min, Max));
            if (wanted == _value)
                return;
            SetQuietly(wanted);
            Changed?.Invoke(wanted);
        }
    }

    public void SetQuietly(float value) => SetLook(ref _value, value);

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (!base.OnPress(pointer))
            return false;
        Follow(pointer);
        return true;
    }

    protected internal override bool OnDragStart(PointerEvent pointer)
    {
        Follow(pointer);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer) => Follow(pointer);

    protected internal override bool OnKey(KeyEvent key)
    {
        var step = WholeNumbers ? 1 : (Max - Min) / 20;
        switch (key.Key)
        {
            case Key.Left:
                Value -= step;
                return true;
            case Key.Right:
                Value += step;
                return true;
            default:
                return false;
        }
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var share = Max > Min ? (Value - Min) / (Max - Min) : 0;
        var x = Knob + (width - 2 * Knob) * share;
        Brush.Fill(canvas, SKRect.Create(0, height / 2 - 3, width, 6), 3, Colour.White.WithAlpha(0.14f));
        Brush.Fill(canvas, SKRect.Create(0, height / 2 - 3, x, 6), 3, Fill);
        canvas.DrawCircle(x, height / 2, Knob, Brush.Of(Theme.Text));
    }

    private void Follow(PointerEvent pointer) =>
        Value = Min + (Max - Min) * Math.Clamp((pointer.In(this).X - Knob) / Math.Max(1, Size.X - 2 * Knob), 0, 1);
}
