using SkiaSharp;
using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game.Tests;

public class RendererTests
{
    private const string Made = "TEST0";

    [Theory]
    [InlineData(1, 7, 3)]
    [InlineData(43, 43, 75)]
    [InlineData(25, 33, 29)]
    [InlineData(39, 31, 35)]
    [InlineData(120, 132, 120)]
    public void A_mirror_picks_other_frames(int frame, int leftRight, int topBottom) => Assert.Equal((leftRight, topBottom), (iFlipX[frame], iFlipY[frame]));

    [Theory]
    [InlineData(0xFFFF0101, 0xFFC81E1E, 0xFFC81E1E)]
    [InlineData(0x80FF0101, 0xFFC81E1E, 0x80C81E1E)]
    [InlineData(0xFFFF0107, 0xFFC81E1E, 0xFFC81E1E)]
    [InlineData(0xFFFF1901, 0xFFC81E1E, 0xFFFF1901)]
    [InlineData(0xFF808080, 0xFFC81E1E, 0xFF808080)]
    [InlineData(0x00FF0101, 0xFFC81E1E, 0x00FF0101)]
    [InlineData(0xFFFF4141, 0xFF646464, 0xFF848484)]
    [InlineData(0xFFFF2121, 0xFF000000, 0xFF101010)]
    public void A_marker_takes_the_new_colour_and_keeps_its_shade(uint pixel, uint kit, uint expected)
    {
        SKColor[] pixels = [pixel];
        Colourizer.Colourize_Image(pixels, [new(0, 3, kit)]);
        Assert.Equal(new SKColor(expected), pixels[0]);
    }

    [Fact]
    public void No_marker_is_left_in_any_kit()
    {
        foreach (var name in sKitNames)
        {
            using var kit = HighlightFiles.Packaged.ReadTexture(name + "/Image");
            var colours = kit.Pixels.ToArray().Where(colour => colour.Alpha > 0).Distinct().ToArray();
            Colourizer.Colourize_Image(colours, [.. MarkerHues.Select(hue => new Colourizer.TColourizer(hue, 3, SKColors.Gray))]);
            Assert.DoesNotContain(colours, colour => colour.Red != colour.Green || colour.Green != colour.Blue);
        }
    }

    [Fact]
    public void A_batch_draws_this_frames_layers_from_back_to_front()
    {
        var batch = new QuadBatch(6);
        var (man, ball) = (batch.Quad_Create(4), batch.Quad_Create(1));
        Assert.Equal([16, 0, 4, 8, 12], Drawn((man, 5), (ball, -5)));
        man.iLayers = 3;
        Assert.Equal([0, 4, 8], Drawn((man, 5)));

        int[] Drawn(params (TQuadEle Quad, int Key)[] quads)
        {
            foreach (var (quad, key) in quads)
                batch.Quad_AddToSorted(quad, key);
            batch.Batch_SortList();
            batch.Batch_AddSorted();
            batch.Apply();
            return [.. batch.Mesh.Indices.Chunk(6).Where(layer => layer.Any(index => index != 0)).Select(layer => (int)layer[0])];
        }
    }

    [Fact]
    public void A_clip_is_cast_mirrored_and_played_to_its_end()
    {
        var files = new HighlightFiles(path => path.EndsWith(Made, StringComparison.Ordinal) ? Stuttering() : GameFiles.ReadBytes(path));
        var kit = HighlightLooks.Of(new(1, Colour.White, Colour.Black));
        using var visual = new ZRTVisual(files, kit, kit, EWeather.Snow, EPitch.Lines, new Rng(1));
        visual.SetFocusTeamEnd(ETeam.AWAY, EEnd.SOUTH);
        visual.SetMirror(true);
        visual.LoadHighlight(new(Made, 0, 0, 0));
        visual.SetKeyPlayer(3);
        Assert.Equal((0, 9, 3), (visual.PlayerOrder[11], visual.PlayerOrder[14], visual.PlayerOrder[20]));
        Assert.Equal(new(-120 * 1.875f, -600 * 1.875f), visual.cam.Target);

        var (calls, events) = (0, HighlightEvents.None);
        for (var ended = false; !ended; calls++)
        {
            var before = visual.cam.Target.Y;
            ended = visual.Update(1.2f);
            events |= visual.GetFrameEvents();
            Assert.True(visual.cam.Target.Y <= before, "The ball steps backwards.");
        }
        Assert.Equal((83, 99, HighlightEvents.SFX_NET), (calls, visual.fProgress, events));
    }

    [Theory]
    [InlineData(1280, 720, 361.67f, 1050)]
    [InlineData(720, 1280, 945, 1050)]
    [InlineData(3840, 1080, 0, 1188.28f)]
    public void The_camera_stays_inside_the_stadium(int width, int height, float x, float y)
    {
        var camera = new HighlightCamera { Target = new(5000, -5000) };
        camera.Fit(new(width, height));
        Assert.True(Vector2.Distance(new(x, -y), camera.Centre) < 0.01f, $"{camera.Centre}");
    }

    /// <summary>A hundred frames in which everything moves on in every third; the net is heard in the 50th, the post in the last.</summary>
    private static byte[] Stuttering()
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        foreach (var value in new[] { 100, 9, -1 })
            writer.Write(value);
        foreach (var value in Enumerable.Repeat(new short[] { 120, 0, 600, 0, 0 }, 23).SelectMany(track => track))
            writer.Write(value);
        for (var frame = 0; frame < 100; frame++)
        {
            writer.Write([.. Enumerable.Repeat(new byte[] { 0, 0, (byte)(frame % 3 == 0 ? 2 : 0), 0 }, 23).SelectMany(track => track), 0, 0]);
            writer.Write((ushort)(frame switch { 50 => HighlightEvents.SFX_NET, 99 => HighlightEvents.SFX_POST, _ => HighlightEvents.None }));
        }
        return file.ToArray();
    }
}
