namespace Pitchwright.Simulation;

/// <summary>The files of a whole world in memory, by their names, with the record version they were written in.</summary>
public sealed record SavedWorld(IReadOnlyDictionary<string, byte[]> Files, int RecordVersion, bool IsFirstWorld = false)
{
    public const string Players = FirstWorld.Players;
    public const string Clubs = FirstWorld.Clubs;
    public const string Staff = FirstWorld.Staff;
    public const string Fixtures = "FixturesBinary.qxv";
    public const string User = "UserBinary.qxv";
    public const string UserText = "User.txt";

    /// <summary>The files that a new career begins with.</summary>
    public static readonly IReadOnlyList<string> FirstFiles = [Clubs, Players, Staff];

    public bool Has(string name) => Files.ContainsKey(name);

    public byte[] this[string name] => Files.TryGetValue(name, out var content) ? content : throw new DamagedSaveException($"{name} is missing");
}
