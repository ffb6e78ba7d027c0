namespace Pitchwright.Game;

/// <summary>A club in a list of jobs. One that is out of reach is dimmed, and says what rating it asks.</summary>
public sealed class JobButton : ClickArea
{
    private const float WidestAside = 120;

    public JobButton(JobOffer offer)
    {
        (Offer, Height, Padding) = (offer, 62, (Space.Row + 2, 0));
        var club = offer.Club;
        var badge = new ClubBadge { Size = new(36, 40), Opacity = offer.IsWithinReach ? 1 : 0.4f };
        badge.SetBadge(club);
        var name = new Label { Text = club.ClubName, FontSize = 15, Weight = FontWeight.Medium, Colour = offer.IsWithinReach ? Theme.Text : Theme.Faint };
        Children =
        [
            new Row
            {
                Gap = 12,
                Align = Align.Centre,
                Children =
                [
                    badge,
                    new Column { Grow = 1, Gap = 2, Children = [name, Whereabouts(club)] },
                    offer.IsWithinReach ? Expectation(club) : Requirement(offer),
                ],
            },
        ];
    }

    public JobOffer Offer { get; }

    public bool IsSelected { set => Background = value ? ClubTheme.Lit : null; }

    private static Row Whereabouts(Club club) => new()
    {
        Gap = 6,
        Align = Align.Centre,
        Children =
        [
            new Image { Sprite = AvatarManager.Instance.GetCountryBadge((int)club.Country), Size = new(18, 12) },
            new Label { Text = LeagueAndPlace(club), FontSize = Letter.Small, Colour = Theme.Quiet },
        ],
    };

    private static string LeagueAndPlace(Club club) =>
        club.HasLeaguePlace ? $"{club._currentLeague!.Name()} ({club.GetCurrentPositionString()})" : club._currentLeague?.Name() ?? "";

    private static Column Expectation(Club club) => new()
    {
        Gap = 3,
        Align = Align.End,
        Firm = true,
        MaxWidth = WidestAside,
        Children =
        [
            new RatingChip { Rating = club.GetClubRating() },
            Remark(Utils.StringFormat(ScriptLocalization.Targets, club.GetExpectedFinishAsString()), Theme.Quiet),
        ],
    };

    private static Column Requirement(JobOffer offer) => new()
    {
        Gap = 4,
        Align = Align.End,
        Firm = true,
        MaxWidth = WidestAside,
        Children =
        [
            new Image { Sprite = Icons.Lock, Size = new(18), Tint = Theme.Faint },
            Remark(Utils.StringFormat(ScriptLocalization.RatingOfRequired, offer.RequiredRating), Theme.Faint),
        ],
    };

    private static Label Remark(string text, Colour colour) => new() { Text = text, FontSize = 11, TextAlign = Align.End, Colour = colour };
}
