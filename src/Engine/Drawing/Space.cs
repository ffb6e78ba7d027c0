namespace Pitchwright.Engine;

/// <summary>The distances between things.</summary>
public static class Space
{
    public const float Tight = 4;
    public const float Row = 8;
    public const float Card = 14;
    public const float Page = 20;
}
