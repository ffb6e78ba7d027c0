namespace Pitchwright.Game;

/// <summary>Eleven markers on the pitch in their formation, and below them the bench if there are more.</summary>
public sealed class LineUpPitch : Column
{
    private readonly IReadOnlyList<Element> _markers;
    private readonly Pitch _pitchDisplay = new()
    {
        Grow = 1,
        Corners = 0,
        Slant = Stage.Current.IsPortrait ? 0.16f : 0.3f,
        Margin = new(24, 44, 24, 26),
        Elbowroom = new(Stage.Current.IsPortrait ? 96 : 108, 76),
    };
    private readonly Label _formation = new()
    {
        Place = Place.BottomLeft,
        AnchoredPosition = new(Space.Card),
        Padding = (Space.Card, 6),
        Corners = Corner.Control,
        Background = Theme.Ink.WithAlpha(0.7f),
        FontSize = Letter.Headline,
        Weight = FontWeight.Black,
    };

    /// <param name="aboveBench">What stands at the right above the bench.</param>
    public LineUpPitch(IReadOnlyList<Element> markers, params Element[] aboveBench)
    {
        (_markers, Grow, Clips, Corners, Border) = (markers, 1, true, Corner.Card, Theme.Edge);
        _pitchDisplay.Add(_formation);
        Add(_pitchDisplay);
        if (markers.Count <= MatchSquad.Size)
            return;
        Add(new Column
        {
            Padding = (Space.Row + 2, Space.Row),
            Firm = true,
            Background = Fill.Down(Colour.Rgb(0x1A2740), Theme.Page),
            Children =
            [
                new Row { Gap = Space.Card, Align = Align.Centre, Children = [new Caption(ScriptTerms.Substitutes) { Grow = 1 }, .. aboveBench] },
                new Grid { Columns = LineUp.BenchSize, CellHeight = 88, Children = [.. markers.Skip(MatchSquad.Size).Select(Seat)] },
            ],
        });
    }

    public void Show(FormationID formation)
    {
        _formation.Text = Utils.GetFormationString(formation);
        for (var place = 0; place < MatchSquad.Size; place++)
            _pitchDisplay.Put(_markers[place], Pitch.SpotOf(FormationManager.GetPositionOrigin(formation, place)));
    }

    private static Element Seat(Element marker) => new() { Children = [marker] };
}
