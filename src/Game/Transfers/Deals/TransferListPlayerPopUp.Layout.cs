/*
 * Lays out the asking-price pop-up and keeps the controls that the listing's figures go into. The
 * stepper reports to Step, and the buttons go back, offer the player to clubs or list him.
 */
namespace Pitchwright.Game;

public sealed partial class TransferListPlayerPopUp
{
    private PlayerInQuestion _player = null!;
    /// <summary>
    /// Starts without a value; UpdateTransferFeeText gives it the fee and says which of its two
    /// buttons may be pressed.
    /// </summary>
    private Stepper _fee = null!;
    private Label _recommendAskingPrice = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.Transfer_List),
        _player = new PlayerInQuestion(),
        new Column
        {
            Gap = Space.Tight,
            Children =
            [
                new Caption(ScriptTerms.AskingPrice) { TextAlign = Align.Centre },
                _fee = new Stepper { Stepped = Step, Value = { FontSize = Letter.Display } },
                _recommendAskingPrice = new Label { Colour = Theme.Quiet, TextAlign = Align.Centre },
            ],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.Back, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.Offer_to_Clubs, Clicked = OnOfferToClubs },
            new PushButton { Term = ScriptTerms.Transfer_List_Player, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAccept }),
    ];
}
