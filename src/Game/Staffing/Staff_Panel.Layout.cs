/*
 * Builds the controls of the staff panel and keeps hold of those that Refresh fills later. Build
 * makes the role cards first, then sets them out by Upright in portrait or by Wide otherwise. Both
 * arrangements use the same blocks, which store their labels in the fields as they are built, so
 * each block may be placed once per build. Role and orientation are read while building, and texts
 * that depend on the club are left to Refresh.
 */
namespace Pitchwright.Game;

public sealed partial class Staff_Panel
{
    private TitleBar _title = null!;
    private Element _content = null!, _noClub = null!, _you = null!, _nothingEnds = null!;
    /// <summary>
    /// Entry n is the card of role n. The layouts rely on this when they take entry 0 apart from
    /// the rest.
    /// </summary>
    private StaffDataCard[] _cards = [];
    private StaffDataCard _setAside = null!;
    /// <summary>
    /// A fixed stock of lines that ShowEndingContracts fills and hides, instead of making new ones
    /// at each refresh.
    /// </summary>
    private PersonLine[] _endingLines = [];
    private Label _staffRating = null!, _wages = null!, _yourContract = null!;
    private RatingChip _yourRating = null!;
    private ClubBadge _badge = null!;

    protected override Element Build()
    {
        // This must come before the tree below, because Wide, Upright and Tiles take their cards
        // from the array. Max is the number of roles and has no card itself.
        _cards = [.. Enumerable.Range(0, (int)StaffType.Max).Select(role => MakeCard((StaffType)role))];
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                _title = new TitleBar { Title = ScriptTerms.Staff, Back = IsEditor ? GoToLastPanel : null },
                _content = Stage!.IsPortrait ? Upright() : Wide(),
                _noClub = new TermLabel(ScriptTerms.StaffNeedsClub) { Grow = 1, TextAlign = Align.Centre, Colour = Theme.Quiet, FontSize = Letter.Lead },
            ],
        };
    }

    /// <summary>
    /// Both outer columns have fixed widths, 268 and 248, so the tiles in the middle take up
    /// whatever width is left.
    /// </summary>
    private Row Wide() => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Children =
        [
            new Column { Width = 268, Gap = Space.Card, Children = [_cards[0], BesideManager(186)] },
            Tiles(),
            new Column
            {
                Width = 248,
                Gap = Space.Card,
                Children = [Totals(), EndingContracts(), new Column { Gap = Space.Row, Firm = true, Children = Ways() }],
            },
        ],
    };

    private Column Upright() => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Children =
        [
            new Row
            {
                // The middle column stacks Totals at 184 and BesideManager at 190, 374 together,
                // which leaves 14 of the 388 for the gap between them. A change to one of these
                // heights has to be weighed against the others.
                Height = 388,
                Gap = Space.Card,
                Children =
                [
                    _cards[0],
                    new Column { Grow = 1, Gap = Space.Card, Children = [Totals(), BesideManager(190)] },
                    EndingContracts(),
                ],
            },
            Tiles(),
            new Row { Gap = Space.Row, Firm = true, Children = Ways() },
        ],
    };

    /// <summary>
    /// The manager gets the large portrait and every other role a tile. Clicked is not set here,
    /// since it depends on who holds the role and Refresh renews it.
    /// </summary>
    private StaffDataCard MakeCard(StaffType role)
    {
        var card = role == StaffType.Manager ? StaffDataCard.Portrait(role) : StaffDataCard.Tile(role);
        card.Grow = 1;
        // Null outside the editor, so a card offers renaming there alone. The role goes along as
        // its number, and OnEditStaffName looks up the holder when it is called.
        card.Renamed = IsEditor ? () => OnEditStaffName((int)role) : null;
        return card;
    }

    /// <summary>
    /// Leaves out entry 0, which stands by itself in both layouts, and cuts the rest into rows of
    /// three. Ten roles leave nine tiles, so three full rows; an eleventh role would start a fourth
    /// row with a single tile.
    /// </summary>
    private Column Tiles() => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Children = [.. _cards.Skip(1).Chunk(3).Select(three => new Row { Grow = 1, Gap = Space.Card, Children = three })],
    };

    /// <summary>
    /// The user's card and the set-aside manager's tile share one space. ShowBesideManager turns on
    /// at most one of them, so they never show together. The height is a parameter because the two
    /// layouts have different room.
    /// </summary>
    private Element BesideManager(float height) => new()
    {
        Height = height,
        Firm = true,
        Children = [_you = You(), _setAside = StaffDataCard.Tile(StaffType.Manager)],
    };

    /// <summary>
    /// A press goes through OnClickStaffMember with the number for the user's own entry, so the
    /// panel's role decides between profile and avatar editor.
    /// </summary>
    private ClickArea You() => new()
    {
        Corners = Corner.Card,
        Clicked = () => OnClickStaffMember(YourOwnEntry),
        Children =
        [
            new Card
            {
                // The last two rows of this card take turns: the editor shows the two name
                // buttons, and otherwise the user's rating is shown. Both are built in either
                // case, so _yourRating exists for ShowBesideManager even when its row is hidden.
                Title = ScriptTerms.You,
                Children =
                [
                    new Row
                    {
                        Grow = 1,
                        Gap = 12,
                        Align = Align.Centre,
                        Children =
                        [
                            new UserAvatar { Size = new(Stage!.IsPortrait ? 64 : 80), Corners = Corner.Control, Firm = true },
                            new Column
                            {
                                Grow = 1,
                                Gap = 2,
                                Children =
                                [
                                    new UserName { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Small },
                                    new TermLabel(ScriptTerms.Director_of_Sport) { Colour = Theme.Quiet, Fit = true, SmallestFontSize = 11 },
                                    _yourContract = new Label { Colour = Theme.Quiet },
                                ],
                            },
                        ],
                    },
                    StaffArt.Rule(),
                    new Row
                    {
                        Active = !IsEditor,
                        Align = Align.Centre,
                        Children = [new TermLabel(ScriptTerms.StaffYourRating) { Grow = 1, Colour = Theme.Quiet }, _yourRating = new()],
                    },
                    new Row
                    {
                        Active = IsEditor,
                        Gap = Space.Row,
                        Children = [NameButton(ScriptTerms.EditFirstName, false), NameButton(ScriptTerms.EditSurname, true)],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// The flag is kept by the button's own handler, so one method serves both first name and
    /// surname.
    /// </summary>
    private PushButton NameButton(string term, bool surname) =>
        new() { Term = term, Grow = 1, Height = 30, Padding = (6, 0), Clicked = () => OnEditUserName(surname) };

    private Card Totals() => new()
    {
        Title = ScriptTerms.Staff_Rating,
        Height = 184,
        Firm = true,
        Children =
        [
            new Row
            {
                Grow = 1,
                Align = Align.Centre,
                Children =
                [
                    _staffRating = new Label { Grow = 1, FontSize = 52, LineHeight = 1, Weight = FontWeight.Black },
                    _badge = new ClubBadge { Size = new(56) },
                ],
            },
            StaffArt.Rule(),
            new Column
            {
                Children =
                [
                    new Caption(ScriptTerms.Total_Staff_Wages),
                    _wages = new Label { FontSize = 22, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body },
                ],
            },
        ],
    };

    private Card EndingContracts()
    {
        // One line more than there are roles, so eleven for ten. ShowEndingContracts pairs lines
        // with contracts and stops at the shorter of the two, so a contract beyond the last line
        // would not be shown.
        _endingLines = [.. Enumerable.Range(0, (int)StaffType.Max + 1).Select(_ => new PersonLine { Padding = (0, 5) })];
        return new Card
        {
            Title = ScriptTerms.Players_Contracts_Expiring,
            Grow = 1,
            Children =
            [
                _nothingEnds = new TermLabel(ScriptTerms.StaffNoEndingContracts) { Wrap = true, Colour = Theme.Faint },
                new ScrollView { Grow = 1, Content = new Column { Children = _endingLines } },
            ],
        };
    }

    private Element[] Ways()
    {
        // The editor gets a hint in place of the buttons that lead to other screens.
        if (IsEditor)
            return [new TermLabel(ScriptTerms.Tap_on_Staff_Image_to_Edit_Avatar) { Colour = Theme.Quiet, Wrap = true }];

        // Upright lays the buttons in a row, where growing spreads them over the width. Wide
        // stacks them in a column, where they keep their own size.
        var share = Stage!.IsPortrait ? 1 : 0;
        return
        [
            new PushButton { Term = ScriptTerms.Academy, Icon = Icons.Academy, Grow = share, Clicked = () => Screens.Show(ScreenID.Academy) },
            new PushButton { Term = ScriptTerms.Training_Schedule, Icon = Icons.Training, Grow = share, Clicked = () => Screens.Show(ScreenID.Training) },
            new PushButton
            {
                Term = ScriptTerms.StaffFindMore,
                Icon = Icons.Search,
                Kind = ButtonKind.Filled,
                Grow = share,
                Clicked = () => Screens.Show(ScreenID.StaffMarket),
            },
        ];
    }
}
