using System.Globalization;

namespace Pitchwright.Game;

/// <summary>The player's coins, as many as he has just now.</summary>
public sealed class CurrencyDisplay : Label
{
    private QXVUser? _user;

    public void UpdateText() => Text = (_user?.GetCoinBalance() ?? 0).ToString("#,0", CultureInfo.CurrentCulture);

    protected override void OnEnabled()
    {
        _user = Career.User;
        if (_user is not null)
            _user.BalanceChanged += UpdateText;
        UpdateText();
    }

    protected override void OnDisabled()
    {
        if (_user is not null)
            _user.BalanceChanged -= UpdateText;
    }
}
