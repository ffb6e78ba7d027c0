namespace Pitchwright.Platform;

/// <summary>Where the game's pages are on the web. A link that is empty has no button.</summary>
public static class Links
{
    /// <summary>The game's own page, which goes with what the user shares.</summary>
    public const string Game = "";

    public const string SupportersPage = "";
    public const string ShortPosts = "";
    public const string Forum = "";

    /// <summary>Begins with <c>mailto:</c>.</summary>
    public const string Feedback = "";
}
