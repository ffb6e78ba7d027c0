using System.Buffers;
using System.Buffers.Binary;
using System.Text;

namespace Pitchwright.Simulation;

/// <summary>Writes the record files in the form that <see cref="RecordReader"/> reads. Its memory serves the next writer once it is disposed of.</summary>
public sealed class RecordWriter(int capacity = 256) : IDisposable
{
    private byte[] _bytes = ArrayPool<byte>.Shared.Rent(Math.Max(16, capacity));

    public int Length { get; private set; }

    public void WriteByte(int value) => Take(1)[0] = (byte)value;

    public void WriteBool(bool value) => WriteByte(value ? 1 : 0);

    /// <summary>The low 16 bits of the value, signed or not.</summary>
    public void WriteInt16(int value) => BinaryPrimitives.WriteInt16LittleEndian(Take(2), (short)value);

    public void WriteInt32(int value) => BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);

    public void WriteSingle(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);

    public void WriteText(string? text)
    {
        var length = string.IsNullOrEmpty(text) ? 0 : Encoding.UTF8.GetByteCount(text);
        if (length > short.MaxValue)
            throw new ArgumentException($"A text of {length} bytes is too long for a record.", nameof(text));
        WriteInt16(length);
        if (length > 0)
            Encoding.UTF8.GetBytes(text, Take(length));
    }

    /// <summary>The last <paramref name="most"/> items of a list whose count field holds no more; the log says what was left out.</summary>
    public static IReadOnlyList<T> Newest<T>(IReadOnlyList<T> items, int most, string what)
    {
        if (items.Count <= most)
            return items;
        Log.Warning($"{what}: {items.Count} entries don't fit, the newest {most} are kept");
        return [.. items.Skip(items.Count - most)];
    }

    /// <summary>All that was written so far.</summary>
    public ReadOnlySpan<byte> Written => _bytes.AsSpan(0, Length);

    public byte[] ToArray() => Written.ToArray();

    public void Dispose()
    {
        ArrayPool<byte>.Shared.Return(_bytes);
        (_bytes, Length) = ([], 0);
    }

    private Span<byte> Take(int count)
    {
        if (Length + count > _bytes.Length)
            Grow(Length + count);
        Length += count;
        return _bytes.AsSpan(Length - count, count);
    }

    private void Grow(int least)
    {
        var larger = ArrayPool<byte>.Shared.Rent(Math.Max(_bytes.Length * 2, least));
        Written.CopyTo(larger);
        ArrayPool<byte>.Shared.Return(_bytes);
        _bytes = larger;
    }
}
