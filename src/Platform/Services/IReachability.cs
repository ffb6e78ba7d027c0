namespace Pitchwright.Platform;

/// <summary>Whether the files of the cloud can be reached. Unless one is given: not available.</summary>
public interface IReachability
{
    /// <summary>Ends well, or with a <see cref="CloudException"/> that says why not.</summary>
    Task Probe() => CloudException.NotAvailable<bool>();
}
