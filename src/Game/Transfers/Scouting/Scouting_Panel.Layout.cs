/*
 * Puts the scout's portrait and his searches on one page, with a title bar before it and a notice
 * for users without a club after it. Build creates both page and notice; OnShow then activates one
 * of them, and fills the portrait and the reach line only if there is a club. The searches need no
 * filling from here, as ScoutPanel does that itself.
 */
namespace Pitchwright.Game;

public sealed partial class Scouting_Panel
{
    private Line _page = null!;
    private StaffPortrait _scout = null!;
    private PersonLine _reach = null!;
    private Element _noClub = null!;

    protected override Element Build()
    {
        _scout = Stage!.IsPortrait ? new() { Height = 480 } : new() { Width = 380 };
        // Line is the common type, since the page is a column in portrait and a row otherwise.
        _page = Stage.IsPortrait ? new Column() : new Row();
        (_page.Grow, _page.Gap, _page.Children) = (1, Space.Card, [_scout, BuildSearches()]);
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                new TitleBar { Title = ScriptTerms.ScoutingTitle, Back = GoToLastPanel },
                _page,
                _noClub = new TermLabel(ScriptTerms.NeedsClubToDeal) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre },
            ],
        };
    }

    private Column BuildSearches() => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Children =
        [
            new ScoutPanel { Grow = 1 },
            new Card { Padding = Space.Row, Children = [_reach = new PersonLine()] },
            new PushButton { Term = ScriptTerms.Shortlisted_Players, Icon = Icons.Star, Height = 48, Clicked = () => Screens.Show(ScreenID.Shortlist) },
        ],
    };
}
