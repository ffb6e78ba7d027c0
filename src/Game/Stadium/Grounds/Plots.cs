namespace Pitchwright.Game;

/// <summary>Where the six areas lie: the stadium in the middle, with its gate towards z.</summary>
internal static class Plots
{
    /// <summary>The room of each of the five smaller areas.</summary>
    public static readonly Vector2 Size = new(120, 84);

    /// <summary>In the order of <see cref="FocusTarget"/>.</summary>
    public static readonly Vector2[] All = [new(0, 0), new(-74, 177), new(-218, 58), new(218, -64), new(218, 58), new(-218, -64)];
}
