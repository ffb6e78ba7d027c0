using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Fits names into a sentence: a place written "{0:small}" begins with a small letter.</summary>
internal sealed class SentenceFormat : IFormatProvider, ICustomFormatter
{
    private const string SmallFirstLetter = "small";

    public static readonly SentenceFormat Instance = new();

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : CultureInfo.CurrentCulture.GetFormat(formatType!);

    public string Format(string? format, object? argument, IFormatProvider? provider) => argument switch
    {
        string { Length: > 0 } text when format == SmallFirstLetter => char.ToLower(text[0], CultureInfo.CurrentCulture) + text[1..],
        IFormattable value => value.ToString(format, CultureInfo.CurrentCulture),
        _ => argument?.ToString() ?? "",
    };
}
