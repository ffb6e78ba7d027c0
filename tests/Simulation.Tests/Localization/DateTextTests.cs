namespace Pitchwright.Simulation.Tests;

public class DateTextTests
{
    [Theory]
    [InlineData("en-GB", "Friday 7 June 2019", "7 June 2019", "Friday 7 June", "Fri 7 Jun", "07/06/2019", "14:05")]
    [InlineData("en-US", "Friday, June 7, 2019", "June 7, 2019", "Friday, June 7", "Fri Jun 7", "6/7/2019", "2:05 PM")]
    [InlineData("de-DE", "Freitag, 7. Juni 2019", "7. Juni 2019", "Freitag, 7. Juni", "Fr 7. Juni", "07.06.2019", "14:05")]
    [InlineData("tr", "7 Haziran 2019 Cuma", "7 Haziran 2019", "Cuma 7 Haziran", "Cum 7 Haz", "7.06.2019", "14:05")]
    public void Dates_speak_the_player_s_language(string language, string full, string day, string inSeason, string brief, string numbers, string time)
    {
        using var texts = new TempFolder();
        Directory.CreateDirectory(Path.Combine(texts.Path, language));
        File.WriteAllText(Path.Combine(texts.Path, language, "some.tsv"), "");
        Localization.Instance = new Localization(texts.Path) { Language = language };
        var date = new DateTime(2019, 6, 7, 14, 5, 0);
        Assert.Equal([full, day, inSeason, brief, numbers], [DateText.Long(date), DateText.Day(date), DateText.DayOfSeason(date), DateText.Brief(date), DateText.Short(date)]);
        Assert.Equal(time, DateText.Time(date).Replace('\u202f', ' '));
    }

    [Fact]
    public void Dates_speak_the_language_of_the_sentences_around_them()
    {
        Localization.Instance = new Localization { Language = "ko" };
        Assert.Equal("Friday 7 June 2019", DateText.Long(new DateTime(2019, 6, 7)));
    }
}
