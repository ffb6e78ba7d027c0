/*
 * Builds the results page: a banner of the user's match above today's other results in its
 * competition, the rotating league tables, and a news bar at the foot. Upright, the tables come
 * below the results; otherwise they stand beside them.
 */
namespace Pitchwright.Game;

public sealed partial class PMResults_Panel
{
    /// <summary>
    /// Null until Build has run, so nothing may touch it earlier.
    /// </summary>
    private PushButton _continueButton = null!;

    protected override Element Build()
    {
        var fixtureList = new FixtureList { Grow = 1, _todayOnly = true };
        // Ties the list to the competition of this fixture, which the heading above it names too.
        fixtureList.SetCompetitionID(fixture._compID);
        var competitionText = new Label { Text = MatchFacts.Occasion(fixture), Grow = 1, FontSize = Letter.Lead, Weight = FontWeight.Bold };
        var heading = new Row
        {
            Padding = (10, 4),
            Gap = 10,
            Align = Align.Centre,
            Firm = true,
            Children = [CompetitionBadge.Of(fixture._compID, 32), competitionText],
        };
        var banner = new MatchBanner { Height = 160, Firm = true };
        banner.Show(fixture, MatchFacts.Venue(fixture));
        var results = new Column { Grow = 1, Gap = 12, Children = [banner, new Card { Grow = 1, Padding = 6, Gap = 2, Children = [heading, fixtureList] }] };
        Line sides = Stage!.IsPortrait ? new Column() : new Row();
        (sides.Grow, sides.Gap, sides.Children) = (1, 12, [results, new PMLeagueTable_Panel { Grow = 1 }]);
        // Starts inactive, so the user can't move on with it until it is switched on.
        _continueButton = new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Active = false, Clicked = ContinuePressed };
        // The button row has a fixed height of 50, the same that MatchButtons gives its buttons,
        // which holds its place while the button is inactive.
        var page = new Column
        {
            Grow = 1,
            Padding = (Space.Page, Space.Row),
            Gap = 10,
            Children = [new TitleBar { Title = ScriptTerms.RESULTS }, sides, new MatchButtons(_continueButton) { Height = 50 }],
        };
        return new Column { Children = [page, new NewsBar { newsType = NewsBar.NewsType.results }] };
    }
}
