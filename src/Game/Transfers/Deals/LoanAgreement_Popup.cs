/*
 * Works out the wage share asked for a loan, shows it against the borrower's weekly wage budget,
 * and on agreement passes on that same sum.
 */
namespace Pitchwright.Game;

/// <summary>What another club wants for lending one of its players.</summary>
public sealed partial class LoanAgreement_Popup : PopUp
{
    private Player _player = null!;
    private int _wageDemand;

    /// <summary>
    /// Writes straight to the controls, so the card must have been built before this is called.
    /// </summary>
    public void SetPlayer(Player player, Club borrower)
    {
        (_player, _wageDemand) = (player, LoanTerms.GetWageDemand(player, borrower));
        _who.Show(player);
        _badge.SetBadge(player._currentClub);
        _body.Text = Utils.StringFormat(ScriptLocalization.ClubLoanText, player.PlayerName, Utils.GetFormattedCurrency(_wageDemand));
        _sum.Show(_wageDemand, ScriptLocalization.RemainingWageBudgetAmount, borrower._financeController.GetRemainingWageBudget(perWeek: true));
    }

    private void OnAgreeClick()
    {
        Dismiss();
        LoanTerms.Agree(_player, _wageDemand);
    }
}
