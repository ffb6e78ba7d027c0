/*
 * Shows the club's weekly wage budget and transfer budget, and lets the user move money between
 * them. FinanceTab calls Show with the club and its books at each refresh, and Show hands them to
 * one method per group of figures. The two OnMove handlers ask the finance controller to make the
 * move and use the BudgetMove it returns to choose the arrows. The arrows are the only state kept
 * here: ShowArrows starts a countdown and OnFrame ends it.
 */
namespace Pitchwright.Game;

/// <summary>The season's two budgets, the moves between them, and the ways to more money.</summary>
public sealed partial class BudgetsPanel() : FinanceTab(ScreenID.Budgets)
{
    private const float SecondsOfArrows = 2;

    private static readonly Colour s_players = Theme.Information;
    private static readonly Colour s_staff = Colour.Lerp(Theme.Information, Theme.Page, 0.4f);
    private static readonly Colour s_left = Theme.Good;

    /// <summary>
    /// Seconds left before the arrows go. At 0 nothing is counted down, and only ShowArrows sets it
    /// to a new span.
    /// </summary>
    private float _timeToRemoveArrows;

    protected override void OnShow()
    {
        // Arrows left over from an earlier visit are cleared before the base class draws the
        // figures.
        ShowArrows(0);
        base.OnShow();
    }

    protected override void OnFrame()
    {
        // The first test keeps an idle panel from counting below zero. With 0.01 left and a frame
        // of 0.016 the result is -0.006, so ShowArrows(0) hides the arrows and puts the countdown
        // back to exactly 0.
        if (_timeToRemoveArrows > 0 && (_timeToRemoveArrows -= Stage!.Clock.Delta) <= 0)
            ShowArrows(0);
    }

    protected override void Show(Club club, FinanceController books)
    {
        ShowBoard(club, books);
        ShowWages(club, books);
        ShowFunds(books);
        ShowMoves(books);
        ShowProjection(books);
    }

    private void ShowBoard(Club club, FinanceController books)
    {
        _boardAvatar.SetFromSeed(AvatarSeed.GetSeedForBoard(club));
        _clubBadge.SetBadge(club);
        _stadiumName.Text = club.GetGroundName();
        // Math.Sign cuts the change down to -1, 0 or 1, so the mood gets its direction and not its
        // size.
        _mood.Show(User.BoardConfidenceInYou, Math.Sign(User.BoardMoraleChange));
        _mood.Text = Utils.StringFormat(ScriptLocalization.MoodWMorale, Utils.GetMoraleString(User.BoardConfidenceInYou));
        (_financialHealth.Value, _financialHealth.ValueColour) = (books.GetFinancialHealthString() ?? "", MoneyShades.OfHealth(books));
        var confidence = books.GetFinancialConfidence();
        // The bar takes a fraction where the label takes the number itself: a confidence of 75
        // fills 0.75.
        _rating.Show(confidence, confidence / 100f, MoneyShades.OfConfidence(confidence));
        _commercialManager.Show(books.CommercialManager);
        _raiseFinancesBtn.Enabled = !FinanceController.AreInvestmentsClosed;
        _investorsAway.Active = FinanceController.AreInvestmentsClosed;
    }

    private void ShowWages(Club club, FinanceController books)
    {
        // Each of the three sums is read once, so the bar and the texts below it agree.
        var (players, staff, left) = (books.GetTotalPlayerWageBill(true), club._staffController.GetTotalStaffWage(), books.GetRemainingWageBudget(true));
        _weeklyWageBudget.Text = Money(books.GetWeeklyWageBudget());
        _wageNote.Text = Utils.StringFormat(ScriptLocalization.MoneyWageNote, Money(books.GetTotalWageBill(true)), Money(books.GetInitialWeeklyWageBudget()));
        // The scale is the highest wage budget allowed, not the present one, so the bar can show
        // room for further moves into wages.
        _wageBar.Show(books.GetMaxWeeklyWageBudget(), books.GetWeeklyWageBudget(), (players, s_players), (staff, s_staff), (left, s_left));
        (_playerWages.Text, _staffWages.Text) = (Money(players), Money(staff));
        (_wagesLeft.Text, _wagesLeft.Colour) = (Money(left), MoneyShades.OfRest(left));
        _maxWageBudget.Text = $"{Money(books.GetMaxWeeklyWageBudget())} (+{books.GetWageCapMultiplierText()})";
    }

    private void ShowFunds(FinanceController books)
    {
        var (spent, left) = (books.GetFundsSpent(), books.GetRemainingTransferBudget(true));
        _transferBudget.Text = Money(books.TransferBudget);
        _transferFeeText.Text = Utils.StringFormat(ScriptLocalization.BoardAllowPerOfTransferFee, books.GetShareOfFeeKept());
        // Only an overspent budget passes a second figure, the budget itself. With -5 left the bar
        // gets the budget there, and with 0 or more it gets null.
        _fundsBar.Show(books.TransferBudget, left < 0 ? books.TransferBudget : null, (spent, s_players), (left, s_left));
        (_fundsSpent.Text, _fundsLeft.Text, _fundsLeft.Colour) = (Money(spent), Money(left), MoneyShades.OfRest(left));
    }

    /// <summary>The move into wages answers a lack of funds with its pop-up, so that button rests only at the cap.</summary>
    private void ShowMoves(FinanceController books)
    {
        _toWages.Enabled = books.CanMoveToWageBudget() != BudgetMove.WageCapReached;
        // Stricter than the button above: any answer but Possible disables this one, because a
        // refused move out of wages has no pop-up to explain it.
        _toFunds.Enabled = books.CanMoveToAvailableFunds() == BudgetMove.Possible;
        // An enabled button leaves null in its place, and OfType drops the nulls below, so the
        // note gives a reason only for a disabled button.
        string?[] reasons = [_toWages.Enabled ? null : ScriptLocalization.MoneyWageCapReached, _toFunds.Enabled ? null : ScriptLocalization.MoneyWagesNeedIt];
        // The same move is told as a yearly sum and as a weekly one. The division is in whole
        // numbers: 1,000,000 a year reads as 19,230 a week.
        var step = Utils.StringFormat(ScriptLocalization.MoneyOneMove, Money(books.GetBudgetMoveAmount()), Money(books.GetBudgetMoveAmount() / 52));
        _moveNote.Runs = [new(step), .. reasons.OfType<string>().Select(reason => new TextRun(Prose.SentenceGap + reason, Theme.Middling))];
    }

    private void ShowProjection(FinanceController books)
    {
        (_annualWageBudget.Text, _totalAnnualBudget.Text) = (Money(books.GetTotalWageBudget()), Money(books.GetTotalAnnualBudget()));
        (_projectedAnnualWage.Text, _projectedAnnualSpend.Text) = (Money(books.GetProjectedAnnualWage()), Money(books.GetProjectedAnnualSpend()));
        _bonus.Text = Money(books.GetEndOfSeasoRewardBonus());
        // The cast drops the fraction, so a bonus of 0.125 reads as 12.
        _bonusTitle.Text = Utils.StringFormat(ScriptLocalization.ComittededBonusPercentage, (int)(User.hittingTargetBonus * 100));
        (_projectedSurplus.Text, _projectedSurplus.Colour) = (Money(books.GetProjectedSurplus()), MoneyShades.OfRest(books.GetProjectedSurplus()));
    }

    private void OnMoveToWageBudget()
    {
        // Without a club the result is null, which matches neither case below: the arrows are
        // cleared and no pop-up opens.
        var move = MyClub?._financeController.MoveToWageBudget();
        ShowArrows(move == BudgetMove.Possible ? 1 : 0);
        if (move == BudgetMove.NotEnoughFunds)
            Screens.Show(ScreenID.NotEnoughFunds);
    }

    /// <summary>
    /// A refused move, or no club, gives 0 and so clears any arrows still showing from the move
    /// before.
    /// </summary>
    private void OnMoveToAvailableFunds() => ShowArrows(MyClub?._financeController.MoveToAvailableFunds() == BudgetMove.Possible ? -1 : 0);

    /// <summary>For a moment, which way the money has gone: above 0 into wages, below 0 out of them.</summary>
    private void ShowArrows(int intoWages)
    {
        _timeToRemoveArrows = intoWages == 0 ? 0 : SecondsOfArrows;
        // Both arrows share one number with opposite signs. For 1 the wage arrow points up and the
        // funds arrow down, for -1 the reverse, and for 0 both are hidden.
        foreach (var (arrow, way) in new[] { (_wageArrow, intoWages), (_fundsArrow, -intoWages) })
            (arrow.Shown, arrow.Sprite, arrow.Tint) = (way != 0, way > 0 ? Icons.Up : Icons.Down, MoneyShades.OfResult(way));
    }
}
