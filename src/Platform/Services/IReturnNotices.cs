namespace Pitchwright.Platform;

/// <summary>Notices that the system shows while the game is closed. As it stands: not available.</summary>
public interface IReturnNotices
{
    /// <summary>Whether the notice will be shown.</summary>
    bool Schedule(int id, string title, string text, DateTime due) => false;

    /// <summary>Whether there was such a notice.</summary>
    bool Cancel(int id) => false;
}
