/*
 * Judges one translated text in three steps: Marks looks at stray characters, PlaceFaults at each
 * place, and Omissions at what the English shows and the text doesn't. The English note says which
 * places are given, and the English text which of them are counts. Another English skips
 * Omissions, as it may well repeat the English.
 */
namespace Pitchwright.Texts;

/// <summary>What can be wrong with one text, held against its English.</summary>
public static class Wording
{
    /// <summary>Fewer words than these can be the same in two languages by chance.</summary>
    private const int WordsOfACopy = 4;

    private static readonly string[] s_exactForms = ["0", "1"];

    /// <summary>French counts 0 as it counts 1, and Russian 21.</summary>
    private static readonly int[] s_besideOne = [0, 21];

    public static IEnumerable<string> Faults(string text, TextLine english, string language)
    {
        // Returns at once, or an empty text would also be blamed for each place it omits.
        if (text.Length == 0)
            return ["has no text: a tab goes between key and text, and --- is a text that is empty on purpose"];

        var faults = Marks(text).Concat(Place.In(text).SelectMany(place => PlaceFaults(place, english, language)));
        return (Translation.IsEnglish(language) ? faults : faults.Concat(Omissions(text, english.Text))).Distinct();
    }

    private static IEnumerable<string> Marks(string text)
    {
        // With the places taken out, any brace left is stray: "{0:one={1}}" loses only its inner
        // place and leaves "{0:one=}".
        var words = Place.Replace(text, _ => "");
        if (words.AsSpan().ContainsAny('{', '}'))
            yield return "has a brace that belongs to no place; a form can't hold another place";
        if (text.Any(char.IsControl))
            yield return "has a carriage return or another control character";
        if (text.Replace("\\n", "").Contains('\\'))
            yield return "has a backslash that is no \\n";
    }

    private static IEnumerable<string> PlaceFaults(Place place, TextLine english, string language)
    {
        // The first fault of a place ends its checks.
        if (!Place.In(english.Note).Exists(given => given.Number == place.Number))
            return [$"is not given {{{place.Number}}}"];
        if (place.IsCount && !Place.In(english.Text).Exists(its => its.Number == place.Number && its.IsCount))
            return [$"{{{place.Number}}} is no count, and takes no \"{place.Format}\""];
        if (place.IsFrenchClub && !language.StartsWith("fr", StringComparison.Ordinal))
            return [$"{{{place.Number}:{place.Format}}} is French"];
        // HasForms implies IsCount, which rules out a null format.
        return place.HasForms ? FormFaults(place.Format!, Grammar.Of(language)) : [];
    }

    private static IEnumerable<string> FormFaults(string format, Grammar grammar)
    {
        var wanted = $"\"{format}\" must have the forms {string.Join('|', grammar.Forms.Select(name => name + "=…"))}";
        if (format.Split('|').Any(form => form.Count('=') != 1))
            return [wanted];

        var forms = SentenceFormat.FormsIn(format);
        // Exact forms may stand only in front: "0=…|one=…" is compared from "one" on, while a "0"
        // further back fails.
        if (!forms.Select(form => form.Name).SkipWhile(s_exactForms.Contains).SequenceEqual(grammar.Forms))
            return [wanted];

        // Looks for a count besides 1 that takes the form "one" and has no exact form of its own;
        // -1 means none. If 0 is such a count, "one" without a # would hide whether 0 or 1 is
        // meant, unless a form "0" stands in front.
        var alsoOne = s_besideOne.FirstOrDefault(count => grammar.FormOf(count) == "one" && !forms.Exists(form => form.Name == $"{count}"), -1);
        // Only a fault if the last form shows the number; a text that never shows it may leave it
        // out here too.
        return alsoOne >= 0 && ShowsNumber(forms[^1]) && !ShowsNumber(forms.Find(form => form.Name == "one"))
            ? [$"\"one\" is also the form of {alsoOne}, and must show its #"]
            : [];
    }

    private static bool ShowsNumber((string Name, string Words) form) => form.Words.Contains(SentenceFormat.Count, StringComparison.Ordinal);

    private static IEnumerable<string> Omissions(string text, string english)
    {
        foreach (var number in Shown(english).Except(Shown(text)))
            yield return $"doesn't show {{{number}}}, as the English does";
        // Words need two letters to count: "You have {0} new messages" has four and is reported if
        // unchanged, while "Save" passes.
        if (text == english && Place.Replace(text, _ => "").Split(' ').Count(word => word.Count(char.IsLetter) > 1) >= WordsOfACopy)
            yield return "is still English";
    }

    /// <summary>
    /// A place with forms shows its number only if one of the forms contains the sign for it.
    /// </summary>
    private static IEnumerable<string> Shown(string text) =>
        Place.In(text).Where(place => !place.HasForms || place.Format!.Contains(SentenceFormat.Count, StringComparison.Ordinal)).Select(place => place.Number);
}
