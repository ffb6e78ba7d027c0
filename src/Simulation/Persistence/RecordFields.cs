using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>
/// The fields of a record, read or written one after another, so that a layout stands in one place for both ways.
/// Players, staff and matches, which are read by the thousand, do without it.
/// </summary>
internal readonly struct RecordFields
{
    private readonly RecordReader? _reader;
    private readonly RecordWriter? _writer;

    public RecordFields(RecordReader reader) => _reader = reader;

    public RecordFields(RecordWriter writer) => _writer = writer;

    public bool Reading => _reader is not null;

    public void Take(ref int value)
    {
        if (_reader is not null)
            value = _reader.ReadInt32();
        else
            _writer!.WriteInt32(value);
    }

    public void Take(ref short value)
    {
        if (_reader is not null)
            value = _reader.ReadInt16();
        else
            _writer!.WriteInt16(value);
    }

    public void Take(ref sbyte value)
    {
        if (_reader is not null)
            value = _reader.ReadSByte();
        else
            _writer!.WriteByte(value);
    }

    public void Take(ref float value)
    {
        if (_reader is not null)
            value = _reader.ReadSingle();
        else
            _writer!.WriteSingle(value);
    }

    public void Take(ref bool value)
    {
        if (_reader is not null)
            value = _reader.ReadBool();
        else
            _writer!.WriteBool(value);
    }

    public void Take(ref string value)
    {
        if (_reader is not null)
            value = _reader.ReadText();
        else
            _writer!.WriteText(value);
    }

    /// <summary>A fixed number of values, without a count.</summary>
    public void Take(int[] values)
    {
        foreach (ref var value in values.AsSpan())
            Take(ref value);
    }

    public void Take(bool[] values)
    {
        foreach (ref var value in values.AsSpan())
            Take(ref value);
    }

    /// <summary>A small number in one byte.</summary>
    public void TakeByte(ref int value)
    {
        if (_reader is not null)
            value = _reader.ReadByte();
        else
            _writer!.WriteByte(value);
    }

    /// <summary>The same for one that may be negative.</summary>
    public void TakeSByte(ref int value)
    {
        if (_reader is not null)
            value = _reader.ReadSByte();
        else
            _writer!.WriteByte(value);
    }

    /// <summary>A named value in one byte.</summary>
    public void TakeByte<T>(ref T value, T first, T last) where T : struct, Enum
    {
        if (_reader is not null)
            value = _reader.ReadEnum(first, last);
        else
            _writer!.WriteByte(Convert.ToInt32(value, CultureInfo.InvariantCulture));
    }

    /// <summary>A named value in four bytes.</summary>
    public void TakeInt<T>(ref T value, T first, T last) where T : struct, Enum
    {
        var number = Convert.ToInt32(value, CultureInfo.InvariantCulture);
        Take(ref number);
        if (_reader is null)
            return;
        if (number < Convert.ToInt32(first, CultureInfo.InvariantCulture) || number > Convert.ToInt32(last, CultureInfo.InvariantCulture))
            throw _reader.Damage($"{number} is no {typeof(T).Name}");
        value = (T)Enum.ToObject(typeof(T), number);
    }

    /// <summary>A list after its count, which takes one byte or, in a <paramref name="longList"/>, two.</summary>
    public void TakeList<T>(List<T> items, string what, int itemBytes, Action<RecordFields, T> layout, bool longList = false) where T : new()
    {
        if (_reader is not null)
        {
            var count = _reader.CheckCount(longList ? Math.Max((short)0, _reader.ReadInt16()) : _reader.ReadByte(), itemBytes);
            for (var i = 0; i < count; i++)
            {
                var item = new T();
                layout(this, item);
                items.Add(item);
            }
            return;
        }

        var kept = RecordWriter.Newest(items, longList ? short.MaxValue : byte.MaxValue, what);
        if (longList)
            _writer!.WriteInt16(kept.Count);
        else
            _writer!.WriteByte(kept.Count);
        foreach (var item in kept)
            layout(this, item);
    }
}
