/*
 * Tells the player that the funds are too small and lets them ask the board for more. OnShow
 * decides between an enabled request button and a visible refusal, both from CanAsk, and the
 * button then sends the request through Ask.
 */
namespace Pitchwright.Game;

/// <summary>Says that the transfer funds don't suffice, and offers to ask the board.</summary>
public sealed class NotEnoughFundsPopUp : BoardPopUp
{
    private readonly PushButton _boardRequestButton = new() { Term = ScriptTerms.Request_Funds_from_The_Board, Kind = ButtonKind.Filled, Deliberate = true };
    private readonly TermLabel _refusal = new(ScriptTerms.MoneyBoardWontGive) { Colour = Theme.Middling, Wrap = true };

    /// <summary>
    /// Comparing with true turns the null of a missing club into a plain no.
    /// </summary>
    private static bool CanAsk => MyClub?._financeController.CanIncreaseBudgets() == true;

    protected override void OnShow()
    {
        base.OnShow();
        (_boardRequestButton.Enabled, _refusal.Active) = (CanAsk, !CanAsk);
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        _boardRequestButton.Clicked = OnRequestFundsFromBoard;
        return
        [
            Speech(ScriptTerms.MoneyNotEnough, new TermLabel(ScriptTerms.MoneyNotEnoughExplained) { FontSize = Letter.Lead, Wrap = true }, _refusal),
            Buttons(Cancel(), _boardRequestButton),
        ];
    }

    private void OnRequestFundsFromBoard()
    {
        // Asked again at the click, because the button's state dates from OnShow and the answer
        // may have changed since.
        if (CanAsk)
            Ask(books => books.RequestAllBudgetsIncrease());
        else
            Dismiss();
    }
}
