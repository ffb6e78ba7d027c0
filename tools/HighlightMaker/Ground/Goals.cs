/*
 * Draws each goal as flat line art from points with X across, Y up and Z along the pitch, which
 * Seen turns into places in the picture. Top, Bottom and Shadow each hand Picture.Drawn an area
 * and a drawing, and the order of calls in it decides what covers what. Net lays four Panels and
 * their edges, Frame three Poles. InGamePage puts the results into its sheet.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Draws the goals and their shadows, in the world's units from the middle of the goal line.</summary>
internal static class Goals
{
    private const float Post = 90;
    private const float Bar = 60;
    private const float Sharpness = 2.5f;

    public static Picture Top() => Picture.Drawn(new(-92.25f, -94.5f, 92.25f, 0), Sharpness, canvas =>
    {
        // The net lies behind this goal, so the frame goes over it. Its back top is seen at -0.8 *
        // 60 - 45 = -93, just inside the area's edge of -94.5.
        Net(canvas, backTop: new(Post - 5, Bar, 45), backFoot: new(Post - 11, 0, 37));
        Frame(canvas);
    });

    public static Picture Bottom() => Picture.Drawn(new(-92.25f, -54, 92.25f, 45), Sharpness, canvas =>
    {
        Frame(canvas);
        Net(canvas, backTop: new(Post - 6, Bar - 4, -36), backFoot: new(Post - 2, 0, -43.5f));
        // The net hangs on this side of the frame and is drawn over it, so the bar needs a second
        // pass to stay clear of the strings.
        Pole(canvas, new(-Post, Bar, 0), new(Post, Bar, 0));
    });

    /// <summary>The renderer slants and darkens it. The goal line lies <paramref name="line"/> units above its lower edge.</summary>
    public static Picture Shadow(float height, float line) => Picture.Drawn(new(-Post, -height, Post, 0), Sharpness / 2, canvas =>
    {
        var bar = -line - 34;
        canvas.Box(new(-Post + 1, -height + 1, Post - 1, line > 0 ? -3 : 0), 3, SKColors.White.WithAlpha(84));
        canvas.Line(new(-Post + 2, bar), new(Post - 2, bar), 3, SKColors.White.WithAlpha(130));
        foreach (var x in new[] { -Post + 2, Post - 2 })
            canvas.Line(new(x, -line), new(x, bar), 3.4f, SKColors.White.WithAlpha(170));
    });

    private static SKPoint Seen(Vector3 point) => new(point.X, -0.8f * point.Y - point.Z);

    private static Vector3 Left(Vector3 point) => point with { X = -point.X };

    private static void Frame(SKCanvas canvas)
    {
        Pole(canvas, new(-Post, 1.5f, 0), new(-Post, Bar, 0));
        Pole(canvas, new(Post, 1.5f, 0), new(Post, Bar, 0));
        Pole(canvas, new(-Post, Bar, 0), new(Post, Bar, 0));
    }

    private static void Pole(SKCanvas canvas, Vector3 from, Vector3 to)
    {
        var lit = new SKPoint(-0.4f, -0.5f);
        canvas.Line(Seen(from), Seen(to), 4.4f, Pen.Rgb(0xAEB8C2));
        // The thinner white stroke, shifted up and left, leaves a grey rim at the lower right.
        canvas.Line(Seen(from) + lit, Seen(to) + lit, 3.2f, SKColors.White);
    }

    /// <summary>Its shape is given by the two right corners of its back.</summary>
    private static void Net(SKCanvas canvas, Vector3 backTop, Vector3 backFoot)
    {
        var (top, foot) = (new Vector3(Post, Bar, 0), new Vector3(Post, 0, 0));
        Panel(canvas, Left(backTop), backTop, backFoot, Left(backFoot), 28, 8, 72);
        Panel(canvas, top, backTop, backFoot, foot, 4, 8, 90);
        Panel(canvas, Left(top), Left(backTop), Left(backFoot), Left(foot), 4, 8, 90);
        Panel(canvas, Left(backTop), backTop, top, Left(top), 28, 7, 105);
        foreach (var (from, to) in new[] { (top, backTop), (backTop, backFoot), (backFoot, foot), (backTop, Left(backTop)), (backFoot, Left(backFoot)) })
        {
            canvas.Line(Seen(from), Seen(to), 1.3f, new(235, 240, 245, 170));
            canvas.Line(Seen(Left(from)), Seen(Left(to)), 1.3f, new(235, 240, 245, 170));
        }
    }

    private static void Panel(SKCanvas canvas, Vector3 a, Vector3 b, Vector3 c, Vector3 d, int across, int down, byte alpha)
    {
        // The corners go round the panel, so a to b runs beside d to c. The float counter avoids
        // whole division, and both borders count: 28 across gives 29 strings.
        for (var i = 0f; i <= across; i++)
            canvas.Line(Seen(Vector3.Lerp(a, b, i / across)), Seen(Vector3.Lerp(d, c, i / across)), 0.9f, SKColors.White.WithAlpha(alpha));
        for (var i = 0f; i <= down; i++)
            canvas.Line(Seen(Vector3.Lerp(a, d, i / down)), Seen(Vector3.Lerp(b, c, i / down)), 0.9f, SKColors.White.WithAlpha(alpha));
    }
}
