using System.Globalization;

namespace Pitchwright.Platform;

/// <summary>Small settings that outlive a career: whole numbers, real numbers and texts by key. Without a file they live in memory.</summary>
public class Preferences
{
    private readonly Dictionary<string, string> _values = new(StringComparer.Ordinal);

    public int GetInt(string key, int missing = 0) =>
        _values.TryGetValue(key, out var text) && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float GetFloat(string key, float missing = 0) =>
        _values.TryGetValue(key, out var text) && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public string GetString(string key, string missing = "") => _values.GetValueOrDefault(key, missing);

    public void SetInt(string key, int value) => _values[key] = value.ToString(CultureInfo.InvariantCulture);

    public void SetFloat(string key, float value) => _values[key] = value.ToString("R", CultureInfo.InvariantCulture);

    public void SetString(string key, string value) => _values[key] = value;

    public bool HasKey(string key) => _values.ContainsKey(key);

    public void DeleteKey(string key) => _values.Remove(key);

    public void DeleteAll() => _values.Clear();

    /// <summary>Writes what changed to where the preferences are kept.</summary>
    public virtual void Save()
    {
    }
}
