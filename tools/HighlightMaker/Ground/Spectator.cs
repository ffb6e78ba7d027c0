/*
 * Paints one small figure from the ground up: shadow, legs, coat, then arms or scarf, and the head
 * last, so that each part covers what lies under it. Draw throws the dice for colours and mood and
 * passes the outcome to RaiseArms and DrawHead. Stadium keeps the pictures and uses them again for
 * many seats; for its stewards it gives the coat's colour itself.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Draws somebody in the stands, in the world's units from his seat.</summary>
internal static class Spectator
{
    public static readonly SKRect Area = new(-12, -32, 12, 4);

    private static readonly uint[] Coats =
    [
        0x22304A, 0x2B3F66, 0x1D2430, 0x3A4454, 0x30343C, 0x8F2F35, 0xB8413F, 0x2E5FA3, 0x4C7BB0, 0xD9DEE6, 0x8A94A6, 0x2F6B55, 0xC99B3A, 0x5D4634, 0x22304A,
    ];

    private static readonly uint[] Skins = [0xF4CBAA, 0xEFC294, 0xE0B080, 0xD39E7C, 0xF4CBAA, 0xB47A5A, 0x8E5638, 0x5E3622];
    private static readonly uint[] Hairs = [0x1B140E, 0x3B2410, 0x5A3814, 0x9A6C24, 0xC9AE5C, 0xA6A8A8, 0x1B140E, 0x3B2410];
    private static readonly uint[] Wools = [0xC2414B, 0xF1F3F6, 0x3F78C4, 0xE2B13C];

    /// <summary>Which way he looks on the screen.</summary>
    public enum Facing { Down, Up, Right, Left }

    public static Picture Draw(Rng dice, Facing facing, uint? coatColour = null) => Picture.Drawn(Area, Stadium.Sharpness, canvas =>
    {
        // A given coat saves one throw. Adding or moving a throw changes what the later ones in
        // the picture give.
        var (coat, skin, wool) = (Pen.Rgb(coatColour ?? dice.Pick(Coats)), Pen.Rgb(dice.Pick(Skins)), Pen.Rgb(dice.Pick(Wools)));
        var turn = facing switch { Facing.Right => 1, Facing.Left => -1, _ => 0 };
        var width = turn == 0 ? 6.4f : 5.2f;
        canvas.Oval(1.5f, 0, 8, 3.4f, SKColors.Black.WithAlpha(70));
        if (facing != Facing.Up)
            canvas.Box(SKRect.Create(turn * 3.6f - 5, -5, 10, 7), 2.5f, Pen.Rgb(0x1E2738));
        canvas.Box(new(-width, -16, width, -2), 4, coat.Times(0.72f));
        // Narrower by 2.2 and shorter by 2, this leaves the darker coat showing on the right and
        // below.
        canvas.Box(new(-width, -16, width - 2.2f, -4), 4, coat);
        // Below 0.08 he holds up a scarf, below 0.2 just his arms, and below 0.5 he wears the
        // scarf. A given coat sets 1, which rules these out.
        var mood = coatColour is null ? dice.Value : 1;
        if (mood < 0.2f)
            RaiseArms(canvas, width, coat, skin, mood < 0.08f ? wool : null);
        else if (mood < 0.5f)
            canvas.Line(new(-3.4f, -14.4f), new(3.4f, -14.4f), 2.8f, wool);
        DrawHead(canvas, facing, turn, skin, dice.Value < 0.16f ? wool : Pen.Rgb(dice.Pick(Hairs)));
    });

    private static void RaiseArms(SKCanvas canvas, float width, SKColor coat, SKColor skin, SKColor? scarf)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Line(new(side * (width - 1.4f), -14), new(side * 8.4f, -25), 3.4f, coat);
            canvas.Oval(side * 8.6f, -26.4f, 1.9f, 1.9f, skin);
        }
        if (scarf is not { } colour)
            return;
        canvas.Box(new(-9.5f, -30.4f, 9.5f, -26.4f), 1, colour);
        canvas.Box(new(-3, -30.4f, 3, -26.4f), 0, Pen.Rgb(0x22304A));
    }

    private static void DrawHead(SKCanvas canvas, Facing facing, int turn, SKColor skin, SKColor hair)
    {
        canvas.Oval(turn * 0.6f, -18.6f, 3.7f, 4.1f, skin.Times(0.85f));
        // The hair covers the upper part of the skin. From behind no face follows, so only a strip
        // of neck shows below it.
        canvas.Oval(0, -20.2f, 4.1f, 3.9f, hair);
        if (facing != Facing.Up)
            canvas.Oval(turn * 1.7f, -18, turn == 0 ? 3.3f : 2.6f, 3.1f, skin);
    }
}
