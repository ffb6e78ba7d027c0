namespace Pitchwright.Simulation;

/// <summary>A stored file whose content can't be what the game once wrote.</summary>
public sealed class DamagedRecordException(string file, int place, string problem)
    : IOException($"{file} is damaged at byte {place}: {problem}")
{
    public string File { get; } = file;

    public int Place { get; } = place;
}
