/*
 * Draws one shirt for each style number from 0 to 7 and hands it to the caller's add under a name
 * such as kits/3. A drawing starts as the plain shirt in the first tint, takes its pattern in the
 * second, and ends with shade, collar and outline on top.
 */
using static Pitchwright.ArtMaker.Curves;

namespace Pitchwright.ArtMaker;

/// <summary>Draws whole shirts in the eight patterns.</summary>
internal static class KitMaker
{
    private const string Shirt =
        "M36 8C42 15 58 15 64 8L78 13Q83 15 85 20L97 43Q98 46 95 48L83 54Q81 55 79 52L76 47V89Q76 93 72 93"
        + "H28Q24 93 24 89V47L21 52Q19 55 17 54L5 48Q2 46 3 43L15 20Q17 15 22 13Z";
    private const string Sleeves = "M24 8V47L21 52Q19 55 17 54L0 52V8ZM76 8V47L79 52Q81 55 83 54L100 52V8Z";

    public static void Add(Action<string, Sketch> add)
    {
        for (var style = 0; style < 8; style++)
            add($"kits/{style}", Draw(style));
    }

    private static Sketch Draw(int style)
    {
        // The clip holds until End, so the pattern shapes may run past the shirt's edge, as the
        // 100 high stripes do.
        var sketch = new Sketch(0, 0, 100, 100).Fill(Shirt, Tint.First).Clip(Shirt);
        switch (style)
        {
            // Stripes at 30-38, 46-54 and 62-70 leave gaps of 8 and mirror about x = 50.
            case 2:
                foreach (var x in new[] { 30, 46, 62 })
                    sketch.Fill(Box(x, 0, 8, 100), Tint.Second);
                sketch.Fill("M14 15L21 12L8 55L0 52ZM86 15L79 12L92 55L100 52Z", Tint.Second);
                break;
            case 3:
                foreach (var y in new[] { 24, 46, 68 })
                    sketch.Fill(Box(0, y, 100, 11), Tint.Second);
                break;
            case 4:
                sketch.Fill(Sleeves, Tint.Second);
                break;
            case 5:
                sketch.Fill("M50 0H100V51H50ZM0 51H50V100H0Z", Tint.Second);
                break;
            case 6:
                sketch.Fill("M0 0H50V51H0ZM50 51H100V100H50Z", Tint.Second);
                break;
            case 7:
                sketch.Fill("M14 10L34 4L82 80V100H70Z", Tint.Second);
                break;
        }

        if (style < 2)
            sketch.Stroke("M3.5 44.5L19 53M96.5 44.5L81 53", Tint.Second, 4);
        // Shade follows the pattern so that it darkens both tints. The outline waits until after
        // End, as the clip would cut off its outer half.
        return sketch
            .Fill("M76 0H100V100H62C70 80 72 60 70 40C72 34 76 24 76 14Z", "#000000", 0.13)
            .Stroke("M24 30C25 36 24 42 24 48M76 30C75 36 76 42 76 48", "#000000", 1.2, 0.22)
            .End()
            .Fill("M36 8C42 15 58 15 64 8L67.5 9.3C60 20.5 40 20.5 32.5 9.3Z", Tint.Second)
            .Stroke("M32.5 9.3C40 20.5 60 20.5 67.5 9.3", "#000000", 0.8, 0.25)
            .Stroke(Shirt, "#FFFFFF", 1, 0.2);
    }
}
