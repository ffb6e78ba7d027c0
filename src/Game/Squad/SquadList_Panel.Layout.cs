namespace Pitchwright.Game;

public sealed partial class SquadList_Panel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Squad };
    private readonly ClubBadge _badge = new() { Size = new(40) };
    private readonly Row _facts = new() { Grow = 1, Gap = Space.Row };
    private readonly Card _figures = new() { Firm = true, Padding = (Space.Card, Space.Row) };
    private readonly Tabs _squadButtonBar = new() { Terms = [ScriptTerms.SquadFirstTeam, ScriptTerms.SquadAll, ScriptTerms.SquadU23], Firm = true };
    private readonly Tabs _pageTabs = new() { Terms = [.. SquadColumns.Pages.Select(page => page.Term)], Height = 34, Firm = true };
    private readonly Column _side = new() { Gap = Space.Row };
    private readonly PushButton _managersReportBtn = new()
    {
        Term = ScriptTerms.View_Squad_Report,
        Icon = Icons.Tactics,
        Kind = ButtonKind.Quiet,
        Firm = true,
        Clicked = () => Screens.Show(ScreenID.SquadReport),
    };

    private Table<Player>[] _playerLists = [];
    private Line _summary = null!;

    protected override Element Build()
    {
        var isUpright = Stage!.IsPortrait;
        _playerLists = RunAsEditor ? [MakeList(SquadColumns.Editor)] : [.. SquadColumns.Pages.Select(page => MakeList(page.Columns))];
        (_pageTabs.Active, _pageTabs.Width, _pageTabs.Changed) = (!RunAsEditor, isUpright ? null : 300, ShowPage);
        ShowPage(0);
        Element[] tabs = [_pageTabs];
        Element[] cards = ID is null ? [] : [new PushButton { Term = ScriptTerms.SquadAsCards, Icon = Icons.Squad, Height = 34, Clicked = ShowCards }];
        (_title.Back, _title.Aside) = (ID is null ? GoToLastPanel : null, [.. isUpright ? [] : tabs, .. cards]);
        _squadButtonBar.Changed = ChooseView;
        _figures.Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [_badge, _facts] }];
        _summary = isUpright ? new Row { Gap = Space.Row } : new Column { Gap = Space.Row, Grow = 1 };
        _side.Children = [_squadButtonBar, _summary, _managersReportBtn];
        (_side.Width, _side.Firm) = (isUpright ? null : 236, true);
        Line page = isUpright ? new Column() : new Row();
        (page.Grow, page.Gap) = (1, Space.Card);
        var list = new Card { Grow = 1, Padding = 6, Gap = 0, Children = [.. isUpright ? tabs : [], .. _playerLists] };
        page.Children = [new Column { Grow = 1, Gap = Space.Row, Children = [_figures, list] }, _side];
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, page] };
    }

    private Table<Player> MakeList(IReadOnlyList<TableColumn<Player>> columns) => new(columns)
    {
        Grow = 1,
        EmptyTerm = ScriptTerms.SquadEmpty,
        Marked = player => player.IsOnLoan(),
        Clicked = RunAsEditor ? null : player => Screens.ShowPlayer(player),
    };

    private void ShowFigures(Club club, SquadSummary summary, bool ofFirstTeam) => _facts.Children =
    [
        new CardFigure(ScriptTerms.Rating)
        {
            Active = ofFirstTeam,
            Value = $"{club.GetClubRating()}",
            Colour = Shades.OfRating(club.GetClubRating()),
        },
        new CardFigure(ScriptTerms.Fitness) { Value = $"{summary.Fitness}", Colour = Shades.OfCondition(summary.Fitness) },
        new CardFigure(ScriptTerms.ColumnMorale)
        {
            Grow = 2,
            Value = summary.Morale is { } morale ? Utils.GetMoraleString(morale) : ScriptLocalization.Okay,
            Colour = summary.Morale is { } mood ? Shades.OfMorale(mood) : Theme.Middling,
        },
        new CardFigure(summary.IsShortOfPlayers ? ScriptTerms.Available_players_for_selection_is_very_low : ScriptTerms.Available)
        {
            Active = ofFirstTeam,
            Grow = summary.IsShortOfPlayers ? 1.8f : 1.2f,
            Value = $"{summary.Available}/{summary.Total}",
            Colour = summary.IsShortOfPlayers ? Theme.Poor : Theme.Text,
        },
        new CardFigure(ScriptTerms.SquadInjured) { Value = $"{summary.Injured}" },
        new CardFigure(ScriptTerms.SquadSuspended) { Value = $"{summary.Suspended}" },
        new CardFigure(ScriptTerms.Loaned_Out) { Active = ofFirstTeam, Value = $"{summary.LoanedOut}" },
    ];

    private static Card Box(string title, params IReadOnlyList<Element> rows) =>
        new() { Title = title, Grow = 1, Gap = 0, Justify = Align.Fill, MinHeight = 143, Children = rows };

    private static Card Strength(SquadSummary summary) => Box(ScriptTerms.SquadStrength,
        new Row
        {
            Children =
            [
                new Figure(ScriptTerms.Best_11_Rating) { Rating = summary.BestEleven },
                summary.HasReserves ? new Figure(ScriptTerms.Depth_Rating) { Rating = summary.Depth } : new Figure(ScriptTerms.Depth_Rating) { Value = "-" },
            ],
        },
        new TermLabel(!summary.HasReserves ? ScriptTerms.SquadHasNoReserves : summary.LacksDepth ? ScriptTerms.SquadLacksDepth : "")
        {
            FontSize = Letter.Small,
            Colour = Theme.Middling,
            Wrap = true,
            TextAlign = Align.Centre,
        });

    private static Card Positions(SquadSummary summary)
    {
        var card = Box(ScriptTerms.SquadPositions, [.. SquadDisplay_Panel.Sections.Select(section =>
        {
            var row = new MeterRow(section.Term, 84);
            row.Show(summary.Count(section.Role), 2f * summary.Count(section.Role) / Math.Max(1, summary.Total), Shades.OfRole(section.Role));
            return row;
        })]);
        card.Aside = $"{summary.Total}";
        return card;
    }

    private static Card Money(SquadSummary summary) => Box(ScriptTerms.OverviewMoney,
        new FactRow(ScriptTerms.Total_Squad_Value, MoneyLabel.Short(summary.Value)),
        new FactRow(ScriptTerms.TotalWeeklyWages, MoneyLabel.Short(summary.Wages)),
        new FactRow(ScriptTerms.Average_Wage, MoneyLabel.Short(summary.AverageWage)),
        new FactRow(ScriptTerms.Average_Age, $"{summary.AverageAge}"));

    private static Card U23Card(Staff manager)
    {
        var line = new PersonLine { Padding = 0, Aside = [new RatingChip { Rating = manager.Rating }] };
        line.Show(manager, "");
        return Box(ScriptTerms.U23Manager,
            line,
            new FactRow(ScriptTerms.Management_Style, Utils.GetPersonalityString(manager.Personality)),
            new FactRow(ScriptTerms.Formation, Utils.GetFormationString(manager.PreferredFormation)),
            new FactRow(ScriptTerms.ColumnStyle, Utils.GetPlayingStyleString(manager.PreferredPlaystyle)));
    }
}
