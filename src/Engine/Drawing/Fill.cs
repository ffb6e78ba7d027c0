namespace Pitchwright.Engine;

/// <summary>What an area is painted with: one colour, or two that flow into each other.</summary>
public sealed record Fill(Colour From, Colour To, float Angle = 0)
{
    public bool IsPlain => From == To;

    public static implicit operator Fill(Colour colour) => new(colour, colour);

    public static Fill Down(Colour top, Colour bottom) => new(top, bottom, 90);

    public static Fill Across(Colour left, Colour right) => new(left, right);

    /// <summary>From the upper left to the lower right.</summary>
    public static Fill Slanted(Colour from, Colour to) => new(from, to, 45);
}
