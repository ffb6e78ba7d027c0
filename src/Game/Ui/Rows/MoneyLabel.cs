namespace Pitchwright.Game;

/// <summary>A sum of money, short where nobody counts the pence: £14,500, £182K, £6.42M.</summary>
public sealed class MoneyLabel : Label
{
    public long Amount { set => Text = Short(value); }

    /// <summary>What came in or went out, by sign and colour.</summary>
    public long Change
    {
        set
        {
            Text = NumberText.Signed(value, Short);
            Colour = value switch { > 0 => Theme.Good, < 0 => Theme.Bad, _ => Theme.Quiet };
        }
    }

    public static string Short(long amount) => NumberText.ShortMoney(amount);
}
