namespace Pitchwright.Game;

/// <summary>The user's coins, as many as he has just now.</summary>
public sealed class CurrencyDisplay : Label
{
    public void UpdateText() => Text = Utils.GetFormattedCoins(Career.User?.GetCoinBalance() ?? 0);

    protected override void OnEnabled()
    {
        Listen(Career.User?.BalanceChanged, UpdateText);
        UpdateText();
    }
}
