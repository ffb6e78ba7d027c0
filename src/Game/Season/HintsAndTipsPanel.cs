/*
 * Shows the club's areas as a grid of cards, each with a marker coloured by health and a line of
 * advice. OnShow goes through Areas, and MakeArea asks ClubHealth for the health and the text of
 * each. Build only sets up the grid and the page around it.
 */
using static Pitchwright.Simulation.ClubHealth;

namespace Pitchwright.Game;

/// <summary>Eleven areas of the club, each with how it stands and what to do about it.</summary>
public sealed class HintsAndTipsPanel : BasePanel
{
    /// <summary>In the order of <see cref="HintType"/>.</summary>
    private static (string Term, Sprite Icon)[] Areas =>
    [
        (UsersRole.Pick(ScriptTerms.Manager, ScriptTerms.AreaYouAsManager), Icons.Whistle),
        (UsersRole.Pick(ScriptTerms.AreaManagerMorale, ScriptTerms.AreaYourMorale), Icons.Morale),
        (ScriptTerms.Staff_Rating, Icons.Staff),
        (ScriptTerms.Squad_Rating, Icons.Squad),
        (ScriptTerms.Squad_Morale, Icons.Heart),
        (ScriptTerms.Squad_Fitness, Icons.Fitness),
        (ScriptTerms.Injuries, Icons.Injury),
        (ScriptTerms.Average_Age, Icons.Clock),
        (ScriptTerms.Playing_Style, Icons.Tactics),
        (ScriptTerms.AreaAttractiveness, Icons.Star),
        (ScriptTerms.Profit_Loss, Icons.Finance),
    ];

    private readonly Grid _areas = new() { Gap = Space.Row };

    /// <summary>
    /// Whatever is neither Good nor Okay counts as bad, including a value added to Health later.
    /// </summary>
    public static Colour GetColour(Health health) => health switch { Health.Good => Theme.Good, Health.Okay => Theme.Middling, _ => Theme.Bad };

    /// <summary>
    /// Cards are made anew at each showing, so health and the role-dependent names are current. The
    /// place in Areas becomes the HintType: the first entry is type 0, the fourth type 3. Moving an
    /// entry alone would put another area's health under its name.
    /// </summary>
    protected override void OnShow() => _areas.Children = [.. Areas.Select((area, type) => MakeArea(area.Term, area.Icon, (HintType)type))];

    protected override Element Build()
    {
        (_areas.Columns, _areas.CellHeight) = Stage!.IsPortrait ? (1, 88) : (3, 140);
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [new TitleBar { Title = ScriptTerms.Hints_Tips, Back = GoToLastPanel }, new ScrollView { Grow = 1, Content = _areas }],
        };
    }

    private static Card MakeArea(string term, Sprite icon, HintType type)
    {
        // Fetched once and used for both the colour and the text, so the two agree.
        var health = GetHealth(type);
        // Corners of 24, half the size of 48, make the marker a circle.
        var marker = new Element
        {
            Size = new(48),
            Corners = 24,
            Background = GetColour(health),
            Children = [new Image { Sprite = icon, Size = new(26), Place = Place.Centre, Tint = Theme.Ink }],
        };
        var words = new Column
        {
            Grow = 1,
            Gap = 2,
            Children =
            [
                new TermLabel(term) { FontSize = Letter.Lead, Weight = FontWeight.Bold },
                new Label { Text = GetHealthText(type, health), Colour = Theme.Quiet, Wrap = true },
            ],
        };
        return new Card
        {
            Padding = (Space.Card, Space.Row),
            Children = [new Row { Grow = 1, Gap = Space.Card, Align = Align.Centre, Children = [marker, words] }],
        };
    }
}
