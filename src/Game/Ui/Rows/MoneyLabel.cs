using System.Globalization;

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
            Text = (value > 0 ? "+" : "") + Short(value);
            Colour = value switch { > 0 => Theme.Good, < 0 => Theme.Bad, _ => Theme.Quiet };
        }
    }

    public static string Short(long amount)
    {
        var size = Math.Abs((decimal)amount);
        var text = size switch
        {
            < 100_000 => size.ToString("#,0", CultureInfo.InvariantCulture),
            < 999_500 => Digits(size / 1_000) + "K",
            < 999_500_000 => Digits(size / 1_000_000) + "M",
            _ => Digits(size / 1_000_000_000) + "B",
        };
        return (amount < 0 ? "-" : "") + ScriptLocalization.CurrencySymbol + text;
    }

    /// <summary>Three digits say enough.</summary>
    private static string Digits(decimal value) =>
        value.ToString(value switch { < 9.995m => "0.##", < 99.95m => "0.#", _ => "0" }, CultureInfo.InvariantCulture);
}
