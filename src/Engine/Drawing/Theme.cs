namespace Pitchwright.Engine;

/// <summary>The game's one set of shades: dark ink behind, white for what matters now, grey for what explains it.</summary>
public static class Theme
{
    public static readonly Colour Ink = Colour.Rgb(0x0A0F18);
    public static readonly Colour Page = Colour.Rgb(0x101827);
    public static readonly Colour Control = Colour.Rgb(0x22304A);

    public static readonly Colour Text = Colour.Rgb(0xEEF3FA);
    public static readonly Colour Quiet = Colour.Rgb(0x9DB0CA);
    public static readonly Colour Faint = Colour.Rgb(0x7A8CA6);

    public static readonly Colour Good = Colour.Rgb(0x3ECF8E);
    public static readonly Colour Fair = Colour.Rgb(0x9AD95A);
    public static readonly Colour Middling = Colour.Rgb(0xF2C14E);
    public static readonly Colour Poor = Colour.Rgb(0xF29B4E);
    public static readonly Colour Bad = Colour.Rgb(0xF0616D);
    public static readonly Colour Information = Colour.Rgb(0x5AA9E6);
    public static readonly Colour Coins = Colour.Rgb(0xF5B841);

    /// <summary>The strong colour before a club lends its own.</summary>
    public static readonly Colour Accent = Colour.Rgb(0x1E7D5A);

    /// <summary>Behind what cannot be taken back.</summary>
    public static readonly Colour Danger = Colour.Rgb(0xB23A48);

    /// <summary>What lies over a control under the pointer, pressed, and switched off.</summary>
    public static readonly Colour Hovered = Colour.White.WithAlpha(0.07f);
    public static readonly Colour Pressed = Colour.Black.WithAlpha(0.18f);
    public static readonly Colour SwitchedOff = Ink.WithAlpha(0.45f);

    /// <summary>A card that barely lifts off the page, and its edge.</summary>
    public static readonly Colour Card = Colour.White.WithAlpha(0.045f);
    public static readonly Colour Edge = Colour.White.WithAlpha(0.08f);
}
