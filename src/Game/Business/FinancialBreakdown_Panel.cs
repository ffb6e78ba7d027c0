/*
 * Defines the lines of the accounts and refreshes them. The two tables hold a caption, a function
 * that reads the week's and the season's amounts, and a stress that sets the look. The layout
 * makes one row from each entry, in table order, and Show lets each row read its amounts from the
 * books again. Read in sequence, income and then costs lead from the opening balance to the
 * closing one.
 */
namespace Pitchwright.Game;

/// <summary>The accounts: one statement from the balance before last week's close to the one after it, with the season's figures beside the week's.</summary>
public sealed partial class FinancialBreakdown_Panel() : FinanceTab(ScreenID.Accounts)
{
    /// <summary>
    /// The opening balance is worked back from the present one: with 500 in the bank after a week
    /// of -20, it was 520. The cast to long keeps the subtraction from overflowing. The season has
    /// no figure here, so it is null.
    /// </summary>
    private static readonly Entry[] s_income =
    [
        new(ScriptTerms.Opening_Balance, books => ((long)books.Balance - books.GetLastWeekNet(), null), Stress.Balance),
        new(ScriptTerms.Gate_Receipts, books => (books._lwGateIncome, books._netGateIncome)),
        new(ScriptTerms.Merchandise, books => (books._lwMerchIncome, books._netMerchIncome)),
        new(ScriptTerms.Sponsorships, books => (books._lwSponsorshipIncome, books._netSponsorshipIncome)),
        new(ScriptTerms.TV_Money, books => (books._lwTVIncome, books._netTVIncome)),
        new(ScriptTerms.Commercial_Revenues, books => (books._lwCommercialIncome, books._netCommercialIncome)),
        new(ScriptTerms.Competition_Income, books => (books._lwCompetitionIncome, books._netCompetitionIncome)),
        new(ScriptTerms.Transfer_Fee_s_Received, books => (books._lwTransferFeesIncome, books._netTransferFeesIncome)),
        new(ScriptTerms.Other_Income, books => (books._lwOtherIncome, books._netOtherIncome)),
        new(ScriptTerms.MoneyAllIncome, books => (books.GetLastWeekIncome(), books.GetAnnualIncome()), Stress.Total),
    ];

    /// <summary>
    /// The totals and the result come from the controller's own methods and are not added up from
    /// the rows, so a new entry here doesn't change them.
    /// </summary>
    private static readonly Entry[] s_costs =
    [
        new(ScriptTerms.Development_Costs, books => (books._lwDevCosts, books._netDevCosts)),
        new(ScriptTerms.Transfer_Fee_s, books => (books._lwTransferCosts, books._netTransferCosts)),
        new(ScriptTerms.Agents_Fee_s, books => (books._lwAgentCosts, books._netAgentCosts)),
        new(ScriptTerms.MoneyTeamWages, books => (books._lwWageCosts, books._netWageCosts)),
        new(ScriptTerms.Other_Wages, books => (books._lwOtherWageCosts, books._netOtherWageCosts)),
        new(ScriptTerms.Overheads, books => (books._lwOperatingCosts, books._netOperatingCosts)),
        new(ScriptTerms.Stadium_Costs, books => (books._lwStadCosts, books._netStadCosts)),
        new(ScriptTerms.Commercial_Costs, books => (books._lwCommercialCosts, books._netCommercialCosts)),
        new(ScriptTerms.Training_Ground_Costs, books => (books._lwTrainingCosts, books._netTrainingCosts)),
        new(ScriptTerms.Academy_Costs, books => (books._lwAcademyCosts, books._netAcademyCosts)),
        new(ScriptTerms.MoneyAllCosts, books => (books.GetLastWeekOutgoings(), books.GetAnnualOutgoings()), Stress.Total),
        new(ScriptTerms.Profit_Loss, books => (books.GetLastWeekNet(), books.GetAnnualNet()), Stress.Result),
        new(ScriptTerms.Closing_Balance, books => (books.Balance, null), Stress.Balance),
    ];

    /// <summary>
    /// Governs more than weight and background: Result also has its amount written with a sign and
    /// coloured as gain or loss.
    /// </summary>
    private enum Stress { None, Total, Result, Balance }

    protected override void Show(Club club, FinanceController books)
    {
        foreach (var row in _rows)
            row.Show(books);
    }

    /// <summary>
    /// The week always has an amount, but the season may be null, which leaves its cell blank.
    /// </summary>
    private sealed record Entry(string Term, Func<FinanceController, (long Week, long? Season)> Amounts, Stress Stress = Stress.None);
}
