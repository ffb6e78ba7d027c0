namespace Pitchwright.Simulation.Tests;

/// <summary>A save that can't be read here and now may be read tomorrow: nothing takes its place.</summary>
public class OutOfReachTests
{
    [Fact]
    public void A_save_that_another_program_holds_is_kept_and_comes_back()
    {
        using var career = new SavedCareer();
        career.Begin();
        for (var i = 0; i < SaveStore.SaveCount; i++)
            career.Save();
        var newest = career.Careers.Latest!;

        using (File.Open(Path.Combine(career.Store.FolderOf(newest.Number), SavedWorld.Players), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            var again = career.StartAgain();
            Assert.Contains(career.Store.FolderOf(newest.Number), again.CheckNewest());
            Assert.Equal(2, again.Careers.Latest!.SaveNumber);
            again.Load();
            for (var i = 0; i < 4; i++)
                again.Save();
        }
        Assert.Contains(newest.SaveNumber, career.StartAgain().Store.Readable.Select(slot => slot.SaveNumber));
    }

    [Fact]
    public void A_save_of_a_later_game_is_neither_loaded_nor_replaced()
    {
        using var career = new SavedCareer();
        career.Begin();
        for (var i = 0; i < SaveStore.SaveCount; i++)
            career.Save();
        var folder = career.Store.FolderOf(career.Careers.Latest!.Number);
        var manifest = SaveManifest.Read(folder) with { RecordVersion = DataManager.SAVE_VERSION + 1 };
        File.WriteAllBytes(Path.Combine(folder, SaveManifest.FileName), manifest.Write());

        var again = career.StartAgain();
        Assert.Contains("later version", again.CheckNewest());
        again.Load();
        for (var i = 0; i < 4; i++)
            Assert.Null(again.Save().Problem);
        Assert.Equal(manifest.Number, SaveManifest.Read(folder).Number);
    }

    [Fact]
    public void A_save_brought_along_while_the_game_runs_is_not_the_next_to_go()
    {
        using var desk = new SavedCareer();
        desk.Begin();
        desk.Save();
        using var laptop = new SavedCareer();
        laptop.Begin("Grace");
        for (var i = 0; i < 5; i++)
            laptop.Save();
        var brought = laptop.Careers.Latest!;
        Directory.Move(laptop.Store.FolderOf(brought.Number), desk.Store.FolderOf(2));

        Assert.Equal([3, 1], Enumerable.Range(0, 2).Select(_ => desk.Save().Slot!.Number));
        Assert.Contains(desk.StartAgain().Store.Readable, slot => slot.Manifest!.Manager == "Grace Tester");
    }

    [Fact]
    public void A_save_that_does_not_give_way_stops_no_other()
    {
        var disk = new StubbornDisk();
        using var career = new SavedCareer(disk: disk);
        career.Begin();
        for (var i = 0; i < SaveStore.SaveCount; i++)
            career.Save();

        disk.Held = career.Store.FolderOf(1);
        Assert.Equal([2, 3, 2], Enumerable.Range(0, 3).Select(_ => career.Save().Slot!.Number));
        disk.Held = "";
        Assert.Equal(1, career.Save().Slot!.Number);
        Assert.Equal([7, 6, 5], career.StartAgain().Store.Readable.Select(slot => slot.SaveNumber));
    }

    [Fact]
    public void A_restart_that_can_not_keep_what_it_carries_over_deletes_nothing()
    {
        using var career = new SavedCareer();
        career.Begin();
        career.Save();
        Directory.CreateDirectory(Path.Combine(career.Folder, "preferences.json.new"));

        Assert.Throws<UserException>(() => career.Careers.Restart(backUpRep: true));
        Assert.Single(career.StartAgain().Store.Readable);
        Assert.Null(career.Save().Problem);
    }

    private sealed class StubbornDisk : Disk
    {
        public string Held { get; set; } = "";

        public override void MoveFolder(string from, string to)
        {
            if (from == Held)
                throw new UnauthorizedAccessException("Somebody looks at it.");
            base.MoveFolder(from, to);
        }
    }
}
