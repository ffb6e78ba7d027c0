namespace Pitchwright.Game;

/// <summary>The user's coins on a small plate.</summary>
public sealed class CoinsPill : ClickArea
{
    public CoinsPill()
    {
        (Firm, Corners) = (true, 17);
        Children = [new Pill { Children = [new Image { Sprite = RewardArt.Coin, Size = new(16) }, new CurrencyDisplay { Weight = FontWeight.Bold }] }];
    }
}
