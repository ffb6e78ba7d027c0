/*
 * Builds the accounts as two cards, income and costs, with a column for the week and one for the
 * season. BuildHalf turns each Entry into an EntryRow and stores it in _rows, through which Show
 * later refreshes both halves.
 */
namespace Pitchwright.Game;

public sealed partial class FinancialBreakdown_Panel
{
    private const float SumWidth = 140;

    /// <summary>
    /// Filled as a side effect of BuildHalf, so it is empty until the page has been built.
    /// </summary>
    private readonly List<EntryRow> _rows = [];

    protected override Element BuildPage() => Flow(BuildHalf(ScriptTerms.Income, s_income), BuildHalf(ScriptTerms.MoneyCosts, s_costs));

    private static Caption Head(string term) => new(term) { Width = SumWidth, TextAlign = Align.End };

    private Card BuildHalf(string term, Entry[] entries)
    {
        var rows = entries.Select((entry, number) => new EntryRow(entry, isStriped: number % 2 == 1)).ToList();
        _rows.AddRange(rows);
        var head = new Row
        {
            Height = 26,
            Padding = (12, 0),
            Children = [new Caption(term) { Grow = 1 }, Head(ScriptTerms.Prev_Week), Head(ScriptTerms.This_Season)],
        };
        // Upright, the halves share the height by their number of rows: 10 income entries weigh
        // 11.5 and 13 cost entries 14.5, so rows come out at a similar height in both.
        return new Card { Grow = IsUpright ? entries.Length + 1.5f : 1, Padding = 10, Gap = 2, Children = [head, .. rows] };
    }

    private sealed class EntryRow : Row
    {
        private readonly Entry _entry;
        private readonly Label _week, _season;

        public EntryRow(Entry entry, bool isStriped)
        {
            (_entry, Grow, Padding, Corners) = (entry, 1, (12, 0), Corner.Small);
            // Stripes are for plain entries only; a stressed row has a background of its own,
            // whatever its position.
            Background = entry.Stress switch
            {
                Stress.Balance => ClubTheme.Lit,
                Stress.None => isStriped ? Colour.White.WithAlpha(0.025f) : null,
                _ => Theme.Control,
            };
            var (weight, size) = entry.Stress == Stress.None ? (FontWeight.Regular, Letter.Body) : (FontWeight.Bold, Letter.Lead);
            Children = [new TermLabel(entry.Term) { Grow = 1, Weight = weight, FontSize = size }, _week = Sum(), _season = Sum()];

            Label Sum() => new() { Width = SumWidth, TextAlign = Align.End, Weight = weight, FontSize = size };
        }

        public void Show(FinanceController books)
        {
            var (week, season) = _entry.Amounts(books);
            Write(_week, week);
            Write(_season, season);
        }

        /// <summary>
        /// The order of the cases matters: the result must be caught before the general case, which
        /// would show it without its sign. Null leaves the cell blank, while 0 is written out but
        /// faint.
        /// </summary>
        private void Write(Label label, long? amount) => (label.Text, label.Colour) = amount switch
        {
            null => ("", Theme.Text),
            { } result when _entry.Stress == Stress.Result => (Signed((int)result), MoneyShades.OfResult(result)),
            { } sum => (Money(sum), sum == 0 ? Theme.Faint : Theme.Text),
        };
    }
}
