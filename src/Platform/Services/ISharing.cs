namespace Pitchwright.Platform;

/// <summary>Sends a link or a picture to the player's friends. As it stands: not available.</summary>
public interface ISharing
{
    bool IsAvailable => false;

    Task<ServiceAnswer> Share(string text, string? link = null, byte[]? picture = null) => ServiceAnswer.NotAvailable;
}
