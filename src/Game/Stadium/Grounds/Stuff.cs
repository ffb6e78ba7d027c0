/*
 * One palette of materials, shared by the code that builds the grounds and the town, which shades
 * them with Times where it needs a lighter or darker tone. Since the fields are static and
 * read-only, a colour changed here changes wherever its name is used. The arrays are for picking
 * with dice.
 */
namespace Pitchwright.Game;

/// <summary>What the club's grounds and the town round them are made of.</summary>
internal static class Stuff
{
    public static readonly Material Meadow = Of(0x8BA26A);
    public static readonly Material Lawn = Of(0x7FA465);
    public static readonly Material Turf = Of(0x4C9A45);
    public static readonly Material Mud = Of(0x866A45);
    public static readonly Material Gravel = Of(0xCDBD9C);
    public static readonly Material Paving = Of(0xC6C7C2);
    public static readonly Material Asphalt = Of(0x62666E);
    public static readonly Material Track = Of(0xC4593F);
    public static readonly Material Water = Of(0x3DB4DC);
    public static readonly Material White = Of(0xF2F2EE);
    public static readonly Material Concrete = Of(0xC4C3BF);
    public static readonly Material Plaster = Of(0xEBE2D0);
    public static readonly Material Brick = Of(0xAE6248);
    public static readonly Material Wood = Of(0x9C7048);
    public static readonly Material Tin = Of(0x9AA3AB);
    public static readonly Material Slate = Of(0x5C6573);
    public static readonly Material Tiles = Of(0xB5654A);
    public static readonly Material Steel = Of(0xDADFE4);
    public static readonly Material Dark = Of(0x262C36);
    public static readonly Material Window = Of(0x3F6280);
    public static readonly Material Glass = Of(0x6FA3C4);
    public static readonly Material Healing = Of(0x1FA971);
    public static readonly Material Crane = Of(0xF4B81C);
    public static readonly Material Warning = Of(0xF0702A);
    /// <summary>
    /// Of makes opaque colours only; the see-through materials set their alpha themselves.
    /// </summary>
    public static readonly Material ClearGlass = Colour.Rgb(0xCFE8F7).WithAlpha(0.45f);
    public static readonly Material Net = Colour.White.WithAlpha(0.42f);
    public static readonly Material Wire = Colour.Rgb(0x20402F).WithAlpha(0.3f);
    /// <summary>
    /// Glows is set on the lamp and the lit window alone.
    /// </summary>
    public static readonly Material Lamp = new(Colour.Rgb(0xFFF8DC), Glows: true);
    public static readonly Material LitWindow = new(Colour.Rgb(0xF7D58C), Glows: true);

    public static readonly Material[] Leaves = [Of(0x4E8443), Of(0x64964A), Of(0x3F7444), Of(0x86A446), Of(0x5A8C3E)];
    /// <summary>
    /// White stands twice, so that an even pick takes it for two cars in eight. The array must stay
    /// below the fields that it uses: static fields are set in the order of the text, and those
    /// further down would still hold their default.
    /// </summary>
    public static readonly Material[] CarPaints = [White, White, Dark, Tin, Slate, Of(0xC23B35), Of(0x2F62A8), Of(0xE2B43C)];
    public static readonly Material[] Fields = [Of(0xB4B366), Of(0x779A52), Of(0xCDBB72), Of(0x97AE5E)];

    /// <summary>
    /// Takes red, green and blue as 0xRRGGBB; the colour converts to a material by itself.
    /// </summary>
    private static Material Of(int rgb) => Colour.Rgb(rgb);
}
