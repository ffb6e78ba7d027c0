/*
 * Hands numbered badge drawings to a callback: a back with ground, division and edge, and a front
 * with the charge, for 200 numbers plus a fixed pair numbered 000. Add works out ground, division
 * and charge from the number alone, so the same tables and charge files give the same badges
 * again. Back builds on Ground, while Front sets a charge read from an SVG file in the place its
 * ground leaves for it. Ground, Back and Front must agree on what a division number means, since
 * Front moves or shrinks the charge to clear what the other two draw.
 */
using System.Text.RegularExpressions;
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>Puts grounds and charges together to club badges. A club keeps its badge by number, so rows are only ever added at the end.</summary>
internal static partial class BadgeMaker
{
    private const int Badges = 200;

    /// <summary>
    /// Order and count both enter the deal in Add. The step of 22 shares no factor with the 57
    /// names, so all of them come up before one repeats.
    /// </summary>
    private static readonly string[] Charges =
    [
        "star", "tower", "peaks", "anchor", "oak", "eagle", "ball", "wolf", "sunrise", "crown", "bull", "ship", "leaf", "fox", "lighthouse",
        "lion", "keys", "pine", "stag", "bridge", "rose", "owl", "hammers", "wheat", "bear", "bolt", "lily", "ram", "swords", "moon", "gear",
        "bell", "gem", "fish", "compass", "horseshoe", "flame", "windmill", "bee", "waves", "acorn", "cross", "wings", "knight", "wheel",
        "chevrons", "arrows", "clover", "trident", "helmet", "rays", "torch", "axes", "turtle", "stars", "barrel", "raven",
    ];

    /// <summary>
    /// X and Y say where the middle of the charge goes and Size how far it is scaled, before Front
    /// adjusts them by division.
    /// </summary>
    private static readonly (string Outline, double X, double Y, double Size)[] Grounds =
    [
        ("M50 5C61 12 77 14 91 11V55C91 82 70 97 50 105C30 97 9 82 9 55V11C23 14 39 12 50 5Z", 50, 52, 0.84),
        (Oval(50, 55, 45, 45), 50, 55, 0.84),
        ("M17 8H83Q91 8 91 16V58C91 84 69 97 50 105C31 97 9 84 9 58V16Q9 8 17 8Z", 50, 52, 0.86),
        ("M50 6L88 25Q91 27 91 31V79Q91 83 88 85L50 104L12 85Q9 83 9 79V31Q9 27 12 25Z", 50, 55, 0.82),
        ("M50 8C58 13 66 13 74 7L91 22C86 32 90 42 91 54C92 80 70 96 50 105C30 96 8 80 9 54C10 42 14 32 9 22L26 7C34 13 42 13 50 8Z", 50, 53, 0.82),
        (Oval(50, 55, 40, 49), 50, 55, 0.76),
        ("M14 8H86Q91 8 91 13V66Q91 69 88 71L53 103Q50 106 47 103L12 71Q9 69 9 66V13Q9 8 14 8Z", 50, 47, 0.84),
        ("M24 10H76Q91 10 91 25V85Q91 100 76 100H24Q9 100 9 85V25Q9 10 24 10Z", 50, 55, 0.86),
        ("M9 15Q22 3 36 10Q50 2 64 10Q78 3 91 15V54C91 82 70 97 50 105C30 97 9 82 9 54Z", 50, 54, 0.84),
        ("M50 5C70 5 91 17 91 44C91 74 68 92 50 105C32 92 9 74 9 44C9 17 30 5 50 5Z", 50, 48, 0.82),
    ];

    public static void Add(string source, Action<string, Sketch> add)
    {
        add("badges/back-000", Ground(0, 0).End().Stroke(Grounds[0].Outline, Tint.Second, 4.5));
        add("badges/front-000", Start().Stroke(Oval(50, 52, 19, 19), Tint.Second, 5).Stroke("M36.5 65.5L63.5 38.5", Tint.Second, 5));
        for (var i = 0; i < Badges; i++)
        {
            var shape = i % Grounds.Length;
            // For i = 13 this gives (39 + 1) % 12 = 4, on ground 3 with charge 286 % 57 = 1, the
            // tower, as badge 014. Without the i / 10 term only divisions 0, 3, 6 and 9 would come
            // up.
            var division = (i * 3 + i / 10) % 12;
            add($"badges/back-{i + 1:000}", Back(shape, division, i));
            var file = Path.Combine(source, "charges", Charges[i * 22 % Charges.Length] + ".svg");
            add($"badges/front-{i + 1:000}", Front(Inside().Match(File.ReadAllText(file)).Groups[1].Value, shape, division));
        }
    }

    private static Sketch Start() => new(0, 0, 100, 110);

    /// <summary>
    /// Returns with the clip to the outline still open, so that more can be filled inside it; the
    /// caller has to call End. Divisions 0, 9 and 11 have no case here and stay plain.
    /// </summary>
    private static Sketch Ground(int shape, int division)
    {
        var outline = Grounds[shape].Outline;
        var sketch = Start().Fill(outline, Tint.First).Clip(outline);
        switch (division)
        {
            case 1:
                sketch.Fill(Box(0, 0, 100, 26), Tint.Second).Fill(Box(0, 26, 100, 3.5), Tint.FirstShade);
                break;
            case 2:
                foreach (var x in new[] { 14, 42, 70 })
                    sketch.Fill(Box(x, 0, 16, 110), Tint.FirstShade);
                break;
            case 3:
                foreach (var y in new[] { 18, 46, 74 })
                    sketch.Fill(Box(0, y, 100, 14), Tint.FirstShade);
                break;
            case 4:
                sketch.Fill("M-4 20L20 -4L104 80L104 112L88 112Z", Tint.FirstLight, 0.75);
                break;
            case 5:
                sketch.Fill("M50 0H100V55H0V110H50Z", Tint.FirstShade);
                break;
            case 6:
                // Each wedge reaches 75 from the centre, just more than the 74.3 to a corner of
                // the canvas, so its flat end stays out of sight.
                for (var a = 0; a < 360; a += 30)
                    sketch.Move($"rotate({a} 50 55)").Fill("M50 55L42 -20H58Z", Tint.FirstLight, 0.5).End();
                break;
            case 7:
                sketch.Fill(Smooth((0, 84), (25, 79), (50, 84), (75, 89), (100, 84)) + "V110H0Z", Tint.Second);
                break;
            case 8:
                sketch.Fill("M50 18L100 68V96L50 46L0 96V68Z", Tint.FirstShade);
                break;
            case 10:
                sketch.Fill("M0 0H16V110H0ZM84 0H100V110H84Z", Tint.Second);
                break;
        }

        return sketch;
    }

    private static Sketch Back(int shape, int division, int number)
    {
        var outline = Grounds[shape].Outline;
        var sketch = Ground(shape, division).Fill(Box(50, 0, 50, 110), "#000000", 0.07).End();
        if (division is 9 or 11)
            sketch.Move("translate(50 55) scale(0.85) translate(-50 -55)").Stroke(outline, Tint.Second, division == 9 ? 3 : 1.6).End();
        // The edge comes after End, or the clip would cut off its outer half. Number and ground
        // both follow from i, so the double edge falls on grounds 3 and 8.
        return number % 5 == 3
            ? sketch.Stroke(outline, "#F2F5F9", 6.5).Stroke(outline, Tint.Second, 3.4)
            : sketch.Stroke(outline, "#F2F5F9", 4.6);
    }

    private static Sketch Front(string charge, int shape, int division)
    {
        var (_, x, y, size) = Grounds[shape];
        (y, size) = division switch
        {
            1 => (y + 9, size * 0.8),
            7 => (y - 8, size * 0.8),
            9 or 11 => (y, size * 0.86),
            10 => (y, size * 0.8),
            _ => (y, size),
        };
        // Transforms apply from right to left: the charge's point 50 50 goes to the origin, is
        // scaled there and then moved into place. The invariant culture keeps a decimal comma out
        // of the scale.
        return Start().Move(
            $"translate({Sketch.N(x)} {Sketch.N(y)}) scale({size.ToString("0.###", System.Globalization.CultureInfo.InvariantCulture)}) translate(-50 -50)")
            .Raw(charge).End();
    }

    /// <summary>
    /// Singleline lets the dot cross line breaks, so the whole content between the outer tags is
    /// taken and the tags are dropped.
    /// </summary>
    [GeneratedRegex("<svg[^>]*>(.*)</svg>", RegexOptions.Singleline)]
    private static partial Regex Inside();
}
