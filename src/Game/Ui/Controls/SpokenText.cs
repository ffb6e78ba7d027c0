namespace Pitchwright.Game;

/// <summary>What somebody says: it appears letter by letter, and his mouth moves until the last of them.</summary>
public sealed class SpokenText : Label
{
    private Routine? _speech;

    public SpokenText() => (Wrap, LineHeight) = (true, 1.45f);

    public float SecondsForALetter { get; init; } = 0.015f;

    /// <summary>Whose mouth moves.</summary>
    public Avatar? Speaker { get; init; }

    /// <summary>The last letter has been said.</summary>
    public Action? Finished { get; set; }

    public bool IsSpeaking => LettersShown < Text.Length;

    public void Say(string text)
    {
        (Text, LettersShown) = (text, 0);
        Speaker?.Speak(true);
        Go();
    }

    /// <summary>Shows the rest at once, for whoever reads faster.</summary>
    public void Finish()
    {
        if (!IsSpeaking)
            return;
        _speech?.Stop();
        LettersShown = Text.Length;
        Speaker?.Speak(false);
        Finished?.Invoke();
    }

    protected override void OnEnabled() => Go();

    private void Go()
    {
        _speech?.Stop();
        if (IsLive && IsSpeaking)
            _speech = Start(Speak());
    }

    private IEnumerator Speak()
    {
        for (var time = LettersShown * SecondsForALetter; time < Text.Length * SecondsForALetter; time += Stage!.Clock.Delta)
        {
            LettersShown = (int)(time / SecondsForALetter);
            yield return null;
        }
        Finish();
    }
}
