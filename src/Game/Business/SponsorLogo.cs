/*
 * Draws a sponsor's logo as vector art from its id: a coloured plate, the mark, and the name
 * letter by letter. Setting Sponsor looks the company up and makes a sprite whose drawing is done
 * by Paint. Paint takes the style from SponsorStyle.All, lets PlateOf shape the plate and FontFor
 * fit the name, then centres mark and name together. FontFor and Paint must count the width of the
 * text alike, which is why both go by single letters.
 */
using SkiaSharp;
using static Pitchwright.Game.SponsorStyle;

namespace Pitchwright.Game;

/// <summary>A sponsor's logo: its mark and its name on a plate of its own, so that it can stand on any colour. An unknown id shows nothing.</summary>
public sealed class SponsorLogo : Image
{
    /// <summary>
    /// The measures of the drawing itself. Elements that show it at 189 by 56 keep the same
    /// proportion, 3.375 to 1.
    /// </summary>
    private const float Across = 216;
    private const float Down = 64;
    private const float MarkSide = 44;
    private const float Margin = 15;
    private const float Between = 8;

    /// <summary>
    /// Hidden until an id with a known company is set.
    /// </summary>
    public SponsorLogo() => (CatchesPointer, Shown) = (false, false);

    public int Sponsor
    {
        set
        {
            Sprite = GetSponsorImage(value);
            Shown = Sprite is not null;
        }
    }

    public static Sprite? GetSponsorImage(int sponsor) => Simulation.Sponsor.Find(sponsor) is { } company
        ? new ComposedSprite(("sponsor", sponsor), Across, Down, canvas => Paint(canvas, sponsor, company.Name))
        : null;

    private static void Paint(SKCanvas canvas, int sponsor, string name)
    {
        // The id is the index into the list, so a company without an entry there throws.
        var style = All[sponsor];
        using (var plate = PlateOf(style.Shape))
        {
            canvas.DrawPath(plate, Brush.Of(Colour.Rgb(style.Plate)));
            // A plate with little contrast to white gets a dark outline, since a light one would
            // vanish on it.
            var isLight = ClubTheme.Contrast(Colour.White, Colour.Rgb(style.Plate)) < 1.7f;
            canvas.DrawPath(plate, Brush.Of(isLight ? Colour.Black.WithAlpha(0.25f) : Colour.White.WithAlpha(0.55f), 1.5f));
        }

        var text = Has(style, Lettering.Capitals) ? name.ToUpperInvariant() : Has(style, Lettering.Small) ? name.ToLowerInvariant() : name;
        using var font = FontFor(style, text, out var spacing);
        // Centres mark, gap and name as one group. A name 100 wide gives (216 - 44 - 8 - 100) / 2
        // = 32.
        var left = (Across - MarkSide - Between - WidthOf(text, font, spacing)) / 2;
        PaintMark(canvas, sponsor, left);

        // The baseline lies below the middle by a part of the font size, so that the letters look
        // centred. Small letters are lower and need less: at size 34 it is 32 + 10.2 rather than
        // 32 + 12.07.
        var (x, baseline) = (left + MarkSide + Between, Down / 2 + font.Size * (Has(style, Lettering.Small) ? 0.3f : 0.355f));
        // Letters are drawn singly because each may have its own ink and the spacing is added by
        // hand.
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i].ToString();
            canvas.DrawText(letter, x, baseline, SKTextAlign.Left, font,
                Brush.Of(Colour.Rgb(style.Split > 0 && i >= style.Split ? style.SecondInk : style.Ink)));
            x += font.MeasureText(letter) + spacing * font.Size;
        }
    }

    private static void PaintMark(SKCanvas canvas, int sponsor, float left)
    {
        var mark = ArtFiles.Pack.Find($"sponsors/{sponsor}") ?? throw new InvalidOperationException($"Sponsor {sponsor} has no mark.");
        canvas.Save();
        canvas.Translate(left, (Down - MarkSide) / 2);
        // Scaled by the width alone, so the mark fills its square only if its box is square.
        canvas.Scale(MarkSide / mark.Box.Width);
        mark.Draw(canvas, Palette.Of(Colour.White, Colour.White));
        canvas.Restore();
    }

    /// <summary>As large as the plate allows; a long name is pressed together before it gets smaller.</summary>
    private static SKFont FontFor(SponsorStyle style, string text, out float spacing)
    {
        // What is left for the name: 216 - 30 - 44 - 8 = 134.
        const float room = Across - 2 * Margin - MarkSide - Between;
        spacing = Has(style, Lettering.Spaced) ? 0.09f : -0.01f;
        // The caller disposes of the font. A name of more than 11 letters is pressed to 86% of its
        // width first, so an ordinary one gets 0.96 × 0.86, about 0.83.
        var font = new SKFont(Fonts.Of(style.Weight), 34)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            SkewX = Has(style, Lettering.Slanted) ? -0.22f : 0,
            ScaleX = (Has(style, Lettering.Narrow) ? 0.8f : Has(style, Lettering.Wide) ? 1.1f : 0.96f) * (text.Length > 11 ? 0.86f : 1),
        };
        // Only ever shrinks. A name that measures 268 at size 34 comes down to 17, because the
        // spacing shrinks along with the letters.
        font.Size *= Math.Min(1, room / WidthOf(text, font, spacing));
        return font;
    }

    private static float WidthOf(string text, SKFont font, float spacing) => text.Sum(letter => font.MeasureText(letter.ToString()) + spacing * font.Size);

    private static bool Has(SponsorStyle style, Lettering lettering) => style.Letters.HasFlag(lettering);

    private static SKPath PlateOf(Outline shape)
    {
        // One unit inside the edge, which leaves room for the outer half of the 1.5 wide outline.
        var (left, top, right, bottom) = (1f, 1f, Across - 1, Down - 1);
        using var path = new SKPathBuilder();
        switch (shape)
        {
            case Outline.Slant:
                path.AddPoly([new(left + 12, top), new(right, top), new(right - 12, bottom), new(left, bottom)], true);
                break;
            case Outline.Cut:
                path.AddPoly([new(left + 12, top), new(right, top), new(right, bottom - 12), new(right - 12, bottom), new(left, bottom), new(left, top + 12)],
                    true);
                break;
            case Outline.Ticket:
                path.AddPoly([new(left + 10, top), new(right - 10, top), new(right, Down / 2), new(right - 10, bottom), new(left + 10, bottom),
                    new(left, Down / 2)], true);
                break;
            default:
                // The first radius is for the top left and bottom right corners, the second for
                // the other two. Only the leaf has them differ. A pill's 31 is half the plate's
                // height of 62, which makes its ends round.
                var (one, other) = shape switch { Outline.Pill => (31, 31), Outline.Soft => (13, 13), Outline.Leaf => (24, 3), _ => (3, 3) };
                using (var rounded = new SKRoundRect())
                {
                    rounded.SetRectRadii(new(left, top, right, bottom), [new(one, one), new(other, other), new(one, one), new(other, other)]);
                    path.AddRoundRect(rounded);
                }

                break;
        }

        // Hands the path over to the caller, who disposes of it.
        return path.Detach();
    }
}
