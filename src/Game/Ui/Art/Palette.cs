/*
 * Computes the colour table with which a vector drawing is painted: a new array with one entry for
 * each Tint, indexed by its number. Of serves drawings in two colours and fills only the kit and
 * ink entries; Face adds skin, iris, hair and brow before both end in WithKit. Apart is a separate
 * step that a caller takes before Of, as the club badge does, when the two colours must stay
 * distinguishable.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Mixes the shades that a drawing needs from the few colours it is shown in.</summary>
internal static class Palette
{
    private static readonly SKColor[] Irises =
    [
        new(84, 122, 150), new(98, 132, 104), new(120, 138, 150), new(128, 96, 52), new(96, 62, 34),
    ];

    /// <summary>Drawings in two colours: badges, kits, trophies.</summary>
    public static SKColor[] Of(Colour first, Colour second) => WithKit(new SKColor[(int)Tint.Count], first.ToSkia(), second.ToSkia());

    public static SKColor[] Face(Colour skin, Colour hair, int eyes, Colour first, Colour second)
    {
        var tints = new SKColor[(int)Tint.Count];
        Skin(tints, skin.ToSkia());
        // Must follow Skin, because the brow is blended with the Line colour set there.
        Hair(tints, hair.ToSkia(), 1 - Light(skin.ToSkia()));
        // Skin darker than 0.58 gets one brown. Otherwise very dark hair limits the choice to
        // irises 3 and 4: eyes 5 gives 3 + 1 = 4, while with lighter hair it gives 5 % 5 = 0. Eyes
        // must not be negative.
        tints[(int)Tint.Iris] = Light(skin.ToSkia()) < 0.58f ? new SKColor(62, 36, 22)
            : Light(hair.ToSkia()) < 0.12f ? Irises[3 + eyes % 2]
            : Irises[eyes % Irises.Length];
        return WithKit(tints, first.ToSkia(), second.ToSkia());
    }

    /// <summary>The second colour, moved away from the first where nobody could tell them apart.</summary>
    public static Colour Apart(Colour first, Colour second)
    {
        var (a, b) = (first.ToSkia(), second.ToSkia());
        // Ranges from 0 for equal colours to 2.6 for black and white. For (200, 0, 0) and (180,
        // 20, 20) it is about 0.13, so the second moves 62% towards white and becomes (226, 165,
        // 165).
        var distance = Math.Abs(Light(a) - Light(b)) * 1.6f + (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue)) / 765f;
        return distance > 0.42f ? second : Blend(b, Light(a) > 0.55f ? SKColors.Black : SKColors.White, 0.62f).ToColour();
    }

    private static void Skin(SKColor[] tints, SKColor skin)
    {
        var depth = 1 - Light(skin);
        tints[(int)Tint.Skin] = skin;
        tints[(int)Tint.SkinShade] = Times(skin, 0.885f - depth * 0.12f, 0.80f - depth * 0.08f, 0.76f - depth * 0.06f);
        tints[(int)Tint.SkinDeep] = Times(skin, 0.66f - depth * 0.12f, 0.50f, 0.45f);
        tints[(int)Tint.SkinLight] = Blend(skin, new SKColor(255, 240, 222), 0.42f - depth * 0.26f);
        tints[(int)Tint.Blush] = Blend(skin, new SKColor(226, 84, 62), 0.62f - depth * 0.3f);
        tints[(int)Tint.Lip] = Blend(Times(skin, 0.86f, 0.66f, 0.64f), new SKColor(168, 58, 62), 0.34f);
        tints[(int)Tint.LipLight] = Blend(Times(skin, 0.96f, 0.78f, 0.74f), new SKColor(204, 92, 92), 0.3f);
        tints[(int)Tint.Line] = Blend(Times(skin, 0.22f, 0.15f, 0.13f), new SKColor(24, 14, 12), 0.5f);
    }

    private static void Hair(SKColor[] tints, SKColor hair, float skinDepth)
    {
        var bright = Light(hair);
        // The red-blue test keeps grey hair out: (166, 168, 168) is bright enough but has a
        // difference of -2, while (191, 131, 4) has 187.
        var dyed = skinDepth > 0.5f && bright is > 0.4f and < 0.9f && hair.Red - hair.Blue > 60;
        var shown = bright switch
        {
            _ when dyed => Blend(hair, new SKColor(124, 66, 30), 0.5f),
            < 0.06f => new SKColor(30, 25, 24),
            < 0.12f => Blend(hair, new SKColor(60, 42, 30), 0.35f),
            _ => Blend(hair, new SKColor(150, 120, 90), bright > 0.9f ? 0.04f : 0.1f),
        };
        tints[(int)Tint.Hair] = shown;
        // The shades are chosen by the brightness of the hair as given, not of the mixed colour
        // they are made from.
        tints[(int)Tint.HairShade] = bright > 0.6f ? Times(shown, 0.8f, 0.78f, 0.78f) : Times(shown, 0.68f, 0.64f, 0.64f);
        tints[(int)Tint.HairLight] = Blend(shown, new SKColor(255, 236, 208), bright < 0.2f ? 0.17f : 0.3f);
        tints[(int)Tint.Brow] = Blend(Times(shown, 0.74f, 0.7f, 0.68f), tints[(int)Tint.Line], dyed ? 0.75f : bright > 0.85f ? 0.16f : 0.36f);
    }

    private static SKColor[] WithKit(SKColor[] tints, SKColor first, SKColor second)
    {
        tints[(int)Tint.First] = first;
        tints[(int)Tint.FirstShade] = Shade(first);
        tints[(int)Tint.FirstLight] = Blend(first, SKColors.White, 0.2f);
        tints[(int)Tint.Second] = second;
        tints[(int)Tint.SecondShade] = Shade(second);
        tints[(int)Tint.SecondLight] = Blend(second, SKColors.White, 0.25f);
        tints[(int)Tint.Ink] = SKColors.White;
        tints[(int)Tint.InkSoft] = new SKColor(255, 255, 255, 150);
        return tints;
    }

    /// <summary>
    /// Multiplying would leave black unchanged, so very dark colours get a lighter shade instead:
    /// black gives (30, 30, 30), white (204, 201, 209).
    /// </summary>
    private static SKColor Shade(SKColor c) => Light(c) < 0.1f ? Blend(c, SKColors.White, 0.12f) : Times(c, 0.8f, 0.79f, 0.82f);

    private static SKColor Blend(SKColor a, SKColor b, float share) => new(
        (byte)(a.Red + (b.Red - a.Red) * share), (byte)(a.Green + (b.Green - a.Green) * share), (byte)(a.Blue + (b.Blue - a.Blue) * share), a.Alpha);

    /// <summary>
    /// Factors must lie between 0 and 1, as the cast to byte does not clamp. Alpha is kept.
    /// </summary>
    private static SKColor Times(SKColor c, float r, float g, float b) => new((byte)(c.Red * r), (byte)(c.Green * g), (byte)(c.Blue * b), c.Alpha);

    /// <summary>
    /// The weights add up to 1, so the result runs from 0 for black to 1 for white; alpha does not
    /// count.
    /// </summary>
    private static float Light(SKColor c) => (0.299f * c.Red + 0.587f * c.Green + 0.114f * c.Blue) / 255;
}
