/*
 * Shows a player's value, wage and contract end, then his agent beside the money the user's club
 * has left. The constructor builds the rows, and SetPlayer fills them again for each player.
 * Youths, players without a club and players on loan have their own texts where a figure would not
 * apply.
 */
namespace Pitchwright.Game;

/// <summary>What a player is worth and earns, for how long, who speaks for him, and what the user has to spend.</summary>
public sealed class ContractCard : Card
{
    private readonly CardFigure _value = new(ScriptTerms.Value), _wage = new(ScriptTerms.Weekly_Wage);
    /// <summary>
    /// The initialiser runs after CardFigure's constructor has set Grow to 1, so 1.4 holds: of 3.4
    /// shares, the date gets about 41 per cent.
    /// </summary>
    private readonly CardFigure _contractExpiry = new(ScriptTerms.Contract_Expiry) { Grow = 1.4f };
    private readonly PersonLine _agent = new() { Padding = 0, Grow = 1 };
    private readonly Label _availableFundsText = Budget(), _availableWageText = Budget();

    public ContractCard()
    {
        (Title, Gap) = (ScriptTerms.CONTRACT, 6);
        Children =
        [
            new Row { Children = [_value, _wage, _contractExpiry] },
            new Element { Height = 1, Background = Theme.Edge },
            new Row { Align = Align.Centre, Children = [_agent, new Column { Firm = true, Children = [_availableFundsText, _availableWageText] }] },
        ];
    }

    public void SetPlayer(Player player)
    {
        var isYouth = player.ClubID == ClubIds.AcademyYouth;
        Aside = isYouth ? ScriptLocalization.Youth_Academy : player.GetContractStatusString();
        var hasNoClub = player._currentClub is null;
        _value.Value = isYouth || hasNoClub || player.IsOnLoan() ? ScriptLocalization.NotApplicable : MoneyLabel.Short(player.GetGenericPlayerValuation());
        // Being on loan is not asked here, so a player on loan shows his wage although his value
        // reads as not applicable.
        _wage.Value = isYouth ? ScriptLocalization.Youth_Wage : hasNoClub ? ScriptLocalization.NotApplicable : MoneyLabel.Short(player.Wage);
        // The order decides: a player on loan with an empty ContractEnd reads as not applicable,
        // not as expired. The empty case comes before GetLastContractDay, so the day is asked for
        // only when an end is set.
        _contractExpiry.Value = player.IsOnLoan() ? ScriptLocalization.NotApplicable
            : isYouth ? ScriptLocalization.End_of_Season
            : hasNoClub ? ScriptLocalization.NotApplicable
            : string.IsNullOrEmpty(player.ContractEnd) ? ScriptLocalization.Expired
            : DateText.Day(player.GetLastContractDay());
        _agent.Show(Utils.GetAgentAvatar(player), Utils.GetAgentName(player), ScriptLocalization.HisAgent);
        ShowBudgets(MyClub?._financeController);
    }

    private static Label Budget() => new() { FontSize = 13, Colour = Theme.Quiet, TextAlign = Align.End };

    /// <summary>
    /// These are the books of the user's club, not of the player's. Without books both texts are
    /// emptied, so no earlier figures stay behind.
    /// </summary>
    private void ShowBudgets(FinanceController? books) => (_availableFundsText.Text, _availableWageText.Text) = books is null ? ("", "") : (
        Utils.StringFormat(ScriptLocalization.FundsAvailableAmount, MoneyLabel.Short(books.GetRemainingTransferBudget(excludeWitheld: true))),
        Utils.StringFormat(ScriptLocalization.WagesAvailableAmount, MoneyLabel.Short(books.GetRemainingWageBudget(perWeek: true))));
}
