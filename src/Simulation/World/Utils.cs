using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Small helpers that every subject uses: money, ages, colours and the names of things.</summary>
public static partial class Utils
{
    public enum MoraleState
    {
        VeryHappy = 0,
        Happy = 1,
        Okay = 2,
        Unhappy = 3,
        VeryUnhappy = 4,
    }

    /// <summary>An amount above the first number moves in steps of the second.</summary>
    private static readonly (float Above, int Step)[] s_steps =
    [
        (10_000_000, 1_000_000),
        (5_000_000, 500_000),
        (1_000_000, 100_000),
        (500_000, 50_000),
        (100_000, 10_000),
        (50_000, 5_000),
        (10_000, 1_000),
        (5_000, 500),
        (1_000, 100),
    ];

    private const int SmallestStep = 50;

    /// <summary>Fills in the text's places; a text that doesn't fit its arguments comes back as it is.</summary>
    public static string StringFormat(string format, params object?[] arguments)
    {
        try
        {
            return string.Format(SentenceFormat.Instance, format, arguments);
        }
        catch (FormatException e)
        {
            Log.Info(e.Message);
            return format;
        }
    }

    /// <summary>The old name of <see cref="NumberText.Money"/>, which alone knows how a sum is written.</summary>
    public static string GetFormattedCurrency(int amount) => NumberText.Money(amount);

    public static string GetFormattedCoins(int amount) => NumberText.Whole(amount);

    public static string GetFormattedPriceCurrency(float price) => NumberText.Price(price);

    /// <summary>The step in which people count an amount of that size.</summary>
    public static int GetIncrement(float amount)
    {
        foreach (var (above, step) in s_steps)
        {
            if (amount > above)
                return step;
        }
        return SmallestStep;
    }

    /// <summary>A sum of money as its field can hold it: sums are built in 64 bits and kept in 32.</summary>
    public static int ClampMoney(long amount) => (int)Math.Clamp(amount, int.MinValue, int.MaxValue);

    public static float RoundToSignificantFigure(float amount) => RoundToIncrement(amount, GetIncrement(amount));

    public static float RoundSeverence(float amount) => RoundToSignificantFigure(amount);

    public static float RoundToIncrement(float value, float step) => MathF.Round(value / step) * step;

    /// <summary>The step of a button that raises or lowers an amount; at a border each way takes its own.</summary>
    public static float GetSignificantFigureInterval(float amount, bool goingUp)
    {
        foreach (var (above, step) in s_steps)
        {
            if (amount > above || (goingUp && amount == above))
                return step;
        }
        return SmallestStep;
    }

    public static int ToBigInt(float value) => (int)(value * 100);

    /// <summary>Whole years; a birthday itself doesn't count yet.</summary>
    public static int GetAge(string? birthDate)
    {
        if (!StoredDate.TryParse(birthDate, out var born))
        {
            Log.Error("Invalid Date of Birth");
            return 30;
        }
        var today = Today;
        return today.Year - born.Year - (born.DayOfYear < today.DayOfYear ? 0 : 1);
    }

    public static string ColorToHex(Colour colour) => $"{ToByte(colour.R):X2}{ToByte(colour.G):X2}{ToByte(colour.B):X2}";

    /// <summary>The colour of six or eight hexadecimal digits; grey for a text that is none.</summary>
    public static Colour HexToColor(string? text, bool invert = false)
    {
        var digits = (text ?? "").Replace("0x", "").Replace("#", "");
        if (!TryReadByte(digits, 0, out var red) || !TryReadByte(digits, 2, out var green) || !TryReadByte(digits, 4, out var blue))
            return Colour.Grey;
        byte alpha = 255;
        if (digits.Length == 8 && !TryReadByte(digits, 6, out alpha))
            return Colour.Grey;
        var flip = (byte)(invert ? 255 : 0);
        return Colour.FromBytes((byte)(red ^ flip), (byte)(green ^ flip), (byte)(blue ^ flip), alpha);
    }

    public static char GetRandomLetter() => (char)('A' + Dice.Range(0, 26));

    /// <summary>Some of the items, none twice, in a random order.</summary>
    public static List<T> GetRandomElements<T>(IEnumerable<T> items, int count)
    {
        var all = items.ToList();
        Dice.Shuffle(all);
        return all.GetRange(0, Math.Clamp(count, 0, all.Count));
    }

    /// <summary>Cut, not rounded; the hair's breadth lets a colour that was read from bytes come back as the same.</summary>
    private static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.001f);

    private static bool TryReadByte(string digits, int start, out byte value)
    {
        value = 0;
        return digits.Length >= start + 2
            && byte.TryParse(digits.AsSpan(start, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out value);
    }
}
