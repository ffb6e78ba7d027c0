namespace Pitchwright.Game.Tests;

/// <summary>The language in which a run of the game is played.</summary>
/// <param name="Texts">The folder that holds a folder for each language; none for the one that came with the build.</param>
internal sealed record Tongue(string Language, string? Texts = null)
{
    public string Folder => Texts ?? Path.Combine(AppContext.BaseDirectory, "texts");

    /// <summary>From now on, for this thread and what it starts.</summary>
    public void Speak(Preferences preferences)
    {
        Localization.Instance = new Localization(Texts);
        if (!Localization.Instance.LanguagesWithTexts.Contains(Language))
            throw new ArgumentException($"There are no texts in \"{Language}\", only in: {string.Join(", ", Localization.Instance.LanguagesWithTexts)}.");
        LanguageChoice.Choose(preferences, Language);
    }
}
