namespace Pitchwright.Simulation;

/// <summary>Fills a new session from the files of a world, step by step, so that the screen can show how far it is.</summary>
public sealed class WorldLoader(GameSession session, SavedWorld files)
{
    private DataManager World => session.DataManager;

    /// <summary>Says what comes next, and how much is done.</summary>
    public event Action<string, float>? Progress;

    /// <summary>Whatever is wrong with the files ends the routine, and the session with it.</summary>
    public IEnumerator<object?> LoadData1()
    {
        Progress?.Invoke(ScriptLocalization.LoadingUser, 0.1f);
        yield return null;
        GameSession.Current = session;
        World.CurrentUser = files.IsFirstWorld ? new QXVUser() : ReadUser(files);
        SetDate(World.CurrentUser);

        Progress?.Invoke(ScriptLocalization.LoadingStaff, 0.2f);
        yield return null;
        Read<Staff>(SavedWorld.Staff, World.AddStaff);

        Progress?.Invoke(ScriptLocalization.LoadingClubs, 0.3f);
        yield return null;
        Read<Club>(SavedWorld.Clubs, World.AddClub);

        Progress?.Invoke(ScriptLocalization.LoadingPlayers, 0.4f);
        yield return null;
        Read<Player>(SavedWorld.Players, World.AddPlayer);
        World.FillEmptyPlayers();
        LoadRegistries();

        Progress?.Invoke(ScriptLocalization.LoadingFixtures, 0.7f);
        yield return null;
        if (files.IsFirstWorld)
            BeginFirstSeason();
        else
            GoOnWithSeason();

        yield return null;
        World.InitialiseClubs(files.IsFirstWorld);
        if (files.IsFirstWorld)
            session.CompetitionManager.UpdateClubRanks();
        session.YouthManager.Load();
    }

    /// <summary>The profile of a save, without the world around it.</summary>
    public static QXVUser ReadUser(SavedWorld files)
    {
        if (!files.Has(SavedWorld.User) && files.Has(SavedWorld.UserText))
            return QXVUser.FromText(System.Text.Encoding.UTF8.GetString(files[SavedWorld.UserText]));
        return RecordFile.Read<QXVUser>(files[SavedWorld.User], SavedWorld.User, files.RecordVersion) is [var user]
            ? user
            : throw new DamagedSaveException($"{SavedWorld.User} holds more or less than one profile");
    }

    private void SetDate(QXVUser user)
    {
        if (files.IsFirstWorld)
            session.DateManager.SetDate(DateManager.GetGameStartDate());
        else if (!session.DateManager.SetDate(user._gameDate))
            throw new DamagedSaveException($"\"{user._gameDate}\" is no date to go on from");
    }

    private void Read<T>(string name, Action<T> add) where T : IRecord, new()
    {
        foreach (var record in RecordFile.Read<T>(files[name], name, files.RecordVersion))
            add(record);
    }

    /// <summary>A registry whose file isn't there has joined the game since: it starts empty.</summary>
    private void LoadRegistries()
    {
        foreach (var registry in session.SavedRegistries.Where(registry => files.Has(registry.FileName)))
            registry.Load(System.Text.Encoding.UTF8.GetString(files[registry.FileName]));
        session.TransferMarket.GatherListedPlayers();
        session.MailManager.ClearNullPlayerEmails();
    }

    private void BeginFirstSeason()
    {
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);
        session.CompetitionManager.ChampsLeague.Initialise();
    }

    private void GoOnWithSeason()
    {
        session.FixtureManager.LoadFixtures(files[SavedWorld.Fixtures]);
        session.CompetitionManager.InitialiseLoadedGame(newGame: false);
    }
}
