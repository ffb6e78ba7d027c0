namespace Pitchwright.Simulation;

/// <summary>What is known about the slots.</summary>
public sealed partial class SaveStore
{
    private readonly Lock _lock = new();
    private SaveSlot[]? _slots;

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
    public IEnumerable<SaveSlot> Readable =>
        Slots.Where(slot => slot.CanBeRead).OrderByDescending(slot => slot.SaveNumber).ThenByDescending(slot => slot.SavedAt);

    /// <summary>Forgets what was found: the next look at the slots reads them anew.</summary>
    public void LookAgain() => _slots = null;

    /// <summary>Remembers that a save turned out to be unusable. The next save takes its place, unless it is the only copy.</summary>
    public void GiveUp(SaveSlot slot, bool mayBeReplaced) =>
        Remember(Slots[slot.Number - 1] with { State = mayBeReplaced ? SlotState.Damaged : SlotState.OutOfReach });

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

    /// <summary>Somebody may have brought a save from another computer while the game runs, or taken one away.</summary>
    private bool IsAsRemembered(SaveSlot slot)
    {
        var place = FolderOf(slot.Number);
        try
        {
            return slot.State switch
            {
                SlotState.Empty => !Directory.Exists(place + Leaving) && (!Directory.Exists(place) || Directory.GetFiles(place).Length == 0),
                SlotState.Good => SaveManifest.Read(place).Files.SequenceEqual(slot.Manifest!.Files),
                _ => true,
            };
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            return false;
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

    private SaveSlot Remember(SaveSlot slot)
    {
        lock (_lock)
            _slots = [.. Slots.Select(old => old.Number == slot.Number ? slot : old)];
        return slot;
    }
}
