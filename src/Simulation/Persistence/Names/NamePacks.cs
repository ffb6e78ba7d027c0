namespace Pitchwright.Simulation;

/// <summary>
/// Where packs lie. A user exports to a folder of his own, and publishes by copying that to the next numbered one: the game only reads those.
/// All work on files is done on other threads.
/// </summary>
public static class NamePacks
{
    public const int LargestFile = 5 << 20;

    /// <summary>Stands for a description that can't be read.</summary>
    private const string Undescribed = "...";

    /// <summary>Writes the running career's pack. The answer is where it lies, and where it has to be copied for others to find it.</summary>
    public static Task<(string Folder, string FreeFolder)> ExportNames(ICloudFiles files, string userId, string description)
    {
        var pack = NamePack.Write(description);
        return Task.Run(async () =>
        {
            if (pack.Any(file => file.Content.Length > LargestFile))
                throw new CloudException(CloudProblem.TooLarge);
            await FolderAccounts.CheckFolderHolds(files, userId);
            var folder = $"exports/{userId}";
            // Without its description, what a broken export leaves of two packs doesn't pass for one.
            await files.Delete($"{folder}/{NamePack.Description}");
            foreach (var (name, content) in pack)
                await files.Upload($"{folder}/{name}", content);
            return (folder, Numbered((await FindPublished(files)).Count + 1));
        });
    }

    /// <summary>The packs in the folders 1, 2, 3 and so on, up to the first that holds none.</summary>
    public static Task<List<PackOffer>> FindPublished(ICloudFiles files) => Task.Run(async () =>
    {
        var found = new List<PackOffer>();
        while (Numbered(found.Count + 1) is var folder && await Describe(files, folder) is { } description)
            found.Add(new PackOffer(description, folder, () => Read(name => files.Download($"{folder}/{name}", LargestFile))));
        return found;
    });

    /// <summary>The name files that somebody has put into the data folder, if there are any.</summary>
    public static PackOffer? FindLocal(string dataFolder) => NamePack.NameFiles.Any(name => File.Exists(Path.Combine(dataFolder, name)))
        ? new PackOffer(ScriptLocalization.PackOfThisComputer, dataFolder, () => ImportNames(dataFolder))
        : null;

    public static Task<NamePack> ImportNames(string dataFolder) =>
        Read(name => Task.FromResult(SharedFolder.Read(Path.Combine(dataFolder, name), LargestFile)));

    private static string Numbered(int number) => FormattableString.Invariant($"datapacks/{number}");

    private static async Task<string?> Describe(ICloudFiles files, string folder)
    {
        try
        {
            return await files.Download($"{folder}/{NamePack.Description}", LargestFile) is { } content ? NamePack.ReadDescription(content) : null;
        }
        catch (DamagedRecordException)
        {
            return Undescribed;
        }
        catch (CloudException error) when (error.Problem is not (CloudProblem.Gone or CloudProblem.Silent))
        {
            Log.Warning($"{folder} can't be read: {error.Message}");
            return null;
        }
    }

    private static Task<NamePack> Read(Func<string, Task<byte[]?>> download) => Task.Run(async () =>
    {
        var contents = new Dictionary<string, byte[]>();
        foreach (var name in NamePack.NameFiles)
        {
            if (await download(name) is { } content)
                contents[name] = content;
        }
        return contents.Count > 0 ? new NamePack(contents) : throw new CloudException(CloudProblem.EmptyPack);
    });
}

/// <summary>A pack that can be imported: what it says about itself, where it lies, and how it is read.</summary>
public sealed record PackOffer(string Description, string Folder, Func<Task<NamePack>> Read);
