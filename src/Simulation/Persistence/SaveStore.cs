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
    private readonly Lock _lock = new();
    private SaveSlot[]? _slots;
    private int _lastNumber;

    public string Folder { get; } = folder;

    /// <summary>The slots as they were found at the start, and as every save since has left them.</summary>
    public IReadOnlyList<SaveSlot> Slots
    {
        get
        {
            lock (_lock)
                return _slots ??= FindSlots();
        }
    }

    /// <summary>The saves that can be read, the newest first.</summary>
    public IEnumerable<SaveSlot> Readable => Slots.Where(slot => slot.CanBeRead).OrderByDescending(slot => slot.SaveNumber).ThenByDescending(slot => slot.SavedAt);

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

    /// <summary>Reads and checks the player's profile alone, where a manifest says what it has to be.</summary>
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
            CleanUp(FolderOf(targets[0]));
            throw;
        }
    }

    /// <summary>Forgets what was found: the next look at the slots reads them anew.</summary>
    public void LookAgain() => _slots = null;

    /// <summary>Remembers that a save turned out to be unusable. The next save takes its place, unless it is the only copy.</summary>
    public void GiveUp(SaveSlot slot, bool mayBeReplaced) =>
        Remember(Slots[slot.Number - 1] with { State = mayBeReplaced ? SlotState.Damaged : SlotState.OutOfReach });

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

    /// <summary>Somebody may have brought a save from another computer while the game runs, or taken one away.</summary>
    private bool IsAsRemembered(SaveSlot slot)
    {
        var place = FolderOf(slot.Number);
        try
        {
            return slot.State switch
            {
                SlotState.Empty => !Directory.Exists(place) || Directory.GetFiles(place).Length == 0,
                SlotState.Good => SaveManifest.Read(place).Files.SequenceEqual(slot.Manifest!.Files),
                _ => true,
            };
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            return false;
        }
    }

    private static void Check(string place)
    {
        foreach (var file in SaveManifest.Read(place).Files)
            file.Read(place);
    }

    /// <summary>Puts a finished save into the first slot that gives way: another program may hold one of them open.</summary>
    private int TakePlace(string coming, IReadOnlyList<int> targets)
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

    /// <summary>Ends what an earlier run was in the middle of: the slot's new save if it is whole, else the one before.</summary>
    private void Settle(string place)
    {
        if (!Directory.Exists(place))
        {
            if (IsWhole(place + Coming))
                _disk.MoveFolder(place + Coming, place);
            else if (Directory.Exists(place + Leaving))
                _disk.MoveFolder(place + Leaving, place);
        }
        CleanUp(place);
    }

    /// <summary>Removes what lies beside a slot. Where that fails nothing is lost: the next start tries again.</summary>
    private void CleanUp(string place)
    {
        foreach (var leftover in (string[])[Coming, Leaving, Deleted])
        {
            try
            {
                _disk.DeleteFolder(place + leftover);
            }
            catch (Exception error) when (IsOfDisk(error))
            {
                Log.Warning($"{place + leftover} could not be removed: {error.Message}");
            }
        }
    }

    private static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;

    private static bool IsWhole(string place)
    {
        try
        {
            Check(place);
            return true;
        }
        catch (DamagedSaveException)
        {
            return false;
        }
    }

    private SaveSlot[] FindSlots()
    {
        var slots = new SaveSlot[SaveCount];
        Parallel.For(0, SaveCount, i => slots[i] = FindSlot(i + 1));
        return slots;
    }

    private SaveSlot FindSlot(int number)
    {
        var place = FolderOf(number);
        var slot = new SaveSlot(number, SlotState.Empty);
        try
        {
            Settle(place);
            var files = Directory.Exists(place) ? Directory.GetFiles(place) : [];
            if (files.Length == 0)
                return slot;

            slot = slot with { SavedAt = files.Max(File.GetLastWriteTime) };
            if (!File.Exists(Path.Combine(place, SaveManifest.FileName)) && File.Exists(Path.Combine(place, SavedWorld.UserText)))
                return slot with { State = SlotState.OldForm };
            var manifest = SaveManifest.Read(place);
            slot = slot with { Manifest = manifest, SavedAt = manifest.SavedAt ?? slot.SavedAt };
            if (!slot.IsOfLaterGame)
                Check(place);
            return slot with { State = slot.IsOfLaterGame ? SlotState.OutOfReach : SlotState.Good };
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Log.Warning($"The save in {place} can't be used: {error.Message}");
            return slot with { State = error is DamagedSaveException { IsRefusal: false } ? SlotState.Damaged : SlotState.OutOfReach };
        }
    }

    private SaveSlot Remember(SaveSlot slot)
    {
        lock (_lock)
            _slots = [.. Slots.Select(old => old.Number == slot.Number ? slot : old)];
        return slot;
    }
}
