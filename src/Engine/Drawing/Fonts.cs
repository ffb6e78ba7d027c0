using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>The game's typeface, and the system's own for scripts that it lacks.</summary>
public static class Fonts
{
    private static readonly Lazy<SKTypeface>[] Faces = [.. Enum.GetValues<FontWeight>().Select(weight => new Lazy<SKTypeface>(() => Load(weight)))];
    private static readonly Dictionary<(int, FontWeight), SKTypeface> Substitutes = [];
    private static readonly Dictionary<(SKTypeface, float), SKFont> Sized = [];
    private static readonly Lock Gate = new();

    public static SKTypeface Of(FontWeight weight) => Faces[(int)weight].Value;

    /// <summary>The face that can write this character.</summary>
    public static SKTypeface For(int codepoint, FontWeight weight)
    {
        var face = Of(weight);
        if (Font(face, Letter.Body).ContainsGlyph(codepoint))
            return face;
        lock (Gate)
        {
            if (Substitutes.TryGetValue((codepoint, weight), out var known))
                return known;
            var style = weight >= FontWeight.Bold ? SKFontStyle.Bold : SKFontStyle.Normal;
            return Substitutes[(codepoint, weight)] = SKFontManager.Default.MatchCharacter(null, style, null, codepoint) ?? face;
        }
    }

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

    private static SKTypeface Load(FontWeight weight)
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream("Roboto-" + weight)
            ?? throw new InvalidOperationException($"The typeface Roboto {weight} is missing from the game's files.");
        return SKTypeface.FromStream(file);
    }
}
