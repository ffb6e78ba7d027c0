/*
 * Fills the board screen from the user's club, and does so again whenever PanelManager reports a
 * change. Refresh writes the club's state into the elements that Build made, then hands the club's
 * finances to ShowMoney.
 */
namespace Pitchwright.Game;

/// <summary>Where the user stands with his board: its mood, its trust, its targets and its money.</summary>
public sealed partial class BoardOfDirectorsPanel : BasePanel
{
    protected override void OnShow()
    {
        // What is said to the board is said in pop-ups over this screen, and may change all of it.
        Listen(PanelManager.Instance.Changed, Refresh);
        // Fills the page at once instead of waiting for the first change.
        Refresh();
    }

    private void Refresh()
    {
        // Set before the early return, so that without a club the page is hidden and shows no
        // figures of an earlier one.
        _page.Active = MyClub is not null;
        if (MyClub is not { } club)
            return;

        _title.Subtitle = club.ClubName;
        _chairman.Face.SetFromSeed(AvatarSeed.GetSeedForBoard(club));
        _chairman.Introduce(club.ClubName, ScriptLocalization.Chairman);
        // Only the direction of the change is passed on: -12 becomes -1, and no change stays 0.
        _mood.Show(User.BoardConfidenceInYou, Math.Sign(User.BoardMoraleChange));
        _style.Value = club.GetBoardStyleString();
        _playingStyle.Value = Utils.GetPlayingStyleString(club.PlayingStyle);
        _reputation.Value = $"{club.GetReputation()}";
        _confidenceYou.Term = UsersRole.Pick(ScriptTerms.BoardTrustInYou, ScriptTerms.BoardTrustInYouAsDirector);
        _confidenceManager.Term = UsersRole.Pick(ScriptTerms.BoardTrustInManager, ScriptTerms.BoardTrustInYouAsManager);
        _confidenceYou.Percent = User.BoardConfidenceInYou;
        _confidenceManager.Percent = User.BoardConfidenceInManager;
        _confidenceFinance.Percent = club._financeController.GetFinancialConfidence();
        // Only the first target can get a league arrow, and only if the club has a league place.
        // The sign is turned round: a rank difference of -3 becomes 3 places ahead.
        _targets.Children = [.. User.targets.GetChecklist()
            .Select((target, row) => new TargetExpectation(target, row == 0 && club.HasLeaguePlace ? -club.GetRankDifference() : null))];
        ShowMoney(club._financeController);
    }

    /// <summary>
    /// Replaces all the rows at each call, so repeated refreshes do not pile them up.
    /// </summary>
    private void ShowMoney(FinanceController money)
    {
        (_bankBalance.Amount, _bankBalance.Colour) = (money.Balance, money.Balance < 0 ? Theme.Bad : Theme.Text);
        _figures.Children =
        [
            new FactRow(ScriptTerms.Financial_Health, money.GetFinancialHealthString() ?? ""),
            Sum(ScriptTerms.Revenues, money.GetAnnualIncome()),
            Sum(ScriptTerms.Profit_Loss, money.GetAnnualNet()),
            Rule(),
            Sum(ScriptTerms.Wage_Budget, money.GetWeeklyWageBudget()),
            Sum(ScriptTerms.Current_Wage_Bill, money.GetTotalWageBill(true)),
            Rule(),
            Sum(ScriptTerms.Available_Funds, money.TransferBudget),
            Sum(ScriptTerms.Funds_Spent, money.GetFundsSpent()),
            Sum(ScriptTerms.MoneyLeftForTransfers, money.GetRemainingTransferBudget(true)),
        ];
        _transferFeeText.Text = Utils.StringFormat(ScriptLocalization.BoardAllowPerOfTransferFee, money.GetShareOfFeeKept());
    }
}
