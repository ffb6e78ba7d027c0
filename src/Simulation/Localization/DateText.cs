using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Dates and times for the user's eyes, as one writes them in his language.</summary>
public static class DateText
{
    /// <summary>The system knows the names of days and months, but has no pattern for most of these.</summary>
    private static readonly Dictionary<string, Patterns> s_patterns = new()
    {
        ["en-GB"] = new("d MMMM", "d MMM", "# yyyy", "dddd #", "ddd #", "dd/MM/yyyy"),
        ["en-US"] = new("MMMM d", "MMM d", "#, yyyy", "dddd, #", "ddd #", "M/d/yyyy"),
        ["fr-FR"] = new("d MMMM", "d MMM", "# yyyy", "dddd #", "ddd #", "dd/MM/yyyy", FirstOfMonth: "d'er' MMM"),
        ["de-DE"] = new("d. MMMM", "d. MMM", "# yyyy", "dddd, #", "ddd, #", "dd.MM.yyyy"),
        ["it-IT"] = new("d MMMM", "d MMM", "# yyyy", "dddd #", "ddd #", "dd/MM/yyyy", FirstOfMonth: "d'º' MMM"),
        ["es"] = new("d 'de' MMMM", "d MMM", "# 'de' yyyy", "dddd, #", "ddd, #", "dd/MM/yyyy"),
        ["pt"] = new("d 'de' MMMM", "d MMM", "# 'de' yyyy", "dddd, #", "ddd, #", "dd/MM/yyyy"),
        ["nl"] = new("d MMMM", "d MMM", "# yyyy", "dddd #", "ddd #", "dd-MM-yyyy"),
        ["tr"] = new("d MMMM", "d MMM", "# yyyy", "# dddd", "# ddd", "dd.MM.yyyy"),
        ["ru"] = new("d MMMM", "d MMM", "# yyyy", "dddd, #", "ddd, #", "dd.MM.yyyy"),
        ["zh-CN"] = new("M月d日", "M月d日", "yyyy年#", "# dddd", "# ddd", "yyyy/M/d"),
        ["ko"] = new("M월 d일", "M월 d일", "yyyy년 #", "# dddd", "# (ddd)", "yyyy. M. d."),
    };

    private static Patterns Usual => s_patterns.GetValueOrDefault(Localization.Instance.LanguageRead) ?? s_patterns[Localization.FirstLanguage];

    /// <summary>Friday 7 June 2019</summary>
    public static string Long(DateTime date) => Write(date, Usual.Day, Usual.WithYear, Usual.WithWeekday);

    /// <summary>A date that was stored as <see cref="Long"/> wrote it, in whichever language. Any other text stays as it is.</summary>
    public static string LongAnew(string written)
    {
        foreach (var (language, its) in s_patterns)
        {
            string[] patterns = [.. new[] { its.Day, its.OnTheFirst(its.Day) }.Select(day => Framed(day, its.WithYear, its.WithWeekday))];
            if (DateTime.TryParseExact(written, patterns, CultureInfo.GetCultureInfo(language), DateTimeStyles.None, out var date))
                return Long(date);
        }
        return written;
    }

    /// <summary>Friday 7 June</summary>
    public static string DayOfSeason(DateTime date) => Write(date, Usual.Day, Usual.WithWeekday);

    /// <summary>Fri 7 Jun</summary>
    public static string Brief(DateTime date) => Write(date, Usual.BriefDay, Usual.WithBriefWeekday);

    /// <summary>Fri 7 Jun 2019</summary>
    public static string BriefWithYear(DateTime date) => Write(date, Usual.BriefDay, Usual.WithYear.Replace(" 'de'", ""), Usual.WithBriefWeekday);

    /// <summary>7 June 2019</summary>
    public static string Day(DateTime date) => Write(date, Usual.Day, Usual.WithYear);

    /// <summary>June 2019</summary>
    public static string Month(DateTime date) => date.ToString("Y", Localization.Culture);

    /// <summary>2019, which is no count: no mark sets its thousands apart.</summary>
    public static string Year(int year) => year.ToString(Localization.Culture);

    /// <summary>07/06/2019</summary>
    public static string Short(DateTime date) => date.ToString(Usual.Numbers.Replace("/", "'/'"), Localization.Culture);

    /// <summary>14:05</summary>
    public static string Time(DateTime time) => time.ToString("t", Localization.Culture);

    private static string Write(DateTime date, string day, params string[] frames) =>
        date.ToString(Framed(date.Day == 1 ? Usual.OnTheFirst(day) : day, frames), Localization.Culture);

    /// <summary>Each frame takes what has been put together so far in place of its #.</summary>
    private static string Framed(string day, params string[] frames) => frames.Aggregate(day, (inner, frame) => frame.Replace("#", inner));

    private sealed record Patterns(
        string Day, string BriefDay, string WithYear, string WithWeekday, string WithBriefWeekday, string Numbers, string? FirstOfMonth = null)
    {
        public string OnTheFirst(string day) => day.Replace(BriefDay, FirstOfMonth ?? BriefDay);
    }
}
