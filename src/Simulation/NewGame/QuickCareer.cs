namespace Pitchwright.Simulation;

/// <summary>Begins a career by the rules of the first screens, without asking anything: for tests and benches.</summary>
public static class QuickCareer
{
    private static readonly Lazy<SavedWorld> s_firstWorld = new(() => new SavedWorld(
        SavedWorld.FirstFiles.ToDictionary(name => name, name => File.ReadAllBytes(Path.Combine(FirstWorld.Folder, name))), DataManager.SAVE_VERSION,
            IsFirstWorld: true));

    /// <summary>A new session on the first world becomes the thread's current one, with its user at that club or at none.</summary>
    public static GameSession Begin(int? clubID = null, ulong seed = 1, Recorder? listener = null)
    {
        var session = new GameSession(rng: new Rng(seed));
        if (listener is not null)
            session.ListenWith(listener);
        new Scheduler { Waits = false }.Run(new WorldLoader(session, s_firstWorld.Value).LoadData1());
        BeginIn(clubID);
        return session;
    }

    /// <summary>The same in the current session, which has just loaded the first world. The board's welcome waits afterwards.</summary>
    public static void BeginIn(int? clubID)
    {
        UserCreation.CreateUser("Ada", "Quill", Country.England, "English");
        User.SetAvatarID(AvatarSeed.GetRandomSeed(AvatarSeed.Female, AvatarSeed.Young));
        if (clubID is { } id)
            UserCreation.TakeFirstJob(DataManager.Instance.GetClub(id) ?? throw new ArgumentException($"There is no club {id}.", nameof(clubID)));
        else
            User.ChoosingFirstJob = false;
    }
}
