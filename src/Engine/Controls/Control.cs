using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>What the controls share: they light up under the pointer, take the focus, and grow pale when switched off.</summary>
public abstract class Control : Element
{
    private bool _enabled = true;

    /// <summary>Whether this control answers; the ones around it go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            Interactable = value;
        }
    }

    public override bool TakesFocus => true;

    public override bool IsClickable => true;

    public bool IsHovered { get; private set; }

    public bool IsPressed { get; private set; }

    protected override bool AnswersPointer => true;

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Main)
            return false;
        IsPressed = true;
        Redraw();
        return true;
    }

    protected internal override void OnRelease(PointerEvent pointer)
    {
        IsPressed = false;
        Redraw();
    }

    protected internal override void OnHover(bool over)
    {
        IsHovered = over;
        Redraw();
    }

    protected internal override void OnFocus(bool focused) => Redraw();

    protected override void OnDisabled() => (IsHovered, IsPressed) = (false, false);

    /// <summary>The light that lies over a control under the pointer, and the ring of the keyboard's focus.</summary>
    protected override void DrawOver(SKCanvas canvas, float width, float height)
    {
        var area = new SKRect(0, 0, width, height);
        if (!LooksInteractable)
            Brush.Fill(canvas, area, Corners, Theme.SwitchedOff);
        else if (IsPressed)
            Brush.Fill(canvas, area, Corners, Theme.Pressed);
        else if (IsHovered)
            Brush.Fill(canvas, area, Corners, Theme.Hovered);
        if (HasFocus && Stage!.Input.FocusByKeyboard)
            Brush.Stroke(canvas, area, Corners, Theme.Information, 2);
    }
}
