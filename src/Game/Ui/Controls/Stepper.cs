namespace Pitchwright.Game;

/// <summary>A value between a minus and a plus, which repeat when held. Arrow keys and the wheel step too. What a step is, its owner says.</summary>
public sealed class Stepper : Row
{
    private readonly RepeatButton _less = new() { Icon = Icons.Minus, Size = new(44), Padding = 0, Firm = true };
    private readonly RepeatButton _more = new() { Icon = Icons.Plus, Size = new(44), Padding = 0, Firm = true };

    public Stepper()
    {
        (Gap, Align) = (Space.Row, Align.Centre);
        _less.Clicked = () => Stepped?.Invoke(-1);
        _more.Clicked = () => Stepped?.Invoke(1);
        Children = [_less, Value, _more];
    }

    /// <summary>Hears -1 or 1.</summary>
    public Action<int>? Stepped { get; set; }

    public Label Value { get; } =
        new() { Grow = 1, FontSize = Letter.Headline, Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true, SmallestFontSize = Letter.Body };

    public Button Less => _less;

    public Button More => _more;

    /// <summary>Shows the value, and lets the button rest beyond which there is nothing.</summary>
    public void Show(string value, bool canLower = true, bool canRaise = true) => (Value.Text, _less.Enabled, _more.Enabled) = (value, canLower, canRaise);

    protected override bool OnKey(KeyEvent key) => key.Key switch
    {
        Key.Left or Key.Down or Key.Minus => Step(_less),
        Key.Right or Key.Up or Key.Plus => Step(_more),
        _ => false,
    };

    protected override bool OnWheel(Vector2 notches) => notches.Y != 0 && Step(notches.Y > 0 ? _more : _less);

    private static bool Step(Button button)
    {
        button.Click();
        return true;
    }
}
