/*
 * Builds a portrait card once in the constructor and refills it for each staff member handed to
 * Show. Show derives one shade from the person's club and uses it for both the fade and the plate,
 * so the picture runs into the text without an edge.
 */
namespace Pitchwright.Game;

/// <summary>A staff member under the floodlights, with his rating, role and name.</summary>
public sealed class StaffPortrait : Element
{
    private readonly Floodlights _ground = new() { View = Floodlights.Mast, Dim = 0.15f };
    /// <summary>
    /// Its foot stands 64 above the card's lower edge, so the 108 high plate covers the cut across
    /// the chest.
    /// </summary>
    private readonly Avatar _avatar = new() { Shoulders = true, Place = Place.BottomCentre, AnchoredPosition = new(0, 64), Size = new(340, 362) };
    private readonly RatingChip _rating = new() { Place = Place.TopRight, AnchoredPosition = new(-16), Size = new(68), Corners = 14, FontSize = 36 };
    private readonly Caption _role = new() { Colour = Theme.Coins, FontSize = Letter.Body };
    private readonly Label _name = new() { FontSize = 34, LineHeight = 1.2f, Weight = FontWeight.Black, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Label _origin = new() { FontSize = Letter.Lead };
    private readonly ClubBadge _badge = new() { Size = new(52) };
    private readonly Element _fade = new() { Height = 56 };
    private readonly Row _plate;

    public StaffPortrait()
    {
        (Clips, Corners) = (true, Corner.Card);
        _plate = new Row
        {
            Height = 108,
            Padding = new(Space.Page, 0, Space.Page, Space.Card),
            Gap = Space.Row,
            Align = Align.Centre,
            Children = [new Column { Grow = 1, Children = [_role, _name, _origin] }, _badge],
        };
        // Later children cover earlier ones, so the plate must follow the avatar.
        Children = [_ground, _avatar, new Column { Place = Place.Bottom, Children = [_fade, _plate] }, _rating];
    }

    public void Show(Staff staff)
    {
        var club = staff._currentClub;
        var shade = Colour.Lerp(club is null ? Theme.Control : ClubTheme.Of(club), Theme.Ink, 0.55f);
        _fade.Background = Fill.Down(shade.WithAlpha(0), shade);
        _plate.Background = Fill.Down(shade, Colour.Lerp(shade, Theme.Ink, 0.5f));
        // Without a club the ground falls back to the user's, while the shade falls back to a
        // neutral colour.
        _ground.SetClub(club ?? MyClub);
        _avatar.SetStaff(staff);
        _badge.SetBadge(club);
        // SetBadge gives a plain badge for no club, so it is hidden here.
        _badge.Active = club is not null;
        _rating.Rating = staff.Rating;
        _role.Text = Localization.Capitals(Utils.GetRoleString(staff.Position) ?? "");
        _name.Text = staff.Name;
        _origin.Text = $"{Localization.Text(staff.Nationality)} · {Utils.StringFormat(ScriptLocalization.Aged, staff.GetAge())}";
    }

    /// <summary>
    /// Asks for no room; the size must come from outside.
    /// </summary>
    protected override Vector2 Measure(float width, float height) => Vector2.Zero;
}
