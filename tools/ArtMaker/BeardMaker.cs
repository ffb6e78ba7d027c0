/*
 * Draws five beards and seven pairs of glasses on the same 110 by 147 canvas and around the same
 * middle line as the faces, so they can be laid over them. Add names each drawing and passes it to
 * the callback. Beards are broad areas with the mouth left open, painted as a thin tint on one
 * layer and as full hair on another; glasses are built from a few measures. Each Layer or Clip
 * that is opened must be closed by an End before the next part is drawn.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>Draws beards, larger than any jaw, and glasses.</summary>
internal static class BeardMaker
{
    private const double Mid = FaceMaker.Middle;
    /// <summary>
    /// Layer numbers for Sketch.Layer: this one takes the thin tint on the skin, Grown the full
    /// hair. FaceMaker uses 1 and 4 for its own layers.
    /// </summary>
    private const int OnSkin = 2;
    private const int Grown = 3;

    /// <summary>
    /// Appended to a beard's path as a second closed figure, so that Hole leaves the mouth
    /// uncovered. It must lie wholly inside the beard it is joined to.
    /// </summary>
    private static readonly string Lips = Loop((Mid - 12, 101), (Mid - 5, 98.8), (Mid, 99.2), (Mid + 5, 98.8),
        (Mid + 12, 101), (Mid + 6.5, 106), (Mid, 107.2), (Mid - 6.5, 106));

    /// <summary>
    /// Only the upper edge is a beard line. The rest runs 2 units past the sides of the canvas and
    /// 13 below it, so the path follows no jaw by itself.
    /// </summary>
    private static readonly string Full = Smooth((13.5, 64), (19, 80), (26.5, 91), (36, 96), (45, 93.4),
        (Mid, 95), (65, 93.4), (74, 96), (83.5, 91), (91, 80), (96.5, 64))
        + "L112 64L112 160L-2 160L-2 64Z";

    private static readonly string Chin = Loop((41, 97.5), (47, 93.6), (Mid, 95), (63, 93.6), (69, 97.5), (70.5, 108),
        (68, 120), (62, 131), (Mid, 138), (48, 131), (42, 120), (39.5, 108));

    public static void Add(Action<string, Sketch> add)
    {
        add("beard-0", FullBeard(false));
        add("beard-1", Goatee());
        add("beard-2", Moustache());
        add("beard-3", Start().Layer(OnSkin).Hole(Full + Lips, Tint.HairShade, 0.4).End());
        add("beard-4", FullBeard(true));

        add("accessory-0", Glasses(12, 11.4, 1.5, "#D9B25A", 1));
        add("accessory-1", Glasses(12.6, 8.8, 2.8, "#1B1E27", 0.35));
        add("accessory-2", Glasses(12.4, 9.6, 1.3, "#8E97A8", 0.55, "#2A2320"));
        add("accessory-3", Glasses(12.2, 8, 1.5, "#AEB8C8", 0.3));
        add("accessory-4", Glasses(12.6, 11, 2.6, "#8A4F25", 0.8));
        add("accessory-5", Glasses(13, 11, 1.6, "#C9A24B", 0.75, null, "#3A2A1C"));
        add("accessory-6", Glasses(11.6, 7, 1.7, "#B4434B", 0.5, null, null, 4));
    }

    private static Sketch Start() => new(0, 0, 110, 147);

    private static Sketch FullBeard(bool flowing)
    {
        var sketch = Start();
        if (flowing)
        {
            // The long part is drawn first so that the beard on the face later covers its upper
            // edge. It ends at 150, below the canvas.
            var fall = Loop((24, 104), (27, 122), (35, 137), (46, 146), (Mid + 1, 150), (65, 145),
                (75, 137), (83, 122), (86, 104), (70, 112), (Mid, 114), (40, 112));
            sketch.Fill(fall, Tint.Hair).Clip(fall).Fill(Box(66, 90, 40, 70), Tint.HairShade, 0.7);
            for (var i = -4; i <= 4; i++)
            {
                // Strands start 6.4 apart and end 3.6 apart, so they draw together: the outermost
                // go from 25.6 to 14.4 either side of their middle.
                sketch.Stroke(Smooth((Mid + i * 6.4, 112), (Mid + i * 6, 128), (Mid + i * 3.6 + 1, 146)), i == -2 ? Tint.HairLight : Tint.HairShade, 1.4, 0.6);
            }

            // Closes the clip to the long part; left open, it would cut the layers that follow.
            sketch.End();
        }

        // The tint starts at 64 at the sides and the full hair at 68, which leaves a thin fringe
        // instead of a hard edge.
        sketch.Layer(OnSkin).Hole(Full + Lips, Tint.Hair, 0.35).End();
        sketch.Layer(Grown).Hole(Smooth((14.5, 68), (21, 85), (27.5, 94), (37, 98), (45, 94.6), (Mid, 96), (65, 94.6), (73, 98),
            (82.5, 94), (89, 85), (95.5, 68)) + "L112 68L112 160L-2 160L-2 68Z" + Lips, Tint.Hair);
        sketch.Fill(Smooth((90, 80), (80, 100), (73, 116), (66, 150)) + On((112, 150), (112, 80)) + "Z", Tint.HairShade, 0.7);
        foreach (var (x, y) in new[] { (26.0, 100.0), (33, 108), (41, 113), (49, 115), (58, 115), (67, 113), (75, 108), (83, 100) })
        {
            // Tips lean towards the middle line by 14 percent of their distance from it: x = 26
            // ends at 30.06, x = 83 at 79.08.
            sketch.Stroke(Smooth((x, y), (x + (Mid - x) * 0.03, y + 5), (x + (Mid - x) * 0.14, y + 10)), x < 45 ? Tint.HairLight : Tint.HairShade, 1.5, 0.55);
        }

        return sketch.Stroke(Smooth((41, 98), (47, 96.4), (Mid, 97.6), (63, 96.4), (69, 98)), Tint.HairLight, 1.2, 0.35).End();
    }

    private static Sketch Goatee() => Start()
        .Layer(OnSkin).Hole(Full + Lips, Tint.HairShade, 0.16).End()
        .Layer(Grown).Hole(Chin + Lips, Tint.Hair)
        .Stroke(Smooth((48, 112), (49, 117), (51, 122)), Tint.HairLight, 1.5, 0.5)
        .Stroke(Smooth((62, 112), (61, 117), (59, 122)), Tint.HairShade, 1.5, 0.6)
        .End();

    /// <summary>
    /// The lower edge is given from right to left, so that On carries on from the end of the upper
    /// one and Z closes the shape.
    /// </summary>
    private static Sketch Moustache() => Start()
        .Fill(Smooth((38.6, 101.6), (43, 95.4), (50, 93), (Mid, 94.4), (60, 93), (67, 95.4), (71.4, 101.6))
            + On((64, 100.4), (Mid, 98.8), (46, 100.4)) + "Z", Tint.Hair)
        .Stroke(Smooth((43.5, 98), (48, 95.6), (53, 96)), Tint.HairLight, 1.3, 0.6)
        .Stroke(Smooth((57, 96), (62, 95.8), (67, 98.4)), Tint.HairShade, 1.3, 0.7);

    /// <summary>Roundness runs from 0, a rectangle, to 1, an oval.</summary>
    private static Sketch Glasses(double rx, double ry, double line, string frame, double roundness, string? brow = null, string? lens = null, double low = 0)
    {
        var sketch = Start();
        var y = 70.2 + low;
        foreach (var side in new[] { -1, 1 })
        {
            var x = Mid + 0.15 + side * 15.6;
            // Sets how far out the corners lie: 0.92 of the half width and height at roundness 0,
            // 0.85 at 0.35, and 0.72, close to a true oval, near 1.
            var c = 0.72 + (1 - roundness) * 0.2;
            var shape = roundness >= 1 ? Oval(x, y, rx, ry) : Loop((x - rx, y), (x - rx * c, y - ry * c), (x, y - ry), (x + rx * c, y - ry * c),
                (x + rx, y), (x + rx * c, y + ry * c), (x, y + ry), (x - rx * c, y + ry * c));
            sketch.Stroke(Smooth((x + side * rx, y - 2.4), (Mid + side * 40.5, y - 3.4)), frame, line);
            sketch.Fill(shape, lens ?? "#DCEBFA", lens == null ? 0.16 : 0.72);
            sketch.Clip(shape).Fill(Poly((x - 7, y + ry), (x - 1, y - ry), (x + 3, y - ry), (x - 3, y + ry)), "#FFFFFF", 0.18).End();
            // Drawn after glass and glare so that the frame covers their edges.
            sketch.Stroke(shape, frame, line);
            if (brow != null)
            {
                sketch.Fill(Brush((x - rx - 0.8, y - ry * 0.45, 1), (x - rx * 0.6, y - ry * 0.92, 1.9),
                    (x + rx * 0.6, y - ry * 0.92, 1.9), (x + rx + 0.8, y - ry * 0.45, 1)), brow);
            }
        }

        // The ends are the inner edges of the lenses, since 15.6 - 0.15 = 15.45 and 15.6 + 0.15 =
        // 15.75. With rx = 12 the bridge runs from 51.55 to 58.75.
        return sketch.Stroke(Smooth((Mid - 15.45 + rx, y - 2), (Mid + 0.15, y - 4), (Mid + 15.75 - rx, y - 2)), brow ?? frame, line + 0.2);
    }
}
