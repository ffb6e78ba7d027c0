/*
 * Fills the finance overview from the books. Show writes the balance and the yearly result, finds
 * the largest amount among the income streams, and hands each row its two amounts with that common
 * scale. ShowIndicators then writes the key figures. The table s_streams ties a caption to the
 * function that reads its amounts, and the rows are built from the same table.
 */
namespace Pitchwright.Game;

/// <summary>The club's money at a glance: the balance, the season's result, and each stream of income beside last season's.</summary>
public sealed partial class FinancesPanel() : FinanceTab(ScreenID.Finances)
{
    /// <summary>
    /// A new entry is enough to add a stream: the row, the scale and the refresh all follow from
    /// this table.
    /// </summary>
    private static readonly (string Term, Func<FinanceController, (int Now, int Before)> Amounts)[] s_streams =
    [
        (ScriptTerms.Sponsorships, books => (books._netSponsorshipIncome, books._lastYearsSponsorshipRevenue)),
        (ScriptTerms.Annual_TV_Money, books => ((int)books._tvMoney, books._lastYearsTVRevenue)),
        (ScriptTerms.Gate_Receipts, books => (books._netGateIncome, books._lastYearsGateReceipts)),
        (ScriptTerms.Merchandise, books => (books._netMerchIncome, books._lastYearsMerchandiseRevenue)),
        (ScriptTerms.Commercial_Revenues, books => (books._netCommercialIncome, books._lastYearsCommercialSalesRevenue)),
        (ScriptTerms.Competition_Income, books => (books._netCompetitionIncome, books._lastYearsCompetitionIncome)),
    ];

    /// <summary>
    /// Percentage change against the earlier amount. Working in double avoids integer overflow, and
    /// the cast cuts towards zero: from 300 to 250 is -16.67, passed on as -16. An earlier amount
    /// of 0 would mean dividing by zero, hence the dash.
    /// </summary>
    public static string ChangeOf(int now, int before) => before == 0 ? "-" : NumberText.Percent((long)(((double)now - before) * 100 / before));

    protected override void Show(Club club, FinanceController books)
    {
        _badge.SetBadge(club);
        (_balanceText.Text, _balanceText.Colour) = (Money(books.Balance), MoneyShades.OfRest(books.Balance));
        _financialHealthText.Runs =
            [new(ScriptLocalization.FinancesAre + Prose.SentenceGap),
                new(books.GetFinancialHealthString() ?? "", MoneyShades.OfHealth(books), FontWeight.Bold)];
        (_netText.Text, _netText.Colour) = (Signed(books.GetAnnualNet()), MoneyShades.OfResult(books.GetAnnualNet()));
        _revenueText.Text = Utils.StringFormat(ScriptLocalization.MoneyInAndOut, Money(books.GetAnnualIncome()), Money(books.GetAnnualOutgoings()));

        // One maximum over both seasons of all the streams, so no bar needs more than its full
        // length.
        var largest = s_streams.Select(stream => stream.Amounts(books)).Max(amounts => Math.Max(amounts.Now, amounts.Before));
        // Math.Max keeps the divisor at 1 or more for a club that has earned nothing yet. Whether
        // there was a last season is judged by its total revenue, so a single stream that earned 0
        // still shows as 0.
        foreach (var (row, stream) in _streams.Zip(s_streams))
            row.Show(stream.Amounts(books), Math.Max(1, largest), hasLastSeason: books._lastYearsRevenue != 0);
        ShowIndicators(books);
    }

    private void ShowIndicators(FinanceController books)
    {
        // What is left to spend is shaded by OfRest, while the transfer dealings are a gain or a
        // loss and so get a sign and OfResult.
        var (wages, funds, dealings) = (books.GetRemainingWageBudget(true), books.GetRemainingTransferBudget(true), books.GetTransferProfitLoss());
        (_wageBudget.Value, _wageBudget.ValueColour) = (Utils.StringFormat(ScriptLocalization.WageAmount, Money(wages)), MoneyShades.OfRest(wages));
        (_transferBudget.Value, _transferBudget.ValueColour) = (Money(funds), MoneyShades.OfRest(funds));
        (_transferDealings.Value, _transferDealings.ValueColour) = (Signed(dealings), MoneyShades.OfResult(dealings));
        // Without income there is nothing to measure the wages against, so a dash stands in for
        // the percentage.
        _financialFairPlay.Value = books.GetAnnualIncome() == 0 ? "-" : NumberText.Percent(books.GetFinancialFairPlay());
        _ticketPrices.Value = Money((int)FinanceController.GetActualTicketPrice((QXVUser.GatePriceEnum)User.GatePrice));
        var trust = (int)User.BoardConfidenceInYou;
        _boardConfidence.Show(trust, trust / 100f, MoneyShades.OfConfidence(trust));
    }
}
