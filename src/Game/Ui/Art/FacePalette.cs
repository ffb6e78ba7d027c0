/*
 * Turns skin and hair numbers into colours, and one skin and one hair colour into the shades of a
 * drawn face. Skin and Hair look a number up in their tables; Mix takes the colours themselves and
 * returns a new array indexed by Tint. Its steps depend on their order, because the brow is mixed
 * from the finished hair and line colours. Light, Blend and Times do the arithmetic for it.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Skin and hair colours by number, and the shades that a drawn face needs of them.</summary>
public static class FacePalette
{
    /// <summary>
    /// The same nine colours in the same order as in AvatarManager, so a change here alone makes
    /// the two differ.
    /// </summary>
    private static readonly SKColor[] Skins =
    [
        new(252, 211, 179), new(253, 206, 150), new(234, 187, 132), new(219, 165, 131), new(196, 133, 102),
        new(168, 109, 79), new(163, 96, 67), new(118, 60, 36), new(81, 38, 23),
    ];

    private static readonly SKColor[] Hairs =
    [
        new(247, 247, 247), new(166, 168, 168), new(223, 193, 70), new(191, 131, 4), new(161, 108, 13),
        new(88, 46, 2), new(76, 44, 4), new(41, 23, 0), new(11, 8, 2),
    ];

    private static readonly SKColor[] Irises =
    [
        new(84, 122, 150), new(98, 132, 104), new(120, 138, 150), new(128, 96, 52), new(96, 62, 34),
    ];

    private static readonly SKColor Blue = new(0, 0, 255);

    /// <summary>
    /// Numbers past the table start again, so 13 gives entry 4; a negative one gives pure blue.
    /// </summary>
    public static SKColor Skin(int number) => number < 0 ? Blue : Skins[number % Skins.Length];

    public static SKColor Hair(int number) => number < 0 ? Blue : Hairs[number % Hairs.Length];

    /// <summary>
    /// Fills the skin, iris, hair and brow entries only; the others keep the default, fully
    /// transparent colour. The eyes number must not be negative, as it becomes an index.
    /// </summary>
    internal static SKColor[] Mix(SKColor skin, SKColor hair, int eyes)
    {
        var depth = 1 - Light(skin);
        var tints = new SKColor[(int)Tint.Count];
        tints[(int)Tint.Skin] = skin;
        tints[(int)Tint.SkinShade] = Times(skin, 0.885f - depth * 0.12f, 0.80f - depth * 0.08f, 0.76f - depth * 0.06f);
        tints[(int)Tint.SkinDeep] = Times(skin, 0.66f - depth * 0.12f, 0.50f, 0.45f);
        tints[(int)Tint.SkinLight] = Blend(skin, new SKColor(255, 240, 222), 0.42f - depth * 0.26f);
        tints[(int)Tint.Blush] = Blend(skin, new SKColor(226, 84, 62), 0.62f - depth * 0.3f);
        tints[(int)Tint.Lip] = Blend(Times(skin, 0.86f, 0.66f, 0.64f), new SKColor(168, 58, 62), 0.34f);
        tints[(int)Tint.LipLight] = Blend(Times(skin, 0.96f, 0.78f, 0.74f), new SKColor(204, 92, 92), 0.3f);
        tints[(int)Tint.Line] = Blend(Times(skin, 0.22f, 0.15f, 0.13f), new SKColor(24, 14, 12), 0.5f);
        // Skins 5 to 8 have a depth above 0.42 and get one dark brown; skin 4, at about 0.418,
        // just misses it. Very dark hair, 7 and 8, allows only the last two irises.
        tints[(int)Tint.Iris] = depth > 0.42f ? new SKColor(62, 36, 22) : Light(hair) < 0.12f ? Irises[3 + eyes % 2] : Irises[eyes % Irises.Length];

        var bright = Light(hair);
        var shown = bright < 0.06f ? new SKColor(30, 25, 24) : bright < 0.12f ? Blend(hair, new SKColor(60, 42, 30), 0.35f) : Blend(hair, new SKColor(150, 120, 90), bright > 0.9f ? 0.04f : 0.1f);
        // On deep skins this picks hairs 2, 3 and 4. Hair 1, a grey of brightness 0.657, falls
        // into the gap between 0.64 and 0.66 and stays as it is.
        var bleached = depth > 0.5f && bright is > 0.3f and < 0.64f or > 0.66f and < 0.9f && depth > 0.5f;
        if (bleached)
        {
            shown = Blend(shown, new SKColor(70, 42, 24), 0.3f);
        }

        tints[(int)Tint.Hair] = shown;
        tints[(int)Tint.HairShade] = bright > 0.6f ? Times(shown, 0.8f, 0.78f, 0.78f) : Times(shown, 0.68f, 0.64f, 0.64f);
        tints[(int)Tint.HairLight] = Blend(shown, new SKColor(255, 236, 208), bright < 0.2f ? 0.17f : 0.3f);
        tints[(int)Tint.Brow] = Blend(Times(shown, 0.74f, 0.7f, 0.68f), tints[(int)Tint.Line], bleached ? 0.75f : bright > 0.85f ? 0.16f : 0.36f);
        return tints;
    }

    /// <summary>
    /// The cast drops fractions and does not clamp, so the share must stay between 0 and 1.
    /// </summary>
    internal static SKColor Blend(SKColor a, SKColor b, float share) => new(
        (byte)(a.Red + (b.Red - a.Red) * share), (byte)(a.Green + (b.Green - a.Green) * share), (byte)(a.Blue + (b.Blue - a.Blue) * share), a.Alpha);

    internal static SKColor Times(SKColor c, float r, float g, float b) => new((byte)(c.Red * r), (byte)(c.Green * g), (byte)(c.Blue * b), c.Alpha);

    internal static float Light(SKColor c) => (0.299f * c.Red + 0.587f * c.Green + 0.114f * c.Blue) / 255;
}
