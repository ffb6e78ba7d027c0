namespace Pitchwright.Platform;

/// <summary>A folder of the player's own on a server. As it stands: not available.</summary>
public interface ICloudFiles
{
    bool IsAvailable => false;

    Task<ServiceAnswer> Upload(string path, byte[] content, IReadOnlyDictionary<string, string> labels) => ServiceAnswer.NotAvailable;

    Task<ServiceAnswer> Download(string path, long mostBytes) => ServiceAnswer.NotAvailable;

    Task<ServiceAnswer> Delete(string path) => ServiceAnswer.NotAvailable;
}
