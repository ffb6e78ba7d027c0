namespace Pitchwright.Game;

/// <summary>The player's coins on a small plate.</summary>
public sealed class CoinsPill : ClickArea
{
    public CoinsPill()
    {
        (Firm, Corners) = (true, 17);
        Children = [new Pill { Children = [new Image { Sprite = Icons.Coin, Size = new(16), Tint = Theme.Coins }, new CurrencyDisplay { Weight = FontWeight.Bold }] }];
    }
}
