using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchwright.Simulation;

/// <summary>Numbers and money for the user's eyes, as one writes them in the game's language, whatever the system's is.</summary>
public static class NumberText
{
    /// <summary>In a pattern # is the number, and a blank is one at which no line breaks.</summary>
    private static readonly Dictionary<string, Forms> s_forms = new()
    {
        ["en-GB"] = new(",", ".", "#%", "£#", (3, "£#K"), (6, "£#M"), (9, "£#B")),
        ["en-US"] = new(",", ".", "#%", "$#", (3, "$#K"), (6, "$#M"), (9, "$#B")),
        ["fr-FR"] = new(" ", ",", "# %", "# €", (3, "# k€"), (6, "# M€"), (9, "# Md€")),
        ["de-DE"] = new(".", ",", "# %", "# €", (3, "# Tsd. €"), (6, "# Mio. €"), (9, "# Mrd. €")) { BetweenGoals = ":" },
        ["it-IT"] = new(".", ",", "#%", "# €", (3, "# mila €"), (6, "# mln €"), (9, "# mld €")),
        ["es"] = new(".", ",", "# %", "# €", (3, "# mil €"), (6, "# M€")),
        ["pt"] = new(".", ",", "#%", "€ #", (3, "€ # mil"), (6, "€ # mi"), (9, "€ # bi")) { BetweenGoals = " x " },
        ["nl"] = new(".", ",", "#%", "€ #", (3, "€ #K"), (6, "€ # mln"), (9, "€ # mld")) { HasMinusInFront = false },
        ["tr"] = new(".", ",", "%#", "# €", (3, "# bin €"), (6, "# Mn €"), (9, "# Mr €")),
        ["ru"] = new(" ", ",", "# %", "# €", (3, "# тыс. €"), (6, "# млн €"), (9, "# млрд €")) { BetweenGoals = ":" },
        ["zh-CN"] = new(",", ".", "#%", "€#", (4, "€#万"), (8, "€#亿")) { CountsInTenThousands = true },
        ["ko"] = new(",", ".", "#%", "€#", (4, "€#만"), (8, "€#억")) { CountsInTenThousands = true },
    };

    private static Forms Current => s_forms.GetValueOrDefault(Localization.Instance.LanguageRead) ?? s_forms[Localization.FirstLanguage];

    /// <summary>21,400</summary>
    public static string Whole(long number) => number.ToString("#,0", Current.Digits);

    /// <summary>7.0, with that many decimals.</summary>
    public static string Fixed(double number, int decimals) => number.ToString("#,0." + new string('0', decimals), Current.Digits);

    /// <summary>7 or 7.5, with that many decimals at the most.</summary>
    public static string UpTo(double number, int decimals) => number.ToString("#,0." + new string('#', decimals), Current.Digits);

    /// <summary>45%</summary>
    public static string Percent(long percent) => (percent < 0 ? "-" : "") + Fill(Current.Percent, Whole(Math.Abs(percent)));

    /// <summary>2 - 0</summary>
    public static string Score(int home, int away) => $"{home}{Current.BetweenGoals}{away}";

    /// <summary>4-3, where it follows a score.</summary>
    public static string ShootOut(int home, int away) => $"{home}{Current.BetweenGoals.Trim()}{away}";

    /// <summary>£1,234,567</summary>
    public static string Money(long amount) => Sum(Current.Money, amount, Whole(Math.Abs(amount)));

    /// <summary>£4.50</summary>
    public static string Price(float price) => Sum(Current.Money, Math.Sign(price), Fixed(Math.Abs(price), 2));

    /// <summary>Short where nobody counts the pence: £14,500, £182K, £6.42M.</summary>
    public static string ShortMoney(long amount)
    {
        var (forms, size) = (Current, Math.Abs((decimal)amount));
        if (size < forms.ShortFrom)
            return Money(amount);

        var (unit, pattern) = forms.Units.Last(each => Rounded(size) >= each.Size);
        return Sum(pattern, amount, (Rounded(size) / unit).ToString(forms.CountsInTenThousands ? "0.##" : "#,0.##", forms.Digits));
    }

    /// <summary>A sum that has been written, with a plus if it is a gain: the plus stands where the language puts the minus.</summary>
    public static string Signed(long amount, Func<long, string> write) => amount > 0 ? write(-amount).Replace('-', '+') : write(amount);

    /// <summary>Finds the sums that <see cref="Money"/> has written into a text.</summary>
    public static string MoneyPattern =>
        "-?" + Regex.Escape(Current.Money).Replace(@"\#", $@"-?\d+(?:{Regex.Escape(Current.Digits.NumberGroupSeparator)}\d{{3}})*");

    /// <summary>Three digits say enough.</summary>
    private static decimal Rounded(decimal size)
    {
        var step = 1m;
        while (size >= 1000 * step)
            step *= 10;
        return Math.Round(size / step, MidpointRounding.AwayFromZero) * step;
    }

    private static string Sum(string pattern, long sign, string digits) =>
        sign >= 0 ? Fill(pattern, digits) : Current.HasMinusInFront ? "-" + Fill(pattern, digits) : Fill(pattern, "-" + digits);

    private static string Fill(string pattern, string digits) => pattern.Replace("#", digits);

    private sealed class Forms(string thousands, string point, string percent, string money, params (int Zeros, string Pattern)[] units)
    {
        public NumberFormatInfo Digits { get; } = new() { NumberGroupSeparator = Unbroken(thousands), NumberDecimalSeparator = point };

        public string Percent { get; } = Unbroken(percent);

        public string Money { get; } = Unbroken(money);

        public bool HasMinusInFront { get; init; } = true;

        public bool CountsInTenThousands { get; init; }

        public decimal ShortFrom => CountsInTenThousands ? 10_000 : 100_000;

        public string BetweenGoals { get; init; } = " - ";

        public (decimal Size, string Pattern)[] Units { get; } = [.. units.Select(unit => ((decimal)Math.Pow(10, unit.Zeros), Unbroken(unit.Pattern)))];

        private static string Unbroken(string pattern) => pattern.Replace(' ', '\u00a0');
    }
}
