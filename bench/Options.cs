using System.Globalization;

namespace Pitchwright.Bench;

/// <summary>What a command line says, <c>--name value</c>.</summary>
internal sealed class Options(string[] args)
{
    public int Get(string name, int fallback) => GetText(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : fallback;

    public bool Has(string name) => args.Contains("--" + name);

    public string? GetText(string name)
    {
        var at = Array.IndexOf(args, "--" + name);
        return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
    }
}
