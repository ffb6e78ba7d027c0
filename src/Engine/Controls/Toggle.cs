using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A switch. In a <see cref="ToggleGroup"/> only one is on at a time.</summary>
public class Toggle : Button
{
    private bool _isOn;
    private ToggleGroup? _group;

    public Toggle()
    {
        Corners = 0;
        Padding = new(DrawsSwitch ? 52 : 0, 0, 0, 0);
        MinHeight = 28;
    }

    /// <summary>Hears the new state, however it came about.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value || !value && _group is { AllowsNone: false } group && group.On == this)
                return;
            SetQuietly(value);
            if (value)
                _group?.TurnOn(this);
            Changed?.Invoke(value);
        }
    }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Leave(this);
            _group = value;
            value?.Join(this);
        }
    }

    /// <summary>Whether the usual switch is drawn at the left; a tab or a card shows its state by itself.</summary>
    protected virtual bool DrawsSwitch => true;

    /// <summary>Changes the state without telling anybody.</summary>
    public void SetQuietly(bool on)
    {
        _isOn = on;
        OnTurned(on);
        Redraw();
    }

    /// <summary>After the state has changed: time to show it.</summary>
    protected virtual void OnTurned(bool on)
    {
    }

    protected override void OnClicked()
    {
        IsOn = !IsOn;
        base.OnClicked();
    }

    protected override void OnDestroyed() => Group = null;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        if (!DrawsSwitch)
            return;
        var track = SKRect.Create(0, height / 2 - 11, 40, 22);
        Brush.Fill(canvas, track, 11, IsOn ? Theme.Good : Theme.Control);
        canvas.DrawCircle(IsOn ? 29 : 11, height / 2, 8, Brush.Of(Theme.Text));
    }
}
