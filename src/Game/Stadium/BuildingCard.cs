namespace Pitchwright.Game;

/// <summary>The card that stands beside a building, or upright below it: its name and level, then what can be done.</summary>
public sealed class BuildingCard : Column
{
    public const float WideWidth = 330;

    /// <summary>The most that any card takes of an upright screen.</summary>
    public const float UprightHeight = 420;

    private readonly Label _title = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body };
    private readonly Label _level = new() { Colour = Theme.Quiet };

    public BuildingCard(Sprite icon, params IReadOnlyList<Element> contents)
    {
        var stage = Stage.Current;
        (Place, Width, AnchoredPosition) = stage.IsPortrait
            ? (Place.BottomCentre, stage.Size.X - 24, new Vector2(0, Stadium_Panel.TabsHeight))
            : (Place.CentreRight, WideWidth, new Vector2(-Space.Page, 0));
        (Padding, Gap, Corners) = (Space.Page, Space.Card, Corner.Card);
        (Background, Border) = (Theme.Page, Colour.White.WithAlpha(0.12f));
        var plate = new Element
        {
            Size = new(44),
            Firm = true,
            Corners = 12,
            Background = ClubTheme.Accent,
            Children = [new Image { Sprite = icon, Place = Place.Centre, Size = new(24), Tint = Theme.Text }],
        };
        Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [plate, new Column { Grow = 1, Children = [_title, _level] }] }, .. contents];
    }

    public void Show(string title, string below) => (_title.Text, _level.Text) = (title, below);

    public void Show(string title, int level, ConstructionType type) =>
        Show(title, Utils.StringFormat(ScriptLocalization.BuildingLevelOf, level, Club.GetMaxLevel(type)));
}
