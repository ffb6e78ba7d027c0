namespace Pitchwright.Game;

/// <summary>What tells panels of one class apart.</summary>
public static class PanelRole
{
    /// <summary>The squad of the player's own club.</summary>
    public const string Team = "Team Main";

    /// <summary>The club as its board sees it.</summary>
    public const string Board = "Board";

    /// <summary>In the editor of the world.</summary>
    public const string Editor = "EDITOR";
}
