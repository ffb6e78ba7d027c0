namespace Pitchwright.Engine;

/// <summary>The sizes of type.</summary>
public static class Letter
{
    public const float Small = 12;
    public const float Body = 14;
    public const float Lead = 16;
    public const float Title = 20;
    public const float Headline = 28;
    public const float Display = 44;
}
