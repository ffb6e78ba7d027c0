/*
 * Lays out the card that tells the user's coins. The heading given here is only a start: OnShow
 * sets its term and the balance on each show, from the flag that ShowPurchaseCoins leaves.
 */
namespace Pitchwright.Game;

public sealed partial class PurchaseCoinsPopUp
{
    private readonly TermLabel titleText = Heading(ScriptTerms.YourCoins);
    private readonly Label _balance = new();

    protected override float CardWidth => 500;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new PictureLead(new Image { Sprite = RewardArt.Coins, Size = new(104, 88) }, titleText, _balance),
        Buttons(
            new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.Earn_Coins, Kind = ButtonKind.Filled, Clicked = PanelManager.Open<EarnCoins_Panel> }),
    ];
}
