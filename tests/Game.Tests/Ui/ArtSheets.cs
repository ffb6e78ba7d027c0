using SkiaSharp;

namespace Pitchwright.Game.Tests;

/// <summary>Draws many sprites side by side into artifacts/art, for people to look at.</summary>
internal static class ArtSheets
{
    private const int Gap = 10;

    public static string Folder
    {
        get
        {
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            while (folder.Parent != null && !File.Exists(Path.Combine(folder.FullName, "Pitchwright.slnx")))
                folder = folder.Parent;
            return Directory.CreateDirectory(Path.Combine(folder.FullName, "artifacts", "art")).FullName;
        }
    }

    public static void Save(string name, IReadOnlyList<Sprite> sprites, int columns, int size, bool tiles = false)
    {
        var rows = (sprites.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * (size + Gap) + Gap, rows * (size + Gap) + Gap));
        var canvas = surface.Canvas;
        canvas.Clear(Theme.Page.ToSkia());
        for (var i = 0; i < sprites.Count; i++)
        {
            var sprite = sprites[i];
            var area = SKRect.Create(Gap + i % columns * (size + Gap), Gap + i / columns * (size + Gap), size, size);
            canvas.Save();
            if (tiles)
            {
                Brush.Fill(canvas, area, Corner.Control, Theme.Control);
                using var tile = new SKRoundRect(area, Corner.Control);
                canvas.ClipRoundRect(tile, SKClipOperation.Intersect, true);
            }

            var scale = Math.Min(size / sprite.Width, size / sprite.Height);
            var (width, height) = (sprite.Width * scale, sprite.Height * scale);
            sprite.Draw(canvas, SKRect.Create(area.MidX - width / 2, area.MidY - height / 2, width, height), Colour.White);
            canvas.Restore();
        }

        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine(Folder, name + ".png"), data.ToArray());
    }

    /// <summary>The share of a sprite's area that is painted at all.</summary>
    public static double Covered(Sprite sprite)
    {
        using var pixels = Pixels(sprite);
        return pixels.Pixels.Count(p => p.Alpha > 40) / (double)pixels.Pixels.Length;
    }

    public static SKBitmap Pixels(Sprite sprite, int size = 64)
    {
        var pixels = new SKBitmap(size, size);
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        sprite.Draw(canvas, SKRect.Create(size, size), Colour.White);
        return pixels;
    }
}
