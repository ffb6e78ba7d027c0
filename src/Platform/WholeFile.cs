namespace Pitchwright.Platform;

/// <summary>Writes files so that a crash leaves either the old one or the new one, never half of it.</summary>
public static class WholeFile
{
    public static void Write(string path, byte[] content) => Write(path, file => file.Write(content));

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>Writes beside the old file, and puts the new one into its place.</summary>
    public static void Write(string path, Action<Stream> write)
    {
        var draft = path + ".new";
        using (var file = File.Create(draft))
        {
            write(file);
            file.Flush(flushToDisk: true);
        }
        File.Move(draft, path, overwrite: true);
    }
}
