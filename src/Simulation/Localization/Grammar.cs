using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>How a language counts: the names of its plural forms, which of them a number takes, and its ordinals.</summary>
public sealed record Grammar(IReadOnlyList<string> Forms, Func<decimal, string> FormOf, Func<long, string> Ordinal, Func<long, string> FeminineOrdinal)
{
    private static readonly string[] s_two = ["one", "other"];

    private static readonly Dictionary<string, Grammar> s_byFamily = new()
    {
        ["en"] = new(s_two, OneAlone, English, English),
        ["fr"] = new(s_two, count => count < 2 ? "one" : "other", n => Write(n == 1 ? "#er" : "#e", n), n => Write(n == 1 ? "#re" : "#e", n)),
        ["de"] = new(s_two, OneAlone, "#.", "#."),
        ["it"] = new(s_two, OneAlone, "#º", "#ª"),
        ["es"] = new(s_two, OneAlone, "#.º", "#.ª"),
        ["pt"] = new(s_two, OneAlone, "#º", "#ª"),
        ["nl"] = new(s_two, OneAlone, "#e", "#e"),
        ["tr"] = new(s_two, OneAlone, "#.", "#."),
        ["ru"] = new(["one", "few", "many"], Russian, "#-й", "#-я"),
        ["zh"] = new(["other"], _ => "other", "第#", "第#"),
        ["ko"] = new(["other"], _ => "other", "#번째", "#번째"),
    };

    private Grammar(string[] forms, Func<decimal, string> formOf, string ordinal, string feminineOrdinal)
        : this(forms, formOf, n => Write(ordinal, n), n => Write(feminineOrdinal, n))
    {
    }

    public static Grammar Current => Of(Localization.Instance.LanguageRead);

    public static Grammar Of(string language) => s_byFamily.GetValueOrDefault(language.Split('-')[0]) ?? s_byFamily["en"];

    private static string OneAlone(decimal count) => count == 1 ? "one" : "other";

    private static string Russian(decimal count) => (count % 1, count % 10, count % 100) switch
    {
        (not 0, _, _) => "few",
        (_, _, >= 11 and <= 14) => "many",
        (_, 1, _) => "one",
        (_, >= 2 and <= 4, _) => "few",
        _ => "many",
    };

    private static string English(long n) => Write(n % 100 is >= 11 and <= 13 ? "#th" : (n % 10) switch { 1 => "#st", 2 => "#nd", 3 => "#rd", _ => "#th" }, n);

    private static string Write(string pattern, long n) => pattern.Replace("#", n.ToString(CultureInfo.InvariantCulture));
}
