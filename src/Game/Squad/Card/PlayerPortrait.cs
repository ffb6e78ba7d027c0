/*
 * Draws a player's portrait in front of a stadium, with his rating and position in one corner,
 * notices in the other, and a plate with name and badge at the bottom. The constructor stacks the
 * layers once. Show then recolours them for the club, fills in the player and makes the notices
 * anew, so nothing of the player before remains.
 */
namespace Pitchwright.Game;

/// <summary>A player under the floodlights, with his rating, his name, and whatever is the matter with him.</summary>
public sealed class PlayerPortrait : Element
{
    private readonly Floodlights _ground = new() { View = Floodlights.Mast, Dim = 0.15f };
    /// <summary>
    /// It stands 56 above the bottom edge while the plate is 80 high, so the plate overlaps it by
    /// 24 and the fade covers the next 56.
    /// </summary>
    private readonly Avatar _avatar = new() { Shoulders = true, Place = Place.BottomCentre, AnchoredPosition = new(0, 56), Size = new(350, 373) };
    private readonly RatingChip _overallRating = new() { Size = new(68), Corners = Corner.Card, FontSize = 36 };
    private readonly RoleChip _position = new() { Size = new(68, 26), Corners = Corner.Small, FontSize = Letter.Body };
    private readonly Column _notices = new() { Place = Place.TopRight, AnchoredPosition = new(-12, -16), Width = 216, Gap = 4, Align = Align.End };
    private readonly Label _name = new() { FontSize = 32, LineHeight = 1.2f, Weight = FontWeight.Black, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Label _origin = new() { Fit = true, SmallestFontSize = 11 };
    private readonly ClubBadge _badge = new() { Size = new(46) };
    private readonly Element _fade = new() { Height = 56 };
    private readonly Row _plate;

    public PlayerPortrait()
    {
        (Clips, Corners) = (true, Corner.Card);
        _plate = new Row
        {
            Height = 80,
            Padding = new(16, 0, Space.Card, Space.Card),
            Gap = Space.Row,
            Align = Align.Centre,
            Children = [new Column { Grow = 1, Children = [_name, _origin] }, _badge],
        };
        // The order is that of the layers, from the ground at the back to the notices in front.
        Children =
        [
            _ground,
            _avatar,
            new Column { Place = Place.Bottom, Children = [_fade, _plate] },
            new Column { Place = Place.TopLeft, AnchoredPosition = new(16, -16), Gap = 6, Children = [_overallRating, _position] },
            _notices,
        ];
    }

    public void Show(Player player, Club? club)
    {
        // The club's colour, or the plain control colour without a club, goes 55 per cent of the
        // way to the ink to make a darker ground for the text.
        var shade = Colour.Lerp(club is null ? Theme.Control : ClubTheme.Of(club), Theme.Ink, 0.55f);
        // The fade ends in the very shade the plate begins with, so no edge shows between them.
        _fade.Background = Fill.Down(shade.WithAlpha(0), shade);
        _plate.Background = Fill.Down(shade, Colour.Lerp(shade, Theme.Ink, 0.5f));
        _ground.SetClub(club);
        _avatar.SetPlayer(player);
        _badge.SetBadge(club);
        (_overallRating.Rating, _position.Position, _position.Hint) = (player.Overall, player.Position, Player.GetExactRoleString(player.Position));
        _name.Text = player.PlayerName;
        _origin.Text = $"{Localization.Text(player.Nationality)} · {player.GetRoleString()} · {Utils.StringFormat(ScriptLocalization.Aged, player.GetAge())}";
        _notices.Children = [.. GetNotices(player)];
    }

    /// <summary>
    /// Asks for no room of its own, so the large avatar does not stretch the layout; the size comes
    /// from the width set by the panel and from the row around it.
    /// </summary>
    protected override Vector2 Measure(float width, float height) => Vector2.Zero;

    /// <summary>
    /// Several notices can hold at once, and they are listed in this order: injury, ban, loan,
    /// retraining. A player with none of them leaves the column empty.
    /// </summary>
    private static IEnumerable<Element> GetNotices(Player player)
    {
        if (player.IsInjured())
        {
            var time = player.GetEstimatedDaysLeftUntilRecoveryString();
            yield return Notice(Utils.StringFormat(ScriptLocalization.InjuredExpectedReturn, time), Icons.Injury, Theme.Bad);
        }

        if (player.IsSuspended())
            yield return Notice(Utils.StringFormat(ScriptLocalization.Suspension, player.GetBanDuration()), Icons.Card, Theme.Bad);
        // The lender is looked up by LastClubID, and if no club is found the notice is left out.
        if (player.IsOnLoan() && DataManager.Instance.GetClub(player.LastClubID) is { } lender)
            yield return Notice(Utils.StringFormat(ScriptLocalization.OnLoanFrom, lender.ClubName), Icons.Handshake, Theme.Information);
        // Retraining is already the finished text, and null when there is nothing to tell.
        if (new PlayerActions(player).Retraining is { } retraining)
            yield return Notice(retraining, Icons.Training, Theme.Information);
    }

    /// <summary>
    /// Of the column's 216 the icon takes 16 and the gap 6, which leaves 194 before the side
    /// padding. The limit of 176 makes longer texts wrap within that.
    /// </summary>
    private static Row Notice(string text, Sprite icon, Colour colour) => new()
    {
        Padding = (Space.Row, 5),
        Gap = 6,
        Align = Align.Centre,
        Corners = Corner.Small,
        Background = Theme.Ink.WithAlpha(0.85f),
        Children =
        [
            new Image { Sprite = icon, Tint = colour, Size = new(16) },
            new Label { Text = text, FontSize = 13, Weight = FontWeight.Medium, Wrap = true, MaxWidth = 176 },
        ],
    };
}
