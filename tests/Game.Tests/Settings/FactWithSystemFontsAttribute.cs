namespace Pitchwright.Game.Tests;

/// <summary>A test of Chinese or Korean. It is skipped on a system without their fonts, except in CI, which installs them.</summary>
public sealed class FactWithSystemFontsAttribute : FactAttribute
{
    public FactWithSystemFontsAttribute()
    {
        if (Environment.GetEnvironmentVariable("CI") != "true" && !(Typeface.Chinese.IsInstalled && Typeface.Korean.IsInstalled))
            Skip = "The system has no fonts for Chinese and Korean.";
    }
}
