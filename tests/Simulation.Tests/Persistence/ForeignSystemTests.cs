using System.Globalization;

namespace Pitchwright.Simulation.Tests;

public class ForeignSystemTests
{
    [Fact]
    public void A_Turkish_and_a_German_system_write_and_read_the_saves_of_an_English_one()
    {
        var english = PlayOn("en-GB");
        foreach (var system in new[] { "tr-TR", "de-DE" })
        {
            var foreign = PlayOn(system);
            Assert.Equal(english.Keys.Order(), foreign.Keys.Order());
            Assert.DoesNotContain(english.Keys, name => name != SaveManifest.FileName && !english[name].SequenceEqual(foreign[name]));
        }
    }

    /// <summary>The last save comes after a load, so it also holds whatever was read differently.</summary>
    private static Dictionary<string, byte[]> PlayOn(string system)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(system);
        using var folder = new TempFolder();
        var career = new UnseenCareer(folder.Path, club: 5);
        career.PlayUntil(Today.AddDays(10));
        career.SaveAndLoad();
        career.PlayUntil(Today.AddDays(2));
        career.SaveAndLoad();
        return Directory.GetFiles(career.Careers.Store.FolderOf(career.Careers.Latest!.Number)).ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);
    }
}
