namespace Pitchwright.Game;

/// <summary>The user's squad as cards, from the goalkeepers to the forwards.</summary>
public sealed class SquadDisplay_Panel : BasePanel
{
    private readonly Column _container = new() { Gap = Space.Row };

    public static IReadOnlyList<(PlayerRole Role, string Term)> Sections { get; } =
    [
        (PlayerRole.GoalKeeper, ScriptTerms.Goalkeepers),
        (PlayerRole.Defender, ScriptTerms.Defenders),
        (PlayerRole.Midfielder, ScriptTerms.Midfielders),
        (PlayerRole.Forward, ScriptTerms.Attackers),
    ];

    protected override void OnShow()
    {
        MyClub?._squadController.UpdateSquadStatuses();
        _container.Children =
            [.. Sections.SelectMany(section => MakeSection(section.Term, MyClub is { } club ? SquadSummary.GetSection(club, section.Role) : []))];
    }

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar
            {
                Title = ScriptTerms.Squad,
                Aside = [new PushButton { Term = ScriptTerms.SquadAsList, Icon = Icons.League, Height = 34, Clicked = ShowList }],
            },
            new ScrollView { Grow = 1, Content = _container },
        ],
    };

    private Element[] MakeSection(string term, List<Player> players) =>
    [
        new Caption(term) { Padding = new(2, 4, 0, 0) },
        players.Count == 0
            ? new TermLabel(ScriptTerms.SquadEmpty) { Colour = Theme.Faint }
            : new Grid { Columns = Stage!.IsPortrait ? 2 : 4, Gap = Space.Row, Children = [.. players.Select(player => new SquadDisplayPanel_Entry(player))] },
    ];

    private void ShowList() => GetParentGroup()!.ShowPanel(PanelManager.Instance.Get(ScreenID.Squad)!, storePrevious: false);
}
