namespace Pitchwright.Game;

public sealed partial class HomeScreen_Panel
{
    private readonly TitleBar _title = new();
    private readonly MatchBanner _nextMatch = new();
    private readonly TermLabel _formCaption = new(ScriptTerms.HomeOurForm) { Colour = Theme.Quiet };
    private readonly TermLabel _nextCaption = new(ScriptTerms.Next_Match) { Grow = 1, Colour = Theme.Quiet };
    private readonly FormMarks _matchHistory = new(), _lastForm = new();
    private readonly ClubBadge _restingBadge = new() { Size = new(72) };
    private readonly Card _noMatch = new() { Align = Align.Centre, Justify = Align.Centre };
    private readonly AdvanceButton _advance = new();
    private readonly InboxSnapshotPanel _inbox = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Inbox) };
    private readonly LeagueSnapshotPanel _leagePanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Leagues) };
    private readonly FixturesSnapshotPanel _fixturePanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Fixtures) };
    private readonly FinancialSnapshotPanel _financePanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Finances) };
    private readonly FansSnapshotPanel _fansPanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.MatchDayIncome) };
    private readonly BoardSnapshotPanel _boardPanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Board) };
    private readonly StaffSquadSnapshotPanel _squadStaffPanel = new() { Grow = 1, Clicked = () => Screens.Show(ScreenID.Squad) };

    protected override Element Build()
    {
        _nextMatch.Below = [_formCaption, _matchHistory, _nextCaption];
        _noMatch.Children = [_restingBadge, new TermLabel(ScriptTerms.HomeNoMatch) { FontSize = Letter.Title, Weight = FontWeight.Bold }, _lastForm];
        var banner = new Element { Grow = 1, Children = [_nextMatch, _noMatch] };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, .. Stage!.IsPortrait ? Upright(banner) : Wide(banner)] };
    }

    private void PutFormBelowOurBadge(bool atHome) =>
        (_nextCaption.SiblingIndex, _nextCaption.TextAlign) = atHome ? (_nextMatch.Below.Count - 1, Align.End) : (0, Align.Start);

    private Element[] Wide(Element banner) =>
    [
        Tier(1, banner, new Column { Width = 378, Gap = Space.Card, Children = [_inbox, _advance] }),
        Tier(1, _leagePanel, _fixturePanel, _financePanel),
        Tier(0, _boardPanel, _fansPanel, _squadStaffPanel),
    ];

    private Element[] Upright(Element banner) =>
    [
        banner,
        Tier(1, _leagePanel, _fixturePanel),
        Tier(0, _inbox, _financePanel),
        Tier(0, _boardPanel, _fansPanel),
        Tier(0, _squadStaffPanel),
        _advance,
    ];

    private static Row Tier(float grow, params IReadOnlyList<Element> tiles) => new() { Grow = grow, Firm = grow == 0, Gap = Space.Card, Children = tiles };
}
