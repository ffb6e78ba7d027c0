/*
 * Lays out the stadium screen: the view of the grounds, with a title bar at the top and a tab bar
 * near the bottom. The bars hold no logic; their buttons and tabs call the methods of the other
 * half of the class, which also fills the badge, title and funds kept here as fields.
 */
namespace Pitchwright.Game;

public sealed partial class Stadium_Panel
{
    public const float TitleHeight = 64;
    public const float TabsHeight = 76;

    private readonly ClubBadge _badge = new() { Size = new(34), Firm = true };
    private readonly TitleBar _title = new() { Grow = 1 };
    private readonly Label _funds = new() { Weight = FontWeight.Medium };
    /// <summary>
    /// The order of the terms is a rule: Choose uses the tab's number both as an index into _tabbed
    /// and, for an area, as a FocusTarget. A term moved here alone would open another tab's card.
    /// </summary>
    private readonly Tabs _tabs = new()
    {
        Grow = 1,
        Terms =
        [
            ScriptTerms.Stadium, ScriptTerms.Facilities, ScriptTerms.Academy, ScriptTerms.BuildingTraining,
            ScriptTerms.FitnessFacilities, ScriptTerms.Medical, ScriptTerms.Game_Overview,
        ],
    };

    /// <summary>What the bars and the card hide of the model.</summary>
    private static Edges Covered => Stage.Current.IsPortrait
        ? new(0, TitleHeight + 250, 0, TabsHeight + BuildingCard.UprightHeight)
        : new(0, TitleHeight + 60, BuildingCard.WideWidth + Space.Page, TabsHeight - 20);

    protected override Element Build()
    {
        _tabs.Changed = Choose;
        _title.Aside = [new Pill { Children = [new Image { Sprite = Icons.Money, Size = new(16), Tint = Theme.Good }, _funds] }];
        return new Element { Children = [Grounds.View, TopBar(), TabBar()] };
    }

    private Row TopBar() => new()
    {
        Place = Place.Top,
        Height = TitleHeight,
        Padding = (Space.Page, 0),
        Gap = Space.Card,
        Align = Align.Centre,
        Background = Theme.Page,
        Children = [new IconButton { Icon = Icons.Back, Hint = ScriptLocalization.Back, Firm = true, Clicked = HomePressed }, _badge, _title],
    };

    /// <summary>
    /// Upright, the bar leaves 24 units of the stage's width free, so a stage 720 wide gives 696,
    /// and both arrows are hidden to leave the tabs that room. Otherwise the width is fixed at 900.
    /// </summary>
    private Row TabBar() => new()
    {
        Place = Place.BottomCentre,
        AnchoredPosition = new(0, 12),
        Width = Stage!.IsPortrait ? Stage.Size.X - 24 : 900,
        Height = 56,
        Padding = Space.Row,
        Gap = Space.Row,
        Align = Align.Centre,
        Corners = Corner.Card,
        Background = Theme.Page,
        Border = Theme.Edge,
        Children =
        [
            new IconButton { Icon = Icons.Back, Firm = true, Active = !Stage.IsPortrait, Clicked = PreviousTarget },
            _tabs,
            new IconButton { Icon = Icons.Forward, Firm = true, Active = !Stage.IsPortrait, Clicked = NextTarget },
        ],
    };
}
