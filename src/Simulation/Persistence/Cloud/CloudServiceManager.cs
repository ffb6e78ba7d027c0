namespace Pitchwright.Simulation;

/// <summary>The shared folder, whether it can be used, and who is signed in to it. There is one for as long as the program runs.</summary>
public sealed partial class CloudServiceManager
{
    [ThreadStatic]
    private static CloudServiceManager? s_instance;

    private readonly OutsideServices _services;
    private readonly Preferences _preferences;

    /// <summary>The last check of the folder. Its answer is whether the remembered account is in there.</summary>
    private Task<bool>? _check;

    /// <param name="folderOfThisRun">Takes the place of the chosen folder until the program ends.</param>
    public CloudServiceManager(OutsideServices services, Preferences preferences, string? folderOfThisRun = null)
    {
        (_services, _preferences) = (services, preferences);
        Files.MoveTo(folderOfThisRun ?? (preferences.Get(Stored.SharedFolder) is { Length: > 0 } chosen ? chosen : null));
    }

    /// <summary>That of the running thread's game.</summary>
    public static CloudServiceManager Instance
    {
        get => s_instance ??= new(new OutsideServices(), new Preferences());
        set => s_instance = value;
    }

    public Signal FolderChanged { get; } = new();

    public ICloudFiles Files => _services.CloudFiles;

    public string? Folder => Files.Place;

    /// <summary>Ends when the last check has answered; it fails if the folder can't be used.</summary>
    public Task Check => _check ?? StartupUseCloud();

    public bool IsCloudAvailable => _check is { IsCompletedSuccessfully: true };

    public bool IsSignedIn => Account is not null;

    /// <summary>Who is signed in, while the folder and his account are there.</summary>
    public Account? Account => _check is { IsCompletedSuccessfully: true, Result: true } ? Remembered : null;

    /// <summary>The copy of whoever is signed in.</summary>
    public CloudSaves Saves => new(Files, (Account ?? throw new InvalidOperationException("Nobody is signed in.")).UserId);

    private Account? Remembered => Folder is not null && _preferences.Get(Stored.AccountFolder) == Folder
        ? new Account(_preferences.Get(Stored.Account), _preferences.Get(Stored.AccountName))
        : null;

    /// <summary>Looks whether the folder can be used. Until that is answered, it can't.</summary>
    public Task StartupUseCloud() => _check = Folder is null ? CloudException.NotAvailable<bool>() : CanUseCloud(Remembered);

    /// <summary>Takes a folder that <see cref="ICloudFiles.Inspect"/> has passed, or none. Whoever was signed in to another one is so no longer.</summary>
    public void ChooseFolder(string? folder)
    {
        if (folder != Folder)
        {
            _preferences.Delete(Stored.SharedFolder);
            _preferences.Delete(Stored.Account);
            _preferences.Delete(Stored.AccountName);
            _preferences.Delete(Stored.AccountFolder);
            _preferences.Delete(Stored.LastLoginPref);
        }
        if (Files.MoveTo(folder) && folder is not null)
            _preferences.Set(Stored.SharedFolder, folder);
        _preferences.Save();
        StartupUseCloud();
        FolderChanged.Raise();
    }

    private Task<bool> CanUseCloud(Account? remembered) => Task.Run(async () =>
    {
        await _services.Reachability.Probe();
        return remembered is not null && await Accounts.Knows(remembered.UserId);
    });
}
