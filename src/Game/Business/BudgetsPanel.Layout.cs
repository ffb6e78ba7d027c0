/*
 * Builds the budgets page: a card for the board and its buttons, then the two budgets with the
 * controls that move money between them, then the year's projection. BuildPage joins what
 * BuildBoard, BuildBudgets and BuildProjection return, and IsUpright decides sizes and
 * arrangement. Figures, bars, arrows and notes are fields, so that they can be updated in place
 * after the page is built. Most start without text.
 */
namespace Pitchwright.Game;

public sealed partial class BudgetsPanel
{
    private readonly Avatar _boardAvatar = new() { Size = new(104), Firm = true };
    private readonly ClubBadge _clubBadge = new() { Size = new(18, 20), Firm = true };
    private readonly Label _stadiumName = new() { Grow = 1, Colour = Theme.Quiet, FontSize = 13, Wrap = true };
    private readonly MoraleLabel _mood = new() { Weight = FontWeight.Medium };
    private readonly FactRow _financialHealth = new(ScriptTerms.Financial_Health);
    /// <summary>
    /// This meter takes the same name width, 130, as those on the board screen.
    /// </summary>
    private readonly MeterRow _rating = new(ScriptTerms.MoneyTrustInBooks, nameWidth: 130);
    private readonly PersonLine _commercialManager = new() { Padding = (0, 6) };
    private readonly PushButton _raiseFinancesBtn = new()
    {
        Term = ScriptTerms.Raise_Finance,
        Icon = Icons.Coin,
        Clicked = () => Screens.Show(ScreenID.Investors),
    };
    private readonly TermLabel _investorsAway = new(ScriptTerms.StoreInvestorsAway)
    {
        Colour = Theme.Middling,
        FontSize = Letter.Small,
        TextAlign = Align.Centre,
    };

    /// <summary>
    /// Both start at headline size; BuildPage enlarges them to 36 when the page is upright.
    /// </summary>
    private readonly Label _weeklyWageBudget = Large(Letter.Headline), _transferBudget = Large(Letter.Headline);
    private readonly Label _wageNote = Note(), _transferFeeText = Note();
    private readonly Image _wageArrow = new() { Size = new(26) }, _fundsArrow = new() { Size = new(26) };
    private readonly ShareBar _wageBar = new(), _fundsBar = new();
    /// <summary>
    /// Each figure is a label of its own, placed once under a heading by ShareBar.Key.
    /// </summary>
    private readonly Label _playerWages = Sum(), _staffWages = Sum(), _wagesLeft = Sum(), _maxWageBudget = Sum(), _fundsSpent = Sum(), _fundsLeft = Sum();
    /// <summary>
    /// The buttons stand between the two budgets, wages above and funds below, so each arrow points
    /// at the budget that receives the money. Swapping the budgets on the page means swapping the
    /// icons too.
    /// </summary>
    private readonly PushButton _toWages = new() { Term = ScriptTerms.MoneyToWages, Icon = Icons.Up, Firm = true };
    private readonly PushButton _toFunds = new() { Term = ScriptTerms.MoneyToTransfers, Icon = Icons.Down, Firm = true };
    private readonly Label _moveNote = new() { Grow = 1, Colour = Theme.Quiet, FontSize = 13, Wrap = true };

    private readonly Label _annualWageBudget = Sum(), _totalAnnualBudget = Sum(), _bonus = Sum(), _projectedAnnualWage = Sum();
    private readonly Label _projectedAnnualSpend = Sum(), _projectedSurplus = Sum();
    /// <summary>
    /// Unlike the other five headings of the projection it has no fixed term, so it stays blank
    /// until its text is set. It may shrink from 13 to 10 to fit its third of the width.
    /// </summary>
    private readonly Label _bonusTitle = new() { Colour = Theme.Quiet, FontSize = 13, Fit = true, SmallestFontSize = 10 };

    /// <summary>
    /// The two move buttons get their handlers here, because a field initializer cannot refer to
    /// methods of the instance.
    /// </summary>
    protected override Element BuildPage()
    {
        (_toWages.Clicked, _toFunds.Clicked) = (OnMoveToWageBudget, OnMoveToAvailableFunds);
        // Changes the elements already made in the fields, so it does not matter that they are
        // placed only afterwards.
        if (IsUpright)
            (_wageBar.Height, _fundsBar.Height, _weeklyWageBudget.FontSize, _transferBudget.FontSize) = (44, 44, 36, 36);
        return Flow(BuildBoard(), new Column { Grow = 1, Gap = Space.Card, Children = [BuildBudgets(), BuildProjection()] });
    }

    /// <summary>
    /// Makes a new label at each call; the fields must not share one, or they would show the same
    /// figure.
    /// </summary>
    private static Label Sum() => Large(Letter.Lead);

    private static Label Note() => new() { Grow = 1, Colour = Theme.Quiet, FontSize = 13, TextAlign = Align.End, Wrap = true };

    /// <summary>
    /// Gives both budgets the same shape: caption and sum with arrow and note beside them, the bar,
    /// and its keys in four columns. The wage budget fills all four; the transfer budget passes
    /// only two.
    /// </summary>
    private static Column Budget(string term, Label sum, Image arrow, Label note, ShareBar bar, params IReadOnlyList<Element> keys) => new()
    {
        Grow = 1,
        Gap = 6,
        Justify = Align.Centre,
        Children =
        [
            new Row { Gap = Space.Row, Align = Align.End, Children = [new Column { Firm = true, Children = [new Caption(term), sum] }, arrow, note] },
            bar,
            new Grid { Columns = 4, Gap = Space.Row, Children = keys },
        ],
    };

    /// <summary>
    /// Upright, the buttons stand beside the facts in a card as wide as the page allows. Otherwise
    /// they go below them in a side card 330 wide.
    /// </summary>
    private Card BuildBoard()
    {
        var name = new Column
        {
            Grow = 1,
            Gap = Space.Tight,
            Children =
            [
                new TermLabel(ScriptTerms.The_Board) { FontSize = Letter.Title, Weight = FontWeight.Bold },
                _mood,
                new Row { Gap = 6, Align = Align.Centre, Children = [_clubBadge, _stadiumName] },
            ],
        };
        var facts = new Column
        {
            Grow = 1,
            Gap = Space.Row,
            Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [_boardAvatar, name] }, _financialHealth, _rating, _commercialManager],
        };
        // A fixed width is needed only where the buttons share a row with the facts; null leaves
        // it to the card.
        var buttons = new Column
        {
            Width = IsUpright ? 250 : null,
            Gap = Space.Row,
            Justify = Align.Centre,
            Children =
            [
                new PushButton { Term = ScriptTerms.MeetTheBoard, Icon = Icons.Board, Clicked = BoardRoom.MeetTheBoard },
                new PushButton { Term = ScriptTerms.Request_Funds_from_The_Board, Icon = Icons.Money, Clicked = PanelManager.Open<BudgetIncreasePopUp> },
                _raiseFinancesBtn,
                _investorsAway,
            ],
        };
        // Only one branch runs, so facts and buttons end up in a single card.
        return IsUpright
            ? new Card { Padding = Space.Page, Firm = true, Children = [new Row { Gap = 32, Children = [facts, buttons] }] }
            : new Card { Padding = Space.Page, Width = 330, Children = [facts, buttons] };
    }

    /// <summary>
    /// The keys use one set of colours for both bars: s_players marks player wages and also funds
    /// spent, and s_left what remains in either. Staff wages have a colour of their own, and the
    /// cap gets none. A change to a key's colour must be matched in the bar that it explains.
    /// </summary>
    private Card BuildBudgets() => new()
    {
        Grow = 1,
        Padding = (Space.Page, Space.Row),
        Children =
        [
            Budget(ScriptTerms.MoneyWeeklyWageBudget, _weeklyWageBudget, _wageArrow, _wageNote, _wageBar,
                ShareBar.Key(ScriptTerms.Player_Wages, s_players, _playerWages), ShareBar.Key(ScriptTerms.StaffWages, s_staff, _staffWages),
                ShareBar.Key(ScriptTerms.Wage_Budget_Left, s_left, _wagesLeft), ShareBar.Key(ScriptTerms.WageBudgetCap, null, _maxWageBudget)),
            new Row
            {
                Padding = 10,
                Firm = true,
                Gap = 12,
                Align = Align.Centre,
                Corners = Corner.Card,
                Background = Theme.Ink.WithAlpha(0.4f),
                Children = [_toWages, _toFunds, _moveNote],
            },
            Budget(ScriptTerms.Available_Funds, _transferBudget, _fundsArrow, _transferFeeText, _fundsBar,
                ShareBar.Key(ScriptTerms.Funds_Spent, s_players, _fundsSpent), ShareBar.Key(ScriptTerms.MoneyLeftForTransfers, s_left, _fundsLeft)),
        ],
    };

    /// <summary>
    /// Keeps its own height, while the budgets card above it grows into the space that is left.
    /// </summary>
    private Card BuildProjection() => new()
    {
        Title = ScriptTerms.MoneyOutlook,
        Padding = (Space.Page, Space.Card),
        Firm = true,
        Children =
        [
            new Grid
            {
                // Six items in three columns make two rows, so their order matters: the year's
                // wage budget stands over the total budget, projected wages over projected cost,
                // and the bonus over what is left at the end. Adding one in the middle would shift
                // every pair after it.
                Columns = 3,
                Gap = IsUpright ? Space.Card : 6,
                Children =
                [
                    ShareBar.Key(ScriptTerms.MoneyYearsWageBudget, null, _annualWageBudget),
                    ShareBar.Key(ScriptTerms.ProjectectAnnualWages, null, _projectedAnnualWage),
                    new Column { Children = [_bonusTitle, _bonus] },
                    ShareBar.Key(ScriptTerms.TotalAnnualBudget, null, _totalAnnualBudget),
                    ShareBar.Key(ScriptTerms.ProjectedAnnualCost, null, _projectedAnnualSpend),
                    ShareBar.Key(ScriptTerms.MoneyLeftAtEnd, null, _projectedSurplus),
                ],
            },
        ],
    };
}
