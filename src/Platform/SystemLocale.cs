using System.Globalization;

namespace Pitchwright.Platform;

/// <summary>What the system says about its user: two-letter codes of the language and, if it names one, the region.</summary>
public sealed record SystemLocale(string Language, string? Region)
{
    public static SystemLocale Current
    {
        get
        {
            var culture = CultureInfo.CurrentUICulture;
            if (culture.Name.Length == 0)
                return new("en", null);
            var region = culture.IsNeutralCulture ? null : new RegionInfo(culture.Name).TwoLetterISORegionName;
            return new(culture.TwoLetterISOLanguageName, region);
        }
    }
}
