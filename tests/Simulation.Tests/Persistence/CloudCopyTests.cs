using static Pitchwright.Simulation.Tests.SharedPlace;

namespace Pitchwright.Simulation.Tests;

/// <summary>Whatever happens to an upload or to its files, nobody is offered half a career, and nobody loses one.</summary>
public sealed class CloudCopyTests : IDisposable
{
    private static readonly CloudCopy s_none = new(CopyState.None);

    private readonly SharedPlace _place = new();
    private readonly SaveStore _store;
    private readonly CloudSaves _cloud;

    public CloudCopyTests()
    {
        (_store, _cloud) = (new SaveStore(_place.Data), new CloudSaves(_place.Files, "ada"));
        _place.AddAccount("ada");
    }

    private string Home => _place["user/ada"];

    public void Dispose() => _place.Dispose();

    [Fact]
    public void An_upload_that_stops_anywhere_leaves_the_old_copy_or_the_new_one()
    {
        var (old, next, seen) = (Save(1), Save(2), new HashSet<byte>());
        for (var operations = 0; ; operations++)
        {
            Await(_cloud.DeleteGameSaveFiles(Look()));
            var before = Await(_cloud.UploadToCloud(_store, old, s_none));
            var stopping = new StoppingFiles(_place.Files, operations);

            ProblemOf(new CloudSaves(stopping, "ada").UploadToCloud(_store, next, before));

            seen.Add(Assert.Single(Await(_cloud.DownLoadFromCloud(Look())).Files.Values.SelectMany(content => content).Distinct()));
            if (!stopping.HasStopped)
                break;
        }
        Assert.Equal([1, 2], seen.Order().Select(mark => (int)mark));
        Assert.Single(Directory.GetDirectories(Home));
    }

    [Fact]
    public void A_copy_with_any_file_missing_cut_or_foreign_is_not_offered()
    {
        var first = Await(_cloud.UploadToCloud(_store, Save(1), s_none));
        var foreign = FilesOfCopy().ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);
        var copy = Await(_cloud.UploadToCloud(_store, Save(2), first));

        foreach (var file in FilesOfCopy())
        {
            var whole = File.ReadAllBytes(file);
            foreach (var spoilt in (byte[]?[])[null, whole[..^1], [.. whole, 0], foreign[Path.GetFileName(file)]])
            {
                File.Delete(file);
                if (spoilt is not null)
                    File.WriteAllBytes(file, spoilt);
                Assert.Equal(File.Exists(Path.Combine(Home, CloudSaves.PointerName)) ? CopyState.Arriving : CopyState.None, Look().State);
                Assert.NotNull(ProblemOf(_cloud.DownLoadFromCloud(copy)));
            }
            File.WriteAllBytes(file, whole);
        }
        Assert.Equal(CopyState.Whole, Look().State);
    }

    [Fact]
    public void A_copy_that_nobody_was_shown_or_of_a_later_version_is_left_alone()
    {
        var copy = Await(_cloud.UploadToCloud(_store, Save(1), s_none));
        Assert.Equal(CloudProblem.Changed, ProblemOf(_cloud.UploadToCloud(_store, Save(2), s_none)));

        Await(_cloud.UploadToCloud(_store, Save(3, DataManager.SAVE_VERSION + 1), copy));
        var later = Look();
        Assert.Equal(CopyState.OfLaterGame, later.State);
        Task[] attempts = [_cloud.UploadToCloud(_store, Save(4), later), _cloud.DeleteGameSaveFiles(later), _cloud.DownLoadFromCloud(later)];
        Assert.All(attempts, attempt => Assert.Equal(CloudProblem.OfLaterGame, ProblemOf(attempt)));
    }

    [Fact]
    public void Of_two_uploads_at_the_same_moment_only_the_one_that_stands_has_worked()
    {
        var (first, second) = (Save(1), Save(2));
        var late = new LateFiles(_place.Files);
        ProblemOf(new CloudSaves(late, "ada").UploadToCloud(_store, second, s_none));

        Assert.Equal(CloudProblem.Changed, ProblemOf(new CloudSaves(late, "ada").UploadToCloud(_store, first, s_none)));

        Assert.Equal([2], Await(_cloud.DownLoadFromCloud(Look())).Files[SavedWorld.User]);
        Assert.Single(Directory.GetDirectories(Home));
    }

    [Fact]
    public void Nothing_is_written_into_the_empty_folder_that_a_drive_has_left()
    {
        Directory.Delete(_place["accounts"], recursive: true);
        _ = new SmallWorld();

        Task[] attempts = [_cloud.UploadToCloud(_store, Save(1), s_none), _cloud.DoesCloudSaveExist(), NamePacks.ExportNames(_place.Files, "ada", "Names")];

        Assert.All(attempts, attempt => Assert.Equal(CloudProblem.Gone, ProblemOf(attempt)));
        Assert.Empty(Directory.GetFileSystemEntries(_place.Root));
    }

    [Fact]
    public void Too_large_a_save_is_not_uploaded()
    {
        var slot = Save(1);
        var large = slot.Manifest! with { Files = [new(SavedWorld.Players, 40 << 20, ""), new(SavedWorld.Clubs, 25 << 20, "")] };
        File.WriteAllBytes(Path.Combine(_store.FolderOf(slot.Number), SaveManifest.FileName), large.Write());

        Assert.Equal(CloudProblem.TooLarge, ProblemOf(_cloud.UploadToCloud(_store, slot, s_none)));
        Assert.False(Directory.Exists(Home));
    }

    [Fact]
    public void Too_large_a_copy_is_named_so_and_not_read()
    {
        var copy = Await(_cloud.UploadToCloud(_store, Save(1), s_none));
        var large = (copy.Manifest! with { Files = [new(SavedWorld.Players, int.MaxValue, ""), new(SavedWorld.User, int.MaxValue, "")] }).Write();
        var folder = Directory.GetDirectories(Home).Single();
        File.WriteAllBytes(Path.Combine(folder, SaveManifest.FileName), large);
        var pointer = new { Folder = Path.GetFileName(folder), copy.Manifest.RecordVersion, Manifest = SavedFile.Of(SaveManifest.FileName, large) };
        File.WriteAllBytes(Path.Combine(Home, CloudSaves.PointerName), System.Text.Json.JsonSerializer.SerializeToUtf8Bytes(pointer));

        Assert.Equal(CopyState.TooLarge, Look().State);
        Assert.Equal(CloudProblem.TooLarge, ProblemOf(_cloud.DownLoadFromCloud(Look())));
    }

    [Theory]
    [InlineData(CloudProblem.Full)]
    [InlineData(CloudProblem.ReadOnly)]
    public void A_folder_that_refuses_any_file_says_why_and_keeps_the_old_copy_and_nothing_else(CloudProblem refusal)
    {
        var old = Await(_cloud.UploadToCloud(_store, Save(1), s_none));
        var (files, next) = (FilesOfCopy().Order().ToList(), Save(2));

        foreach (var name in files.Select(file => Path.GetFileName(file)))
        {
            Assert.Equal(refusal, ProblemOf(new CloudSaves(new RefusingFiles(_place.Files, name, refusal), "ada").UploadToCloud(_store, next, old)));
            Assert.Equal(files, FilesOfCopy().Order());
            Assert.Equal((CopyState.Whole, old.Mark), (Look().State, Look().Mark));
        }
    }

    [Fact]
    public void A_load_touches_no_slot_whether_it_fails_or_not()
    {
        using var there = new SavedCareer();
        there.Begin("Ada");
        there.Save(days: 30);
        using var here = new SavedCareer();
        here.Begin("Bob");
        here.Save();
        here.Preferences.DeleteKey("RepFixed");
        var (session, files) = (here.Session, here.FilesOf(here.Careers.Latest!));

        var nonsense = Await(_cloud.UploadToCloud(_store, Save(1), s_none));
        var failed = here.Wait(here.Careers.LoadCopy(_cloud, nonsense));
        Assert.Contains(ScriptLocalization.CloudDamaged, failed.Notice);
        Assert.Same(session, here.Session);
        Assert.False(Directory.Exists(here.Store.CorruptFolder));

        here.Wait(here.Careers.LoadCopy(_cloud, Await(_cloud.UploadToCloud(there.Store, there.Careers.Latest!, nonsense))));
        Assert.Equal(("Ada", there.Session.DateManager.gameDate), (User._firstName, Today));
        User.ChoosingFirstJob = false;
        Assert.False(here.Careers.IsWorthSaving);
        new NamePack(NamePack.Write("Names").ToDictionary()).Apply();
        Assert.True(here.Careers.IsWorthSaving);
        Assert.Equal(1, here.Preferences.GetInt("RepFixed"));
        Assert.Equal(files, here.FilesOf(Assert.Single(here.Store.Readable)));
    }

    private CloudCopy Look() => Await(_cloud.DoesCloudSaveExist());

    private string[] FilesOfCopy() => Directory.GetFiles(Home, "*", SearchOption.AllDirectories);

    private SaveSlot Save(byte mark, int version = DataManager.SAVE_VERSION) =>
        _store.Write(new SaveManifest(0, version, "6/7/2019", "Saltmarsh", []), [(SavedWorld.Players, [mark, mark]), (SavedWorld.User, [mark])]);

    /// <summary>Takes every file but those of one name.</summary>
    private sealed class RefusingFiles(ICloudFiles files, string name, CloudProblem refusal) : ICloudFiles
    {
        public Task Upload(string path, byte[] content) => Path.GetFileName(path) == name ? throw new CloudException(refusal) : files.Upload(path, content);

        public Task<byte[]?> Download(string path, long mostBytes) => files.Download(path, mostBytes);

        public Task Delete(string path) => files.Delete(path);
    }

    /// <summary>The first pointer that is written arrives only just after the second.</summary>
    private sealed class LateFiles(ICloudFiles files) : ICloudFiles
    {
        private byte[]? _held;

        public async Task Upload(string path, byte[] content)
        {
            var isPointer = path.EndsWith(CloudSaves.PointerName, StringComparison.Ordinal);
            if (isPointer && _held is null)
            {
                _held = content;
                return;
            }
            await files.Upload(path, content);
            if (isPointer)
                await files.Upload(path, _held!);
        }

        public Task<byte[]?> Download(string path, long mostBytes) => files.Download(path, mostBytes);

        public Task Delete(string path) => files.Delete(path);
    }

    /// <summary>Does so many operations, and none after them.</summary>
    private sealed class StoppingFiles(ICloudFiles files, int operations) : ICloudFiles
    {
        public bool HasStopped => operations < 0;

        private ICloudFiles Next => --operations >= 0 ? files : throw new CloudException(CloudProblem.Gone);

        public Task Upload(string path, byte[] content) => Next.Upload(path, content);

        public Task<byte[]?> Download(string path, long mostBytes) => Next.Download(path, mostBytes);

        public Task Delete(string path) => Next.Delete(path);
    }
}
