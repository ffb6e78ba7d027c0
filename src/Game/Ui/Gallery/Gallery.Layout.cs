/*
 * Lays out the sample page as a column of rows, in a wide or a tall arrangement chosen by the
 * stage's orientation when the page is built. Both arrangements draw on the same small factory
 * methods, here and in the other half of the class, which supplies the tables, people and
 * pictures. Beside, Framed and Spread are the shared building blocks for rows and cards.
 */
namespace Pitchwright.Game;

public sealed partial class Gallery
{
    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Background = Fill.Slanted(Colour.Rgb(0x152238), Theme.Ink),
        Children = Stage!.IsPortrait ? Tall() : Wide(),
    };

    /// <summary>
    /// Numbers passed to Framed and Banner are shares of a row's free width: the banner takes 5
    /// parts to the league's 6, the fixtures 6 to the 4 of People. The two inner rows use 180 and
    /// 170 of the 364, which leaves 14 for the gap between them.
    /// </summary>
    private static IReadOnlyList<Element> Wide() =>
    [
        Top(),
        Beside(276, Framed(Squad(), 1), new Column { Width = 264, Gap = Space.Card, Children = [Tabs(), Strength(), Money()] }),
        Beside(364, new Column
        {
            Grow = 1,
            Gap = Space.Card,
            Children = [Beside(180, Banner(5), Framed(League(), 6)), Beside(170, Framed(Fixtures(), 6), People())],
        }, Controls()),
        Art(across: 17, faceRows: 1),
    ];

    /// <summary>
    /// Drops the fixtures, people and controls, and gives the banner a row to itself. The art has
    /// fewer pictures across but two rows of faces.
    /// </summary>
    private static IReadOnlyList<Element> Tall() =>
    [
        Top(),
        Beside(230, Banner(1)),
        Framed(Squad(), 1),
        Beside(288, Framed(League(), 1), new Column { Grow = 1, Gap = Space.Card, Children = [Tabs(), Strength(), Money()] }),
        Art(across: 9, faceRows: 2),
    ];

    /// <summary>
    /// The coins, face and name read the user themselves and follow his changes; only the titles
    /// are fixed here.
    /// </summary>
    private static TitleBar Top() => new()
    {
        TitleText = "Pitchwright",
        Subtitle = "What its screens are made of",
        Back = () => { },
        Aside =
        [
            new Pill { Children = [new Image { Sprite = Icons.Coin, Size = new(18), Tint = Theme.Coins }, new CurrencyDisplay { Weight = FontWeight.Medium }] },
            new Pill { Children = [new UserAvatar { Size = new(26), Corners = 13 }, new UserName { Weight = FontWeight.Medium }] },
        ],
    };

    private static Tabs Tabs() => new() { Terms = [ScriptTerms.First_String, ScriptTerms.All, ScriptTerms.Reserves] };

    private static Card Strength() => new()
    {
        Title = ScriptTerms.Condition,
        Gap = 2,
        Children =
        [
            new MeterRow(ScriptTerms.Fitness) { Percent = 92 },
            new MeterRow(ScriptTerms.ColumnMorale) { Percent = 71 },
            new MeterRow(ScriptTerms.Form) { Percent = 41 },
        ],
    };

    /// <summary>
    /// Grows to take the height that the tabs and the condition card leave in their column.
    /// </summary>
    private static Card Money() => new()
    {
        Grow = 1,
        Title = ScriptTerms.Finances,
        Gap = 2,
        Children =
        [
            new MoneyLabel { Amount = 6_420_000, FontSize = Letter.Headline, Weight = FontWeight.Bold },
        ],
    };

    /// <summary>
    /// Picks people by fixed index, so the world must hold at least one staff member and eleven
    /// players.
    /// </summary>
    private static Card People() => new()
    {
        Grow = 4,
        Padding = Space.Row,
        Gap = 0,
        Children =
        [
            Writer(World.Staff[0], "Three applicants for the scout's post", "Today"),
            Person(World.Players[6], 8.6f),
            Person(World.Players[10], 6.4f),
        ],
    };

    /// <summary>
    /// Shows the controls in their different states, such as an empty and a filled field or an
    /// enabled and a disabled button. The buttons get no click handler here.
    /// </summary>
    private static Card Controls() => new()
    {
        Width = 264,
        Gap = 10,
        Children =
        [
            new PushButton { Text = "Accept £8.4M", Kind = ButtonKind.Filled, Icon = Icons.Check },
            new Row
            {
                Gap = Space.Row,
                Children =
                [
                    new PushButton { Text = "Ask for more", Grow = 1, Padding = (Space.Row, 0) },
                    new PushButton { Text = "No", Kind = ButtonKind.Quiet },
                    new PushButton { Text = "Sack", Kind = ButtonKind.Danger, Padding = (Space.Row, 0) },
                ],
            },
            new InputField { Placeholder = "Your name" },
            new InputField { Text = "Breakwater Park" },
            new Dropdown { Options = ["English", "Deutsch"] },
            new Row { Gap = Space.Card, Children = [new Toggle { IsOn = true }, new Slider { Value = 0.6f, Grow = 1 }] },
            Facilities(),
            new PushButton { Text = "Not now", Enabled = false },
        ],
    };

    private static SegmentedBar Facilities()
    {
        var bar = new SegmentedBar { Segments = 6 };
        bar.SetProgress(active: 3, potential: 4);
        return bar;
    }

    /// <summary>
    /// Faces are numbered on from row to row: with 9 across, the second row shows 9 to 17. The next
    /// row splits into thirds by whole division, so 17 across gives 5 badges, 5 shirts and 5
    /// trophies. The last adds a third as many flags to a full count of icons.
    /// </summary>
    private static Card Art(int across, int faceRows) => new()
    {
        Grow = 1,
        Justify = Align.Fill,
        Children =
        [
            .. Enumerable.Range(0, faceRows).Select(row => Spread(Enumerable.Range(row * across, across).Select(number => Face(number, 58)))),
            Spread([.. Enumerable.Range(0, across / 3).Select(number => Badge(number, 46)),
                .. World.Clubs.Take(across / 3).Select(club => Kit(club, 46)), .. Trophies(across / 3)]),
            Spread([.. Flags(across / 3), .. SomeIcons(across)]),
        ],
    };

    private static Row Spread(IEnumerable<Element> things) => new() { Justify = Align.Fill, Align = Align.Centre, Children = [.. things] };

    /// <summary>
    /// Fixes only the height; the widths come from each child's own Width or Grow.
    /// </summary>
    private static Row Beside(float height, params IReadOnlyList<Element> things) => new() { Height = height, Gap = Space.Card, Children = things };

    private static Card Framed(Element table, float share) => new() { Grow = share, Padding = 6, Children = [table] };
}
