/*
 * Sums up the club's money on a tile: balance, financial health, the season's net and what is left
 * of both budgets. RefreshPanel reads everything from the books at once and subscribes to nothing,
 * so the figures are as old as its last call.
 */
namespace Pitchwright.Game;

/// <summary>The home screen's tile for the club's money.</summary>
public sealed class FinancialSnapshotPanel : HomeTile
{
    private readonly Label _balanceText = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold, Grow = 1, Fit = true, SmallestFontSize = Letter.Lead };
    private readonly Label _financialHealthText = new() { Weight = FontWeight.Medium, Firm = true };
    private readonly FactRow _net = new(ScriptTerms.This_Season), _wageBudget = new(ScriptTerms.Wage_Budget_Left);
    private readonly FactRow _transferBudget = new(ScriptTerms.MoneyLeftForTransfers);

    public FinancialSnapshotPanel()
    {
        (Card.Title, Card.Gap, Card.Justify) = (ScriptTerms.Finances, 2, Align.Fill);
        Card.Children = [new Row { Gap = Space.Row, Children = [_balanceText, _financialHealthText] }, _net, _wageBudget, _transferBudget];
        // Equal growth spreads the three rows evenly over the height left in the card.
        _net.Grow = _wageBudget.Grow = _transferBudget.Grow = 1;
    }

    public void RefreshPanel()
    {
        // Null without a club; the null then passes through each call below, and Sum turns it into
        // the text for no value.
        var books = MyClub?._financeController;
        (_balanceText.Text, _balanceText.Colour) = Sum(books?.Balance, MoneyShades.OfRest);
        (_net.Value, _net.ValueColour) = Sum(books?.GetAnnualNet(), MoneyShades.OfResult);
        (_wageBudget.Value, _wageBudget.ValueColour) = Sum(books?.GetRemainingWageBudget(true), MoneyShades.OfRest);
        (_transferBudget.Value, _transferBudget.ValueColour) = Sum(books?.GetRemainingTransferBudget(true), MoneyShades.OfRest);
        _financialHealthText.Text = books?.GetFinancialHealthString() ?? ScriptLocalization.NotApplicable;
        _financialHealthText.Colour = books is null ? Theme.Faint : MoneyShades.OfHealth(books);
    }

    /// <summary>
    /// Only null counts as missing. An amount of 0 is a real sum, written as money and shaded by
    /// the given function.
    /// </summary>
    private static (string, Colour) Sum(int? amount, Func<long, Colour> shade) =>
        amount is { } sum ? (MoneyLabel.Short(sum), shade(sum)) : (ScriptLocalization.NotApplicable, Theme.Faint);
}
