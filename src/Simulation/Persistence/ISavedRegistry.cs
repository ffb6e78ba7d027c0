namespace Pitchwright.Simulation;

/// <summary>Something of the world that a save keeps as a text beside the records. The session lists them all.</summary>
public interface ISavedRegistry
{
    /// <summary>The name of its file in a save.</summary>
    string FileName { get; }

    /// <summary>Everything worth keeping, as <see cref="DataManager.ToJSON"/> writes it.</summary>
    string Save();

    /// <summary>Takes over what <see cref="Save"/> wrote. It isn't called where a save has no such file: then the registry starts empty.</summary>
    void Load(string text);
}
