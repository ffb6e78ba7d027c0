namespace Pitchwright.Simulation;

/// <summary>The football world that comes with the game, as every career begins.</summary>
public static class FirstWorld
{
    public const string Clubs = "ClubsBinary.qxv";
    public const string Players = "PlayerBinary.qxv";
    public const string Staff = "StaffBinary.qxv";

    private const string Folder = "world";

    /// <summary>Where a file of the world lies, for <see cref="GameFiles"/>.</summary>
    public static string PathOf(string file) => $"{Folder}/{file}";

    /// <summary>Fills an empty session with the world's clubs, players and staff. Nobody knows his club yet: <see cref="DataManager.InitialiseClubs"/> sees to that.</summary>
    public static void Load(GameSession session) => Load(session, file => GameFiles.ReadBytes(PathOf(file)));

    /// <summary>The same from wherever the three files are.</summary>
    public static void Load(GameSession session, Func<string, byte[]> read)
    {
        var world = session.DataManager;
        foreach (var club in RecordFile.Read<Club>(read(Clubs), Clubs, DataManager.SAVE_VERSION))
            world.AddClub(club);
        foreach (var player in RecordFile.Read<Player>(read(Players), Players, DataManager.SAVE_VERSION))
            world.AddPlayer(player);
        foreach (var member in RecordFile.Read<Staff>(read(Staff), Staff, DataManager.SAVE_VERSION))
            world.AddStaff(member);
        world.FillEmptyPlayers();
    }
}
