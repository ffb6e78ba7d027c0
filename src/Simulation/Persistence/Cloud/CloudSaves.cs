using System.Text.Json;

namespace Pitchwright.Simulation;

/// <summary>
/// One user's copy of a save in the shared folder. Its files lie in a subfolder that is never changed; a small file beside it says
/// which subfolder is the copy. All work is done on other threads.
/// </summary>
public sealed class CloudSaves(ICloudFiles files, string userId)
{
    public const long LargestCopy = 64 << 20;
    public const string PointerName = "copy.json";

    private const int LargestDescription = 64 << 10;

    private string Home => $"user/{userId}";

    /// <summary>Reads and checks all of the copy, to say whether it can be offered.</summary>
    public Task<CloudCopy> DoesCloudSaveExist() => Task.Run(async () => (await Read(await ReadPointer())).Copy);

    /// <summary>The whole of the copy that the user has seen, in memory.</summary>
    /// <param name="downloaded">Hears the name of each file, on another thread.</param>
    public Task<SavedWorld> DownLoadFromCloud(CloudCopy seen, Action<string>? downloaded = null) => Task.Run(async () =>
    {
        var (copy, world) = await Read(await StillThere(seen), downloaded);
        return world ?? throw new CloudException(copy.State == CopyState.TooLarge ? CloudProblem.TooLarge : CloudProblem.Arriving);
    });

    /// <summary>Puts a save in the place of the copy that the user has seen. Wherever it stops, one of the two is there, whole.</summary>
    public Task<CloudCopy> UploadToCloud(SaveStore store, SaveSlot slot, CloudCopy seen) => Task.Run(async () =>
    {
        var manifest = SaveManifest.Read(store.FolderOf(slot.Number)) with { Number = 1 };
        if (IsTooLarge(manifest))
            throw new CloudException(CloudProblem.TooLarge);
        await StillThere(seen);

        var pointer = new Pointer(Guid.NewGuid().ToString("N"), manifest.RecordVersion, SavedFile.Of(SaveManifest.FileName, manifest.Write()));
        Found replaced;
        try
        {
            await Write(pointer, manifest, store.FolderOf(slot.Number));
            replaced = await StillThere(seen);
        }
        catch (Exception error) when (error is not CloudException { Problem: CloudProblem.Silent })
        {
            await Discard(pointer);
            throw;
        }

        var content = JsonSerializer.SerializeToUtf8Bytes(pointer);
        await Publish(pointer, content);
        await CheckItStands(pointer);
        if (replaced.Pointer is { } old)
            await Discard(old);
        return new CloudCopy(CopyState.Whole, MarkOf(content), manifest);
    });

    /// <summary>Removes the copy, and whatever uploads that broke off have left.</summary>
    public Task<CloudCopy> DeleteGameSaveFiles(CloudCopy seen) => Task.Run(async () =>
    {
        await StillThere(seen);
        await files.Delete($"{Home}/{PointerName}");
        await files.Delete(Home);
        return new CloudCopy(CopyState.None);
    });

    private async Task Write(Pointer pointer, SaveManifest manifest, string source)
    {
        foreach (var file in manifest.Files)
            await files.Upload(PathOf(pointer, file), file.Read(source));
        await files.Upload(PathOf(pointer, pointer.Manifest), manifest.Write());
        if ((await Read(new Found("new", pointer))).World is null)
            throw new CloudException(CloudProblem.Failed, new IOException("What was written doesn't read back the same."));
    }

    /// <summary>Only a plain refusal proves that the new files aren't the copy: after any other failure they stay.</summary>
    private async Task Publish(Pointer pointer, byte[] content)
    {
        try
        {
            await files.Upload($"{Home}/{PointerName}", content);
        }
        catch (CloudException error) when (error.Problem is CloudProblem.Full or CloudProblem.ReadOnly)
        {
            await Discard(pointer);
            throw;
        }
    }

    /// <summary>Of two computers that upload at the same moment, the later one's copy stands.</summary>
    private async Task CheckItStands(Pointer pointer)
    {
        var standing = (await ReadPointer()).Pointer;
        if (standing == pointer)
            return;
        if (standing is not null)
            await Discard(pointer);
        throw new CloudException(CloudProblem.Changed);
    }

    private async Task<(CloudCopy Copy, SavedWorld? World)> Read(Found found, Action<string>? downloaded = null)
    {
        var copy = new CloudCopy(found.Mark.Length == 0 ? CopyState.None : CopyState.Arriving, found.Mark);
        if (found.IsOfLaterGame)
            return (copy with { State = CopyState.OfLaterGame }, null);
        if (found.Pointer is not { } pointer || await Fetch(pointer, pointer.Manifest) is not { } text || SaveManifest.Parse(text) is not { } manifest)
            return (copy, null);

        copy = copy with { Manifest = manifest };
        if (IsTooLarge(manifest))
            return (copy with { State = CopyState.TooLarge }, null);
        var contents = new Dictionary<string, byte[]>();
        foreach (var file in manifest.Files)
        {
            if (await Fetch(pointer, file) is not { } content)
                return (copy, null);
            contents[file.Name] = content;
            downloaded?.Invoke(file.Name);
        }
        return (copy with { State = CopyState.Whole }, new SavedWorld(contents, manifest.RecordVersion));
    }

    /// <summary>A file of the copy, if it is the one that was uploaded.</summary>
    private async Task<byte[]?> Fetch(Pointer pointer, SavedFile file) =>
        await Download(PathOf(pointer, file), file.Size) is { } content && SavedFile.Of(file.Name, content) == file ? content : null;

    /// <summary>A file that is too large, or that lies elsewhere, reads as an empty one.</summary>
    private async Task<byte[]?> Download(string path, long mostBytes)
    {
        try
        {
            return await files.Download(path, mostBytes);
        }
        catch (CloudException error) when (error.Problem is CloudProblem.TooLarge or CloudProblem.LeadsOutside)
        {
            return [];
        }
    }

    private async Task<Found> ReadPointer()
    {
        await FolderAccounts.CheckFolderHolds(files, userId);
        if (await Download($"{Home}/{PointerName}", LargestDescription) is not { } content)
            return new Found("", null);
        try
        {
            var pointer = JsonSerializer.Deserialize<Pointer>(content);
            var isSound = pointer is { Manifest: { Name: SaveManifest.FileName, Size: <= LargestDescription } }
                && Guid.TryParseExact(pointer.Folder, "N", out _);
            return new Found(MarkOf(content), isSound ? pointer : null, pointer?.RecordVersion > DataManager.SAVE_VERSION);
        }
        catch (JsonException)
        {
            return new Found(MarkOf(content), null);
        }
    }

    /// <summary>Nobody replaces, deletes or loads a copy that he hasn't been shown.</summary>
    private async Task<Found> StillThere(CloudCopy seen) => await ReadPointer() switch
    {
        { IsOfLaterGame: true } => throw new CloudException(CloudProblem.OfLaterGame),
        var found when found.Mark != seen.Mark => throw new CloudException(CloudProblem.Changed),
        var found => found,
    };

    /// <summary>Where that fails only room is lost.</summary>
    private async Task Discard(Pointer pointer)
    {
        try
        {
            await files.Delete($"{Home}/{pointer.Folder}");
        }
        catch (CloudException error)
        {
            Log.Warning($"{Home}/{pointer.Folder} could not be removed: {error.Message}");
        }
    }

    private string PathOf(Pointer pointer, SavedFile file) => $"{Home}/{pointer.Folder}/{file.Name}";

    private static bool IsTooLarge(SaveManifest manifest) => manifest.Files.Sum(file => (long)Math.Max(0, file.Size)) > LargestCopy;

    private static string MarkOf(byte[] pointer) => SavedFile.Of(PointerName, pointer).Checksum;

    private sealed record Pointer(string Folder, int RecordVersion, SavedFile Manifest);

    private sealed record Found(string Mark, Pointer? Pointer, bool IsOfLaterGame = false);
}
