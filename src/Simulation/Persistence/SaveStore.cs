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
    private SaveSlot[]? _slots;
    private int _lastNumber;

    public string Folder { get; } = folder;

    /// <summary>The slots as they were found at the start, and as every save since has left them.</summary>
    public IReadOnlyList<SaveSlot> Slots => _slots ??= FindSlots();

    /// <summary>The saves that can be read, the newest first.</summary>
    public IEnumerable<SaveSlot> Readable => Slots.Where(slot => slot.CanBeRead).OrderByDescending(slot => slot.SaveNumber);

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

    /// <summary>Writes a save into the slot that can best be spared, and answers which one that was.</summary>
    public SaveSlot Write(SaveManifest career, IReadOnlyList<(string Name, byte[] Content)> files)
    {
        var target = Slots.OrderBy(slot => slot.CanBeRead).ThenBy(slot => slot.SaveNumber).First();
        _lastNumber = Math.Max(_lastNumber, Slots.Max(slot => slot.SaveNumber)) + 1;
        var manifest = career with { Number = _lastNumber, Files = [.. files.Select(file => SavedFile.Of(file.Name, file.Content))] };
        var place = FolderOf(target.Number);
        try
        {
            _disk.DeleteFolder(place + Coming);
            _disk.CreateFolder(place + Coming);
            foreach (var (name, content) in files)
                _disk.WriteFile(Path.Combine(place + Coming, name), content);
            _disk.WriteFile(Path.Combine(place + Coming, SaveManifest.FileName), manifest.Write());
            Check(place + Coming);
            TakePlace(place);
        }
        catch
        {
            GiveUp(target.Number);
            throw;
        }

        CleanUp(place);
        return Remember(new SaveSlot(target.Number, SlotState.Good, manifest, DateTime.Now));
    }

    /// <summary>Forgets what was found: the next look at the slots reads them anew.</summary>
    public void LookAgain() => _slots = null;

    /// <summary>Remembers that a save turned out to be unusable: the next save takes its place.</summary>
    public void MarkDamaged(SaveSlot slot) => Remember(Slots[slot.Number - 1] with { State = SlotState.Damaged });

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

    private static void Check(string place)
    {
        foreach (var file in SaveManifest.Read(place).Files)
            file.Read(place);
    }

    private void TakePlace(string place)
    {
        if (Directory.Exists(place))
            _disk.MoveFolder(place, place + Leaving);
        _disk.MoveFolder(place + Coming, place);
    }

    /// <summary>After a failed save the slot holds again what it held before.</summary>
    private void GiveUp(int slot)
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
            return;
        }
        CleanUp(place);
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
        try
        {
            Settle(place);
            var files = Directory.Exists(place) ? Directory.GetFiles(place) : [];
            if (files.Length == 0)
                return new SaveSlot(number, SlotState.Empty);

            var savedAt = files.Max(File.GetLastWriteTime);
            if (!File.Exists(Path.Combine(place, SaveManifest.FileName)) && File.Exists(Path.Combine(place, SavedWorld.UserText)))
                return new SaveSlot(number, SlotState.OldForm, SavedAt: savedAt);
            var manifest = SaveManifest.Read(place);
            return new SaveSlot(number, IsWhole(place) ? SlotState.Good : SlotState.Damaged, manifest, savedAt);
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            return new SaveSlot(number, SlotState.Damaged);
        }
    }

    private SaveSlot Remember(SaveSlot slot)
    {
        _slots = [.. Slots.Select(old => old.Number == slot.Number ? slot : old)];
        return slot;
    }
}
