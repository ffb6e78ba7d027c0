using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Shows one of several options and opens the list of them.</summary>
public class Dropdown : Button
{
    private readonly Label _shown = new() { Grow = 1 };
    private readonly Row _line;
    private Element? _sign;
    private IReadOnlyList<string> _options = [];
    private int _value;
    private Element? _list;

    public Dropdown()
    {
        Background = Theme.Control;
        Corners = Corner.Small;
        Height = 36;
        Padding = new(12, 0, 34, 0);
        Add(_line = new Row { Gap = Space.Row, Align = Align.Centre, Children = [_shown] });
    }

    /// <summary>Hears the number of the option that was chosen.</summary>
    public Action<int>? Changed { get; set; }

    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            SetQuietly(Math.Clamp(_value, 0, Math.Max(0, _options.Count - 1)));
        }
    }

    /// <summary>The number of the option shown, from 0.</summary>
    public int Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
            if (value == _value)
                return;
            SetQuietly(value);
            Changed?.Invoke(value);
        }
    }

    public bool IsOpen => _list is { IsDestroyed: false };

    public void SetQuietly(int value)
    {
        _value = value;
        _shown.Text = value < _options.Count ? _options[value] : "";
        _sign?.Destroy();
        _sign = value < _options.Count ? MakeSign(value) : null;
        if (_sign is not null)
            _line.Insert(0, _sign);
    }

    /// <summary>What stands before an option's text, if anything: a flag, a badge.</summary>
    public virtual Element? MakeSign(int option) => null;

    public void Open()
    {
        if (IsOpen || Stage is not { } stage || _options.Count == 0)
            return;
        stage.Overlay.Add(_list = new DropdownList(this));
    }

    public void Close()
    {
        _list?.Destroy();
        _list = null;
    }

    protected override void OnClicked()
    {
        Open();
        base.OnClicked();
    }

    protected internal override bool OnKey(KeyEvent key)
    {
        switch (key.Key)
        {
            case Key.Up or Key.Down:
                Value += key.Key == Key.Up ? -1 : 1;
                if (IsOpen)
                {
                    Close();
                    Open();
                }
                return true;
            case Key.Enter or Key.Space or Key.Tab when IsOpen && !key.Repeated:
                Close();
                return key.Key != Key.Tab;
            default:
                return base.OnKey(key);
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var middle = new Vector2(width - 17, height / 2 + 2);
        Brush.Line(canvas, middle - new Vector2(5, 5), middle, Theme.Quiet, 2);
        Brush.Line(canvas, middle, middle + new Vector2(5, -5), Theme.Quiet, 2);
    }
}
