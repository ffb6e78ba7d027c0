namespace Pitchwright.Terms;

/// <summary>Names the accessor of every key.</summary>
internal static class TermNames
{
    private const int LongestName = 50;

    private static readonly Dictionary<string, string> s_given = new()
    {
        ["Welcome to Pitchwright This is your career as a Director at a real Soccer club "
            + "Your job is to successfully run the club and to report to the board"] = "Welcome_to_Pitchwright_This_is_your_caree_1",
        ["Welcome to Pitchwright This is your career as a Director at a real football club "
            + "Your job is to successfully run the club and to report to the board"] = "Welcome_to_Pitchwright_This_is_your_caree_2",
    };

    /// <summary>The part of a key before its slash, which names a class of its own; empty for most keys.</summary>
    public static string Category(string key) => key.Contains('/') ? key[..key.IndexOf('/')] : "";

    /// <summary>The keys of one class, in order, each with its name. Names that coincide are numbered.</summary>
    public static IEnumerable<(string Name, string Key)> For(IReadOnlyList<string> keys)
    {
        var alike = keys.CountBy(Plain).ToDictionary();
        var seen = new Dictionary<string, int>();
        foreach (var key in keys)
        {
            var name = Plain(key);
            if (s_given.TryGetValue(key, out var given))
                yield return (given, key);
            else if (alike[name] == 1)
                yield return (name, key);
            else
                yield return ($"{name}_{seen[name] = seen.GetValueOrDefault(name) + 1}", key);
        }
    }

    private static string Plain(string key)
    {
        var own = key[(key.IndexOf('/') + 1)..];
        var name = string.Concat(own.Select(c => char.IsAsciiLetterOrDigit(c) ? c : '_'));
        if (char.IsAsciiDigit(name[0]))
            name = "_" + name;
        return name.Length > LongestName ? name[..LongestName] : name;
    }
}
