/*
 * Lays out the finance overview: two headline cards for balance and yearly result, then the table
 * of income streams beside the key figures. The elements that change are fields, created once and
 * filled by Show and ShowIndicators. Each stream has a StreamRow, which draws its own bars and
 * sums from the amounts it is handed. Flow and the checks of IsUpright fit the same parts to both
 * orientations.
 */
namespace Pitchwright.Game;

public sealed partial class FinancesPanel
{
    /// <summary>
    /// Used by the table's captions and by the sums in each StreamRow; sharing it keeps the columns
    /// in line.
    /// </summary>
    private const float SumWidth = 118;
    private const float ChangeWidth = 64;

    private readonly ClubBadge _badge = new() { Size = new(76, 84), Firm = true };
    private readonly Label _balanceText = Large(Letter.Display), _netText = Large(Letter.Display);
    private readonly Label _financialHealthText = new() { Colour = Theme.Quiet }, _revenueText = new() { Colour = Theme.Quiet };
    /// <summary>
    /// Made from s_streams in its order, because Show pairs rows and streams by position.
    /// </summary>
    private readonly StreamRow[] _streams = [.. s_streams.Select(stream => new StreamRow(stream.Term))];
    private readonly FactRow _wageBudget = new(ScriptTerms.Wage_Budget_Left), _transferBudget = new(ScriptTerms.MoneyLeftForTransfers);
    private readonly FactRow _transferDealings = new(ScriptTerms.MoneyDealsAfterCosts), _financialFairPlay = new(ScriptTerms.Wages_to_Income);
    private readonly FactRow _ticketPrices = new(ScriptTerms.SET_TICKET_PRICE);
    private readonly MeterRow _boardConfidence = new(ScriptTerms.Board_Confidence, nameWidth: 120);

    protected override Element BuildPage()
    {
        var balance = new Row
        {
            Gap = Space.Page,
            Align = Align.Centre,
            Children = [_badge, Headline(ScriptTerms.Bank_Balance, _balanceText, _financialHealthText)],
        };
        var headlines = Flow(Hero(balance), Hero(Headline(ScriptTerms.This_Years_Profit_Loss, _netText, _revenueText)));
        // The headlines keep their own height and the details take the rest of the page.
        var details = Flow(BuildStreams(), BuildIndicators());
        (headlines.Firm, details.Grow) = (true, 1);
        return new Column { Gap = Space.Card, Children = [headlines, details] };
    }

    private static Column Headline(string term, Label sum, Label note) => new() { Grow = 1, Gap = 2, Children = [new Caption(term), sum, note] };

    private static Caption Head(string term, float width) => new(term) { Width = width, TextAlign = Align.End };

    /// <summary>
    /// Side by side, the two cards share the width equally. Upright they are stacked, where growing
    /// would stretch their height instead.
    /// </summary>
    private Card Hero(Element contents) => new() { Grow = IsUpright ? 0 : 1, Padding = Space.Page, Children = [contents] };

    private Card BuildStreams() => new()
    {
        Grow = 1,
        Padding = Space.Page,
        Gap = 0,
        Children =
        [
            new Row
            {
                // The same gap as in StreamRow, and a first caption that grows as the row's name
                // column does, so the captions stand above their sums.
                Gap = Space.Row,
                Height = 24,
                Children =
                [
                    new Caption(ScriptTerms.Key_Revenue_Sources) { Grow = 1 },
                    Head(ScriptTerms.This_Season, SumWidth), Head(ScriptTerms.MoneyLastSeason, SumWidth), Head(ScriptTerms.MoneyChange, ChangeWidth),
                ],
            },
            .. _streams,
        ],
    };

    private Card BuildIndicators()
    {
        // One array serves both the loop and the card, so a figure added here also gets its equal
        // share of the height, with at least 34.
        Element[] rows = [_wageBudget, _transferBudget, _transferDealings, _financialFairPlay, _ticketPrices, _boardConfidence];
        foreach (var row in rows)
            (row.Grow, row.MinHeight) = (1, 34);
        return new Card { Title = ScriptTerms.MoneyKeyFigures, Width = IsUpright ? null : 340, Padding = Space.Page, Gap = 0, Firm = true, Children = rows };
    }

    /// <summary>One stream of income: this season's bar above last season's, both sums and the change.</summary>
    private sealed class StreamRow : Row
    {
        /// <summary>
        /// Both bars are measured against the same largest amount, so their lengths can be compared
        /// with each other and with those of the other rows.
        /// </summary>
        private readonly Bar _nowBar = new() { Height = 8, Corners = 4, Fill = Theme.Information };
        private readonly Bar _beforeBar = new() { Height = 4, Corners = 2, Fill = Theme.Faint, Background = null };
        private readonly Label _now = new() { Width = SumWidth, TextAlign = Align.End, Weight = FontWeight.Bold, FontSize = Letter.Lead };
        private readonly Label _before = new() { Width = SumWidth, TextAlign = Align.End, Colour = Theme.Quiet };
        private readonly Label _change = new() { Width = ChangeWidth, TextAlign = Align.End, Weight = FontWeight.Medium, Fit = true, SmallestFontSize = 10 };

        public StreamRow(string term)
        {
            (Grow, Gap, Align) = (1, Space.Row, Align.Centre);
            Children = [new Column { Grow = 1, Gap = 3, Children = [new TermLabel(term), _nowBar, _beforeBar] }, _now, _before, _change];
        }

        /// <summary>
        /// Expects largest to be at least 1, since it divides by it. With 300 now, 200 before and a
        /// largest of 400, the bars fill 0.75 and 0.5 and the change is 50 percent.
        /// </summary>
        public void Show((int Now, int Before) amounts, int largest, bool hasLastSeason)
        {
            // Without a last season the earlier amount counts as 0, which empties its bar and
            // makes ChangeOf return a dash.
            var (now, before) = (amounts.Now, hasLastSeason ? amounts.Before : 0);
            (_nowBar.Value, _beforeBar.Value) = ((float)now / largest, (float)before / largest);
            (_now.Text, _before.Text, _change.Text) = (Money(now), hasLastSeason ? Money(before) : "-", ChangeOf(now, before));
            // A change from nothing has no percentage, so its dash stays faint. Otherwise the
            // colour follows the difference, taken as long so that it can't overflow.
            _change.Colour = before == 0 ? Theme.Faint : MoneyShades.OfResult((long)now - before);
        }
    }
}
