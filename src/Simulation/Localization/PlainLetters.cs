using System.Globalization;
using System.Text;

namespace Pitchwright.Simulation;

/// <summary>A name as it is typed on a keyboard without accents, for searching.</summary>
public static class PlainLetters
{
    public static string Of(string name) =>
        Ascii.IsValid(name) ? name : string.Concat(Whole(name).Normalize(NormalizationForm.FormD).ToLowerInvariant().Select(Plain));

    /// <summary>Half a surrogate pair can't be normalised.</summary>
    private static string Whole(string name) => string.Concat(name.EnumerateRunes());

    /// <summary>Strokes and ligatures are part of their letter, and don't come off as accents do.</summary>
    private static string Plain(char letter) => letter switch
    {
        'ø' => "o",
        'ł' => "l",
        'đ' or 'ð' => "d",
        'ı' => "i",
        'ß' => "ss",
        'æ' => "ae",
        'œ' => "oe",
        'þ' => "th",
        _ => char.GetUnicodeCategory(letter) == UnicodeCategory.NonSpacingMark ? "" : letter.ToString(),
    };
}
