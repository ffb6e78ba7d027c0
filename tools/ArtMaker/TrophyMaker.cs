/*
 * Draws trophies from a table of countries and hands each to a callback under its name, followed
 * by a separate shadow drawing. Add derives form, handles, metals and size from the tier, and Cup
 * then layers plinth, handles and bowl, back to front. A profile, the bowl's half-width at a
 * series of heights, ties these together: the outline, its bands of light and the roots of the
 * handles are all worked out from it. Coordinates are those of a canvas 120 wide and 160 high,
 * with y growing downwards.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>
/// Three tones of one metal, used as if light came from the left: Light goes on the left of a
/// shape, Shade on its right, Body in between.
/// </summary>
internal sealed record Metal(string Body, string Shade, string Light)
{
    public static readonly Metal Gold = new("#E9B93C", "#B07C1E", "#FCE698");
    public static readonly Metal Silver = new("#C6CFDC", "#8290A6", "#F7F9FC");
    public static readonly Metal Bronze = new("#C98B55", "#8F572C", "#EFC39A");
    public static readonly Metal Steel = new("#97A6BC", "#5C6C86", "#D5DEEA");
    public static readonly Metal Copper = new("#B96F50", "#7D4230", "#E6AC90");
}

/// <summary>
/// The order counts: Add works out lower tiers as a number modulo 6, which reaches Urn to Flare
/// only. Plate, Spire and Chalice have to be named outright.
/// </summary>
internal enum Bowl { Urn, Tulip, Goblet, Amphora, Globe, Flare, Plate, Spire, Chalice }

/// <summary>
/// Add steps through these modulo 6, so a value added or moved changes the handles of the lower
/// cups.
/// </summary>
internal enum Handle { None, Loop, Scroll, Ears, Wings, Ring }

/// <summary>Draws the trophies of every league and cup, each with its shadow.</summary>
internal static class TrophyMaker
{
    /// <summary>
    /// The upright axis that bowls and handles are mirrored about, half the canvas width.
    /// </summary>
    private const double Mid = 60;

    /// <summary>Country by country: the form of its league's trophy and of its cup, the country's two colours, how many leagues and cups it has.</summary>
    private static readonly (string Country, Bowl League, Handle LeagueHandle, Bowl Cup, Handle CupHandle,
        string First, string Second, int Leagues, int Cups)[] Countries =
    [
        ("Argentina", Bowl.Urn, Handle.Wings, Bowl.Chalice, Handle.Loop, "#7BA8D1", "#FFFFFF", 2, 1),
        ("Brazil", Bowl.Flare, Handle.Ring, Bowl.Amphora, Handle.Scroll, "#008F3C", "#EEC84C", 2, 1),
        ("England", Bowl.Amphora, Handle.Scroll, Bowl.Urn, Handle.Loop, "#E60031", "#FFFFFF", 7, 4),
        ("France", Bowl.Globe, Handle.None, Bowl.Tulip, Handle.Ears, "#2F5C99", "#E4414B", 3, 1),
        ("Germany", Bowl.Chalice, Handle.Loop, Bowl.Tulip, Handle.Ring, "#1D1D1F", "#E0A92E", 3, 1),
        ("Italy", Bowl.Goblet, Handle.Wings, Bowl.Flare, Handle.Ears, "#2E9A55", "#D9483F", 3, 1),
        ("Mexico", Bowl.Plate, Handle.None, Bowl.Urn, Handle.Wings, "#229D45", "#C9323A", 2, 1),
        ("Netherlands", Bowl.Goblet, Handle.Ears, Bowl.Chalice, Handle.Scroll, "#FE652B", "#2B4C93", 2, 1),
        ("Portugal", Bowl.Chalice, Handle.Scroll, Bowl.Amphora, Handle.Loop, "#BD0026", "#219A43", 2, 1),
        ("Russia", Bowl.Tulip, Handle.Wings, Bowl.Globe, Handle.Ring, "#2B4FA8", "#D63B3F", 2, 1),
        ("Scotland", Bowl.Urn, Handle.Scroll, Bowl.Goblet, Handle.Loop, "#01009A", "#FFFFFF", 3, 1),
        ("Spain", Bowl.Tulip, Handle.Loop, Bowl.Amphora, Handle.Wings, "#CC2C2B", "#F2C530", 3, 1),
        ("Turkey", Bowl.Plate, Handle.Ears, Bowl.Tulip, Handle.Ring, "#E60031", "#FFFFFF", 2, 1),
        ("US", Bowl.Spire, Handle.Wings, Bowl.Plate, Handle.Ears, "#1B2F6B", "#D63B4A", 2, 1),
    ];

    /// <summary>
    /// Indexed by tier - 1, so it must be as long as the highest number of leagues in the table,
    /// England's 7. The first three also serve as trim.
    /// </summary>
    private static readonly Metal[] LeagueMetals = [Metal.Gold, Metal.Silver, Metal.Bronze, Metal.Steel, Metal.Copper, Metal.Silver, Metal.Bronze];
    /// <summary>
    /// One for each cup of the country with the most, England's 4; a fifth cup would run past the
    /// end.
    /// </summary>
    private static readonly Metal[] CupMetals = [Metal.Silver, Metal.Gold, Metal.Steel, Metal.Bronze];

    public static void Add(Action<string, Sketch> add)
    {
        foreach (var c in Countries)
        {
            for (var tier = 1; tier <= c.Leagues; tier++)
            {
                // Three tiers share the country's own form, then the form moves on with the tier.
                // England's Amphora is 3, so tier 4 gives (3 + 4) % 6 = 1, a Tulip, and tier 5 a
                // Goblet.
                var bowl = tier <= 3 ? c.League : (Bowl)(((int)c.League + tier) % 6);
                // Tiers 3 and 6 go without handles. The trim index, tier % 3, picks a metal other
                // than the body's in each of the seven tiers. Size falls from 1 by 0.06 a tier and
                // stops at 0.74, which tier 6 would otherwise undercut with 0.7.
                AddWithShadow(add, $"{c.Country}League{tier}", Cup(bowl, tier % 3 == 0 ? Handle.None : c.LeagueHandle, LeagueMetals[tier - 1],
                    LeagueMetals[tier % 3], c.First, c.Second, Math.Max(0.74, 1.06 - tier * 0.06), tier == 1));
            }

            for (var tier = 1; tier <= c.Cups; tier++)
            {
                // Later cups move two forms and one handle on per tier. England's second, from Urn
                // and Loop, becomes (0 + 4) % 6 = 4, a Globe, with (1 + 2) % 6 = 3, Ears.
                var bowl = tier == 1 ? c.Cup : (Bowl)(((int)c.Cup + tier * 2) % 6);
                AddWithShadow(add, $"{c.Country}Cup{tier}", Cup(bowl, tier == 1 ? c.CupHandle : (Handle)(((int)c.CupHandle + tier) % 6),
                    CupMetals[tier - 1], CupMetals[(tier + 1) % 2], c.First, c.Second, 1 - tier * 0.04, tier == 1));
            }
        }

        AddWithShadow(add, "World1", Cup(Bowl.Chalice, Handle.Wings, Metal.Silver, Metal.Gold, "#24408E", "#FFFFFF", 1.06, true));
        AddWithShadow(add, "World2", Cup(Bowl.Spire, Handle.Ring, Metal.Gold, Metal.Silver, "#D9652B", "#FFFFFF", 1.04, true));
        AddWithShadow(add, "World3", PlayerOfTheYear());
    }

    private static void AddWithShadow(Action<string, Sketch> add, string name, Sketch trophy)
    {
        add("trophies/" + name, trophy);
        // Five see-through ovals on one centre, each smaller than the last, add up to a shadow
        // that is darkest in the middle and fades outwards. It shares the trophy's canvas, so the
        // two line up when laid over each other, and it is the same for any form or size.
        var shadow = Start();
        foreach (var size in new[] { 1, 0.86, 0.72, 0.58, 0.44 })
            shadow.Fill(Oval(Mid + 6, 150, 50 * size, 8 * size), "#000000", 0.13);
        add($"TrophyShadows/{name}Shadow", shadow);
    }

    private static Sketch Start() => new(0, 0, 120, 160);

    private static Sketch Cup(Bowl bowl, Handle handle, Metal metal, Metal trim, string first, string second, double size, bool grand)
    {
        // Read from right to left: the foot at (60, 152) goes to the origin, is scaled there and
        // goes back. The foot thus stays on the ground at any size, while at 0.74 a rim at y 10
        // comes down to about 47.
        var sketch = Start().Move(FormattableString.Invariant($"translate(60 152) scale({size:0.###}) translate(-60 -152)"));
        Plinth(sketch, first, second, trim, grand);
        var profile = Profile(bowl);
        // Before the bowl, which then covers the ends of the handles.
        Handles(sketch, handle, profile, metal);
        if (bowl == Bowl.Plate)
            Plate(sketch, metal, trim, first, second);
        else
            Body(sketch, bowl, profile, metal, trim, first);
        // Closes the group that Move opened, so nothing added later is scaled with the cup.
        return sketch.End();
    }

    /// <summary>
    /// The collar's top at y 128 is where the profiles end, and its half-width of 22 is that of the
    /// widest foot among them. A grand trophy wears the two colours right across its base, another
    /// a small plaque in the trim metal.
    /// </summary>
    private static void Plinth(Sketch sketch, string first, string second, Metal trim, bool grand)
    {
        sketch.Fill("M34 134H86L90 152H30Z", "#2B2E3A").Fill("M60 134H86L90 152H60Z", "#1D202A")
            .Fill("M38 128H82V134H38Z", trim.Body).Fill("M62 128H82V134H62Z", trim.Shade);
        if (grand)
            sketch.Fill(Box(33, 140, 54, 3.2), first).Fill(Box(32.4, 143.2, 55.2, 2.6), second);
        else
            sketch.Fill(Box(48, 138.5, 24, 8), trim.Light).Fill(Box(51, 141.5, 18, 2), trim.Shade);
    }

    /// <summary>
    /// Points run from the rim down to the plinth at y 128. Y must rise from point to point, as
    /// Half searches in that order and divides by the difference. Body picks its belt by index, so
    /// a point put in or taken out near the top moves the belt too. Plate falls to the last arm,
    /// which is only its stem.
    /// </summary>
    private static (double Y, double Half)[] Profile(Bowl bowl) => bowl switch
    {
        Bowl.Urn => [(20, 31), (24, 32), (42, 33), (62, 28), (78, 16), (88, 7), (97, 6), (102, 10), (107, 7), (118, 13), (128, 21)],
        Bowl.Tulip => [(16, 35), (22, 32), (40, 26), (56, 29), (72, 25), (86, 11), (96, 6), (103, 9), (110, 7), (119, 12), (128, 20)],
        Bowl.Goblet => [(22, 28), (26, 29), (44, 31), (62, 28), (76, 17), (84, 6), (100, 5), (104, 8.5), (108, 5), (120, 10), (128, 22)],
        Bowl.Amphora => [(10, 17), (15, 18), (24, 13), (36, 20), (52, 29), (68, 28), (84, 16), (96, 7), (102, 10), (108, 7), (118, 12), (128, 20)],
        Bowl.Globe => [(58, 14), (64, 13), (78, 8), (92, 6), (102, 8), (114, 13), (128, 22)],
        Bowl.Flare => [(12, 36), (16, 35), (34, 26), (56, 18), (78, 12), (98, 9), (112, 11), (128, 20)],
        Bowl.Spire => [(46, 7), (56, 9), (72, 13), (90, 18), (106, 19), (118, 18), (128, 21)],
        Bowl.Chalice => [(14, 33), (18, 35), (34, 36), (50, 33), (64, 22), (72, 9), (80, 6), (87, 11), (94, 6), (108, 8), (120, 14), (128, 22)],
        _ => [(112, 10), (128, 20)],
    };

    private static void Body(Sketch sketch, Bowl bowl, (double Y, double Half)[] profile, Metal metal, Metal trim, string accent)
    {
        // Down the right edge and, with the points reversed, back up the left, so that the outline
        // closes without crossing itself.
        var right = profile.Select(p => (Mid + p.Half, p.Y)).ToArray();
        var left = profile.Reverse().Select(p => (Mid - p.Half, p.Y)).ToArray();
        var shape = Smooth(right) + On(left) + "Z";
        var (top, rim) = (profile[0].Y, profile[0].Half);
        // The clip stays on for the four bands, which partly reach past the edge.
        sketch.Fill(shape, metal.Body).Clip(shape);
        Band(sketch, profile, 0.38, 1.1, metal.Shade, 1);
        Band(sketch, profile, 0.78, 1.1, metal.Body, 0.65);
        Band(sketch, profile, -0.72, -0.42, metal.Light, 1);
        Band(sketch, profile, -0.3, -0.22, metal.Light, 0.8);
        sketch.End();
        // These two carry a ball instead of an open mouth, so they leave before rim and belt. The
        // balls end at y 61 and 47, just below the tops of their stems at 58 and 46, which leaves
        // no gap.
        switch (bowl)
        {
            case Bowl.Globe:
                Globe(sketch, 60, 36, 25, trim, accent);
                return;
            case Bowl.Spire:
                Globe(sketch, 60, 30, 17, trim, accent);
                sketch.Stroke("M45 100C50 104 70 104 75 100M47 90C52 94 68 94 73 90", trim.Shade, 2);
                return;
        }

        sketch.Fill(Oval(Mid, top, rim, rim * 0.13), metal.Shade).Stroke(Oval(Mid, top, rim, rim * 0.13), metal.Light, 1.6);
        // The belt starts 12 above a chosen point of the profile: on the Urn that point is at 62,
        // so the belt starts at 50. Amphora has its belly further down the list, and Flare has a
        // fixed height.
        var belt = profile[bowl == Bowl.Amphora ? 5 : 3];
        var y = bowl == Bowl.Flare ? 40 : belt.Y - 12;
        var half = Half(profile, y);
        // The belt is 7 high at the sides, and both edges sag in the middle, by 3.4 and 3.6, to
        // look wrapped round the bowl. The medal at y + 7 sits halfway between the sagging edges.
        sketch.Fill(Smooth((Mid - half, y), (Mid, y + 3.4), (Mid + half, y))
            + On((Mid + Half(profile, y + 7), y + 7), (Mid, y + 10.6), (Mid - Half(profile, y + 7), y + 7)) + "Z", trim.Body)
            .Fill(Oval(Mid, y + 7, 7.5, 7.5), trim.Shade).Fill(Oval(Mid, y + 7, 5.5, 5.5), accent);
        // Only the Urn has a lid. It is drawn over the mouth, a little narrower than the rim, with
        // its right part in shade and a knob on top.
        if (bowl == Bowl.Urn)
        {
            sketch.Fill(Smooth((Mid - rim * 0.94, top - 1), (Mid - 16, top - 9), (Mid, top - 11.5), (Mid + 16, top - 9), (Mid + rim * 0.94, top - 1))
                + "Z", metal.Body)
                .Fill(Smooth((Mid + 4, top - 11), (Mid + 18, top - 8), (Mid + rim * 0.94, top - 1)) + $"L{Sketch.N(Mid + 8)} {Sketch.N(top - 1)}Z", metal.Shade)
                .Fill(Oval(Mid, top - 14, 4, 4), trim.Body);
        }
    }

    /// <summary>
    /// Half-width at any height, on straight lines between the points. The Urn at 50 lies between
    /// (42, 33) and (62, 28): 33 - 5 * 8 / 20 = 31. Above the first point the first line is carried
    /// on; below the last its width holds.
    /// </summary>
    private static double Half((double Y, double Half)[] profile, double y)
    {
        for (var i = 1; i < profile.Length; i++)
        {
            var (a, b) = (profile[i - 1], profile[i]);
            if (y <= b.Y)
                return a.Half + (b.Half - a.Half) * (y - a.Y) / (b.Y - a.Y);
        }

        return profile[^1].Half;
    }

    /// <summary>
    /// A strip between two copies of the profile, each scaled by a fraction of the half-width: -1
    /// is the left edge, 0 the axis, 1 the right edge. It follows the bowl's curves, and beyond 1
    /// it relies on the caller's clip.
    /// </summary>
    private static void Band(Sketch sketch, (double Y, double Half)[] profile, double from, double to, string colour, double alpha) =>
        sketch.Fill(Smooth([.. profile.Select(p => (Mid + p.Half * from, p.Y))]) + On([.. profile.Reverse().Select(p => (Mid + p.Half * to, p.Y))]) + "Z",
            colour, alpha);

    private static void Globe(Sketch sketch, double x, double y, double r, Metal metal, string accent)
    {
        var ball = Oval(x, y, r, r);
        // The shade is the whole canvas with a circle cut out up and to the left, so inside the
        // clip only a crescent at the lower right remains.
        sketch.Fill(ball, metal.Body).Clip(ball)
            .Hole($"M0 0H120V160H0Z{Oval(x - r * 0.34, y - r * 0.22, r * 1.04, r * 1.04)}", metal.Shade)
            .Fill(Oval(x - r * 0.42, y - r * 0.46, r * 0.3, r * 0.22), metal.Light)
            .Fill(Pentagon(x, y, r * 0.34), accent);
        // Seams run from the pentagon's corners to the edge. They use the same angles as Pentagon
        // and must change with it; -90 degrees points the first one straight up.
        for (var i = 0; i < 5; i++)
        {
            var a = (i * 72 - 90) * Math.PI / 180;
            sketch.Stroke($"M{Sketch.N(x + Math.Cos(a) * r * 0.34)} {Sketch.N(y + Math.Sin(a) * r * 0.34)}"
                + $"L{Sketch.N(x + Math.Cos(a) * r)} {Sketch.N(y + Math.Sin(a) * r)}", metal.Shade, 1.4);
        }

        sketch.End();
    }

    private static string Pentagon(double x, double y, double r) =>
        Poly([.. Enumerable.Range(0, 5).Select(i => (x + r * Math.Cos((i * 72 - 90) * Math.PI / 180), y + r * Math.Sin((i * 72 - 90) * Math.PI / 180)))]);

    private static void Plate(Sketch sketch, Metal metal, Metal trim, string first, string second)
    {
        sketch.Fill("M48 112H72L80 128H40Z", metal.Shade);
        // The disc reaches down to y 113 and so overlaps the foot, which starts at 112.
        var plate = Oval(60, 62, 51, 51);
        sketch.Fill(plate, metal.Body).Clip(plate).Fill("M66 0H130V130H30Z", metal.Shade, 0.55).Fill("M22 0H34L10 130H-10Z", metal.Light, 0.9).End()
            .Stroke(Oval(60, 62, 49, 49), metal.Light, 2.4);
        for (var i = 0; i < 12; i++)
        {
            // Twelve studs, 30 degrees apart. At radius 41 they sit between the rings at 32 and 49
            // without touching either.
            var a = i * Math.PI / 6;
            sketch.Fill(Oval(60 + 41 * Math.Cos(a), 62 + 41 * Math.Sin(a), 4.6, 4.6), i % 2 == 0 ? trim.Body : trim.Shade);
        }

        sketch.Stroke(Oval(60, 62, 32, 32), metal.Shade, 2).Fill(Oval(60, 62, 25, 25), trim.Shade).Fill(Oval(60, 62, 23, 23), first)
            .Fill("M60 45L64.6 56.400L76.5 57.200L67.3 65L70.3 76.600L60 70.200L49.7 76.600L52.7 65L43.5 57.200L55.4 56.400Z", second);
    }

    private static void Handles(Sketch sketch, Handle handle, (double Y, double Half)[] profile, Metal metal)
    {
        // Handles start 8 below the rim, but never higher than y 22, where Wings and Scroll still
        // have room to rise above their root.
        var y = Math.Max(22, profile[0].Y + 8);
        var (top, low) = (Half(profile, y), Half(profile, 70));
        foreach (var side in new[] { -1, 1 })
        {
            var colour = side < 0 ? metal.Body : metal.Shade;
            // Mirrors a distance from the axis to the side being drawn: 30 gives x 30 on the left
            // and 90 on the right. Reaches such as top - 2 begin inside the bowl's edge, so no gap
            // shows.
            double X(double reach) => Mid + side * reach;
            switch (handle)
            {
                case Handle.Loop:
                    sketch.Stroke(Smooth((X(top - 2), y), (X(top + 13), y - 2), (X(top + 18), y + 14), (X(top + 10), y + 32), (X(low - 2), 72)), colour, 5.2);
                    break;
                case Handle.Scroll:
                    sketch.Stroke(Smooth((X(top - 1), y + 3), (X(top + 8), y - 8), (X(top + 17), y - 1), (X(top + 15), y + 14),
                        (X(top + 5), y + 28), (X(top + 9), y + 40), (X(low - 1), 76)), colour, 4.4)
                        .Fill(Oval(X(top + 16), y - 2, 3.6, 3.6), metal.Light);
                    break;
                case Handle.Ears:
                    sketch.Stroke(Smooth((X(top - 2), y), (X(top + 10), y + 1), (X(top + 10), y + 15), (X(Half(profile, y + 20) - 2), y + 20)), colour, 4.6);
                    break;
                case Handle.Wings:
                    sketch.Fill(Smooth((X(top - 3), y + 26), (X(top + 9), y + 12), (X(top + 21), y - 12))
                        + On((X(top + 20), y + 8), (X(top + 13), y + 26), (X(low - 4), 74)) + "Z", colour)
                        .Stroke(Smooth((X(top + 1), y + 28), (X(top + 11), y + 17), (X(top + 17), y + 1)), metal.Light, 1.6);
                    break;
            }
        }

        // A single tilted ring round the whole cup, so it stays outside the mirrored loop; the
        // bowl drawn next hides its middle.
        if (handle == Handle.Ring)
            sketch.Move("rotate(-16 60 62)").Stroke(Oval(60, 62, 46, 15), metal.Shade, 4.4).End();
    }

    private static Sketch PlayerOfTheYear()
    {
        var (gold, sketch) = (Metal.Gold, Start());
        Plinth(sketch, "#24408E", "#E9B93C", Metal.Gold, true);
        sketch.Fill("M52 128L56 84H64L68 128Z", gold.Body).Fill("M60 84H64L68 128H60Z", gold.Shade);
        // Ten corners, 36 degrees apart and clockwise from the top: even ones are tips at radius
        // 50, odd ones notches at 22.
        var star = Enumerable.Range(0, 10).Select(i => (60 + (i % 2 == 0 ? 50 : 22) * Math.Cos((i * 36 - 90) * Math.PI / 180),
            58 + (i % 2 == 0 ? 50 : 22) * Math.Sin((i * 36 - 90) * Math.PI / 180))).ToArray();
        sketch.Fill(Poly(star), gold.Body);
        // Shades the half of each ray that lies clockwise of its tip, which makes the star look
        // folded.
        for (var i = 0; i < 10; i += 2)
            sketch.Fill(Poly((60, 58), star[i], star[(i + 1) % 10]), gold.Shade);
        // Lights the other half of the top ray and of the upper left one. The ball comes last and
        // covers the centre, where the facets meet.
        sketch.Fill(Poly((60, 58), star[0], star[9]), gold.Light).Fill(Poly((60, 58), star[8], star[7]), gold.Light);
        Globe(sketch, 60, 58, 17, Metal.Silver, "#24408E");
        return sketch;
    }
}
