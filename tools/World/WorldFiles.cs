namespace Pitchwright.World;

/// <summary>Puts a world into the three files that the game reads.</summary>
public static class WorldFiles
{
    public static void Write(DataManager world, string folder)
    {
        WholeFile.Write(Path.Combine(folder, FirstWorld.Clubs), RecordFile.Write(world.Clubs));
        WholeFile.Write(Path.Combine(folder, FirstWorld.Players), RecordFile.Write(world.Players));
        WholeFile.Write(Path.Combine(folder, FirstWorld.Staff), RecordFile.Write(world.Staff));
    }
}
