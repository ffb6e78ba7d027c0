using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Dates and times for the player's eyes, as one writes them in his language.</summary>
public static class DateText
{
    private static CultureInfo Culture => CultureInfo.GetCultureInfo(Localization.Instance.LanguageRead);

    private static DateTimeFormatInfo Usual => Culture.DateTimeFormat;

    private static string LongPattern => Localization.Instance.LanguageRead == Localization.FirstLanguage ? "dddd d MMMM yyyy" : Usual.LongDatePattern;

    private static string Weekday => LongPattern.StartsWith("dddd,", StringComparison.Ordinal) ? "dddd, " : "dddd ";

    /// <summary>Friday 7 June 2019</summary>
    public static string Long(DateTime date) => date.ToString(LongPattern, Culture);

    /// <summary>Friday 7 June</summary>
    public static string DayOfSeason(DateTime date) => date.ToString(Weekday + Usual.MonthDayPattern, Culture);

    /// <summary>Fri 7 Jun</summary>
    public static string Brief(DateTime date) => date.ToString("ddd " + Usual.MonthDayPattern.Replace("MMMM", "MMM"), Culture);

    /// <summary>7 June 2019</summary>
    public static string Day(DateTime date) => date.ToString(LongPattern.Replace(Weekday, "").Replace("dddd", "").Trim(), Culture);

    /// <summary>June 2019</summary>
    public static string Month(DateTime date) => date.ToString(Usual.YearMonthPattern, Culture);

    /// <summary>07/06/2019</summary>
    public static string Short(DateTime date) => date.ToString("d", Culture);

    /// <summary>14:05</summary>
    public static string Time(DateTime time) => time.ToString("t", Culture);
}
