/*
 * Checks that preferences survive a save and a new start, that a damaged file is moved out of the
 * way, and that the launch option picks and locks the data folder. A restart is played by building
 * a second Preferences on the same path. Every test works in its own temporary folder, which
 * Dispose removes with all that is in it.
 */
namespace Pitchwright.Simulation.Tests;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-").FullName;

    /// <summary>
    /// This property hides the class of the same name, which is why the tests write System.IO.File
    /// in full.
    /// </summary>
    private string File => Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Preferences_come_back_from_their_file()
    {
        var first = new Preferences(File);
        first.SetInt("Orientation", 1);
        first.SetFloat("musicVolume", 0.3f);
        // Quotes, an accented letter and a curly apostrophe would come back changed if the file's
        // escaping or encoding were wrong.
        first.SetString("name", "Zoë \"the wall\" O’Hara");
        first.SetInt("gone", 1);
        first.DeleteKey("gone");
        first.Save();

        var second = new Preferences(File);
        Assert.Equal(1, second.GetInt("Orientation"));
        Assert.Equal(0.3f, second.GetFloat("musicVolume"));
        Assert.Equal("Zoë \"the wall\" O’Hara", second.GetString("name"));
        Assert.False(second.HasKey("gone"));
        Assert.Equal(7, second.GetInt("gone", 7));

        second.DeleteAll();
        second.Save();
        Assert.False(new Preferences(File).HasKey("name"));
    }

    [Fact]
    public void A_torn_file_is_set_aside()
    {
        System.IO.File.WriteAllText(File, "{ \"Orientation\": ");
        Assert.Equal(0, new Preferences(File).GetInt("Orientation"));
        Assert.True(System.IO.File.Exists(File + ".unreadable"));
    }

    [Fact]
    public void A_copy_reads_the_file_and_never_touches_it()
    {
        System.IO.File.WriteAllText(File, "{ \"prefLanguage\": \"ko\" }");
        Assert.Equal("ko", Preferences.CopyOf(File).GetString("prefLanguage"));

        // CopyOf meets the same kind of damage as above, but here the file must keep its place and
        // its text, even after a Save.
        System.IO.File.WriteAllText(File, "{ torn");
        var copy = Preferences.CopyOf(File);
        copy.SetInt("Orientation", 1);
        copy.Save();
        Assert.Equal("{ torn", System.IO.File.ReadAllText(File));
    }

    [Fact]
    public void The_launch_option_names_the_data_folder()
    {
        var folder = Path.Combine(_folder, "careers");
        using (var open = DataFolder.Open(["--data", folder]))
        {
            Assert.Equal(folder, open.FullPath);
            // The folder is still held by the first opening, so a second one is refused until that
            // is disposed.
            Assert.Contains("another window", ErrorText.SentenceOf(Assert.Throws<MishapException>(() => DataFolder.Open(["--data", folder]))));
        }
        // Disposing leaves no file behind, and the folder can then be opened again.
        Assert.Empty(Directory.GetFiles(folder));
        DataFolder.Open(["--data", folder]).Dispose();
        Assert.Throws<MishapException>(() => DataFolder.Open(["--data"]));

        // A path that is already a file can't become a folder, and the message has to name it.
        var taken = Path.Combine(_folder, "a file");
        System.IO.File.WriteAllText(taken, "");
        Assert.Contains(taken, ErrorText.SentenceOf(Assert.Throws<MishapException>(() => DataFolder.Open(["--data", taken]))));
    }
}
