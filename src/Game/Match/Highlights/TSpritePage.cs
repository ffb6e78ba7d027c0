using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A texture and the sprites on it. Further pages can be pasted into it, so that all are drawn in one call.</summary>
public sealed class TSpritePage : IDisposable
{
    private const int ElementBytes = 44;

    /// <summary>A table gives its rows as shares of this height, whatever the height of its picture.</summary>
    private const float StoredHeight = 1024;

    private readonly HighlightFiles _files;
    private readonly List<SpritePageElement> _elements = [];

    private TSpritePage(HighlightFiles files, Texture texture) => (_files, tex) = (files, texture);

    public Texture tex { get; }

    public int iElementCount => _elements.Count;

    public static TSpritePage Load(HighlightFiles files, string sFilename, int leastElements = 0)
    {
        var page = new TSpritePage(files, files.ReadTexture(sFilename + "/Image"));
        page.AddTable(sFilename, 0, leastElements, int.MaxValue);
        return page;
    }

    public SpritePageElement GetElement(int i) => _elements[i];

    public SpritePageElement GetElement(ZRTData.IGTPAGE element) => _elements[(int)element];

    /// <summary>Pastes a player set from a row on, counted from the top; what reaches beyond the bottom is cut off.</summary>
    /// <returns>The number of its first element.</returns>
    public int LoadTo(string name, int fYOffset, Texture picture)
    {
        if (picture.Width != tex.Width || fYOffset >= tex.Height)
            throw new InvalidDataException($"The highlights' picture {name}/Image does not fit its page.");
        Span<SKColor> room = tex.Pixels[(fYOffset * (int)tex.Width)..];
        picture.Pixels[..Math.Min(room.Length, picture.Pixels.Length)].CopyTo(room);
        var first = iElementCount;
        AddTable(name, fYOffset, ZRTData.iPlayerFrameCount, ZRTData.iPlayerFrameCount);
        return first;
    }

    /// <summary>Lets go of the pixels; the elements stay.</summary>
    public void Dispose() => tex.Dispose();

    private void AddTable(string name, int rowOffset, int least, int most) => _elements.AddRange(_files.Read(name + "/test", reader =>
    {
        reader.ReadInt32();
        var elements = new SpritePageElement[HighlightFiles.InRange(HighlightFiles.Count(reader, reader.ReadInt32(), ElementBytes), least, most, "count")];
        for (var i = 0; i < elements.Length; i++)
            elements[i] = ReadElement(reader, rowOffset);
        return elements;
    }));

    private SpritePageElement ReadElement(BinaryReader reader, int rowOffset)
    {
        var (left, top, right, bottom) = (reader.ReadInt16(), reader.ReadInt16(), reader.ReadInt16(), reader.ReadInt16());
        var (u0, u1, v0, v1) = (reader.ReadSingle(), reader.ReadSingle(), FromBottom(reader.ReadSingle()), FromBottom(reader.ReadSingle()));
        reader.BaseStream.Position += 16;
        return new(left, top, right, bottom, u0, u1, v0, v1, reader.ReadUInt32());

        float FromBottom(float stored) => 1 - (stored * StoredHeight + rowOffset) / tex.Height;
    }
}
