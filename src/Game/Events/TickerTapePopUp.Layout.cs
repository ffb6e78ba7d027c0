/*
 * Builds the pop-up as one TalkCard, keeping hold of the coins and the close button for Ask to
 * show or hide.
 */
namespace Pitchwright.Game;

public sealed partial class TickerTapePopUp
{
    private TalkCard _card = null!;
    private CoinsPill _coins = null!;
    private IconButton _quit = null!;

    protected override Element Build() => _card = new TalkCard
    {
        Corner = [_coins = new CoinsPill(), _quit = new IconButton { Icon = Icons.Close, Clicked = DismissThisPanel }],
    };
}
