namespace Pitchwright.Game;

public sealed partial class SquadPreviewPanel
{
    private readonly Floodlights _ground = new() { Dim = 0.6f };
    private readonly ClubBadge _badge = new() { Size = new(84) };
    private readonly Label _teamNameText = new() { FontSize = Letter.Headline, Weight = FontWeight.Black, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Label _leaguePositionText = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly FormMarks _matchHistory = new();
    private readonly Avatar _manager = new() { Size = new(64), Corners = Corner.Control };
    private readonly Label _managerNameText = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true };
    private readonly Grid _subContainer = new() { Gap = Space.Tight };
    private readonly Card _sheet = new() { Padding = Space.Page, Gap = Space.Card, Firm = true };
    private readonly PlayerPreview[] _figures = [.. Enumerable.Range(0, MatchSquad.Size).Select(_ => new PlayerPreview { FaceSize = 62 })];
    private LineUpPitch _pitchDisplay = null!;

    protected override Element Build()
    {
        var (upright, isHome) = (Stage!.IsPortrait, Role == Home);
        _pitchDisplay = new(_figures);
        (_subContainer.Columns, _sheet.Width) = upright ? (2, (float?)null) : (1, 380);
        var standing = new Row { Gap = 10, Align = Align.Centre, Children = [_leaguePositionText, _matchHistory] };
        _sheet.Children =
        [
            Beside(_badge, _teamNameText, standing),
            Beside(_manager, new Caption(ScriptTerms.Manager) { Colour = Theme.Coins }, _managerNameText),
            new Caption(ScriptTerms.Substitutes),
            _subContainer,
        ];
        Line sides = upright ? new Column() : new Row();
        (sides.Grow, sides.Gap, sides.Children) = (1, Space.Card, [_sheet, _pitchDisplay]);
        var buttons = new MatchButtons(
            new PushButton { Term = ScriptTerms.MatchDayVisitors, Active = isHome, Clicked = ShowVisitors },
            new PushButton { Term = ScriptTerms.BeginMatch, Icon = Icons.Whistle, Kind = ButtonKind.Filled, Clicked = OnBeginMatch });
        var title = new TitleBar { Title = isHome ? ScriptTerms.MatchDayHomeSide : ScriptTerms.MatchDayVisitors, Back = GoToLastPanel };
        var page = new Column { Grow = 1, Padding = (Space.Page, Space.Row), Gap = 10, Children = [title, sides, buttons] };
        return new Element { Children = [_ground, new Column { Children = [page, new NewsBar()] }] };
    }

    private static Row Beside(Element picture, params Element[] lines) =>
        new() { Gap = Space.Card, Align = Align.Centre, Children = [picture, new Column { Grow = 1, Gap = 2, Children = lines }] };
}
