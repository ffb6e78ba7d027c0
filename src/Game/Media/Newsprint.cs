namespace Pitchwright.Game;

/// <summary>The shades of the newspaper, the one light thing in the game.</summary>
internal static class Newsprint
{
    public static readonly Colour Paper = Colour.Rgb(0xF8F4E9);
    public static readonly Colour Yellowed = Colour.Rgb(0xEBE4D3);
    public static readonly Colour Box = Colour.Rgb(0xDDD5C0);
    public static readonly Colour Rule = Colour.Rgb(0xB9B29F);
    public static readonly Colour Grey = Colour.Rgb(0x5D5A52);
    public static readonly Colour Ink = Colour.Rgb(0x16181D);
    public static readonly Colour Red = Colour.Rgb(0xB8232F);

    /// <summary>Print that becomes smaller until all of it is on the page.</summary>
    public static Label Type(string text, float size, FontWeight weight, Colour colour) => new()
    {
        Text = text,
        FontSize = size,
        Weight = weight,
        Colour = colour,
        LineHeight = 1.15f,
        Wrap = true,
        Fit = true,
        SmallestFontSize = Math.Max(8, MathF.Round(size * 0.3f)),
    };
}
