/*
 * Draws the hair sketches, one for each entry of two style tables, and passes each to a callback
 * under a numbered name. Hair takes a style through its stages: back hair and buns behind the
 * head, faded sides, the filled cap, shading clipped to that cap, then ornaments in front. Bald,
 * stubbled and thinning styles leave early by shorter paths. The outlines rest on shared geometry:
 * Around turns an angle and a height into a point, Rise gives the height of the hair there,
 * Texture roughens it and Forehead gives the hairline. No state is kept between styles; the sketch
 * is handed from step to step, and each Layer or Clip must be closed by its End.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>Draws hair styles, beards and glasses for the heads of FaceMaker.</summary>
internal static class HairMaker
{
    /// <summary>
    /// Both mirrors its points about this x, and the side loops do the same with a factor of -1 or
    /// 1.
    /// </summary>
    private const double Mid = FaceMaker.Middle;
    /// <summary>
    /// Height of the centre of the skull ellipse. With the vertical radius of 40.8 in Around, the
    /// bare crown lies at 54 - 40.8 = 13.2.
    /// </summary>
    private const double CentreY = 54;

    /// <summary>
    /// The position in this table gives both the number in the sketch's name and the seed of its
    /// edge, so inserting or moving an entry renames the ones after it and changes their waves,
    /// curls and spikes. Append new styles at the end.
    /// </summary>
    private static readonly HairStyle[] Men =
    [
        new(5, 1.5, Line.Straight) { Fade = true },
        new(9, 2, Line.SweepRight) { Lean = 0.3 },
        new(7, 2, Line.Crop, Edge.Spike, 2.2) { Strands = 6 },
        new(6, 1.5, Line.Receding) { Lean = -0.2 },
        new(13, 1, Line.Round, Edge.Smooth, 2, 66, Extra.Quiff) { Fade = true, Lean = -0.3 },
        new(8, 2.5, Line.SweepLeft, Edge.Smooth, 2, 74, Extra.Parting) { Lean = -0.25 },
        new(9, 4, Line.Round, Edge.Curl, 3.4, 70),
        new(3, 0.6, Line.Straight, Edge.Smooth, 2, 70) { Fade = true, Strands = 0 },
        new(11, 1, Line.Crop, Edge.Spike, 3, 68) { Fade = true, Strands = 7 },
        new(10, 7, Line.Curtain, Edge.Wave, 1.4, 88, Extra.Parting) { Spread = 3 },
        new(15, 13, Line.Round, Edge.Curl, 3, 78),
        new(8, 2, Line.Round, Edge.Smooth, 2, 66, Extra.TopKnot) { Fade = true },
        new(8, 5, Line.ChoppyFringe, Edge.Wave, 1.6, 80) { Spread = 1, Strands = 10 },
        new(11, 1, Line.Straight, Edge.Curl, 3.2, 66) { Fade = true },
        new(6, 2, Line.Peak) { Strands = 9 },
        new(5, 2.5, Line.High, Edge.Smooth, 2, 74),
        new(2, 0.6, Line.Straight, Edge.Smooth, 2, 68, Extra.Cornrows) { Strands = 0 },
        new(9, 5, Line.Curtain, Edge.Wave, 1.6, 130) { Spread = 8 },
        new(6, 0.8, Line.Round, Edge.Smooth, 2, 62, Extra.Mohawk) { Fade = true, Strands = 0 },
        new(10, 3, Line.SweepRight, Edge.Wave, 1.5, 76) { Lean = 0.35, Strands = 9 },
        new(9, 6, Line.Round, Edge.Curl, 3.4, 84, Extra.Dreads),
        new(4, 1, Line.Round) { Fade = true, Strands = 4 },
        new(0, 0, Line.Straight, Edge.Smooth, 0, 66, Extra.Stubble),
        new(12, 5, Line.ChoppyFringe, Edge.Wave, 2, 80) { Lean = 0.2, Strands = 10 },
        new(0, 0, Line.Straight, Edge.Smooth, 0, 0, Extra.Bald),
        new(0, 0, Line.High, Edge.Smooth, 0, 66, Extra.Stubble),
        new(0, 0, Line.Receding, Edge.Smooth, 0, 70, Extra.Stubble),
        new(7, 2.5, Line.SweepLeft, Edge.Smooth, 2, 76, Extra.Parting) { Lean = -0.1, Strands = 9 },
        new(8, 3, Line.Round, Edge.Wave, 1.8, 74) { Strands = 9 },
        new(14, 1, Line.Straight, Edge.Smooth, 2, 62, Extra.Fin) { Fade = true },
        new(8, 6, Line.Band, Edge.Wave, 1.3, 126, Extra.Headband) { Spread = 7 },
        new(13, 8, Line.Crop, Edge.Curl, 3.6, 76),
        new(7, 2, Line.SweepRight, Edge.Smooth, 2, 72, Extra.Parting) { Fade = true },
        new(5, 2, Line.Crop, Edge.Spike, 1.6, 74) { Strands = 8 },
        new(10, 3, Line.Peak, Edge.Wave, 1.4, 74) { Lean = -0.3, Strands = 9 },
        new(8, 6, Line.Round, Edge.Smooth, 2, 118) { Behind = true, Spread = 4, Strands = 9 },
        new(13, 2, Line.SweepLeft, Edge.Spike, 3, 70) { Lean = -0.4, Strands = 9 },
        new(9, 1, Line.Peak, Edge.Curl, 2.8, 66) { Fade = true },
        new(6, 3, Line.Crop, Edge.Smooth, 2, 72) { Fade = true, Strands = 8 },
        new(6, 2.5, Line.Receding, Edge.Wave, 1.2, 76) { Strands = 8 },
        new(16, 1, Line.Round, Edge.Curl, 3.6, 62) { Fade = true, Lean = 0.2 },
        new(9, 1, Line.Straight, Edge.Smooth, 2, 64, Extra.LongDreads) { Fade = true },
        new(11, 6, Line.SweepRight, Edge.Wave, 2.2, 92) { Lean = 0.3, Spread = 4, Strands = 10 },
        new(3.5, 1.8, Line.Peak, Edge.Smooth, 2, 74) { Strands = 6 },
        new(12, 2, Line.Peak, Edge.Smooth, 2, 72, Extra.Quiff) { Lean = 0.3 },
        new(7, 3, Line.Receding, Edge.Smooth, 2, 76, Extra.Parting) { Lean = 0.25 },
        new(12, 3, Line.Round, Edge.Spike, 4, 72) { Strands = 8 },
        new(3, 0.8, Line.Straight, Edge.Smooth, 2, 64, Extra.Braids) { Strands = 0 },
        new(6, 4, Line.Curtain, Edge.Smooth, 2, 80, Extra.Parting) { Spread = 1, Strands = 10 },
        new(10, 5, Line.SweepLeft, Edge.Curl, 3, 78) { Lean = -0.3 },
        new(4, 1.4, Line.High, Edge.Smooth, 2, 72) { Fade = true },
        new(3, 4, Line.Crown, Edge.Smooth, 2, 80, Extra.Horseshoe),
        new(7, 7, Line.High, Edge.Wave, 1.8, 112) { Spread = 6, Strands = 8 },
        new(8, 4, Line.High, Edge.Curl, 3, 80),
        new(5, 3, Line.SweepLeft, Edge.Smooth, 2, 80, Extra.Parting) { Strands = 11 },
        new(9, 3.5, Line.Peak, Edge.Smooth, 2, 78, Extra.None) { Strands = 11 },
        new(7, 4, Line.SweepRight, Edge.Wave, 1.2, 82) { Strands = 9 },
        new(4, 3, Line.Receding, Edge.Spike, 1.4, 78) { Strands = 7 },
        new(10, 6, Line.Receding, Edge.Wave, 2.2, 86) { Spread = 4, Strands = 10 },
        new(5, 1.6, Line.Round, Edge.Curl, 2.2, 70),
        new(4, 4.5, Line.Crown, Edge.Wave, 1.6, 84, Extra.ThinTop),
        new(4, 3.5, Line.Crown, Edge.Smooth, 2, 80, Extra.CombOver),
        new(2, 2.2, Line.Crown, Edge.Smooth, 2, 76, Extra.Horseshoe),
        new(3, 6, Line.Crown, Edge.Curl, 3, 84, Extra.Horseshoe),
    ];

    /// <summary>
    /// Order matters here as it does for Men. Styles with a Length of 84 or more also get hair
    /// behind the neck from Back, and Behind keeps such length off the front.
    /// </summary>
    private static readonly HairStyle[] Women =
    [
        new(7, 5, Line.Curtain, Edge.Smooth, 2, 138, Extra.Parting) { Spread = 5, Strands = 10 },
        new(9, 6, Line.SweepRight, Edge.Wave, 1.6, 136) { Lean = 0.25, Spread = 9, Strands = 10 },
        new(7, 6, Line.Fringe, Edge.Smooth, 2, 104) { Spread = 3, Strands = 11 },
        new(6, 3, Line.Round, Edge.Smooth, 2, 70, Extra.Ponytail) { Strands = 9 },
        new(6, 3, Line.SweepLeft, Edge.Smooth, 2, 72, Extra.HighBun) { Strands = 9 },
        new(9, 6, Line.SweepLeft, Edge.Smooth, 2, 100) { Lean = -0.2, Spread = 5, Strands = 9 },
        new(13, 12, Line.Round, Edge.Curl, 4, 112) { Spread = 12 },
        new(8, 3, Line.SweepRight, Edge.Spike, 1.8, 78) { Lean = 0.25, Strands = 10 },
        new(15, 17, Line.Round, Edge.Curl, 3, 82),
        new(8, 6, Line.Fringe, Edge.Smooth, 2, 140) { Spread = 4, Strands = 11 },
        new(6, 3, Line.Curtain, Edge.Smooth, 2, 74, Extra.LowBun) { Strands = 10 },
        new(9, 8, Line.Curtain, Edge.Wave, 2.6, 122, Extra.Parting) { Spread = 12, Strands = 10 },
        new(6, 3, Line.Round, Edge.Smooth, 2, 70, Extra.Plait) { Strands = 9 },
        new(2.5, 1, Line.Straight, Edge.Smooth, 2, 70, Extra.Cornrows) { Strands = 0 },
        new(10, 7, Line.SweepLeft, Edge.Wave, 2, 112) { Lean = -0.3, Spread = 8, Strands = 10 },
        new(5, 2, Line.Round, Edge.Smooth, 2, 68, Extra.Puffs) { Strands = 6 },
        new(7, 4, Line.ChoppyFringe, Edge.Wave, 1.2, 92) { Spread = 1, Strands = 11 },
        new(7, 6, Line.Round, Edge.Smooth, 2, 134, Extra.LongDreads) { Strands = 4 },
        new(8, 4, Line.SweepRight, Edge.Smooth, 2, 76, Extra.SidePonytail) { Lean = 0.15, Strands = 9 },
        new(10, 9, Line.Fringe, Edge.Curl, 3.4, 104) { Spread = 9 },
        new(6, 4, Line.Round, Edge.Smooth, 2, 136, Extra.Clip) { Behind = true, Spread = 4, Strands = 9 },
        new(11, 5, Line.Peak, Edge.Wave, 1.6, 82) { Strands = 9 },
        new(7, 5, Line.SweepRight, Edge.Smooth, 2, 110, Extra.Parting) { Lean = 0.1, Spread = 2, Strands = 11 },
        new(4, 1.6, Line.Round, Edge.Curl, 2, 72),
        new(8, 5, Line.Curtain, Edge.Smooth, 2, 96, Extra.Parting) { Spread = 6, Strands = 10 },
        new(7, 5, Line.Band, Edge.Wave, 1.6, 132, Extra.Headband) { Spread = 8, Strands = 6 },
        new(6, 3, Line.ChoppyFringe, Edge.Smooth, 2, 74, Extra.HighBun) { Strands = 10 },
        new(9, 5, Line.SweepLeft, Edge.Wave, 1.4, 88) { Lean = -0.2, Spread = 3, Strands = 10 },
        new(12, 10, Line.Curtain, Edge.Curl, 3.2, 136) { Spread = 13 },
        new(7, 3, Line.SweepLeft, Edge.Smooth, 2, 72, Extra.Ponytail) { Lean = -0.2, Strands = 10 },
        new(12, 2, Line.SweepRight, Edge.Wave, 2, 66) { Fade = true, Lean = 0.35, Strands = 9 },
        new(6, 5, Line.Curtain, Edge.Smooth, 2, 128, Extra.Braids) { Strands = 0 },
    ];

    /// <summary>
    /// Calls the callback once for each style, men first, in table order. Names have at least two
    /// digits, such as hair-m-00 and hair-f-31.
    /// </summary>
    public static void Add(Action<string, Sketch> add)
    {
        for (var i = 0; i < Men.Length; i++)
        {
            add($"hair-m-{i:00}", Hair(Men[i], i));
        }

        for (var i = 0; i < Women.Length; i++)
        {
            // Men takes up seeds 0 to 63, so starting at 64 gives a woman's style a different seed
            // from the man's style of the same number.
            add($"hair-f-{i:00}", Hair(Women[i], i + 64));
        }
    }

    /// <summary>
    /// Zero degrees points straight up and positive angles go to the right. The rise lengthens both
    /// radii of the ellipse, so a negative one lies inside the skull line. Around(90, 0) is 40
    /// right of Mid at y 54, and Around(0, 7) is on Mid at y 6.2.
    /// </summary>
    private static (double X, double Y) Around(double degrees, double rise)
    {
        var a = degrees * Math.PI / 180;
        return (Mid + (40 + rise) * Math.Sin(a), CentreY - (40.8 + rise) * Math.Cos(a));
    }

    /// <summary>
    /// Blends from Top at the crown to Side at 90 degrees and beyond, with Lean lifting one flank
    /// and lowering the other. For Top 9, Side 2 and Lean 0.3 the height is about 9.1 at 45 degrees
    /// but 5.5 at -45. At zero degrees Lean has no effect, since the sine is zero.
    /// </summary>
    private static double Rise(HairStyle h, double degrees)
    {
        // Past 90 degrees the cosine is negative, and a negative number raised to the power 0.8
        // gives NaN. The clamp leaves plain Side there instead.
        var up = Math.Max(0, Math.Cos(degrees * Math.PI / 180));
        return h.Side + (h.Top - h.Side) * Math.Pow(up, 0.8) * (1 + h.Lean * Math.Sin(degrees * Math.PI / 180) * 1.6);
    }

    /// <summary>
    /// Returns the hairline from left to right, an order that callers rely on when they reverse it
    /// to close an outline. Arms with Both list offsets from the middle, outermost first. The
    /// uneven lines list absolute x values, so they would not follow a change of Mid. Crown has no
    /// arm of its own and takes the last one, the highest hairline.
    /// </summary>
    private static (double X, double Y)[] Forehead(Line line) => line switch
    {
        Line.Straight => Both((33.5, 60), (32, 48), (27, 39.5), (14, 37), (0, 36.5)),
        Line.Round => Both((34, 60), (32.5, 48), (25, 37), (13, 32), (0, 30.5)),
        Line.Receding => Both((33.5, 58), (30.5, 44), (24.5, 31.5), (17, 27.5), (9, 33), (0, 36)),
        Line.High => Both((33.5, 57), (31.5, 42), (26, 29), (15, 23.5), (0, 23)),
        Line.Peak => Both((34, 60), (32, 46), (25, 35), (14, 31.5), (5, 34.5), (0, 38)),
        Line.Fringe => Both((34.5, 64), (33.5, 55), (25, 52), (12, 52.8), (0, 52)),
        Line.ChoppyFringe => [(20.5, 62), (21.5, 51), (25, 45.5), (30.5, 50.5), (34, 44.5), (41, 46.5), (46.5, 51.5), (50.5, 45.5),
            (58, 47), (64.5, 51), (67.5, 44.5), (75, 46), (81.5, 50), (87, 49), (89.5, 62)],
        Line.Crop => [(21.5, 60), (23, 48), (27, 43.4), (33, 44.6), (37, 42.2), (44, 43.8), (50, 41.6), (56, 43.4),
            (62, 41.8), (69, 44), (74, 42.4), (81, 44), (87, 48), (88.5, 60)],
        Line.SweepRight => [(20.5, 60), (22, 48), (26, 37), (33, 31), (45, 39), (60, 45.5), (76, 47.5), (87, 50), (89.5, 60)],
        Line.SweepLeft => [(20.5, 60), (23, 50), (34, 47.5), (50, 45.5), (65, 39), (77, 31), (84, 37), (88, 48), (89.5, 60)],
        Line.Curtain => Both((34.5, 66), (33.5, 55), (27, 43), (14, 32), (3, 25.5), (0, 24)),
        Line.Band => Both((34, 60), (32.5, 48), (25, 36), (13, 31), (0, 29.5)),
        _ => Both((33.5, 60), (31, 40), (24, 26), (12, 19), (0, 17)),
    };

    /// <summary>
    /// Expects the points from the outside in, with the last one on the middle line at offset 0.
    /// </summary>
    private static (double X, double Y)[] Both(params (double X, double Y)[] half)
    {
        var left = half.Select(p => (Mid - p.X, p.Y));
        // The middle point is already in the left half, so it is skipped here; a doubled point
        // would disturb the curve. Five points in become nine out.
        var right = half.SkipLast(1).Reverse().Select(p => (Mid + p.X, p.Y));
        return [.. left, .. right];
    }

    /// <summary>
    /// The order of the steps is the order of painting, so what comes later covers what came
    /// before. The seed only shifts the phase of the edge patterns, so the same style and seed give
    /// the same drawing.
    /// </summary>
    private static Sketch Hair(HairStyle h, int seed)
    {
        var sketch = new Sketch(0, 0, 110, 147);
        switch (h.Extra)
        {
            // A bald head gets nothing but a highlight on the scalp; the other values of the style
            // are not read.
            case Extra.Bald:
                return sketch.Fill(Brush((37, 27, 0.5), (45, 21.5, 2), (55, 20.5, 0.8)), Tint.SkinLight, 0.9);
            case Extra.Stubble:
                return Stubble(sketch, h);
            case Extra.Horseshoe or Extra.ThinTop or Extra.CombOver:
                return Horseshoe(sketch, h, seed);
        }

        // Back goes first so that a bun or ponytail, drawn in the same layer, lies over the long
        // hair rather than under it.
        Back(sketch, h, seed);
        ExtraBehind(sketch, h);
        if (h.Fade)
        {
            // Drawn before the cap, which then covers the upper rim of the fade where the two
            // overlap.
            FadedSides(sketch);
        }

        var cap = Cap(h, seed);
        // These two styles show the scalp through the hair, so Rows fills the cap itself at half
        // strength. They skip Shading and ExtraInFront, and an ornament for them has to be drawn
        // in Rows.
        if (h.Extra is Extra.Cornrows or Extra.Braids)
        {
            Rows(sketch, h, cap);
            return sketch;
        }

        // Shading draws well past the outline and counts on this clip to trim it. The clip has to
        // end before ExtraInFront, because quiffs, fins and hanging ropes reach outside the cap.
        sketch.Fill(cap, Tint.Hair).Clip(cap);
        Shading(sketch, h);
        sketch.End();
        ExtraInFront(sketch, h);
        return sketch;
    }

    /// <summary>The hair in front of the ears and over the skull, down to its length.</summary>
    private static string Cap(HairStyle h, int seed)
    {
        // A faded cap stops at 62 degrees on each side, above the ears, and leaves the rest to
        // FadedSides. Other caps go a little past the horizontal, where Fall carries the outline
        // down.
        var reach = h.Fade ? 62 : 94;
        var outer = new List<(double X, double Y)>();
        // Rough edges need close samples or their bumps would be lost between points; a smooth
        // edge gets by with one every 12 degrees. The literal 2.0 makes the step a double in all
        // cases.
        var step = h.Edge == Edge.Smooth ? 12 : h.Edge == Edge.Wave ? 5 : 2.0;
        // Not every step lands on the far end: from -94 in steps of 12 the last sample is at 86,
        // while steps of 2 reach 94 itself.
        for (double a = -reach; a <= reach + 0.01; a += step)
        {
            outer.Add(Around(a, Rise(h, a) + Texture(h, a, seed)));
        }

        var inner = Forehead(h.Line);
        if (h.Fade)
        {
            // Drops the hairline points beside the temples and ends the cap at y 47 on both sides
            // instead. Line.Straight loses its points at 60 and 48 and keeps those at 39.5, 37 and
            // 36.5. They are reversed because the outer edge has just run from left to right.
            var kept = inner.Where(p => p.Y < 47).Reverse().ToArray();
            return Smooth([.. outer]) + On([(Mid + 33.4, 47), .. kept, (Mid - 33.4, 47)]) + "Z";
        }

        // With Behind set, the front stops at 74 as if the hair were short, while Back still reads
        // the full Length.
        var end = h.Behind ? 74 : h.Length;
        // The outline runs clockwise: over the skull, down the right and up its cheek, along the
        // hairline to the left, then down that cheek and up the outside. Fall lists each side from
        // the outside in, so the left one has to be reversed. Its seed differs by 5 to keep wavy
        // sides from being mirror images.
        var right = Fall(h, end, 1, seed);
        var left = Fall(h, end, -1, seed + 5);
        return Smooth([.. outer, .. right]) + On([.. inner.Reverse()]) + On([.. left.Reverse()]) + "Z";
    }

    /// <summary>One side from above the ear down to the tip and back up along the cheek.</summary>
    private static (double X, double Y)[] Fall(HairStyle h, double end, int side, int seed)
    {
        // Short hair needs only a small rounded sideburn. The minimum keeps its first point above
        // the second: an end of 62 gives heights 56, 59, 62 and 59, where a fixed 62 would fold
        // the outline back on itself. Back uses the same limit of 84.
        if (end < 84)
        {
            return
            [
                (Mid + side * (39.6 + h.Side * 0.9), Math.Min(62, end - 6)), (Mid + side * (38.8 + h.Side * 0.45), end - 3),
                    (Mid + side * 37, end), (Mid + side * 34.8, end - 3),
            ];
        }

        var points = new List<(double, double)>();
        // Smooth hair gets a point about every 16 units and rough hair about every 6, with at
        // least three sections. A smooth end of 138 gives 76 / 16, cut to 4 sections and so 5
        // points.
        var count = Math.Max(3, (int)((end - 62) / (h.Edge == Edge.Smooth ? 16 : 6)));
        for (var i = 0; i <= count; i++)
        {
            var t = i / (double)count;
            // The factor 3.1 is close to pi, so curls change direction at nearly each point, while
            // 1.9 gives waves a swing of a little over three points.
            var swing = h.Edge == Edge.Smooth ? 0 : Math.Sin(i * (h.Edge == Edge.Curl ? 3.1 : 1.9) + seed) * h.Size * 0.7;
            // The heights run from 60 to end - 4. Spread grows to its full width at about four
            // fifths of the way and draws in slightly towards the tip.
            points.Add((Mid + side * (40.5 + h.Side + h.Spread * Math.Sin(t * 1.9) + swing), 60 + t * (end - 64)));
        }

        // Sin(1.9) is about 0.95, so 0.9 of Spread continues the last width of the loop without a
        // jump. The next points round the tip, with the lowest one 7 units further in.
        var tip = 40 + h.Side + h.Spread * 0.9;
        points.Add((Mid + side * (tip - 1.5), end - 5));
        points.Add((Mid + side * (tip - 7), end));
        points.Add((Mid + side * (36 + (end > 116 ? -2 : 1)), end - 5));
        // Climbs back along the cheek and stops above 74, so that the fixed point at 70 can close
        // the side without crossing it. An end of 104 gives heights 89 and 75. Below 100 the edge
        // moves 3.5 inwards.
        for (var y = end - 15; y > 74; y -= 14)
        {
            points.Add((Mid + side * (35.2 - (y > 100 ? 3.5 : 0) + (h.Edge == Edge.Smooth ? 0 : Math.Sin(y * 0.35 + seed) * 1.4)), y));
        }

        points.Add((Mid + side * 35.2, 70));
        return [.. points];
    }

    /// <summary>
    /// Height added to Rise at an angle. Curl makes rounded bumps Size * 5.2 degrees wide, so 15.6
    /// degrees for Size 3, between -1 and 1.85 high. It divides by Size, so a curly style needs a
    /// Size above zero. Spike repeats every 11 degrees with its point at 0.35 of the way; adding 1
    /// and taking the remainder again brings negative angles into the range 0 to 1. Spikes shrink
    /// towards the ears, but not below 0.15 of their height.
    /// </summary>
    private static double Texture(HairStyle h, double a, int seed) => h.Edge switch
    {
        Edge.Wave => Math.Sin(a * 0.16 + seed * 1.7) * h.Size * 0.8 + Math.Sin(a * 0.07 + seed) * h.Size * 0.5,
        Edge.Curl => Math.Abs(Math.Sin(a * Math.PI / (h.Size * 5.2) + seed)) * h.Size * 0.95 - 1,
        Edge.Spike => (1 - Math.Abs((((a + seed * 3) / 11 % 1) + 1) % 1 - 0.35) * 1.7) * h.Size * 1.3 * Math.Max(0.15, Math.Cos(a * Math.PI / 190)),
        _ => 0,
    };

    /// <summary>
    /// Draws the hair that hangs behind head and neck as one closed shape in layer 1, using the
    /// same Spread curve as Fall so that front and back widen together.
    /// </summary>
    private static void Back(Sketch sketch, HairStyle h, int seed)
    {
        if (h.Length < 84)
        {
            return;
        }

        var end = h.Length;
        var points = new List<(double X, double Y)>();
        foreach (var side in new[] { -1, 1 })
        {
            var half = new List<(double X, double Y)> { (Mid + side * 24, 24), (Mid + side * (38 + h.Side), 50) };
            for (var y = 66.0; y < end - 4; y += h.Edge == Edge.Smooth ? 18 : 7)
            {
                var t = (y - 60) / (end - 60);
                half.Add((Mid + side * (38.5 + h.Side + h.Spread * Math.Sin(t * 1.9)
                    + (h.Edge == Edge.Smooth ? 0 : Math.Sin(y * 0.7 + seed) * h.Size * 0.6)), y));
            }

            half.Add((Mid + side * (30 + h.Side + h.Spread * 0.9), end - 2));
            half.Add((Mid + side * 14, end + 1));
            // The left half runs downwards and the right half is reversed to run upwards, which
            // joins the two into one loop at the tips.
            points.AddRange(side < 0 ? half : Enumerable.Reverse(half));
        }

        var shape = Loop([.. points]);
        sketch.Layer(1).Fill(shape, Tint.HairShade);
        // The dark oval gives depth behind the neck. The clip keeps it inside the hair, and this
        // End closes the clip; the one on the next line closes the layer.
        sketch.Clip(shape).Fill(Oval(Mid, 112, 33, 40), Tint.Line, 0.22).End();
        sketch.End();
    }

    /// <summary>
    /// Three translucent shapes share their upper edge but end at 50, 61 and 73, so the colour
    /// thins out in steps. Where all three overlap the cover is 1 - 0.55 * 0.6 * 0.66, about 0.78;
    /// the next band has about 0.6 and the lowest 0.34.
    /// </summary>
    private static void FadedSides(Sketch sketch)
    {
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (end, alpha) in new[] { (50.0, 0.45), (61.0, 0.4), (73.0, 0.34) })
            {
                sketch.Fill(Smooth((Mid + side * 28, 33), (Mid + side * 36.6, 38), (Mid + side * 40, 50), (Mid + side * 39.7, end))
                    + On((Mid + side * 36.4, end + 1), (Mid + side * 34, end - 1), (Mid + side * 33.2, 47), (Mid + side * 27.5, 40)) + "Z", Tint.Hair, alpha);
            }
        }
    }

    /// <summary>
    /// A close-shaven head is only a tint over the skin, so the outline hugs the skull with a rise
    /// of 0.2 and Length says how far the sideburns go.
    /// </summary>
    private static Sketch Stubble(Sketch sketch, HairStyle h)
    {
        var inner = Forehead(h.Line);
        var outer = new List<(double X, double Y)>();
        for (var a = -90; a <= 90; a += 15)
        {
            outer.Add(Around(a, 0.2));
        }

        var shape = Smooth([.. outer]) + On((Mid + 39.2, h.Length), (Mid + 35, h.Length)) + On([.. inner.Reverse()])
            + On((Mid - 35, h.Length), (Mid - 39.2, h.Length)) + "Z";
        // The second coat ends higher at the sideburns, and its hairline is raised by 2.6 and
        // stretched by 3 percent. The rim gets a single coat of 0.2 and the inside about 0.36,
        // which softens the edge.
        var softer = Smooth([.. outer]) + On((Mid + 39.2, h.Length - 6), (Mid + 36, h.Length - 8))
            + On([.. inner.Reverse().Select(p => (Mid + (p.X - Mid) * 1.03, p.Y - 2.6))]) + On((Mid - 36, h.Length - 8), (Mid - 39.2, h.Length - 6)) + "Z";
        return sketch.Fill(shape, Tint.HairShade, 0.2).Fill(softer, Tint.HairShade, 0.2)
            .Fill(Brush((38, 25.5, 0.4), (46, 20.5, 1.7), (55, 19.8, 0.6)), Tint.SkinLight, 0.4);
    }

    /// <summary>
    /// Leaves the crown bare and draws one patch of hair above each ear, then adds the thin strands
    /// or the comb-over if the style asks for them.
    /// </summary>
    private static Sketch Horseshoe(Sketch sketch, HairStyle h, int seed)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var outer = new List<(double X, double Y)>();
            for (var a = 58; a <= 97; a += h.Edge == Edge.Smooth ? 8 : 3)
            {
                // The point is worked out for the right and mirrored below, so both sides get the
                // same edge. Height grows from nearly nothing at 58 degrees to full Side at 78:
                // with Side 4.5 it is 2.45 at 68 degrees before texture. Texture starts only past
                // 66 degrees and its dips are cut off, so the patch never sinks into the skull.
                var p = Around(a, 0.2 + h.Side * Math.Min(1, (a - 58) / 20.0) + Math.Max(0, Texture(h, a, seed)) * (a > 66 ? 0.8 : 0));
                outer.Add((Mid + side * (p.X - Mid), p.Y));
            }

            var end = h.Length;
            outer.Add((Mid + side * (39 + h.Side * 0.7), 68));
            outer.Add((Mid + side * 38.4, end - 2));
            var shape = Smooth([.. outer]) + On((Mid + side * 35.8, end - 4), (Mid + side * 35, 62), (Mid + side * 34.6, 50), (Mid + side * 34.2, 40)) + "Z";
            // The light comes from the left, so the right patch takes the darker tint. Curls and
            // puffs follow the same rule.
            sketch.Fill(shape, side < 0 ? Tint.Hair : Tint.HairShade);
            sketch.Stroke(Smooth((Mid + side * 37, 46), (Mid + side * (38.6 + h.Side * 0.4), 56), (Mid + side * 38, 68)),
                side < 0 ? Tint.HairLight : Tint.Hair, 1.4, 0.6);
        }

        sketch.Fill(Brush((38, 26.5, 0.5), (46, 21, 2), (55, 20, 0.8)), Tint.SkinLight, 0.9);
        if (h.Extra == Extra.ThinTop)
        {
            // Seven loose hairs fan out from the middle, with the outer ones ending lower.
            for (var i = -3; i <= 3; i++)
            {
                sketch.Stroke(Smooth((Mid + i * 6, 27 + Math.Abs(i)), (Mid + i * 7, 17 + Math.Abs(i) * 1.2), (Mid + i * 8.6 + 2, 12 + i * i * 0.9)),
                    Tint.Hair, 1.5, 0.75);
            }
        }
        else if (h.Extra == Extra.CombOver)
        {
            // Five locks cross the bare crown from left to right, in alternating tints so that
            // they stay distinct.
            for (var i = 0; i < 5; i++)
            {
                sketch.Fill(Brush((Mid - 33 + i, 37 - i * 2.6, 1), (Mid - 18 + i * 2, 20.5 - i * 1.6, 1.7), (Mid + 6, 14.6 - i * 0.4 + i * 1.6, 1.6),
                    (Mid + 29, 26 + i * 1.6, 0.4)), i % 2 == 0 ? Tint.Hair : Tint.HairLight, 0.9);
            }
        }

        return sketch;
    }

    /// <summary>
    /// Must run while the cap's clip is open, since the shadow and the strands go beyond the
    /// outline.
    /// </summary>
    private static void Shading(Sketch sketch, HairStyle h)
    {
        var top = Rise(h, 0);
        // Curly hair gets small arcs instead of strands and returns early, so Strands has no
        // effect on it.
        if (h.Edge == Edge.Curl)
        {
            var ring = 0;
            // Rings of curls go inwards from the outline, 7 units apart, and each starts 7 degrees
            // further round so that the arcs do not line up.
            for (var r = 5.0; r < top + 18; r += 7)
            {
                for (var a = -88 + ring * 7; a <= 92; a += 17)
                {
                    // Leaves a gap at one place in five along a ring: a step of 17 changes the sum
                    // by 119, which moves the remainder on by 4 each time.
                    if ((a * 7 + ring * 13) % 5 == 0)
                    {
                        continue;
                    }

                    // Remainders scatter the curls without a random generator, so each run gives
                    // the same picture. For negative values C# keeps the sign, so the shift in
                    // angle lies between -9 and 3 degrees.
                    var p = Around(a + (ring * 5 + a) % 7 - 3, Rise(h, a) - r + (a * 3 + ring) % 4 - 1.5);
                    sketch.Stroke(Smooth((p.X - 2.6, p.Y + 0.8), (p.X - 0.6, p.Y - 2), (p.X + 2.4, p.Y + 0.4)),
                        a < 10 ? Tint.HairLight : Tint.HairShade, 1.5, 0.6);
                }

                ring++;
            }

            for (var y = 64.0; y < h.Length - 4; y += 8)
            {
                foreach (var side in new[] { -1, 1 })
                {
                    // Moves the curls in and out by turns down the side: y 64 gives 3 outwards, y
                    // 72 gives 2 inwards.
                    var x = Mid + side * (40 + h.Side * 0.5 + (y % 16 < 8 ? 3 : -2));
                    sketch.Stroke(Smooth((x - 2.6, y + 0.8), (x - 0.6, y - 2), (x + 2.4, y + 0.4)), side < 0 ? Tint.HairLight : Tint.HairShade, 1.5, 0.6);
                }
            }

            return;
        }

        sketch.Fill(Smooth(Around(20, top + 12), Around(55, h.Side + 14), Around(90, h.Side + 14), (Mid + 60, 150)) + On((Mid + 37 + h.Side * 0.5, 150),
            (Mid + 37 + h.Side * 0.4, 70), Around(66, h.Side * 0.3 - 3), Around(38, h.Top * 0.4 - 4)) + "Z", Tint.HairShade, 0.7);
        var shine = Around(-62, Rise(h, -62) * 0.45);
        var peak = Around(-32, Rise(h, -32) * 0.55);
        var last = Around(0, Rise(h, 0) * 0.5);
        // Very short hair has no depth for a highlight, so it gets none. Elsewhere the band is a
        // third of Top wide, up to 3.4.
        if (top > 3.2)
        {
            sketch.Fill(Brush((shine.X, shine.Y, 0.4), (peak.X, peak.Y, Math.Min(3.4, top * 0.32)), (last.X, last.Y, 0.4)), Tint.HairLight, 0.75);
        }

        // Point from which swept strands spread. For the fringes it lies above the hair: with Top
        // 7 it is at y 1 while the outline peaks at 6.2, and the clip hides the start.
        var part = h.Line switch
        {
            Line.SweepRight => (X: Mid - 24.0, Y: 27.0),
            Line.SweepLeft => (X: Mid + 24.0, Y: 27.0),
            Line.Curtain => (X: Mid, Y: 14.0),
            _ => (X: Mid, Y: 8.0 - top),
        };
        var sweeping = h.Line is Line.SweepLeft or Line.SweepRight or Line.Curtain or Line.Fringe or Line.ChoppyFringe;
        for (var i = 0; i < h.Strands; i++)
        {
            // Spreads the strands evenly between -1 and 1 without touching the ends; four of them
            // give -0.75, -0.25, 0.25 and 0.75. With no strands the loop does not run, so nothing
            // is divided by zero.
            var t = (i + 0.5) / h.Strands * 2 - 1;
            if (sweeping)
            {
                var end = (X: Mid + t * 37, Y: 53 - 5 * (1 - t * t));
                sketch.Stroke(Smooth(part, ((part.X + end.X) / 2 + (end.X - part.X) * 0.16, (part.Y + end.Y) / 2 - 5.5), end), Tint.HairShade, 1.2, 0.42);
            }
            else
            {
                // Hair combed upwards runs from the hairline to just below the outline. Lean turns
                // the upper end by up to 20 degrees per unit, so -0.3 tilts the strands 6 degrees
                // to the left.
                var low = (X: Mid + t * 27, Y: 33 + t * t * 10);
                var high = Around(t * 54 + h.Lean * 20, Rise(h, t * 54) - 1.5);
                sketch.Stroke(Smooth(low, ((low.X + high.X) / 2 + t * 2.4, (low.Y + high.Y) / 2), high), Tint.HairShade, 1.2, 0.42);
            }
        }

        // Hair kept behind has no long front sides, so strands down to Length would have nothing
        // to lie on.
        if (h.Length > 90 && !h.Behind)
        {
            foreach (var side in new[] { -1, 1 })
            {
                foreach (var x in new[] { 38.5, 42.5 })
                {
                    sketch.Stroke(Smooth((Mid + side * (x - 3), 52), (Mid + side * (x + h.Side * 0.5), 78), (Mid + side * (x + h.Side * 0.5 + h.Spread * 0.6),
                        h.Length - 22), (Mid + side * (x - 1 + h.Spread * 0.5), h.Length - 6)), side < 0 && x > 40 ? Tint.HairLight : Tint.HairShade, 1.3, 0.6);
                }
            }
        }
    }

    private static void ExtraBehind(Sketch sketch, HairStyle h)
    {
        switch (h.Extra)
        {
            case Extra.TopKnot or Extra.HighBun:
                var size = h.Extra == Extra.HighBun ? 13 : 9;
                // The bun rises with Top but keeps its foot behind the cap. A high bun on Top 6
                // has its centre at 3.6 and its lower edge near 14.8, well below the outline's
                // peak at 7.2.
                var y = 13.5 - h.Top - size * 0.3;
                sketch.Layer(1).Fill(Oval(Mid + 1, y, size, size * 0.86), Tint.Hair)
                    .Stroke(Smooth((Mid - size * 0.6, y + 1), (Mid, y - size * 0.5), (Mid + size * 0.7, y + 1.5)), Tint.HairShade, 1.4, 0.8)
                    .Stroke(Smooth((Mid - size * 0.5, y - size * 0.35), (Mid - size * 0.1, y - size * 0.62), (Mid + size * 0.35, y - size * 0.5)),
                        Tint.HairLight, 1.6, 0.8).End();
                break;
            case Extra.LowBun:
                sketch.Layer(1).Fill(Oval(Mid + 36, 96, 15, 14), Tint.HairShade)
                    .Stroke(Smooth((Mid + 36, 88), (Mid + 46, 94), (Mid + 42, 104)), Tint.Hair, 1.8).End();
                break;
            case Extra.Ponytail:
                sketch.Layer(1).Fill(Smooth((Mid + 10, 6), (Mid + 34, 2), (Mid + 54, 20), (Mid + 57, 56), (Mid + 50, 96), (Mid + 44, 112))
                    + On((Mid + 42, 84), (Mid + 38, 50), (Mid + 22, 22)) + "Z", Tint.Hair)
                    .Stroke(Smooth((Mid + 30, 10), (Mid + 46, 30), (Mid + 49, 62), (Mid + 46, 92)), Tint.HairShade, 1.6, 0.8)
                    .Stroke(Smooth((Mid + 36, 9), (Mid + 51, 28), (Mid + 53, 54)), Tint.HairLight, 1.6, 0.7).End();
                break;
            case Extra.Puffs:
                foreach (var side in new[] { -1, 1 })
                {
                    // Ten-degree steps with a radius that cycles through three sizes give a fuzzy
                    // edge. As 36 is a multiple of 3, the pattern closes without a seam.
                    var edge = Enumerable.Range(0, 36)
                        .Select(i => (Mid + side * 39 + Math.Cos(i * Math.PI / 18) * (16 + i % 3), 14 + Math.Sin(i * Math.PI / 18) * (15.5 + i % 3))).ToArray();
                    sketch.Layer(1).Fill(Loop(edge), side < 0 ? Tint.Hair : Tint.HairShade)
                        .Stroke(Smooth((Mid + side * 39 - 8, 10), (Mid + side * 39 - 2, 4), (Mid + side * 39 + 5, 5)), Tint.HairLight, 1.8, 0.5).End();
                }

                break;
        }
    }

    /// <summary>
    /// Runs after the cap's clip has ended, so these shapes may stand out from the head.
    /// </summary>
    private static void ExtraInFront(Sketch sketch, HairStyle h)
    {
        switch (h.Extra)
        {
            case Extra.Parting:
                // The parting has to sit on the side from which Shading spreads its strands, so
                // change the two together.
                var x = h.Line switch { Line.SweepLeft => Mid + 23, Line.SweepRight => Mid - 23, Line.Receding => Mid + 18, _ => Mid };
                // Treats 1.1 times the offset as degrees to find where the parting meets the
                // outline: 23 units right becomes 25.3 degrees.
                var start = Around((x - Mid) * 1.1, Rise(h, (x - Mid) * 1.1) - 1.2);
                sketch.Stroke(Smooth((x, 30 - (x == Mid ? 4 : 0)), ((x + start.X) / 2, (30 + start.Y) / 2), start), Tint.HairShade, 1.7);
                break;
            case Extra.Quiff:
                // Sweeps the quiff towards the side of Lean. A Lean of zero counts as right,
                // because a sign of 0 would collapse the shape onto the middle line.
                var way = Math.Sign(h.Lean == 0 ? 1 : h.Lean);
                var lift = h.Top * 0.55;
                sketch.Fill(Loop((Mid - way * 29, 39), (Mid - way * 31, 24), (Mid - way * 22, 11 - lift * 0.5), (Mid - way * 2, 5 - lift), (Mid + way * 20,
                    6 - lift), (Mid + way * 34, 15 - lift * 0.4), (Mid + way * 33, 28), (Mid + way * 20, 34), (Mid, 36.5), (Mid - way * 17, 37)), Tint.Hair);
                for (var i = 0; i < 5; i++)
                {
                    sketch.Stroke(Smooth((Mid - way * (25 - i * 9), 35 + i % 2), (Mid - way * (22 - i * 9.6), 20 - lift * 0.4),
                        (Mid - way * (6 - i * 8), 9 - lift * 0.9 + i * 1.7)), i == 1 ? Tint.HairLight : Tint.HairShade, i == 1 ? 2.2 : 1.4, 0.6);
                }

                break;
            case Extra.Fin:
                // Nine spikes stand side by side, the middle one ending at y 3 and the outermost
                // at 15, which gives the ridge its arch.
                for (var i = -4; i <= 4; i++)
                {
                    sketch.Fill(Brush((Mid + i * 5.2, 34, 3), (Mid + i * 5.8 + 1, 18, 3.2), (Mid + i * 6.2 + 3, 3 + i * i * 0.75, 0.3)),
                        i % 2 == 0 ? Tint.Hair : Tint.HairShade);
                }

                break;
            case Extra.Mohawk:
                sketch.Fill(Smooth((Mid - 12, 34), (Mid - 14, 12), (Mid - 12, 0), (Mid - 5, 3), (Mid, -6), (Mid + 5, 2),
                    (Mid + 12, -1), (Mid + 14, 12), (Mid + 12, 34)) + On((Mid, 37)) + "Z", Tint.Hair);
                for (var i = -2; i <= 2; i++)
                {
                    sketch.Stroke(Smooth((Mid + i * 4, 33), (Mid + i * 4.6, 16), (Mid + i * 4.8, 4)), i < 0 ? Tint.HairLight : Tint.HairShade, 1.5, 0.7);
                }

                break;
            case Extra.Dreads:
                for (var i = -7; i <= 7; i++)
                {
                    var from = Around(i * 10, 3);
                    // The outer ends spread wider than the roots, 14.2 degrees apart against 10.
                    // The remainder of a square by 3 is 0 or 1, so the rise is 10 or 11.6 and the
                    // row looks uneven.
                    var to = Around(i * 14.2, 10 + i * i % 3 * 1.6);
                    sketch.Fill(Brush((from.X, from.Y, 2.4), ((from.X + to.X) / 2, (from.Y + to.Y) / 2 - 3, 3), (to.X, to.Y + Math.Abs(i) * 1.4, 2.2)),
                        (i & 1) == 0 ? Tint.Hair : Tint.HairShade);
                }

                Ropes(sketch, 92, 2.8, 2);
                break;
            case Extra.LongDreads:
                for (var i = -5; i <= 5; i++)
                {
                    var p = Around(i * 10.5, h.Top - 2);
                    sketch.Stroke(Smooth((Mid + i * 5.2, 33 + i * i * 0.4), ((Mid + i * 6 + p.X) / 2, 22), p), Tint.HairLight, 2, 0.55);
                }

                Ropes(sketch, 130, 2.9, 4);
                break;
            case Extra.Headband:
                sketch.Fill(Brush((Mid - 37.6, 47, 2.6), (Mid - 27, 33, 2.9), (Mid, 25.6, 3), (Mid + 27, 33, 2.9), (Mid + 37.6, 47, 2.6)), "#E9EEF5")
                    .Stroke(Smooth((Mid - 36.5, 48), (Mid - 26, 35), (Mid, 27.8), (Mid + 26, 35), (Mid + 36.5, 48)), "#AEBBCD", 1.1);
                break;
            case Extra.SidePonytail:
                sketch.Fill(Smooth((Mid - 38, 76), (Mid - 50, 86), (Mid - 52, 112), (Mid - 42, 140))
                    + On((Mid - 33, 126), (Mid - 31, 100), (Mid - 34, 82)) + "Z", Tint.Hair)
                    .Stroke(Smooth((Mid - 42, 84), (Mid - 45, 106), (Mid - 41, 130)), Tint.HairShade, 1.5, 0.8)
                    .Fill(Oval(Mid - 39.5, 79, 5, 3.2), "#E45B6B");
                break;
            case Extra.Plait:
                // Seven ovals swing 1.5 to either side and grow narrower downwards. They are 12.4
                // high but only 9 apart, so each overlaps the one before and the plait has no
                // gaps.
                for (var i = 0; i < 7; i++)
                {
                    sketch.Fill(Oval(Mid + 41 - i * 0.9 + (i % 2 == 0 ? 1.5 : -1.5), 78 + i * 9, 6.6 - i * 0.3, 6.2), i % 2 == 0 ? Tint.Hair : Tint.HairShade);
                }

                break;
            case Extra.Clip:
                sketch.Fill(Brush((Mid - 33, 36, 1.6), (Mid - 27, 28, 1.8)), "#F2C14E");
                break;
        }
    }

    /// <summary>Plaits laid close to the scalp, which shows between them.</summary>
    private static void Rows(Sketch sketch, HairStyle h, string cap)
    {
        sketch.Fill(cap, Tint.Hair, 0.5).Clip(cap);
        for (var i = -6; i <= 6; i++)
        {
            var low = (X: Mid + i * 5.8, Y: 36 + i * i * 0.4);
            var high = Around(i * 12, 3);
            var middle = (X: (low.X + high.X) / 2 + i * 0.9, Y: (low.Y + high.Y) / 2);
            sketch.Stroke(Smooth(low, middle, high), Tint.Hair, 4.3);
            for (var t = 0.1; t < 1; t += 0.22)
            {
                // Follows the bend of the row: 4 * t * (1 - t) is 1 halfway, where the shift
                // equals the i * 0.9 of the middle point. The ticks sit at t 0.1, 0.32, 0.54, 0.76
                // and 0.98.
                var (x, y) = (low.X + (high.X - low.X) * t + i * 0.9 * 4 * t * (1 - t), low.Y + (high.Y - low.Y) * t);
                sketch.Stroke($"M{Sketch.N(x - 1.3)} {Sketch.N(y + 0.8)}l2.6 -1.4", Tint.HairLight, 1, 0.6);
            }
        }

        sketch.End();
        // The loose ends hang outside the cap, so they wait until the clip is closed. Length only
        // picks between two sets: above 100 gives four ropes a side down to about 132, otherwise
        // three down to about 96.
        if (h.Extra == Extra.Braids)
        {
            Ropes(sketch, h.Length > 100 ? 132 : 96, 2.1, h.Length > 100 ? 4 : 3);
        }
    }

    /// <summary>
    /// Hangs count ropes on each side, starting near the parting and passing over the temple. The
    /// outermost is drawn first so that the inner ones lie over it.
    /// </summary>
    private static void Ropes(Sketch sketch, double end, double half, int count)
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = count - 1; i >= 0; i--)
            {
                var x = Mid + side * (37.5 + i * half * 1.9);
                // Staggers the tips: for an end of 130 the four ropes stop at 130, 131, 124 and
                // 125, counted from the inside.
                var stop = end - i * 3 + (i % 2) * 4;
                sketch.Fill(Brush((Mid + side * (17 + i * 4), 17 + i * 2, half * 0.8), (Mid + side * (33 + i * 3), 32 + i, half), (x + side * 1.4, 58, half),
                    (x + side * 2.4, (62 + stop) / 2, half), (x + side * 1, stop, half * 0.75)), (i & 1) == 0 ? Tint.Hair : Tint.HairShade);
                for (var y = 62.0; y < stop - 4; y += 7)
                {
                    sketch.Stroke($"M{Sketch.N(x + side * 1.8 - half * 0.6)} {Sketch.N(y)}l{Sketch.N(half * 1.3)} 1.6", Tint.HairLight, 0.9, 0.6);
                }
            }
        }
    }
}
