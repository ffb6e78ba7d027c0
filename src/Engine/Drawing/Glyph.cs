using System.Text;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>One letter with its face and width, measured once for each size.</summary>
internal readonly record struct Glyph(Rune Rune, SKTypeface Face, ushort Id, float Width)
{
    [ThreadStatic]
    private static Dictionary<(int, float, FontWeight, Typeface), Glyph>? s_known;

    /// <summary>The place of the letter in its text.</summary>
    public int Index { get; init; }

    public Colour? Colour { get; init; }

    public int Length => Rune.Utf16SequenceLength;

    public bool IsSpace => Rune.Value is ' ' or '\t';

    public static Glyph Of(Rune rune, float size, FontWeight weight)
    {
        var known = s_known ??= [];
        var key = (rune.Value, size, weight, Fonts.Current);
        if (known.TryGetValue(key, out var glyph))
            return glyph;
        if (rune.Value is '\n' or '\r')
            return new(rune, Fonts.Of(weight), 0, 0);
        var face = Fonts.For(rune.Value, weight);
        var font = Fonts.Font(face, size);
        var id = font.GetGlyph(rune.Value);
        var widths = font.GetGlyphWidths([id]);
        return known[key] = new(rune, face, id, widths[0]);
    }
}
