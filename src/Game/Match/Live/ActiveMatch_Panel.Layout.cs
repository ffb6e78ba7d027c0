namespace Pitchwright.Game;

public sealed partial class ActiveMatch_Panel
{
    private static readonly Colour Band = Theme.Ink.WithAlpha(0.6f);

    private readonly Label _score = new()
    {
        Width = 150,
        Height = 50,
        FontSize = Letter.Display,
        Weight = FontWeight.Bold,
        TextAlign = Align.Centre,
        Fit = true,
    };
    private readonly Chip _matchTimeDisplay = new() { Size = new(96, 24), Corners = 12, FontSize = Letter.Body, Colour = Theme.Text, AlignSelf = Align.Centre };
    private readonly PenaltyDisplay _shootoutDisplay = new() { Active = false };
    private readonly GoalBanner _goalBanner = new();
    private readonly Label _clipPlate = new()
    {
        Place = Place.TopLeft,
        AnchoredPosition = new(Space.Page, -Space.Page),
        Padding = (Space.Card, Space.Row),
        Corners = Corner.Control,
        Background = Theme.Ink.WithAlpha(0.85f),
        FontSize = 18,
        Weight = FontWeight.Bold,
        MaxWidth = 680,
        Wrap = true,
        Active = false,
    };

    private MatchDisplayPanel_Stats _stats = null!;
    private MatchDisplayPanel_Pitch _pitch = null!;
    private MatchDisplayPanel_Player _players = null!;
    private CommentaryManager _commentary = null!;
    private EventColumn _homeEvents = null!;
    private EventColumn _awayEvents = null!;
    private Tabs _views = null!;
    private PushButton _actionButton1 = null!;
    private PushButton _actionButton2 = null!;
    private PushButton _highlightsBtn = null!;
    private Dropdown _speedDropdown = null!;
    private Column _page = null!;

    protected override Element Build()
    {
        _page = new Column { Children = [Header(), Middle(), Buttons()] };
        hlViewer.Scored = CountOnClipPlate;
        return new Element { Children = [_page, hlViewer, _clipPlate] };
    }

    private static Row Side(Club club, bool home)
    {
        var badge = new ClubBadge { Size = new(56) };
        badge.SetBadge(club);
        var name = new Label
        {
            Text = club.ClubName,
            Grow = 1,
            FontSize = 22,
            Weight = FontWeight.Bold,
            Fit = true,
            TextAlign = home ? Align.End : Align.Start,
        };
        var shade = MatchKits.ShadeOf(home).WithAlpha(0.45f);
        return new()
        {
            Grow = 1,
            Gap = Space.Card,
            Padding = (Space.Card, 0),
            Align = Align.Centre,
            Background = home ? Fill.Across(shade, shade.WithAlpha(0)) : Fill.Across(shade.WithAlpha(0), shade),
            Children = home ? [name, badge] : [badge, name],
        };
    }

    private Column Header()
    {
        _matchTimeDisplay.Background = ClubTheme.Accent;
        var crowd = Utils.StringFormat(ScriptLocalization.StadiumAttendanceShort, MatchFacts.Venue(_fixture), _fixture.GetAttendance(false));
        var score = new Column { Justify = Align.Centre, Firm = true, Children = [_score, _matchTimeDisplay] };
        return new()
        {
            Firm = true,
            Background = Band,
            Children =
            [
                new Row { Height = 86, Children = [Side(_fixture._homeTeam!, home: true), score, Side(_fixture._awayTeam!, home: false)] },
                new Row
                {
                    Height = 28,
                    Gap = Space.Row,
                    Padding = (Space.Page, 0),
                    Align = Align.Centre,
                    Children =
                    [
                        CompetitionBadge.Of(_fixture._compID, 20),
                        new Label { Text = MatchFacts.Occasion(_fixture), Grow = 1, FontSize = 13, Colour = Theme.Quiet },
                        new Label { Text = crowd, Grow = 1, FontSize = 13, Colour = Theme.Quiet, TextAlign = Align.End },
                    ],
                },
            ],
        };
    }

    private Line Middle()
    {
        (_homeEvents, _awayEvents) = (new(_fixture._homeTeam!), new(_fixture._awayTeam!));
        (_pitch, _players, _stats) = (new(), new() { Active = false }, new() { Active = false });
        _commentary = new(_pitch, hlViewer);
        _views = new Tabs { Firm = true, Terms = [ScriptTerms.MatchDayPitch, ScriptTerms.MatchDayPlayers, ScriptTerms.Statistics], Changed = ShowView };
        var view = new Element { Grow = 1, Children = [_pitch, _players, _stats, _goalBanner] };
        var play = new Column { Grow = 1, Gap = Space.Row, Children = [_views, _shootoutDisplay, view, _commentary] };
        if (Stage!.IsPortrait)
        {
            _homeEvents.Grow = _awayEvents.Grow = 1;
            return new Column
            {
                Grow = 1,
                Gap = 12,
                Padding = (Space.Page, 12),
                Children = [play, new Row { Height = 380, Gap = 12, Children = [_homeEvents, _awayEvents] }],
            };
        }

        _homeEvents.Width = _awayEvents.Width = 250;
        return new Row { Grow = 1, Gap = 12, Padding = (Space.Page, 10), Children = [_homeEvents, play, _awayEvents] };
    }

    private Row Buttons()
    {
        _actionButton1 = new PushButton { Term = ScriptTerms.MakeChanges, Icon = Icons.Substitution, Clicked = MakeChanges_Pressed };
        _highlightsBtn = new PushButton
        {
            Term = HighlightTerms[0],
            Kind = ButtonKind.Quiet,
            Width = 150,
            Padding = (Space.Row, 0),
            Clicked = ToggleHighlights,
        };
        _speedDropdown = new Dropdown
        {
            Size = new(124, 42),
            Corners = Corner.Control,
            Hint = ScriptLocalization.MatchDaySpeed,
            Options = [.. SpeedTerms.Select(Localization.Text)],
            Changed = _matchEngine.SetSpeed,
        };
        _actionButton2 = new PushButton { Term = ScriptTerms.MatchDaySkip, Icon = Icons.Fast, Width = 180, Clicked = Skip_Pressed };
        return new()
        {
            Firm = true,
            Gap = 10,
            Padding = (Space.Page, 10),
            Background = Band,
            Children = [_actionButton1, new Element { Grow = 1 }, _highlightsBtn, _speedDropdown, _actionButton2],
        };
    }
}
