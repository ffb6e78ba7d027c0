/*
 * Lays out the home of the markets: tiles that lead to the other screens, the history of moves,
 * and two cards with budgets and fees. Build creates the whole tree and, on the way, stores the
 * parts that change in fields. Nothing here fills in figures; OnShow does that through those
 * fields, so it depends on Build having run first.
 */
namespace Pitchwright.Game;

public sealed partial class TransferMarketMain_Panel
{
    private TitleBar _title = null!;
    private Way _market = null!;
    private Way _nameSearch = null!;
    private Way _shortlist = null!;
    private Way _scouting = null!;
    private Way _staff = null!;
    private Table<TransferHistory> _history = null!;
    private FactRow _feesPaid = null!;
    private FactRow _feesRecieved = null!;
    private MoneyLabel _balance = null!;
    private MoneyLabel _forFees = null!;
    private MoneyLabel _forWages = null!;

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            _title = new TitleBar { Title = ScriptTerms.Transfers },
            .. BuildWays(),
            new Sides
            {
                Grow = 1,
                AsideWidth = 222,
                Main = new Card
                {
                    Padding = 6,
                    Gap = 0,
                    Children =
                    [
                        new Caption(ScriptTerms.Transfer_History) { Padding = new(8, 8, 8, 0), Firm = true },
                        _history = new(MarketColumns.History) { Grow = 1, Clicked = OpenPlayer },
                    ],
                },
                Aside = [BuildBudgets(), BuildFees()],
            },
        ],
    };

    /// <summary>
    /// Makes the five tiles at once and returns them in rows. The rows themselves are created as
    /// the result is walked through, which Build does once; a second walk would put the same tiles
    /// into new rows.
    /// </summary>
    private IEnumerable<Row> BuildWays()
    {
        // The market's tile gets its lit background from the initializer, which runs after the
        // constructor and so replaces the plain surface set there.
        Way[] players =
        [
            _market = new Way(Icons.Transfers, ScriptTerms.Transfer_Market, () => Screens.Show(ScreenID.PlayerMarket)) { Background = Way.Lit },
            _nameSearch = new Way(Icons.Search, ScriptTerms.PlayerSearch, PanelManager.Open<PlayerSearchPanel>),
        ];
        Way[] others =
        [
            _shortlist = new Way(Icons.Star, ScriptTerms.Shortlisted_Players, () => Screens.Show(ScreenID.Shortlist)),
            _scouting = new Way(Icons.Scout, ScriptTerms.ScoutingTitle, () => Screens.Show(ScreenID.Scouting)),
            _staff = new Way(Icons.Staff, ScriptTerms.StaffMarketTitle, () => Screens.Show(ScreenID.StaffMarket)),
        ];
        // Upright, the tiles stand in two rows, two for finding players and three for the rest. On
        // a wide screen all five share one row.
        Way[][] rows = Stage!.IsPortrait ? [players, others] : [[.. players, .. others]];
        return rows.Select(ways => new Row { Gap = Space.Card, Firm = true, Children = ways });
    }

    /// <summary>
    /// Each label is stored in its field and passed to Sum in the same expression, so ShowBudget
    /// later writes to the very label that is on the card.
    /// </summary>
    private Card BuildBudgets() => new()
    {
        Title = ScriptTerms.Budgets,
        Grow = 1,
        Children = [Sum(_forFees = new(), ScriptTerms.LeftForTransfers), Sum(_forWages = new(), ScriptTerms.LeftForWeeklyWages)],
    };

    /// <summary>
    /// The balance stands large on top; the two sums it comes from follow as plain rows.
    /// </summary>
    private Card BuildFees() => new()
    {
        Title = ScriptTerms.FeesOfSeason,
        Grow = 1,
        Children =
        [
            Sum(_balance = new(), ScriptTerms.FeesBalance),
            _feesRecieved = new FactRow(ScriptTerms.Transfers_Fee_s_Recieved),
            _feesPaid = new FactRow(ScriptTerms.Transfers_Fee_s_Paid),
        ],
    };

    /// <summary>
    /// Styles the label it is given and wraps it with its caption. It changes that label and makes
    /// no copy, which is what lets the callers keep it in a field.
    /// </summary>
    private static Column Sum(MoneyLabel amount, string term)
    {
        (amount.FontSize, amount.Weight, amount.LineHeight) = (Letter.Headline, FontWeight.Bold, 1.25f);
        return new Column { Grow = 1, MinHeight = 60, Justify = Align.Centre, Children = [amount, new TermLabel(term) { Colour = Theme.Quiet }] };
    }

    /// <summary>A tile that leads somewhere, and says what is there or why it rests.</summary>
    private sealed class Way : ClickArea
    {
        /// <summary>
        /// Empty until Show is called. It shrinks to fit, down to a size of 11, since a tile has a
        /// fixed height and the line may be long in some languages.
        /// </summary>
        private readonly Label _line = new() { Colour = Theme.Quiet, Fit = true, SmallestFontSize = 11 };

        /// <summary>
        /// A width of 0 with the same Grow for each tile lets a row be shared out evenly, whatever
        /// the length of the texts.
        /// </summary>
        public Way(Sprite icon, string term, Action open)
        {
            (Grow, Width, Height, Padding, Corners) = (1, 0, 124, Space.Card + 2, Corner.Card);
            (Background, Border, Clicked) = (Card.Surface, Theme.Edge, open);
            // The empty element in the middle grows, which pushes the name and the line to the
            // bottom while the icon stays on top.
            Children =
            [
                new Column
                {
                    Children =
                    [
                        new Image { Sprite = icon, Size = new(32), Tint = Theme.Text, AlignSelf = Align.Start },
                        new Element { Grow = 1 },
                        new TermLabel(term) { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body },
                        _line,
                    ],
                },
            ];
        }

        /// <summary>
        /// Worked out at each reading, so a tile takes the accent that the club has when the tile
        /// is built.
        /// </summary>
        public static Fill Lit => Fill.Slanted(ClubTheme.Accent, Colour.Lerp(ClubTheme.Accent, Theme.Page, 0.7f));

        /// <summary>
        /// A resting tile can't be clicked, and its line, which then gives the reason, takes the
        /// stronger text colour to be noticed.
        /// </summary>
        public void Show(string line, bool isOpen) => (_line.Text, _line.Colour, Enabled) = (line, isOpen ? Theme.Quiet : Theme.Text, isOpen);
    }
}
