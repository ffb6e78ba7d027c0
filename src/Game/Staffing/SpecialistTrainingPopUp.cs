/*
 * Shows a player's face and name with the store's base price for player training, a note, and one
 * button that does nothing but dismiss. SetPlayer has to run before the pop-up is shown, since
 * OnShow reads the player.
 */
namespace Pitchwright.Game;

/// <summary>Says what a specialist would cost, and that none can be booked.</summary>
public sealed class SpecialistTrainingPopUp : PersonPopUp
{
    private readonly CoinPrice _cost = new() { FontSize = 22 };
    private Player _player = null!;

    public void SetPlayer(Player player) => _player = player;

    protected override void OnShow()
    {
        Face.SetPlayer(_player);
        (Title.Term, Subtitle.Text) = (ScriptTerms.SpecialistTrainingText, _player.PlayerName);
        // Asked for at each showing instead of being kept, so the label follows the store's
        // present price.
        _cost.Amount = StoreManager.GetBasePrice(StoreManager.PurchaseID.PlayerTraining);
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Head(),
        new Card
        {
            Children =
            [
                new Row
                {
                    Gap = Space.Page,
                    Align = Align.Centre,
                    Children = [_cost, new TermLabel(ScriptTerms.SpecialistNotAvailable) { Grow = 1, Wrap = true }],
                },
            ],
        },
        Buttons(new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, MinWidth = 130, Clicked = Dismiss }),
    ];
}
