using System.Text;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>One letter with its face and width, measured once for each size.</summary>
internal readonly record struct Glyph(Rune Rune, SKTypeface Face, ushort Id, float Width)
{
    [ThreadStatic]
    private static Dictionary<Key, Glyph>? s_known;

    /// <summary>The place of the letter in its text.</summary>
    public int Index { get; init; }

    public Colour? Colour { get; init; }

    public int Length => Rune.Utf16SequenceLength;

    public bool IsSpace => Rune.Value is ' ' or '\t';

    public static Glyph Of(Rune rune, Typeface typeface, float size, FontWeight weight)
    {
        var known = s_known ??= [];
        var key = new Key(rune.Value, size, weight, typeface);
        if (known.TryGetValue(key, out var glyph))
            return glyph;
        if (rune.Value is '\n' or '\r')
            return new(rune, Fonts.Of(weight), 0, 0);
        var face = Fonts.For(rune.Value, weight, typeface);
        var font = Fonts.Font(face, size);
        var id = font.GetGlyph(rune.Value);
        var widths = font.GetGlyphWidths([id]);
        return known[key] = new(rune, face, id, widths[0]);
    }

    /// <summary>Asked for every letter of every text; a thread seldom writes in two typefaces, so the hash leaves that out.</summary>
    private readonly record struct Key(int Letter, float Size, FontWeight Weight, Typeface Typeface)
    {
        public bool Equals(Key other) => Letter == other.Letter && Size == other.Size && Weight == other.Weight && Typeface == other.Typeface;

        public override int GetHashCode() => (Letter * 4 + (int)Weight) * 131 + (int)Size;
    }
}
