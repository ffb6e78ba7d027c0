using System.Text;

namespace Pitchwright.Engine;

/// <summary>A file of many small drawings; it is read at once, and each drawing is unpacked when first asked for.</summary>
public sealed class VectorPack
{
    private const int Mark = 0x31415750;

    private readonly byte[] _data;
    private readonly Dictionary<string, int> _places = [];
    private readonly Dictionary<string, VectorPart> _parts = [];

    public VectorPack(byte[] data)
    {
        _data = data;
        using var reader = ReaderAt(0);
        if (reader.ReadInt32() != Mark)
        {
            throw new InvalidDataException("This is no pack of drawings.");
        }

        var count = reader.ReadInt32();
        for (var i = 0; i < count; i++)
        {
            _places.Add(reader.ReadString(), reader.ReadInt32());
        }
    }

    public IEnumerable<string> Names => _places.Keys;

    /// <summary>The drawing of a name, or none. Several threads may ask.</summary>
    public VectorPart? Find(string name)
    {
        lock (_parts)
        {
            if (_parts.TryGetValue(name, out var part))
            {
                return part;
            }

            if (!_places.TryGetValue(name, out var place))
            {
                return null;
            }

            using var reader = ReaderAt(place);
            return _parts[name] = new VectorPart(name, reader);
        }
    }

    private BinaryReader ReaderAt(int place) => new(new MemoryStream(_data, place, _data.Length - place, false), Encoding.UTF8);
}
