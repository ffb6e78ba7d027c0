namespace Pitchwright.Simulation;

/// <summary>Something that is kept in a record file.</summary>
public interface IRecord
{
    void Serialize(RecordWriter writer);

    /// <summary>Fills a freshly made object from the reader's place on.</summary>
    void Deserialize(RecordReader reader, int saveVersion);
}

/// <summary>Whole files of records: one record after another, without a header.</summary>
public static class RecordFile
{
    /// <summary>All records of the data, or a <see cref="DamagedRecordException"/> and none of them.</summary>
    public static List<T> Read<T>(byte[] data, string file, int saveVersion) where T : IRecord, new()
    {
        var reader = new RecordReader(data, file);
        var records = new List<T>();
        while (!reader.AtEnd)
        {
            var record = new T();
            record.Deserialize(reader, saveVersion);
            records.Add(record);
        }
        return records;
    }

    public static byte[] Write<T>(IEnumerable<T> records) where T : IRecord
    {
        using var writer = Begin(records);
        return writer.ToArray();
    }

    /// <summary>The same, for whoever takes what is written from the writer itself.</summary>
    public static RecordWriter Begin<T>(IEnumerable<T> records) where T : IRecord
    {
        var writer = new RecordWriter(1 << 20);
        foreach (var record in records)
            record.Serialize(writer);
        return writer;
    }
}
