using static Pitchwright.Simulation.Tests.SharedPlace;

namespace Pitchwright.Simulation.Tests;

/// <summary>The files of a pack, what they may change, and where they are found.</summary>
public sealed class NamePackTests : IDisposable
{
    private readonly SharedPlace _place = new();
    private readonly DataManager _world = TestWorld.Create(playersPerClub: 1).DataManager;

    public void Dispose() => _place.Dispose();

    [Fact]
    public void Records_keep_their_layout()
    {
        Assert.Equal([7, 0, 3, 0, 0x41, 0xC3, 0xA9, 1, 0, 0, 0], Bytes(new PersonNames(7, "Aé", 1).SerializeEditorExportData));
        Assert.Equal([9, 0, 0, 0, 1, 0, 0x41, 0, 0, 3, 0, 0, 1, 0, 0x42], Bytes(new ClubNames(9, "A", "", 3, "", "B").SerializeEditorExportData));
        Assert.Equal("", NamePack.ReadDescription([0xFF, 0xFF]));
    }

    [Fact]
    public void The_later_record_wins_and_what_nobody_could_have_typed_changes_nothing()
    {
        var (club, player) = (_world.Clubs[0], _world.Players[0]);
        var before = (club.ClubName, club.KitStyle, club.Color1);
        PersonNames[] people = [new(player._pID, "A.First", 1), new(-9, "N.Obody", 2), new(player._pID, "B.Second", 3), new(player._pID, "C.\nThird", 4)];

        new NamePack(new Dictionary<string, byte[]>
        {
            [NamePack.Players] = [.. people.SelectMany(names => Bytes(names.SerializeEditorExportData))],
            [NamePack.Clubs] = Bytes(new ClubNames(club.ClubID, "", " The Dell ", 8, "12345G", "a0B1c2").SerializeEditorExportData),
        }).Apply();

        Assert.Equal(("B.Second", 4), (player.PlayerName, player._avatarID));
        Assert.Equal(before, (club.ClubName, club.KitStyle, club.Color1));
        Assert.Equal(("The Dell", "a0B1c2"), (club.Ground, club.Color2));
    }

    [Fact]
    public void Published_packs_are_listed_up_to_the_first_gap_and_one_that_is_cut_short_is_refused_whole()
    {
        _place.AddAccount("ada");
        foreach (var number in (int[])[1, 2, 4])
        {
            var export = Await(NamePacks.ExportNames(_place.Files, "ada", $"Pack {number}"));
            Assert.Equal($"datapacks/{Math.Min(number, 3)}", export.FreeFolder);
            Directory.CreateDirectory(_place["datapacks"]);
            Directory.Move(_place[export.Folder], _place[$"datapacks/{number}"]);
        }
        File.Delete(_place[$"datapacks/1/{NamePack.Clubs}"]);
        File.WriteAllBytes(_place[$"datapacks/2/{NamePack.Competitions}"], [5, 0, 1]);
        var name = _world.Players[0].PlayerName;
        (_world.Players[0].PlayerName, _world.Clubs[0].ClubName) = ("Z.Mine", "Mine");

        var packs = Await(NamePacks.FindPublished(_place.Files));

        Assert.Equal(["Pack 1", "Pack 2"], packs.Select(pack => pack.Description));
        Assert.Throws<DamagedRecordException>(() => Await(packs[1].Read()));
        Await(packs[0].Read()).Apply();
        Assert.Equal((name, "Mine"), (_world.Players[0].PlayerName, _world.Clubs[0].ClubName));
    }

    [Fact]
    public void Files_in_the_data_folder_are_a_pack_unless_they_are_too_large()
    {
        Assert.Null(NamePacks.FindLocal(_place.Data));
        var file = Path.Combine(_place.Data, NamePack.Players);
        File.WriteAllBytes(file, Bytes(new PersonNames(_world.Players[0]._pID, "A.Local", 1).SerializeEditorExportData));

        Await(NamePacks.FindLocal(_place.Data)!.Read()).Apply();
        Assert.Equal("A.Local", _world.Players[0].PlayerName);

        File.WriteAllBytes(file, new byte[NamePacks.LargestFile + 8]);
        Assert.Equal(CloudProblem.TooLarge, ProblemOf(NamePacks.ImportNames(_place.Data)));
    }

    private static byte[] Bytes(Action<RecordWriter> write)
    {
        using var writer = new RecordWriter();
        write(writer);
        return writer.ToArray();
    }
}
