using System.Text;
using System.Text.RegularExpressions;

namespace Pitchwright.Game.Tests;

/// <summary>English with accents and 40 % longer: what has room in it has room in most languages, and a word that is no term shows at once.</summary>
internal static partial class MadeUpLanguage
{
    public const string Code = "made-up";

    private const string Plain = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const string Accented = "ábçdéfĝĥíĵķlmñópqŕštúvŵxýžÁBÇDÉFĜĤÍĴĶLMÑÓPQŔŠTÚVŴXÝŽ";
    private const int PercentLonger = 40;

    /// <summary>Writes it in the place of English, whose dates, sums and plural forms it keeps.</summary>
    public static Tongue Write(string texts, string folder)
    {
        var english = Directory.CreateDirectory(Path.Combine(folder, Localization.FirstLanguage)).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(texts, Localization.FirstLanguage), "*.tsv"))
        {
            var lines = File.ReadLines(file).Select(line => line.Split('\t'))
                .Select(cells => string.Join('\t', [cells[0], Translate(cells[1]), .. cells[2..]]));
            File.WriteAllText(Path.Combine(english, Path.GetFileName(file)), string.Join('\n', lines));
        }
        return new Tongue(Localization.FirstLanguage, folder);
    }

    public static string Translate(string text)
    {
        var owed = 50;
        return WordOrMark().Replace(text, match => match.Groups["word"].Success ? Lengthen(match.Value, ref owed) : match.Value);
    }

    /// <summary>The words of a drawn text that came from no term.</summary>
    public static IEnumerable<string> PlainWords(string text) => PlainWord().Matches(text).Select(match => match.Value);

    /// <summary>The space after a word counts as well, so that whole sentences grow by as much as single words.</summary>
    private static string Lengthen(string word, ref int owed)
    {
        var longer = new StringBuilder();
        foreach (var letter in word)
        {
            owed += PercentLonger;
            if (letter == ' ')
                return longer.Append(letter).ToString();
            longer.Append(Accented[Plain.IndexOf(letter)], 1 + owed / 100);
            owed %= 100;
        }
        return longer.ToString();
    }

    /// <summary>What a place asks for, the names of its forms and the sign for a new line aren't words.</summary>
    [GeneratedRegex(@"\\n|\{\d+(:[\w#-]+)?\}|(\{\d+:|\|)\w+=|(?<word>[A-Za-z]+ ?)")]
    private static partial Regex WordOrMark();

    [GeneratedRegex(@"(?<![\p{L}'’-])[A-Za-z]+(?![\p{L}'’-])")]
    private static partial Regex PlainWord();
}
