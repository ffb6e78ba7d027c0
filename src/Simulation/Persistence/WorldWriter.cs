namespace Pitchwright.Simulation;

/// <summary>Takes a picture of a whole session as the files of a save. From then on the game can go on.</summary>
internal static class WorldWriter
{
    private const int PlayersAtOnce = 3000;
    private const int Rehearsals = 800;
    private const int CallsToPause = 40;
    private const int PauseInMilliseconds = 500;

    public static IReadOnlyList<(string Name, byte[] Content)> Write(GameSession session)
    {
        var world = session.DataManager;
        var players = new RecordWriter[(world.Players.Count + PlayersAtOnce - 1) / PlayersAtOnce];
        byte[] clubs = [], staff = [], fixtures = [];
        Parallel.Invoke(
        [
            () => fixtures = session.FixtureManager.Serialize(),
            () => staff = RecordFile.Write(world.Staff),
            () => clubs = RecordFile.Write(world.Clubs),
            .. Enumerable.Range(0, players.Length).Select<int, Action>(part => () =>
                players[part] = RecordFile.Begin(world.Players.Skip(part * PlayersAtOnce).Take(PlayersAtOnce))),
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

    /// <summary>
    /// Writes a tiny world to nowhere until the runtime has compiled the code at its best. It does so in steps, each after some
    /// calls and a pause; a real save that came in between would stand still for a fifth of a second. It counts no calls while much
    /// else is new to it, so this must outlast the start of the game.
    /// </summary>
    public static void Rehearse()
    {
        var session = GameSession.Current = new GameSession { DataManager = { CurrentUser = new QXVUser() } };
        session.DataManager.AddPlayer(new Player());
        session.DataManager.AddClub(new Club());
        session.DataManager.AddStaff(new Staff());
        session.FixtureManager.SetFixtures([new Fixture { _played = true }]);
        var club = ClubCopy.Of(new Club());
        object[] entries =
        [
            new StaffSearchRequest(), new StaffKeyPair(), new StaffOfferList(), new StaffTransferOffer(),
            new StaffTransferHistory(StaffCopy.Of(new Staff()), default, club, club, 0),
            new PlayerSearchRequest(), new PlayerOfferList(), new PlayerTransferOffer(), new TransferHistory(),
        ];
        for (var call = 1; call <= Rehearsals; call++)
        {
            Write(session);
            DataManager.ToJSON(entries);
            if (call % CallsToPause == 0)
                Thread.Sleep(PauseInMilliseconds);
        }
    }

    private static byte[] Join(RecordWriter[] parts)
    {
        var whole = new byte[parts.Sum(part => part.Length)];
        var length = 0;
        foreach (var part in parts)
        {
            part.Written.CopyTo(whole.AsSpan(length));
            length += part.Length;
            part.Dispose();
        }
        return whole;
    }
}
