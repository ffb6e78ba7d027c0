namespace Pitchwright.Game;

/// <summary>A round button with an icon and nothing else.</summary>
public sealed class IconButton : ClickArea
{
    private readonly Image _icon = new() { Place = Place.Centre, Width = 20, Height = 20, Tint = Theme.Text };

    public IconButton()
    {
        Size = new(38);
        Corners = 19;
        Background = Theme.Control;
        Children = [_icon];
    }

    public Sprite? Icon { get => _icon.Sprite; set => _icon.Sprite = value; }
}
