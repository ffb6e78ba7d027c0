using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Fits names and numbers into a sentence, as its places ask. content/texts/README.md lists what they may ask.</summary>
public sealed class SentenceFormat : IFormatProvider, ICustomFormatter
{
    public const string SmallFirstLetter = "small";
    public const string Count = "#";
    public const string Percent = "percent";
    public const string Ordinal = "ordinal";
    public const string FeminineOrdinal = "ordinal-f";

    private const int MostDecimals = 2;

    public static readonly SentenceFormat Instance = new();

    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

    public string Format(string? format, object? arg, IFormatProvider? formatProvider)
    {
        var number = NumberIn(arg);
        var written = number is { } known ? NumberText.UpTo((double)known, MostDecimals) : arg?.ToString() ?? "";
        return format switch
        {
            null or Count => written,
            SmallFirstLetter => IsCode(written) ? written : char.ToLower(written[0], Localization.Culture) + written[1..],
            Percent => number is { } share ? NumberText.Percent((long)share) : written,
            Ordinal => number is { } place ? Grammar.Current.Ordinal((long)place) : written,
            FeminineOrdinal => number is { } place ? Grammar.Current.FeminineOrdinal((long)place) : written,
            _ when FrenchClub.Forms.Contains(format) => FrenchClub.Write(format, written),
            _ => Choose(FormsIn(format), number).Replace(Count, written),
        };
    }

    /// <summary>The names and the words of "one=# day|other=# days".</summary>
    public static List<(string Name, string Words)> FormsIn(string format) =>
    [
        .. format.Split('|').Select(form => form.Split('=') is [var name, var words] ? (name, words) : throw new FormatException($"\"{form}\" is no form.")),
    ];

    /// <summary>The form of that very number, else that of its kind, else the last: a text that stands in for a missing one has other forms.</summary>
    private static string Choose(List<(string Name, string Words)> forms, decimal? number) => number is { } count
        ? Named(forms, count.ToString(CultureInfo.InvariantCulture)) ?? Named(forms, Grammar.Current.FormOf(Math.Abs(count))) ?? forms[^1].Words
        : forms[^1].Words;

    private static string? Named(List<(string Name, string Words)> forms, string name) => forms.Find(form => form.Name == name).Words;

    /// <summary>"POR" is a position's code and no word.</summary>
    private static bool IsCode(string written) => written.Length == 0 || written.Length > 1 && char.IsUpper(written[1]);

    private static decimal? NumberIn(object? argument) =>
        argument is byte or sbyte or short or ushort or int or uint or long or ulong or float or double or decimal
            ? Math.Round(Convert.ToDecimal(argument, CultureInfo.InvariantCulture), MostDecimals)
            : null;
}
