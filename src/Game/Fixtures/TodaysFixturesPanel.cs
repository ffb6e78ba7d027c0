namespace Pitchwright.Game;

/// <summary>On a match day: the user's match, and all others of the same competition.</summary>
public sealed class TodaysFixturesPanel : BasePanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Todays_Fixtures };
    private readonly MatchBanner _banner = new() { Height = 180, Firm = true };
    private readonly CompetitionBadge _competitionBadge = new() { Size = new(32) };
    private readonly Label _competitionName = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold, Grow = 1 };
    private readonly FixtureList _todaysFixtures = new() { Grow = 1, _todayOnly = true };

    /// <summary>Goes on to the preview of the teams.</summary>
    public required Action Continue { get; init; }

    protected override void OnShow()
    {
        if (GameController.Instance?._todaysFixture is not { } fixture)
            return;

        var id = fixture._compID;
        _competitionName.Text = CompetitionManager.Instance.GetCompetitionName(id);
        _competitionBadge.SetCompetition(id);
        _banner.Show(fixture, MatchFacts.RoundSoFar(fixture));
        _todaysFixtures.Show(FixtureManager.Instance.GetFixturesForCompetitionForDate(id, Today));
    }

    protected override Element Build()
    {
        _title.Back = GoToLastPanel;
        var heading = new Row { Padding = (10, 4), Gap = 10, Align = Align.Centre, Firm = true, Children = [_competitionBadge, _competitionName] };
        var page = new Column
        {
            Width = Stage!.IsPortrait ? 680 : 860,
            Grow = 1,
            AlignSelf = Align.Centre,
            Gap = Space.Card,
            Children =
            [
                _banner,
                new Card { Grow = 1, Padding = 6, Gap = 2, Children = [heading, _todaysFixtures] },
                new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Height = 50, FontSize = Letter.Lead, Clicked = Continue },
            ],
        };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, page] };
    }
}
