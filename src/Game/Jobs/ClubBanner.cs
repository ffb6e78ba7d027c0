namespace Pitchwright.Game;

/// <summary>A club on its own colour: badge, name, country and league, and whatever is to stand at the right.</summary>
public sealed class ClubBanner : Row
{
    public ClubBanner(Club club, params IReadOnlyList<Element> aside)
    {
        (Padding, Gap, Align, Corners) = ((Space.Card + 2, Space.Row), Space.Card, Align.Centre, Corner.Control);
        Background = Fill.Slanted(ClubTheme.Of(club), Colour.Lerp(ClubTheme.Of(club), Theme.Page, 0.8f));
        var badge = new ClubBadge { Size = new(76, 84) };
        badge.SetBadge(club);
        var flag = new Image
        {
            Sprite = AvatarManager.Instance.GetCountryBadge((int)club.Country),
            Size = new(21, 14),
            Hint = Utils.GetCountryString(club.Country),
        };
        Children =
        [
            badge,
            new Column
            {
                Grow = 1,
                Gap = 2,
                Children =
                [
                    new Label { Text = club.ClubName, FontSize = Letter.Headline, Weight = FontWeight.Black, Fit = true, SmallestFontSize = Letter.Lead },
                    new Row
                    {
                        Gap = Space.Row,
                        Align = Align.Centre,
                        Children = [flag, new Label { Text = club._currentLeague?.Name() ?? Utils.GetCountryString(club.Country) }],
                    },
                ],
            },
            .. aside,
        ];
    }
}
