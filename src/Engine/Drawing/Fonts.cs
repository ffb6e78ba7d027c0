using System.Text;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Which face writes which letter: that of the language, and for what it lacks, another that has it.</summary>
public static class Fonts
{
    private static readonly Dictionary<(int, FontWeight), SKTypeface?> Substitutes = [];
    private static readonly Dictionary<(SKTypeface, float), SKFont> Sized = [];
    private static readonly Lock Gate = new();

    /// <summary>Says in which language the texts are written just now.</summary>
    public static Func<string> Language { get; set; } = () => "";

    public static Typeface Current => Typeface.For(Language());

    /// <summary>The game's own typeface, whatever the language.</summary>
    public static SKTypeface Of(FontWeight weight) => Typeface.Own.In(weight)!;

    /// <summary>The face that can write this character.</summary>
    public static SKTypeface For(int codepoint, FontWeight weight, Typeface typeface) =>
        Having(codepoint, typeface.In(weight)) ?? Having(codepoint, Of(weight)) ?? Substitute(codepoint, weight) ?? Of(weight);

    internal static SKFont Font(SKTypeface face, float size)
    {
        lock (Gate)
        {
            if (Sized.TryGetValue((face, size), out var font))
                return font;
            return Sized[(face, size)] = new SKFont(face, size)
            {
                Subpixel = true,
                LinearMetrics = true,
                Hinting = SKFontHinting.None,
                Edging = SKFontEdging.Antialias,
            };
        }
    }

    private static SKTypeface? Having(int codepoint, SKTypeface? face) => face is not null && Font(face, Letter.Body).ContainsGlyph(codepoint) ? face : null;

    /// <summary>A Chinese or Korean name keeps to one face in any language.</summary>
    private static SKTypeface? Substitute(int codepoint, FontWeight weight)
    {
        var letter = new Rune(codepoint);
        var usual = LineBreaks.IsHangul(letter) ? Typeface.Korean : LineBreaks.IsChinese(letter) ? Typeface.Chinese : null;
        if (Having(codepoint, usual?.In(weight)) is { } face)
            return face;
        lock (Gate)
        {
            if (Substitutes.TryGetValue((codepoint, weight), out var known))
                return known;
            var style = weight >= FontWeight.Bold ? SKFontStyle.Bold : SKFontStyle.Normal;
            return Substitutes[(codepoint, weight)] = SKFontManager.Default.MatchCharacter(null, style, null, codepoint);
        }
    }
}
