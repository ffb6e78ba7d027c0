using System.Security.Cryptography;
using System.Text.Json;

namespace Pitchwright.Simulation;

/// <summary>What a save says about itself: its number among all saves, when and where the career stands, and what belongs to it.</summary>
public sealed record SaveManifest(int Number, int RecordVersion, string GameDate, string Club, IReadOnlyList<SavedFile> Files)
{
    public const string FileName = "save.json";

    /// <summary>When it was written. The files' own time changes when somebody copies them.</summary>
    public DateTime? SavedAt { get; init; }

    /// <summary>Whose career it is.</summary>
    public string Manager { get; init; } = "";

    /// <summary>With the two colours, what a screen needs to draw the club's badge; -1 without a club.</summary>
    public int Badge { get; init; } = -1;

    public string Color1 { get; init; } = "";

    public string Color2 { get; init; } = "";

    private static readonly JsonSerializerOptions s_readable = new() { WriteIndented = true };

    /// <summary>How the career stands now. Number and files come with the writing.</summary>
    public static SaveManifest Of(GameSession session)
    {
        var club = session.GameController?.myClub;
        var user = session.DataManager.CurrentUser;
        return new SaveManifest(0, DataManager.SAVE_VERSION, StoredDate.Write(session.DateManager.gameDate), club?.ClubName ?? "", [])
        {
            Manager = $"{user?._firstName} {user?._lastName}".Trim(),
            Badge = club?.Badge ?? -1,
            Color1 = club?.Color1 ?? "",
            Color2 = club?.Color2 ?? "",
        };
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, s_readable);

    /// <summary>The manifest of a folder; what can't be one is a <see cref="DamagedSaveException"/>.</summary>
    public static SaveManifest Read(string folder)
    {
        try
        {
            if (Parse(File.ReadAllBytes(Path.Combine(folder, FileName))) is { } manifest)
                return manifest;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new DamagedSaveException($"{FileName} can't be read: {error.Message}", error);
        }
        throw new DamagedSaveException($"{FileName} holds no description of a save");
    }

    /// <summary>None for what can't be a manifest.</summary>
    public static SaveManifest? Parse(byte[] content)
    {
        try
        {
            var manifest = JsonSerializer.Deserialize<SaveManifest>(content);
            return manifest is { Number: > 0, Files.Count: > 0 } && manifest.Files.All(file => file is not null && IsPlainName(file.Name)) ? manifest : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static bool IsPlainName(string? name) => name is { Length: > 0 } && name == Path.GetFileName(name) && name is not ("." or "..");
}

/// <summary>A file of a save, with what tells it from a damaged or a foreign one.</summary>
public sealed record SavedFile(string Name, int Size, string Checksum)
{
    public static SavedFile Of(string name, byte[] content) => new(name, content.Length, Convert.ToHexStringLower(SHA256.HashData(content)));

    /// <summary>The file's content, if it is still the one that was saved.</summary>
    public byte[] Read(string folder)
    {
        byte[] content;
        try
        {
            content = File.ReadAllBytes(Path.Combine(folder, Name));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new DamagedSaveException($"{Name} can't be read: {error.Message}", error);
        }
        if (Of(Name, content) != this)
            throw new DamagedSaveException($"{Name} isn't the file that was saved");
        return content;
    }
}

/// <summary>A save that can't be used as it lies there.</summary>
public sealed class DamagedSaveException(string message, Exception? cause = null) : IOException(message, cause)
{
    /// <summary>Whether the disk didn't let the game look: then nothing is known about the save.</summary>
    public bool IsRefusal => InnerException is UnauthorizedAccessException or IOException and not (FileNotFoundException or DirectoryNotFoundException);
}
