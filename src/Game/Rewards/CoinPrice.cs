namespace Pitchwright.Game;

/// <summary>A coin and a number of them.</summary>
public sealed class CoinPrice : Row
{
    private readonly Image _coin = new() { Sprite = RewardArt.Coin };
    private readonly Label _number = new() { Weight = FontWeight.Bold, Colour = Theme.Coins };
    private int _amount;

    public CoinPrice()
    {
        (Gap, Align, Firm, FontSize) = (6, Align.Centre, true, Letter.Lead);
        Children = [_coin, _number];
    }

    public int Amount
    {
        get => _amount;
        set => (_amount, _number.Text) = (value, Utils.GetFormattedCoins(value));
    }

    public float FontSize
    {
        get => _number.FontSize;
        set => (_number.FontSize, _coin.Size) = (value, new(value + 2));
    }

    /// <summary>An amount to pay: red while the user hasn't got it.</summary>
    public void ShowPrice(int price) => (Amount, _number.Colour) = (price, User.CanAfford(price) ? Theme.Coins : Theme.Bad);
}
