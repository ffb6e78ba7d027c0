/*
 * Shows one fixture as a banner: two tinted halves, and a column that holds the occasion and date,
 * the two clubs with the score between them, and a row the owner fills through Below. The
 * constructor builds this tree once, and Show only rewrites texts, colours and backgrounds, so one
 * banner can show fixture after fixture. Show leaves Below alone; what it holds stays until the
 * owner sets it again.
 */
namespace Pitchwright.Game;

/// <summary>Two clubs face to face, each on its own colour, with the score between them once there is one.</summary>
public sealed class MatchBanner : Element
{
    private const float Glow = 0.62f;

    /// <summary>
    /// The home half ends at the middle of the width and the away half starts there, so the two
    /// colours meet without overlapping.
    /// </summary>
    private readonly Element _homeSide = new() { AnchorMax = new(0.5f, 1) };
    private readonly Element _awaySide = new() { AnchorMin = new(0.5f, 0) };
    private readonly Side _home = new();
    private readonly Side _away = new();
    private readonly Label _score = new() { FontSize = Letter.Title, Colour = Theme.Quiet, TextAlign = Align.Centre };
    private readonly Label _occasion = Small(Align.Start);
    private readonly Label _date = Small(Align.End);
    private readonly Row _below = new() { Gap = Space.Row, Align = Align.Centre };

    public MatchBanner()
    {
        (Corners, Clips, Border, Background) = (Corner.Card, true, Theme.Edge, Theme.Page);
        Children =
        [
            _homeSide,
            _awaySide,
            new Column
            {
                Padding = Space.Card,
                Children =
                [
                    new Row { Gap = Space.Card, Children = [_occasion, _date] },
                    new Row { Grow = 1, Align = Align.Centre, Children = [_home, _score, _away] },
                    _below,
                ],
            },
        ];
    }

    /// <summary>What stands at the lower edge: form marks, the ground.</summary>
    public IReadOnlyList<Element> Below { get => _below.Children; set => _below.Children = value; }

    public void Show(Fixture fixture, string occasion)
    {
        _occasion.Text = Localization.Capitals(occasion);
        _date.Text = Localization.Capitals(DateText.DayOfSeason(fixture._matchDate));
        _home.Show(fixture._homeTeam);
        _away.Show(fixture._awayTeam);
        // The two fills name their colours in mirrored order: each club's is strongest, at 0.62,
        // on its outer edge and fades to nothing towards the middle, where the score stands.
        _homeSide.Background = Fill.Across(ColourOf(fixture._homeTeam).WithAlpha(Glow), Colour.Clear);
        _awaySide.Background = Fill.Across(Colour.Clear, ColourOf(fixture._awayTeam).WithAlpha(Glow));
        // Text, size, weight and colour are set in both cases, so nothing of a played match
        // lingers when the next fixture has no score yet.
        _score.Text = fixture._played ? NumberText.Score(fixture.HomeMatchScore, fixture.AwayMatchScore) : ScriptLocalization.v;
        (_score.FontSize, _score.Weight, _score.Colour) = fixture._played
            ? (Letter.Display, FontWeight.Bold, Theme.Text)
            : (Letter.Title, FontWeight.Regular, Theme.Quiet);
    }

    /// <summary>
    /// A side without a club gets the neutral control colour, as Side.Show gives it a dash for a
    /// name.
    /// </summary>
    private static Colour ColourOf(Club? club) => club is null ? Theme.Control : ClubTheme.Of(club);

    private static Label Small(Align align) => new() { FontSize = Letter.Small, Weight = FontWeight.Medium, Grow = 1, TextAlign = align };

    private sealed class Side : Column
    {
        private readonly ClubBadge _badge = new() { Size = new(72), AlignSelf = Align.Centre };
        private readonly Label _name =
            new() { FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true, SmallestFontSize = Letter.Body };

        public Side()
        {
            (Grow, Gap) = (1, 10);
            Children = [_badge, _name];
        }

        public void Show(Club? club)
        {
            _badge.SetBadge(club);
            _name.Text = club?.ClubName ?? "-";
        }
    }
}
