using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Dates as the records hold them: month/day/year, without leading zeros.</summary>
public static class StoredDate
{
    public static string Write(DateTime date) => date.ToString("M/d/yyyy", CultureInfo.InvariantCulture);

    public static bool TryParse(string? text, out DateTime date)
    {
        if (TryParseShort(text, out date))
            return true;
        return DateTime.TryParse(text, DataManager.DateCulture, DateTimeStyles.None, out date);
    }

    /// <summary>The usual form, read without the general parser: a world holds tens of thousands of dates.</summary>
    private static bool TryParseShort(ReadOnlySpan<char> text, out DateTime date)
    {
        date = default;
        Span<int> parts = stackalloc int[3];
        var part = 0;
        var digits = 0;
        foreach (var letter in text)
        {
            if (letter == '/' && digits > 0 && part < 2)
            {
                part++;
                digits = 0;
            }
            else if (char.IsAsciiDigit(letter) && digits < 4)
            {
                parts[part] = parts[part] * 10 + letter - '0';
                digits++;
            }
            else
            {
                return false;
            }
        }

        if (part != 2 || digits != 4 || parts[0] is < 1 or > 12 || parts[2] < 1)
            return false;
        if (parts[1] < 1 || parts[1] > DateTime.DaysInMonth(parts[2], parts[0]))
            return false;
        date = new DateTime(parts[2], parts[0], parts[1]);
        return true;
    }
}
