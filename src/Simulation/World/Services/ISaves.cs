namespace Pitchwright.Simulation;

/// <summary>The career on the disk.</summary>
public interface ISaves
{
    /// <summary>Whether leaving the running career should save it.</summary>
    bool IsWorthSaving { get; }

    /// <summary>The user has changed a name, a face or a kit: a career that was only viewed is now saved when he leaves it.</summary>
    void KeepEdits();

    /// <summary>Saves the running game, at once or as soon as the day is over. Nobody has to wait for it; the user is told if it fails.</summary>
    SaveRequest SaveGame();

    /// <summary>Removes the career, so that a new one begins; the user's good name is kept if asked.</summary>
    void Restart(bool backUpRep);
}

public sealed partial class Recorder : ISaves
{
    bool ISaves.IsWorthSaving => false;

    void ISaves.KeepEdits() => Heard("KeepEdits");

    SaveRequest ISaves.SaveGame()
    {
        Heard("SaveGame");
        return SaveRequest.Refused;
    }

    void ISaves.Restart(bool backUpRep) => Heard("Restart", backUpRep);
}
