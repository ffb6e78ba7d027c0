/*
 * Turns a club's colours into materials for the model and draws its name board, with the badge and
 * the name centred together. Of makes one from a club's hex colours.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>What makes a ground a club's own: its two colours, its name and its badge.</summary>
public sealed record Livery(string Name, int Badge, Colour First, Colour Second)
{
    private const int BoardWidth = 1024;
    private const int BoardHeight = 192;

    /// <summary>Black would swallow the steps.</summary>
    internal Material Seats => Colour.Lerp(First, Colour.White, First.R + First.G + First.B < 0.5f ? 0.14f : 0);

    internal Material Trim => Second;

    public static Livery Of(Club club) => new(club.ClubName, club.Badge, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));

    /// <summary>The board over the gate.</summary>
    internal Poster NameBoard() => new(BoardWidth, BoardHeight, canvas =>
    {
        canvas.Clear(Colour.Lerp(First, Theme.Ink, 0.72f).ToSkia());
        var name = Name.ToUpperInvariant();
        // The highest code point in the name chooses the font; an empty name counts as a space,
        // since Max would throw on nothing.
        var rarest = name.EnumerateRunes().Select(letter => letter.Value).DefaultIfEmpty(' ').Max();
        using var font = new SKFont(Fonts.For(rarest, FontWeight.Bold, Typeface.Own), 112);
        // The name is measured at 112 and shrunk to fit 790 if wider; Math.Max keeps an empty name
        // from dividing by zero.
        font.Size *= Math.Min(1, 790 / Math.Max(1, font.MeasureText(name)));
        // Measured again at the final size; 172 is the badge's 146 and a gap of 26.
        var left = (BoardWidth - font.MeasureText(name) - 172) / 2;
        AvatarManager.Instance.Badge(Badge, First, Second).Draw(canvas, SKRect.Create(left, 16, 146, 160), Colour.White);
        canvas.DrawText(name, left + 172, BoardHeight / 2f + font.Size * 0.36f, SKTextAlign.Left, font, Brush.Of(Colour.White));
    });
}
