/*
 * Checks how dates are written in each language, how a month's first day is named, and how a date
 * stored as text is rewritten after a change of language. DateText takes no language as an
 * argument, so each test sets the current one beforehand, through SpokenLanguage.Set or by
 * replacing Localization.Instance.
 */
namespace Pitchwright.Simulation.Tests;

public class DateTextTests
{
    /// <summary>
    /// Each row holds seven forms separated by bars, in the same order as the array of ways below,
    /// so the two must change together. A one-digit day shows where zeros are added, and 14:05
    /// shows which languages use a twelve-hour clock.
    /// </summary>
    [Theory]
    [InlineData("en-GB", "Friday 7 June 2019|7 June 2019|Friday 7 June|Fri 7 Jun|Fri 7 Jun 2019|07/06/2019|14:05")]
    [InlineData("en-US", "Friday, June 7, 2019|June 7, 2019|Friday, June 7|Fri Jun 7|Fri Jun 7, 2019|6/7/2019|2:05 PM")]
    [InlineData("fr-FR", "vendredi 7 juin 2019|7 juin 2019|vendredi 7 juin|ven. 7 juin|ven. 7 juin 2019|07/06/2019|14:05")]
    [InlineData("de-DE", "Freitag, 7. Juni 2019|7. Juni 2019|Freitag, 7. Juni|Fr, 7. Juni|Fr, 7. Juni 2019|07.06.2019|14:05")]
    [InlineData("it-IT", "venerdì 7 giugno 2019|7 giugno 2019|venerdì 7 giugno|ven 7 giu|ven 7 giu 2019|07/06/2019|14:05")]
    [InlineData("es", "viernes, 7 de junio de 2019|7 de junio de 2019|viernes, 7 de junio|vie, 7 jun|vie, 7 jun 2019|07/06/2019|14:05")]
    [InlineData("pt", "sexta-feira, 7 de junho de 2019|7 de junho de 2019|sexta-feira, 7 de junho|sex., 7 jun.|sex., 7 jun. 2019|07/06/2019|14:05")]
    [InlineData("nl", "vrijdag 7 juni 2019|7 juni 2019|vrijdag 7 juni|vr 7 jun|vr 7 jun 2019|07-06-2019|14:05")]
    [InlineData("tr", "7 Haziran 2019 Cuma|7 Haziran 2019|7 Haziran Cuma|7 Haz Cum|7 Haz 2019 Cum|07.06.2019|14:05")]
    [InlineData("ru", "пятница, 7 июня 2019|7 июня 2019|пятница, 7 июня|пт, 7 июн.|пт, 7 июн. 2019|07.06.2019|14:05")]
    [InlineData("zh-CN", "2019年6月7日 星期五|2019年6月7日|6月7日 星期五|6月7日 周五|2019年6月7日 周五|2019/6/7|14:05")]
    [InlineData("ko", "2019년 6월 7일 금요일|2019년 6월 7일|6월 7일 금요일|6월 7일 (금)|2019년 6월 7일 (금)|2019. 6. 7.|오후 2:05")]
    public void Dates_speak_the_player_s_language(string language, string expected)
    {
        SpokenLanguage.Set(language);
        Func<DateTime, string>[] ways =
            [DateText.Long, DateText.Day, DateText.DayOfSeason, DateText.Brief, DateText.BriefWithYear, DateText.Short, DateText.Time];
        var written = string.Join('|', ways.Select(write => write(new DateTime(2019, 6, 7, 14, 5, 0))));

        // Systems differ in the dots of their abbreviations, and in the blank before PM.
        Assert.Equal(Plain(expected), Plain(written));

        // Removes a dot only after a letter: "ven." becomes "ven", while "7." and "07.06.2019"
        // keep theirs. The narrow no-break space becomes an ordinary one.
        static string Plain(string text) => System.Text.RegularExpressions.Regex.Replace(text, @"(?<=\p{L})\.", "").Replace('\u202f', ' ');
    }

    [Theory]
    [InlineData("fr-FR", "1er juillet 2019")]
    [InlineData("it-IT", "1º luglio 2019")]
    public void The_first_of_a_month_may_be_an_ordinal(string language, string expected)
    {
        SpokenLanguage.Set(language);
        Assert.Equal(expected, DateText.Day(new DateTime(2019, 7, 1)));
    }

    [Fact]
    public void A_stored_date_follows_a_change_of_language()
    {
        // ToList makes each date be written while its own language is set; a lazy query would run
        // only after the switch to German.
        var stored = Localization.KnownLanguages.Select(language =>
        {
            SpokenLanguage.Set(language);
            return DateText.Long(new DateTime(2019, 7, 1));
        }).ToList();

        SpokenLanguage.Set("de-DE");
        Assert.All(stored, date => Assert.Equal("Montag, 1. Juli 2019", DateText.LongAnew(date)));
        // Text that is not a recognised date comes back unchanged.
        Assert.Equal("some day", DateText.LongAnew("some day"));
    }

    [Fact]
    public void Dates_speak_the_language_of_the_sentences_around_them()
    {
        // Korean is selected but has no texts here, so the date falls back to English.
        Localization.Instance = new Localization("no texts") { Language = "ko" };
        Assert.Equal("Friday 7 June 2019", DateText.Long(new DateTime(2019, 6, 7)));
    }
}
