namespace Pitchwright.Game;

/// <summary>Reads the highlights' files. Whatever is wrong with one comes out as an <see cref="InvalidDataException"/> that names its path.</summary>
public sealed class HighlightFiles
{
    private readonly Func<string, byte[]> _open;
    private readonly Lazy<HighlightsDB> _index;

    public HighlightFiles(Func<string, byte[]> open)
    {
        _open = open;
        _index = new(() => HighlightsDB.Load(this));
    }

    /// <summary>The files that come with the game.</summary>
    public static HighlightFiles Packaged { get; } = new(GameFiles.ReadBytes);

    /// <summary>Read when it is first asked for, and kept.</summary>
    public HighlightsDB Index => _index.Value;

    public T Read<T>(string path, Func<BinaryReader, T> read) => Open(path, bytes =>
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        return read(reader);
    });

    public Texture ReadTexture(string path) => Open(path + ".png", Texture.Decode);

    /// <summary>A count of records that the rest of the file can hold.</summary>
    public static int Count(BinaryReader reader, int count, int recordBytes) =>
        InRange(count, 0, (int)(reader.BaseStream.Length - reader.BaseStream.Position) / recordBytes, "count");

    public static int InRange(int value, int least, int most, string what) =>
        value >= least && value <= most ? value : throw new InvalidDataException($"The {what} {value} is out of range.");

    private T Open<T>(string path, Func<byte[], T> read)
    {
        try
        {
            return read(_open(path));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or UserException or ArgumentException)
        {
            throw new InvalidDataException($"The highlights' file {path} cannot be used. {error.Message}", error);
        }
    }
}
