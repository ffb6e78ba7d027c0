/*
 * Holds the elements of the staff card and arranges them as a small tile or as a large portrait.
 * The constructor calls one of the two builders; both work on the same fields, adjust their sizes
 * and end in Plate. The texts and colours come later, from Show.
 */
namespace Pitchwright.Game;

public sealed partial class StaffDataCard
{
    private readonly Avatar _avatar = new() { Shoulders = true, Width = null, Height = null };
    private readonly RatingChip _rating = new() { Place = Place.TopRight, AnchoredPosition = new(-10, -10), Weight = FontWeight.Black };
    private readonly Caption _role = new() { Fit = true, SmallestFontSize = 10 };
    private readonly Label _name = new() { Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Small };
    private readonly MoraleLabel _morale = new() { FontSize = 13 };
    private readonly Label _until = new() { FontSize = 13, TextAlign = Align.End };
    /// <summary>
    /// Starts hidden; Show brings it up when a handler is set and the post has a proper holder.
    /// </summary>
    private readonly IconButton _rename = new() { Icon = Icons.Edit, Place = Place.TopLeft, AnchoredPosition = new(8, -8), Active = false };
    private readonly Element _wall = new();
    private readonly Row _terms = new() { MinHeight = 22, Gap = Space.Tight };
    private readonly Column _plate = new() { Firm = true };
    /// <summary>
    /// Set by BuildPortrait alone and so null on a tile, which is why ShowColours may run for large
    /// cards only.
    /// </summary>
    private Floodlights? _floodlights;

    private Column BuildTile()
    {
        (_rating.Size, _rating.FontSize, _name.FontSize) = (new(38, 32), 19, Letter.Lead);
        (_wall.Grow, _wall.Padding, _wall.Children) = (1, new(0, 2, 0, 0), [_avatar, _rating]);
        return new Column { Children = [_wall, Plate(new(12, 6, 12, 8))] };
    }

    /// <summary>
    /// Here _wall is not the background but a strip 48 high at the foot of the avatar, which
    /// ShowColours fades into the plate's colour.
    /// </summary>
    private Element BuildPortrait()
    {
        (_rating.Size, _rating.FontSize, _rating.Corners, _name.FontSize) = (new(54, 46), Letter.Headline, 12, Letter.Headline);
        (_role.Colour, _morale.FontSize, _until.FontSize) = (Theme.Coins, Letter.Body, Letter.Body);
        (_wall.Place, _wall.Height) = (Place.Bottom, 48);
        return new Element
        {
            Children =
            [
                _floodlights = new Floodlights { View = Floodlights.Mast, Dim = 0.1f },
                new Column { Children = [new Element { Grow = 1, Padding = new(0, 24, 0, 0), Children = [_avatar, _wall] }, Plate(new(16, 0, 16, 14))] },
                _rating,
            ],
        };
    }

    /// <summary>
    /// Fills and returns the one shared _plate, not a new column, so a card can place it only once.
    /// </summary>
    private Column Plate(Edges padding)
    {
        _plate.Padding = padding;
        _terms.Children = [_morale, _until];
        _plate.Children = [_role, _name, _terms];
        return _plate;
    }
}
