using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Unicode;

namespace Pitchwright.Simulation;

/// <summary>
/// Reads the record files: little-endian numbers, texts with their length in bytes. What doesn't fit is a <see cref="DamagedRecordException"/>.
/// </summary>
public sealed class RecordReader(byte[] data, string file, int position = 0)
{
    private readonly string?[] _recentTexts = new string?[256];

    public int Position { get; private set; } = position;

    public int Remaining => data.Length - Position;

    public bool AtEnd => Position >= data.Length;

    public byte ReadByte() => Take(1)[0];

    public sbyte ReadSByte() => (sbyte)Take(1)[0];

    public bool ReadBool() => Take(1)[0] != 0;

    public short ReadInt16() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));

    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public float ReadSingle() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    /// <summary>A text after its length; a length below 1 is the empty text.</summary>
    public string ReadText()
    {
        var start = Position;
        var length = ReadInt16();
        if (length < 1)
            return "";
        if (length > Remaining)
            throw Damage(start, $"a text of {length} bytes where {Remaining} are left");

        var bytes = Take(length);
        var slot = (bytes[0] * 31 + bytes[length - 1] * 7 + bytes[length / 2] + length) & 255;
        if (_recentTexts[slot] is { } recent && Ascii.Equals(bytes, recent))
            return recent;
        if (!Utf8.IsValid(bytes))
            throw Damage(start, "a text that is not UTF-8");
        return _recentTexts[slot] = Encoding.UTF8.GetString(bytes);
    }

    /// <summary>One byte that stands for a value from <paramref name="first"/> to <paramref name="last"/>.</summary>
    public T ReadEnum<T>(T first, T last) where T : struct, Enum
    {
        var value = (int)ReadByte();
        if (value < Number(first) || value > Number(last))
            throw Damage(Position - 1, $"{value} is no {typeof(T).Name}");
        return Unsafe.BitCast<int, T>(value);
    }

    /// <summary>Checks a count that was just read: so many items of at least <paramref name="itemBytes"/> bytes must still fit.</summary>
    public int CheckCount(int count, int itemBytes)
    {
        if (count < 0 || (long)count * itemBytes > Remaining)
            throw Damage(Position, $"a list of {count} items where {Remaining} bytes are left");
        return count;
    }

    /// <summary>The error for something wrong just before the reader's place.</summary>
    public DamagedRecordException Damage(string problem) => Damage(Position, problem);

    private DamagedRecordException Damage(int place, string problem) => new(file, place, problem);

    private static int Number<T>(T value) where T : struct, Enum => Unsafe.BitCast<T, int>(value);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ReadOnlySpan<byte> Take(int count)
    {
        var start = Position;
        if ((uint)start > (uint)data.Length || count > data.Length - start)
            throw Damage(start, $"{count} more bytes expected, {Math.Max(0, Remaining)} left");
        Position = start + count;
        return data.AsSpan(start, count);
    }
}
