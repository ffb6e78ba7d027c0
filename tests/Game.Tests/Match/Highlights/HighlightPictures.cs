using SkiaSharp;
using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game.Tests;

/// <summary>
/// Pictures of the highlights, to look at while working on them: set PICTURES to a folder, and CLIPS to names from the tool's report.txt.
/// </summary>
public class HighlightPictures
{
    private static readonly MatchKit Home = new(2, Colour.Rgb(0xC8283C), Colour.White);
    private static readonly MatchKit Away = new(1, Colour.Rgb(0x1F4FB0), Colour.Rgb(0xF2C14E));

    private static string? Folder => Environment.GetEnvironmentVariable("PICTURES") is { Length: > 0 } folder ? folder : null;

    private static string[] Clips => (Environment.GetEnvironmentVariable("CLIPS") ?? "G0000 S0701 M1400").Split(' ');

    [Fact]
    public void All_frames()
    {
        if (Folder is null)
            return;
        using var visual = MakeVisual(EWeather.Fine, EPitch.Lines);
        visual.LoadHighlight(new(Clips[0], 0, 0, 0));
        Save("frames", 24 * 80, 10 * 104, canvas =>
        {
            canvas.Clear(new SKColor(66, 138, 56));
            for (var frame = 0; frame < iPlayerFrameCount; frame++)
            {
                canvas.SetMatrix(SKMatrix.CreateScaleTranslation(1.7f, -1.7f, frame % 24 * 80 + 40, frame / 24 * 104 + 84));
                visual.PlacePlayer(slot: frame / 24 % 2 * 11 + frame / 48, frame, ground: default, height: 0);
                visual.pBatch.Batch_AddSorted();
                visual.pBatch.Apply();
                visual.pBatch.Mesh.Draw(canvas);
            }
        });
    }

    [Theory]
    [InlineData(1280, 720, EWeather.Fine, EPitch.Lines, EEnd.NORTH)]
    [InlineData(720, 1280, EWeather.Rain, EPitch.Squares, EEnd.SOUTH)]
    [InlineData(2560, 1440, EWeather.Rain, EPitch.Circles, EEnd.SOUTH)]
    [InlineData(1720, 400, EWeather.Snow, EPitch.Lines, EEnd.NORTH)]
    public void Whole_screens(int width, int height, EWeather weather, EPitch pitch, EEnd end)
    {
        if (Folder is null)
            return;
        using var visual = MakeVisual(weather, pitch);
        using var ground = new BakedGround(visual.Ground, visual.cam.Fit(new(width, height)));
        Load(visual, Clips[0], end);
        visual.Update(230);
        Save($"screen-{width}", width, height,
            canvas => Draw(canvas, visual, ground, SKRect.Create(width, height), visual.cam.Centre, height / 2f / visual.cam.HalfHeight));
    }

    /// <summary>Fifteen moments of each clip, close around the ball; they crowd around the shot.</summary>
    [Theory]
    [InlineData(EEnd.NORTH)]
    [InlineData(EEnd.SOUTH)]
    public void Strips(EEnd end)
    {
        if (Folder is null)
            return;
        const int Cell = 400;
        using var visual = MakeVisual(EWeather.Fine, EPitch.Lines);
        using var ground = new BakedGround(visual.Ground, 0.75f);
        foreach (var name in Clips)
        {
            var clip = new ClipRecord(name);
            var moments = new[] { -190, -150, -110, -75, -40, -6, 2, 16, 30 }.Select(off => clip.ShotFrame + off)
                .Concat(new[] { -8, 0, 10, 30, 70 }.Select(off => Math.Max(clip.Decided + off, clip.ShotFrame + 31))).Append(clip.Last - 2);
            Load(visual, name, end);
            Save($"{name}-{end}", 5 * Cell, 3 * Cell, canvas =>
            {
                foreach (var (i, moment) in moments.Index())
                {
                    visual.Update(Math.Max(0, moment - visual.fProgress));
                    var centre = visual.cam.Target with { Y = Math.Clamp(visual.cam.Target.Y, -1170, 1170) };
                    Draw(canvas, visual, ground, SKRect.Create(i % 5 * Cell, i / 5 * Cell, Cell - 4, Cell - 4), centre, 0.75f);
                }
            });
        }
    }

    private static ZRTVisual MakeVisual(EWeather weather, EPitch pitch)
    {
        var visual = new ZRTVisual(HighlightFiles.Packaged, HighlightLooks.Of(Home), HighlightLooks.Of(Away), weather, pitch, new Rng(1));
        foreach (var team in Enum.GetValues<ETeam>())
            HighlightLooks.UpdatePlayerVisuals(visual, team,
                [.. Enumerable.Range(0, 11).Select(i => ViewerScene.PlayerWith(i * 4 % 9, 2 + i * 3 % 7, hairStyle: 14 + i))]);
        return visual;
    }

    private static void Load(ZRTVisual visual, string clip, EEnd end)
    {
        visual.SetFocusTeamEnd((ETeam)end, end);
        visual.LoadHighlight(new(clip, 0, 0, 0));
    }

    private static void Draw(SKCanvas canvas, ZRTVisual visual, BakedGround ground, SKRect area, Vector2 centre, float scale)
    {
        canvas.Save();
        canvas.ClipRect(area);
        canvas.SetMatrix(SKMatrix.CreateScaleTranslation(scale, -scale, MathF.Round(area.MidX - centre.X * scale), MathF.Round(area.MidY + centre.Y * scale)));
        ground.Draw(canvas);
        visual.pBatch.Mesh.Draw(canvas);
        canvas.Restore();
    }

    private static void Save(string name, int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        draw(surface.Canvas);
        using var picture = surface.Snapshot();
        using var png = picture.Encode();
        File.WriteAllBytes(Path.Combine(Directory.CreateDirectory(Folder!).FullName, $"highlight-{name}.png"), png.ToArray());
    }
}
