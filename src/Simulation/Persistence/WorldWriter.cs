namespace Pitchwright.Simulation;

/// <summary>Takes a picture of a whole session as the files of a save. From then on the game can go on.</summary>
internal static class WorldWriter
{
    public static IReadOnlyList<(string Name, byte[] Content)> Write(GameSession session)
    {
        var world = session.DataManager;
        return
        [
            (SavedWorld.Players, RecordFile.Write(world.Players)),
            (SavedWorld.Clubs, RecordFile.Write(world.Clubs)),
            (SavedWorld.Staff, RecordFile.Write(world.Staff)),
            (SavedWorld.Fixtures, session.FixtureManager.Serialize()),
            (SavedWorld.User, RecordFile.Write([world.CurrentUser!])),
            .. session.SavedRegistries.Select(registry => (registry.FileName, System.Text.Encoding.UTF8.GetBytes(registry.Save()))),
        ];
    }
}
