namespace Pitchwright.Simulation;

/// <summary>The few things that saving does to the disk, one by one, so that a test can stop it after any of them.</summary>
public class Disk
{
    private const int LongestPause = 400;

    public virtual void CreateFolder(string path) => Directory.CreateDirectory(path);

    /// <summary>Writes a whole file and waits until it lies on the disk.</summary>
    public virtual void WriteFile(string path, byte[] content)
    {
        using var file = File.Create(path);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    /// <summary>Moves a folder, with some patience: programs that look at every new file hold it for a moment.</summary>
    public virtual void MoveFolder(string from, string to)
    {
        for (var pause = 50; ; pause *= 2)
        {
            try
            {
                Directory.Move(from, to);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException
                && pause <= LongestPause && Directory.Exists(from) && !Directory.Exists(to))
            {
                Thread.Sleep(pause);
            }
        }
    }

    public virtual void DeleteFile(string path) => File.Delete(path);

    public virtual void DeleteEmptyFolder(string path) => Directory.Delete(path);

    /// <summary>Deletes a folder of files, if it is there.</summary>
    public void DeleteFolder(string path)
    {
        if (!Directory.Exists(path))
            return;
        foreach (var folder in Directory.GetDirectories(path))
            DeleteFolder(folder);
        foreach (var file in Directory.GetFiles(path))
            DeleteFile(file);
        DeleteEmptyFolder(path);
    }
}
