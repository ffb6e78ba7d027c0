namespace Pitchwright.Platform;

/// <summary>The declaration of one preference: its key in the file, its type, and what it is until it is set.</summary>
public sealed record Preference<T>(string Key, T Missing)
{
    /// <summary>One of a row of the same kind, such as that of a save's slot.</summary>
    public Preference<T> this[int number] => this with { Key = Key + number };
}
