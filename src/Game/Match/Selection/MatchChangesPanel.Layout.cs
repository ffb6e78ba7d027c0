namespace Pitchwright.Game;

public sealed partial class MatchChangesPanel
{
    private readonly PlayerInfoView _playerInfoPanel = new();
    private readonly Label _remainingChangesText = new() { Weight = FontWeight.Bold };
    private readonly TermLabel _managersThoughts = new() { Wrap = true, FontSize = 18, Weight = FontWeight.Medium };
    private List<PlayerChangeMarker> _allMarkers = [];
    private TitleBar _title = null!;
    private LineUpPitch _pitchDisplay = null!;
    private TacticsChoice _tactics = null!;
    private Dropdown _playstyle = null!;
    private PushButton _confirm = null!;

    protected override Element Build()
    {
        var upright = Stage!.IsPortrait;
        _allMarkers = [.. Enumerable.Range(0, LineUp.Places).Select(NewMarker)];
        _pitchDisplay = new(_allMarkers, _remainingChangesText);
        _title = new TitleBar { Title = ScriptTerms.MatchDayChanges, Back = Cancel };
        _tactics = new(Changes, Refresh) { Columns = upright ? 4 : 2 };
        PlayStyle[] styles = [PlayStyle.Possession, PlayStyle.Direct, PlayStyle.LongBall, PlayStyle.Counter];
        _playstyle = _tactics.Offer(
            ScriptTerms.MatchDayStyle, [.. styles.Select(style => Utils.GetPlayingStyleString(style))], chosen => Changes.PlayStyle = styles[chosen]);
        _confirm = new PushButton { Term = ScriptTerms.MatchDayConfirmChanges, Kind = ButtonKind.Filled, Height = 52, FontSize = 18, Clicked = Confirm };
        Element[] controls =
        [
            Manager(upright),
            _playerInfoPanel,
            new Card { Firm = true, Children = [_tactics] },
            new Row
            {
                Gap = 10,
                Firm = true,
                Children =
                [
                    new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Grow = 1, Clicked = Cancel },
                    new PushButton { Term = ScriptTerms.Reset, Grow = 1, Clicked = StartAgain },
                ],
            },
            _confirm,
        ];
        Line page = upright
            ? new Column { Gap = 10, Children = [_title, _pitchDisplay, .. controls] }
            : new Row
            {
                Gap = Space.Card,
                Children =
                    [new Column { Grow = 1, Gap = Space.Row, Children = [_title, _pitchDisplay] }, new Column { Width = 372, Gap = 10, Children = controls }],
            };
        return new DragBoard
        {
            Padding = (Space.Page, Space.Card),
            Accepts = (dragged, target) => Changes.CanMove(PlaceOf(dragged), PlaceOf(target)),
            Dropped = SwitchMarkers,
            Children = [page],
        };
    }

    private Element Manager(bool upright)
    {
        var manager = Changes.Squad._manager;
        var face = new Avatar { Shoulders = true, Size = new(160, 170), AlignSelf = Align.End };
        face.SetStaff(manager);
        var name = Changes.Squad.IsManagedByUser
            ? new Label { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true }
            : new Label { Colour = Theme.Quiet };
        name.Text = manager?.Name ?? "";
        var words = new Column
        {
            Grow = 1,
            Gap = Space.Tight,
            Justify = Align.Centre,
            Children = [new Caption(ScriptTerms.Manager) { Colour = Theme.Coins }, name, _managersThoughts],
        };
        return new()
        {
            Grow = upright ? 0 : 1,
            Height = upright ? 176 : null,
            Clips = true,
            Corners = Corner.Card,
            Border = Theme.Edge,
            Children =
            [
                new Floodlights { View = Floodlights.Mast, Dim = 0.72f },
                new Row { Gap = Space.Row, Padding = new(4, 0, Space.Card, 0), Children = [face, words] },
            ],
        };
    }

    private PlayerChangeMarker NewMarker(int place)
    {
        var marker = new PlayerChangeMarker(place);
        marker.Clicked = () => Choose(marker.Player!);
        return marker;
    }
}
