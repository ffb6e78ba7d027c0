namespace Pitchwright.Game;

/// <summary>The drawings and shades of the staff's screens.</summary>
internal static class StaffArt
{
    /// <summary>The studio wall behind a small portrait, and the same where a chair is empty.</summary>
    public static readonly Fill Wall = Fill.Down(Colour.Rgb(0x263A5E), Colour.Rgb(0x334E7A));

    public static readonly Fill EmptyWall = Fill.Down(Colour.Rgb(0x1F2228), Colour.Rgb(0x45402C));

    public static Sprite BadgeOf(StaffActions.Course course) => ArtFiles.Get("staff/course-" + course.ToString().ToLowerInvariant());

    public static Sprite EmblemOf(StaffType role) => ArtFiles.Get(StaffActions.HoldsCoachingBadge(role) ? "staff/emblem-coaching" : "staff/emblem-degree");

    public static Element Rule() => new() { Height = 1, Firm = true, Background = Theme.Edge };
}
