namespace Pitchwright.Simulation.Tests;

/// <summary>Whatever stops a save, and wherever: the last complete save is still there.</summary>
public class CrashTests
{
    private static readonly (string, byte[])[] s_files = [(SavedWorld.Players, new byte[3000]), (SavedWorld.Clubs, []), (SavedWorld.User, [1, 2, 3])];

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    public void A_program_that_ends_during_a_save_finds_the_new_one_or_the_one_before(int savesBefore)
    {
        for (var operations = 0; ; operations++)
        {
            using var folder = new TempFolder();
            SaveTimes(new SaveStore(folder.Path), savesBefore);

            var disk = new BrittleDisk { Operations = operations, IsEnd = true };
            var ended = Record.Exception(() => SaveTimes(new SaveStore(folder.Path, disk), 1)) is not null;

            var found = new SaveStore(folder.Path);
            var numbers = found.Readable.Select(slot => slot.SaveNumber).ToList();
            if (!ended)
            {
                Assert.Equal(savesBefore + 1, numbers[0]);
                Assert.True(operations > 8);
                return;
            }

            Assert.InRange(numbers.FirstOrDefault(), savesBefore, savesBefore + 1);
            Assert.True(numbers.Count >= Math.Min(savesBefore, SaveStore.SaveCount - 1));
            Assert.DoesNotContain(found.Slots, slot => slot.State == SlotState.Damaged);
            Assert.All(Directory.GetDirectories(folder.Path), path => Assert.Matches("^[123]$", Path.GetFileName(path)));
            Assert.All(found.Readable, slot => Assert.Equal(3000, found.Read(slot)[SavedWorld.Players].Length));

            SaveTimes(found, 1);
            Assert.Equal(numbers.FirstOrDefault() + 1, new SaveStore(folder.Path).Readable.First().SaveNumber);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(4)]
    public void A_save_that_fails_changes_nothing_and_the_next_one_succeeds(int savesBefore)
    {
        for (var operations = 0; ; operations++)
        {
            using var folder = new TempFolder();
            var disk = new BrittleDisk();
            var store = new SaveStore(folder.Path, disk);
            SaveTimes(store, savesBefore);
            var before = store.Readable.ToList();

            disk.Operations = operations;
            if (Record.Exception(() => SaveTimes(store, 1)) is null)
            {
                Assert.Equal(savesBefore + 1, store.Readable.First().SaveNumber);
                if (disk.HasFailed)
                    continue;
                return;
            }

            Assert.Equal(before.Select(slot => slot.SaveNumber), store.Readable.Select(slot => slot.SaveNumber));
            Assert.Equal(before.Select(slot => slot.SaveNumber), new SaveStore(folder.Path).Readable.Select(slot => slot.SaveNumber));
            SaveTimes(store, 1);
            Assert.True(new SaveStore(folder.Path).Readable.First().SaveNumber > savesBefore);
        }
    }

    [Fact]
    public void Deleting_all_saves_leaves_each_of_them_whole_or_gone()
    {
        for (var operations = 0; ; operations++)
        {
            using var folder = new TempFolder();
            SaveTimes(new SaveStore(folder.Path), 3);
            var disk = new BrittleDisk { Operations = operations, IsEnd = true };
            var ended = Record.Exception(new SaveStore(folder.Path, disk).DeleteAll) is not null;

            var found = new SaveStore(folder.Path);
            Assert.DoesNotContain(found.Slots, slot => slot.State == SlotState.Damaged);
            if (!ended)
            {
                Assert.Empty(found.Readable);
                return;
            }
            Assert.True(!found.Readable.Any() || found.Readable.First().SaveNumber == 3);
        }
    }

    private static void SaveTimes(SaveStore store, int times)
    {
        for (var i = 0; i < times; i++)
            store.Write(new SaveManifest(0, 6, "8/14/2019", "Saltmarsh", []), [.. s_files, ("Something.new", Guid.NewGuid().ToByteArray())]);
    }

    /// <summary>Lets some operations succeed. The next fails, half done where it writes, and after the end of the program all others.</summary>
    private sealed class BrittleDisk : Disk
    {
        public int Operations { get; set; } = int.MaxValue;

        public bool IsEnd { get; init; }

        public bool HasFailed { get; private set; }

        public override void CreateFolder(string path) => Do(() => base.CreateFolder(path));

        public override void WriteFile(string path, byte[] content)
        {
            Do(() => base.WriteFile(path, []));
            Do(() => base.WriteFile(path, content[..(content.Length / 2)]));
            Do(() => base.WriteFile(path, content));
        }

        public override void MoveFolder(string from, string to) => Do(() => base.MoveFolder(from, to));

        public override void DeleteFile(string path) => Do(() => base.DeleteFile(path));

        public override void DeleteEmptyFolder(string path) => Do(() => base.DeleteEmptyFolder(path));

        private void Do(Action operation)
        {
            if (Operations > 0)
            {
                Operations--;
                operation();
                return;
            }
            if (IsEnd)
                throw new InvalidOperationException("The program has ended.");
            HasFailed = true;
            Operations = int.MaxValue;
            throw new IOException("No space left");
        }
    }
}

internal sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("pitchwright-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
