namespace Pitchwright.Simulation;

/// <summary>What lies beside the slots: the copy of the first world, and that of a damaged save.</summary>
public sealed partial class SaveStore
{
    /// <summary>Where the files of a save that couldn't be read are kept.</summary>
    public string CorruptFolder => Path.Combine(Folder, "CorruptData");

    /// <summary>The world that a new career begins in. Its copy in the data folder is made, or made again where it isn't whole.</summary>
    public SavedWorld ReadFirstWorld(string source)
    {
        var files = SavedWorld.FirstFiles.ToDictionary(name => name, name => File.ReadAllBytes(Path.Combine(source, name)));
        foreach (var (name, content) in files)
        {
            var copy = Path.Combine(Folder, name);
            try
            {
                if (!File.Exists(copy) || !content.AsSpan().SequenceEqual(File.ReadAllBytes(copy)))
                    WholeFile.Write(copy, content);
            }
            catch (Exception error) when (IsOfDisk(error))
            {
                Log.Error($"Can't copy file : {name}, Error : {error.Message}");
            }
        }
        return new SavedWorld(files, DataManager.SAVE_VERSION, IsFirstWorld: true);
    }

    /// <summary>Copies a damaged save to where no later save touches it, in the place of what was there; false if that fails.</summary>
    public bool SetAside(SaveSlot slot)
    {
        try
        {
            _disk.DeleteFolder(CorruptFolder + Coming);
            _disk.CreateFolder(CorruptFolder + Coming);
            foreach (var file in Directory.GetFiles(FolderOf(slot.Number)))
                File.Copy(file, Path.Combine(CorruptFolder + Coming, Path.GetFileName(file)));
            _disk.DeleteFolder(CorruptFolder);
            _disk.MoveFolder(CorruptFolder + Coming, CorruptFolder);
            return true;
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Log.Error($"Corrupt backup failed: {error.Message}");
            CleanUp(CorruptFolder);
            return false;
        }
    }
}
