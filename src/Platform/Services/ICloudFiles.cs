namespace Pitchwright.Platform;

/// <summary>
/// Files that several computers can reach, by paths with "/" between their parts. A failure is a <see cref="CloudException"/>.
/// Unless one is given: not available.
/// </summary>
public interface ICloudFiles
{
    /// <summary>Where they lie; none until the user has said so.</summary>
    string? Place => null;

    /// <summary>Makes sure that a place can serve, and answers with its full name.</summary>
    Task<string> Inspect(string place) => CloudException.NotAvailable<string>();

    /// <summary>From now on the files lie there, or nowhere. False if this service has no places.</summary>
    bool MoveTo(string? place) => false;

    /// <summary>Writes a file whole, or leaves the one that was there.</summary>
    Task Upload(string path, byte[] content) => CloudException.NotAvailable<bool>();

    /// <summary>A file's content; none if there is no such file.</summary>
    Task<byte[]?> Download(string path, long mostBytes) => CloudException.NotAvailable<byte[]?>();

    /// <summary>The names of the files in a folder.</summary>
    Task<string[]> List(string folder) => CloudException.NotAvailable<string[]>();

    /// <summary>Removes a file, or a folder with all in it, if it is there.</summary>
    Task Delete(string path) => CloudException.NotAvailable<bool>();
}
