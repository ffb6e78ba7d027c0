namespace Pitchwright.Game;

/// <summary>The running career, for what is also shown while there is none.</summary>
public static class Career
{
    public static QXVUser? User => GameSession.IsOpen && HasUser ? Now.User : null;

    /// <summary>The user's club; none while he has no job.</summary>
    public static Club? Club => GameSession.IsOpen ? GameController.GetMyClub() : null;
}
