/*
 * Shows a shirt sprite fetched from AvatarManager for a pattern and two colours, and fetches it
 * again through SetColors whenever either changes.
 */
namespace Pitchwright.Game;

/// <summary>A club's shirt.</summary>
public sealed class KitColorer : Image
{
    private int _style;
    private Colour _first = Colour.Grey;
    private Colour _second = Colour.White;

    public KitColorer() => (Width, Height) = (64, 64);

    /// <summary>The pattern, 0 to 7.</summary>
    public int Style
    {
        get => _style;
        set
        {
            _style = value;
            SetColors(_first, _second);
        }
    }

    public void SetKit(Club club)
    {
        // Sets the field, not Style, whose setter would first fetch a sprite in the old colours.
        _style = club.KitStyle;
        SetColors(Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));
    }

    public void SetColors(Colour color1, Colour color2)
    {
        (_first, _second) = (color1, color2);
        Sprite = AvatarManager.Instance.Kit(_style, color1, color2);
    }
}
