namespace Pitchwright.Platform;

/// <summary>What can go wrong below the game's texts. The game words each for the user, with the detail that comes with it.</summary>
public enum Mishap
{
    FolderInUse,
    FolderNotWritable,
    NoDataFolderNamed,
    NoSharedFolderNamed,
    FileMissing,
    NoDisplay,
    NoWindow,
    NoPicture,
}
