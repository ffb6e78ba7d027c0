/*
 * Builds the application page for a staff member: a portrait above or beside a column of cards on
 * contract, tactics, comparison and fit, with the approach row last. Build calls a method for each
 * of them, and these create the fields without any data. The methods that display a person write
 * to those fields later, so Build must have run first. The tactics and comparison cards are both
 * built, and ShowTactics activates one of them.
 */
namespace Pitchwright.Game;

public sealed partial class StaffSearchDataCard
{
    private TitleBar _title = null!;
    private StaffPortrait _portrait = null!;
    private Card _contract = null!;
    private Label _wage = null!;
    private Label _until = null!;
    private MoraleLabel _morale = null!;
    private Label _level = null!;
    private Image _levelBadge = null!;
    private Card _tactics = null!;
    private Card _comparison = null!;
    private Row _rivals = null!;
    private Pitch _pitch = null!;
    /// <summary>
    /// Created by BuildTactics and placed by ShowTactics; until then it is empty and a loop over it
    /// does nothing.
    /// </summary>
    private Element[] _markers = [];
    private FactRow _manner = null!;
    private FactRow _style = null!;
    private FactRow _formation = null!;
    private FactRow _withBall = null!;
    private FactRow _withoutBall = null!;
    private Avatar _board = null!;
    private Finding _besideStaff = null!;
    private Finding _besideManager = null!;
    private Finding _forWages = null!;
    private Finding _forFees = null!;
    private PersonLine _agent = null!;
    private PushButton _approach = null!;

    protected override Element Build()
    {
        // The orientation is read while building, so Stage must be set by then; nothing here
        // rearranges a page already built.
        _portrait = Stage!.IsPortrait ? new() { Height = 450 } : new() { Width = 380 };
        // _tactics and _comparison are kept because ShowTactics switches between them;
        // BuildContract stores its own card, whose Aside ShowContract sets.
        var application = new Column
        {
            Grow = 1,
            Gap = Space.Card,
            Children = [BuildContract(), _tactics = BuildTactics(), _comparison = BuildComparison(), BuildFit(), BuildApproach()],
        };
        Line page = Stage.IsPortrait ? new Column() : new Row();
        (page.Grow, page.Gap, page.Children) = (1, Space.Card, [_portrait, application]);
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title = new TitleBar { Back = GoToLastPanel }, page] };
    }

    private Card BuildContract() => _contract = new Card
    {
        Title = ScriptTerms.CONTRACT,
        Firm = true,
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    Fact(_wage = new Label(), ScriptTerms.Wage_PW),
                    Fact(_until = new Label(), ScriptTerms.ContractRunsUntil),
                    Fact(_morale = new MoraleLabel(), ScriptTerms.ColumnMorale, grow: 1.2f),
                    _levelBadge = new Image { Size = new(40), Firm = true },
                    Fact(_level = new Label(), ScriptTerms.ColumnBadge, grow: 1.6f),
                ],
            },
        ],
    };

    private Card BuildTactics()
    {
        // One marker for each of the MatchSquad.Size places, as ShowTactics uses a marker's index
        // as the index in the formation. They join the pitch only there, through Pitch.Put.
        // Corners of 8 on a size of 16 make them round.
        _markers = [.. Enumerable.Range(0, MatchSquad.Size)
            .Select(_ => new Element { Size = new(16), Corners = 8, Background = Theme.Text, Border = Theme.Ink })];
        return new Card
        {
            Title = ScriptTerms.HowHePlays,
            Grow = 1,
            Children =
            [
                new Row
                {
                    Grow = 1,
                    Gap = Space.Page,
                    Children =
                    [
                        _pitch = new Pitch { Width = 300, Margin = new(18, 20, 18, 12) },
                        new Column
                        {
                            Grow = 1,
                            Children =
                            [
                                _formation = new FactRow(ScriptTerms.Formation) { Grow = 1 },
                                _style = new FactRow(ScriptTerms.Playing_Style) { Grow = 1 },
                                _withBall = new FactRow(ScriptTerms.In_Pos_Mentality) { Grow = 1 },
                                _withoutBall = new FactRow(ScriptTerms.Out_Pos_Mentality) { Grow = 1 },
                                _manner = new FactRow(ScriptTerms.Management_Style) { Grow = 1 },
                            ],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// The row starts empty; ShowComparison replaces its children for each person.
    /// </summary>
    private Card BuildComparison() => new() { Title = ScriptTerms.StaffBesideOurs, Grow = 1, Children = [_rivals = new Row { Grow = 1, Gap = Space.Card }] };

    private static Column Rival(Staff staff)
    {
        var face = new Avatar { Size = new(96) };
        face.SetStaff(staff);
        // Formatted once for both cases below: it follows the club's name, or stands alone if
        // GetClub returns null.
        var wage = Utils.GetFormattedCurrency(staff.Wage);
        return new Column
        {
            Grow = 1,
            Width = 0,
            Gap = Space.Tight,
            Align = Align.Centre,
            Justify = Align.Centre,
            Children =
            [
                face,
                new Label { Text = staff.Name, FontSize = Letter.Lead, Weight = FontWeight.Bold },
                new Label { Text = staff.GetClub() is { } club ? $"{club.ClubName} · {wage}" : wage, Colour = Theme.Quiet },
                new RatingChip { Rating = staff.Rating },
            ],
        };
    }

    /// <summary>
    /// The left pair of findings sets him beside the club's staff and its manager, the right pair
    /// shows what is left for wages and fees.
    /// </summary>
    private Card BuildFit() => new()
    {
        Title = ScriptTerms.HowHeFits,
        Firm = true,
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                [
                    _board = new Avatar { Size = new(60), Firm = true },
                    new Column { Grow = 1, Gap = Space.Tight, Children = [_besideStaff = new(), _besideManager = new()] },
                    new Column { Width = 240, Gap = Space.Tight, Children = [_forWages = new(), _forFees = new()] },
                ],
            },
        ],
    };

    /// <summary>
    /// The button gets neither its Term nor its active state here; UpdateDisplayData decides both
    /// from the person's club.
    /// </summary>
    private Row BuildApproach() => new()
    {
        Gap = Space.Card,
        Align = Align.Centre,
        Firm = true,
        Children =
        [
            _agent = new PersonLine { Grow = 1 },
            _approach = new PushButton { Kind = ButtonKind.Filled, Width = 300, Height = 52, FontSize = Letter.Lead, Clicked = OnMakeApproach },
        ],
    };

    /// <summary>
    /// Puts a value over its caption and styles the label passed in, which the caller keeps for
    /// setting the text later. The grow weights in the contract row are 1, 1, 1.2 and 1.6, so the
    /// qualification has the largest.
    /// </summary>
    private static Column Fact(Label value, string term, float grow = 1)
    {
        (value.FontSize, value.Weight, value.Fit, value.SmallestFontSize) = (Letter.Title, FontWeight.Bold, true, Letter.Small);
        return new Column { Grow = grow, Width = 0, Children = [value, new TermLabel(term) { FontSize = Letter.Small, Colour = Theme.Quiet }] };
    }
}
