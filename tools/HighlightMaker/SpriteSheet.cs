/*
 * Lays sprites out on one page and writes its picture, then a table of where they landed. Write
 * lets Shelve choose the places, copies the pixels there and has WriteElement write a record per
 * sprite. Places keep the order of the sprites as given, so one index links sprite, place and
 * name.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>Packs sprites onto shelves, and writes them as a page: its picture and its table. A sprite's pixel is two texels wide.</summary>
internal static class SpriteSheet
{
    /// <summary>The width of the in-game page, and of all that is pasted into it.</summary>
    public const int PageWidth = 11264;

    private const int Gap = 2;
    private const float StoredHeight = 1024;

    public static void Write(Package package, string path, IReadOnlyList<Picture> sprites, int mostRows, int firstRow = 0, int width = PageWidth)
    {
        var places = Shelve(sprites, width, firstRow);
        var page = new Picture(width, places.Max(place => place.Bottom) + Gap);
        // Checked before anything is written, so a page that is too tall leaves no half-made
        // output.
        if (page.Height > mostRows)
            throw new InvalidOperationException($"{path} needs {page.Height} rows, but has room for {mostRows}.");
        foreach (var (sprite, place) in sprites.Zip(places))
        {
            for (var y = 0; y < sprite.Height; y++)
                Array.Copy(sprite.Pixels, y * sprite.Width, page.Pixels, (place.Top + y) * width + place.Left, sprite.Width);
        }
        package.WriteTexture(path + "/Image", page);
        package.Write(path + "/test", writer =>
        {
            writer.Write(0);
            writer.Write(sprites.Count);
            for (var i = 0; i < sprites.Count; i++)
                WriteElement(writer, sprites[i], places[i], width, (uint)i);
        });
    }

    private static SKRectI[] Shelve(IReadOnlyList<Picture> sprites, int width, int firstRow)
    {
        var places = new SKRectI[sprites.Count];
        // The cursor starts at the right edge, so the first sprite opens a shelf at firstRow.
        // Sorting by height makes a shelf's first sprite its tallest: one of 100 rows puts the
        // next shelf 102 rows down.
        var (x, y, nextShelf) = (width, 0, firstRow);
        foreach (var (i, sprite) in sprites.Index().OrderByDescending(each => each.Item.Height))
        {
            if (x + sprite.Width + Gap > width)
                (x, y, nextShelf) = (Gap, nextShelf, nextShelf + sprite.Height + Gap);
            places[i] = SKRectI.Create(x, y, sprite.Width, sprite.Height);
            x += sprite.Width + Gap;
        }
        return places;
    }

    private static void WriteElement(BinaryWriter writer, Picture sprite, SKRectI place, float width, uint name)
    {
        foreach (var edge in new[] { sprite.Left, sprite.Top, sprite.Left + sprite.Width, sprite.Top + sprite.Height })
            writer.Write((short)(edge / 2));
        place.Inflate(-sprite.Bleed, -sprite.Bleed);
        // The order is left, right, top, bottom, unlike the edges above. Rows are divided by
        // StoredHeight, whatever the page's own height: row 512 gives 0.5.
        foreach (var share in new[] { place.Left / width, place.Right / width, place.Top / StoredHeight, place.Bottom / StoredHeight })
            writer.Write(share);
        writer.Write(new byte[16]);
        writer.Write(name);
    }
}
