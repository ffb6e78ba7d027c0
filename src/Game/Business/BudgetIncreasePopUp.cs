/*
 * Lets the user ask the board for a higher wage budget or for both budgets; the base class's Ask
 * sends the request, closes the pop-up and leads to the answer.
 */
namespace Pitchwright.Game;

/// <summary>Asks the board for more: for wages alone, or for both budgets.</summary>
public sealed class BudgetIncreasePopUp : BoardPopUp
{
    /// <summary>
    /// The requests run only on a click, with the finances of the club held at that moment; without
    /// a club, nothing happens.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Speech(ScriptTerms.BUDGET_INCREASE_REQUEST,
            new TermLabel(ScriptTerms.Which_budgets_to_you_want_to_increase_wage_only_or) { FontSize = Letter.Lead, Wrap = true },
            new TermLabel(ScriptTerms.Board_may_require_increased_targets) { Colour = Theme.Quiet, Wrap = true }),
        Buttons(
            Cancel(),
            new PushButton { Term = ScriptTerms.INCREASE_WAGE_BUDGET, Clicked = () => Ask(books => books.RequestWageBudgetIncrease()) },
            new PushButton { Term = ScriptTerms.INCREASE_WAGE_AND_AVAILABLE_FUNDS, Clicked = () => Ask(books => books.RequestAllBudgetsIncrease()) }),
    ];
}
