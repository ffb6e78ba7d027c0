namespace Pitchwright.Game;

/// <summary>One of several choices as a tile: a picture if it has one, a name, and a colour while it is on.</summary>
public sealed class ChoiceToggle : Toggle
{
    private readonly Label _name = new() { Grow = 1, Fit = true, Weight = FontWeight.Medium };
    private readonly Image _picture = new() { Size = new(26, 18), Active = false };

    public ChoiceToggle()
    {
        (Height, Corners) = (42, Corner.Control);
        Padding = new(Space.Row + 2, 0, Space.Tight, 0);
        Children = [new Row { Gap = Space.Row, Align = Align.Centre, Children = [_picture, _name] }];
        OnTurned(false);
    }

    public string Text { get => _name.Text; set => _name.Text = value; }

    public Sprite? Picture
    {
        get => _picture.Sprite;
        set
        {
            _picture.Sprite = value;
            _picture.Active = value is not null;
        }
    }

    protected override bool DrawsSwitch => false;

    protected override void OnEnabled() => OnTurned(IsOn);

    protected override void OnTurned(bool on)
    {
        Background = on ? ClubTheme.Accent : Theme.Control.WithAlpha(0.6f);
        Border = on ? Colour.White.WithAlpha(0.25f) : null;
    }
}
