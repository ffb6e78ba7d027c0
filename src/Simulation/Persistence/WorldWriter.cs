namespace Pitchwright.Simulation;

/// <summary>Takes a picture of a whole session as the files of a save. From then on the game can go on.</summary>
internal static class WorldWriter
{
    private const int PlayersAtOnce = 3000;

    public static IReadOnlyList<(string Name, byte[] Content)> Write(GameSession session)
    {
        var world = session.DataManager;
        var players = new byte[(world.Players.Count + PlayersAtOnce - 1) / PlayersAtOnce][];
        byte[] clubs = [], staff = [], fixtures = [];
        Parallel.Invoke(
        [
            .. Enumerable.Range(0, players.Length).Select<int, Action>(part => () =>
                players[part] = RecordFile.Write(world.Players.Skip(part * PlayersAtOnce).Take(PlayersAtOnce))),
            () => clubs = RecordFile.Write(world.Clubs),
            () => staff = RecordFile.Write(world.Staff),
            () => fixtures = session.FixtureManager.Serialize(),
        ]);
        return
        [
            (SavedWorld.Players, Join(players)),
            (SavedWorld.Clubs, clubs),
            (SavedWorld.Staff, staff),
            (SavedWorld.Fixtures, fixtures),
            (SavedWorld.User, RecordFile.Write([world.CurrentUser!])),
            .. session.SavedRegistries.Select(registry => (registry.FileName, System.Text.Encoding.UTF8.GetBytes(registry.Save()))),
        ];
    }

    private static byte[] Join(byte[][] parts)
    {
        var whole = new byte[parts.Sum(part => part.Length)];
        var length = 0;
        foreach (var part in parts)
        {
            part.CopyTo(whole, length);
            length += part.Length;
        }
        return whole;
    }
}
