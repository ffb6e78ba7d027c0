namespace Pitchwright.Game;

public sealed partial class TeamSelection_Panel
{
    private readonly PlayerInfoView _playerInfoPanel = new();
    private readonly StaffSpeech _managerSpeech =
        UsersRole.IsManager ? new(StaffType.AssistantManager, ScriptTerms.Assistant_Manager) : new(StaffType.Manager, ScriptTerms.Manager);
    private readonly StaffSpeech _scoutSpeech = new(StaffType.Scout, ScriptTerms.Scout);
    private readonly Grid _backupContainer = new() { CellWidth = 92, CellHeight = 88, Gap = 10 };
    private readonly TermLabel _nobodyLeftOut = new(ScriptTerms.LineUpNobodyLeftOut) { Wrap = true, Colour = Theme.Quiet };
    private readonly Label _missing = new() { Colour = Theme.Bad, Weight = FontWeight.Medium, Wrap = true, TextAlign = Align.Centre, Firm = true };
    private List<PlayerSelectMarker> _allMarkers = [];
    private List<PlayerSelectMarker> _oppStartingEleven = [];
    private LineUpPitch _pitchDisplay = null!;
    private LineUpPitch _oppPitchDisplay = null!;
    private SideComparison _comparison = null!;
    private TacticsChoice _tactics = null!;
    private Tabs _sides = null!;
    private Line teamSelectPopUp = null!;
    private Line changesBtnGroup = null!;
    private PushButton _restPlayersBtn = null!;
    private PushButton _makeChanges = null!;
    private PushButton _confirm = null!;

    protected override Element Build()
    {
        _allMarkers = [.. Enumerable.Range(0, LineUp.Places).Select(NewMarker)];
        _oppStartingEleven = [.. Enumerable.Range(0, MatchSquad.Size).Select(NewMarker)];
        _pitchDisplay = new([.. _allMarkers]);
        _oppPitchDisplay = new(_oppStartingEleven) { Active = false };
        _comparison = new(Sheet, atHome: fixture._homeTeam == Sheet.Club);
        _sides = new Tabs { Width = 280, Terms = [ScriptTerms.LineUpOurSide, ScriptTerms.LineUpTheirSide], Changed = ShowSide };
        _makeChanges = new PushButton { Term = ScriptTerms.MakeChanges, Icon = Icons.Substitution, Clicked = MakeChanges };
        _confirm = new PushButton { Term = ScriptTerms.ConfirmSquad, Kind = ButtonKind.Filled, Height = 52, FontSize = 18, Clicked = Confirm };
        teamSelectPopUp = Part(_managerSpeech, _scoutSpeech);
        changesBtnGroup = Part(Tactics(), LeftOut());
        changesBtnGroup.Active = false;
        var title = new TitleBar { Title = ScriptTerms.Team_Selection, Subtitle = MatchFacts.Occasion(fixture), Aside = [_sides] };
        return new DragBoard
        {
            Padding = (Space.Page, Space.Card),
            Accepts = Accepts,
            Dropped = PlayerDropped,
            Children = [Stage!.IsPortrait ? Upright(title) : Wide(title)],
        };
    }

    private Row Wide(TitleBar title) => new()
    {
        Gap = Space.Card,
        Children =
        [
            new Column { Grow = 1, Gap = Space.Row, Children = [title, _pitchDisplay, _oppPitchDisplay] },
            new Column
            {
                Width = 372,
                Gap = 10,
                Children = [_comparison, _playerInfoPanel, teamSelectPopUp, changesBtnGroup, _missing, _makeChanges, _confirm],
            },
        ],
    };

    private Column Upright(TitleBar title)
    {
        (_makeChanges.Height, _makeChanges.Grow, _confirm.Grow) = (_confirm.Height, 1, 1);
        (teamSelectPopUp.Height, changesBtnGroup.Height) = (150, 190);
        var buttons = new Row { Gap = 10, Firm = true, Children = [_makeChanges, _confirm] };
        return new()
        {
            Gap = 10,
            Children = [title, _comparison, _pitchDisplay, _oppPitchDisplay, _playerInfoPanel, teamSelectPopUp, changesBtnGroup, _missing, buttons],
        };
    }

    /// <summary>Two cards that share what room is left; upright they stand side by side.</summary>
    private Line Part(params Element[] cards) =>
        Stage!.IsPortrait ? new Row { Gap = 10, Children = cards } : new Column { Grow = 1, Gap = 10, Children = cards };

    private Column Tactics()
    {
        _tactics = new(Sheet, TacticsChanged) { Columns = Stage!.IsPortrait ? 2 : 3 };
        _restPlayersBtn = new PushButton { Grow = 1, Height = 38, Clicked = ToggleRestPlayers };
        var pick = new PushButton { Term = ScriptTerms.Auto_Pick, Grow = 1, Height = 38, Clicked = Autopick };
        var buttons = new Row { Gap = Space.Row, Children = [pick, _restPlayersBtn] };
        return new() { Grow = Stage.IsPortrait ? 1 : 0, Firm = true, Gap = Space.Row, Justify = Align.Fill, Children = [_tactics, buttons] };
    }

    private DragItem LeftOut() => new()
    {
        Grow = 1,
        Movable = false,
        Corners = Corner.Card,
        Children =
        [
            new Card
            {
                Title = ScriptTerms.LineUpLeftOut,
                Padding = 10,
                Gap = 2,
                Children = [_nobodyLeftOut, new ScrollView { Grow = 1, Content = _backupContainer }],
            },
        ],
    };
}
