namespace Pitchwright.Game;

/// <summary>A job at a glance: the club, how hard it is, what the board want and have, and what they pay.</summary>
public sealed class JobCard : Card
{
    private readonly Column _facts = new() { Grow = 1, Gap = Space.Card };

    public JobCard() => (Gap, Children) = (Space.Card, [_facts, InterviewButton]);

    public PushButton InterviewButton { get; } = new()
    {
        Term = ScriptTerms.JobGoToInterview,
        Icon = Icons.Handshake,
        Kind = ButtonKind.Filled,
        Height = 50,
        FontSize = Letter.Lead,
    };

    public void Show(JobOffer? offer)
    {
        InterviewButton.Enabled = offer is not null;
        _facts.Children = offer is null
            ? [new TermLabel(ScriptTerms.Tap_on_a_job_for_more_details) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre }]
            : [new ClubBanner(offer.Club, Difficulty(offer.Stars)) { Grow = 2, MinHeight = 96 }, Facts(offer), PayFigures.Of(offer)];
    }

    private static Column Difficulty(int stars) => new()
    {
        Gap = 6,
        Align = Align.End,
        Firm = true,
        Children =
        [
            new Caption(ScriptTerms.Difficulty_Rating) { Colour = Theme.Text },
            new Row
            {
                Gap = 2,
                Children = [.. Enumerable.Range(0, 5).Select(star =>
                    new Image { Sprite = Icons.StarFull, Size = new(18), Tint = star < stars ? Theme.Coins : Colour.White.WithAlpha(0.2f) })],
            },
        ],
    };

    private static Column Facts(JobOffer offer)
    {
        var club = offer.Club;
        var money = club._financeController;
        var manager = new PersonLine { Padding = 0, Grow = 1 };
        manager.Show(club.GetStaffMember(StaffType.Manager)!);
        return new Column
        {
            Grow = 3,
            Gap = Space.Card,
            Children =
            [
                new Row
                {
                    Firm = true,
                    Gap = Space.Row,
                    Align = Align.Centre,
                    Children = [manager, .. Rated(ScriptTerms.Squad, club.GetClubRating()), .. Rated(ScriptTerms.Staff, club.GetStaffRating())],
                },
                new Row
                {
                    Grow = 1,
                    Gap = 24,
                    Children =
                    [
                        List(
                            new FactRow(ScriptTerms.Expectations, club.GetExpectedFinishAsString()),
                            new FactRow(ScriptTerms.League_Position, club.GetCurrentPositionString()),
                            new FactRow(ScriptTerms.Playing_Style, Utils.GetPlayingStyleString(club.PlayingStyle)),
                            new FactRow(ScriptTerms.Board_Style, club.GetBoardStyleString())),
                        List(
                            new FactRow(ScriptTerms.Financial_Health, money.GetFinancialHealthString() ?? ""),
                            new FactRow(ScriptTerms.Wage_Budget, MoneyLabel.Short(offer.WageBudget)),
                            new FactRow(ScriptTerms.Current_Wage_Bill, MoneyLabel.Short(money.GetTotalWageBill(true))),
                            new FactRow(ScriptTerms.MoneyLeftForTransfers, MoneyLabel.Short(offer.TransferFunds))),
                    ],
                },
            ],
        };
    }

    private static Element[] Rated(string term, int rating) =>
        [new TermLabel(term) { Colour = Theme.Quiet, Padding = new(Space.Row, 0, 0, 0), Firm = true }, new RatingChip { Rating = rating }];

    private static Column List(params IReadOnlyList<Element> rows) => new()
    {
        Grow = 1,
        Justify = Align.Fill,
        Padding = new(0, 0, 0, Space.Tight),
        Children = rows,
    };
}
