namespace Pitchwright.Engine;

/// <summary>The radii of corners.</summary>
public static class Corner
{
    public const float Small = 7;
    public const float Control = 10;
    public const float Card = 14;
}
