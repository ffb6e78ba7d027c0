namespace Pitchwright.Simulation;

/// <summary>
/// The saves of an installation: three slots in the data folder, and the copy of the first world beside them. A save is written
/// whole into a folder next to its slot and then takes the slot's place, so that a slot never holds half a save.
/// </summary>
public sealed partial class SaveStore(string folder, Disk? disk = null)
{
    public const int SaveCount = 3;

    private const string Coming = ".new";
    private const string Leaving = ".old";
    private const string Deleted = ".gone";

    private readonly Disk _disk = disk ?? new Disk();
    private int _lastNumber;

    public string Folder { get; } = folder;

    public string FolderOf(int slot) => Path.Combine(Folder, slot.ToString(System.Globalization.CultureInfo.InvariantCulture));

    /// <summary>Reads and checks every file of a save.</summary>
    public SavedWorld Read(SaveSlot slot)
    {
        var slotFolder = FolderOf(slot.Number);
        if (slot.State == SlotState.OldForm)
            return new SavedWorld(Directory.GetFiles(slotFolder).ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes), RecordVersion: 0);

        var manifest = SaveManifest.Read(slotFolder);
        return new SavedWorld(manifest.Files.ToDictionary(file => file.Name, file => file.Read(slotFolder)), manifest.RecordVersion);
    }

    /// <summary>Reads and checks the user's profile alone, where a manifest says what it has to be.</summary>
    public SavedWorld ReadProfile(SaveSlot slot) => slot.Manifest?.Files.FirstOrDefault(file => file.Name == SavedWorld.User) is { } profile
        ? new SavedWorld(new Dictionary<string, byte[]> { [SavedWorld.User] = profile.Read(FolderOf(slot.Number)) }, slot.Manifest.RecordVersion)
        : Read(slot);

    /// <summary>Writes a save into the slot that can best be spared, and answers which one that was.</summary>
    public SaveSlot Write(SaveManifest career, IReadOnlyList<(string Name, byte[] Content)> files)
    {
        if (!Slots.All(IsAsRemembered))
            LookAgain();
        _lastNumber = Math.Max(_lastNumber, Slots.Max(slot => slot.SaveNumber)) + 1;
        var manifest = career with { Number = _lastNumber, SavedAt = DateTime.Now, Files = [.. files.Select(file => SavedFile.Of(file.Name, file.Content))] };
        var targets = Slots.OrderBy(slot => WorthBeside(manifest, slot)).ThenBy(slot => slot.SaveNumber).ThenBy(slot => slot.SavedAt)
            .Select(slot => slot.Number).Take(SaveCount - 1).ToList();
        var coming = FolderOf(targets[0]) + Coming;
        try
        {
            _disk.DeleteFolder(coming);
            _disk.CreateFolder(coming);
            foreach (var (name, content) in files)
                _disk.WriteFile(Path.Combine(coming, name), content);
            _disk.WriteFile(Path.Combine(coming, SaveManifest.FileName), manifest.Write());
            Check(coming);
            var slot = TakePlace(coming, targets);
            CleanUp(FolderOf(slot));
            return Remember(new SaveSlot(slot, SlotState.Good, manifest, manifest.SavedAt.Value));
        }
        catch
        {
            Remove(coming);
            throw;
        }
    }

    /// <summary>Deletes all saves, the oldest first. One that can't be deleted is reported, and stays.</summary>
    public void DeleteAll()
    {
        _lastNumber = Math.Max(_lastNumber, Slots.Max(slot => slot.SaveNumber));
        foreach (var slot in Slots.OrderBy(slot => slot.SaveNumber).ToArray())
        {
            var place = FolderOf(slot.Number);
            if (!Directory.Exists(place))
                continue;
            try
            {
                _disk.DeleteFolder(place + Deleted);
                _disk.MoveFolder(place, place + Deleted);
            }
            catch (Exception error) when (IsOfDisk(error))
            {
                Log.Error($"The save in {place} could not be deleted. Is one of its files open? {error.Message}");
                continue;
            }
            Remember(new SaveSlot(slot.Number, SlotState.Empty));
            CleanUp(place);
        }
    }

    /// <summary>What would be lost if a new save took the place of this one. Where nothing has happened since, nothing would.</summary>
    private static int WorthBeside(SaveManifest save, SaveSlot slot) => slot.State switch
    {
        SlotState.Good when slot.Manifest!.Files.SequenceEqual(save.Files) => 0,
        SlotState.Empty => 1,
        SlotState.Damaged => 2,
        SlotState.OutOfReach => 4,
        _ => 3,
    };

    private static void Check(string place)
    {
        foreach (var file in SaveManifest.Read(place).Files)
            file.Read(place);
    }

    /// <summary>Puts a finished save into the first slot that gives way: another program may hold one of them open.</summary>
    private int TakePlace(string coming, List<int> targets)
    {
        for (var i = 0; ; i++)
        {
            var place = FolderOf(targets[i]);
            try
            {
                _disk.DeleteFolder(place + Leaving);
                if (Directory.Exists(place))
                    _disk.MoveFolder(place, place + Leaving);
                _disk.MoveFolder(coming, place);
                return targets[i];
            }
            catch (Exception error) when (IsOfDisk(error))
            {
                PutBack(targets[i]);
                if (i + 1 == targets.Count)
                    throw;
                Log.Warning($"The save in {place} can't be replaced: {error.Message}");
            }
        }
    }

    /// <summary>After a failed save the slot holds again what it held before.</summary>
    private void PutBack(int slot)
    {
        var place = FolderOf(slot);
        try
        {
            if (!Directory.Exists(place) && Directory.Exists(place + Leaving))
                _disk.MoveFolder(place + Leaving, place);
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Log.Error(error);
            Remember(new SaveSlot(slot, SlotState.Empty));
        }
    }

    /// <summary>Removes what lies beside a slot.</summary>
    private void CleanUp(string place)
    {
        foreach (var leftover in (string[])[Coming, Leaving, Deleted])
            Remove(place + leftover);
    }

    /// <summary>Where that fails nothing is lost: the next start tries again.</summary>
    private void Remove(string leftover)
    {
        try
        {
            _disk.DeleteFolder(leftover);
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Log.Warning($"{leftover} could not be removed: {error.Message}");
        }
    }

    private static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;
}
