using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchwright.Simulation.Tests;

public class NumberTextTests
{
    [Theory]
    [InlineData("en-GB", "1,234,567|7.0|-45%|-£500|+£1,500|£4.50|£99,999|£182K|-£6.42M|£2.15B")]
    [InlineData("en-US", "1,234,567|7.0|-45%|-$500|+$1,500|$4.50|$99,999|$182K|-$6.42M|$2.15B")]
    [InlineData("fr-FR", "1 234 567|7,0|-45 %|-500 €|+1 500 €|4,50 €|99 999 €|182 k€|-6,42 M€|2,15 Md€")]
    [InlineData("de-DE", "1.234.567|7,0|-45 %|-500 €|+1.500 €|4,50 €|99.999 €|182 Tsd. €|-6,42 Mio. €|2,15 Mrd. €")]
    [InlineData("it-IT", "1.234.567|7,0|-45%|-500 €|+1.500 €|4,50 €|99.999 €|182 mila €|-6,42 mln €|2,15 mld €")]
    [InlineData("es", "1.234.567|7,0|-45 %|-500 €|+1.500 €|4,50 €|99.999 €|182 mil €|-6,42 M€|2.150 M€")]
    [InlineData("pt", "1.234.567|7,0|-45%|-€ 500|+€ 1.500|€ 4,50|€ 99.999|€ 182 mil|-€ 6,42 mi|€ 2,15 bi")]
    [InlineData("nl", "1.234.567|7,0|-45%|€ -500|€ +1.500|€ 4,50|€ 99.999|€ 182K|€ -6,42 mln|€ 2,15 mld")]
    [InlineData("tr", "1.234.567|7,0|-%45|-500 €|+1.500 €|4,50 €|99.999 €|182 bin €|-6,42 Mn €|2,15 Mr €")]
    [InlineData("ru", "1 234 567|7,0|-45 %|-500 €|+1 500 €|4,50 €|99 999 €|182 тыс. €|-6,42 млн €|2,15 млрд €")]
    [InlineData("zh-CN", "1,234,567|7.0|-45%|-€500|+€1,500|€4.50|€10万|€18.2万|-€642万|€21.5亿")]
    [InlineData("ko", "1,234,567|7.0|-45%|-€500|+€1,500|€4.50|€10만|€18.2만|-€642만|€21.5억")]
    public void Numbers_follow_the_game_s_language_and_not_the_system_s(string language, string expected)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("sv-SE");
        SpokenLanguage.Set(language);
        string[] written =
        [
            NumberText.Whole(1_234_567), NumberText.Fixed(7, 1), NumberText.Percent(-45), NumberText.Money(-500), NumberText.Signed(1500, NumberText.Money),
            NumberText.Price(4.5f), .. new long[] { 99_999, 182_400, -6_420_000, int.MaxValue }.Select(NumberText.ShortMoney),
        ];

        Assert.Equal(expected.Replace(' ', '\u00a0'), string.Join('|', written));
        var debt = NumberText.Money(-1_234_567);
        Assert.Equal(debt, Regex.Match($"In 2019, {debt}, 3 times.", NumberText.MoneyPattern).Value);
    }

    [Theory]
    [InlineData("zh-CN", "€7900万")]
    [InlineData("ko", "€7900만")]
    public void Ten_thousands_are_not_grouped_by_thousands(string language, string expected)
    {
        SpokenLanguage.Set(language);
        Assert.Equal(expected, NumberText.ShortMoney(79_000_000));
    }

    [Theory]
    [InlineData("en-GB", "1 - 1 4-3")]
    [InlineData("de-DE", "1:1 4:3")]
    [InlineData("pt", "1 x 1 4x3")]
    public void A_score_is_written_as_the_language_writes_it(string language, string expected)
    {
        SpokenLanguage.Set(language);
        Assert.Equal(expected, $"{NumberText.Score(1, 1)} {NumberText.ShootOut(4, 3)}");
    }

    [Fact]
    public void The_counts_of_a_players_season_are_numbers_like_any_other() =>
        Assert.Equal("1,200 passes, 1 goal", Utils.StringFormat("{0:#} passes, {1:one=# goal|other=# goals}", (ushort)1200, (ushort)1));

    [Theory]
    [InlineData("en-GB", "{0:one=# day|other=# days}", "0 days, 1 day, 1.5 days, 2 days, 11 days, 21 days, 1,022 days")]
    [InlineData("fr-FR", "{0:one=a|other=b}", "a, a, a, b, b, b, b")]
    [InlineData("ru", "{0:one=a|few=b|many=c}", "c, a, b, b, c, a, b")]
    [InlineData("ru", "{0:0=none|1=single|one=a|few=b|many=c}", "none, single, b, b, c, a, b")]
    [InlineData("ru", "{0:one=a|other=b}", "b, a, b, b, b, a, b")]
    [InlineData("de-DE", "{0:one=a|other=b}", "b, a, b, b, b, b, b")]
    [InlineData("zh-CN", "{0:other=a}", "a, a, a, a, a, a, a")]
    public void A_text_chooses_its_words_by_the_number(string language, string text, string expected)
    {
        SpokenLanguage.Set(language);
        Assert.Equal(expected, string.Join(", ", new object[] { 0, 1, 1.5f, (byte)2, 11L, 21, 1022 }.Select(count => Utils.StringFormat(text, count))));
    }

    [Theory]
    [InlineData("en-GB", "1st 1st 2nd 3rd 4th 12th 21st 111th")]
    [InlineData("fr-FR", "1re 1er 2e 3e 4e 12e 21e 111e")]
    [InlineData("de-DE", "1. 1. 2. 3. 4. 12. 21. 111.")]
    [InlineData("it-IT", "1ª 1º 2º 3º 4º 12º 21º 111º")]
    [InlineData("es", "1.ª 1.º 2.º 3.º 4.º 12.º 21.º 111.º")]
    [InlineData("pt", "1ª 1º 2º 3º 4º 12º 21º 111º")]
    [InlineData("nl", "1e 1e 2e 3e 4e 12e 21e 111e")]
    [InlineData("tr", "1. 1. 2. 3. 4. 12. 21. 111.")]
    [InlineData("ru", "1-я 1-й 2-й 3-й 4-й 12-й 21-й 111-й")]
    [InlineData("zh-CN", "第1 第1 第2 第3 第4 第12 第21 第111")]
    [InlineData("ko", "1번째 1번째 2번째 3번째 4번째 12번째 21번째 111번째")]
    public void Ordinals_follow_the_language(string language, string expected)
    {
        SpokenLanguage.Set(language);
        const string Text = "{0:ordinal-f} {0:ordinal} {1:ordinal} {2:ordinal} {3:ordinal} {4:ordinal} {5:ordinal} {6:ordinal}";
        Assert.Equal(expected, Utils.StringFormat(Text, 1, 2, 3, 4, 12, 21, 111));
    }

    [Theory]
    [InlineData("en-GB", "tr-TR", "it Is, IT IS")]
    [InlineData("tr", "en-GB", "ıt Is, IT İS")]
    public void Capitals_follow_the_game_s_language(string language, string system, string expected)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(system);
        SpokenLanguage.Set(language);
        Assert.Equal(expected, Utils.StringFormat("{0:small}, {1}", "It Is", Localization.Capitals("It is")));
    }

    [Fact]
    public void German_capitals_know_no_sharp_s()
    {
        SpokenLanguage.Set("de-DE");
        Assert.Equal("GLEICH ELFMETERSCHIESSEN", Localization.Capitals("Gleich Elfmeterschießen"));
    }

    [Theory]
    [InlineData("Union Parisienne", "L’Union Parisienne, à l’Union Parisienne, de l’Union Parisienne")]
    [InlineData("Étoile de Nice", "L’Étoile de Nice, à l’Étoile de Nice, de l’Étoile de Nice")]
    [InlineData("Racing Bordeaux", "Le Racing Bordeaux, au Racing Bordeaux, du Racing Bordeaux")]
    [InlineData("ÉTOILE DE NICE", "L’ÉTOILE DE NICE, à l’ÉTOILE DE NICE, de l’ÉTOILE DE NICE")]
    [InlineData("Norte Bilbao", "Norte Bilbao, à Norte Bilbao, de Norte Bilbao")]
    [InlineData("Estrella Elche", "Estrella Elche, à Estrella Elche, d’Estrella Elche")]
    public void French_clubs_have_their_article(string club, string expected) => Assert.Equal(expected, Utils.StringFormat("{0:Le}, {0:à}, {0:de}", club));
}
