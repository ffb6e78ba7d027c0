/*
 * Draws clothes, club kits and kit patterns for two builds, in the coordinates of the heads, so
 * that a neckline lies around the neck FaceMaker draws. Add passes each finished sketch to the
 * callback under a name made of kind, build letter and number. Most garments take their silhouette
 * from Body, are coloured and shaded by Shaded, and then get collar and details on top; Suit is
 * layered from its own shapes. Kit and Pattern belong together: both use the same silhouette, and
 * Pattern adds the second colour and the collar to a kit in club tints.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>Draws what people wear below the neck: own clothes, and the club's kit.</summary>
internal static class ClothesMaker
{
    private const double Mid = FaceMaker.Middle;

    /// <summary>
    /// Neck is half the neck opening, Rise the height at which the garment starts beside the neck,
    /// and Width the measure for half the shoulders. Garment points are fractions of these or
    /// offsets from them, so one drawing serves both builds.
    /// </summary>
    private sealed record Cut(char Letter, double Neck, double Rise, double Width);

    /// <summary>
    /// The necks, 22 here and 17.5 below, are half a unit more than the 21.5 and 17 that FaceMaker
    /// gives its two heads, so cloth starts just outside the skin.
    /// </summary>
    private static readonly Cut Man = new('m', 22, 126, 82);
    private static readonly Cut Woman = new('f', 17.5, 125, 66);

    public static void Add(Action<string, Sketch> add)
    {
        add("clothes-m-0", Tee(Man, "#4C7BB0", "#3B628F", "#7FA6D2"));
        add("clothes-m-1", Polo(Man, "#2F8A6B", "#236B53", "#DCE9E2"));
        add("clothes-m-2", Hoodie(Man, "#8A94A6", "#6C7688", "#C9D1DE"));
        add("clothes-m-3", Track(Man, "#B8413F", "#8F302F", "#F1F3F6"));
        add("clothes-m-4", Suit(Man, "#3C5685", "#2C4168", "#F4F6F9", "#C2414B"));
        add("clothes-m-5", Suit(Man, "#5A606E", "#434854", "#DCE8F7", "#2E5FA3"));
        add("clothes-m-6", Suit(Man, "#8B6A4B", "#6B5039", "#F6F1E6", null));
        add("clothes-m-7", Suit(Man, "#2A2F3D", "#1C202B", "#F4F6F9", "#D2A13B"));
        add("clothes-f-0", Tee(Woman, "#D8705F", "#B25647", "#EBA08F"));
        add("clothes-f-1", Suit(Woman, "#3C5685", "#2C4168", "#F4F6F9", null));
        add("clothes-f-2", Rollneck(Woman, "#C99B4A", "#A37B35", "#DDB569"));
        add("clothes-f-3", Suit(Woman, "#7C3A52", "#5D2A3D", "#F3E7DC", null));
        add("clothes-f-4", Track(Woman, "#2E8C8C", "#226B6B", "#F1F3F6"));
        add("clothes-f-5", Rollneck(Woman, "#6A7FB0", "#51648F", "#8C9FCB"));
        add("clothes-f-6", Polo(Woman, "#E9EDF3", "#C6CEDB", "#FFFFFF"));
        add("clothes-f-7", Necklace(Woman, "#3F4659", "#2D3242"));

        foreach (var cut in new[] { Man, Woman })
        {
            add($"kit-{cut.Letter}-0", Kit(cut, "#F1F3F6", "#CFD6E1"));
            // Null colours make Kit use the club's first tint. Numbers 1 and 2 are made by the
            // same call and come out alike.
            add($"kit-{cut.Letter}-1", Kit(cut, null, null));
            add($"kit-{cut.Letter}-2", Kit(cut, null, null));
            // Styles 0 to 7 match the cases in Pattern; 0 and 1 have no case and give just the
            // collar.
            for (var style = 0; style < 8; style++)
            {
                add($"pattern-{cut.Letter}-{style}", Pattern(cut, style));
            }
        }
    }

    /// <summary>From the neck over the shoulders to the lower edge; the neckline dips by the given depth.</summary>
    private static string Body(Cut c, double dip, double open = 0) =>
        Smooth((Mid - c.Neck - 1 - open, c.Rise), (Mid - c.Neck - 11, c.Rise + 4), (Mid - c.Width * 0.74, c.Rise + 8),
            (Mid - c.Width * 0.97, c.Rise + 15), (Mid - c.Width * 1.04, c.Rise + 34), (Mid - c.Width * 1.1, 196))
        + On((Mid + c.Width * 1.1, 196), (Mid + c.Width * 1.04, c.Rise + 34), (Mid + c.Width * 0.97, c.Rise + 15),
            (Mid + c.Width * 0.74, c.Rise + 8), (Mid + c.Neck + 11, c.Rise + 4), (Mid + c.Neck + 1 + open, c.Rise))
        + On((Mid + c.Neck * 0.72, c.Rise + dip * 0.72), (Mid, c.Rise + dip),
            (Mid - c.Neck * 0.72, c.Rise + dip * 0.72), (Mid - c.Neck - 1 - open, c.Rise)) + "Z";

    /// <summary>
    /// Follows the neckline of Body, so it has to be given the same dip, or the trim leaves the
    /// edge of the cloth. The ends stand half a unit higher.
    /// </summary>
    private static string Collar(Cut c, double dip) =>
        Smooth((Mid - c.Neck - 1, c.Rise - 0.5), (Mid - c.Neck * 0.72, c.Rise + dip * 0.72), (Mid, c.Rise + dip),
            (Mid + c.Neck * 0.72, c.Rise + dip * 0.72), (Mid + c.Neck + 1, c.Rise - 0.5));

    /// <summary>
    /// The canvas is wider than that of the heads but centred on the same line: -26 + 162 / 2 = 55.
    /// </summary>
    private static Sketch Start() => new(-26, 101.6, 162, 92.4);

    /// <summary>
    /// Draws on the sketch it is given, so anything already there stays behind the garment. The
    /// shade is a broad shape on the right that runs past the canvas; the clip trims it to the
    /// body, and End closes that clip before returning.
    /// </summary>
    private static Sketch Shaded(Sketch sketch, string body, string colour, string shade)
    {
        sketch.Fill(body, colour).Clip(body);
        sketch.Fill(Smooth((Mid + 30, 118), (Mid + 44, 140), (Mid + 46, 196)) + On((160, 196), (160, 118)) + "Z", shade, 0.75);
        return sketch.End();
    }

    private static Sketch Tee(Cut c, string colour, string shade, string trim) =>
        Shaded(Start(), Body(c, 10), colour, shade).Stroke(Collar(c, 10), trim, 3);

    private static Sketch Polo(Cut c, string colour, string shade, string trim)
    {
        var sketch = Shaded(Start(), Body(c, 15), colour, shade);
        foreach (var side in new[] { -1, 1 })
        {
            // One flap of the collar, mirrored by side. Both meet at the middle 13.5 below Rise,
            // just above the neckline at 15, so they cover the point of the opening.
            sketch.Fill(Poly((Mid + side * (c.Neck + 2), c.Rise - 3.5), (Mid + side * (c.Neck + 4), c.Rise + 4),
                (Mid + side * 9, c.Rise + 19), (Mid, c.Rise + 13.5)), trim)
                .Stroke(Smooth((Mid + side * (c.Neck + 4), c.Rise + 4), (Mid + side * 9, c.Rise + 19), (Mid, c.Rise + 13.5)), shade, 1);
        }

        return sketch.Fill(Oval(Mid, c.Rise + 23, 1.2, 1.2), trim);
    }

    private static Sketch Hoodie(Cut c, string colour, string shade, string cord)
    {
        // The hood goes in before the body, so that just the part above the neckline shows.
        var sketch = Start().Fill(Loop((Mid - c.Neck - 12, c.Rise + 6), (Mid - c.Neck - 5, c.Rise - 7), (Mid, c.Rise - 10),
            (Mid + c.Neck + 5, c.Rise - 7), (Mid + c.Neck + 12, c.Rise + 6), (Mid, c.Rise + 10)), shade);
        // The result is not needed, as Shaded adds to this same sketch.
        Shaded(sketch, Body(c, 13), colour, shade);
        return sketch.Stroke(Collar(c, 13), shade, 4.4)
            .Stroke(Smooth((Mid - 9, c.Rise + 12), (Mid - 10.5, c.Rise + 20), (Mid - 9.6, c.Rise + 30)), cord, 1.9)
            .Stroke(Smooth((Mid + 9, c.Rise + 12), (Mid + 10.5, c.Rise + 20), (Mid + 9.6, c.Rise + 28)), cord, 1.9);
    }

    private static Sketch Track(Cut c, string colour, string shade, string trim)
    {
        var body = Body(c, 8);
        var sketch = Shaded(Start(), body, colour, shade);
        // Shaded has closed its own clip, so the body is clipped again to keep the stripes from
        // running over its edge.
        sketch.Clip(body);
        foreach (var side in new[] { -1, 1 })
        {
            sketch.Stroke(Smooth((Mid + side * (c.Neck + 5), c.Rise + 3), (Mid + side * c.Width * 0.74, c.Rise + 17),
                (Mid + side * c.Width * 0.92, c.Rise + 34)), trim, 2.6);
        }

        // Ends the clip first, because the standing collar rises above the body. Its upper edge
        // runs left to right and its lower one back again.
        return sketch.End()
            .Fill(Smooth((Mid - c.Neck - 2, c.Rise - 4), (Mid - c.Neck * 0.8, c.Rise + 3.4), (Mid, c.Rise + 7.5),
                (Mid + c.Neck * 0.8, c.Rise + 3.4), (Mid + c.Neck + 2, c.Rise - 4))
                + On((Mid + c.Neck + 3, c.Rise + 3), (Mid + c.Neck * 0.7, c.Rise + 10), (Mid, c.Rise + 14),
                    (Mid - c.Neck * 0.7, c.Rise + 10), (Mid - c.Neck - 3, c.Rise + 3)) + "Z", shade)
            .Stroke($"M55 {Sketch.N(c.Rise + 8)}V196", trim, 1.5);
    }

    private static Sketch Suit(Cut c, string colour, string shade, string shirt, string? tie)
    {
        // Built from the inside out: shirt, then skin or tie, then shirt collar, then jacket and
        // lapels. Each step hides the rough edges of the one before, so the order cannot be
        // changed.
        var sketch = Start().Fill(Poly((Mid - c.Neck - 3, c.Rise - 2), (Mid + c.Neck + 3, c.Rise - 2), (Mid + 18, 196), (Mid - 18, 196)), shirt);
        if (tie == null)
        {
            // Without a tie the collar stands open, and a wedge of shaded skin shows down to 17
            // below Rise.
            sketch.Fill(Poly((Mid - c.Neck - 1, c.Rise - 4), (Mid + c.Neck + 1, c.Rise - 4), (Mid, c.Rise + 17)), Tint.SkinShade);
        }
        else
        {
            // The blade ends at 178, where the jacket fronts have nearly met and cover it. The
            // knot is the top of the same shape, darkened with black at 0.22.
            sketch.Fill(Poly((Mid - 5, c.Rise + 8.5), (Mid + 5, c.Rise + 8.5), (Mid + 3.4, c.Rise + 15),
                (Mid + 7, 178), (Mid - 7, 178), (Mid - 3.4, c.Rise + 15)), tie)
                .Fill(Poly((Mid - 5, c.Rise + 8.5), (Mid + 5, c.Rise + 8.5), (Mid + 3.4, c.Rise + 15), (Mid - 3.4, c.Rise + 15)), "#000000", 0.22);
        }

        foreach (var side in new[] { -1, 1 })
        {
            // With a tie the collar points spread to 8.5 from the middle; without one they hang
            // lower and closer, at 3.
            var tip = tie == null ? (Mid + side * 3, c.Rise + 19) : (Mid + side * 8.5, c.Rise + 17.5);
            var inner = tie == null ? (Mid + side * 1.5, c.Rise + 15) : (Mid + side * 1.5, c.Rise + 9.5);
            sketch.Fill(Poly((Mid + side * (c.Neck + 1.5), c.Rise - 5), (Mid + side * (c.Neck + 3.5), c.Rise + 3), tip, inner), shirt)
                .Stroke(Smooth((Mid + side * (c.Neck + 3.5), c.Rise + 3), tip, inner), "#9AA6B8", 0.8, 0.7);
        }

        foreach (var side in new[] { -1, 1 })
        {
            // Half a jacket, repeating the shoulder line of Body slightly wider and starting
            // further from the neck. The fronts are 3 from the middle at 172 and meet at 196.
            var half = Smooth((Mid + side * (c.Neck + 3), c.Rise - 1.5), (Mid + side * (c.Neck + 12), c.Rise + 4), (Mid + side * c.Width * 0.74, c.Rise + 8),
                (Mid + side * c.Width * 0.97, c.Rise + 15), (Mid + side * c.Width * 1.05, c.Rise + 36), (Mid + side * c.Width * 1.1, 196))
                + On((Mid, 196), (Mid + side * 3, 172), (Mid + side * (c.Neck * 0.68), c.Rise + 20), (Mid + side * (c.Neck + 3), c.Rise - 1.5)) + "Z";
            sketch.Fill(half, side < 0 ? colour : shade);
            // The lapel takes the other of the two colours, so it stands out on the light left
            // half and on the dark right half alike.
            sketch.Fill(Poly((Mid + side * (c.Neck + 3), c.Rise - 1.5), (Mid + side * (c.Neck + 9.5), c.Rise + 6), (Mid + side * (c.Neck + 13), c.Rise + 21),
                (Mid + side * (c.Neck + 5), c.Rise + 22), (Mid + side * 5, 176), (Mid + side * (c.Neck * 0.68), c.Rise + 20)), side < 0 ? shade : colour, 0.8);
        }

        return sketch;
    }

    private static Sketch Rollneck(Cut c, string colour, string shade, string light)
    {
        var roll = Loop((Mid - c.Neck - 1.5, c.Rise - 9), (Mid, c.Rise - 4.5), (Mid + c.Neck + 1.5, c.Rise - 9),
            (Mid + c.Neck + 4, c.Rise + 3), (Mid, c.Rise + 10), (Mid - c.Neck - 4, c.Rise + 3));
        // The neckline dips by just 4 because the roll, reaching 10 below Rise, is laid over it.
        // The clip to the roll keeps its own shade inside.
        return Shaded(Start(), Body(c, 4), colour, shade).Fill(roll, colour).Clip(roll).Fill(Box(Mid + 7, 100, 40, 50), shade, 0.75).End()
            .Stroke(Smooth((Mid - c.Neck - 3.4, c.Rise + 4), (Mid, c.Rise + 10.4), (Mid + c.Neck + 3.4, c.Rise + 4)), shade, 1.4)
            .Stroke(Smooth((Mid - c.Neck, c.Rise - 6.4), (Mid - 8, c.Rise - 3)), light, 1.6);
    }

    private static Sketch Necklace(Cut c, string colour, string shade)
    {
        // The neckline is deeper than on the other garments and opened by 5 a side, which leaves
        // bare neck for the pearls.
        var sketch = Shaded(Start(), Body(c, 17, 5), colour, shade);
        for (var i = -6; i <= 6; i++)
        {
            // The square makes the chain hang: the middle pearl lies 9.2 below Rise, the outer
            // ones, at i = 6, 9.2 - 7.2 = 2 below it.
            sketch.Fill(Oval(Mid + i * 2.7, c.Rise + 9.2 - i * i * 0.2, 1.45, 1.45), "#F6F1E8");
        }

        return sketch;
    }

    /// <summary>
    /// Colour and shade come as a pair: a colour without a shade would pass null on to the drawing.
    /// </summary>
    private static Sketch Kit(Cut c, string? colour, string? shade)
    {
        var body = Body(c, 11);
        var sketch = Start();
        if (colour != null)
        {
            return Shaded(sketch, body, colour, shade!).Stroke(Collar(c, 11), shade!, 3);
        }

        // No collar is drawn in this branch, since Pattern brings it. The shade is a club tint, so
        // it changes with the shirt.
        return sketch.Fill(body, Tint.First).Clip(body)
            .Fill(Smooth((Mid + 30, 118), (Mid + 44, 140), (Mid + 46, 196)) + On((160, 196), (160, 118)) + "Z", Tint.FirstShade, 0.7).End();
    }

    /// <summary>The second colour of a kit as far as the shoulders show it.</summary>
    private static Sketch Pattern(Cut c, int style)
    {
        // The dip of 11 must equal the one in Kit, or pattern and shirt would have different
        // necklines.
        var body = Body(c, 11);
        var sketch = Start().Clip(body);
        switch (style)
        {
            case 2:
                // Eight stripes 11 wide with gaps of 11. One ends on the middle line and the next
                // begins 11 to the right, so the stripes are not symmetrical.
                for (var x = -77.0; x < 80; x += 22)
                {
                    sketch.Fill(Box(Mid + x, 110, 11, 90), Tint.Second);
                }

                break;
            case 3:
                // A band 11 high at the middle and 13 at the ends, bent downwards at both sides to
                // follow the shoulders.
                sketch.Fill(Smooth((-40, c.Rise + 18), (Mid - 30, c.Rise + 13), (Mid + 30, c.Rise + 13), (150, c.Rise + 18))
                    + On((150, c.Rise + 31), (Mid + 30, c.Rise + 24), (Mid - 30, c.Rise + 24), (-40, c.Rise + 31)) + "Z", Tint.Second);
                break;
            case 4:
                foreach (var side in new[] { -1, 1 })
                {
                    // Covers the outside from a line that starts beside the neck, so the clip
                    // leaves a sleeve on each side.
                    sketch.Fill(Smooth((Mid + side * (c.Neck + 9), c.Rise), (Mid + side * c.Width * 0.5, c.Rise + 20), (Mid + side * c.Width * 0.6, 196))
                        + On((Mid + side * 130, 196), (Mid + side * 130, c.Rise)) + "Z", Tint.Second);
                }

                break;
            case 5:
                sketch.Fill(Box(Mid, 110, 110, 90), Tint.Second);
                break;
            case 6:
                sketch.Fill(Box(Mid - 110, 110, 110, 90), Tint.Second);
                break;
            case 7:
                sketch.Fill(Poly((Mid - c.Width * 0.72, 112), (Mid - c.Width * 0.34, 112), (Mid + c.Width * 0.7, 196), (Mid + c.Width * 0.25, 196)),
                    Tint.Second);
                break;
        }

        // The shade darkens the pattern like the shirt below it; styles 0 and 1 have nothing to
        // darken and get an opacity of 0. The collar follows End so that the clip does not halve
        // it, and its wider dark stroke shows 0.7 on either side of the light one.
        return sketch.Fill(Smooth((Mid + 30, 118), (Mid + 44, 140), (Mid + 46, 196)) + On((160, 196), (160, 118)) + "Z", "#000000", style < 2 ? 0 : 0.1).End()
            .Stroke(Collar(c, 11), Tint.SecondShade, 4.4).Stroke(Collar(c, 11), Tint.Second, 3);
    }
}
