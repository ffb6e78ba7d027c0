namespace Pitchwright.HighlightMaker;

/// <summary>Where a man wants to be, and how fast he is willing to run for it.</summary>
internal readonly record struct Aim(Vector2 Place, float Pace)
{
    public const float Walk = 1.8f;
    public const float Jog = 4.2f;
    public const float Run = 6.4f;
    public const float Sprint = 8;

    public static readonly Aim Halt = new(default, 0);
}
