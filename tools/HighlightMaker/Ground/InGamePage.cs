namespace Pitchwright.HighlightMaker;

/// <summary>The page of goals, ball and weather, in the order of <see cref="IGTPAGE"/>. Its upper rows stay free for the players.</summary>
internal static class InGamePage
{
    private const int FirstOwnRow = 1032;
    private const int BallFrames = 11;
    private const int BallTexels = 28;
    private const float Golden = 1.618f;

    /// <summary>The middles of the ball's dark patches; each has another opposite it.</summary>
    private static readonly Vector3[] Patches =
    [
        .. new Vector3[] { new(0, 1, Golden), new(0, -1, Golden), new(1, Golden, 0), new(-1, Golden, 0), new(Golden, 0, 1), new(Golden, 0, -1) }
            .Select(Vector3.Normalize),
    ];

    public static void Write(Package package)
    {
        Picture[] sprites =
        [
            Goals.Bottom(), Goals.Shadow(84, 47), Goals.Top(), Goals.Shadow(70, 0),
            .. Enumerable.Range(0, BallFrames).Select(Ball),
            Small(canvas => canvas.Shape("M-4 -4H4L0 4Z", SKColors.White)),
            Small(canvas => canvas.Oval(0, 0, 4.5f, 2.7f, SKColors.White)),
            Small(canvas => canvas.Shape("M0 -4L3 4H-3Z", SKColors.Orange)),
            Raindrop(),
            .. Enumerable.Range(0, 6).Select(Splash),
            Puff(16), Puff(64), Stadium.CornerFlag(),
        ];
        SpriteSheet.Write(package, "ZRT/INGAME", sprites, mostRows: 1300, FirstOwnRow);
    }

    /// <summary>It rolls up the screen, half a turn in all its frames. The renderer turns it, so its light comes from no side.</summary>
    private static Picture Ball(int frame) => Picture.Of(BallTexels, BallTexels, (x, y) =>
    {
        const float Radius = 0.455f * BallTexels;
        var at = new Vector2(x + 0.5f - BallTexels / 2, y + 0.5f - BallTexels / 2) / Radius;
        var height = MathF.Sqrt(Math.Max(0, 1 - at.LengthSquared()));
        var spot = Vector3.Transform(Vector3.Normalize(new(at, height)), Matrix4x4.CreateRotationX(-frame * MathF.PI / BallFrames));
        var patch = Math.Clamp((Patches.Max(middle => Math.Abs(Vector3.Dot(middle, spot))) - 0.955f) / 0.02f, 0, 1);
        return Picture.Grey(Math.Min(1, 0.7f + 0.8f * height) * (1 - 0.72f * patch), (1 - at.Length()) * Radius + 0.5f);
    });

    /// <summary>The renderer lays it on a stubby triangle; fading out towards one corner leaves a streak of that.</summary>
    private static Picture Raindrop() => Picture.Of(8, 8, (x, _) => new(222, 234, 246, Picture.Byte(MathF.Pow(x / 6f, 2))));

    private static Picture Splash(int step) => Small(canvas =>
    {
        using var ring = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 0.6f, Color = new(220, 235, 245, (byte)(220 - 34 * step)) };
        canvas.DrawOval(0, 0, 0.8f + 0.6f * step, 0.5f + 0.36f * step, ring);
    });

    private static Picture Puff(int size) =>
        Picture.Of(size, size, (x, y) => Picture.Grey(1, 2 - 4 * new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / size));

    private static Picture Small(Action<SKCanvas> draw) => Picture.Drawn(new(-5, -5, 5, 5), 2, draw);
}
