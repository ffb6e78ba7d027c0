namespace Pitchwright.Simulation;

/// <summary>One of the places for a save, as it was found.</summary>
public sealed record SaveSlot(int Number, SlotState State, SaveManifest? Manifest = null, DateTime SavedAt = default)
{
    public bool CanBeRead => State is SlotState.Good or SlotState.OldForm;

    /// <summary>Whether only a later version of the game knows how to read it.</summary>
    public bool IsOfLaterGame => Manifest?.RecordVersion > DataManager.SAVE_VERSION;

    /// <summary>The number that the save got among all saves; the highest is the newest.</summary>
    public int SaveNumber => Manifest?.Number ?? 0;

    public DateTime? GameDate => Manifest is not null && StoredDate.TryParse(Manifest.GameDate, out var date) ? date : null;
}

public enum SlotState
{
    Empty,
    Good,
    Damaged,

    /// <summary>Written before saves had a manifest, with the profile as a text.</summary>
    OldForm,

    /// <summary>Perhaps sound, but not to be read here and now: the files are locked, or a later version of the game wrote them.</summary>
    OutOfReach,
}
