namespace Pitchwright.Simulation;

/// <summary>Sets whole sentences, or names, one after another: not every language does it with a blank and a comma.</summary>
public static class Prose
{
    private static bool IsChinese => Localization.Instance.LanguageRead == "zh-CN";

    public static string SentenceGap => IsChinese ? "" : " ";

    public static string Sentences(params IEnumerable<string?> sentences) => string.Join(SentenceGap, sentences.Where(text => !string.IsNullOrEmpty(text)));

    public static string List(IEnumerable<string> names) => string.Join(IsChinese ? "、" : ", ", names);
}
