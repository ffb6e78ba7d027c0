using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Versions of the areas side by side in one picture, for whoever works on the model.</summary>
public static class GroundsSheet
{
    public static readonly Livery Sample = new("Saltmarsh Town", 3, Colour.Rgb(0xC8313E), Colour.Rgb(0xF4F1E8));

    /// <summary>Draws through the graphics card if one is given; without looks, all that there are.</summary>
    public static void Save(string path, GRContext? graphics, IReadOnlyList<AreaLook>? looks = null, int columns = 6, int width = 400)
    {
        looks ??= [.. AreaLook.All];
        var height = width * 5 / 8;
        var model = new GroundsModel(Sample, area => new(area, 1));
        using var gl = graphics is null ? null : new GlRenderer(graphics);
        var flat = new FlatRenderer();
        using var sheet = SKSurface.Create(new SKImageInfo(columns * width, (looks.Count + columns - 1) / columns * height));
        foreach (var (i, look) in looks.Index())
        {
            model.Show(look);
            var camera = model.ViewOf(look.Area);
            using var drawn = gl?.Draw(model.Meshes, camera, width, height) ?? flat.Draw(model.Meshes, camera, width, height);
            using var picture = drawn.ToRasterImage();
            sheet.Canvas.DrawImage(picture, i % columns * width, i / columns * height, SKSamplingOptions.Default);
        }
        using var whole = sheet.Snapshot();
        using var data = whole.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, data.ToArray());
    }
}
