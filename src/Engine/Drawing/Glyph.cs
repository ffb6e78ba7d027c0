using System.Text;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>One letter with its face and width, measured once for each size.</summary>
internal readonly record struct Glyph(Rune Rune, SKTypeface Face, ushort Id, float Width)
{
    [ThreadStatic]
    private static Dictionary<(int, float, FontWeight), Glyph>? s_known;

    /// <summary>The place of the letter in its text.</summary>
    public int Index { get; init; }

    public Colour? Colour { get; init; }

    public int Length => Rune.Utf16SequenceLength;

    public bool IsSpace => Rune.Value is ' ' or '\t';

    /// <summary>A line may end after hyphens and between the signs of scripts without spaces.</summary>
    public bool BreaksAfter => Rune.Value is '-' or '–' or '/' or >= 0x2E80 and < 0xFB00;

    public static Glyph Of(Rune rune, float size, FontWeight weight)
    {
        var known = s_known ??= [];
        if (known.TryGetValue((rune.Value, size, weight), out var glyph))
            return glyph;
        if (rune.Value is '\n' or '\r')
            return new(rune, Fonts.Of(weight), 0, 0);
        var face = Fonts.For(rune.Value, weight);
        var font = Fonts.Font(face, size);
        var id = font.GetGlyph(rune.Value);
        var widths = font.GetGlyphWidths([id]);
        return known[(rune.Value, size, weight)] = new(rune, face, id, widths[0]);
    }
}
