namespace Pitchwright.Game;

/// <summary>What tells panels of one class apart.</summary>
public static class PanelRole
{
    /// <summary>The squad of any club, as a table leads to it.</summary>
    public const string Team = "Team Main";

    /// <summary>In the editor of the world.</summary>
    public const string Editor = "EDITOR";
}
