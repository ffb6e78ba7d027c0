namespace Pitchwright.Simulation;

/// <summary>The rule for every name that the user writes: of people, clubs, grounds and competitions.</summary>
public static class TypedName
{
    public const int LongestLetters = 40;

    /// <summary>The name as it is kept, without spaces around it; false for one that is empty, too long or holds control characters.</summary>
    public static bool TryClean(string? text, out string name)
    {
        name = (text ?? "").Trim();
        return name.Length is > 0 and <= LongestLetters && !name.Any(char.IsControl);
    }

    /// <summary>For showing what anybody may have written into the shared folder: a text without end takes seconds to draw.</summary>
    public static string Cut(string text, int letters) => text.Length <= letters ? text : string.Concat(text.EnumerateRunes().Take(letters)) + "…";
}
