/*
 * Draws two heads, 32 male and 16 female faces, and eyelids and an open mouth for each gender.
 * Every face is one Features record: the tables hold the young faces, and Face derives an older
 * one from the same record before drawing. Face paints skin and shading within the outline, then
 * passes sketch and record to one method per feature, in an order where later parts cover earlier
 * ones. Heights and widths refer to one canvas and middle line, which BeardMaker and ClothesMaker
 * share, so drawings can be stacked without being moved.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>What makes one face unlike another, as measures of its features.</summary>
internal sealed record Features
{
    /// <summary>
    /// Distance from the middle line to the edge of the face at height 80. Like the other widths
    /// here it is half of the full measure.
    /// </summary>
    public double Cheek { get; init; } = 38.5;
    /// <summary>
    /// Half the width of the face at height 102. It also decides whether an old face gets hollow
    /// cheeks.
    /// </summary>
    public double Jaw { get; init; } = 32;
    /// <summary>
    /// Half width 3.6 above the lowest point; a large value makes the chin square, a small one
    /// pointed.
    /// </summary>
    public double ChinWidth { get; init; } = 15;
    /// <summary>
    /// Height of the lowest point, counted downwards, so a larger number means a longer face.
    /// </summary>
    public double Chin { get; init; } = 124;
    /// <summary>
    /// Half the distance between the corners of an eye.
    /// </summary>
    public double EyeWidth { get; init; } = 8.8;
    /// <summary>
    /// The upper lid stands this far above the eye line, the lower one 0.78 of it below: at 4.9 the
    /// eye reaches from 64.1 to about 72.8. The iris shrinks with small values.
    /// </summary>
    public double EyeOpen { get; init; } = 4.9;
    /// <summary>
    /// Raises the outer corner; a negative value lowers it. The inner corner stays where it is.
    /// </summary>
    public double EyeTilt { get; init; } = 0.6;
    /// <summary>
    /// Moves each eye outwards, so 0.8 sets the pair 1.6 further apart. Negative values bring them
    /// together.
    /// </summary>
    public double EyeGap { get; init; }
    /// <summary>
    /// Lowers the crease above the eye towards the lid and thickens it.
    /// </summary>
    public double Hood { get; init; }
    /// <summary>
    /// Half the thickness of the brow at its strongest point. Above 2.2 an old face also gets frown
    /// lines.
    /// </summary>
    public double Brow { get; init; } = 2.1;
    /// <summary>
    /// Lifts the brow between its ends, most of all in the outer half.
    /// </summary>
    public double BrowArch { get; init; } = 2.5;
    /// <summary>
    /// A positive value lowers the inner end and raises the outer one, which looks stern; a
    /// negative one does the reverse.
    /// </summary>
    public double BrowTilt { get; init; }
    /// <summary>
    /// Distance of the brow above the eye line; 12 puts it at 57.
    /// </summary>
    public double BrowHeight { get; init; } = 12;
    /// <summary>
    /// Half the width at the nostrils. The folds of an old face start 2.4 further out.
    /// </summary>
    public double NoseWidth { get; init; } = 7.5;
    /// <summary>
    /// Height of the nose's lower edge, counted downwards.
    /// </summary>
    public double NoseEnd { get; init; } = 89;
    /// <summary>
    /// Moves the shaded flank away from the middle line, so the ridge looks broader and stronger.
    /// </summary>
    public double Bridge { get; init; } = 1;
    /// <summary>
    /// Half the width of the mouth.
    /// </summary>
    public double Mouth { get; init; } = 11.5;
    /// <summary>
    /// Height of the upper lip above the mouth's base height of 101.8; LowerLip counts downwards
    /// from there.
    /// </summary>
    public double UpperLip { get; init; } = 2.4;
    public double LowerLip { get; init; } = 3.2;
    /// <summary>
    /// Lifts the corners of the mouth by this much and lowers its middle by a quarter of it.
    /// Negative values turn the corners down, and more than 1.5 adds creases beside them.
    /// </summary>
    public double Smile { get; init; } = 0.8;
    /// <summary>
    /// One keyword or nothing. Marks draws most of them, but Face itself handles "hollow"; an
    /// unknown word draws nothing and raises no error.
    /// </summary>
    public string Marks { get; init; } = "";
}

/// <summary>Draws heads and the faces on them. Eyes stand at a height of 69, the middle line at 55.</summary>
internal static class FaceMaker
{
    /// <summary>
    /// BeardMaker and ClothesMaker take their middle from here, so moving it moves their drawings
    /// too.
    /// </summary>
    public const double Middle = 55;
    public const double EyeLine = 69;

    /// <summary>
    /// The position is the face number: entry 4 becomes face-m-04 and, aged, face-m-20. Add counts
    /// on exactly 16 entries, and what an entry leaves out comes from the defaults in Features.
    /// </summary>
    private static readonly Features[] Men =
    [
        new() { Smile = 1.2 },
        new()
        {
            Jaw = 35.5,
            ChinWidth = 20,
            Chin = 125,
            Brow = 2.9,
            BrowArch = 1.2,
            BrowHeight = 10.2,
            EyeOpen = 3.9,
            NoseWidth = 8.6,
            Mouth = 12.5,
            Smile = 0,
            Marks = "cleft",
        },
        new()
        {
            Jaw = 27.5,
            ChinWidth = 10,
            Chin = 128,
            Cheek = 36.5,
            NoseWidth = 6.4,
            NoseEnd = 91.5,
            Bridge = 1.4,
            Brow = 1.7,
            BrowArch = 3.4,
            Mouth = 10,
            UpperLip = 1.7,
            LowerLip = 2.4,
        },
        new()
        {
            Jaw = 36.5,
            ChinWidth = 19,
            Chin = 121.5,
            Cheek = 41,
            EyeOpen = 4.8,
            EyeWidth = 7.6,
            NoseWidth = 8.8,
            NoseEnd = 87,
            Smile = 1.9,
            BrowArch = 3,
            Marks = "cheeks",
        },
        new()
        {
            Cheek = 39.5,
            Jaw = 31,
            EyeTilt = 2.2,
            EyeOpen = 3.5,
            Hood = 0.8,
            Brow = 2,
            BrowArch = 1.8,
            BrowTilt = -1.4,
            BrowHeight = 12.5,
            NoseWidth = 7.6,
            NoseEnd = 87.5,
            Bridge = 0.5,
            Mouth = 10.8,
        },
        new()
        {
            Jaw = 33.5,
            ChinWidth = 17,
            Chin = 126,
            NoseWidth = 10.4,
            NoseEnd = 89,
            Mouth = 13.6,
            UpperLip = 3.7,
            LowerLip = 4.7,
            Brow = 2.5,
            BrowArch = 2,
            EyeOpen = 4.9,
            Smile = 0.6,
        },
        new()
        {
            Jaw = 30,
            ChinWidth = 13,
            Chin = 127,
            NoseWidth = 8,
            NoseEnd = 93,
            Bridge = 2,
            Brow = 3.1,
            BrowArch = 2.6,
            BrowTilt = 0.8,
            BrowHeight = 10.8,
            EyeTilt = -0.6,
            Mouth = 11,
            UpperLip = 1.9,
            Smile = 0.2,
        },
        new()
        {
            Cheek = 37.5,
            Jaw = 30,
            ChinWidth = 14,
            Chin = 122,
            EyeOpen = 5.6,
            EyeWidth = 8.8,
            Brow = 1.6,
            BrowArch = 3.6,
            BrowHeight = 14,
            NoseWidth = 6.6,
            NoseEnd = 86.5,
            Mouth = 12.2,
            Smile = 2.4,
            Marks = "freckles",
        },
        new()
        {
            Jaw = 34.5,
            ChinWidth = 22,
            Chin = 127,
            Cheek = 38,
            EyeOpen = 3.7,
            Hood = 0.5,
            Brow = 2.4,
            BrowArch = 0.6,
            BrowTilt = 1.6,
            BrowHeight = 10,
            NoseWidth = 9.2,
            NoseEnd = 90,
            Bridge = 1.7,
            Mouth = 13,
            UpperLip = 1.6,
            LowerLip = 2.6,
            Smile = -0.8,
            Marks = "scar",
        },
        new()
        {
            Cheek = 40,
            Jaw = 31.5,
            ChinWidth = 12,
            Chin = 123,
            EyeTilt = 1.6,
            EyeOpen = 4.2,
            EyeGap = 0.8,
            Brow = 2.7,
            BrowArch = 3.4,
            BrowTilt = 1,
            NoseWidth = 9.4,
            NoseEnd = 88,
            Mouth = 12.8,
            UpperLip = 3.2,
            LowerLip = 4.2,
            Smile = 1.4,
        },
        new()
        {
            Jaw = 28.5,
            ChinWidth = 15,
            Chin = 129,
            Cheek = 36,
            EyeTilt = -1.4,
            EyeOpen = 4.4,
            EyeWidth = 7.8,
            Brow = 1.9,
            BrowArch = 2.4,
            BrowTilt = -2.4,
            BrowHeight = 12.8,
            NoseWidth = 7.2,
            NoseEnd = 92,
            Bridge = 1.2,
            Mouth = 9.8,
            Smile = -0.2,
            Marks = "hollow",
        },
        new()
        {
            Jaw = 37.5,
            ChinWidth = 24,
            Chin = 123.5,
            Cheek = 40.5,
            EyeGap = -0.8,
            EyeOpen = 4,
            Brow = 3.4,
            BrowArch = 1.8,
            BrowHeight = 10.4,
            NoseWidth = 10,
            NoseEnd = 88.5,
            Bridge = 1.4,
            Mouth = 12,
            UpperLip = 2.4,
            LowerLip = 3,
            Smile = 0.4,
        },
        new()
        {
            Cheek = 38,
            Jaw = 32,
            ChinWidth = 16,
            Chin = 124.5,
            EyeOpen = 3.2,
            EyeTilt = 1.4,
            Hood = 1,
            Brow = 1.5,
            BrowArch = 1.4,
            BrowHeight = 13.6,
            NoseWidth = 8.4,
            NoseEnd = 88,
            Bridge = 0.4,
            Mouth = 11.8,
            UpperLip = 2.6,
            LowerLip = 3.6,
            Smile = 1.7,
            Marks = "mole",
        },
        new()
        {
            Jaw = 31,
            ChinWidth = 17,
            Chin = 125.5,
            EyeWidth = 8.6,
            EyeOpen = 5,
            Brow = 2.6,
            BrowArch = 4.4,
            BrowTilt = 0.6,
            BrowHeight = 12.4,
            NoseWidth = 7.8,
            NoseEnd = 91,
            Bridge = 1.7,
            Mouth = 12.4,
            UpperLip = 2.2,
            LowerLip = 3.8,
            Smile = 1,
            Marks = "cleft",
        },
        new()
        {
            Cheek = 41.5,
            Jaw = 38.5,
            ChinWidth = 21,
            Chin = 125,
            EyeOpen = 3.8,
            EyeWidth = 7.4,
            Brow = 2.2,
            BrowArch = 2.2,
            NoseWidth = 9.6,
            NoseEnd = 87.5,
            Mouth = 10.6,
            UpperLip = 1.8,
            LowerLip = 3,
            Smile = 0.9,
            Marks = "cheeks",
        },
        new()
        {
            Jaw = 29.5,
            ChinWidth = 18,
            Chin = 126.5,
            Cheek = 37.5,
            EyeOpen = 4.3,
            EyeGap = 0.6,
            Brow = 2.3,
            BrowArch = 1.6,
            BrowTilt = 2.2,
            BrowHeight = 11,
            NoseWidth = 8.6,
            NoseEnd = 90.5,
            Bridge = 1.1,
            Mouth = 13.2,
            UpperLip = 2.8,
            LowerLip = 3.4,
            Smile = 0.2,
            Marks = "stud",
        },
    ];

    /// <summary>
    /// Eight entries, used like the men's: entry 3 gives face-f-03 and, aged, face-f-11. Each
    /// starts from the values of Woman and replaces some.
    /// </summary>
    private static readonly Features[] Women =
    [
        Woman() with { Smile = 1.6 },
        Woman() with { Jaw = 31.5, ChinWidth = 14, Chin = 118, Cheek = 38.5, EyeOpen = 5.6, NoseWidth = 6.8, Smile = 2.4, Marks = "cheeks" },
        Woman() with
        {
            Jaw = 26,
            ChinWidth = 9.5,
            Chin = 122.5,
            EyeTilt = 2.6,
            EyeOpen = 4.7,
            Brow = 1.9,
            BrowArch = 4.6,
            BrowTilt = 0.8,
            NoseWidth = 5.8,
            NoseEnd = 88.5,
            Mouth = 10.2,
            Smile = 0.4,
        },
        Woman() with
        {
            Jaw = 30,
            ChinWidth = 14.5,
            Chin = 121,
            NoseWidth = 9,
            Mouth = 12.6,
            UpperLip = 4.2,
            LowerLip = 5,
            Brow = 2,
            BrowArch = 3.4,
            EyeOpen = 5.6,
            Smile = 1.2,
        },
        Woman() with
        {
            Cheek = 38,
            Jaw = 28.5,
            EyeTilt = 2,
            EyeOpen = 4,
            Hood = 0.8,
            Brow = 1.5,
            BrowArch = 2,
            BrowHeight = 14,
            NoseWidth = 6.8,
            NoseEnd = 85.5,
            Bridge = 0.3,
            Mouth = 9.8,
            Smile = 1.4,
        },
        Woman() with
        {
            Jaw = 29.5,
            ChinWidth = 16,
            Chin = 122,
            Cheek = 36,
            EyeWidth = 8.2,
            EyeOpen = 4.6,
            Brow = 2.3,
            BrowArch = 2.2,
            BrowHeight = 12,
            NoseWidth = 7.2,
            NoseEnd = 89.5,
            Bridge = 1.5,
            Mouth = 12,
            UpperLip = 2.2,
            LowerLip = 3.4,
            Smile = 0.2,
            Marks = "mole",
        },
        Woman() with
        {
            Jaw = 27.5,
            ChinWidth = 11,
            Chin = 117.5,
            EyeOpen = 6.2,
            EyeWidth = 9.4,
            BrowHeight = 15,
            BrowArch = 3.4,
            BrowTilt = -1.2,
            NoseWidth = 6,
            NoseEnd = 84.5,
            Mouth = 11.2,
            Smile = 2.2,
            Marks = "freckles",
        },
        Woman() with
        {
            Jaw = 32,
            ChinWidth = 15,
            Chin = 120.5,
            Cheek = 38.5,
            EyeTilt = 1.2,
            EyeOpen = 5,
            Brow = 2.4,
            BrowArch = 3.8,
            NoseWidth = 8,
            NoseEnd = 88,
            Bridge = 1,
            Mouth = 11.4,
            UpperLip = 3,
            LowerLip = 3.8,
            Smile = 0.8,
        },
    ];

    public static void Add(Action<string, Sketch> add)
    {
        // The arguments are half the width of the neck and the distance of the ears from the
        // middle line.
        add("head-0", Head(21.5, 42.5));
        add("head-1", Head(17, 41));
        for (var i = 0; i < 32; i++)
        {
            // The second round through the table draws the same 16 men as old.
            add($"face-m-{i:00}", Face(Men[i % 16], false, i >= 16));
        }

        for (var i = 0; i < 16; i++)
        {
            add($"face-f-{i:00}", Face(Women[i % 8], true, i >= 8));
        }

        // Eyelids and speaking mouths exist once per gender, not per face, so their measures have
        // to suit every face in the table. The men's lids reach 4.6 + 1.6 = 6.2 above the eye
        // line, where the widest open male eye reaches 5.6; for the women it is 6.8 against 6.2.
        foreach (var (gender, eye, lips) in new[] { ("m", 4.6, 11.5), ("f", 5.2, 10.6) })
        {
            add($"eyelids-{gender}", Eyelids(eye));
            add($"mouth-{gender}", SpeakingMouth(lips));
        }
    }

    /// <summary>
    /// A method rather than defaults, since the defaults of Features are the men's. Every call
    /// makes a new record for with to vary.
    /// </summary>
    private static Features Woman() => new()
    {
        Cheek = 37,
        Jaw = 28.5,
        ChinWidth = 12,
        Chin = 119.5,
        EyeWidth = 8.8,
        EyeOpen = 5.3,
        EyeTilt = 1.2,
        Brow = 1.5,
        BrowArch = 3.4,
        BrowHeight = 13.6,
        NoseWidth = 6.4,
        NoseEnd = 87,
        Bridge = 0.6,
        Mouth = 10.8,
        UpperLip = 3,
        LowerLip = 3.9,
        Smile = 1.2,
    };

    /// <summary>
    /// The points go from the top of the head down the right side to the chin. The first six are
    /// fixed, so faces differ just from the cheeks down and the crown matches the skull in Head.
    /// </summary>
    public static (double X, double Y)[] Outline(Features f) => Full(
        (0, 13.5), (14, 16), (26, 22.6), (35, 34.5), (38.8, 48), (39.3, 62), (f.Cheek, 80), (f.Jaw, 102), (f.ChinWidth, f.Chin - 3.6), (0, f.Chin));

    /// <summary>
    /// Expects a right half whose first and last points lie on the middle line. These two are left
    /// out of the mirrored way back, or Loop would get them twice and the curve would kink at crown
    /// and chin; ten points thus become 18.
    /// </summary>
    private static (double X, double Y)[] Full(params (double X, double Y)[] right)
    {
        var there = right.Select(p => (Middle + p.X, p.Y));
        var back = right.Skip(1).SkipLast(1).Reverse().Select(p => (Middle - p.X, p.Y));
        return [.. there, .. back];
    }

    private static Sketch Head(double neck, double ear)
    {
        // Down the left side and up the right. The straight lower edge at 152 lies below the
        // canvas, which ends at 147.
        var throat = Smooth((Middle - neck, 92), (Middle - neck + 0.6, 116), (Middle - neck - 2.5, 128), (Middle - neck - 20, 137), (Middle - neck - 34, 152))
            + On((Middle + neck + 34, 152), (Middle + neck + 20, 137), (Middle + neck + 2.5, 128), (Middle + neck - 0.6, 116), (Middle + neck, 92)) + "Z";
        // Below the eyes the skull is slimmer than the slimmest face: 25 near the jaw against a
        // Jaw of 26, and 116 at the chin against 117.5. Head skin therefore does not show past the
        // faces.
        var skull = Loop(Full((0, 13.5), (14, 16), (26, 22.6), (35, 34.5), (38.8, 48), (39, 62), (35, 82), (25, 103), (9, 114), (0, 116)));
        // The shadow under the chin is clipped to the throat. Of the two End calls the first
        // closes that clip, the second the layer.
        var sketch = new Sketch(0, 0, 110, 147)
            .Layer(1)
            .Fill(throat, Tint.Skin)
            .Clip(throat)
            .Fill(Loop((15, 90), (95, 90), (Middle + neck + 2, 126), (Middle + 12, 133.5), (Middle - 6, 132.5), (Middle - neck - 1, 122)), Tint.SkinShade)
            .End().End();
        foreach (var side in new[] { -1, 1 })
        {
            var x = Middle + side * ear;
            // The ears are drawn before the skull, which then covers their inner edge. Multiplying
            // by side mirrors the shape, and the right ear gets the shaded tint.
            sketch.Fill(Loop((x - side * 6, 62), (x + side * 1, 58.5), (x + side * 4.6, 62), (x + side * 4.2, 72), (x + side * 1, 80.5), (x - side * 5, 82)),
                side < 0 ? Tint.Skin : Tint.SkinShade);
            sketch.Stroke(Smooth((x - side * 1, 63), (x + side * 2, 65), (x + side * 1, 71), (x - side * 1.2, 75)), Tint.SkinDeep, 1.3, 0.55);
        }

        return sketch.Fill(skull, Tint.Skin);
    }

    private static Sketch Face(Features f, bool female, bool old)
    {
        if (old)
        {
            // Makes an aged copy and leaves the table entry as it was. A Jaw of 32 becomes 33.8
            // for a man, an EyeOpen of 4.9 becomes 4.116, and all later steps see just the aged
            // values.
            f = f with
            {
                Cheek = f.Cheek - 0.6,
                Jaw = f.Jaw + (female ? 1.4 : 1.8),
                ChinWidth = f.ChinWidth + 1.5,
                EyeOpen = f.EyeOpen * 0.84,
                Hood = f.Hood + 0.5,
                UpperLip = f.UpperLip * 0.7,
                LowerLip = f.LowerLip * 0.78,
                BrowTilt = f.BrowTilt - 0.6,
                NoseWidth = f.NoseWidth + 0.6,
                NoseEnd = f.NoseEnd + 1,
                Smile = f.Smile * 0.6,
            };
        }

        var outline = Outline(f);
        var skin = Loop(outline);
        // The shade is a large rectangle with the face's own outline cut out of it, moved left and
        // up, so that a strip stays along the right side and under the chin. The small term in Y
        // makes the move 10.2 at the crown but 6.9 at a chin of 124, which narrows the strip on
        // its way down. The clip removes what lies outside the face.
        var sketch = new Sketch(0, 0, 110, 147)
            .Layer(4).Fill(skin, Tint.Skin).End()
            .Fill(skin, Tint.Skin)
            .Clip(skin)
            .Hole("M-40 -40h200v240h-200Z" + Loop([.. outline.Select(p => (p.X - 8.5 + (p.Y - 69) * 0.03, p.Y - 4))]), Tint.SkinShade, 0.75);
        Cheeks(sketch, old ? 0.05 : female ? 0.085 : 0.055);
        // And binds tighter than or, so "hollow" works at any age. Jaw is already the aged value
        // here: a man's 30 has become 31.8 and gets hollows, while 31 has become 32.8 and does
        // not.
        if (f.Marks == "hollow" || old && f.Jaw < 32)
        {
            sketch.Fill(Loop((Middle + 36, 82), (Middle + 25, 90), (Middle + 20, 106), (Middle + 30, 106)), Tint.SkinShade, 0.6);
            sketch.Fill(Loop((Middle - 38, 82), (Middle - 27, 90), (Middle - 22, 106), (Middle - 34, 106)), Tint.SkinShade, 0.45);
        }

        // Closes the clip to the face. Marks depends on that, because the stud at x = 12 sits on
        // the ear, outside the outline.
        sketch.End();
        Sockets(sketch, f);
        if (old)
        {
            // Wrinkles and marks come before eyes, nose and lips, so those are painted over them.
            Wrinkles(sketch, f, female);
        }

        Marks(sketch, f);
        foreach (var side in new[] { -1, 1 })
        {
            Eye(sketch, f, side, female, old);
        }

        Nose(sketch, f);
        Lips(sketch, f, female);
        return sketch;
    }

    private static void Cheeks(Sketch sketch, double alpha)
    {
        foreach (var x in new[] { Middle - 23, Middle + 23 })
        {
            // Three ovals on top of each other fade the blush outwards. At an alpha of 0.055 the
            // centre adds up to 1 - 0.945 cubed, about 0.16, and the rim stays at 0.055.
            foreach (var size in new[] { 1.25, 1, 0.7 })
            {
                sketch.Fill(Oval(x, 87, 9.5 * size, 6.6 * size), Tint.Blush, alpha);
            }
        }
    }

    /// <summary>
    /// With no gap the eyes stand at 39.7 and 70.6. The glasses in BeardMaker are centred 0.15
    /// further out on either side.
    /// </summary>
    private static double EyeX(Features f, int side) => Middle + 0.15 + side * (15.45 + f.EyeGap);

    private static void Sockets(Sketch sketch, Features f)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var x = EyeX(f, side);
            // A soft shadow behind the eye, painted first so that eye and brow stand on it. Side
            // mirrors it, with the longer end outwards.
            sketch.Fill(Loop((x - side * 9.5, 66), (x - side * 5, 60), (x + side * 6, 60), (x + side * 10.5, 67), (x + side * 4, 73), (x - side * 6, 73.5)),
                Tint.SkinShade, 0.45);
        }
    }

    private static void Eye(Sketch sketch, Features f, int side, bool female, bool old)
    {
        var (cx, cy, w, h) = (EyeX(f, side), EyeLine, f.EyeWidth, f.EyeOpen);
        (double X, double Y) P(double u, double v) => (cx + side * u * w, cy + v);
        var top = new[] { P(-1, 1.4), P(-0.55, -h * 0.72), P(0.05, -h), P(0.62, -h * 0.66 - f.EyeTilt * 0.4), P(1, -f.EyeTilt + 0.2) };
        // Runs back from the outer to the inner corner. Its end points repeat those of top, so the
        // outline closes without a gap if both are changed together.
        var bottom = new[] { P(1, -f.EyeTilt + 0.2), P(0.45, h * 0.62 - f.EyeTilt * 0.2), P(-0.15, h * 0.78), P(-0.7, h * 0.5 + 0.6), P(-1, 1.4) };
        var shape = Smooth(top) + On(bottom) + "Z";
        // A wide eye shows a full iris of 4.5, while a narrow one gets a smaller iris: at h = 3.2
        // it is 3.684. The cap takes over from about h = 4.52.
        var iris = Math.Min(4.5, h * 0.62 + 1.7);
        // Iris, pupil and glint are clipped to the opening, so the lids cut them. The glint is
        // moved left in both eyes, not mirrored, as if lit from one side. The last stroke is the
        // lid's shadow, kept inside by the same clip.
        sketch.Fill(shape, "#F7F3EE")
            .Clip(shape)
            .Fill(Oval(cx - side * 0.2, cy - 0.3, iris, iris), Tint.Iris)
            .Fill(Oval(cx - side * 0.2, cy - 0.3, iris * 0.5, iris * 0.5), "#120C0A")
            .Fill(Oval(cx - side * 0.2 - 1.5, cy - 1.9, 1.15, 1.15), "#FFFFFF", 0.95)
            .Stroke(Smooth([.. top.Select(p => (p.X, p.Y + 0.9))]), Tint.Line, 1.6, 0.3)
            .End();
        var lid = female ? 1.15 : 0.85;
        // The array gives one thickness for each of the five points in top, so the two have to
        // keep the same length. The line swells outwards, and for women it stays strong at the
        // corner.
        sketch.Fill(Brush([.. top.Select((p, i) => (p.X, p.Y, new[] { 0.3, lid * 0.85, lid, lid * 1.05, female ? 0.9 : 0.45 }[i]))]), Tint.Line);
        if (female)
        {
            // A lash that starts inside the outer corner and tapers off past it. Just the X of P
            // is used here, as the heights follow the tilt on their own.
            sketch.Fill(Brush((P(0.72, 0).X, cy - h * 0.5 - f.EyeTilt * 0.6, 1), (P(1.02, 0).X, cy - f.EyeTilt - 0.6, 0.9),
                (P(1.3, 0).X, cy - f.EyeTilt - 2.8, 0.15)), Tint.Line);
        }

        // The crease above the lid. Hood pulls it down, more at the outside than in the middle,
        // and makes the stroke wider.
        sketch.Stroke(Smooth(P(-0.8, -h * 0.75 - 1), P(-0.1, -h - 2.4 + f.Hood * 1.2), P(0.6, -h * 0.8 - 2 - f.EyeTilt * 0.5 + f.Hood * 1.6),
            P(1.1, -f.EyeTilt - 1 + f.Hood)), Tint.SkinDeep, 1 + f.Hood * 0.5, 0.7);
        if (old)
        {
            // A line below the lower lid of old faces, set 2 to 4 units lower than the eye's
            // opening.
            sketch.Stroke(Smooth(P(-0.8, h + 2), P(-0.1, h + 4), P(0.7, h + 2.4)), Tint.SkinDeep, 1.1, 0.55);
        }

        var y = cy - f.BrowHeight;
        var t = f.Brow;
        // Four points from the nose outwards. The brow is thickest at the second and thins to 0.22
        // of Brow at the tail, which reaches 2.4 beyond the eye. Men's inner ends sit 1 lower than
        // women's.
        sketch.Fill(Brush(
            (cx - side * (w + 0.6), y + (female ? 0.2 : 1.2) + f.BrowTilt * 1.1, t * 0.72), (cx - side * w * 0.5, y - f.BrowArch * 0.25 + f.BrowTilt * 0.5, t),
            (cx + side * w * 0.4, y - f.BrowArch * 0.9 - f.BrowTilt * 0.4, t * 0.85), (cx + side * (w + 2.4), y + 1.3 - f.BrowTilt, t * 0.22)), Tint.Brow);
    }

    private static void Nose(Sketch sketch, Features f)
    {
        var (w, y) = (f.NoseWidth, f.NoseEnd);
        // Just the right flank is shaded, which fits the shade on the right of the face. The path
        // goes down the outer side and returns close to the middle line, and a larger Bridge
        // widens it.
        sketch.Fill(Smooth((Middle + 4.5, 62), (Middle + 3.2 + f.Bridge * 0.8, 72), (Middle + 4.2 + f.Bridge, y - 9),
            (Middle + w + 0.6, y - 3), (Middle + w - 0.4, y + 1))
            + On((Middle + 1, y + 2.2), (Middle + 2.6, y - 5), (Middle + 1.2, y - 14), (Middle + 1.4, 68)) + "Z", Tint.SkinShade, 0.85);
        // The light on the ridge lies left of the middle, opposite the shaded flank.
        sketch.Fill(Brush((Middle - 1.6, 70, 0.6), (Middle - 1.7 - f.Bridge * 0.3, y - 12, 1.3), (Middle - 1.3, y - 4.5, 2)), Tint.SkinLight, 0.7);
        // The dark underside, 0.8 short of the nose's width on both sides so that the wings drawn
        // next frame it.
        sketch.Fill(Loop((Middle - w + 0.8, y - 0.6), (Middle - w * 0.45, y + 0.5), (Middle, y + 1.2), (Middle + w * 0.45, y + 0.5),
            (Middle + w - 0.8, y - 0.6), (Middle + w * 0.5, y + 2), (Middle, y + 2.8), (Middle - w * 0.5, y + 2)), Tint.SkinDeep, 0.85);
        foreach (var side in new[] { -1, 1 })
        {
            sketch.Stroke(Smooth((Middle + side * (w - 1.2), y - 5.2), (Middle + side * (w + 0.2), y - 2.2), (Middle + side * (w - 1), y + 0.6)),
                Tint.SkinDeep, 1.2, 0.75);
        }
    }

    private static void Lips(Sketch sketch, Features f, bool female)
    {
        var (x, y, m, s) = (Middle + 0.3, 101.8, f.Mouth, f.Smile);
        // The line where the lips meet. Both lips and the dark seam are built on it, so no skin
        // shows between them. With a Smile of 2.4 the corners lie at 99.4 and the middle at 102.9.
        var line = new[] { (x - m, y - s), (x - m * 0.5, y + s * 0.25), (x, y + s * 0.25 + 0.5), (x + m * 0.5, y + s * 0.25), (x + m, y - s) };
        // The upper edge goes from left to right with a dip in the middle, then the shared line is
        // walked backwards to close the lip.
        sketch.Fill(Smooth(line[0], (x - m * 0.45, y - f.UpperLip * 0.85), (x - m * 0.16, y - f.UpperLip), (x, y - f.UpperLip * 0.66),
            (x + m * 0.16, y - f.UpperLip), (x + m * 0.45, y - f.UpperLip * 0.85), line[4])
            + On([.. line.Reverse()]) + "Z", Tint.Lip, female ? 1 : 0.8);
        sketch.Fill(Smooth(line) + On((x + m * 0.92, y - s * 0.8), (x + m * 0.5, y + f.LowerLip), (x, y + f.LowerLip + 1),
            (x - m * 0.5, y + f.LowerLip), (x - m * 0.92, y - s * 0.8)) + "Z", Tint.LipLight, female ? 1 : 0.75);
        // Repeats the shared line as a tapering stroke, 0.6 longer at each end, and covers the
        // joint between the two lips.
        sketch.Fill(Brush((x - m - 0.6, y - s - 0.3, 0.35), (x - m * 0.5, y + s * 0.25, 0.6), (x, y + s * 0.25 + 0.5, 0.75),
            (x + m * 0.5, y + s * 0.25, 0.6), (x + m + 0.6, y - s - 0.3, 0.35)), Tint.Line, 0.85);
        sketch.Fill(Brush((x - m * 0.5, y + f.LowerLip + 3.2, 0.2), (x, y + f.LowerLip + 4, 1), (x + m * 0.5, y + f.LowerLip + 3.2, 0.2)), Tint.SkinShade, 0.9);
        // Ageing has already multiplied Smile by 0.6. The broadest smile in the tables, 2.4,
        // becomes 1.44, so these creases appear on young faces alone.
        if (f.Smile > 1.5)
        {
            foreach (var side in new[] { -1, 1 })
            {
                sketch.Stroke(Smooth((x + side * (m + 2), y - s - 2.6), (x + side * (m + 3.2), y - s), (x + side * (m + 2.4), y - s + 2.4)),
                    Tint.SkinDeep, 1, 0.5);
            }
        }
    }

    private static void Wrinkles(Sketch sketch, Features f, bool female)
    {
        // Lines are fainter for women; the strokes and folds below take this value or a fraction
        // of it.
        var strength = female ? 0.45 : 0.62;
        foreach (var (y, w) in new[] { (44.0, 17.0), (49.5, 14.0) })
        {
            sketch.Stroke(Smooth((Middle - w, y + 0.8), (Middle - w * 0.4, y - 0.8), (Middle + w * 0.3, y), (Middle + w, y - 0.6)),
                Tint.SkinDeep, 1.1, strength * 0.75);
        }

        // Frown lines between the brows, for strong brows alone. Ageing leaves Brow unchanged, so
        // the value in the table decides.
        if (f.Brow > 2.2)
        {
            sketch.Stroke(Smooth((Middle - 2.4, 55), (Middle - 3, 61)), Tint.SkinDeep, 1.1, strength);
            sketch.Stroke(Smooth((Middle + 2.8, 54.5), (Middle + 3.2, 61)), Tint.SkinDeep, 1.1, strength);
        }

        foreach (var side in new[] { -1, 1 })
        {
            var x = Middle + side * (f.NoseWidth + 2.4);
            // The fold starts beside the nostril, is widest at the level of the nose's end and
            // thins out beside the mouth.
            sketch.Fill(Brush((x, f.NoseEnd - 3.5, 0.3), (x + side * 4.6, f.NoseEnd + 3, 1), (x + side * 7, 101, 0.9), (x + side * 6.4, 106.5, 0.2)),
                Tint.SkinDeep, strength);
            // Starts 2.4 outside the corner of the eye, so the two short lines follow its width
            // and gap.
            var e = EyeX(f, side) + side * (f.EyeWidth + 2.4);
            sketch.Stroke($"M{Sketch.N(e)} 68l{Sketch.N(side * 4)} -2.6M{Sketch.N(e)} 70.6l{Sketch.N(side * 4.2)} 0.8", Tint.SkinDeep, 0.9, strength * 0.9);
            // A short line below each corner of the mouth, placed by the mouth's width.
            sketch.Stroke(Smooth((Middle + side * (f.Mouth + 4), 107), (Middle + side * (f.Mouth + 4.4), 112.5)), Tint.SkinDeep, 1.1, strength * 0.8);
        }
    }

    private static void Marks(Sketch sketch, Features f)
    {
        switch (f.Marks)
        {
            case "cleft":
                // Placed from Chin, so the cleft moves with the length of the face. The other
                // marks stand at fixed places that have to suit each face using them.
                sketch.Stroke(Smooth((Middle + 0.4, f.Chin - 8), (Middle, f.Chin - 4)), Tint.SkinDeep, 1.5, 0.6);
                break;
            case "mole":
                sketch.Fill(Oval(Middle - 17, 98, 1.3, 1.3), Tint.Line, 0.7);
                break;
            case "scar":
                sketch.Stroke(Smooth((Middle + 21, 79), (Middle + 24.5, 87), (Middle + 25, 92)), Tint.SkinLight, 1.7, 0.9);
                break;
            case "stud":
                sketch.Fill(Oval(Middle - 43, 80, 1.9, 1.9), "#E9EEF5").Fill(Oval(Middle - 43.5, 79.4, 0.8, 0.8), "#FFFFFF");
                break;
            case "cheeks":
                // A second layer of blush over the one Face has painted, so these cheeks are
                // redder than the rest.
                Cheeks(sketch, 0.055);
                break;
            case "freckles":
                // Offsets from the middle line, mirrored in pairs. The first pair is written with
                // decimals, which makes the coordinates doubles.
                foreach (var (x, y) in new[]
                {
                    (-26.0, 80.0), (-21, 83), (-16, 80.5), (-23, 87), (-17.5, 86), (-12.5, 84),
                    (26, 80), (21, 83), (16, 80.5), (23, 87), (17.5, 86), (12.5, 84), (-28, 84.5), (28, 84.5),
                })
                {
                    sketch.Fill(Oval(Middle + x, y, 0.9, 0.8), Tint.SkinDeep, 0.6);
                }

                break;
        }
    }

    private static Sketch Eyelids(double open)
    {
        var sketch = new Sketch(0, 0, 110, 147);
        foreach (var side in new[] { -1, 1 })
        {
            // The same place as EyeX without a gap, because one pair of lids serves all faces of a
            // gender. They reach 10 to each side, past a man's eye of 8.8 moved by 0.8.
            var x = Middle + 0.15 + side * 15.45;
            sketch.Fill(Loop((x - 10, 69), (x - 5, 69 - open - 1.6), (x + 5, 69 - open - 1.6), (x + 10, 69),
                (x + 5, 69 + open + 0.4), (x - 5, 69 + open + 0.4)), Tint.Skin);
            // The closed lashes curve downwards, from 69.6 at the corners to 72.4 in the middle.
            sketch.Fill(Brush((x - 8.6, 69.6, 0.4), (x, 72.4, 1.1), (x + 8.6, 69.6, 0.4)), Tint.Line);
        }

        return sketch;
    }

    private static Sketch SpeakingMouth(double m)
    {
        var x = Middle + 0.3;
        // The dark opening, used both as a fill and as the clip for teeth and tongue.
        var open = Loop((x - m * 0.8, 101), (x - m * 0.4, 98.8), (x + m * 0.4, 98.8), (x + m * 0.8, 101), (x + m * 0.5, 107.5), (x, 109), (x - m * 0.5, 107.5));
        // Centred like the mouth in Lips and painted from lips to opening to teeth and tongue. The
        // teeth are a plain box down to 101.6 and the tongue an oval from 106.5; the clip gives
        // both their shape, so the opening can change without redrawing them.
        return new Sketch(0, 0, 110, 147)
            .Fill(Loop((x - m - 0.5, 101), (x - m * 0.4, 96.4), (x, 97.2), (x + m * 0.4, 96.4), (x + m + 0.5, 101),
                (x + m * 0.6, 109.5), (x, 111.8), (x - m * 0.6, 109.5)), Tint.Lip)
            .Fill(open, "#4A1518")
            .Clip(open).Fill(Box(x - m, 96, 2 * m, 5.6), "#FAF6F0").Fill(Oval(x, 110.5, m * 0.5, 4), "#C4595C").End();
    }
}
