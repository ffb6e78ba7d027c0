namespace Pitchwright.Simulation;

/// <summary>A save that somebody asked for, and what became of it.</summary>
public sealed class SaveRequest
{
    /// <summary>The answer where the career isn't to be kept: nobody is told of a failure.</summary>
    public static SaveRequest Refused { get; } = new() { Problem = "", IsDone = true };

    public bool IsDone { get; private set; }

    /// <summary>Where the save lies, once it is done and has succeeded.</summary>
    public SaveSlot? Slot { get; private set; }

    /// <summary>Why there is no save, as a sentence for the user.</summary>
    public string? Problem { get; private set; }

    /// <summary>For routines: until the save is done, however it ends.</summary>
    public Wait Done => Wait.Until(() => IsDone);

    internal void Succeed(SaveSlot slot) => (Slot, IsDone) = (slot, true);

    internal void Fail(string problem) => (Problem, IsDone) = (problem, true);
}
