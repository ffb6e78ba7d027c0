namespace Pitchwright.Platform;

/// <summary>The files that come with the game, by their path below <c>content</c>.</summary>
public static class GameFiles
{
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    public static bool Exists(string path) => File.Exists(Path.Combine(Folder, path));

    /// <summary>The full path of a file; a missing one is named in the error.</summary>
    public static string Find(string path) => Exists(path)
        ? Path.Combine(Folder, path)
        : throw new MishapException(Mishap.FileMissing, path);

    public static byte[] ReadBytes(string path) => File.ReadAllBytes(Find(path));
}
