namespace Pitchwright.Simulation.Tests;

/// <summary>A data folder of its own, with a first world made in code, and the careers that are kept there.</summary>
internal sealed class SavedCareer : IDisposable
{
    private static readonly Lazy<string> s_firstWorld = new(MakeFirstWorld);

    private readonly Scheduler _scheduler = new() { Waits = false };

    public SavedCareer(string? folder = null, Disk? disk = null, string? firstWorld = null)
    {
        Folder = folder ?? Directory.CreateTempSubdirectory("pitchwright-saves-").FullName;
        Preferences = new Preferences(Path.Combine(Folder, "preferences.json"));
        Careers = new Careers(new SaveStore(Folder, disk), Preferences, _scheduler, firstWorld ?? FirstWorld);
    }

    /// <summary>Where the files of a small first world lie.</summary>
    public static string FirstWorld => s_firstWorld.Value;

    public string Folder { get; }

    public Preferences Preferences { get; }

    public Careers Careers { get; }

    public GameSession Session => Careers.Session!;

    public SaveStore Store => Careers.Store;

    /// <summary>The same folder after the program has been started anew.</summary>
    public SavedCareer StartAgain(Disk? disk = null) => new(Folder, disk);

    public CareerLoad Begin(string firstName = "Ada")
    {
        var load = Wait(Careers.NewGame());
        load.Session!.DataManager.CurrentUser!.BeginCareer(firstName, "Tester", Country.England, "Welsh");
        GameController.Create(load.Session);
        return load;
    }

    public CareerLoad Load(SaveSlot? slot = null) => Wait(Careers.LoadGame(slot ?? Careers.Latest!));

    public CareerLoad Wait(CareerLoad load)
    {
        while (!load.IsDone)
            _scheduler.Step(1 / 60f);
        return load;
    }

    /// <summary>Moves the calendar on, so that one save can be told from another, and saves.</summary>
    public SaveRequest Save(int days = 1)
    {
        Session.DateManager.SetDate(Session.DateManager.gameDate.AddDays(days));
        return Wait(Careers.SaveGame());
    }

    public SaveRequest Wait(SaveRequest request)
    {
        while (!request.IsDone)
            _scheduler.Step(1 / 60f);
        return request;
    }

    /// <summary>What the user reads at the start about his saves.</summary>
    public string? CheckNewest() => Careers.CheckNewest().GetAwaiter().GetResult();

    public void Step() => _scheduler.Step(1 / 60f);

    public Dictionary<string, byte[]> FilesOf(SaveSlot slot) =>
        Directory.GetFiles(Store.FolderOf(slot.Number)).ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    public void Dispose() => Directory.Delete(Folder, recursive: true);

    private static string MakeFirstWorld()
    {
        var world = TestWorld.Create(playersPerClub: 1).DataManager;
        for (short i = 0; i < 20; i++)
            world.AddStaff(new Staff
            {
                StaffID = i,
                Name = $"B.Staff{i}",
                Nationality = "Scottish",
                DateOfBirth = "6/7/1970",
                ContractStart = "6/7/2018",
                ClubID = ClubIds.FreeAgents,
            });
        var folder = Directory.CreateTempSubdirectory("pitchwright-world-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        File.WriteAllBytes(Path.Combine(folder, SavedWorld.Clubs), RecordFile.Write(world.Clubs));
        File.WriteAllBytes(Path.Combine(folder, SavedWorld.Players), RecordFile.Write(world.Players));
        File.WriteAllBytes(Path.Combine(folder, SavedWorld.Staff), RecordFile.Write(world.Staff));
        return folder;
    }
}
