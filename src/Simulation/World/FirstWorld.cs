namespace Pitchwright.Simulation;

/// <summary>The football world that comes with the game, as every career begins.</summary>
public static class FirstWorld
{
    public const string Clubs = "ClubsBinary.qxv";
    public const string Players = "PlayerBinary.qxv";
    public const string Staff = "StaffBinary.qxv";

    /// <summary>Where the game keeps its three files.</summary>
    public static string Folder => Path.Combine(GameFiles.Folder, "world");

    /// <summary>
    /// Fills an empty session with the clubs, players and staff of a folder. Nobody knows his club yet:
    /// <see cref="DataManager.InitialiseClubs"/> sees to that.
    /// </summary>
    public static void Load(GameSession session, string folder)
    {
        var world = session.DataManager;
        foreach (var club in Read<Club>(Clubs))
            world.AddClub(club);
        foreach (var player in Read<Player>(Players))
            world.AddPlayer(player);
        foreach (var member in Read<Staff>(Staff))
            world.AddStaff(member);
        world.FillEmptyPlayers();

        List<T> Read<T>(string file) where T : IRecord, new() =>
            RecordFile.Read<T>(File.ReadAllBytes(Path.Combine(folder, file)), file, DataManager.SAVE_VERSION);
    }
}
