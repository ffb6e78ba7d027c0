namespace Pitchwright.Simulation;

/// <summary>What was found where a user's copy belongs.</summary>
/// <param name="Mark">Tells it from whatever may lie there later.</param>
/// <param name="Manifest">What it says about itself, if that much of it is there.</param>
public sealed record CloudCopy(CopyState State, string Mark = "", SaveManifest? Manifest = null)
{
    /// <summary>For whatever shows a save.</summary>
    public SaveSlot? AsSave => Manifest is null ? null : new SaveSlot(0, SlotState.Good, Manifest, Manifest.SavedAt ?? default);
}

public enum CopyState
{
    None,
    Whole,

    /// <summary>A file is missing or doesn't fit: perhaps it is still on its way from another computer.</summary>
    Arriving,

    TooLarge,
    OfLaterGame,
}
