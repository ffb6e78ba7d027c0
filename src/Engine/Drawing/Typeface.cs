using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A family of letters in all its weights. Each is read when it is first written with.</summary>
public sealed class Typeface
{
    public static readonly Typeface Own = new(Carried);

    public static readonly Typeface Chinese = OfSystem("zh-CN", '队',
        ["Microsoft YaHei UI", "Microsoft YaHei", "PingFang SC", "Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans SC"]);

    public static readonly Typeface Korean = OfSystem("ko", '팀',
        ["Malgun Gothic", "Apple SD Gothic Neo", "Noto Sans CJK KR", "Noto Sans KR", "Source Han Sans KR", "NanumGothic"]);

    private readonly Lazy<SKTypeface?>[] _faces;

    private Typeface(Func<FontWeight, SKTypeface?> load) =>
        _faces = [.. Enum.GetValues<FontWeight>().Select(weight => new Lazy<SKTypeface?>(() => load(weight)))];

    public bool IsInstalled => In(FontWeight.Regular) is not null;

    public static Typeface For(string language) => language switch
    {
        "zh-CN" => Chinese,
        "ko" => Korean,
        _ => Own,
    };

    /// <summary>None where the system lacks it.</summary>
    public SKTypeface? In(FontWeight weight) => _faces[(int)weight].Value;

    private static SKTypeface Carried(FontWeight weight)
    {
        using var file = typeof(Typeface).Assembly.GetManifestResourceStream("Roboto-" + weight)
            ?? throw new InvalidOperationException($"The typeface Roboto {weight} is missing from the game's files.");
        return SKTypeface.FromStream(file);
    }

    /// <summary>The first of the usual families that the system has, else whichever it writes the sample with.</summary>
    private static Typeface OfSystem(string language, char sample, string[] families)
    {
        var family = new Lazy<string?>(() =>
            families.Intersect(SKFontManager.Default.FontFamilies).FirstOrDefault()
                ?? SKFontManager.Default.MatchCharacter(null, [language], sample)?.FamilyName);
        return new(weight => family.Value is { } name
            ? SKFontManager.Default.MatchFamily(name, weight >= FontWeight.Bold ? SKFontStyle.Bold : SKFontStyle.Normal)
            : null);
    }
}
