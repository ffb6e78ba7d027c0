/*
 * Lists figures from a club's finances, one row each, above a closing hint. A static table pairs
 * each icon and term with a function that reads the amount; the constructor makes a row for each
 * entry and Show fills the labels from the same table.
 */
namespace Pitchwright.Game;

/// <summary>The takings that the commercial manager answers for.</summary>
internal sealed class StaffDataCardCommercial : Card, IStaffWork
{
    /// <summary>
    /// The last three amounts are null until HasMatchTakings is true, which Show turns into a dash
    /// instead of a zero. The weekly income is multiplied by 52L, in long arithmetic, so that a
    /// large sum cannot overflow before it reaches ClampMoney.
    /// </summary>
    private static readonly (string Icon, string Term, Func<FinanceController, int?> Amount)[] s_takings =
    [
        ("sponsor", ScriptTerms.Annual_Sponsorship, finances => finances.GetSponsorshipRevenue(SponsorshipType.max, true)),
        ("chart", ScriptTerms.Estimated_Annual_Commercial_Revenue, finances => Utils.ClampMoney(52L * finances.GetWeeklyCommercialIncome())),
        ("stadium", ScriptTerms.Average_Gate_Receipts_Per_Game, finances => finances.HasMatchTakings ? (int)finances.GetGateReceiptsPerGame() : null),
        ("kit", ScriptTerms.Average_Merchandise_Revenue_Per_Game, finances => finances.HasMatchTakings ? (int)finances.GetMerchRevenuePerGame() : null),
        ("ticket", ScriptTerms.Average_Ticket_Price, finances => finances.HasMatchTakings ? (int)finances.GetAverageTicketPrice() : null),
    ];

    /// <summary>
    /// One label for each entry, in the table's order. Zip pairs them by position, so a new entry
    /// gets its row and label without further changes.
    /// </summary>
    private readonly Label[] _amounts = [.. s_takings.Select(_ => new Label { FontSize = 24, Weight = FontWeight.Bold })];

    public StaffDataCardCommercial()
    {
        (Title, Grow) = (ScriptTerms.Revenues, 1);
        Children =
        [
            .. s_takings.Zip(_amounts).SelectMany(entry => new[] { Line(entry.First.Icon, entry.First.Term, entry.Second), StaffArt.Rule() }),
            new TermLabel(ScriptTerms.Hint_The_better_rated_your_commercial_manager_the_) { Wrap = true, Colour = Theme.Quiet },
        ];
    }

    public void Show(Club club, Staff member)
    {
        foreach (var (taking, label) in s_takings.Zip(_amounts))
            label.Text = taking.Amount(club._financeController) is { } amount ? Utils.GetFormattedCurrency(amount) : "-";
    }

    private static Row Line(string icon, string term, Label amount) => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Align = Align.Centre,
        Children =
        [
            new Image { Sprite = Icons.Of(icon), Size = new(28), Tint = Theme.Quiet },
            new TermLabel(term) { Grow = 1, FontSize = Letter.Lead },
            amount,
        ],
    };
}
