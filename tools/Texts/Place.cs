/*
 * Finds the numbered places of a text with one pattern, which In lists and Replace fills, and
 * tells by the format whether a place is plain, a count or a French club.
 */
using System.Text.RegularExpressions;

namespace Pitchwright.Texts;

/// <summary>A place in a text, "{0}" or "{0:format}".</summary>
public sealed partial record Place(string Number, string? Format)
{
    public bool IsCount => Format is not (null or SentenceFormat.SmallFirstLetter) && !IsFrenchClub;

    public bool IsFrenchClub => FrenchClub.Forms.Contains(Format);

    public bool HasForms =>
        IsCount && Format is not (SentenceFormat.Count or SentenceFormat.Percent or SentenceFormat.Ordinal or SentenceFormat.FeminineOrdinal);

    public static List<Place> In(string text) => [.. Pattern().Matches(text).Select(Of)];

    public static string Replace(string text, Func<Place, string> words) => Pattern().Replace(text, match => words(Of(match)));

    private static Place Of(Match match) => new(match.Groups[1].Value, match.Groups[2].Success ? match.Groups[2].Value : null);

    /// <summary>
    /// The format may hold no brace, so of "{0:one={1}}" only the inner "{1}" matches.
    /// </summary>
    [GeneratedRegex(@"\{([0-9]+)(?::([^{}]*))?\}")]
    private static partial Regex Pattern();
}
