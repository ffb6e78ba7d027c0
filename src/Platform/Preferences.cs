using System.Globalization;
using System.Text.Json;

namespace Pitchwright.Platform;

/// <summary>Small settings that outlive a career: whole numbers, real numbers and texts by key. Without a file they live in memory.</summary>
public class Preferences
{
    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };

    private readonly SortedDictionary<string, string> _values = new(StringComparer.Ordinal);
    private readonly string? _path;
    private bool _isRefused;

    public Preferences()
    {
    }

    /// <summary>Preferences kept in a file; one that cannot be read is set aside, and all begin anew.</summary>
    public Preferences(string path)
    {
        _path = path;
        if (Read(path) is { } error)
        {
            Log.Warning($"{path} could not be read, and begins anew: {error.Message}");
            SetAside(path);
        }
    }

    /// <summary>Whether something has changed since the last <see cref="Save"/>.</summary>
    public bool IsChanged { get; private set; }

    public IEnumerable<string> Keys => _values.Keys;

    /// <summary>What a file holds, in memory only: the file may be another game's, and stays as it is even if it cannot be read.</summary>
    public static Preferences CopyOf(string path)
    {
        var copy = new Preferences();
        copy.Read(path);
        return copy;
    }

    public int Get(Preference<int> preference) => GetInt(preference.Key, preference.Missing);

    public float Get(Preference<float> preference) => GetFloat(preference.Key, preference.Missing);

    public string Get(Preference<string> preference) => GetString(preference.Key, preference.Missing);

    public void Set(Preference<int> preference, int value) => SetInt(preference.Key, value);

    public void Set(Preference<float> preference, float value) => SetFloat(preference.Key, value);

    public void Set(Preference<string> preference, string value) => SetString(preference.Key, value);

    public bool Has<T>(Preference<T> preference) => HasKey(preference.Key);

    public void Delete<T>(Preference<T> preference) => DeleteKey(preference.Key);

    public int GetInt(string key, int missing = 0) =>
        _values.TryGetValue(key, out var text) && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float GetFloat(string key, float missing = 0) =>
        _values.TryGetValue(key, out var text) && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public string GetString(string key, string missing = "") => _values.GetValueOrDefault(key, missing);

    public void SetInt(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void SetString(string key, string value) => Set(key, value);

    public bool HasKey(string key) => _values.ContainsKey(key);

    public void DeleteKey(string key) => IsChanged |= _values.Remove(key);

    public void DeleteAll()
    {
        IsChanged |= _values.Count > 0;
        _values.Clear();
    }

    /// <summary>Writes what changed to where the preferences are kept. If the disk refuses, it stays changed: the next call tries again.</summary>
    public void Save()
    {
        if (!IsChanged)
            return;
        try
        {
            if (_path is not null)
                WholeFile.Write(_path, JsonSerializer.Serialize(_values, Readable));
            IsChanged = _isRefused = false;
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            if (!_isRefused)
                Log.Error($"{_path} could not be saved: {error.Message}");
            _isRefused = true;
        }
    }

    private static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;

    private static void SetAside(string path)
    {
        try
        {
            File.Move(path, path + ".unreadable", overwrite: true);
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Log.Warning($"{path} could not be set aside: {error.Message}");
        }
    }

    private void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out var old) && old == value)
            return;
        _values[key] = value;
        IsChanged = true;
    }

    /// <summary>Answers what kept the file from being read.</summary>
    private Exception? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            using var file = JsonDocument.Parse(File.ReadAllText(path));
            foreach (var entry in file.RootElement.EnumerateObject())
                _values[entry.Name] = entry.Value.ToString();
            return null;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException || IsOfDisk(error))
        {
            return error;
        }
    }
}
