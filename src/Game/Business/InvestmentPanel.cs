/*
 * Shows six investment purchases as cards and writes on each one why it is locked. The cards are
 * made once, from s_offers, and BuildCard only places them in the grid. OnShow sets the locks at
 * once and hands ShowLocks to Listen with the club's FinancesUpdated, so the locks follow the
 * finances while the panel is open.
 */
using static Pitchwright.Game.PurchasePopup_Button;

namespace Pitchwright.Game;

/// <summary>The six investors whom coins can bring to the club. One that can't be had says why.</summary>
public sealed class InvestmentPanel : PopUp
{
    private static readonly PopupTypes[] s_offers =
    [
        PopupTypes.LocalInvestment, PopupTypes.SupportersInvestment, PopupTypes.CelebrityInvestment,
        PopupTypes.GlobalInvestment, PopupTypes.MultiMillionaireInvestment, PopupTypes.BillionaireInvestment,
    ];

    private readonly PurchasePopup_Button[] _cards = [.. s_offers.Select(offer => new PurchasePopup_Button(offer))];

    protected override float CardWidth => 1120;

    protected override void OnShow()
    {
        Listen(MyClub?._financeController.FinancesUpdated, ShowLocks);
        ShowLocks();
    }

    /// <summary>
    /// The six cards make three rows of two on a portrait stage and two rows of three otherwise.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Row
        {
            Align = Align.Centre,
            Children =
            [
                new Column
                {
                    Grow = 1,
                    Children = [Heading(ScriptTerms.Raise_Finance), new TermLabel(ScriptTerms.Tap_below_to_view_investment_options) { Colour = Theme.Quiet }],
                },
                new IconButton { Icon = Icons.Close, Clicked = Dismiss, Hint = ScriptLocalization.Back },
            ],
        },
        new Grid { Columns = Stage!.IsPortrait ? 2 : 3, CellHeight = 240, Gap = Space.Card, Children = _cards },
    ];

    private void ShowLocks()
    {
        foreach (var card in _cards)
        {
            // Each entry of s_offers must have an investment type, because a null here throws. A
            // result without a case of its own gives null, which also takes an earlier lock off
            // the card.
            card.Locked = FinanceController.GetInvestmentLock(StoreManager.GetInvestmentType(card.PurchaseID)!.Value) switch
            {
                InvestmentLock.NoClub => ScriptTerms.StoreNeedsClub,
                InvestmentLock.SeasonsEnd => ScriptTerms.StoreInvestorsAway,
                InvestmentLock.WageCapReached => ScriptTerms.MoneyCapDoubled,
                InvestmentLock.RichEnough => ScriptTerms.MoneyRichEnough,
                _ => null,
            };
        }
    }
}
